import type { PaintedEggPosConf } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { LotteryEvent } from "./LotteryEvent";
import { capsuleToys, dragonBoat } from "./lotteries";

/** Holds the lottery events. */
export class ActivityManager {
  readonly dragonBoatMgr = new LotteryEvent(dragonBoat);
  readonly capsuleToysMgr = new LotteryEvent(capsuleToys);

  /** What the painted egg of a screen holds. */
  getPaintedEggshellConfByPos(pos: string): PaintedEggPosConf | undefined {
    return vq.common.PaintedEggData.rewardConf?.find((egg) => egg.pos === pos);
  }

  /** Those that run and that the player has reached. */
  get openLotteries(): LotteryEvent[] {
    return [this.dragonBoatMgr, this.capsuleToysMgr].filter((event) => event.activitySwitch);
  }
}
