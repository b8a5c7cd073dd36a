import type { EventWindow } from "@/game/events/eventWindow";
import type { Section } from "@/game/services/records/UserLevel";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import type { LotteryConf } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** All that tells one lottery from another. */
export interface Lottery {
  /** Its manager's name in `ActivityManager`. */
  manager: "dragonBoatMgr" | "capsuleToysMgr";
  conf: () => LotteryConf;
  /** Opens it, in the operators' switches. */
  switch: "openDragonBoat" | "openCapsuleToys";
  /** For as long as the operators have named none. */
  window: EventWindow;
  /** The furthest stage of players who don't see it yet. */
  lockedUntil?: Section;
  /** The tokens, by their field in the save and in the reward pop-up. */
  tokens: "zongzi" | "capsuleToysCoin";
  icon: "zongzi" | "capsuleCoin";
  shownTokens: "zongziCount" | "capsuleToysCoin";
  /** Begins the names of the save's fields about draws. */
  draws: "dragon" | "capsuleToys";
  tasks: "lotteryTimesTask" | "capsuleToysTask";
  screens: { draws: "dragonBoat" | "capsuleToys"; tasks: "getLotteryTimes" | "capsuleToysTimes" };
  /** Pools of the lists' cells. */
  cells: { gift: string; task: string };
  /** Complete the tags of gold and shells. */
  reasons: { draw: string; gift: string };
  /** What followers of the game's account are asked to do. */
  follow: { text: string; icon: string };
  events: Record<"drawn" | "claimed" | "progress" | "closeTasks", keyof EventConfig>;
  /** A higher number begins a new season: all draws and tokens are forgotten. */
  season?: () => number;
}

export const dragonBoat: Lottery = {
  manager: "dragonBoatMgr",
  conf: () => vq.common.DragonBoatData,
  switch: "openDragonBoat",
  window: ["2021/06/11,00:00:00", "2021/06/17,00:00:00"],
  lockedUntil: [1, 2],
  tokens: "zongzi",
  icon: "zongzi",
  shownTokens: "zongziCount",
  draws: "dragon",
  tasks: "lotteryTimesTask",
  screens: { draws: "dragonBoat", tasks: "getLotteryTimes" },
  cells: { gift: "dragonExtraItem", task: "getLotteryTimesItem" },
  reasons: { draw: "DrogonBoat", gift: "dragonExtra" },
  follow: { text: "在任意官方视频下方评论：“挂机好漂亮”", icon: "feedback" },
  events: {
    drawn: "DragonBoatClaw",
    claimed: "getDragonBoat",
    progress: "update_lottery_times",
    closeTasks: "close_lottery_times",
  },
};

export const capsuleToys: Lottery = {
  manager: "capsuleToysMgr",
  conf: () => vq.common.CapsuleToysData,
  switch: "openCapsuleToys",
  window: ["2021/06/24,00:00:00", "2021/07/02,00:00:00"],
  tokens: "capsuleToysCoin",
  icon: "capsuleCoin",
  shownTokens: "capsuleToysCoin",
  draws: "capsuleToys",
  tasks: "capsuleToysTask",
  screens: { draws: "capsuleToys", tasks: "capsuleToysTimes" },
  cells: { gift: "capsuleToysExtraItem", task: "capsuleToysTimesItem" },
  reasons: { draw: "capsuleToys", gift: "capsuleToys" },
  follow: { text: "分享官方抖音号下任意视频", icon: "img_share" },
  events: {
    drawn: "CapsuleToysRoll",
    claimed: "getCapsuleToys",
    progress: "update_capsuleToys_times",
    closeTasks: "close_capsuleToys_times",
  },
  season: () => wsconf().capsuleTopsStage,
};
