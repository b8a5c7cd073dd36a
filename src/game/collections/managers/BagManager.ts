import type { PropGrant } from "@/game/rewards/items/rewards";
import { fixCurrency } from "@/game/services/fixCurrency";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { BagEntry } from "@/game/services/records/UserData";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";

export interface BagItem {
  propId: number;
  type: PROPTYPE;
  count: number;
}

const toItem = ([propId, type, count]: BagEntry): BagItem => ({ propId, type, count });

/** What the player has without wearing it, and how a single item is received. */
export class BagManager {
  private get entries(): BagEntry[] {
    return GameManager.userManager.UserData.bagData;
  }

  private find(id: number, type: PROPTYPE): BagEntry | undefined {
    return this.entries.findLast((entry) => entry[0] === id && entry[1] === type);
  }

  getCurBagInfo(): BagItem[] {
    return this.entries.map(toItem);
  }

  getBagPropDataById(id: number, type: PROPTYPE): BagItem | null {
    const entry = this.find(id, type);
    return entry ? toItem(entry) : null;
  }

  /** Currencies go to the purse, skins to the wardrobe, the rest into the bag. */
  savePropInBag({ propId, propType, count }: PropGrant, petLevel = 1): void {
    const { skinManager, petManager, propManager } = GameManager;
    if (fixCurrency(propType, count, "other", stageTag("bag"))) return;
    const row = propManager.getPropCfgById(propId);
    switch (propType) {
      case PROPTYPE.PET:
        petManager.getPetByBag(propId, petLevel);
        petManager.buyPetPutInBag(propId, petLevel);
        break;
      case PROPTYPE.HEAD_SKIN:
      case PROPTYPE.CLAW_SKIN:
        if (row?.use === 1) skinManager.setSkin(propId, 0, 0, true);
        else if (row?.skinId) skinManager.setSkin(row.skinId, count);
        break;
      case PROPTYPE.HEAD_SKIN_FRAGMENT:
      case PROPTYPE.CLAW_SKIN_FRAGMENT:
        if (row?.skinId) skinManager.setSkin(row.skinId, 0, count);
        break;
      case PROPTYPE.CLAWS:
      case PROPTYPE.HELMET:
      case PROPTYPE.GAMEBOX:
        this.put(propId, propType, count);
        break;
    }
  }

  savePropArrInBag(grants: PropGrant[] = []): void {
    for (const grant of grants) this.savePropInBag(grant);
  }

  private put(propId: number, type: PROPTYPE, count: number): void {
    const entry = this.find(propId, type);
    if (entry) entry[2] = (entry[2] || 0) + count;
    else this.entries.push([propId, type, count]);
    this.saveBagData();
  }

  removeProp(id: number, type: PROPTYPE, count: number): void {
    const entry = this.find(id, type);
    if (!entry) return;
    entry[2] -= count;
    if (entry[2] <= 0) {
      this.entries.splice(this.entries.indexOf(entry), 1);
      vq.event.trigger(vq.event.events.REFRESH_BAG_DATA);
    }
    this.saveBagData();
  }

  clearUpBag(): void {}

  saveBagData(): void {
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }
}
