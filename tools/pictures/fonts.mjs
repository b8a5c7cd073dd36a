// The shipped web fonts, unpacked once for the renderer, which reads plain font files only.
import fs from "node:fs";
import { createRequire } from "node:module";
import path from "node:path";
import { inflateSync } from "node:zlib";
import { writeWhole } from "./store.mjs";

/** What one lacks is taken from the first that has it. */
const PACKED = [
  "@fontsource/baloo-2/files/baloo-2-latin-800-normal.woff",
  "@fontsource/baloo-2/files/baloo-2-latin-ext-800-normal.woff",
  "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff",
];

/** A WOFF file is a font whose tables are compressed one by one. */
function unpack(woff) {
  const count = woff.readUInt16BE(12);
  const head = Buffer.alloc(12 + 16 * count);
  woff.copy(head, 0, 4, 8);
  const power = 2 ** Math.floor(Math.log2(count));
  [count, power * 16, Math.log2(power), (count - power) * 16].forEach((value, i) => {
    head.writeUInt16BE(value, 4 + 2 * i);
  });
  const tables = [head];
  let offset = head.length;
  for (let i = 0; i < count; i++) {
    const entry = 44 + 20 * i;
    const [from, packed, size, checksum] = [4, 8, 12, 16].map((at) => woff.readUInt32BE(entry + at));
    const raw = woff.subarray(from, from + packed);
    const table = packed < size ? inflateSync(raw) : raw;
    woff.copy(head, 12 + 16 * i, entry, entry + 4);
    [checksum, offset, size].forEach((value, j) => {
      head.writeUInt32BE(value, 16 + 16 * i + 4 * j);
    });
    const room = Math.ceil(size / 4) * 4;
    tables.push(Buffer.concat([table, Buffer.alloc(room - size)]));
    offset += room;
  }
  return Buffer.concat(tables);
}

/** @returns {string[]} the unpacked files */
export function fontFiles(cache) {
  const folder = path.join(cache, "fonts");
  fs.mkdirSync(folder, { recursive: true });
  return PACKED.map((name) => {
    const file = path.join(folder, `${path.basename(name, ".woff")}.ttf`);
    if (!fs.existsSync(file))
      writeWhole(file, unpack(fs.readFileSync(createRequire(import.meta.url).resolve(name))));
    return file;
  });
}
