// How much room a drawing takes.
import { Resvg } from "@resvg/resvg-js";

const MARGIN = 12;
/** Kits shade a shape with a blurred copy of its surroundings, cut off at its edge. */
const SHADING = /<use [^>]*filter="[^"]*"\/>/g;

/** A drawing as a whole SVG that shows the area [x, y, width, height]. */
export const wrap = ([x, y, w, h], body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="${x} ${y} ${w} ${h}">${body}</svg>`;

/** Where the drawing has paint, with room for soft edges; nothing when it is empty. */
export function extent(body, font) {
  const box = new Resvg(wrap([0, 0, 1, 1], body), { font }).getBBox();
  if (!box || !(box.width > 0) || !(box.height > 0)) return;
  const x = Math.floor(box.x) - MARGIN;
  const y = Math.floor(box.y) - MARGIN;
  return [x, y, Math.ceil(box.x + box.width) + MARGIN - x, Math.ceil(box.y + box.height) + MARGIN - y];
}

/** The smallest rectangle, in pixels, around all pixels of an alpha above `faint`. */
export function paintedRect({ pixels, width, height }, faint = 2) {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0, at = 3; y < height; y++)
    for (let x = 0; x < width; x++, at += 4)
      if (pixels[at] > faint) {
        if (x < left) left = x;
        if (x > right) right = x;
        if (y < top) top = y;
        bottom = y;
      }
  return right < 0 ? undefined : [left, top, right - left + 1, bottom - top + 1];
}

/** What is really painted of the whole drawing, as [x, y, width, height] in its own space. */
export function paintedArea(body, font) {
  const area = extent(body, font);
  const draw = (text) => new Resvg(wrap(area, text), { font }).render();
  // Shading takes most of the time and no room. It only counts where the edge is too faint without it.
  const plain = draw(body.replace(SHADING, ""));
  const edge = paintedRect(plain);
  const sure = String(edge) === String(paintedRect(plain, 0));
  const [left, top, width, height] = sure && edge ? edge : paintedRect(draw(body));
  return [area[0] + left, area[1] + top, width, height];
}
