import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { EventTaskRecord } from "@/game/services/records/UserWelfare";

const { UPLOAD_INDEX_DAILY, UPLOAD_INDEX_USERWELFARE } = UPLOAD_INDEX;

/** The save's lists. The first two begin anew each day. */
const lists = () => {
  const { lotteryTimesTask, capsuleToysTask } = GameManager.userManager.UserDaily;
  const { superModelTask, pharaohTask } = GameManager.userManager.UserWelfare;
  return { lotteryTimesTask, capsuleToysTask, superModelTask, pharaohTask };
};

/** How far the player has come with the tasks of an event. */
export class TaskRecords {
  constructor(private readonly name: keyof ReturnType<typeof lists>) {}

  /** The record of a task. It is made at its first use, with what `more` adds. */
  find(index: number, more?: () => Partial<EventTaskRecord>): EventTaskRecord {
    const list = lists()[this.name];
    const known = list.find((record) => record.index === index);
    if (known) return known;
    const record = { index, status: 0, schedule: 0, ...more?.() };
    list.push(record);
    this.save();
    return record;
  }

  clear(): void {
    const list = lists()[this.name];
    if (!list.length) return;
    list.length = 0;
    this.save();
  }

  save(): void {
    const { userManager } = GameManager;
    const isOfTheDay = this.name in userManager.UserDaily;
    userManager.saveUserInfo(isOfTheDay ? UPLOAD_INDEX_DAILY : UPLOAD_INDEX_USERWELFARE);
  }
}
