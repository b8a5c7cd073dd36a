/*
 * Turns tagged text into runs of one style each, and runs into lines with an x and a width for
 * each run. The parser keeps a stack of open tags, each with the style that held before it, so
 * closing a tag brings that style back. Runs share the style object they were read with, and the
 * line breaker relies on this to join neighbouring pieces.
 */
import { pieces, textMeasure } from "./textMeasure";

export interface RichStyle {
  fontSize: number;
  bold: boolean;
  underline: boolean;
  color?: number;
  /** The clickable part it belongs to. */
  link?: RichLink;
}

export interface RichLink {
  handler: string;
  param: string;
}

export interface RichRun {
  text: string;
  style: RichStyle;
}

/**
 * The second half matches tags without a name, `<>` and `</>`, which are dropped. The word
 * boundary keeps something like `<bold>` as text.
 */
const tag = /<\s*(\/?)\s*(color|size|b|u|on|br)\b\s*([^<>]*)>|<\s*\/?\s*>/gi;

const field = (text: string, name: string) =>
  new RegExp(`${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'/]+))`, "i")
    .exec(text)
    ?.slice(1)
    .find(Boolean) ?? "";

/**
 * Reads text with the tags color, size, b, u, br and on (`<on click="handler" param="…">`).
 * Anything else stays the text that it is.
 */
export function parseRichText(source: string, plain: RichStyle): RichRun[] {
  const runs: RichRun[] = [];
  const open: { name: string; style: RichStyle }[] = [];
  let style = plain;
  let at = 0;
  // Takes the style of the moment, so the text before a tag has to be written before the style
  // changes.
  const write = (text: string) => text && runs.push({ text, style });
  for (const match of source.matchAll(tag)) {
    write(source.slice(at, match.index));
    at = match.index + match[0].length;
    const name = match[2]?.toLowerCase();
    if (!name) continue;
    if (name === "br") write("\n");
    else if (match[1]) {
      // Closes the last open tag of that name along with those opened inside it: in
      // `<b><size=30>a</b>c` the c is plain again. A closing tag without an opening one changes
      // nothing.
      const place = open.findLastIndex((one) => one.name === name);
      if (place >= 0) style = open.splice(place)[0]!.style;
    } else {
      open.push({ name, style });
      style = { ...style, ...change(name, match[3]!) };
    }
  }
  write(source.slice(at));
  return runs;
}

function change(name: string, fields: string): Partial<RichStyle> {
  const value = fields.replace(/^=?\s*["']?/, "").replace(/["'\s]*$/, "");
  if (name === "b") return { bold: true };
  if (name === "u") return { underline: true };
  // A size that is no positive number changes nothing, yet the tag still counts as open, so its
  // closing tag finds its partner.
  if (name === "size") return Number(value) > 0 ? { fontSize: Number(value) } : {};
  if (name === "color") return color(value);
  return { link: { handler: field(fields, "click"), param: field(fields, "param") } };
}

const named: Record<string, number> = {
  white: 0xffffff,
  black: 0,
  red: 0xff0000,
  green: 0x00ff00,
  blue: 0x0000ff,
  yellow: 0xffff00,
};

function color(text: string): { color?: number } {
  // Six digits work with or without `#`, and the last two of eight are dropped. Three need the `#`
  // and are doubled: `#f80` becomes ff8800.
  const hex =
    /^#?([0-9a-f]{6})(?:[0-9a-f]{2})?$/i.exec(text)?.[1] ??
    text.match(/^#([0-9a-f]{3})$/i)?.[1]?.replace(/./g, "$&$&");
  const value = hex ? Number.parseInt(hex, 16) : named[text.toLowerCase()];
  // Compared with undefined because black is 0.
  return value === undefined ? {} : { color: value };
}

export interface RichLine {
  runs: (RichRun & { x: number; width: number })[];
  width: number;
}

/** Breaks runs into lines, at a width if one is given. */
export function breakRichText(runs: RichRun[], maxWidth = 0): RichLine[] {
  const lines: RichLine[] = [{ runs: [], width: 0 }];
  const put = ({ text, style }: RichRun) => {
    let line = lines.at(-1)!;
    const width = textMeasure.line(text, style);
    // Spaces at the end may hang over the edge. The first piece of a line is put there whatever
    // its width, so no empty line comes before it.
    if (maxWidth && line.width && line.width + textMeasure.line(text.trimEnd(), style) > maxWidth) {
      lines.push((line = { runs: [], width: 0 }));
    }
    const last = line.runs.at(-1);
    // Compares the object itself, not its fields: equal styles from two separate tags stay two
    // runs.
    if (last?.style === style) {
      last.text += text;
      last.width += width;
    } else line.runs.push({ text, style, x: line.width, width });
    line.width += width;
  };
  for (const { text, style } of runs) {
    text.split("\n").forEach((paragraph, i) => {
      if (i) lines.push({ runs: [], width: 0 });
      for (const piece of pieces(paragraph)) {
        const tooLong = maxWidth > 0 && textMeasure.line(piece.trimEnd(), style) > maxWidth;
        // A piece wider than a whole line is put letter by letter, so it breaks wherever the width
        // runs out.
        for (const part of tooLong ? piece : [piece]) put({ text: part, style });
      }
    });
  }
  return lines;
}
