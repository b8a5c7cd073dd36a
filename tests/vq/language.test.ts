/*
 * Checks that labels and pictures of words change with the language, on hidden nodes as well as on
 * shown ones. The Chinese text is the key to a row of the language table, and the last part of a
 * picture's path picks the file in the folder of the language. Table, bundles and pictures arrive
 * while run.pass lets time go by.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, Label, library, node, part, pictures, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageTexture } from "@/vq/scripts/LanguageTexture";
import { type Run, startEngine } from "./startFramework";

library.add("json", "languages/config/LanguagesConfig", () => [
  { Chinese: "双倍领取", English: "2x Reward", Portuguese: "Recompensa em dobro" },
]);
let run: Run;
beforeEach(() => {
  run = startEngine();
});
afterEach(endEngine);

test("every label follows the language, also one that is not shown", async () => {
  const [shown, hidden] = [
    node("a", {}, [part(Label)]),
    node("b", {}, [part(Label, { string: "双倍领取" })]),
  ];
  engine.scene.addChild(shown);
  engine.scene.addChild(hidden);
  hidden.active = false;
  const texts = () => [shown.need(Label).string, hidden.need(Label).string];
  const language = LanguageManager.instance;
  // Choosing a language before init is allowed, but the texts stay Chinese until the table has
  // been loaded.
  language.setLanguage("English");
  shown.need(Label).string = "双倍领取";
  expect(texts()).toEqual(["双倍领取", "双倍领取"]);
  language.init();
  await run.pass(0.1);
  expect(texts()).toEqual(["2x Reward", "2x Reward"]);
  // A language that is not offered is refused with false.
  expect(language.setLanguage("French")).toBe(false);
  language.setLanguage("Portuguese");
  // The labels read English by now, and still find their row for the next language.
  expect(texts()).toEqual(["Recompensa em dobro", "Recompensa em dobro"]);
  // Numbers are accepted and become text.
  shown.need(Label).string = 5;
  expect(shown.need(Label).string).toBe("5");
});

test("pictures of words follow the language, whoever set them", async () => {
  // There is no English picture for stop, which makes it the case that has to keep its Chinese
  // one.
  for (const name of ["Chinese/go", "Chinese/stop", "English/go"])
    pictures.add(`languages/texture/${name}`, name, { width: 9, height: 9 });
  for (const bundle of ["res", "languages"]) engine.assets.loadBundle(bundle, () => {});
  const sign = () => node("sign", {}, [part(Sprite), part(LanguageTexture), part(Component)]);
  const [go, stop] = [sign(), sign()];
  for (const one of [go, stop]) engine.scene.addChild(one);
  await run.pass(0.1);
  // The path names homeUI, but what appears is the picture from the folder of the current
  // language.
  go.need(Component).LoadImage(go, "texture/homeUI/go");
  stop.need(Component).LoadImage(stop, "texture/homeUI/stop");
  await run.pass(0.1);
  // Cuts off the common folder, leaving language and name.
  const shown = () => [go, stop].map((one) => one.need(Sprite).picture.slice("languages/texture/".length));
  expect(shown()).toEqual(["Chinese/go", "Chinese/stop"]);
  LanguageManager.instance.setLanguage("English");
  await run.pass(0.1);
  expect(shown(), "one without a version of its own stays").toEqual(["English/go", "Chinese/stop"]);
});
