import { GameManager } from "@/game/services/GameManager";
import { LotteryType } from "@/game/services/gameData";

/** Tells the task lists of the running events that one more monster is gone. */
export function countKill(): void {
  for (const { tasks } of GameManager.activityMgr.openLotteries) {
    const { schedule } = tasks.getTaskDataByType(LotteryType.KILL_MONSTER);
    tasks.changeSchedule(LotteryType.KILL_MONSTER, schedule + 1);
  }
}
