// Draws all pictures of art/ and lays them on atlas pages: node tools/pictures/build.mjs
import fs from "node:fs";
import path from "node:path";
import { fileURLToPath } from "node:url";
import { digest, layOut } from "./atlas.mjs";
import { collect } from "./collect.mjs";
import { work } from "./crew.mjs";
import { fontFiles } from "./fonts.mjs";
import { drawRecipes } from "./recipes.mjs";
import { readSpot, tidy, writeWhole } from "./store.mjs";

/** Raise it when the same sources shall give other pictures. */
const EDITION = "1";
/** So many take long enough to say so. */
const MANY = 200;

const root = fileURLToPath(new URL("../../", import.meta.url));
const cache = path.join(root, ".cache/pictures");
const pagesFolder = path.join(root, "generated/public/pictures");
const started = performance.now();
fs.mkdirSync(cache, { recursive: true });
fs.mkdirSync(pagesFolder, { recursive: true });

const svg = path.join(root, "generated/svg");
const badRecipes = await drawRecipes(path.join(root, "art"), svg);
// A bad recipe ends the run here, before the pages and the manifest of the last run are touched.
if (badRecipes.length) {
  console.error(badRecipes.map((line) => `pictures: ${line}`).join("\n"));
  process.exit(1);
}
const { pictures, figures, warnings } = collect(svg, fontFiles(path.join(root, ".cache")));

const used = new Set();
/**
 * Naming a cache file also marks it as used. `tidy` gets that set at the end, so paths into the
 * cache should come from here.
 */
const cached = (hash, ending) => {
  used.add(hash + ending);
  return path.join(cache, hash + ending);
};
const drawings = new Map();
for (const one of pictures) {
  const { body, fit, box, density, scale, whole, fonts } = one;
  // The hash covers what shapes the drawing, not its keys, group or bleed, so equal drawings share
  // one file. Fonts count by file name, so moving their folder changes nothing.
  one.hash = digest(
    EDITION,
    body,
    JSON.stringify([fit, box, density, scale, whole, fonts?.map((file) => path.basename(file))]),
  );
  one.file = cached(one.hash, ".drawn");
  if (!drawings.has(one.hash)) drawings.set(one.hash, { kind: "draw", name: one.keys[0], ...one });
}
/**
 * A file named by its hash stands for a finished job, so unchanged sources leave nothing to do.
 */
const missing = (jobs) => jobs.filter((job) => !fs.existsSync(job.file));
const toDraw = missing([...drawings.values()]);
if (toDraw.length > MANY) console.log(`pictures: drawing ${toDraw.length}, which takes a while …`);
const faults = await work(toDraw);

const groups = new Map();
for (const one of pictures) {
  // A drawing that failed has no file and is skipped, and the rest of the build goes on; its fault
  // is reported at the end.
  if (!fs.existsSync(one.file)) continue;
  one.spot = readSpot(one.file);
  if (!one.spot.width) continue;
  if (!groups.has(one.group)) groups.set(one.group, new Map());
  // Keyed by hash, equal drawings take one place within a group, but one in each group that wants
  // them.
  groups.get(one.group).set(one.hash, one);
}

const manifest = { groups: {}, pictures: {}, slices: {} };
const pages = [];
const number = (value) => Math.round(value * 100) / 100;
for (const [group, members] of [...groups].sort(([a], [b]) => (a < b ? -1 : 1))) {
  const layout = layOut(group, [...members.values()]);
  manifest.groups[group] = {
    pages: layout.pages.map(({ name, width, height, density }) => ({
      file: name,
      width,
      height,
      ...(density === 2 ? {} : { density }),
    })),
  };
  for (const page of layout.pages) pages.push({ ...page, kind: "page", file: cached(page.hash, ".webp") });
  // This goes through all pictures rather than `members`, where equal drawings have replaced each
  // other: each still needs its own keys in the manifest.
  for (const one of pictures) {
    const place = one.group === group && one.spot && layout.places.get(one.hash);
    if (!place) continue;
    const { spot, density, scale = 1 } = one;
    const zoom = density * scale;
    // The spot's width and height are in pixels, so they are divided by the zoom. At density 2 and
    // scale 0.5 the zoom is 1: 120 pixels are 120 units of the drawing, and 60 on the screen after
    // the next line. Without a box the offsets come to 0.
    const [left, top, width, height] = one.box ?? [spot.x, spot.y, spot.width / zoom, spot.height / zoom];
    const size = [spot.x - left, spot.y - top, width, height].map((value) => value * scale);
    const record = [group, ...place, spot.width, spot.height, ...size];
    for (const key of one.keys) {
      manifest.pictures[key] = record.map((value) => (typeof value === "number" ? number(value) : value));
      if (one.slice) manifest.slices[key] = one.slice;
    }
  }
}
const toPack = missing(pages);
faults.push(...(await work(toPack)));

for (const page of pages) {
  if (!fs.existsSync(page.file)) continue;
  const target = path.join(pagesFolder, page.name);
  const data = fs.readFileSync(page.file);
  // A page whose bytes are the same is not written again.
  if (!fs.existsSync(target) || !data.equals(fs.readFileSync(target))) writeWhole(target, data);
}
/**
 * Pages left from earlier runs, such as those of a group that shrank, are removed by name.
 */
const names = new Set(pages.map((page) => page.name));
for (const file of fs.readdirSync(pagesFolder))
  if (file.endsWith(".webp") && !names.has(file)) fs.rmSync(path.join(pagesFolder, file), { force: true });

for (const figure of Object.values(figures))
  for (const part of figure.parts) {
    // `drawn` is the same object as in `pictures`, so it has its spot by now. It is deleted to
    // keep the drawing's source out of the JSON. Figures that share their parts come by twice; the
    // second time `drawn` is gone and the loop leaves the finished part alone.
    const drawn = part.drawn;
    delete part.drawn;
    if (!drawn?.spot?.width) continue;
    const { x, y, width, height } = drawn.spot;
    part.picture = drawn.keys[0];
    part.box = [x, y, width / drawn.density, height / drawn.density].map(number);
  }
writeWhole(path.join(root, "generated/figures.json"), JSON.stringify(figures));
writeWhole(path.join(root, "generated/pictures.json"), JSON.stringify(manifest));
tidy(cache, used);

for (const line of [...warnings, ...faults]) console.warn(`pictures: ${line}`);
const seconds = ((performance.now() - started) / 1000).toFixed(1);
console.log(
  `pictures: ${Object.keys(manifest.pictures).length} on ${pages.length} pages, ` +
    `${toDraw.length} drawn and ${toPack.length} pages packed in ${seconds} s`,
);
// Faults fail the command only after everything else is written; warnings alone don't.
if (faults.length) process.exitCode = 1;
