import type { Skeleton } from "@/engine";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { ACTIVE_SKILLS, MOST_CLAWS, PLAIN_CLAW, PROPTYPE, SkinNeed } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { SkinRecord } from "@/game/services/records/UserLevel";
import type { HeadSkinRow, SkinSkillRow } from "@/game/services/rows/heroRows";
import type { ClothesShopRow, PropRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";
import { CLAW, HEAD, SkinRecords } from "./SkinRecords";
import { newSkin, toTuple } from "./skinTuples";

/** The costumes: head skins with their skills, and skins of single tentacles. */
export class SkinManager extends SkinRecords {
  // Levels

  /** What the next level of an owned head skin costs; undefined at the highest one. */
  nextLevelPrice(id: number): HeadSkinRow["comsume"][number] | undefined {
    const { level, isOwn } = this.getHeadSkinData(id);
    return isOwn ? this.getHeadSkinConf().get(id)?.comsume[level - 1] : undefined;
  }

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
    const steps = this.getHeadSkinConf().get(id)?.comsume.length ?? 0;
    if (skin.level > steps) return -3;
    skin.level = Math.min(next(skin.level), steps + 1);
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
    const groups = (skin.isWear && this.getHeadSkinConf().get(id)?.skillList) || [];
    const level = skin.level || 1;
    return groups
      .flatMap((group) => group.skills.filter((step) => step.lv === level))
      .map(({ lv, skillIds }) => ({ lv, skillIds }));
  }

  getHeadSkinDataConf(skillId: number): SkinSkillRow | undefined {
    return this.getHeadSkinSkillConf().get(skillId);
  }

  isActiveSkills(skillId: number): boolean {
    const type = this.getHeadSkinDataConf(skillId)?.type;
    return ACTIVE_SKILLS.some((active) => active === type);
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
    if (headName !== "octohead") return animation;
    const { propManager } = GameManager;
    const defense = propManager.armorConf.get(helmetId)?.defense ?? 1;
    // Without a helmet there is nothing to break.
    const left = helmetId ? helmetHp / defense : 1;
    const look = left > 2 / 3 ? "perfect" : left > 1 / 3 ? "hit1" : "hit2";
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
    vq.ui.open(vq.ui.views.rewardView, list, true);
    vq.event.trigger(vq.event.events.RefreshSkin);
  }

  unlockAllSlot(count: number): void {
    const { userManager } = GameManager;
    const { clawsID } = userManager.UserData;
    const added = Math.min(count, Math.max(0, MOST_CLAWS - clawsID.length));
    for (let i = 0; i < added; i++) clawsID.push(PLAIN_CLAW);
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    vq.event.trigger(vq.event.events.refreshTentacle);
    const shown: RewardEntry = { id: PLAIN_CLAW, type: PROPTYPE.CLAWS, count: added || count };
    vq.ui.open(vq.ui.views.rewardView, [shown], true, true);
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
    return GameManager.shopManager.modelShopConf.get(kind);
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
      const type = need.type === SkinNeed.COST && propManager.getPropCfgById(need.id ?? 0)?.type;
      if (type !== PROPTYPE.HEAD_SKIN_FRAGMENT && type !== PROPTYPE.CLAW_SKIN_FRAGMENT) continue;
      const held = this.read(skinId, this.kindOf(skinId)).debrisCount;
      result = held + change >= 0 ? 1 : 2;
      this.setSkin(skinId, 0, Math.max(change, -held));
    }
    done(result);
  }
}
