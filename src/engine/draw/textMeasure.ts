import type { TextStyle } from "./Label";

export type MeasureLine = (text: string, style: Pick<TextStyle, "fontSize" | "bold">) => number;

export const wide = /[\u1100-\u11ff\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff\uff00-\uff60]/;

/** All wide letters of the game's font take the same room, in shares of the size. */
export const WIDE_ADVANCE = 0.92;

/** The font's own blank closes up between outlined letters. */
export const BLANK = 0.32;

/** Good enough where nothing is drawn: others take a little over half the size. */
const estimate: MeasureLine = (text, { fontSize }) => {
  let width = 0;
  for (const letter of text) width += (wide.test(letter) ? WIDE_ADVANCE : 0.56) * fontSize;
  return width;
};

const isWordLetter = (letter: string) => letter !== " " && !wide.test(letter);
/** These never begin a line. */
const closing = /[，。！？：；、）》”’…,.!?:;)%]/;
/** These never end one. */
const opening = /[（《“‘(]/;

/** Whether a line may be broken between what is there of a word and the next letter. */
function mayBreak(word: string, after: string): boolean {
  // "T-Rex" stays whole.
  if (/\p{L}{2}-$/u.test(word) && /\p{L}/u.test(after)) return true;
  const before = word.at(-1)!;
  return (
    after !== " " &&
    !(isWordLetter(before) && isWordLetter(after)) &&
    (before === " " || !(closing.test(after) || opening.test(before)))
  );
}

/** What a thing is called, with its number or level. */
const name = /^[\p{Script=Han}\w]{2,12}$/u;

/** Knows the words of Chinese, which nothing separates. Old browsers don't have it and break anywhere. */
const dictionary = Intl.Segmenter && new Intl.Segmenter("zh", { granularity: "word" });

/** Where a word of wide letters goes on; it stays together if it can. */
function insideWords(text: string): Set<number> {
  const inside = new Set<number>();
  if (!dictionary || !wide.test(text)) return inside;
  const isName = name.test(text);
  let before = "";
  for (const { segment, index } of dictionary.segment(text)) {
    // The dictionary doesn't know all names, and leaves single letters at their ends.
    const isEnding = isName && segment.length === 1 && wide.test(before);
    for (let i = isEnding ? 0 : 1; i < segment.length; i++) if (wide.test(segment[i])) inside.add(index + i);
    before = segment;
  }
  return inside;
}

/** Breaks and measures text. The page gives the real measure of a line. */
export const textMeasure = {
  line: estimate,

  /** The lines of a text, broken between words at a width if one is given. */
  lines(
    text: string,
    style: Pick<TextStyle, "fontSize" | "bold">,
    maxWidth = Number.POSITIVE_INFINITY,
  ): string[] {
    const lines: string[] = [];
    for (const paragraph of text.split("\n")) {
      if (maxWidth === Number.POSITIVE_INFINITY || this.line(paragraph, style) <= maxWidth) {
        lines.push(paragraph);
        continue;
      }
      let line = "";
      for (const piece of pieces(paragraph)) {
        if (line && this.line(line + piece.trimEnd(), style) > maxWidth) {
          lines.push(line.trimEnd());
          line = piece.trimStart();
        } else line += piece;
        while (line.length > 1 && this.line(line.trimEnd(), style) > maxWidth) {
          let fits = line.length - 1;
          while (fits > 1 && this.line(line.slice(0, fits), style) > maxWidth) fits--;
          lines.push(line.slice(0, fits));
          line = line.slice(fits);
        }
      }
      lines.push(line.trimEnd());
    }
    return lines;
  },

  block(
    text: string,
    style: Pick<TextStyle, "fontSize" | "bold" | "lineHeight">,
    maxWidth?: number,
  ): { width: number; height: number } {
    if (!text) return { width: 0, height: style.lineHeight };
    const lines = this.lines(text, style, maxWidth);
    const width = Math.max(...lines.map((line) => this.line(line, style)));
    return { width, height: lines.length * style.lineHeight };
  },
};

/** Splits a line where it may be broken; blanks stay with the word before them. */
export function pieces(text: string): string[] {
  const found: string[] = [];
  const inside = insideWords(text);
  let word = "";
  let at = 0;
  for (const letter of text) {
    if (word && !inside.has(at) && mayBreak(word, letter)) {
      found.push(word);
      word = "";
    }
    word += letter;
    at += letter.length;
  }
  if (word) found.push(word);
  return found;
}
