/*
 * Keeps the counters and notes that rewards depend on, divided between the `UserDaily` and
 * `UserWelfare` records. Single values go through the inherited `change`, which assigns and saves
 * in one step. Lists and nested entries are edited in place, so those methods must call
 * `saveUserInfo` themselves with the index of the record they touched. Both ways end in
 * `saveUserInfo`, which does nothing during a battle, so a change made then stays in the record
 * unmarked. Some setters also copy the value to `vq.common` or trigger an event.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { OnlineClaimRecord } from "./records/UserDaily";
import type { CodeUse, ShareInfo } from "./records/UserWelfare";
import { SavedFields } from "./SavedFields";

const { UPLOAD_INDEX_USERWELFARE, UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

/** What is counted and noted for rewards: videos, sign-ins, invitations, codes. Each change is saved at once. */
export class UserCounters extends SavedFields {
  // ---- the day's counters

  addGoldTime(): void {
    // Time and count go into one `change`, so a single save carries both and they can't be stored
    // apart.
    this.change("UserDaily", { lastGoldAdTime: engine.now(), adGoldTimes: this.UserDaily.adGoldTimes + 1 });
  }

  addShellTime(): void {
    this.change("UserDaily", {
      lastShellAdTime: engine.now(),
      adShellTimes: this.UserDaily.adShellTimes + 1,
    });
  }

  addPowerTime(): void {
    this.change("UserDaily", { lastPowerAdTime: engine.now(), adPowerTime: this.UserDaily.adPowerTime + 1 });
  }

  addDebrisTime(): void {
    this.change("UserDaily", {
      lastDebrisAdTime: engine.now(),
      adDebrisTimes: this.UserDaily.adDebrisTimes + 1,
    });
  }

  addGameGoldBoxTime(): void {
    this.change("UserDaily", { gameGoldBoxTimes: this.UserDaily.gameGoldBoxTimes + 1 });
  }

  addBoxRewardGoldTime(): void {
    this.change("UserDaily", { bossBoxGoldTimes: this.UserDaily.bossBoxGoldTimes + 1 });
  }

