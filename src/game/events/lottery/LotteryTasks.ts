import { engine } from "@/engine";
import { tellEnd } from "@/game/events/closeAtEnd";
import { TaskRecords } from "@/game/events/TaskRecords";
import { showMoney } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { isBeyond, type Section } from "@/game/services/records/UserLevel";
import type { EventTaskRecord } from "@/game/services/records/UserWelfare";
import { sameDay } from "@/game/services/sameDay";
import type { LotteryTask } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import type { LotteryEvent } from "./LotteryEvent";

const LAST_STAGE = 5;

/** A record whose stage is known, whatever an earlier version has saved. */
export type LotteryTaskRecord = EventTaskRecord & { needPassLevel: Section };

/** The day's tasks that earn a lottery's tokens. */
export class LotteryTasks {
  private readonly records: TaskRecords;

  constructor(private readonly event: LotteryEvent) {
    this.records = new TaskRecords(event.lottery.tasks);
  }

  getLotteryTask(): LotteryTask[] {
    return this.event.lottery.conf().tasks;
  }

  getTaskDataByType(type: LotteryType): LotteryTaskRecord {
    const record = this.records.find(type, () => ({ needPassLevel: this.chooseStage() }));
    const [chapter, stage] = record.needPassLevel ?? [0, 0];
    const needPassLevel: Section = chapter ? [chapter, Math.min(stage, LAST_STAGE)] : [1, 3];
    return Object.assign(record, { needPassLevel });
  }

  /** Where the player stood when the day's tasks were made; both lotteries ask by it. */
  get todayLevelInfo(): Section {
    const { userManager } = GameManager;
    const { UserDaily, UserLevel } = userManager;
    const [chapter] = UserDaily.todayLevelInfo;
    if (!chapter) {
      UserDaily.todayLevelInfo = [...UserLevel.passMaxSection];
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
    }
    return UserDaily.todayLevelInfo as Section;
  }

  /** Two stages ahead, but never in the last chapter. */
  private chooseStage(): Section {
    const [chapter, stage] = this.todayLevelInfo;
    const [wanted, index]: Section = stage >= 4 ? [chapter + 1, stage - 4] : [chapter, stage + 2];
    const { customsConf } = GameManager.customManager;
    const last = (customsConf.get(SelectGameMode.STAGEMODE)?.customs.length ?? 2) - 1;
    if (wanted > last) return [last, Math.floor(engine.random() * (LAST_STAGE + 1))];
    return [wanted, wanted === last && index >= 4 ? LAST_STAGE : index];
  }

  /** What must be reached; the kills depend on the day's chapter. */
  goal({ type, func = [] }: LotteryTask): number {
    const place = type === LotteryType.KILL_MONSTER ? this.todayLevelInfo[0] - 1 : 0;
    return Math.max(1, func[Math.min(place, func.length - 1)] ?? 1);
  }

  /** Sets how far a task has come, and pays for it once it is done. */
  changeSchedule(type: LotteryType, value: number): void {
    const { event } = this;
    if (!event.activitySwitch) return;
    const record = this.getTaskDataByType(type);
    record.schedule = value;
    const task = this.getLotteryTask().find((one) => one.type === type);
    if (task && record.status === 0 && this.isReached(task, record)) {
      record.status = 1;
      this.pay(task);
    }
    this.records.save();
    vq.event.trigger(vq.event.events[event.lottery.events.progress]);
  }

  private pay({ type, reward }: LotteryTask): void {
    const { event } = this;
    event.fixTokens(reward);
    if (type === LotteryType.LOOK_VIDEO || type === LotteryType.FOLLOW)
      showMoney({ [event.lottery.shownTokens]: reward });
  }

  /** Answers what to call when the video is over. One that completes the task is paid though the day or the event has ended. */
  beginVideo(task: LotteryTask): () => void {
    const { event } = this;
    const { type } = task;
    const isLast = this.getTaskDataByType(type).schedule + 1 >= this.goal(task);
    const isSameDay = sameDay();
    return () => {
      if (isLast && !(isSameDay() && event.activitySwitch)) this.pay(task);
      else if (event.activitySwitch) this.changeSchedule(type, this.getTaskDataByType(type).schedule + 1);
      else tellEnd();
    };
  }

  private isReached(task: LotteryTask, { schedule, needPassLevel }: LotteryTaskRecord): boolean {
    const { passMaxSection } = GameManager.userManager.UserLevel;
    if (task.type === LotteryType.PASS_LEVEL && !isBeyond(needPassLevel, passMaxSection)) return true;
    return schedule >= this.goal(task);
  }

  clear(): void {
    this.records.clear();
  }
}
