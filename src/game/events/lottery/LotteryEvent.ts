import type { LotteryType } from "@/game/services/gameData";
import type { EventTaskRecord } from "@/game/services/records/UserWelfare";

/** A lottery with tokens and daily tasks. No operator has opened one. */
export class LotteryEvent {
  readonly activitySwitch: boolean = false;
  /** The prizes still to be drawn. */
  readonly resideData: { totalRewards: unknown[]; weight: number } = { totalRewards: [], weight: 0 };

  getTaskDataByType(_type: LotteryType): EventTaskRecord {
    return { index: 0, status: 0, schedule: 0, needPassLevel: [1, 0] };
  }

  changeSchedule(_type: LotteryType, _value: number): void {}
}
