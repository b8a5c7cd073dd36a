/*
 * Counts what belongs to the day, all of it in the `UserDaily` record. Most setters go through
 * `setDaily`, which writes one field and saves the record under the daily index; nested values are
 * changed in place and saved separately. The share and video counts are also copied to
 * `vq.common`, and several setters trigger an event once the record holds the new value. Since
 * saving goes through `saveUserInfo`, a change during a battle reaches the record but isn't
 * marked.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { OnlineClaimRecord, UserDaily } from "./records/UserDaily";
import { SavedFields } from "./SavedFields";

const { UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

/** What is counted from day to day. */
export abstract class UserDay extends SavedFields {
  /**
   * The type parameter ties the value to its field, so a wrong type for a counter fails to
   * compile.
   */
  protected setDaily<K extends keyof UserDaily>(field: K, value: UserDaily[K]): void {
    this.UserDaily[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  addGoldTime(): void {
    // Written straight into the record first, because the save inside `setDaily` then covers the
    // time together with the count. The other way round, the time would miss that save.
    this.UserDaily.lastGoldAdTime = engine.now();
    this.setDaily("adGoldTimes", this.UserDaily.adGoldTimes + 1);
  }

  addShellTime(): void {
    this.UserDaily.lastShellAdTime = engine.now();
    this.setDaily("adShellTimes", this.UserDaily.adShellTimes + 1);
  }

  addPowerTime(): void {
    this.UserDaily.lastPowerAdTime = engine.now();
    this.setDaily("adPowerTime", this.UserDaily.adPowerTime + 1);
  }

  addDebrisTime(): void {
    this.UserDaily.lastDebrisAdTime = engine.now();
    this.setDaily("adDebrisTimes", this.UserDaily.adDebrisTimes + 1);
  }

  addGameGoldBoxTime(): void {
    this.setDaily("gameGoldBoxTimes", this.UserDaily.gameGoldBoxTimes + 1);
  }

  addBoxRewardGoldTime(): void {
    this.setDaily("bossBoxGoldTimes", this.UserDaily.bossBoxGoldTimes + 1);
  }

  /** One more chest found: 0 wood, 1 iron, 2 crystal. */
  addGameBoxTime(kind: number): void {
    // `setDaily` replaces whole fields, so this one element is raised in place and saved below.
    // `kind` has to be an existing index.
    this.UserDaily.dailyBoxTimes[kind]++;
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  buyPowerByShell(): void {
    this.setDaily("buyPowerTimes", this.UserDaily.buyPowerTimes + 1);
  }

  cleanPowerTimes(): void {
    this.setDaily("buyPowerTimes", 0);
  }

  shareCount(count: number): void {
    // Zero is skipped to spare a save that would change nothing.
    if (count) this.setDaily("shareCount", this.UserDaily.shareCount + count);
  }

  getHomeDailyEggFirCount(): number {
    return this.UserDaily.homeEggFirGetCount;
  }

  setHomeDailyEggFirCount(): void {
    this.setDaily("homeEggFirGetCount", this.UserDaily.homeEggFirGetCount + 1);
  }

  getHomeDailyEggSecCount(): number {
    return this.UserDaily.homeEggSecGetCount;
  }

  setHomeDailyEggSecCount(): void {
    this.setDaily("homeEggSecGetCount", this.UserDaily.homeEggSecGetCount + 1);
  }

  updateShareNum(): void {
    // Reads through the getter and writes through the setter, which saves and updates `vq.common`.
    this.todayShareNum++;
  }

  updateVideoNum(): void {
    this.todayVideoNum++;
  }

  get todayStatusState(): number {
    return this.UserDaily.todayStatusState;
  }

  set todayStatusState(state: number) {
    // Listeners run before the save but after this write, so they already see the new state.
    this.UserDaily.todayStatusState = state;
    vq.event.trigger(vq.event.events.CHANGE_SIGN_STATE);
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  get todayVideoNum(): number {
    return this.UserDaily.todayVideoNum;
  }

  set todayVideoNum(count: number) {
    this.setDaily("todayVideoNum", count);
    // The copy is brought up to date before the event, so listeners get the same count from either
    // place.
    vq.common.todayVideoNum = count;
    vq.event.trigger(vq.event.events.UPDATE_LIMIT_SIGNIN);
  }

  get todayShareNum(): number {
    return this.UserDaily.todayShareNum;
  }

  set todayShareNum(count: number) {
    this.setDaily("todayShareNum", count);
    vq.common.todayShareNum = count;
  }

  get onlineRewardState(): number {
    return this.UserDaily.onlineRewardState;
  }

  set onlineRewardState(state: number) {
    this.setDaily("onlineRewardState", state);
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  /** One entry for each play-time reward. */
  get onlineRewardGetInfo(): OnlineClaimRecord[] {
    const info = this.UserDaily.onlineRewardGetInfo;
    const steps = vq.common.onlineRewardData.rewards?.length ?? 0;
    // Only empty places are filled, so claims already noted survive when the list of rewards grows
    // from two to three: just index 2 is new. If no rewards are loaded, `steps` is 0 and the
    // stored list comes back as it is.
    for (let index = 0; index < steps; index++) info[index] ||= { index, douGet: 0, norGet: 0 };
    return info;
  }

  set onlineRewardGetInfo(info: OnlineClaimRecord[]) {
    // Also the way to save claims that were edited in the array from the getter, since the getter
    // itself doesn't save.
    this.setDaily("onlineRewardGetInfo", info);
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  get usePower(): number {
    return this.UserDaily.usePower;
  }

  set usePower(power: number) {
    // Takes the new total for the day, not the amount just spent.
    this.setDaily("usePower", power);
    vq.event.trigger(vq.event.events.PIGGY_RANK_REDPOINT);
  }
}
