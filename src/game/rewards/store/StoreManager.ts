import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { StoreBuyRecord } from "@/game/services/records/UserWelfare";
import type { ChargeShopRow, GiftRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";
import type { RewardEntry } from "../items/rewards";
import { MONEY, VIDEO } from "./buyTypes";

/** A gift pack or a row of the store. */
export type SoldGoods = { type: 1; data: GiftRow } | { type: 2; data: ChargeShopRow };

/** Purchases of the store's gold and shell rows. */
export class StoreManager {
  get storeConf(): Table<"ChargeShopsConfig"> {
    return GameManager.dataManager.getConf("ChargeShopsConfig");
  }

  private get rows(): ChargeShopRow[] {
    return [...this.storeConf.values()];
  }

  /** 1 gold in table order, 2 shells by their own order. */
  getStoreConf(type: number): ChargeShopRow[] {
    const rows = this.getConf(type);
    return type === 2 ? rows.sort((a, b) => (a.order ?? 0) - (b.order ?? 0)) : rows;
  }

  /** The rows of these types that can be had here, those for a video first. */
  getOffers(...types: number[]): ChargeShopRow[] {
    const { canBuy } = GameManager.shopManager;
    const rows = types.flatMap((type) => this.getStoreConf(type));
    const isFree = (row: ChargeShopRow) => Number(row.buyType === VIDEO);
    return rows.filter((row) => canBuy || row.buyType !== MONEY).sort((a, b) => isFree(b) - isFree(a));
  }

  getConf(type: number): ChargeShopRow[] {
    return this.rows.filter((row) => row.type === type);
  }

  /** How many rows may be taken for a video each day. */
  get maxVideoTimes(): number {
    return this.rows.filter((row) => row.buyType === VIDEO).reduce((sum, row) => sum + row.price, 0);
  }

  hasVideoTimes(): boolean {
    const taken = GameManager.userManager.UserDaily.videoBuyInfo.reduce((sum, buy) => sum + buy.times, 0);
    return taken < this.maxVideoTimes;
  }

  buyTimes(type: number, id: number): number {
    return find(GameManager.userManager.UserWelfare.storeBuyInfo, type, id)?.times ?? 0;
  }

  videoBuyTimes(type: number, id: number): number {
    return find(GameManager.userManager.UserDaily.videoBuyInfo, type, id)?.times ?? 0;
  }

  /** Counts one purchase, paid with a video (1) or with money (2). */
  changeBuyState(type: number, id: number, buyType: number): void {
    const { userManager } = GameManager;
    const { events } = vq.event;
    if (buyType === VIDEO) {
      const isFirst = count(userManager.UserDaily.videoBuyInfo, type, id, buyType);
      if (isFirst) vq.event.trigger(events.REFRESH_REDPOINT);
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
      vq.event.trigger(events.STORE_VIDEO_SUCCESS);
    } else if (buyType === MONEY) {
      count(userManager.UserWelfare.storeBuyInfo, type, id, buyType);
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
      vq.event.trigger(events.STORE_BUY_SUCCESS);
    }
  }

  /** The player has paid with money at least once. */
  isBuy(): boolean {
    const { storeBuyInfo, giftBuyList } = GameManager.userManager.UserWelfare;
    return storeBuyInfo.length > 0 || giftBuyList.length > 0;
  }

  /** False for players with unlimited lives. */
  CleanLife(): boolean {
    const unlimited = GameManager.userManager.UserData.isReceiveFreeLife;
    return !(this.isBuy() && GameManager.ws.wsconf.cleanLife && unlimited);
  }

  isShowStore(): boolean {
    return GameManager.ws.wsconf.isShowStore;
  }

  /** What a paid order of this name brings. */
  getRewardByName(name: string): RewardEntry[] {
    const gift = this.getGiftDataByName(name)?.data.rewards;
    return gift ?? this.rows.filter((row) => row.name === name).map((row) => row.reward);
  }

  getGiftDataByName(name: string): { type: 1; data: GiftRow } | null {
    const data = [...GameManager.giftMgr.giftConf.values()].find((row) => row.name === name);
    return data ? { type: 1, data } : null;
  }

  getStoreDataByName(name: string): { type: 2; data: ChargeShopRow } | null {
    const data = this.rows.findLast((row) => row.name === name);
    return data ? { type: 2, data } : null;
  }

  getSGDataByName(name: string): SoldGoods | null {
    return this.getGiftDataByName(name) ?? this.getStoreDataByName(name);
  }

  /** By the number under which it is paid; packs and rows share none. */
  getSGDataById(id: number): SoldGoods | null {
    const pack = GameManager.giftMgr.giftConf.get(id);
    const row = this.storeConf.get(id);
    return pack ? { type: 1, data: pack } : row ? { type: 2, data: row } : null;
  }
}

const find = (list: StoreBuyRecord[], type: number, id: number) =>
  list.find((buy) => buy.type === type && buy.id === id);

/** True for the first purchase. */
function count(list: StoreBuyRecord[], type: number, id: number, buyType: number): boolean {
  const known = find(list, type, id);
  if (known) known.times++;
  else list.push({ id, type, times: 1, buyType });
  return !known;
}
