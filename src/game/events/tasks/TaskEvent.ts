import { engine } from "@/engine";
import { type EventWindow, ends, isOutside, isWithin } from "@/game/events/eventWindow";
import { TaskRecords } from "@/game/events/TaskRecords";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { EventTaskRecord } from "@/game/services/records/UserWelfare";
import { vq } from "@/vq/scripts/vq";

/** A task by the number of its record, and the progress at which it is done. */
export interface TaskGoal {
  index: number;
  goal: number;
}

/** All that tells one event from another. */
export interface TaskEventRow {
  isOpen: () => boolean;
  window: () => EventWindow;
  goals: () => TaskGoal[];
  /** Where the save keeps it. */
  tasks: "superModelTask" | "pharaohTask";
  info: "superModelInfo" | "pharaohInfo";
  progress: "UPDATE_SUPERMODEL_SCHEDULE" | "UPDATE_PHARAOH_SCHEDULE";
  /** The head skin that is won, and what is said then. */
  skin: number;
  praise: string;
}

/** An event that is won by a list of tasks: a costume for good, and a title for a week. */
export class TaskEvent {
  private readonly records: TaskRecords;

  constructor(readonly row: TaskEventRow) {
    this.records = new TaskRecords(row.tasks);
  }

  /** Does it run? Once its time is over, the next one begins from nothing; a title stays until its end. */
  isInActivites(): boolean {
    const { isOpen, window } = this.row;
    if (!isOpen()) return false;
    const isNow = isWithin(window());
    const [from, until] = ends(window());
    // Players who were away have not seen the last one end.
    if (isOutside(window()) || from > this.info.until!) this.forget();
    if (isNow && this.info.until !== until) {
      this.info.until = until;
      this.save();
    }
    return isNow;
  }

  private forget(): void {
    this.records.clear();
    if (this.titleEndTime && this.titleEndTime <= engine.now()) this.titleEndTime = 0;
    if (this.recDay) this.recDay = 0;
  }

  private get info() {
    return GameManager.userManager.UserWelfare[this.row.info];
  }

  protected save(): void {
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
  }

  get titleEndTime(): number {
    return this.info.titleEndTime;
  }

  set titleEndTime(time: number) {
    this.info.titleEndTime = time;
    this.save();
  }

  /** How often the reward of the finished event was taken. */
  get recDay(): number {
    return this.info.recDay;
  }

  set recDay(count: number) {
    this.info.recDay = count;
    this.save();
  }

  getTaskDataByIndex(index: number): EventTaskRecord {
    return this.records.find(index);
  }

  isCompleteAllTask(): boolean {
    return this.row.goals().every(({ index, goal }) => this.getTaskDataByIndex(index).schedule >= goal);
  }

  changeSchedule(index: number, value: number): void {
    this.getTaskDataByIndex(index).schedule = value;
    this.records.save();
    this.tellProgress();
  }

  protected tellProgress(): void {
    vq.event.trigger(vq.event.events[this.row.progress]);
  }

  /** Grants the costume, and the title until the end of the seventh day after today. */
  protected win(): void {
    const { skin, praise } = this.row;
    const end = new Date(engine.now());
    end.setDate(end.getDate() + 7);
    this.titleEndTime = end.setHours(23, 59, 59, 0);
    GameManager.skinManager.setHeadSkin(skin, 0, 0, true);
    vq.ui.UImodel.showToast(praise);
  }
}
