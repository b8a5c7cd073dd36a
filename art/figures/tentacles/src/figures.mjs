// Turns drawn figures into pictures, as the game's build reads them.
import { each, fitted } from "../../../src/pictures.mjs";

/** The SVG texts of a table of figures, such as { chicken() { … } }. */
export const figures = (table) => each(table, (draw, name) => {
  const body = draw().body(), [x, y, w, h] = fitted(body);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}" width="${w}" height="${h}"><title>${name}</title>\n${body}\n</svg>\n`;
});
