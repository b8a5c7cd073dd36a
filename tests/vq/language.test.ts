import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, Label, library, node, part } from "@/engine";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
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
  language.setLanguage("English");
  shown.need(Label).string = "双倍领取";
  expect(texts()).toEqual(["双倍领取", "双倍领取"]);
  language.init();
  await run.pass(0.1);
  expect(texts()).toEqual(["2x Reward", "2x Reward"]);
  expect(language.setLanguage("French")).toBe(false);
  language.setLanguage("Portuguese");
  expect(texts()).toEqual(["Recompensa em dobro", "Recompensa em dobro"]);
  shown.need(Label).string = 5;
  expect(shown.need(Label).string).toBe("5");
});
