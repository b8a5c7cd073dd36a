import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { CraftGuideRow } from "@/game/services/rows/heroRows";
import type { PropRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";

const BY_VIDEO = 1;
const COST = 2;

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
    return need.type === COST ? GameManager.propManager.getPropCfgById(need.id ?? 0)?.type : undefined;
  }

  private ownDebris(skinId: number): number {
    const { propManager, skinManager } = GameManager;
    if (propManager.getMCStatus(skinId) === 2) return skinManager.getClawSkinDebris(skinId);
    return skinManager.getHeadSkinDebris(skinId);
  }

  private isOwn(skinId: number): boolean {
    const { propManager, skinManager } = GameManager;
    if (propManager.getMCStatus(skinId) === 2) return skinManager.getIsOwnClawSkin(skinId);
    return skinManager.getIsOwnHeadSkin(skinId);
  }

  CraftGuideNeed(skinId: number): CraftNeed {
    const result: CraftNeed = { needGold: 0, needShell: 0, needDebris: 0, curHasDebris: 0 };
    for (const need of this.needs(skinId)) {
      const count = need.count ?? 0;
      const type = this.typeOf(need);
      if (type === PROPTYPE.GOLD) result.needGold = count;
      else if (type === PROPTYPE.SHELL) result.needShell = count;
      else if (isFragment(type)) {
        result.needDebris = count;
        result.curHasDebris = this.ownDebris(skinId);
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

  /** The skin's own fragments; screens read the first entry. */
  getCraftGuideDebris(skinId: number): { id: number | undefined; count: number }[] {
    return this.needs(skinId)
      .filter((need) => need.type !== COST || isFragment(this.typeOf(need)))
      .map((need) => ({ id: need.id, count: need.type === COST ? this.ownDebris(skinId) : 0 }));
  }

  /** Page 0 shows all skins, 1 head skins, 2 tentacle skins. */
  isCheckSkin(row: PropRow, page: number): boolean {
    if (row.type === PROPTYPE.HEAD_SKIN) return page === 0 || page === 1;
    return row.type === PROPTYPE.CLAW_SKIN && (page === 0 || page === 2);
  }

  /** Does this skin deserve a red dot? */
  isPropFullDebris(row: PropRow, page = 0): boolean {
    if (!this.isCheckSkin(row, page) || row.use !== 1) return false;
    if (!this.isOwn(row.id)) return this.hasFragmentsFor(row.id);
    return row.type === PROPTYPE.HEAD_SKIN && this.checkUpgradeSkin(row.id);
  }

  private hasFragmentsFor(skinId: number): boolean {
    const { needDebris, curHasDebris } = this.CraftGuideNeed(skinId);
    return needDebris > 0 && curHasDebris + GameManager.userManager.UserData.debris >= needDebris;
  }

  checkUpgradeSkin(skinId: number): boolean {
    const { skinManager, userManager } = GameManager;
    const { coin, shell, debris } = userManager.UserData;
    const { level } = skinManager.getHeadSkinData(skinId);
    const cost = skinManager.getHeadSkinConf().get(skinId)?.comsume[level - 1];
    if (!cost?.debris) return false;
    const own = this.getCraftGuideDebris(skinId)[0]?.count ?? 0;
    return own + debris >= cost.debris && coin >= (cost.gold ?? 0) && shell >= (cost.shell ?? 0);
  }

  checkCompoundClaw(skinId: number): boolean {
    return !this.isOwn(skinId) && this.hasFragmentsFor(skinId);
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
    return this.needs(skinId).some((need) => need.type === BY_VIDEO);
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
