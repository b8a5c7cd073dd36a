// Writes the SVG files of all pictures to generated/svg/: copies those drawn by hand, runs the recipes that have changed.
import fs from "node:fs";
import path from "node:path";
import { digest } from "./atlas.mjs";
import { work } from "./crew.mjs";
import { writeWhole } from "./store.mjs";

/** Modules of art/ that draw no pictures: those at the top, the sounds, and what recipes share. */
const OTHERS = /^[^/]+$|^sound\/|(^|\/)src\//;

/**
 * What is written down about a run of a recipe, beside its pictures. Of other pictures that it asked for stands the
 * content, or null when there was none.
 * @typedef {{ sources: string, asked: Record<string, string | null>, pictures: string[], fault?: string }} Run
 */

const filesIn = (folder, ending) =>
  fs.readdirSync(folder, { recursive: true }).filter((file) => file.endsWith(ending));

const read = (file) => (fs.existsSync(file) ? fs.readFileSync(file, "utf8") : undefined);

/** A digest of a module with all that it imports. */
function digestModule(module) {
  const texts = new Map([[module, read(module)]]);
  for (const [file, text] of texts)
    for (const [, other] of text.matchAll(/(?:from|import) "(\.\.?\/[^"]+)"/g)) {
      const imported = path.resolve(file, "..", other);
      if (!texts.has(imported)) texts.set(imported, read(imported) ?? "");
    }
  return digest(...texts.values());
}

/** @returns {Promise<string[]>} what went wrong, one line a recipe */
export async function drawRecipes(art, svg) {
  const byHand = filesIn(art, ".svg");
  for (const file of byHand) {
    const text = read(path.join(art, file));
    const copy = path.join(svg, file);
    fs.mkdirSync(path.dirname(copy), { recursive: true });
    if (read(copy) !== text) writeWhole(copy, text);
  }

  const recipes = filesIn(art, ".mjs")
    .filter((name) => !OTHERS.test(name))
    .map((name) => {
      const file = path.join(art, name);
      return {
        kind: "recipe",
        name,
        file,
        svg,
        sources: digestModule(file),
        record: path.join(svg, `${name}.json`),
      };
    });
  /** @returns {Run} */
  const lastRun = ({ record }) => JSON.parse(read(record) ?? "{}");
  const contentOf = (name) => {
    const text = read(path.join(svg, `${name}.svg`));
    return text === undefined ? null : digest(text);
  };
  const isStale = (recipe) => {
    const { sources, asked, pictures } = lastRun(recipe);
    return (
      sources !== recipe.sources ||
      Object.entries(asked).some(([name, content]) => contentOf(name) !== content) ||
      pictures.some((name) => !fs.existsSync(path.join(svg, `${name}.svg`)))
    );
  };
  /** Removes what no clean start would find: pictures of recipes that are gone, or are about to run. */
  const tidy = (fresh) => {
    const drawn = fresh.flatMap((recipe) => [
      `${recipe.name}.json`,
      ...lastRun(recipe).pictures.map((one) => `${one}.svg`),
    ]);
    const known = new Set([...byHand, ...drawn]);
    const others = [...filesIn(svg, ".svg"), ...filesIn(svg, ".json")].filter((file) => !known.has(file));
    for (const file of others) fs.rmSync(path.join(svg, file), { force: true });
    return others.length > 0;
  };
  // Who asked for a picture that was still missing, or has changed since, runs once more.
  for (;;) {
    const stale = recipes.filter(isStale);
    const hasChanged = tidy(recipes.filter((recipe) => !stale.includes(recipe)));
    if (!stale.length && !hasChanged) break;
    const faults = await work(stale);
    if (faults.length) return faults;
  }
  return recipes.flatMap((recipe) => {
    const { fault } = lastRun(recipe);
    return fault ? [`${recipe.name}: ${fault}`] : [];
  });
}
