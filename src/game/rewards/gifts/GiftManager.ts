import { isWithin } from "@/game/events/eventWindow";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { GiftBuyRecord } from "@/game/services/records/UserWelfare";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";
import type { WsConf } from "@/vq/scripts/wsconf";

const OFFERED_SKIN = 10044;

/** Which gift packs are on offer and how often they were bought. */
export class GiftManager {
  /** The pack chosen on the gift screen, and its place among those to choose from. */
  giftId = 0;
  curGiftIndex = 0;
  private lastShown: GiftRow | null = null;

  get giftConf(): Table<"giftsConfig"> {
    return GameManager.dataManager.getConf("giftsConfig");
  }

  getGiftState(id: number): WsConf["giftState"][number] | null {
    return GameManager.ws.wsconf.giftState.find((state) => state.id === id) ?? null;
  }

  /** The pack, when it is on offer; for an unknown id the one shown last. */
  getGiftConf(id: number): GiftRow | null {
    const row = this.giftConf.get(id);
    if (!row) return this.lastShown;
    if (!this.isOnOffer(id)) return null;
    this.lastShown = row;
    return row;
  }

  getGift(): GiftRow[] {
    return [...this.giftConf.values()].filter((row) => this.isOnOffer(row.id));
  }

  isOnOffer(id: number): boolean {
    const state = this.getGiftState(id);
    if (!state || state.isShop) return true;
    return state.isShow && isWithin([state.openTime, state.endTime]);
  }

  /** Are gift packs offered at all? Where money buys nothing, only one that costs nothing is. */
  canShowGift(id?: number): boolean {
    const { ws, shopManager } = GameManager;
    const isFree = id !== undefined && this.giftConf.get(id)?.price === 0;
    return ws.wsconf.isShowGift && (shopManager.canBuy || isFree);
  }

  /** Could the player have this pack now? */
  isForSale(id: number): boolean {
    return this.canShowGift(id) && this.isOnOffer(id) && !this.isBuyLimitGift(id);
  }

  getGiftData(id: number): GiftBuyRecord {
    const bought = GameManager.userManager.UserWelfare.giftBuyList.find((gift) => gift.id === id);
    return bought ?? { id, buyTime: 0, isBuy: false, buyCount: 0 };
  }

  /** Purchases left; means nothing for packs without a limit. */
  buygiftCount(id: number): number {
    return (this.giftConf.get(id)?.count ?? 0) - this.getGiftData(id).buyCount;
  }

  /** Sold out. */
  isBuyLimitGift(id: number): boolean {
    return this.giftConf.get(id)?.count !== -1 && this.buygiftCount(id) <= 0;
  }

  /** Counts a purchase; the buyer grants the rewards. */
  buyGift(id: number): void {
    const { userManager } = GameManager;
    const gift = this.getGiftData(id);
    if (!gift.buyCount) {
      gift.buyTime = userManager.getServerTime();
      userManager.UserWelfare.giftBuyList.push(gift);
    }
    gift.buyCount++;
    gift.isBuy = false;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
    vq.event.trigger(vq.event.events.CHANGE_GIFT_STATE);
    vq.event.trigger(vq.event.events.REFRESH_BAG_DATA);
  }

  /** Does the pack shown last hold the featured head skin? */
  hasSkin(id: number): boolean {
    if (!this.canShowGift() && !this.isBuyLimitGift(id)) return false;
    const pack = this.lastShown ?? this.getGiftConf(id);
    const skins = pack?.rewards?.filter((reward) => reward.type === PROPTYPE.HEAD_SKIN);
    return skins?.some((reward) => reward.id === OFFERED_SKIN) ?? false;
  }
}
