import { GameManager } from "@/game/services/GameManager";
import { LotteryType } from "@/game/services/gameData";

/** Tells the task lists of the running events that one more monster is gone. */
export function countKill(): void {
  const { dragonBoatMgr, capsuleToysMgr } = GameManager.activityMgr;
  if (dragonBoatMgr.activitySwitch) advance(GameManager.taskMgr);
  if (capsuleToysMgr.activitySwitch) advance(capsuleToysMgr);
}

function advance(tasks: {
  getTaskDataByType(type: number): { schedule: number };
  changeSchedule(type: number, schedule: number): void;
}): void {
  const task = tasks.getTaskDataByType(LotteryType.KILL_MONSTER);
  tasks.changeSchedule(LotteryType.KILL_MONSTER, task.schedule + 1);
}
