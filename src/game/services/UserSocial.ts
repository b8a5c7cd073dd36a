/*
 * Keeps sign-in progress, invitations, claimed rewards and used codes in `UserWelfare`, and what
 * holds for a single day in `UserDaily`. Methods change the record in memory first and then name
 * it to `saveUserInfo`, or use a helper for both. Several getters return the stored list or entry
 * itself, so whoever alters one directly must also ask for the save.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { CodeUse, ShareInfo, UserWelfare } from "./records/UserWelfare";
import { UserDay } from "./UserDay";

const { UPLOAD_INDEX_USERWELFARE, UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

/** Sign-in, invitations, events and codes. */
export abstract class UserSocial extends UserDay {
  private setWelfare<K extends keyof UserWelfare>(field: K, value: UserWelfare[K]): void {
    this.UserWelfare[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  get lastOnlineTime(): number {
    return this.UserWelfare.lastOnlineTime;
  }

  set lastOnlineTime(time: number) {
    // The previous run's last minute is what the offline reward counts from.
    vq.common.lastOnlineTime ||= Number(this.UserWelfare.lastOnlineTime);
    // Must follow the line above, which needs the old value. With 5000 stored, setting 65000 and
    // then 125000 leaves 5000 in `vq.common`.
    this.UserWelfare.lastOnlineTime = time;
    // `UserLife` sets this every minute, so the upload is left out.
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE, false);
  }

  get signCircle(): number {
    return this.UserWelfare.curCircle;
  }

  set signCircle(circle: number) {
    this.setWelfare("curCircle", circle);
  }

  get FollowAward(): number {
    return this.UserWelfare.followAward || 0;
  }

  set FollowAward(state: number) {
    this.setWelfare("followAward", state);
  }

  /** Begins the sign-in again and notes in which cycle a pet was given. */
  setPetRecCircle(petId: number): void {
    // `petCircle` is replaced as a whole, so notes on other pets are dropped. The pet's cycle is 0
    // because `curCircle` restarts there too.
    Object.assign(this.UserWelfare, {
      signCount: 0,
      curCircle: 0,
      petCircle: { [petId]: 0 },
      lastTime: 0,
      signInDate: "",
    });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
    this.setDaily("todayStatusState", 1);
  }

  getPetRecCircle(petId: number): number | undefined {
    // Cycle 0 is a real answer, so test for undefined, not for a falsy value.
    return this.UserWelfare.petCircle[petId];
  }

  resetSignInDate(): void {
    // Leaves `petCircle` and `lastTime` as they are, unlike `setPetRecCircle`.
    Object.assign(this.UserWelfare, {
      signCount: 0,
      curCircle: 0,
      signInDate: wsconf().signDayDate,
    });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
    this.setDaily("todayStatusState", 0);
  }

  /** All invitations that the player has sent: the service may make a new one each time. */
  getShareInfos(inviteName: string): ShareInfo[] {
    return this.UserWelfare.shareInfoList.filter((card) => card.inviteName === inviteName);
  }

  /** The first one, which also notes the rewards claimed. */
  getShareInfo(inviteName: string): ShareInfo | undefined {
    return this.getShareInfos(inviteName)[0];
  }

  setShareInfo(inviteName: string, shareID: string, validTime: number): void {
    const card = this.getShareInfos(inviteName).find((one) => one.shareID === shareID);
    const shareTime = engine.now();
    // A known invitation only gets a new time; its claims and its `validTime` stay. A new one goes
    // to the end, so the first card, which holds the claims, remains first.
    if (card) card.shareTime = shareTime;
    else {
      const userID = vq.vorrelSDK.userInfo.userId;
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
    return this.getShareInfo(inviteName)?.recList[index] ?? 0;
  }

  setInviteRecStatus(inviteName: string, index: number): void {
    const card = this.getShareInfo(inviteName);
    if (!card) return;
    // Claiming index 2 in an empty list leaves gaps at 0 and 1, which `getInviteRecStatus` reads
    // as 0, even after JSON has turned them into null.
    card.recList[index] = 1;
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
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
    if (!ids.includes(id)) ids.push(id);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  pushSubscribeReward(reward: unknown): void {
    this.UserWelfare.subscribeReward.push(reward);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  hasSubscribeReward(reward: unknown): boolean {
    // Numbers and strings match by value, an object only if it is the very same one.
    return this.UserWelfare.subscribeReward.includes(reward);
  }

  /** How often a code was used: kind 1 counts for good, others for the day. */
  getRedeemCodeData(id: CodeUse["id"], kind: number): CodeUse {
    const uses = kind === 1 ? this.UserWelfare.redeemCodeData : this.UserDaily.todayRedeemCode;
    let use = uses.find((known) => known.id === id);
    if (!use) {
      // Even a mere query stores an entry with 0 uses. The entry returned is the stored one, so
      // `changeRedeemCode` can count it up in place: a first use goes from 0 to 1.
      use = { id, times: 0 };
      uses.push(use);
      this.saveCodes(kind);
    }
    return use;
  }

  changeRedeemCode(code: Pick<CodeUse, "id">, kind: number): void {
    this.getRedeemCodeData(code.id, kind).times++;
    this.saveCodes(kind);
  }

  private saveCodes(kind: number): void {
    // Must choose by `kind` just as `getRedeemCodeData` does, or the record that changed would not
    // be the one saved.
    this.saveUserInfo(kind === 1 ? UPLOAD_INDEX_USERWELFARE : UPLOAD_INDEX_DAILY);
  }

  resetShop(): void {
    this.setWelfare("weaponShop", []);
  }
}
