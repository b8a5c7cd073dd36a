import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PaintedEggReward } from "@/vq/scripts/remoteRecords";

/** Where eggs lie. */
export enum PaintedEggType {
  home = "home",
}

const DAILY = 3;

/** Where the save keeps the claims of each track. */
const records = {
  firstReward: {
    ids: "getHomeEggFirCount",
    addId: "setHomeEggFirCount",
    today: "getHomeDailyEggFirCount",
    addToday: "setHomeDailyEggFirCount",
  },
  secReward: {
    ids: "getHomeEggSecCount",
    addId: "setHomeEggSecCount",
    today: "getHomeDailyEggSecCount",
    addToday: "setHomeDailyEggSecCount",
  },
} as const;

/** One of an egg's two lists of rewards: each is given once, in their order, a few a day. */
export class EggTrack {
  constructor(
    private readonly pos: string,
    private readonly name: keyof typeof records,
  ) {}

  private get record() {
    return records[this.name];
  }

  private get rewards(): PaintedEggReward[] {
    return GameManager.activityMgr.getPaintedEggshellConfByPos(this.pos)?.[this.name] ?? [];
  }

  isClaimed({ id }: PaintedEggReward): boolean {
    return GameManager.userManager[this.record.ids]().includes(id);
  }

  get isEmpty(): boolean {
    return this.rewards.every((reward) => this.isClaimed(reward));
  }

  /** Has the day brought all it may? */
  get isOver(): boolean {
    return GameManager.userManager[this.record.today]() >= DAILY;
  }

  /** The next one; once all are claimed, the last. */
  get next(): PaintedEggReward | undefined {
    return this.rewards.find((reward) => !this.isClaimed(reward)) ?? this.rewards.at(-1);
  }

  /** Why a reward cannot be had now, if so. */
  refusal(reward: PaintedEggReward): string | null {
    if (this.isEmpty) return "已经领取完全部奖励";
    if (this.isClaimed(reward)) return "该奖励已经领取过了";
    return this.isOver ? "今日领取已达上限，请明天再来" : null;
  }

  /** Grants a reward and answers it; what cannot be granted is not counted either. */
  claim(reward: PaintedEggReward): RewardEntry | null {
    if (this.refusal(reward)) return null;
    const { propManager, userManager } = GameManager;
    const { propId: id, count } = reward;
    const type = propManager.getPropCfgById(id)?.type ?? PROPTYPE.NONE;
    const [granted = null] = grantRewardList([{ type, id, count }], { reason: "PaintedEgg" });
    if (!granted) return null;
    userManager[this.record.addToday]();
    userManager[this.record.addId](reward.id);
    return granted;
  }
}

/** An egg's two tracks. */
export const eggTracks = (pos: string): EggTrack[] => [
  new EggTrack(pos, "firstReward"),
  new EggTrack(pos, "secReward"),
];
