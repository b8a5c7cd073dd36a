import rows from "@assets/languages/config/LanguagesConfig.json";
import { expect, test } from "vitest";
import stayChinese from "../tables/stayChinese.json";
import { GAP, textsIn, textsInCode } from "./textsInCode";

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
  `第${GAP}关`,
  // All that it can become has rows.
  `正在搜索队友${GAP}`,
  // What the framework's clocks can also tell in Chinese words.
  `${GAP}天`,
  `${GAP}分${GAP}秒`,
  // Pieces of a date.
  `${GAP}月`,
  `${GAP}号`,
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
  const known = new Set([...rows.map((row) => row.Chinese), ...untranslated]);
  // The table is asked for whole texts: one that is put together finds no row, only its pieces do.
  const missing = [...textsInCode("src")].filter(([text]) => !known.has(text));
  expect(missing.map(([text, files]) => `${JSON.stringify(text)} (${files.join(", ")})`)).toEqual([]);
});
