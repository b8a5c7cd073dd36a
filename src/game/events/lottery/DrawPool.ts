import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import type { LotteryReward, LotterySumReward } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import type { Lottery } from "./lotteries";

/** Is a gift for many draws to be had? */
export enum GiftStatus {
  Open,
  Ready,
  Claimed,
}

/** What can still be won, and how often the player has drawn. */
export class DrawPool {
  constructor(private readonly lottery: Lottery) {}

  private get welfare() {
    return GameManager.userManager.UserWelfare;
  }

  private save(): void {
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
  }

  get DragonSumCount(): number {
    return this.welfare[`${this.lottery.draws}SumCount`];
  }

  /** The gifts for many draws that were claimed, by their ids. */
  get DragonSumReward(): number[] {
    return this.welfare[`${this.lottery.draws}SumReward`];
  }

  private get won(): { id: number; num: number }[] {
    return this.welfare[`${this.lottery.draws}DrawInfo`];
  }

  /** The prizes that are left, the last one first, with how often each can be won. */
  resideData(): { totalRewards: LotteryReward[]; weight: number } {
    const totalRewards = this.lottery
      .conf()
      .rewards.map((reward) => {
        const won = this.won.findLast(({ id }) => id === reward.id)?.num ?? 0;
        return { ...reward, num: reward.num - won };
      })
      .filter(({ num }) => num > 0)
      .reverse();
    return { totalRewards, weight: totalRewards.reduce((sum, { weight }) => sum + weight, 0) };
  }

  /** The place of the prize drawn now, or -1 when nothing is left. Prizes with the same item count as one. */
  MathResult(): number {
    const { totalRewards, weight } = this.resideData();
    const drawn = randomNum(0, weight);
    let start = 0;
    let id = -1;
    for (const reward of totalRewards) {
      if (start <= drawn) id = reward.id;
      start += reward.weight;
    }
    return this.lottery.conf().rewards.findIndex((reward) => reward.id === id);
  }

  /** Counts a draw that has won this item. */
  addGrandCount(id: number): void {
    this.welfare[`${this.lottery.draws}SumCount`]++;
    const entry = this.won.find((one) => one.id === id);
    if (entry) entry.num++;
    else this.won.push({ id, num: 1 });
    this.save();
  }

  getStauts({ id, num }: LotterySumReward): GiftStatus {
    if (this.DragonSumReward.includes(id)) return GiftStatus.Claimed;
    return this.DragonSumCount >= num ? GiftStatus.Ready : GiftStatus.Open;
  }

  /** Remembers a claimed gift. */
  getGrandStatus(id: number): void {
    if (this.DragonSumReward.includes(id)) return;
    this.DragonSumReward.push(id);
    this.save();
    vq.event.trigger(vq.event.events[this.lottery.events.claimed]);
  }

  clear(): void {
    this.welfare[`${this.lottery.draws}SumCount`] = 0;
    this.DragonSumReward.length = this.won.length = 0;
    this.save();
  }
}