  /** One more chest found: 0 wood, 1 iron, 2 crystal. */
  addGameBoxTime(kind: number): void {
    // The array is changed in place, past `change`, hence the save of its own below. `kind` must
    // be an index that the array already has, because incrementing a missing entry gives NaN.
    this.UserDaily.dailyBoxTimes[kind]++;
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  buyPowerByShell(): void {
    this.change("UserDaily", { buyPowerTimes: this.UserDaily.buyPowerTimes + 1 });
  }

  cleanPowerTimes(): void {
    this.change("UserDaily", { buyPowerTimes: 0 });
  }

  shareCount(count: number): void {
    // A count of 0 changes nothing and so causes no save.
    if (count) this.change("UserDaily", { shareCount: this.UserDaily.shareCount + count });
  }

  getHomeDailyEggFirCount(): number {
    return this.UserDaily.homeEggFirGetCount;
  }

  setHomeDailyEggFirCount(): void {
    this.change("UserDaily", { homeEggFirGetCount: this.UserDaily.homeEggFirGetCount + 1 });
  }

  getHomeDailyEggSecCount(): number {
    return this.UserDaily.homeEggSecGetCount;
  }

  setHomeDailyEggSecCount(): void {
    this.change("UserDaily", { homeEggSecGetCount: this.UserDaily.homeEggSecGetCount + 1 });
  }

  updateShareNum(): void {
    // The increment runs the getter and then the setter below, so the save and the copy in
    // `vq.common` come with it.
    this.todayShareNum++;
  }

  updateVideoNum(): void {
    this.todayVideoNum++;
  }

  get todayStatusState(): number {
    return this.UserDaily.todayStatusState;
  }

  set todayStatusState(state: number) {
    // The record is written before the event, so a listener that reads the state back gets the new
    // one.
    this.UserDaily.todayStatusState = state;
    vq.event.trigger(vq.event.events.CHANGE_SIGN_STATE);
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  get todayVideoNum(): number {
    return this.UserDaily.todayVideoNum;
  }

  set todayVideoNum(count: number) {
    this.change("UserDaily", { todayVideoNum: count });
    // Set before the event, so that listeners find the same count here as in the record.
    vq.common.todayVideoNum = count;
    vq.event.trigger(vq.event.events.UPDATE_LIMIT_SIGNIN);
  }

  get todayShareNum(): number {
    return this.UserDaily.todayShareNum;
  }

  set todayShareNum(count: number) {
    this.change("UserDaily", { todayShareNum: count });
    vq.common.todayShareNum = count;
  }

  get onlineRewardState(): number {
    return this.UserDaily.onlineRewardState;
  }

  set onlineRewardState(state: number) {
    this.change("UserDaily", { onlineRewardState: state });
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  /** One entry for each play-time reward. */
  get onlineRewardGetInfo(): OnlineClaimRecord[] {
    const info = this.UserDaily.onlineRewardGetInfo;
    const steps = vq.common.onlineRewardData.rewards?.length ?? 0;
    // Missing entries are filled in place: with three rewards and one stored entry, those at 1 and
    // 2 are added with both claims at 0. Entries already there are kept. Reading saves nothing,
    // and the caller gets the record's own array, so a claim noted in it is saved by assigning the
    // array back.
    for (let index = 0; index < steps; index++) info[index] ||= { index, douGet: 0, norGet: 0 };
    return info;
  }

  set onlineRewardGetInfo(info: OnlineClaimRecord[]) {
    this.change("UserDaily", { onlineRewardGetInfo: info });
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  get usePower(): number {
    return this.UserDaily.usePower;
  }

  set usePower(power: number) {
    // The total is replaced, not added to; a caller that spends power has to pass the old total
    // plus the new amount.
    this.change("UserDaily", { usePower: power });
    vq.event.trigger(vq.event.events.PIGGY_RANK_REDPOINT);
  }

  // ---- sign-in

  get signCircle(): number {
    return this.UserWelfare.curCircle;
  }

  set signCircle(circle: number) {
    this.change("UserWelfare", { curCircle: circle });
  }

  /** Begins the sign-in again and notes in which cycle a pet was given. */
  setPetRecCircle(petId: number): void {
    // A new object takes the place of the old one, so notes about other pets are dropped. The 0 is
    // the cycle that `curCircle` restarts from in the same change.
    const petCircle = { [petId]: 0 };
    this.change("UserWelfare", { signCount: 0, curCircle: 0, petCircle, lastTime: 0, signInDate: "" });
    // The day's state lives in another record, so it needs a second change and save. It becomes 1
    // here but 0 in `resetSignInDate`.
    this.change("UserDaily", { todayStatusState: 1 });
  }

  getPetRecCircle(petId: number): number | undefined {
    // Undefined means that no cycle is noted for this pet, which differs from a noted cycle 0, so
    // callers mustn't test it for truth alone.
    return this.UserWelfare.petCircle[petId];
  }

  resetSignInDate(): void {
    // Unlike `setPetRecCircle`, this leaves `petCircle` and `lastTime` as they are, and it takes
    // the sign-in date from the configuration instead of emptying it.
    this.change("UserWelfare", { signCount: 0, curCircle: 0, signInDate: wsconf().signDayDate });
    this.change("UserDaily", { todayStatusState: 0 });
  }

  // ---- invitations

  /** All invitations that the player has sent: the service may make a new one each time. */
  getShareInfos(inviteName: string): ShareInfo[] {
    return this.UserWelfare.shareInfoList.filter((card) => card.inviteName === inviteName);
  }

  /** The first one, which also notes the rewards claimed. */
  getShareInfo(inviteName: string): ShareInfo | undefined {
    return this.getShareInfos(inviteName)[0];
  }

  setShareInfo(inviteName: string, shareID: string, validTime: number): void {
    // Both name and `shareID` must match. Sending a known invitation again only renews its time
    // and leaves `validTime` and the claims alone.
    const card = this.getShareInfos(inviteName).find((one) => one.shareID === shareID);
    const shareTime = engine.now();
    if (card) card.shareTime = shareTime;
    else {
      const userID = vq.vorrelSDK.userInfo.userId;
      // New cards go to the end. `getShareInfo` takes the first card of a name, so the claims
      // noted there stay in reach however many cards follow.
      this.UserWelfare.shareInfoList.push({ inviteName, shareID, shareTime, userID, validTime, recList: [] });
    }
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  getBindingInfo(inviteName: string): { inviteName: string; shareID: string } | undefined {
    return this.UserWelfare.bindingInfoList.find((binding) => binding.inviteName === inviteName);
  }

  setBindingInfo(inviteName: string, shareID: string): void {
    if (this.getShareInfo(inviteName)) return;
    this.UserWelfare.bindingInfoList.push({ inviteName, shareID });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  getInviteRecStatus(inviteName: string, index: number): number {
    // No invitation, no entry and an unclaimed reward all read as 0.
    return this.getShareInfo(inviteName)?.recList[index] ?? 0;
  }

  setInviteRecStatus(inviteName: string, index: number): void {
    const card = this.getShareInfo(inviteName);
    if (!card) return;
    // Claims may come in any order. Setting index 2 of an empty list leaves gaps at 0 and 1, which
    // `getInviteRecStatus` reads as 0. Without an invitation there is nowhere to note the claim,
    // and nothing is saved.
    card.recList[index] = 1;
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  // ---- events and codes

  get lastOnlineTime(): number {
    return this.UserWelfare.lastOnlineTime;
  }

  /**
   * The stored time must be read before it is overwritten. Once `vq.common.lastOnlineTime` holds a
   * non-zero value, `||=` keeps it, so later assignments in the same run don't move the start of
   * the offline reward.
   */
  set lastOnlineTime(time: number) {
    // The previous run's last minute is what the offline reward counts from.
    vq.common.lastOnlineTime ||= Number(this.UserWelfare.lastOnlineTime);
    this.UserWelfare.lastOnlineTime = time;
    // The record is marked but not uploaded, so the passing of time alone sends nothing to the
    // cloud.
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE, false);
  }

  get FollowAward(): number {
    // A record without this value reads as 0.
    return this.UserWelfare.followAward || 0;
  }

  set FollowAward(state: number) {
    this.change("UserWelfare", { followAward: state });
  }

  getHomeEggFirCount(): number[] {
    return this.UserWelfare.homeEggFirIds;
  }

  setHomeEggFirCount(rewardId: number): void {
    this.addOnce(this.UserWelfare.homeEggFirIds, rewardId);
  }

  getHomeEggSecCount(): number[] {
    return this.UserWelfare.homeEggSecIds;
  }

  setHomeEggSecCount(rewardId: number): void {
    this.addOnce(this.UserWelfare.homeEggSecIds, rewardId);
  }

  private addOnce(ids: number[], id: number): void {
    // Each id is kept once, so the list tells which rewards were given but not how often. The save
    // follows even when the id was already there.
    if (!ids.includes(id)) ids.push(id);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  pushSubscribeReward(reward: unknown): void {
    this.UserWelfare.subscribeReward.push(reward);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  hasSubscribeReward(reward: unknown): boolean {
    // Objects are compared by identity and not by content; strings and numbers match by value.
    return this.UserWelfare.subscribeReward.includes(reward);
  }

  /** How often a code was used: kind 1 counts for good, others for the day. */
  getRedeemCodeData(id: CodeUse["id"], kind: number): CodeUse {
    // `kind` picks the list here and the record to save in `saveCodes`; both must make the same
    // choice, or the changed list would not be the one saved.
    const uses = kind === 1 ? this.UserWelfare.redeemCodeData : this.UserDaily.todayRedeemCode;
    let use = uses.find((known) => known.id === id);
    if (!use) {
      // An unknown code gets a stored entry with 0 uses, so even a mere question about it can add
      // to the record and save it.
      use = { id, times: 0 };
      uses.push(use);
      this.saveCodes(kind);
    }
    return use;
  }

  changeRedeemCode(code: Pick<CodeUse, "id">, kind: number): void {
    // This works because the lookup returns the stored entry itself and not a copy. A code used
    // for the first time is saved twice: once at 0 and once at 1.
    this.getRedeemCodeData(code.id, kind).times++;
    this.saveCodes(kind);
  }

  private saveCodes(kind: number): void {
    this.saveUserInfo(kind === 1 ? UPLOAD_INDEX_USERWELFARE : UPLOAD_INDEX_DAILY);
  }

  resetShop(): void {
    // Replaces the list with a new empty one, so an array that a caller fetched earlier is no
    // longer the record's.
    this.change("UserWelfare", { weaponShop: [] });
  }
}
