// Runs recipes, draws pictures and atlas pages in a process of its own: a panic of the renderer ends only this one.
import { Worker } from "node:worker_threads";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { placeEmoji } from "./emoji.mjs";
import { extent, paintedArea, paintedRect, wrap } from "./painted.mjs";
import { readPixels, saveDrawn, writeWhole } from "./store.mjs";

sharp.concurrency(1);
const number = (value) => Math.round(value * 1000) / 1000;

/** Cuts the rectangle out and turns premultiplied colours into straight ones. */
function cutOut(pixels, stride, [left, top, width, height]) {
  const out = Buffer.alloc(width * height * 4);
  for (let y = 0, to = 0; y < height; y++)
    for (let x = 0, from = ((top + y) * stride + left) * 4; x < width; x++, from += 4, to += 4) {
      const alpha = pixels[from + 3];
      if (!alpha) continue;
      for (let i = 0; i < 3; i++) out[to + i] = Math.min(255, Math.round((pixels[from + i] * 255) / alpha));
      out[to + 3] = alpha;
    }
  return out;
}

/** Fits a drawing into its room, by what is really painted. */
function fitted(body, { room: [x, y, w, h], before, after }, font) {
  const [left, top, across, down] = paintedArea(body, font);
  const scale = Math.min(w / across, h / down);
  const dx = x + w / 2 - (left + across / 2) * scale;
  const dy = y + h / 2 - (top + down / 2) * scale;
  return `${before}<g transform="translate(${dx} ${dy}) scale(${scale})">${body}</g>${after}`;
}

function draw({ body, fit, box, density, scale = 1, whole, fonts = [], file }) {
  // Looking through the system's fonts would take longer than the drawing.
  const font = { loadSystemFonts: false, fontFiles: fonts };
  const plain = placeEmoji(body);
  const drawing = fit ? fitted(plain, fit, font) : plain;
  const area = box ?? extent(drawing, font);
  if (!area) return saveDrawn(file, { x: 0, y: 0, width: 0, height: 0 }, Buffer.alloc(0));
  const zoom = density * scale;
  const image = new Resvg(wrap(area, drawing), { font, fitTo: { mode: "zoom", value: zoom } }).render();
  const { pixels, width, height } = image;
  const rect = whole ? [0, 0, width, height] : paintedRect(image);
  if (!rect) return saveDrawn(file, { x: 0, y: 0, width: 0, height: 0 }, Buffer.alloc(0));
  const spot = {
    x: number(area[0] + rect[0] / zoom),
    y: number(area[1] + rect[1] / zoom),
    width: rect[2],
    height: rect[3],
  };
  saveDrawn(file, spot, cutOut(pixels, width, rect));
}

/** Lays drawn pictures on a page; `bleed` repeats their edges outwards, for pictures that stand side by side. */
async function page({ width, height, pictures, quality, file }) {
  const canvas = Buffer.alloc(width * height * 4);
  for (const { x, y, w, h, bleed, file: from } of pictures) {
    const pixels = readPixels(from);
    for (let row = -bleed; row < h + bleed; row++) {
      const line = Math.min(h - 1, Math.max(0, row)) * w * 4;
      const to = ((y + row) * width + x) * 4;
      pixels.copy(canvas, to, line, line + w * 4);
      for (let i = 1; i <= bleed; i++) {
        pixels.copy(canvas, to - i * 4, line, line + 4);
        pixels.copy(canvas, to + (w + i - 1) * 4, line + (w - 1) * 4, line + w * 4);
      }
    }
  }
  const webp = await sharp(canvas, { raw: { width, height, channels: 4 } })
    .webp({ quality, alphaQuality: 95, smartSubsample: true, effort: 3 })
    .toBuffer();
  writeWhole(file, webp);
}

const recipe = (job) =>
  new Promise((done, fail) => {
    const thread = new Worker(new URL("./recipe.mjs", import.meta.url), { workerData: job });
    thread.on("error", fail).on("exit", done);
  });

const KINDS = { draw, page, recipe };
process.on("message", async ({ kind, ...job }) => {
  try {
    await KINDS[kind](job);
    process.send({});
  } catch (error) {
    process.send({ fault: String(error?.message ?? error) });
  }
});
