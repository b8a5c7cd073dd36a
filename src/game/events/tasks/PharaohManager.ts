import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import type { PharaohTaskConf } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { TaskEvent } from "./TaskEvent";

export enum PharaohTask {
  /** Play so many games together, won or lost. */
  COOPERATION = 1,
  /** Win one stage together; its number is the progress. */
  PASS_COOPERATION = 2,
}

const WINDOW = ["2021/08/09,00:00:00", "2021/08/13,00:00:00"];
const CLAIMED = 2;

/** The progress to be reached. Who asks for nothing asks for one. */
export const goalOf = ({ name }: PharaohTaskConf): number => Number(name) || 1;

/** Tasks of the co-operation mode, each with a reward; all of them together free the pharaoh. */
export class PharaohManager extends TaskEvent {
  constructor() {
    super({
      isOpen: () => Boolean(vq.common.pharaohData.isOpenActivity),
      window: () => vq.common.pharaohData.activityTime ?? WINDOW,
      goals: () => this.tasks.map((task) => ({ index: task.id, goal: goalOf(task) })),
      tasks: "pharaohTask",
      info: "pharaohInfo",
      progress: "UPDATE_PHARAOH_SCHEDULE",
      skin: 10045,
      praise: "恭喜获得埃及法老最终奖励",
    });
  }

  get tasks(): PharaohTaskConf[] {
    return vq.common.pharaohData.tasks ?? [];
  }

  tasksOf(kind: PharaohTask): PharaohTaskConf[] {
    return this.tasks.filter(({ type }) => Number(type) === kind);
  }

  isClaimed({ id }: PharaohTaskConf): boolean {
    return this.getTaskDataByIndex(id).status === CLAIMED;
  }

  isReached(task: PharaohTaskConf): boolean {
    const { status, schedule } = this.getTaskDataByIndex(task.id);
    return status > 0 || schedule >= goalOf(task);
  }

  /** Pays a finished task, once, and answers what there is to show. */
  claim(task: PharaohTaskConf): RewardEntry[] {
    if (!this.isReached(task) || this.isClaimed(task)) return [];
    this.getTaskDataByIndex(task.id).status = CLAIMED;
    this.save();
    const entries = task.rewards.map(({ type, id, num }) => ({ type, id, count: num }));
    return grantRewardList(entries, { reason: "pharaoh" });
  }

  get isRecPharaohReward(): boolean {
    return GameManager.userManager.UserWelfare.isRecPharaohReward;
  }

  set isRecPharaohReward(isTaken: boolean) {
    GameManager.userManager.UserWelfare.isRecPharaohReward = isTaken;
    this.save();
  }

  /** The last reward, once for each player. Who has watched for it gets it, though the event may end meanwhile. */
  recPharaohReward(): void {
    if (this.isRecPharaohReward) return;
    this.isRecPharaohReward = true;
    this.recDay++;
    this.win();
    this.tellProgress();
  }
}
