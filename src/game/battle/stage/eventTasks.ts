import { GameManager } from "@/game/services/GameManager";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** Kinds of the co-operation event's tasks. */
const PLAY_TOGETHER = 1;
const WIN_TOGETHER = 2;

const MODEL_STAGE = 10106;
const KILL_BOSS_TASK = 2;
const LAST_INDEX = 5;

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
  const { activityMgr, taskMgr, superModelManager, pharaohManager } = GameManager;
  const { dragonBoatMgr, capsuleToysMgr } = activityMgr;
  if (dragonBoatMgr.activitySwitch) passLevel(taskMgr, chapter, index);
  if (capsuleToysMgr.activitySwitch) passLevel(capsuleToysMgr, chapter, index);
  if (stageId === MODEL_STAGE && superModelManager.isInActivites) {
    superModelManager.changeSchedule(KILL_BOSS_TASK, stageId);
  }
  if (!isShared()) return;
  for (const task of sharedTasks(WIN_TOGETHER)) {
    if (Number(task.name) === stageId) pharaohManager.changeSchedule(task.id, stageId);
  }
}

interface TaskList {
  getTaskDataByType(type: LotteryType): { status: number; needPassLevel?: number[] } | null | undefined;
  changeSchedule(type: LotteryType, value: number): void;
}

function passLevel(tasks: TaskList, chapter: number, index: number): void {
  const task = tasks.getTaskDataByType(LotteryType.PASS_LEVEL);
  const wanted = task?.needPassLevel;
  if (!task || !wanted) return;
  wanted[1] = Math.min(wanted[1], LAST_INDEX);
  if (chapter === wanted[0] && index === wanted[1] && task.status === 0) {
    tasks.changeSchedule(LotteryType.PASS_LEVEL, 1);
  }
}
