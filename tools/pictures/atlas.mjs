// Lays the drawn pictures of each group on pages.
import { createHash } from "node:crypto";
import path from "node:path";
import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";

const SIDE = 2048;
const GAP = 2;
const QUALITY = 88;

export const digest = (...texts) => {
  const hash = createHash("sha256");
  for (const text of texts) hash.update(text).update("\0");
  return hash.digest("hex").slice(0, 32);
};

/**
 * @param {string} group
 * @param {{ hash: string, spot: import("./store.mjs").Spot, density: number, bleed: number, file: string }[]} pictures
 * @returns pages, and the place of each picture: [page, x, y]
 */
export function layOut(group, pictures) {
  const pages = [];
  const places = new Map();
  for (const density of [...new Set(pictures.map((one) => one.density))].sort((a, b) => b - a)) {
    const packer = new MaxRectsPacker(SIDE, SIDE, GAP, {
      smart: true,
      pot: false,
      square: false,
      border: GAP,
    });
    for (const picture of pictures.filter((one) => one.density === density)) {
      const { width, height } = picture.spot;
      packer.add(width + 2 * picture.bleed, height + 2 * picture.bleed, picture);
    }
    for (const bin of packer.bins) {
      const placed = bin.rects.map(({ x, y, data }) => {
        places.set(data.hash, [pages.length, x + data.bleed, y + data.bleed]);
        const { width: w, height: h } = data.spot;
        return { x: x + data.bleed, y: y + data.bleed, w, h, bleed: data.bleed, file: data.file };
      });
      const page = { width: bin.width, height: bin.height, pictures: placed, quality: QUALITY };
      pages.push({
        ...page,
        density,
        name: `${group}-${pages.length}.webp`,
        // Names alone, so that a page stays good when the whole cache moves.
        hash: digest(JSON.stringify(page, (key, value) => (key === "file" ? path.basename(value) : value))),
      });
    }
  }
  return { pages, places };
}
