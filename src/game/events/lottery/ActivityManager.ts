import { LotteryEvent } from "./LotteryEvent";
import { capsuleToys, dragonBoat } from "./lotteries";

/** Holds the lottery events. */
export class ActivityManager {
  readonly dragonBoatMgr = new LotteryEvent(dragonBoat);
  readonly capsuleToysMgr = new LotteryEvent(capsuleToys);

  /** Those that run and that the player has reached. */
  get openLotteries(): LotteryEvent[] {
    return [this.dragonBoatMgr, this.capsuleToysMgr].filter((event) => event.activitySwitch);
  }
}
