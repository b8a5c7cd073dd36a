/*
 * Fills a store cell with a pack's name, picture, rewards, price and purchases left, and starts
 * the purchase. `init` draws everything from the pack it is given and may run again on the same
 * cell, as it does after a purchase to show the new count.
 */
import { Label, Layout, register, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { itemLook } from "../items/itemLook";
import { RewardItem } from "../items/RewardItem";
import { buyPack, storeCounter } from "./buyPack";
import { moneyText } from "./moneyText";

/** For all rewards together. */
const ROOM = 374;

/** A gift pack on the store's page. */
export class ShopGiftItem extends Component {
  static {
    register(ShopGiftItem, "ShopGiftItem");
  }
  private pack!: GiftRow;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_buy"), this.buy);
  }

  init(pack: GiftRow): void {
    // The tap handler is added once, in `onAwake`, and reads this field, so it buys the pack shown
    // last.
    this.pack = pack;
    const { node } = this;
    const { giftMgr, resManager } = GameManager;
    const isSoldOut = giftMgr.isBuyLimitGift(pack.id);
    node.get("soldOut").active = isSoldOut;
    node.get("btn_buy").active = !isSoldOut;
    node.get("btn_buy/txt").need(Label).string = moneyText(pack.price);
    node.get("lbl_name").need(Label).string = pack.name;
    this.LoadImage(node.get("img_icon"), `texture/gift/icon_${pack.id}`);
    const best = pack.rewards?.[0];
    node.get("tile").need(Sprite).picture = kit(`tile-${best ? itemLook(best).rarity : "rare"}`);
    const row = node.get("rewards");
    const pool = resManager.uiPool.getPool("shopGiftReward")!;
    fillList(row, pool, pack.rewards ?? [], (cell, entry) => cell.need(RewardItem).initTiny(entry));
    // Must precede the next line, which needs the row's width with the new rewards in it.
    row.need(Layout).update();
    // Shrinks a row that is too wide but never enlarges one: 440 wide gives 374 / 440 = 0.85,
    // while 200 wide stays at 1.
    row.scale = Math.min(1, ROOM / row.width);
    // A count of -1 means no limit; subtracting purchases from it would give a negative number.
    const left = pack.count === -1 ? "∞" : giftMgr.buygiftCount(pack.id);
    const text = LanguageManager.instance.getText("剩下次数：%s");
    node.get("lbl_left").need(Label).string = format(text, left);
  }

  private buy(): void {
    // The callback runs after the purchase is counted, so redrawing shows the lower number or the
    // sold out sign.
    buyPack(this.pack, storeCounter, () => {
      // The cell may show another pack by now.
      if (this.isValid) this.init(this.pack);
    });
  }
}
