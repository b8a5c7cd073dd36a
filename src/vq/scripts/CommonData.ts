import { perGame } from "@/engine";
import { DynamicData } from "./DynamicData";
import { addFitting } from "./helpers/records";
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
} from "./remoteRecords";

/** Lays a server's answer over a record: its top-level members replace the record's own. */
const merge = (record: object) => (answer: object) => {
  addFitting(record, answer);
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
  setPaintedEggData = merge(this.PaintedEggData);
  setCapsuleToysData = merge(this.CapsuleToysData);
  setRedeemCodeData = merge(this.redeemCodeData);
  setOnlineReward = merge(this.onlineRewardData);
  setLimitSignData = merge(this.limitSignData);
  setPharaoh = merge(this.pharaohData);
  setRotary = merge(this.rotaryData);
}
