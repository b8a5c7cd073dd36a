import type { LotteryEvent } from "@/game/events/lottery/LotteryEvent";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** Kinds of the co-operation event's tasks. */
const PLAY_TOGETHER = 1;
const WIN_TOGETHER = 2;

const MODEL_STAGE = 10106;
const KILL_BOSS_TASK = 2;

const isShared = () => GameManager.customManager.curSelectMode === SelectGameMode.COOPERATION;
const sharedTasks = (type: number) =>
  (vq.common.pharaohData.tasks ?? []).filter((task) => Number(task.type) === type);

/** A finished stage of co-operation counts, won or lost. */
export function countSharedStage(): void {
  if (!isShared()) return;
  const { pharaohManager } = GameManager;
  for (const { id } of sharedTasks(PLAY_TOGETHER)) {
    pharaohManager.changeSchedule(id, (pharaohManager.getTaskDataByIndex(id)?.schedule ?? 0) + 1);
  }
}

/** Tells the events that are open of a won stage. */
export function countWonStage(stageId: number, chapter: number, index: number): void {
  const { activityMgr, superModelManager, pharaohManager } = GameManager;
  for (const event of activityMgr.openLotteries) passLevel(event, chapter, index);
  if (stageId === MODEL_STAGE && superModelManager.isInActivites) {
    superModelManager.changeSchedule(KILL_BOSS_TASK, stageId);
  }
  if (!isShared()) return;
  for (const task of sharedTasks(WIN_TOGETHER)) {
    if (Number(task.name) === stageId) pharaohManager.changeSchedule(task.id, stageId);
  }
}

function passLevel({ tasks }: LotteryEvent, chapter: number, index: number): void {
  const { needPassLevel, status } = tasks.getTaskDataByType(LotteryType.PASS_LEVEL);
  const isWanted = chapter === needPassLevel[0] && index === needPassLevel[1];
  if (isWanted && status === 0) tasks.changeSchedule(LotteryType.PASS_LEVEL, 1);
}
