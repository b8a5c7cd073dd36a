import type { FillKind, SpriteType } from "../draw/Sprite";

/** A stretch of a picture along one axis and where it lies on the node, both in design pixels. */
interface Span {
  from: number;
  to: number;
  sourceFrom: number;
  sourceTo: number;
}

/** A picture's whole size, and the part of it that is not empty, in design pixels. */
export interface PictureBounds {
  width: number;
  height: number;
  trimX: number;
  trimY: number;
  trimWidth: number;
  trimHeight: number;
}

/** What is needed to lay a picture out; the origin is the upper left corner. */
export interface PictureShape extends PictureBounds {
  slices?: [top: number, right: number, bottom: number, left: number];
  /** The node's size. */
  toWidth: number;
  toHeight: number;
  type: SpriteType;
  fillKind: FillKind;
  fillStart: number;
  fillRange: number;
}

/** Takes corners of quads: where they lie on the node, and on the picture. */
export type PutQuad = (points: readonly number[]) => void;

const whole = (source: number, to: number): Span[] => [{ from: 0, to, sourceFrom: 0, sourceTo: source }];

/** The borders keep their size, the middle stretches. */
function sliced(source: number, to: number, before: number, after: number): Span[] {
  const shrink = Math.min(1, to / (before + after || 1));
  const first = before * shrink;
  const second = to - after * shrink;
  return [
    { from: 0, to: first, sourceFrom: 0, sourceTo: before },
    { from: first, to: second, sourceFrom: before, sourceTo: source - after },
    { from: second, to, sourceFrom: source - after, sourceTo: source },
  ];
}

function tiled(source: number, to: number): Span[] {
  const spans: Span[] = [];
  if (source < 1) return spans;
  for (let from = 0; from < to - 0.01; from += source) {
    const end = Math.min(to, from + source);
    spans.push({ from, to: end, sourceFrom: 0, sourceTo: end - from });
  }
  return spans;
}

/** What is left of a span between two places of the node. */
function cut(span: Span, from: number, to: number): Span {
  const scale = (span.sourceTo - span.sourceFrom) / (span.to - span.from);
  const start = Math.max(span.from, from);
  const end = Math.min(span.to, to);
  return {
    from: start,
    to: end,
    sourceFrom: span.sourceFrom + (start - span.from) * scale,
    sourceTo: span.sourceTo - (span.to - end) * scale,
  };
}

/** What is left of a span when the picture's empty edge is gone. */
function trim(span: Span, from: number, to: number): Span {
  const scale = (span.to - span.from) / (span.sourceTo - span.sourceFrom);
  const start = Math.max(span.sourceFrom, from);
  const end = Math.min(span.sourceTo, to);
  return {
    from: span.from + (start - span.sourceFrom) * scale,
    to: span.to - (span.sourceTo - end) * scale,
    sourceFrom: start,
    sourceTo: end,
  };
}

const notEmpty = (span: Span) => span.to - span.from > 0.001 && span.sourceTo - span.sourceFrom > 0.001;

/** Lays a picture out on its node as quads; each is put as four times x, y on the node and x, y on the picture. */
export function pictureQuads(shape: PictureShape, put: PutQuad): void {
  const { width, height, toWidth, toHeight, slices, type, fillKind } = shape;
  let columns: Span[];
  let rows: Span[];
  if (type === "tiled") {
    columns = tiled(width, toWidth);
    rows = tiled(height, toHeight);
  } else if (slices && type !== "simple") {
    columns = sliced(width, toWidth, slices[3], slices[1]);
    rows = sliced(height, toHeight, slices[0], slices[2]);
  } else {
    columns = whole(width, toWidth);
    rows = whole(height, toHeight);
  }
  if (type === "filled" && fillKind !== "radial") {
    const start = Math.min(shape.fillStart, shape.fillStart + shape.fillRange);
    const end = Math.max(shape.fillStart, shape.fillStart + shape.fillRange);
    if (fillKind === "horizontal") {
      columns = columns.filter(notEmpty).map((span) => cut(span, start * toWidth, end * toWidth));
    } else {
      rows = rows.filter(notEmpty).map((span) => cut(span, (1 - end) * toHeight, (1 - start) * toHeight));
    }
  }
  columns = columns.filter(notEmpty).map((span) => trim(span, shape.trimX, shape.trimX + shape.trimWidth));
  rows = rows.filter(notEmpty).map((span) => trim(span, shape.trimY, shape.trimY + shape.trimHeight));
  columns = columns.filter(notEmpty);
  rows = rows.filter(notEmpty);
  for (const row of rows) {
    for (const column of columns) {
      if (type === "filled" && fillKind === "radial") radial(shape, column, row, put);
      else
        put([
          column.from,
          row.from,
          column.sourceFrom,
          row.sourceFrom,
          column.to,
          row.from,
          column.sourceTo,
          row.sourceFrom,
          column.to,
          row.to,
          column.sourceTo,
          row.sourceTo,
          column.from,
          row.to,
          column.sourceFrom,
          row.sourceTo,
        ]);
    }
  }
}

type Spot = [x: number, y: number];

/** Cuts a convex shape at a line through a point; keeps what lies clockwise of the direction (y points down). */
function half(shape: Spot[], [px, py]: Spot, turn: number, keep: 1 | -1): Spot[] {
  const dx = Math.sin(turn);
  const dy = -Math.cos(turn);
  const side = ([x, y]: Spot) => (dx * (y - py) - dy * (x - px)) * keep;
  const left: Spot[] = [];
  shape.forEach((spot, i) => {
    const next = shape[(i + 1) % shape.length]!;
    const here = side(spot);
    const there = side(next);
    if (here >= 0) left.push(spot);
    if (here * there < 0) {
      const share = here / (here - there);
      left.push([spot[0] + (next[0] - spot[0]) * share, spot[1] + (next[1] - spot[1]) * share]);
    }
  });
  return left;
}

/** A slice of the cake around the node's middle. */
function radial(shape: PictureShape, column: Span, row: Span, put: PutQuad): void {
  const { fillStart, fillRange, toWidth, toHeight } = shape;
  const range = Math.min(1, Math.abs(fillRange));
  if (!range) return;
  const start = (fillRange < 0 ? fillStart + fillRange : fillStart) * 2 * Math.PI;
  const middle: Spot = [toWidth / 2, toHeight / 2];
  const area: Spot[] = [
    [column.from, row.from],
    [column.to, row.from],
    [column.to, row.to],
    [column.from, row.to],
  ];
  const source = ([x, y]: Spot) => [
    column.sourceFrom +
      ((x - column.from) / (column.to - column.from)) * (column.sourceTo - column.sourceFrom),
    row.sourceFrom + ((y - row.from) / (row.to - row.from)) * (row.sourceTo - row.sourceFrom),
  ];
  // Each wedge of at most half a turn is what two lines through the middle leave.
  for (let done = 0; done < range; done += 0.5) {
    const end = Math.min(range, done + 0.5);
    const from = half(area, middle, start + done * 2 * Math.PI, 1);
    const wedge = half(from, middle, start + end * 2 * Math.PI, -1);
    for (let i = 1; i + 1 < wedge.length; i += 2) {
      const spots = [wedge[0]!, wedge[i]!, wedge[i + 1]!, wedge[i + 2] ?? wedge[i + 1]!];
      put(spots.flatMap((spot) => [...spot, ...source(spot)]));
    }
  }
}
