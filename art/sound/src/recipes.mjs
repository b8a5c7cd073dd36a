// Finds the recipes and turns them into finished sound.
import fs from "node:fs";
import { fileURLToPath } from "node:url";
import { master } from "./master.mjs";
import { perform } from "./song.mjs";

const LOUDNESS = { music: -20, effects: -16 };
const at = (place) => fileURLToPath(new URL(`../${place}`, import.meta.url));

const list = (kind) =>
  fs
    .readdirSync(at(kind), { recursive: true })
    .filter((file) => file.endsWith(".mjs"))
    .map((file) => ({ kind, name: file.slice(0, -4).replaceAll("\\", "/"), file: at(`${kind}/${file}`) }));

/** Kind, name and file of every recipe; the long ones come first. */
export const recipes = () => [...list("music"), ...list("effects")];

/** The channels of a recipe's sound. Music loops: its end joins its start. */
export async function play({ kind, name }) {
  const recipe = await import(`../${kind}/${name}.mjs`);
  const loop = kind === "music";
  const sound = loop ? perform(recipe.default) : [recipe.default()];
  return { channels: master(sound, LOUDNESS[kind] + (recipe.louder ?? 0), loop), loop };
}
