// Gathers everything that art/ wants drawn.
import fs from "node:fs";
import path from "node:path";
import { FIGURES, SAME_FIGURE } from "../../art/figures.mjs";
import { names } from "../../art/names.mjs";
import { SCREENS } from "../../art/screens.mjs";
import { cutFigure } from "./figures.mjs";
import { cutKit, cutScreen } from "./pieces.mjs";
import { reader } from "./sources.mjs";

const DENSITY = 2;
/** Pieces of the kit that few screens show; they shall not delay the first one. */
const RARE = /-(pressed|disabled)$|^(bar-(green|yellow|red)|slider|btn-grey-l-normal)$/;
const SOFT = ["glow", "rays", "ground-shadow"];

/**
 * One thing to draw, shown under each of its keys. Without `box` its own extent is its size; `whole` keeps clear edges,
 * `bleed` repeats them beyond the picture, `scale` is the size on the screen of one unit of the drawing.
 * @typedef {{ keys: string[], group: string, body: string, fit?: object, box?: number[], density: number, scale?: number,
 *   bleed: number, whole?: boolean, slice?: number[], fonts?: string[] }} Picture
 */

function collectFigures(svg, pictures) {
  const figures = {};
  for (const { folder, path: pathOf, group, only, except = [] } of FIGURES)
    for (const file of fs.readdirSync(path.join(svg, folder)).sort()) {
      const name = path.basename(file, ".svg");
      if (name === file || except.includes(name) || (only && !only.includes(name))) continue;
      const key = pathOf(name);
      const { size, parts, drawings } = cutFigure(fs.readFileSync(path.join(svg, folder, file), "utf8"));
      for (const part of parts) {
        const body = drawings.get(part.name);
        if (!body) continue;
        part.drawn = {
          keys: [`rig/${key}/${part.name}`],
          group: group(name),
          body,
          density: DENSITY,
          bleed: 0,
        };
        pictures.push(part.drawn);
      }
      figures[key] = { size, parts };
    }
  for (const [key, other] of Object.entries(SAME_FIGURE)) figures[key] = figures[other];
  return figures;
}

/** Pictures that are asked for by name; one that several names share is drawn once. */
function collectNames(svg, pictures, warnings) {
  const list = (folder) =>
    fs
      .readdirSync(path.join(svg, folder))
      .filter((file) => file.endsWith(".svg"))
      .map((file) => path.basename(file, ".svg"));
  const read = reader(svg);
  const known = new Map();
  for (const [group, folders] of Object.entries(names(list)))
    for (const [folder, wishes] of Object.entries(folders))
      for (const [name, wish] of Object.entries(wishes)) {
        const key = `${folder}/${name}`;
        if (wish.same) {
          const shown = pictures.find((picture) => picture.keys.includes(wish.same));
          if (shown) shown.keys.push(key);
          else warnings.push(`${key}: there is no ${wish.same}`);
          continue;
        }
        const mark = JSON.stringify(wish);
        if (known.has(mark)) {
          known.get(mark).keys.push(key);
          continue;
        }
        try {
          const picture = { keys: [key], group, ...read(wish) };
          known.set(mark, picture);
          pictures.push(picture);
        } catch (error) {
          warnings.push(`${key}: ${error.message}`);
        }
      }
}

export function collect(svg, fonts) {
  const pictures = [];
  const warnings = [];
  const figures = collectFigures(svg, pictures);
  const text = (file) => fs.readFileSync(path.join(svg, `${file}.svg`), "utf8");
  for (const [id, piece] of [...cutKit(text("ui/kit")), ...cutKit(text("ui/extras"))])
    pictures.push({
      keys: [`res/kit/${id}`],
      group: RARE.test(id) ? "ui-states" : "ui",
      density: SOFT.includes(id) ? 1 : DENSITY,
      bleed: 0,
      ...piece,
    });
  for (const [screen, { file, group = screen, pieces }] of Object.entries(SCREENS))
    for (const [name, piece] of cutScreen(text(file), pieces))
      pictures.push({ keys: [`res/screen/${screen}/${name}`], group, density: DENSITY, bleed: 0, ...piece });
  collectNames(svg, pictures, warnings);
  for (const picture of pictures) if (picture.body.includes("<text")) picture.fonts = fonts;
  return { pictures, figures, warnings };
}
