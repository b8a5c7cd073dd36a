import type { Skeleton } from "@/engine";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE, SkinSkillType } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { SkinRecord, SkinTuple } from "@/game/services/records/UserLevel";
import type { SkinSkillRow } from "@/game/services/rows/heroRows";
import type { ClothesShopRow, PropRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";
import type { RewardEntry } from "./rewards";

const HEAD = 1;
const CLAW = 2;
const MOST_CLAWS = 16;
const PLAIN_CLAW = 1001;
/** The skin whose ended trial is offered again. */
const DOG_SKIN = 10002;

const ACTIVE_SKILLS = [
  SkinSkillType.ScopeRepel,
  SkinSkillType.Lasing,
  SkinSkillType.TrackDecBullet,
  SkinSkillType.DirBullet,
  SkinSkillType.TrackShells,
  SkinSkillType.ActiveShiled,
  SkinSkillType.SkyDownMissile,
];

const toRecord = ([id, adCount, isOwn, isWear, times, debrisCount, level]: SkinTuple): SkinRecord => ({
  id,
  adCount: adCount ?? 0,
  isOwn: isOwn ?? false,
  isWear: isWear ?? false,
  times: times ?? 0,
  debrisCount: debrisCount ?? 0,
  level: level ?? 0,
});

const toTuple = (skin: SkinRecord): SkinTuple => [
  skin.id,
  skin.adCount,
  skin.isOwn,
  skin.isWear,
  skin.times,
  skin.debrisCount,
  skin.level,
];

const newSkin = (id: number): SkinRecord => ({
  id,
  adCount: 0,
  isOwn: false,
  isWear: false,
  times: 0,
  debrisCount: 0,
  level: 0,
});

const isEmpty = (skin: SkinRecord) =>
  skin.adCount <= 0 &&
  !skin.isOwn &&
  !skin.isWear &&
  skin.times <= 0 &&
  skin.debrisCount <= 0 &&
  skin.level <= 0;

/** The costumes: head skins with their skills, and skins of single tentacles. */
export class SkinManager {
  private list(kind: number): SkinTuple[] {
    const { UserLevel } = GameManager.userManager;
    if (kind === HEAD) return UserLevel.headSkinsArr;
    return kind === CLAW ? UserLevel.clawSkinsArr : [];
  }

  private save(): void {
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
  }

  private kindOf(id: number): number {
    return GameManager.propManager.getMCStatus(id);
  }

  // Reading

  /** Kind 1 for head skins, 2 for tentacle skins. */
  getSkinData(id: number, kind: number): SkinRecord | undefined {
    const tuple = this.list(kind).find((one) => one[0] === id);
    return tuple && toRecord(tuple);
  }

  private read(id: number, kind: number): SkinRecord {
    const skin = this.getSkinData(id, kind) ?? newSkin(id);
    if (skin.isOwn && !skin.level) skin.level = 1;
    this.cleanSkin();
    return skin;
  }

  getHeadSkinData(id: number): SkinRecord {
    return this.read(id, HEAD);
  }

  getClawSkinData(id: number): SkinRecord {
    return this.read(id, CLAW);
  }

  isCanUseHeadSkin(id: number): boolean {
    const skin = this.getHeadSkinData(id);
    return skin.isOwn || skin.times > 0;
  }

  isCanUserClawSkin(id: number): boolean {
    const skin = this.getClawSkinData(id);
    return skin.isOwn || skin.times > 0;
  }

  getIsOwnHeadSkin(id: number): boolean {
    return this.getHeadSkinData(id).isOwn;
  }

  getIsOwnClawSkin(id: number): boolean {
    return this.getClawSkinData(id).isOwn;
  }

  getIsWearHeadSkin(id: number): boolean {
    return this.getHeadSkinData(id).isWear;
  }

  getIsWearClawSkin(id: number): boolean {
    return this.getClawSkinData(id).isWear;
  }

  getHeadSkinTryCount(id: number): number {
    return this.getHeadSkinData(id).times;
  }

  getClawSkinTryCount(id: number): number {
    return this.getClawSkinData(id).times;
  }

  getHeadSkinDebris(id: number): number {
    return this.getHeadSkinData(id).debrisCount;
  }

  getClawSkinDebris(id: number): number {
    return this.getClawSkinData(id).debrisCount;
  }

  getHeadAdCount(id: number): number {
    return this.getHeadSkinData(id).adCount;
  }

  getClawAdCount(id: number): number {
    return this.getClawSkinData(id).adCount;
  }

  /** -1 when the octopus wears its own head. */
  getCurWearHeadSkin(): number {
    return this.list(HEAD).find((skin) => skin[3])?.[0] ?? -1;
  }

  getAllWearSkins(): number[] {
    const worn = [HEAD, CLAW].map((kind) =>
      this.list(kind)
        .filter((skin) => skin[3])
        .map(([id]) => id),
    );
    const rows = GameManager.propManager.getAllPropData();
    return rows.map((row) => row.id).filter((id) => worn[this.kindOf(id) - 1]?.includes(id));
  }

  // Changing

  /** Grants a head skin, trial uses or fragments. Ownership is never taken away. */
  setHeadSkin(id: number, times = 0, debris = 0, own = false): void {
    const write = this.change(this.getHeadSkinData(id), times, debris, own);
    vq.event.trigger(vq.event.events.GainSkinDebris, id);
    this.store(write, HEAD);
  }

  setClawSkin(id: number, times = 0, debris = 0, own = false): void {
    this.store(this.change(this.getClawSkinData(id), times, debris, own), CLAW);
  }

  /** Whichever kind the skin is of. */
  setSkin(id: number, times = 0, debris = 0, own = false): void {
    if (this.kindOf(id) === CLAW) this.setClawSkin(id, times, debris, own);
    else this.setHeadSkin(id, times, debris, own);
  }

  private change(skin: SkinRecord, times: number, debris: number, own: boolean): SkinRecord {
    if (own && !skin.isOwn) {
      const { id } = skin;
      skin.isOwn = true;
      skin.level ||= 1;
      const player = GameManager.userManager.isNewDayUser ? "newplayer" : "oldplayer";
      vq.adMgr.dotSendEvent("Ownskin", { [id]: "1" });
      vq.adMgr.track("Ownskin", { [player]: id });
      vq.adMgr.track("Ownskin", { totalplayer: id });
    }
    skin.times += times;
    skin.debrisCount += debris;
    return skin;
  }

  private store(skin: SkinRecord, kind: number): void {
    if (!isEmpty(skin) || this.getSkinData(skin.id, kind)) {
      this.write(skin, kind);
      this.save();
    }
    this.cleanSkin();
  }

  private write(skin: SkinRecord, kind: number): void {
    const list = this.list(kind);
    const index = list.findIndex(([id]) => id === skin.id);
    list[index < 0 ? list.length : index] = toTuple(skin);
  }

  saveHeadSkinData(skin: SkinRecord): void {
    this.write(skin, HEAD);
  }

  saveClawSkinData(skin: SkinRecord): void {
    this.write(skin, CLAW);
  }

  addHeadAdCount(id: number): number {
    return this.addAdCount(this.getHeadSkinData(id), HEAD);
  }

  addClawAdCount(id: number): number {
    return this.addAdCount(this.getClawSkinData(id), CLAW);
  }

  private addAdCount(skin: SkinRecord, kind: number): number {
    skin.adCount++;
    this.write(skin, kind);
    this.save();
    return skin.adCount;
  }

  /** Drops the records that say nothing any more. */
  cleanSkin(): void {
    const { UserLevel } = GameManager.userManager;
    const hasContent = (tuple: SkinTuple) => !isEmpty(toRecord(tuple));
    if (UserLevel.headSkinsArr.every(hasContent) && UserLevel.clawSkinsArr.every(hasContent)) return;
    UserLevel.headSkinsArr = UserLevel.headSkinsArr.filter(hasContent);
    UserLevel.clawSkinsArr = UserLevel.clawSkinsArr.filter(hasContent);
    this.save();
  }

  // Wearing

  wearHeadSkinById(id: number, wear: boolean): void {
    for (const skin of this.list(HEAD)) skin[3] = wear && skin[0] === id;
    this.save();
  }

  /** One skin a tentacle; those of other tentacles stay on. */
  wearClawSkinById(id: number, wear: boolean): void {
    const clawOf = (skinId: number) => GameManager.propManager.getPropCfgById(skinId)?.clawId;
    for (const skin of this.list(CLAW)) {
      if (clawOf(skin[0]) === clawOf(id)) skin[3] = wear && skin[0] === id;
    }
    this.save();
  }

  /** After a stage: skins that are worn on trial have one use less. */
  reduceSkinTry(): void {
    for (const id of this.getAllWearSkins()) {
      const skin = this.read(id, this.kindOf(id));
      if (skin.isOwn || skin.times <= 0) continue;
      this.setSkin(id, -1);
      if (id === DOG_SKIN && skin.times === 1 && GameManager.ws.wsconf.isOpenAgainSkinTip)
        GameManager.variableManager.againSkinTipId = id;
    }
  }

  /** Takes off what is neither owned nor on trial any more. */
  checkSkinsWearStatus(): void {
    for (const id of this.getAllWearSkins()) {
      const kind = this.kindOf(id);
      const skin = this.read(id, kind);
      if (skin.isOwn || skin.times > 0) continue;
      if (kind === HEAD) this.wearHeadSkinById(id, false);
      else this.wearClawSkinById(id, false);
    }
  }

  // Levels

  /** 1 when raised, -2 when not owned, -3 at the highest level. */
  upHeadSkinById(id: number): number {
    return this.raise(id, (level) => level + 1);
  }

  upHeadSkinToLv(id: number, level: number): number {
    return this.raise(id, () => level);
  }

  private raise(id: number, next: (level: number) => number): number {
    const skin = this.getHeadSkinData(id);
    if (!skin.isOwn) return -2;
    if (skin.level > (this.getHeadSkinConf()?.get(id)?.comsume.length ?? 0)) return -3;
    skin.level = next(skin.level);
    this.write(skin, HEAD);
    this.save();
    return 1;
  }

  // For battle and lobby

  /** The skills of a worn head skin at its level, one entry a skill. */
  getHeadSkinSkillIdsById(id: number): { lv: number; skillIds: number }[] {
    return this.getHeadSkinIdArr(id).flatMap(({ lv, skillIds }) =>
      skillIds.map((skillId) => ({ lv, skillIds: skillId })),
    );
  }

  /** The same, one entry a group. */
  getHeadSkinIdArr(id: number): { lv: number; skillIds: number[] }[] {
    const skin = this.getHeadSkinData(id);
    const groups = (skin.isWear && this.getHeadSkinConf()?.get(id)?.skillList) || [];
    const level = skin.level || 1;
    return groups
      .flatMap((group) => group.skills.filter((step) => step.lv === level))
      .map(({ lv, skillIds }) => ({ lv, skillIds }));
  }

  getHeadSkinDataConf(skillId: number): SkinSkillRow | undefined {
    return this.getHeadSkinSkillConf()?.get(skillId);
  }

  isActiveSkills(skillId: number): boolean {
    const type = this.getHeadSkinDataConf(skillId)?.type;
    return type !== undefined && ACTIVE_SKILLS.includes(type);
  }

  headSkinHasActive(skillIds: number[]): number {
    return skillIds.find((id) => this.isActiveSkills(id)) ?? -1;
  }

  /** Shows the helmet's damage on the head and answers the animation to play. */
  getStatus(
    headName: string,
    animation: string,
    head: Skeleton | null,
    helmetId: number,
    helmetHp: number,
  ): string {
    if (headName !== "octohead" || !helmetId) return animation;
    const { propManager } = GameManager;
    const defense = propManager.armorConf?.get(helmetId)?.defense ?? 1;
    const third = Math.max(1, Math.min(3, Math.ceil((3 * helmetHp) / defense)));
    const look = ["hit2", "hit1", "perfect"][third - 1];
    if (this.isHasSkin(head, look)) head?.setSkin(look);
    const row = propManager.getPropCfgById(helmetId);
    return row ? `${animation}_${row.res}` : animation;
  }

  isHasSkin(skeleton: Skeleton | null, name: string): boolean {
    return skeleton?.hasSkin(name) ?? false;
  }

  // Whole sets

  receiveAllHeadSkin(): void {
    this.receiveAll(HEAD, PROPTYPE.HEAD_SKIN);
  }

  receiveAllClawSkin(): void {
    this.receiveAll(CLAW, PROPTYPE.CLAW_SKIN);
  }

  private receiveAll(kind: number, type: PROPTYPE): void {
    const list: RewardEntry[] = (this.getSkinConf(kind)?.content ?? []).map(({ propId }) => {
      if (!this.read(propId, kind).isOwn) this.setSkin(propId, 0, 0, true);
      return { id: propId, type, count: 1 };
    });
    vq.ui.openUI(vq.ui.views.rewardView, undefined, null, list, true);
    vq.event.trigger(vq.event.events.RefreshSkin);
  }

  unlockAllSlot(count: number): void {
    const { clawsID } = GameManager.userManager.UserData;
    const added = Math.min(count, Math.max(0, MOST_CLAWS - clawsID.length));
    for (let i = 0; i < added; i++) clawsID.push(PLAIN_CLAW);
    vq.event.trigger(vq.event.events.refreshTentacle);
    const shown: RewardEntry = { id: PLAIN_CLAW, type: PROPTYPE.CLAWS, count: added || count };
    vq.ui.openUI(vq.ui.views.rewardView, undefined, null, [shown], true, true);
  }

  // Saves of earlier versions

  isNewSkinData(): boolean {
    const { headSkins, clawSkins } = GameManager.userManager.UserLevel;
    if (!headSkins.length && !clawSkins.length) return true;
    this.swithData();
    return false;
  }

  swithData(): void {
    const { UserLevel } = GameManager.userManager;
    const convert = (skins: Partial<SkinRecord>[]) =>
      skins.filter((skin) => skin.id).map((skin) => toTuple({ ...newSkin(0), ...skin }));
    if (UserLevel.headSkins.length) UserLevel.headSkinsArr = convert(UserLevel.headSkins);
    if (UserLevel.clawSkins.length) UserLevel.clawSkinsArr = convert(UserLevel.clawSkins);
    UserLevel.headSkins = [];
    UserLevel.clawSkins = [];
    this.save();
  }

  // Tables

  getHeadSkinConf(): Table<"skin"> {
    return GameManager.dataManager.getConf("skin");
  }

  getHeadSkinSkillConf(): Table<"skinSkill"> {
    return GameManager.dataManager.getConf("skinSkill");
  }

  /** The costumes in the order of their screen. */
  getSkinConf(kind: number): ClothesShopRow | undefined {
    return GameManager.shopManager.modelShopConf?.get(kind);
  }

  showSuperClothes(): boolean {
    const { wsconf } = GameManager.ws;
    return (
      wsconf.showHeadSkin &&
      !vq.adMgr.isWX &&
      !this.getIsOwnHeadSkin(wsconf.headSkinId) &&
      GameManager.UnLockMgr.isLockSkin()
    );
  }

  getSkinDataById(propId: number): PropRow | null {
    const skinId = GameManager.propManager.getPropCfgById(propId)?.skinId;
    return skinId ? GameManager.propManager.getPropCfgById(skinId) : null;
  }

  /** For developers: 1 when changed, 2 when fewer were held, 0 when the skin has no fragments. */
  fixDebrisCount(skinId: number, change: number, done: (result: number) => void): void {
    const { craftGuideMgr, propManager } = GameManager;
    let result = 0;
    for (const need of craftGuideMgr.CradGuideConf.get(skinId)?.needs ?? []) {
      const type = need.type === 2 && propManager.getPropCfgById(need.id ?? 0)?.type;
      if (type !== PROPTYPE.HEAD_SKIN_FRAGMENT && type !== PROPTYPE.CLAW_SKIN_FRAGMENT) continue;
      const held = this.read(skinId, this.kindOf(skinId)).debrisCount;
      result = held + change >= 0 ? 1 : 2;
      this.setSkin(skinId, 0, Math.max(change, -held));
    }
    done(result);
  }
}
