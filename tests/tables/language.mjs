/*
 * Checks LanguagesConfig, where the Chinese text is the key of its row. The first pass looks at
 * each row by itself and collects the keys. The later passes need those keys: texts shown from
 * other tables and the names of months and days must be among them, and the texts meant to stay
 * Chinese must not.
 */
import { faults, read, table } from "./read.mjs";
import stayChinese from "./stayChinese.json" with { type: "json" };

/** Every text has its translations. Answers what is wrong. */
export default function languageFaults() {
  const { found } = faults();
  const languages = ["Chinese", "English", "Portuguese"];
  const isChinese = (text) => /[\u3400-\u9fff]/.test(text);
  const count = (text, part) => text.split(part).length - 1;
  /** The values that a text takes, in order. */
  const values = (text) =>
    (text.match(/%(\d\$)?s/g) ?? []).map((place, i) => Number(place[1]) || i + 1).sort();

  // Texts that the game's other tables put on the screen, by field, at any depth.
  const shown = {
    armor: ["name"],
    ChargeShopsConfig: ["name"],
    claws: ["name", "des"],
    CradtGuidesConfig: ["name"],
    giftsConfig: ["name", "groupBtns", "desc1", "desc2", "iconDesc"],
    guideAssemble: ["msg"],
    guideLand: ["msg"],
    guideOpenSkin: ["msg"],
    guideOpenSkinBox: ["msg"],
    guidePlay: ["msg"],
    guideStartGame: ["msg"],
    guideStealth: ["msg"],
    guideTrunk: ["msg"],
    guideUseSkin: ["msg"],
    limitShop: ["name", "shopName"],
    pet: ["name", "des", "detailDes"],
    pharaohConfig: ["des"],
    prop: ["name", "des"],
    skin: ["name", "skillName", "des"],
    superModesConfig: ["des"],
  };

  const untranslated = [...stayChinese, ...table("TipssConfig").map((row) => row.desc)];

  const calendar = [
    ...Array.from({ length: 12 }, (_, i) => `${i + 1}月`),
    ...Array.from({ length: 31 }, (_, i) => `${i + 1}号`),
  ];

  const rows = read("languages/config/LanguagesConfig");
  const keys = new Set();
  for (const row of rows) {
    const key = row.Chinese,
      fault = (what) => found.push(`${what}: ${JSON.stringify(key)}`);
    // Compares the names in order, so a row with its fields swapped is a fault too.
    if (Object.keys(row).join() !== languages.join()) fault("fields differ");
    if (languages.some((language) => typeof row[language] !== "string" || !row[language].trim())) {
      fault("empty text");
      // The checks below need three texts to work on. The key is not recorded either, so a text
      // that relies on this row is reported as lacking one.
      continue;
    }
    if (keys.has(key)) fault("key occurs twice");
    keys.add(key);
    for (const text of [row.English, row.Portuguese]) {
      if (isChinese(text)) fault("Chinese left in a translation");
      if (String(values(text)) !== String(values(key))) fault("other %s than in the key");
      if (key.includes("(下一级") && count(text, "(") !== 1)
        fault("skill levels highlight one pair of brackets");
    }
    if (count(row.Portuguese, "\n") !== count(key, "\n")) fault("number of line breaks differs");
  }

  // isShown follows a listed field through nested lists, but an object decides anew by its own
  // field names. A groupBtns list yields its texts, while an object under name yields just those
  // of its fields that are listed. Texts without Chinese characters need no row.
  function* texts(value, fields, isShown = false) {
    if (typeof value === "string") {
      if (isShown && isChinese(value)) yield value;
    } else if (Array.isArray(value)) for (const item of value) yield* texts(item, fields, isShown);
    else if (value)
      for (const [field, item] of Object.entries(value)) yield* texts(item, fields, fields.includes(field));
  }
  for (const [name, fields] of Object.entries(shown))
    for (const text of new Set(texts(table(name), fields)))
      if (!keys.has(text)) found.push(`no row for a text of ${name}: ${JSON.stringify(text)}`);
  for (const text of calendar) if (!keys.has(text)) found.push(`no row for ${text}`);
  // The reverse of the checks above: here a row is the fault.
  for (const text of untranslated)
    if (keys.has(text)) found.push(`must have no row: ${JSON.stringify(text)}`);

  return found;
}
