// Runs one recipe, in a thread of its own: no other recipe's colours and counters are in its way.
import fs from "node:fs";
import path from "node:path";
import { pathToFileURL } from "node:url";
import { workerData } from "node:worker_threads";
import { asked } from "../../art/src/pictures.mjs";
import { digest } from "./atlas.mjs";
import { writeWhole } from "./store.mjs";

const { name, file, svg, sources, record } = workerData;
/** @type {import("./recipes.mjs").Run} */
const run = { sources, asked: {}, pictures: [] };
fs.mkdirSync(path.dirname(record), { recursive: true });
try {
  const { default: drawn } = await import(pathToFileURL(file));
  for (const [title, text] of Object.entries(drawn)) {
    // A title stands beside its recipe: the title frog from animals/pond.mjs becomes the picture
    // animals/frog.
    const picture = path.join(path.dirname(name), title);
    const target = path.join(svg, `${picture}.svg`);
    fs.mkdirSync(path.dirname(target), { recursive: true });
    writeWhole(target, text);
    run.pictures.push(picture);
  }
} catch (error) {
  const [message, place] = error.stack.split("\n");
  run.fault = `${message} ${place?.trim() ?? ""}`;
}
// JSON would drop undefined, and null is what contentOf in recipes.mjs gives for a picture that is
// still missing, so the two compare as equal.
for (const [other, text] of asked) run.asked[other] = text === undefined ? null : digest(text);
// A fault is recorded too, so drawRecipes can report it without running an unchanged recipe again.
writeWhole(record, JSON.stringify(run));
