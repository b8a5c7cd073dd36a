/*
 * Fills a shelf card from a listed offer and sells that offer once. A tap runs from buyCall
 * through payInGame to buySuccess, which marks the offer as bought, records it and redraws the
 * card. The sold state lives on the offer object and not on the card, so it outlasts the card's
 * move to another offer.
 */
import { register } from "@/engine";
import type { ListedOffer } from "@/game/collections/managers/ShopManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { Rarity } from "@/ui";
import { vq } from "@/vq/scripts/vq";
import { limitPrice, recordLimitPurchase } from "./limitPurchase";
import { payInGame } from "./payInGame";
import { ShelfItem } from "./ShelfItem";

/**
 * Keyed by the type of the prop that the row's unLock points to, not by the type of the sold prop
 * itself. A type missing here gives "rare".
 */
const rarities: Partial<Record<number, Rarity>> = {
  [PROPTYPE.BLOOD]: "legend",
  [PROPTYPE.LIFE]: "legend",
  [PROPTYPE.CLAWS]: "epic",
  [PROPTYPE.PET]: "epic",
};

/** Something that stays for good: a heart, a life, a place in the weapon shop, or what may be sold there. */
export class LimitShopItem extends ShelfItem {
  static {
    register(LimitShopItem, "LimitShopItem");
  }
  curData!: ListedOffer;

  get isBuy(): boolean {
    return this.curData.isBought;
  }

  init(offer: ListedOffer): void {
    this.curData = offer;
    this.showInfo();
  }

  getPrice(): number {
    return limitPrice(this.curData);
  }

  showInfo(): void {
    const { propManager } = GameManager;
    const { propId, priceType } = this.curData;
    const row = propManager.getPropCfgById(propId);
    const unlocked = propManager.getPropCfgById(row?.unLock ?? 0);
    this.show({
      name: row?.name ?? "",
      icon: propManager.propImgPath(propId),
      rarity: rarities[unlocked?.type ?? PROPTYPE.NONE] ?? "rare",
      payBy: priceType,
      price: this.getPrice(),
      isSold: this.isBuy,
    });
  }

  protected buyCall(): void {
    // Held in a constant because init may give the card another offer before the payment ends.
    const offer = this.curData;
    if (offer.isBought) {
      vq.ui.UImodel.showToast("已售罄");
      return;
    }
    vq.adMgr.trackApp("limitShop", { click: tagOf(offer) });
    const bill = {
      ...{ payBy: offer.priceType, price: this.getPrice() },
      ...{ reason: `storeBuy_${offer.propId}`, lack: "buyProp", video: "limitShop" },
    };
    payInGame(bill, () => this.buySuccess(offer));
  }

  /** The card may show another offer when a video ends. */
  private buySuccess(offer: ListedOffer): void {
    // A second success for the same offer, such as from two payments begun before either ended,
    // must not be recorded again.
    if (offer.isBought) return;
    offer.isBought = true;
    recordLimitPurchase(offer.propId);
    vq.adMgr.trackApp("limitShop", { success: tagOf(offer) });
    // The purchase is already recorded here, so a card that is gone by now loses only its redraw.
    if (!this.isValid) return;
    this.showInfo();
    if (this.curData === offer) this.celebrate();
  }
}

const tagOf = ({ propId }: ListedOffer) => `${propId}_${GameManager.customManager.curLevelId}_`;
