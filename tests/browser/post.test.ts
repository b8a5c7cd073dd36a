/*
 * Follows three gifts from the operators to the player: a code, a mail and an announcement.
 * operators.ts sets them up inside the page on a fake account service, and then the visitor
 * reaches each one by touch. The gold runs through the whole test, from 0 to 70 by the code and to
 * 270 by the mail, so the order of the steps matters.
 */
import { afterAll, expect, test } from "vitest";
import { savedGame } from "@/testing/savedGame";
import { closeBrowser, NOON, openPage } from "./openPage";
import type { Screen } from "./roadGame";
import { Visitor } from "./Visitor";

afterAll(closeBrowser);

test("a player redeems a code, claims what came with a mail and follows an announcement", async () => {
  const storage = savedGame({
    UserData: { coin: 0, isShowSkinTip: false },
    UserDaily: { lastDate: NOON, todayStatusState: 2 },
  });
  const { page, errors } = await openPage({ hasTouch: true }, storage);
  const visitor = await Visitor.sitDown(page);
  const coins = () => page.evaluate<number>("GameManager.userManager.UserData.coin");
  const arrive = async (screen: Screen) => {
    await visitor.waitFor(screen);
    await visitor.run(1);
  };
  await arrive("home");
  // Not awaited yet: the game's clock is held and moves only when the visitor runs it, so the
  // sign-in and the two seconds of play have to go on side by side.
  const operators = page.evaluate('import("/tests/browser/operators.ts").then((module) => module.operate())');
  await Promise.all([operators, visitor.run(2)]);

  await visitor.tap("home/view/userInfo");
  await arrive("userInfo");
  await visitor.tap("userInfo/view/bgFrame/btn_redeemCode");
  await arrive("redeemCode");
  // Types 4 and 2, which is the code "42" that operators.ts hands out, and confirms.
  for (const key of ["btnLayout/btn4", "btnLayout/btn2", "btn_confirm"])
    await visitor.tap(`redeemCode/view/${key}`);
  await arrive("receiveReward");
  await visitor.tap("receiveReward/view/panel/btn_confirm");
  await visitor.waitFor("receiveReward", false);
  expect(await coins()).toBe(70);
  await visitor.tap("userInfo/view/bgFrame/btn_close");
  await visitor.waitFor("userInfo", false);

  const openDrawer = async (button: string) => {
    await visitor.tap("home/view/btn_welfare");
    await visitor.run(0.5);
    await visitor.tap(`home/view/welfareNode/left_Node/${button}`);
  };
  await openDrawer("btn_email");
  await arrive("emailView");
  await visitor.tap("emailView/view/panel/list/view/content/emailItem");
  await arrive("readEmail");
  await visitor.tap("readEmail/view/btn_get");
  await arrive("rewardView");
  // The 200 of the mail on top of the 70 from the code.
  expect(await coins()).toBe(270);
  await visitor.tap("rewardView/view/btnLayout/btn_confirm");
  await visitor.run(1);
  // The letter lies over the list of mails, so it is closed first.
  for (const screen of ["readEmail/view", "emailView/view/panel"]) {
    await visitor.tap(`${screen}/btn_close`);
    await visitor.run(1);
  }

  await openDrawer("btn_notice");
  await arrive("notice");
  const window = "engine.scene.get('Canvas/Root/UIRoot/notice/view/frame/page/bigIcon/window')";
  // The picture comes over the network, whose time is not the game's.
  const size = async () => {
    // The held game has to be stepped on each try, or a picture that has arrived would never be
    // laid out.
    await visitor.run(0.1);
    return page.evaluate(`[${window}.width, ${window}.height]`);
  };
  // The picture is 640 by 320, and the window keeps its shape of two to one: 548 / 2 = 274.
  await expect.poll(size).toEqual([548, 274]);
  await visitor.tap("notice/view/frame/page/bigIcon/btnForward");
  await visitor.waitFor("storeView");
  expect(errors).toEqual([]);
});
