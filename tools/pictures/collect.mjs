// Gathers everything that art/ wants drawn.
import fs from "node:fs";
import path from "node:path";
import { FIGURES, SAME_FIGURE } from "../../art/figures.mjs";
import { cutFigure } from "./figures.mjs";

const DENSITY = 2;

/**
 * One thing to draw. Without `box` its own extent is its size; `whole` keeps clear edges.
 * @typedef {{ keys: string[], group: string, body: string, box?: number[], density: number, bleed: number, whole?: boolean, slice?: number[] }} Picture
 */

function collectFigures(art, pictures) {
  const figures = {};
  for (const { folder, path: pathOf, group, only, except = [] } of FIGURES)
    for (const file of fs.readdirSync(path.join(art, folder)).sort()) {
      const name = path.basename(file, ".svg");
      if (name === file || except.includes(name) || (only && !only.includes(name))) continue;
      const key = pathOf(name);
      const { size, parts, drawings } = cutFigure(fs.readFileSync(path.join(art, folder, file), "utf8"));
      for (const part of parts) {
        const body = drawings.get(part.name);
        if (!body) continue;
        part.drawn = { keys: [`rig/${key}/${part.name}`], group: group(name), body, density: DENSITY, bleed: 0 };
        pictures.push(part.drawn);
      }
      figures[key] = { size, parts };
    }
  for (const [key, other] of Object.entries(SAME_FIGURE)) figures[key] = figures[other];
  return figures;
}

export function collect(art) {
  const pictures = [];
  const figures = collectFigures(art, pictures);
  return { pictures, figures, warnings: [] };
}
