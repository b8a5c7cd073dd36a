// Drawn pictures wait in files named after their content, so that only what changed is drawn again.
import fs from "node:fs";
import path from "node:path";
import { deflateRawSync, inflateRawSync } from "node:zlib";

const AGE = 7 * 24 * 3600e3;

/** Writes beside the place and moves the finished file there: an interrupted run leaves no half file. */
export function writeWhole(file, data) {
  const draft = `${file}.${process.pid}.draft`;
  fs.writeFileSync(draft, data);
  fs.renameSync(draft, file);
}

/**
 * A drawn picture: `width` x `height` pixels of straight RGBA that lie at (`x`, `y`) of the drawing's own space, in design pixels.
 * @typedef {{ x: number, y: number, width: number, height: number }} Spot
 */

/** @param {string} file @param {Spot} spot @param {Buffer} pixels */
export function saveDrawn(file, spot, pixels) {
  writeWhole(
    file,
    Buffer.concat([Buffer.from(`${JSON.stringify(spot)}\n`), deflateRawSync(pixels, { level: 1 })]),
  );
}

/** @returns {Spot} */
export function readSpot(file) {
  const head = Buffer.alloc(200);
  const handle = fs.openSync(file, "r");
  const length = fs.readSync(handle, head, 0, 200, 0);
  fs.closeSync(handle);
  return JSON.parse(head.toString("latin1", 0, head.subarray(0, length).indexOf(10)));
}

export function readPixels(file) {
  const data = fs.readFileSync(file);
  return inflateRawSync(data.subarray(data.indexOf(10) + 1));
}

/** Forgets what no run has used for a week. */
export function tidy(folder, used) {
  const now = new Date();
  for (const name of fs.readdirSync(folder)) {
    const file = path.join(folder, name);
    if (used.has(name)) fs.utimesSync(file, now, now);
    else if (now - fs.statSync(file, { throwIfNoEntry: false })?.mtime > AGE)
      fs.rmSync(file, { force: true });
  }
}
