import { engine } from "@/engine";
import { NO_MONEY, type RewardData, type RewardEntry } from "@/game/rewards/items/rewards";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { PetRow } from "@/game/services/rows/heroRows";
import { vq } from "@/vq/scripts/vq";

const LENT_LEVEL = 3;

type Answer = (result: number) => void;

/** The pets: which are owned, which equipped, and which go into the current run. */
export class PetManager {
  private runPets: number[] = [];

  get petConf(): Table<"pet"> {
    return GameManager.dataManager.getConf("pet");
  }

  private get equipped(): number[] {
    return GameManager.userManager.UserLevel.curEquipPet;
  }

  getPetCfg(petId: number): PetRow | undefined {
    const row = this.petConf.get(petId);
    return row?.isOpen ? row : undefined;
  }

  /** 0 when owned, -1 when not. A pet in the main slot is owned; others need a place in the bag. */
  petIsOwn(petId: number): number {
    return this.equipped[0] === petId || this.isInBag(petId) ? 0 : -1;
  }

  private isInBag(petId: number): boolean {
    return GameManager.userManager.UserData.bagData.some(([id]) => id === petId);
  }

  petIsEquip(petId: number): number {
    return this.equipped.indexOf(petId);
  }

  getPetEquipCount(): number {
    return this.equipped.filter(Boolean).length;
  }

  findPetEmptyPos(): number {
    const slots = GameManager.userManager.UserLevel.extraPetTime > 0 ? [0, 1] : [0];
    return slots.find((slot) => !this.equipped[slot]) ?? -1;
  }

  isBuyPetByGold(petId: number, answer?: Answer): number {
    return this.meets(this.petConf.get(petId)?.unlock.gold, GameManager.userManager.UserData.coin, answer);
  }

  isBuyPetByShell(petId: number, answer?: Answer): number {
    return this.meets(this.petConf.get(petId)?.unlock.shell, GameManager.userManager.UserData.shell, answer);
  }

  isBuyPetByVideo(petId: number, answer?: Answer): number {
    const watched = GameManager.userManager.getPetVideoTime(petId);
    return this.meets(this.petConf.get(petId)?.unlock.videoAd, watched, answer);
  }

  private meets(price: number | undefined, held: number, answer?: Answer): number {
    const result = !price || price <= held ? 1 : 0;
    answer?.(result);
    return result;
  }

  /** Every pet that is in no slot, last row first. */
  getAllPetExceptEquip(): PetRow[] {
    return [...this.petConf.values()].reverse().filter((row) => !this.equipped.includes(row.id));
  }

  /** The pets of the current run; without a run list, the equipped ones. */
  get curGameEquipPet(): number[] {
    return this.runPets.length ? this.runPets : this.equipped;
  }

  set curGameEquipPet(pets: number[]) {
    this.runPets = pets;
  }

  buyPet(petId: number): void {
    if (!this.isBuyPetByGold(petId)) GameManager.ErrMgr.noGoldTip();
    else if (!this.isBuyPetByShell(petId)) GameManager.ErrMgr.noShellTip("buyPet");
    else if (!this.isBuyPetByVideo(petId)) vq.ui.open(vq.ui.views.superPet, { petId });
    else {
      this.buyPetSuccess(petId);
      const shown: RewardData = {
        ...NO_MONEY,
        petId,
        confirm: () => {},
      };
      vq.ui.open(vq.ui.views.getPet, shown);
    }
  }

  private buyPetSuccess(petId: number): void {
    const { userManager, customManager } = GameManager;
    const reason = `${customManager.curLevelId}_buyPet`;
    const { gold, shell } = this.petConf.get(petId)?.unlock ?? {};
    if (gold) userManager.fixGold(-gold, "other", reason);
    if (shell) userManager.fixShell(-shell, "other", reason);
    vq.ui.UImodel.showToast("购买成功");
    for (const cell of userManager.UserWelfare.weaponShop) {
      if (cell.id !== petId) continue;
      cell.buyCount--;
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
    }
    vq.adMgr.dotSendEvent("ownPet", { [petId]: "1" });
    this.equip(petId);
  }

  /** Takes a granted pet into use. */
  getPetByBag(petId: number, _level = LENT_LEVEL): void {
    this.equip(petId);
  }

  /** The pet that gives way goes into the bag, unless it costs nothing to have it back. */
  equip(petId: number): void {
    const { userManager } = GameManager;
    const [before] = this.equipped;
    const price = this.petConf.get(before)?.unlock ?? {};
    if (before !== petId && Object.values(price).some(Boolean)) this.putInBag(before, 1);
    userManager.switchPet(petId);
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
    vq.event.trigger(vq.event.events.buyPet);
    vq.event.trigger(vq.event.events.refreshEquipPet);
  }

  buyPetPutInBag(petId: number, level = 1): void {
    if (this.putInBag(petId, level)) vq.ui.UImodel.showToast("宠物购买成功");
  }

  private putInBag(petId: number, level: number): boolean {
    if (this.isInBag(petId)) return false;
    const { userManager, propManager } = GameManager;
    const type = propManager.getPropCfgById(petId)?.type ?? PROPTYPE.PET;
    userManager.UserData.bagData.push([petId, type, 1, level]);
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    return true;
  }

  receiveAllPet(): void {
    const list: RewardEntry[] = [];
    for (const { id } of this.petConf.values()) {
      if (this.petIsOwn(id) < 0) {
        this.getPetByBag(id);
        this.putInBag(id, 1);
      }
      list.push({ id, type: PROPTYPE.PET, count: 1 });
    }
    vq.ui.open(vq.ui.views.rewardView, list, false);
  }

  /** A pet lent for one battle. */
  getTemporatyPet(): { id: number; level: number } {
    const free = this.getAllPetExceptEquip();
    return { id: free[Math.floor(engine.random() * free.length)].id, level: LENT_LEVEL };
  }

  enoughtUpBuyAllPet(): void {}

  enoughtUpBuyPetById(): void {}
}
