/*
 * Plays the first visit of a new day in a real browser, from a save whose last date lies a day
 * back. The visitor's finger opens the sign-in screen, takes both rewards and then turns the
 * wheel, while the gold and the daily record are read straight from the page.
 */
import { afterAll, expect, test } from "vitest";
import { savedGame } from "@/testing/savedGame";
import { closeBrowser, NOON, openPage } from "./openPage";
import { Visitor } from "./Visitor";

afterAll(closeBrowser);

const DAY = 86_400_000;
const gold = "GameManager.userManager.UserData.coin";
const daily = "GameManager.userManager.UserDaily";

test("on a new day a player signs in, once more for a video, and turns the wheel", async () => {
  // The page's clock opens at NOON, so this record is exactly one day old.
  const yesterday = { lastDate: NOON - DAY, todayStatusState: 2, freeRotaryCount: 0, totalDraw: 1 };
  const storage = savedGame({
    UserData: { isShowSkinTip: false },
    UserDaily: yesterday,
    UserWelfare: { signCount: 1 },
  });
  const { page, errors } = await openPage({ hasTouch: true }, storage);
  const visitor = await Visitor.sitDown(page);
  // Used after each reward. It returns only when the pop-up has gone, because the next tap would
  // otherwise land on it.
  const closePopUp = async () => {
    await visitor.waitFor("getReward");
    await visitor.run(1);
    await visitor.tap({ x: 40, y: 700 });
    await visitor.waitFor("getReward", false);
  };
  await visitor.waitFor("home");
  await visitor.run(2);
  await visitor.tap("home/view/leftBtnNode/btn_signIn");
  await visitor.waitFor("signInView");
  await visitor.run(1);
  const buttons = "signInView/view/panel/btn_layout";
  await visitor.tap(`${buttons}/btn_rec`);
  await closePopUp();
  expect(await page.evaluate(gold)).toBe(1000);
  await visitor.tap(`${buttons}/btn_double`);
  await closePopUp();
  expect(await page.evaluate(gold)).toBe(2000);
  // Nobody taps a close button here: the screen has to leave by itself after the second reward.
  await visitor.waitFor("signInView", false);

  await visitor.tap("home/view/leftBtnNode/btn_rotary");
  await visitor.waitFor("rotaryView");
  await visitor.run(1);
  await visitor.tap("rotaryView/view/rotaryNode/BtnDraw");
  await visitor.waitFor("rewardView");
  // The free count was 0 in the save as well, so it is the one entry in rotaryIndex that shows a
  // turn was taken.
  expect(await page.evaluate(`[${daily}.freeRotaryCount, ${daily}.rotaryIndex.length]`)).toEqual([0, 1]);
  expect(errors).toEqual([]);
});
