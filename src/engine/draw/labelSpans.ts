/*
 * Works out the final letter size and line breaks of a label and gives each line its place from
 * the node's upper left corner. The steps build on each other: the scale is settled first, then
 * lines are broken, evened out or cut, and only then placed, since the free height depends on how
 * many are left.
 */
import type { Label } from "./Label";
import { baseline, type TextSpan } from "./TextSpan";
import { pieces, textMeasure } from "./textMeasure";

const SMALLEST = 0.3;

/** Where a label's lines stand on its node, smaller or cut if they have to be. */
export function labelSpans(label: Label): TextSpan[] {
  const { width, height } = label.node;
  const { overflow, bold, align, valign } = label;
  const text = label.string;
  const maxWidth = overflow === "none" || !label.wrap ? Number.POSITIVE_INFINITY : width;
  let scale = 1;
  // A function, because the scale still changes while a fitting size is sought; size and line
  // height shrink together.
  const style = () => ({ fontSize: label.fontSize * scale, bold, lineHeight: label.lineHeight * scale });
  if (overflow === "shrink") {
    const fits = () => {
      if (longestWord(text, style()) > maxWidth) return false;
      const block = textMeasure.block(text, style(), maxWidth);
      // The height of one line is granted even on a lower node, so a single line is shrunk only
      // for its width.
      return block.width <= width + 0.5 && block.height <= Math.max(height, style().lineHeight) + 0.5;
    };
    // Each step takes 5% off. The last possible one lands at about 0.292, just below the limit,
    // and that size is used even if the text still doesn't fit.
    while (scale > SMALLEST && !fits()) scale *= 0.95;
  }
  const { fontSize, lineHeight } = style();
  let lines = textMeasure.lines(text, style(), maxWidth);
  if (align === "center") lines = evenLines(lines, text, style(), maxWidth);
  if (overflow === "clamp") {
    // Whole lines only, but at least one: a height of 100 with lines of 28.8 keeps 3.
    lines = lines
      .slice(0, Math.max(1, Math.floor((height + 1) / lineHeight)))
      .map((line) => cutLine(line, width, style()));
  }
  // Negative when the lines are taller than the node; in the middle they then stick out equally
  // above and below.
  const free = height - lines.length * lineHeight;
  const top = valign === "top" ? 0 : valign === "bottom" ? free : free / 2;
  return lines.map((line, i) => {
    const own = textMeasure.line(line, style());
    const x = align === "left" ? 0 : align === "right" ? width - own : (width - own) / 2;
    const y = top + i * lineHeight + baseline(lineHeight, fontSize);
    return { text: line, x, y, width: own, fontSize, bold, underline: false };
  });
}

type Letters = Pick<Label, "fontSize" | "bold">;

const longestWord = (text: string, style: Letters) =>
  Math.max(
    ...text
      .split("\n")
      .flatMap(pieces)
      .map((word) => textMeasure.line(word.trimEnd(), style)),
  );

/** About equally long lines look better than a last one with a single word. */
function evenLines(lines: string[], text: string, style: Letters, maxWidth: number): string[] {
  // No line was broken for its width, so there is nothing to even out.
  if (lines.length === text.split("\n").length) return lines;
  let even = lines;
  let tooNarrow = Math.max(maxWidth / 2, longestWord(text, style) - 0.01);
  let enough = maxWidth;
  // Halves the range between a width that is too narrow and one that keeps the number of lines,
  // until they are within a quarter of the letter size. From 150 to 300 at size 24 that takes five
  // halvings.
  while (enough - tooNarrow > style.fontSize / 4) {
    const middle = (tooNarrow + enough) / 2;
    const others = textMeasure.lines(text, style, middle);
    if (others.length > lines.length) tooNarrow = middle;
    else [enough, even] = [middle, others];
  }
  return even;
}

function cutLine(line: string, width: number, style: { fontSize: number; bold: boolean }): string {
  // Splits by code point, so a character made of two UTF-16 units isn't cut in half.
  let letters = [...line];
  while (letters.length > 1 && textMeasure.line(letters.join(""), style) > width + 0.5)
    letters = letters.slice(0, -1);
  return letters.join("");
}
