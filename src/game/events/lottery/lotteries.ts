import type { EventWindow } from "@/game/events/eventWindow";
import type { Section } from "@/game/services/records/UserLevel";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import type { LotteryConf } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** All that tells one lottery from another. */
export interface Lottery {
  conf: () => LotteryConf;
  /** Opens it, in the operators' switches. */
  switch: "openDragonBoat" | "openCapsuleToys";
  /** For as long as the operators have named none. */
  window: EventWindow;
  /** The furthest stage of players who don't see it yet. */
  lockedUntil?: Section;
  /** The tokens, by their field in the save and in the reward pop-up. */
  tokens: "zongzi" | "capsuleToysCoin";
  shownTokens: "zongziCount" | "capsuleToysCoin";
  /** Begins the names of the save's fields about draws. */
  draws: "dragon" | "capsuleToys";
  tasks: "lotteryTimesTask" | "capsuleToysTask";
  events: Record<"drawn" | "claimed" | "progress" | "closeTasks", keyof EventConfig>;
  /** A higher number begins a new season: all draws and tokens are forgotten. */
  season?: () => number;
}

export const dragonBoat: Lottery = {
  conf: () => vq.common.DragonBoatData,
  switch: "openDragonBoat",
  window: ["2021/06/11,00:00:00", "2021/06/17,00:00:00"],
  lockedUntil: [1, 2],
  tokens: "zongzi",
  shownTokens: "zongziCount",
  draws: "dragon",
  tasks: "lotteryTimesTask",
  events: {
    drawn: "DragonBoatClaw",
    claimed: "getDragonBoat",
    progress: "update_lottery_times",
    closeTasks: "close_lottery_times",
  },
};

export const capsuleToys: Lottery = {
  conf: () => vq.common.CapsuleToysData,
  switch: "openCapsuleToys",
  window: ["2021/06/24,00:00:00", "2021/07/02,00:00:00"],
  tokens: "capsuleToysCoin",
  shownTokens: "capsuleToysCoin",
  draws: "capsuleToys",
  tasks: "capsuleToysTask",
  events: {
    drawn: "CapsuleToysRoll",
    claimed: "getCapsuleToys",
    progress: "update_capsuleToys_times",
    closeTasks: "close_capsuleToys_times",
  },
  season: () => wsconf().capsuleTopsStage,
};
