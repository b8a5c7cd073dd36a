import { itemLook } from "@/game/rewards/items/itemLook";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";

/** Chests by their kind: 0 wood, 1 iron, 2 crystal. */
const BOXES = [
  { id: 50000001, name: "wood" },
  { id: 50000002, name: "iron" },
  { id: 50000003, name: "crystal" },
];

const PRICE_ICONS: Record<number, string> = {
  1: "texture/shopProp/award_icon_shell",
  2: "texture/shopProp/award_img_gold",
  3: "texture/commonUI/img_video",
};

/** The item catalogue. */
export class PropManager {
  get propConf(): Table<"prop"> {
    return GameManager.dataManager.getConf("prop");
  }

  get dropConf(): Table<"drop"> {
    return GameManager.dataManager.getConf("drop");
  }

  get armorConf(): Table<"armor"> {
    return GameManager.dataManager.getConf("armor");
  }

  getPropCfgById(id: number): PropRow | null {
    return this.propConf.get(id) ?? null;
  }

  /** The first item of a type: the row of shells, gold or stamina. */
  getPropCfg(type: PROPTYPE): PropRow | null {
    return this.getAllPropData().find((row) => row.type === type) ?? null;
  }

  getAllPropData(): PropRow[] {
    return [...this.propConf.values()];
  }

  getPropInfoByTypeAndID(id: number, type: PROPTYPE): PropRow | null {
    return this.getAllPropData().find((row) => row.id === id && row.type === type) ?? null;
  }

  getFragmentCfg(skinId: number): PropRow | null {
    return this.getAllPropData().find((row) => row.skinId === skinId) ?? null;
  }

  getTryOutId(skinId: number): number {
    return this.getAllPropData().findLast((row) => row.skinId === skinId)?.id ?? -1;
  }

  propImgPath(id: number): string {
    const row = this.getPropCfgById(id);
    return row ? `texture/shopProp/award_${row.res}` : "";
  }

  debrisImgPath(id: number, flat = false): string {
    const row = this.getPropCfgById(id);
    return row ? `texture/shopProp/debris${flat ? "_" : "/"}${row.res}` : "";
  }

  /** The sign of a currency: 1 shells, 2 gold, 3 a video. */
  getPropTypeImg(buyType: number): string {
    return PRICE_ICONS[buyType] ?? "";
  }

  getBoxIndex(id: number): number {
    return BOXES.findIndex((box) => box.id === id);
  }

  getBoxName(id: number): string {
    return BOXES.find((box) => box.id === id)?.name ?? "";
  }

  /** 1 for what belongs to head skins, 2 to tentacle skins, else 0. */
  getMCStatus(id: number): number {
    switch (this.getPropCfgById(id)?.type) {
      case PROPTYPE.HEAD_SKIN:
      case PROPTYPE.HEAD_SKIN_FRAGMENT:
        return 1;
      case PROPTYPE.CLAW_SKIN:
      case PROPTYPE.CLAW_SKIN_FRAGMENT:
        return 2;
      default:
        return 0;
    }
  }

  /** How a reward is shown: its icon and label. */
  getPropPath(entry: RewardEntry): { path: string; str: string } {
    const { icon, label } = itemLook(entry, "+");
    return { path: icon, str: label };
  }

  getClothSkePath(): void {}
}
