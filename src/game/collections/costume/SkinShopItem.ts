/*
 * Shows one store skin on a shelf card and sells it. init keeps the item and draws it through the
 * inherited show, buyCall hands a bill to payInGame, and grant gives the skin and redraws the
 * card. The item can be replaced in between, so the sale carries its own id.
 */
import { register } from "@/engine";
import { payInGame } from "@/game/rewards/store/payInGame";
import { ShelfItem } from "@/game/rewards/store/ShelfItem";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { SkinStoreRow } from "@/game/services/rows/shopRows";
import { vq } from "@/vq/scripts/vq";

type Item = SkinStoreRow["shopData"][number];

const KINDS: Partial<Record<number, string>> = {
  [PROPTYPE.HEAD_SKIN]: "headSkin_",
  [PROPTYPE.CLAW_SKIN]: "clawSkin_",
};

/** A skin in the store. */
export class SkinShopItem extends ShelfItem {
  static {
    register(SkinShopItem, "SkinShopItem");
  }
  private item!: Item;

  /**
   * Needs both a positive prop status and an owned skin; a trial alone does not count as bought.
   */
  get isBuy(): boolean {
    return (
      GameManager.propManager.getMCStatus(this.item.id) > 0 &&
      GameManager.skinManager.getSkin(this.item.id).isOwn
    );
  }

  private get type(): PROPTYPE {
    // An id without an entry becomes NONE, which draws an epic card and adds no kind to the bill's
    // reason.
    return GameManager.propManager.getPropCfgById(this.item.id)?.type ?? PROPTYPE.NONE;
  }

  init(item: Item): void {
    this.item = item;
    const { id, name, buyType, price } = item;
    this.show({
      name,
      icon: GameManager.propManager.propImgPath(id),
      rarity: this.type === PROPTYPE.HEAD_SKIN ? "legend" : "epic",
      payBy: buyType,
      price,
      isSold: this.isBuy,
    });
  }

  protected buyCall(): void {
    const { id, buyType, price } = this.item;
    if (this.isBuy) {
      vq.ui.UImodel.showToast("已拥有");
      return;
    }
    vq.adMgr.trackApp("skinShop", { click: `${id}_${GameManager.customManager.curLevelId}_` });
    const bill = {
      ...{ payBy: buyType, price },
      ...{ reason: `storeBuy_${KINDS[this.type] ?? ""}${id}`, lack: "buySkin", video: "skinShop" },
    };
    payInGame(bill, () => this.grant(id));
  }

  /** The card may show another skin when a video ends. */
  private grant(id: number): void {
    // Comes before the validity check, so the skin is granted even if the card is gone by then.
    GameManager.skinManager.setSkin(id, 0, 0, true);
    if (!this.isValid) return;
    this.init(this.item);
    if (this.item.id === id) this.celebrate();
  }
}
