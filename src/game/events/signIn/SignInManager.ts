import { engine } from "@/engine";
import { TaskIdx } from "@/game/events/tasks/SuperModelManager";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType, PROPTYPE } from "@/game/services/gameData";
import type { SignRow } from "@/game/services/rows/lobbyRows";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

export type SignDay = SignRow["sign"][number];
export type SignReward = SignDay["reward"][number];

/** How far the player has come today. */
export enum SignState {
  Open = 0,
  /** Claimed once; a video brings the same again. */
  Claimed = 1,
  Done = 2,
}

export const CYCLE = 7;
const SINGLE = [PROPTYPE.PET, PROPTYPE.CLAW_SKIN, PROPTYPE.HEAD_SKIN];

/** What the daily sign-in pays. */
export class SignInManager {
  get signConf(): Table<"sign"> {
    return GameManager.dataManager.getConf("sign");
  }

  /** The current cycle; after the last one it repeats. */
  getCfg(): SignRow {
    const cycles = [...this.signConf.values()];
    return cycles[Math.min(GameManager.userManager.signCircle, cycles.length - 1)];
  }

  /** Days before this one are claimed; after today's last claim it is tomorrow's. */
  get dayIndex(): number {
    const { signCount, todayStatusState } = GameManager.userManager;
    if (todayStatusState !== SignState.Claimed) return signCount;
    // A video for the seventh day may end when midnight has begun the next cycle.
    return (signCount || CYCLE) - 1;
  }

  getTodayInfo(): SignReward {
    return this.choose(this.getCfg().sign[Math.min(Math.max(this.dayIndex, 0), CYCLE - 1)]);
  }

  /** Of several rewards the first that the player lacks, else the last. */
  choose({ reward }: SignDay): SignReward {
    return reward.find((option) => this.isMissing(option)) ?? reward[reward.length - 1];
  }

  private isMissing({ type, propId = 0 }: SignReward): boolean {
    const { petManager, userManager, skinManager } = GameManager;
    switch (type) {
      case PROPTYPE.PET:
        return petManager.petIsOwn(propId) === -1;
      case PROPTYPE.CLAWS:
        return !userManager.UserData.clawsID.includes(propId);
      case PROPTYPE.HEAD_SKIN:
        return !skinManager.getIsOwnHeadSkin(propId);
      case PROPTYPE.CLAW_SKIN:
        return !skinManager.getIsOwnClawSkin(propId);
      default:
        return false;
    }
  }

  /** Nobody needs a pet or a skin twice. */
  get canDouble(): boolean {
    return !SINGLE.includes(this.getTodayInfo().type);
  }

  /** After the seventh day the next cycle begins, on a later day. */
  turnCycle(): void {
    const { userManager } = GameManager;
    if (userManager.signCount < CYCLE || userManager.todayStatusState !== SignState.Open) return;
    userManager.signCircle++;
    userManager.signCount = 0;
  }

  /** Pays today's reward, for a first claim with a video twice. Answers what was granted, if there was anything left. */
  claim(withVideo: boolean): RewardEntry | null {
    const { userManager } = GameManager;
    const state = userManager.todayStatusState;
    if (state === SignState.Done || (state === SignState.Claimed && !withVideo)) return null;
    this.turnCycle();
    const { type, propId = 0, count } = this.getTodayInfo();
    const isDoubled = state === SignState.Open && withVideo && this.canDouble;
    const entry = { type, id: propId, count: isDoubled ? 2 * count : count };
    grantRewardList([entry], { source: "sign", reason: "sign" });
    if (state === SignState.Open) {
      // Settings that arrive only now would else begin the sign-in again, and pay this day twice.
      userManager.UserWelfare.signInDate ||= wsconf().signDayDate;
      userManager.signCount++;
      this.advanceEvents();
    }
    userManager.todayStatusState = withVideo || type === PROPTYPE.PET ? SignState.Done : SignState.Claimed;
    userManager.lastTime = engine.now();
    return entry;
  }

  /** The day's first claim counts for the events that run. */
  private advanceEvents(): void {
    const { activityMgr, superModelManager, userManager } = GameManager;
    for (const { tasks } of activityMgr.openLotteries) tasks.changeSchedule(LotteryType.SIGN, 1);
    if (!superModelManager.isInActivites()) return;
    const { schedule } = superModelManager.getTaskDataByIndex(TaskIdx.SIGN);
    if (schedule >= Number(superModelManager.superModelCfg.get(TaskIdx.SIGN)?.name)) return;
    const { lastTime } = userManager;
    const isInRow = !lastTime || vq.MathDirDay(lastTime, engine.now()) <= 1;
    superModelManager.changeSchedule(TaskIdx.SIGN, isInRow ? schedule + 1 : 1);
  }
}
