// What recipes of all folders use: other pictures, and the room that a drawing takes.
import fs from "node:fs";
import { fileURLToPath } from "node:url";
import { Resvg } from "@resvg/resvg-js";
import { fontFiles } from "../../tools/pictures/fonts.mjs";
import { paintedArea, paintedRect, wrap } from "../../tools/pictures/painted.mjs";

const file = (path) => fileURLToPath(new URL(`../../${path}`, import.meta.url));

/** The other pictures that this recipe has asked for, by name; the build runs it again when they change. */
export const asked = new Map();

/** The SVG text of another picture, such as "icons/heart", however it is drawn. */
export function picture(name) {
  const path = file(`generated/svg/${name}.svg`);
  if (!asked.has(name)) asked.set(name, fs.existsSync(path) ? fs.readFileSync(path, "utf8") : undefined);
  if (asked.get(name) === undefined) throw new Error(`there is no picture ${name}`);
  return asked.get(name);
}

const fontsFor = (body) => ({ loadSystemFonts: false, fontFiles: body.includes("<text") ? fontFiles(file(".cache")) : [] });

/** What is really painted of a drawing inside [x, y, width, height], given in the same way. */
export function painted(body, area, { faint, zoom = 1 } = {}) {
  const image = new Resvg(wrap(area, body), { font: fontsFor(body), fitTo: { mode: "zoom", value: zoom } }).render();
  const [left, top, width, height] = paintedRect(image, faint).map((value) => value / zoom);
  return [area[0] + left, area[1] + top, width, height];
}

/** The viewBox that fits a drawing, with 2 pixels to spare. */
export function fitted(body) {
  const [x, y, width, height] = paintedArea(body, fontsFor(body));
  return [x - 2, y - 2, width + 4, height + 4];
}

export const viewBox = (svg) => svg.match(/viewBox="([^"]*)"/)[1].split(" ").map(Number);
/** Lets a picture show another area of its drawing, in the given size. */
export const withView = (svg, box, width = box[2], height = box[3]) => svg.replace(/viewBox="[^"]*" width="[^"]*" height="[^"]*"/, `viewBox="${box.join(" ")}" width="${width}" height="${height}"`);

/** Draws a table of pictures: `draw` makes the SVG text of each entry. */
export const each = (table, draw) => Object.fromEntries(Object.entries(table).map(([name, entry]) => [name, draw(entry, name)]));
/** Puts pictures into a folder below that of their recipe. */
export const within = (folder, pictures) => Object.fromEntries(Object.entries(pictures).map(([name, svg]) => [`${folder}/${name}`, svg]));
