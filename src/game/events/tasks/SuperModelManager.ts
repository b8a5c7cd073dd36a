import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { EventTaskRecord } from "@/game/services/records/UserWelfare";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { TaskEvent } from "./TaskEvent";

/** Kinds of tasks; there is one of each. */
export enum TaskIdx {
  SIGN = 1,
  /** Its progress is the number of the stage that was won. */
  KILL_BOSS = 2,
  FLLOW = 3,
  SHARE = 4,
  RECORDER = 5,
  LOOK_VIDEO = 6,
}

const WINDOW = ["2021/06/03,00:00:00", "2021/06/18,00:00:00"];

/** Two tasks unlock the super mode; from then on it pays gold every day. */
export class SuperModelManager extends TaskEvent {
  constructor() {
    super({
      isOpen: () => wsconf().isOpenSuperModel,
      window: () => wsconf().superModelTime ?? WINDOW,
      goals: () => [...this.superModelCfg.values()].map(({ type, name }) => ({ index: type, goal: name })),
      tasks: "superModelTask",
      info: "superModelInfo",
      progress: "UPDATE_SUPERMODEL_SCHEDULE",
      skin: 20000,
      praise: "恭喜完成全部任务，解锁超级模式",
    });
    vq.event.add(vq.event.events.SHARE_SUCCESS, this, () => this.advance(TaskIdx.RECORDER));
  }

  get superModelCfg(): Table<"superModesConfig"> {
    return GameManager.dataManager.getConf("superModesConfig");
  }

  /** Who has signed in before the event began has done so today. */
  override getTaskDataByIndex(kind: number): EventTaskRecord {
    const record = super.getTaskDataByIndex(kind);
    if (kind === TaskIdx.SIGN && !record.schedule && GameManager.userManager.todayStatusState !== 0) {
      record.schedule = 1;
      this.save();
    }
    return record;
  }

  override changeSchedule(kind: number, value: number): void {
    super.changeSchedule(kind, value);
    if (this.titleEndTime || !this.isCompleteAllTask()) return;
    this.win();
    this.tellProgress();
  }

  /** One more, if the event still runs. */
  advance(kind: TaskIdx): boolean {
    if (!this.isInActivites()) return false;
    this.changeSchedule(kind, this.getTaskDataByIndex(kind).schedule + 1);
    return true;
  }

  get isRecSuperReward(): boolean {
    return GameManager.userManager.UserDaily.isRecSuperReward;
  }

  set isRecSuperReward(isTaken: boolean) {
    const { userManager } = GameManager;
    userManager.UserDaily.isRecSuperReward = isTaken;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
  }

  /** Today's gold; it grows with each day on which it was taken. */
  get dailyGold(): number {
    const { superModelReward } = wsconf();
    const last = superModelReward.at(-1) ?? 0;
    const gold = superModelReward[this.recDay] ?? last;
    return gold > 0 ? gold : last;
  }

  /** Pays the day's gold; nothing when it was taken. */
  recDailyGold(): number {
    if (this.isRecSuperReward) return 0;
    const gold = this.dailyGold;
    this.isRecSuperReward = true;
    this.recDay++;
    GameManager.userManager.fixGold(gold, "other", stageTag("superModel"));
    return gold;
  }
}
