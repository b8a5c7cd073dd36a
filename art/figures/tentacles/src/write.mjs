// Writes figures as the game's build reads them.
import fs from "node:fs";
import path from "node:path";
import { Resvg } from "@resvg/resvg-js";

export const figures = path.resolve(import.meta.dirname, "../..");
export const open = (x, y, w, h) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}" width="${w}" height="${h}">`;
export const resting = (figure) => figure.body((part) => !/^<g [^>]*data-look=/.test(part));

/** Measured on the drawn picture, for clipped shapes are larger on paper. */
export function bounds(body) {
  const { pixels, width } = new Resvg(open(-200, -460, 400, 800) + body + "</svg>").render();
  let [x0, y0, x1, y1] = [width, Infinity, 0, 0];
  for (let i = 3; i < pixels.length; i += 4) {
    if (pixels[i] < 3) continue;
    const x = (i >> 2) % width, y = Math.floor((i >> 2) / width);
    [x0, y0, x1, y1] = [Math.min(x0, x), Math.min(y0, y), Math.max(x1, x), Math.max(y1, y)];
  }
  return [x0 - 202, y0 - 462, x1 - x0 + 5, y1 - y0 + 5];
}

/** Writes one figure with a viewBox that fits it; gives its resting look for a sheet. */
export function write(folder, name, figure) {
  const svg = `${open(...bounds(figure.body())).replace(">", `><title>${name}</title>`)}\n${figure.body()}\n</svg>\n`;
  if (svg.length > 60000) console.warn(name, "is too large:", svg.length);
  fs.writeFileSync(path.join(figures, folder, `${name}.svg`), svg);
  // Ids stay apart when the figures share a sheet.
  return resting(figure).replace(/id="/g, `id="${name}-`).replace(/url\(#/g, `url(#${name}-`).replace(/href="#/g, `href="#${name}-`);
}
