/**
 * One picture of a posed skeleton. The matrix takes the picture's own space (design pixels from its top left
 * corner) to the space of the node, both with y down: x' = a x + c y + tx, y' = b x + d y + ty.
 */
export interface PosedPicture {
  /** The part's number: the same part keeps it for as long as the skeleton's data stay. */
  part: number;
  picture: string;
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
  /** 0 to 1 */
  alpha: number;
  /** 0xRRGGBB, white for none */
  tint: number;
}
