/** A stretch of text in one style on one line; x and y are its left end and base line from the box's upper left. */
export interface TextSpan {
  text: string;
  x: number;
  y: number;
  width: number;
  fontSize: number;
  bold: boolean;
  underline: boolean;
  /** Without one it takes the node's colour. */
  color?: number;
}

/** The base line from the top of a line, so that letters of any size stand in its middle. */
export const baseline = (lineHeight: number, fontSize: number) => lineHeight / 2 + fontSize * 0.35;
