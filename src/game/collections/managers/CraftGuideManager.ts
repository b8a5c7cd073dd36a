import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE, SkinNeed } from "@/game/services/gameData";
import type { CraftGuideRow } from "@/game/services/rows/heroRows";
import type { PropRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";

export interface CraftNeed {
  needGold: number;
  needShell: number;
  needDebris: number;
  curHasDebris: number;
}

type Need = CraftGuideRow["needs"][number];

/** Makes skins out of fragments. Universal fragments fill what is short of a skin's own. */
export class CraftGuideManager {
  get CradGuideConf(): Table<"CradtGuidesConfig"> {
    return GameManager.dataManager.getConf("CradtGuidesConfig");
  }

  private needs(skinId: number): Need[] {
    return this.CradGuideConf.get(skinId)?.needs ?? [];
  }

  private typeOf(need: Need): PROPTYPE | undefined {
    return need.type === SkinNeed.COST
      ? GameManager.propManager.getPropCfgById(need.id ?? 0)?.type
      : undefined;
  }

  CraftGuideNeed(skinId: number): CraftNeed {
    const { debrisCount } = GameManager.skinManager.getSkin(skinId);
    const result: CraftNeed = { needGold: 0, needShell: 0, needDebris: 0, curHasDebris: 0 };
    for (const need of this.needs(skinId)) {
      const count = need.count ?? 0;
      const type = this.typeOf(need);
      if (type === PROPTYPE.GOLD) result.needGold = count;
      else if (type === PROPTYPE.SHELL) result.needShell = count;
      else if (isFragment(type)) {
        result.needDebris = count;
        result.curHasDebris = debrisCount;
      }
    }
    return result;
  }

  /** 1 when it can be crafted, else what is short: -3 fragments, -1 gold, -2 shells. */
  isCanCraftGuide(skinId: number, useUniversal = false): number {
    const { coin, shell, debris } = GameManager.userManager.UserData;
    const need = this.CraftGuideNeed(skinId);
    if (need.curHasDebris + (useUniversal ? debris : 0) < need.needDebris) return -3;
    if (coin < need.needGold) return -1;
    return shell < need.needShell ? -2 : 1;
  }

  CraftGuideProp(skinId: number, useUniversal = false): void {
    if (this.isCanCraftGuide(skinId, useUniversal) !== 1) return;
    const { userManager, skinManager, customManager } = GameManager;
    const need = this.CraftGuideNeed(skinId);
    const level = customManager.curLevelId;
    const reason = `${level}_craftGuide`;
    userManager.fixGold(-need.needGold, "other", reason);
    if (need.needDebris) {
      const own = Math.min(need.curHasDebris, need.needDebris);
      skinManager.setSkin(skinId, 0, -own);
      userManager.fixDebris(own - need.needDebris);
      vq.adMgr.trackApp("powerFulCraft", { count: `${level}__${skinId}` });
    }
    userManager.fixShell(-need.needShell, "other", reason);
    skinManager.setSkin(skinId, 0, 0, true);
  }

  /** An entry for each need that isn't money; only fragments can be held. */
  getCraftGuideDebris(skinId: number): { id: number | undefined; count: number }[] {
    const { debrisCount } = GameManager.skinManager.getSkin(skinId);
    return this.needs(skinId)
      .filter((need) => need.type !== SkinNeed.COST || isFragment(this.typeOf(need)))
      .map((need) => ({ id: need.id, count: need.type === SkinNeed.COST ? debrisCount : 0 }));
  }

  /** Page 0 shows all skins, 1 head skins, 2 tentacle skins. */
  isCheckSkin(row: PropRow, page: number): boolean {
    if (row.type === PROPTYPE.HEAD_SKIN) return page === 0 || page === 1;
    return row.type === PROPTYPE.CLAW_SKIN && (page === 0 || page === 2);
  }

  /** Does this skin deserve a red dot? */
  isPropFullDebris(row: PropRow, page = 0): boolean {
    if (!this.isCheckSkin(row, page) || row.use !== 1) return false;
    if (!GameManager.skinManager.getSkin(row.id).isOwn) return this.hasFragmentsFor(row.id);
    return row.type === PROPTYPE.HEAD_SKIN && this.checkUpgradeSkin(row.id);
  }

  private hasFragmentsFor(skinId: number): boolean {
    const { needDebris, curHasDebris } = this.CraftGuideNeed(skinId);
    return needDebris > 0 && curHasDebris + GameManager.userManager.UserData.debris >= needDebris;
  }

  checkUpgradeSkin(skinId: number): boolean {
    const { skinManager, userManager } = GameManager;
    const { coin, shell, debris } = userManager.UserData;
    const cost = skinManager.nextLevelPrice(skinId);
    if (!cost?.debris) return false;
    return (
      skinManager.getSkin(skinId).debrisCount + debris >= cost.debris &&
      coin >= (cost.gold ?? 0) &&
      shell >= (cost.shell ?? 0)
    );
  }

  checkCompoundClaw(skinId: number): boolean {
    return !GameManager.skinManager.getSkin(skinId).isOwn && this.hasFragmentsFor(skinId);
  }

  checkAllHeadSkin(): boolean {
    return this.anyOfPage(1) || GameManager.RedPointMgr.checkSkin();
  }

  checkAllClawSkin(): boolean {
    return this.anyOfPage(2);
  }

  private anyOfPage(page: number): boolean {
    const { skinManager, propManager } = GameManager;
    return (skinManager.getSkinConf(page)?.content ?? []).some(({ propId }) => {
      const row = propManager.getPropCfgById(propId);
      return row !== null && this.isPropFullDebris(row, page);
    });
  }

  checkModelRedPoint(): boolean {
    return this.checkAllHeadSkin() || this.checkAllClawSkin();
  }

  checkAllSkinEnoughtCompound(page = 0): boolean {
    const rows = GameManager.propManager.getAllPropData();
    return (
      rows.some((row) => this.isPropFullDebris(row, page)) ||
      (page !== 2 && GameManager.RedPointMgr.checkSkin())
    );
  }

  checkAllSkinHasGetByAd(page = 0): boolean {
    const rows = GameManager.propManager.getAllPropData();
    return rows.some((row) => this.isCheckSkin(row, page) && this.checkSkinToAd(row.id));
  }

  checkSkinToAd(skinId: number): boolean {
    return this.needs(skinId).some((need) => need.type === SkinNeed.VIDEOS);
  }

  /** A head skin waits in the wardrobe while none is worn. */
  checkSkinWare(): boolean {
    const { skinManager } = GameManager;
    if (skinManager.getCurWearHeadSkin() !== -1) return false;
    return (skinManager.getSkinConf(1)?.content ?? []).some(({ propId }) =>
      skinManager.getIsOwnHeadSkin(propId),
    );
  }
}

const isFragment = (type: PROPTYPE | undefined) =>
  type === PROPTYPE.HEAD_SKIN_FRAGMENT || type === PROPTYPE.CLAW_SKIN_FRAGMENT;
