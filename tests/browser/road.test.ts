/*
 * Plays the game from an empty device up to the second stage, using nothing but touches, and keeps
 * a numbered picture of the main screens. The tutor's hand leads through the lesson and the first
 * visit to the workshop; from the first real battle on, the test names the buttons itself. Each
 * step starts from the screen that the last one left open.
 */
import fs from "node:fs";
import { afterAll, expect, test } from "vitest";
import { closeBrowser, openPage } from "./openPage";
import { folder, Visitor } from "./Visitor";

afterAll(closeBrowser);

test("a new player comes from the first start into the second stage by touch alone", async () => {
  // Numbering begins again with each visitor, so pictures from an earlier run would mix with the
  // new ones.
  fs.rmSync(folder, { recursive: true, force: true });
  fs.mkdirSync(folder, { recursive: true });
  const { page, errors } = await openPage({ hasTouch: true });
  const visitor = await Visitor.sitDown(page);
  await visitor.waitFor("login");
  await visitor.run(0.1);
  await visitor.keep("login");

  await visitor.waitFor("login", false);
  await visitor.run(4);
  await visitor.keep("lesson");
  await visitor.followHand("gameResult");
  await visitor.arrive("gameResult");
  await visitor.followHand("assemble");
  await visitor.arrive("assemble");
  await visitor.followHand("selectLevel");
  await visitor.arrive("selectLevel");
  await visitor.followHand("loading");
  // Loading passes by itself, so its picture is taken sooner than the two seconds that arrive
  // would wait.
  await visitor.run(1);
  await visitor.keep("loading");
  await visitor.waitFor("loading", false);

  await visitor.arrive("battle");
  await visitor.tap("battle/view/uiControl/btn_pause");
  await visitor.arrive("option");
  await visitor.tap("option/view/btn_continue");
  // Returns once the stage is decided, with the finger lifted.
  await visitor.fight();
  await visitor.arrive("gameResult");
  await visitor.tap("gameResult/view/resultView/btn_get");
  await visitor.arrive("assemble");
  await visitor.tap("assemble/view/btn_return");
  await visitor.arrive("home");
  await visitor.tap("home/view/btn_startGame");
  await visitor.waitFor("assemble");
  await visitor.run(1);
  await visitor.tap("assemble/view/shop/btn_fight");
  await visitor.arrive("selectLevel");
  await visitor.tap("selectLevel/view/bottomBtn/btn_startGame");
  await visitor.waitFor("loading");
  await visitor.waitFor("loading", false);
  await visitor.arrive("battle");
  // The second stage was never picked by hand: the start button led there after the first was won.
  expect(await page.evaluate("GameManager.customManager.curLevelId")).toBe(10102);
  expect(errors).toEqual([]);
});
