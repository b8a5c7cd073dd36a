import type { EventTaskRecord } from "@/game/services/records/UserWelfare";

/** An event that is won by a list of tasks. No operator has opened one. */
export class TaskEvent {
  readonly titleEndTime: number = 0;

  get isInActivites(): boolean {
    return false;
  }

  getTaskDataByIndex(index: number): EventTaskRecord {
    return { index, status: 0, schedule: 0 };
  }

  changeSchedule(_task: number, _value: number): void {}
}
