// Icons: whatever is drawn is centred in a square picture.
import { figure } from "../../figures/street/src/kit.mjs";
import { each, viewBox, withView } from "../../src/pictures.mjs";

/** size: the picture's side in design pixels; least: how much of the drawing the square shows at the least, so that small things of a series stay small; frame: [middle x, middle y, side] shown, for pictures that take each other's place; tight: no square, as large as drawn. */
function icon(draw, { size = 128, least = 0, frame, tight = false } = {}) {
  const svg = figure(() => [draw()]), [x, y, w, h] = viewBox(svg);
  if (tight) return svg;
  const [u, v, side] = frame ?? [x + w / 2, y + h / 2, Math.max(w, h, least)];
  return withView(svg, [u - side / 2, v - side / 2, side, side], size, size);
}
/** The SVG texts of a table of icons: what each shows, its drawing, and its place in the picture. */
export const icons = (table) => each(table, ([, draw, place]) => icon(draw, place));
