/*
 * Measures texts from the widths stored in font files, so nothing has to be drawn. Creating the
 * measure unpacks the tables, traces characters to glyphs and glyphs to widths, and keeps these as
 * shares of the font size. Each measurement then only looks letters up and adds.
 */
import fs from "node:fs";
import { createRequire } from "node:module";
import { inflateSync } from "node:zlib";
import { BLANK, type MeasureLine, WIDE_ADVANCE, wide } from "@/engine/draw/textMeasure";

const FOLDER = "@fontsource/baloo-2/files/baloo-2";

/** The tables of a WOFF file, each compressed on its own. */
function tablesOf(name: string): (table: string) => Buffer {
  const woff = fs.readFileSync(createRequire(import.meta.url).resolve(`${FOLDER}-${name}-normal.woff`));
  return (table) => {
    let entry = 44;
    // Directory entries are 20 bytes long, behind a 44-byte header. The search ends only at a
    // match, so the font must have the table.
    while (woff.toString("latin1", entry, entry + 4) !== table) entry += 20;
    const [from, packed, size] = [4, 8, 12].map((at) => woff.readUInt32BE(entry + at)) as [
      number,
      number,
      number,
    ];
    const raw = woff.subarray(from, from + packed);
    // A table that compression didn't shrink is stored as it is, with both sizes equal.
    return packed < size ? inflateSync(raw) : raw;
  };
}

/** How wide a font's letters are, in shares of their size. */
function advancesOf(name: string): Map<string, number> {
  const table = tablesOf(name);
  const [metrics, cmap] = [table("hmtx"), table("cmap")];
  const unit = table("head").readUInt16BE(18);
  const measured = table("hhea").readUInt16BE(34);
  const advances = new Map<string, number>();
  let map = 0;
  // At 0 stands the table's own header, so zero never counts as a find; the first map of format 4
  // ends the search.
  for (let i = 0; cmap.readUInt16BE(map) !== 4 || !map; i++) map = cmap.readUInt32BE(8 + 8 * i);
  const segments = cmap.readUInt16BE(map + 6);
  // `segments` is the length in bytes of each parallel array, two bytes per segment.
  for (let at = map + 14; at < map + 14 + segments; at += 2) {
    const start = at + segments + 2;
    const [last, first] = [cmap.readUInt16BE(at), cmap.readUInt16BE(start)];
    const shift = cmap.readUInt16BE(start + segments);
    const offset = cmap.readUInt16BE(start + 2 * segments);
    for (let code = first; code <= last && code < 0xffff; code++) {
      // The offset counts from the place where it is stored itself; a listed 0 means that the font
      // lacks the character.
      const listed = offset && cmap.readUInt16BE(start + 2 * segments + offset + 2 * (code - first));
      if (offset && !listed) continue;
      // The sum wraps at 16 bits: code 65 with shift 65500 gives 65565, so glyph 29.
      const glyph = ((listed || code) + shift) & 0xffff;
      // Glyphs past the last measured one share its width: with 500 measured, glyph 620 reads
      // entry 499.
      const width = metrics.readUInt16BE(4 * Math.min(glyph, measured - 1));
      advances.set(String.fromCharCode(code), width / unit);
    }
  }
  return advances;
}

/** Measures texts as a page does, for tests of what fits; by default they are only estimated where nothing is drawn. */
export function realLetters(): MeasureLine {
  // A letter that is in both files takes its width from latin, which is spread last.
  const [plain, bold] = [600, 800].map(
    (weight) => new Map([...advancesOf(`latin-ext-${weight}`), ...advancesOf(`latin-${weight}`)]),
  );
  return (text, style) => {
    const font = style.bold ? bold : plain;
    const shares = [...text].map((letter) => {
      if (letter === " ") return BLANK;
      return wide.test(letter) ? WIDE_ADVANCE : (font.get(letter) ?? 0);
    });
    // Shares of 0.5 and 0.6 at size 30 make 33; a letter in neither file adds 0.
    return shares.reduce((sum, share) => sum + share, 0) * style.fontSize;
  };
}
