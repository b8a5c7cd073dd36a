import rows from "@assets/languages/config/LanguagesConfig.json";
import { expect, test } from "vitest";
import stayChinese from "../tables/stayChinese.json";
import { GAP, isChinese, textsIn, textsInCode } from "./textsInCode";

/** Besides the game's own, words of helpers that nothing shows and what only developers read. */
const untranslated = new Set([
  ...stayChinese,
  "年",
  "月",
  "日",
  "VorrelSDK -> 请先初始化SDK！",
  "ai剩余血量： ",
  // What agents tell their callers of advertisements.
  "视频播放完成。",
  "视频未播放完成。",
  "加载视频失败。",
  "创建视频组件失败。",
  "RewardedVideo创建失败",
  "AppBoxAd创建失败",
  "创建或加载失败",
  "版本不支持",
  "关卡完成",
  `第${GAP}级`,
]);

test("texts are found where players see them", () => {
  const source = `
    // 注释
    vq.log("日志", f("也是"));
    show("看见 \\"它\\"", \`第\${n}关\`);
  `;
  expect([...textsIn(source)]).toEqual(['看见 "它"', "第…关"]);
});

test("every text that code shows has a row in the language table", () => {
  const keys = rows.map((row) => row.Chinese);
  const known = new Set([...keys, ...untranslated]);
  // A text with gaps needs rows for its pieces, or for all that it can become.
  const isKnown = (text: string) => {
    const pieces = text.split(GAP);
    const whole = new RegExp(
      `^${pieces.map((piece) => piece.replace(/[.*+?^${}()|[\]\\]/g, "\\$&")).join(".+")}$`,
    );
    return (
      known.has(text) ||
      pieces.every((piece) => !isChinese(piece) || known.has(piece)) ||
      (pieces.length > 1 && keys.some((key) => whole.test(key)))
    );
  };
  const missing = [...textsInCode("src")].filter(([text]) => !isKnown(text));
  expect(missing.map(([text, files]) => `${JSON.stringify(text)} (${files.join(", ")})`)).toEqual([]);
});
