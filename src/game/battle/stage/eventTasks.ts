/*
 * Passes finished stages on to the progress of running events. One entry point counts shared
 * stages whatever their outcome, the other handles wins and serves lotteries, a single model stage
 * and the shared-stage tasks. Both look up the current mode themselves, so callers need not check
 * it.
 */
import type { LotteryEvent } from "@/game/events/lottery/LotteryEvent";
import { PharaohTask } from "@/game/events/tasks/PharaohManager";
import { TaskIdx } from "@/game/events/tasks/SuperModelManager";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";

const MODEL_STAGE = 10106;

const isShared = () => GameManager.customManager.curSelectMode === SelectGameMode.COOPERATION;

/** A finished stage of co-operation counts, won or lost. */
export function countSharedStage(): void {
  if (!isShared()) return;
  const { pharaohManager } = GameManager;
  // Here the schedule is a tally: the stored value is read and written back one higher, 3 becoming
  // 4.
  for (const { id } of pharaohManager.tasksOf(PharaohTask.COOPERATION))
    pharaohManager.changeSchedule(id, pharaohManager.getTaskDataByIndex(id).schedule + 1);
}

/** Tells the events that are open of a won stage. */
export function countWonStage(stageId: number, chapter: number, index: number): void {
  const { activityMgr, superModelManager, pharaohManager } = GameManager;
  for (const event of activityMgr.openLotteries) passLevel(event, chapter, index);
  if (stageId === MODEL_STAGE && superModelManager.isInActivites()) {
    superModelManager.changeSchedule(TaskIdx.KILL_BOSS, stageId);
  }
  if (!isShared()) return;
  for (const task of pharaohManager.tasksOf(PharaohTask.PASS_COOPERATION)) {
    // The task's name holds the stage id as text, hence the conversion; the schedule receives that
    // id, not a tally.
    if (Number(task.name) === stageId) pharaohManager.changeSchedule(task.id, stageId);
  }
}

function passLevel({ tasks }: LotteryEvent, chapter: number, index: number): void {
  const { needPassLevel, status } = tasks.getTaskDataByType(LotteryType.PASS_LEVEL);
  // The wanted stage is a pair of chapter and index: [2, 5] is met by chapter 2, index 5 alone.
  const isWanted = chapter === needPassLevel[0] && index === needPassLevel[1];
  // Any status but 0 leaves the task as it is, so winning the stage again changes nothing then.
  if (isWanted && status === 0) tasks.changeSchedule(LotteryType.PASS_LEVEL, 1);
}
