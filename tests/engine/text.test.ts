/*
 * Pins down where plain and rich text break into lines, and how a shrinking label fits its box.
 * Real glyph widths are replaced by a fixed width for each letter, so a limit of 80 means eight
 * letters. The replacement sits on the shared textMeasure object, and the last table swaps it
 * again, so it has to stay behind the tests that count on ten a letter.
 */
import { expect, test } from "vitest";
import { Label, node, part } from "@/engine";
import { labelSpans } from "@/engine/draw/labelSpans";
import { breakRichText, parseRichText } from "@/engine/draw/parseRichText";
import { textMeasure } from "@/engine/draw/textMeasure";

// Ten a letter, whatever the letter.
textMeasure.line = (text) => [...text].length * 10;
const style = { fontSize: 10, bold: false, underline: false };

test.each([
  ["one two three", 80, ["one two", "three"]],
  ["章鱼大作战", 30, ["章鱼大", "作战"]],
  ["abcdefgh", 30, ["abc", "def", "gh"]],
  ["是否观看视频获取皮肤", 50, ["是否观看", "视频获取", "皮肤"]],
  ["第1关 ok", 40, ["第1关", "ok"]],
  ["my sign-in, my T-Rex", 90, ["my sign-", "in, my", "T-Rex"]],
  ["a\n\nb", 100, ["a", "", "b"]],
])("breaks %j at %d", (text, width, lines) => {
  expect(textMeasure.lines(text, style, width)).toEqual(lines);
});

// A blank before the closing bracket still makes a tag, while "<3" and the img tag stay in the
// text. The br becomes a run of its own that holds a newline.
test("rich text knows its tags, with stray blanks too, and leaves everything else as text", () => {
  const runs = parseRichText(
    'a<color=#ff0000 >b<b>c</b></color >d <3 <img src=x> e<br/><on click="go" param="7"><u>f</u></on>',
    style,
  );
  expect(
    runs.map(({ text, style: { color, bold, underline, link } }) => [
      text,
      color,
      bold,
      underline,
      link?.param,
    ]),
  ).toEqual([
    ["a", undefined, false, false, undefined],
    ["b", 0xff0000, false, false, undefined],
    ["c", 0xff0000, true, false, undefined],
    ["d <3 <img src=x> e", undefined, false, false, undefined],
    ["\n", undefined, false, false, undefined],
    ["f", undefined, false, true, "7"],
  ]);
});

test("rich text breaks across its colours", () => {
  // "ab cd " is six letters and fills 60 exactly. The blank at the break stays in its run here.
  const lines = breakRichText(parseRichText("ab <color=red>cd</color> ef", style), 60);
  expect(lines.map((line) => line.runs.map((run) => run.text).join("|"))).toEqual(["ab |cd| ", "ef"]);
});

// In the first row "(第一级" would fit into 40, but the comma would then begin the next line, so 级
// moves down with it.
test.each([
  ["no line begins with a comma or an end bracket", "(第一级，很强)真的", 40, ["(第一", "级，很", "强)真的"]],
  ["a name that no dictionary has stays whole", "钢铁机甲Lv3", 60, ["钢铁机甲", "Lv3"]],
  ["no line ends with an opening bracket", "一二三（四）", 40, ["一二三", "（四）"]],
])("%s", (_, text, width, lines) => {
  expect(textMeasure.lines(text, style, width)).toEqual(lines);
});

test.each([
  ["lines in the middle become even", "one two three four", { size: [160, 100] }, ["one two", "three four"]],
  [
    "a long word makes the letters smaller and stays whole",
    "extraordinary",
    { size: [60, 100] },
    ["extraordinary"],
  ],
] as const)("%s", (_, string, { size }, lines) => {
  // Width now follows the font size, so smaller letters can help. At size 10 the long word needs
  // 130 and has 60.
  textMeasure.line = (text, { fontSize }) => text.length * fontSize;
  const label = node("text", { size: [...size] }, [
    part(Label, { string, fontSize: 10, overflow: "shrink" }),
  ]);
  expect(labelSpans(label.need(Label)).map(({ text }) => text)).toEqual(lines);
});
