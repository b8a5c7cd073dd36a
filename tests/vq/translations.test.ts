import rows from "@assets/languages/config/LanguagesConfig.json";
import { expect, test } from "vitest";
import { textsIn, textsInCode } from "./textsInCode";

/** These stay Chinese in every language. */
const untranslated = new Set<string>([]);

test("texts are found where players see them", () => {
  const source = `
    // 注释
    vq.log("日志", f("也是"));
    show("看见 \\"它\\"", \`第\${n}关\`);
  `;
  expect([...textsIn(source)]).toEqual(['看见 "它"', "第", "关"]);
});

test("every text that code shows has a row in the language table", () => {
  const known = new Set(rows.map((row) => row.Chinese));
  const missing = [...textsInCode("src")].filter(([text]) => !known.has(text) && !untranslated.has(text));
  expect(missing.map(([text, files]) => `${JSON.stringify(text)} (${files.join(", ")})`)).toEqual([]);
});
