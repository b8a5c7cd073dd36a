/*
 * Makes sure that a reward is paid even if its screen was closed while the video was still
 * playing. One test body serves every screen in the table: it asks for the video, holds back its
 * end, closes the screen, and only then reports the video as watched. The save is compared before
 * and after that last step, so any change counts and no screen needs its own expected amount.
 */
import { expect, test } from "vitest";
import type { GameResultData } from "@/game/battle/records";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";

const WOODEN_BOX = 50000001;
const SKIN = 10002;
const GOLD = { type: 2, id: 2, count: 100 };
const STARFISH = 10000004;
const CHEST = { id: GOLD.id, min: 100, max: 100 };
/**
 * Holds just the fields listed here; the cast hides that the rest of the result is absent.
 */
const STAGE = { curLevel: 10106, status: 1, goldCount: 100, shellCount: 0 } as GameResultData;

const MODAL = "Canvas/Root/UImodel/modal/view/btnBox";

/** Each screen with the buttons that ask for its video and that close it, below its view. */
test.each<[view: keyof ViewConfig, video: string, close: string, ...data: unknown[]]>([
  ["freeCoin", "bgFrame/btn/btn_get", "bgFrame/btn_close"],
  ["freePower", "bgFrame/btn/btn_get", "bgFrame/btn_close"],
  ["piggyBank", "btnNode/btn_fiveTimes", "btn_close"],
  ["onlineReward", "bgFrame/btnNode/btn_double", "bgFrame/btn_close"],
  ["offline", "btnNode/btn_double", "btnNode/btn_single"],
  ["signInView", "panel/btn_layout/btn_double", "panel/btn_close"],
  ["openGameBox", "panel/btn_open", "panel/btn_close", WOODEN_BOX],
  ["boxRewardView", "videoNode/pulse/btn_video", "btn_close", { levelId: 10106, reward: STAGE, close() {} }],
  ["boxRewardTip", "panel/btnLayout/btn_video", "panel/btnLayout/btn_close", CHEST, STAGE],
  ["gameResult", "resultView/btn_doubleGet", "resultView/btn_get", STAGE],
  ["receiveReward", "panel/btn_confirm", "panel/btn_close", GOLD, { id: 1, lookVideo: 1 }],
  ["againGetSkinTip", "panel/btnBox/btn_video", "panel/btnBox/btn_close", SKIN],
  ["superPet", "bgFrame/btnLayout/btn_get", "bgFrame/btn_close", { petId: STARFISH }],
  ["tempClawView", "panel/btnBox/btn_videoGet", "panel/btnBox/btn_close", 10102],
])(
  "who closes %s before a late video comes gets the reward all the same",
  async (key, video, close, ...data) => {
    let watched: (() => void) | undefined;
    // Empty balances leave room for every reward, and the box in the bag is there for openGameBox
    // to open.
    const storage = savedGame({ UserData: { coin: 0, power: 0, bagData: [[WOODEN_BOX, 17, 1]] } });
    const game = await startLobby(storage, {
      video: (_placement, earned) => {
        watched = earned;
      },
    });
    const { vq, GameManager } = game;
    const { userManager, variableManager } = GameManager;
    // The piggy bank and the online reward depend on stamina used and time spent, so both are set
    // before their screens open.
    userManager.UserDaily.usePower = 30;
    variableManager.onlineTime = 3600;
    const path = vq.ui.views[key] as string;
    vq.ui.openUI(path, null, null, ...data);
    await game.run(1.5);
    const view = `${path.split("/").at(-1)}/view`;
    await game.touch(`${view}/${video}`);
    // Without this check, a wrong button path in the table would only show up later, when the
    // missing callback is called.
    expect(watched).toBeDefined();
    await game.touch(`${view}/${close}`);
    await game.run(0.5);
    // The chest room asks first.
    if (vq.ui.isShowing(path) && key === "boxRewardView") await game.touch(`${MODAL}/fail`);
    // The video may end only once the screen is really gone, or the test would prove nothing.
    await game.until(() => !vq.ui.isShowing(path));
    // The dates change with each video that is counted.
    const save = () => {
      const { UserData, UserLevel, UserWelfare } = userManager;
      // Turned into text, since the managers keep changing the same objects. The upload date is
      // set to 0 so that it can't pass for a reward.
      return JSON.stringify([{ ...UserData, dataUploadDate: 0 }, UserLevel, UserWelfare]);
    };
    // Taken after closing, because the closing button can pay something itself, such as the plain
    // reward in gameResult.
    const before = save();
    watched!();
    await game.run(1);
    expect(save()).not.toBe(before);
  },
);
