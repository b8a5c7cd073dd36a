import { perGame } from "@/engine";
import { DynamicData } from "./DynamicData";
import { addObj, fittingFields } from "./helpers/records";
import {
  ActivitySwitchConf,
  CapsuleToysConf,
  DragonBoatConf,
  GMUserID,
  LimitSignInConf,
  NativeAdData,
  type NoticeConf,
  OnlineRewardConf,
  PaintedEggshellConf,
  PharaohConf,
  RedeemCodeConf,
  RotaryConf,
  shapes,
} from "./remoteRecords";

/**
 * Lays a server's answer over a record: its top-level members replace the record's own. `shape` tells the kinds of
 * those that the record doesn't have yet.
 */
const merge =
  (record: object, shape = record) =>
  (answer: object) => {
    addObj(record, fittingFields(answer, shape));
  };

/** Records that the operators can change without a new release, and flags that live for one run. */
export class CommonData {
  static getInstance = perGame(() => new CommonData());

  readonly ActivitySwitchData = new ActivitySwitchConf();
  readonly DynamicData = new DynamicData();
  readonly DragonBoatData = new DragonBoatConf();
  readonly PaintedEggData = new PaintedEggshellConf();
  gmUserIDList = new GMUserID();
  nativeAdData = new NativeAdData();
  readonly CapsuleToysData = new CapsuleToysConf();
  readonly redeemCodeData = new RedeemCodeConf();
  readonly onlineRewardData = new OnlineRewardConf();
  readonly limitSignData = new LimitSignInConf();
  readonly pharaohData = new PharaohConf();
  readonly rotaryData = new RotaryConf();
  /** Replaced whole when it arrives. */
  noticeData: NoticeConf | null = null;

  newUser = false;
  showRankTime = 0;
  /** 0 a player, 1 watches no advertisements, 2 may open the developer screen. */
  gmStatus = 0;
  isInBattle = false;
  todayShareNum = 0;
  todayVideoNum = 0;
  /** Milliseconds; of the run before this one. */
  lastOnlineTime = 0;
  isBuyRemoveAd = false;
  isLookVideo = false;
  isSubscribe = false;
  showBanner = true;

  setDynamicData = merge(this.DynamicData);
  setDragibBoatData = merge(this.DragonBoatData);
  setActivitySwitchData = merge(this.ActivitySwitchData);
  setPaintedEggData = merge(this.PaintedEggData, shapes.paintedEgg);
  setCapsuleToysData = merge(this.CapsuleToysData);
  setRedeemCodeData = merge(this.redeemCodeData);
  setOnlineReward = merge(this.onlineRewardData);
  setLimitSignData = merge(this.limitSignData, shapes.limitSignIn);
  setPharaoh = merge(this.pharaohData, shapes.pharaoh);
  setRotary = merge(this.rotaryData);
}
