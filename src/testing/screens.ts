/*
 * Holds sample data for opening screens without the game that would normally lead to them. Each
 * entry of `openedWith` is a list of arguments in order, so `boxRewardTip` gets two. Several
 * entries share the same objects, and a screen that changed one would change it for the others
 * too.
 */
import type { GameResultData } from "@/game/battle/records";
import { PROPTYPE } from "@/game/services/gameData";

/** Screens that can't stand alone: they are part of a battle or lesson that runs. */
export const DEPENDENT = ["battle", "gameEnd", "guide", "loading"];

/**
 * Status 1 is what `playStage` counts as won.
 */
const result: GameResultData = {
  status: 1,
  goldCount: 120,
  shellCount: 2,
  rewards: [],
  reviveCount: 0,
  isBoss: true,
  curLevel: 10103,
  curCustomLevel: 1,
  curLittleLevel: 3,
};
const gold = { type: PROPTYPE.GOLD, id: 2, count: 5, min: 5, max: 5, num: 1, weight: 1 };
/**
 * All three controls are switched on, so that they can be seen together.
 */
const tip = { isShowConfirm: true, isShowClose: true, isShowCancel: true, contents: [] };
/** What the openers of some screens hand over. */
export const openedWith: Record<string, unknown[]> = {
  gameResult: [result],
  commonTipView: [tip],
  paintEggshell: [{ pos: "home" }],
  useTipView: [tip],
  tipView: [{ tipStr: "敬请期待" }],
  boxReward: [{ levelId: 10103, reward: result, close: () => {} }],
  boxRewardTip: [gold, result],
  getReward: [{ goldCount: 5, shellCount: 0, powerCount: 0, debrisCount: 0 }],
  rewardView: [gold],
  receiveReward: [gold, { id: 1, triggerType: 1 }],
  superPet: [{ petId: 10000005 }],
  getPet: [{ petId: 10000005 }],
  readEmail: [{ emailData: { title: "", content: "", senderName: "", attachment: "{}" }, index: 0 }],
};
