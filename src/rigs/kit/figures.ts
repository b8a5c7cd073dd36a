import built from "@generated/figures.json";

/** One group of a drawing, as the picture build cuts it. */
export interface FigurePart {
  name: string;
  /** The part that it replaces in its look. */
  slot?: string;
  parent?: string;
  pivot: [x: number, y: number];
  look?: string;
  /** Looks in which it is absent, separated by blanks. */
  without?: string;
  /** Missing for an empty part. */
  picture?: string;
  box?: [x: number, y: number, width: number, height: number];
}

export interface Figure {
  size: [width: number, height: number];
  parts: FigurePart[];
}

export const figures = built as unknown as Record<string, Figure>;
