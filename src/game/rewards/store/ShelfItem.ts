/*
 * Draws a store card and connects its button, while the subclass decides what a tap does. The
 * subclass passes its goods to `show` on every change and calls `celebrate` after a sale. That
 * ends with an event from the card's node, which StoreView answers by flying a copy of the icon.
 */
import { Label, NodeEvent, Sprite, tween } from "@/engine";
import { PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { kit, type Rarity } from "@/ui";
import { Component } from "@/vq/scripts/Component";

interface Goods {
  name: string;
  /** A path in "res". */
  icon: string;
  rarity: Rarity;
  payBy: PayBy;
  price: number;
  isSold: boolean;
}

const BOUGHT = 22;
/** Travels up from a card whose goods were just bought. */
export const GOODS_BOUGHT = "goods-bought";

/** A card on a shelf of the store. */
export abstract class ShelfItem extends Component {
  protected override onAwake(): void {
    this.onClick(this.node.get("buyBtn"), this.buyCall);
  }

  protected abstract buyCall(): void;

  protected show({ name, icon, rarity, payBy, price, isSold }: Goods): void {
    const { node } = this;
    node.get("lbl_propName").need(Label).string = name;
    node.get("tile").need(Sprite).picture = kit(`tile-${rarity}`);
    this.LoadImage(node.get("img_icon"), icon);
    const face = node.get("buyBtn/Background");
    face.need(Sprite).picture = kit(`btn-${isSold ? "grey" : "yellow"}-s-normal`);
    // Sold goods get the shade and the sold-out sign together, and lose their price below.
    face.get("isSoldOut").active = node.get("shade").active = isSold;
    const tag = face.get("priceShow");
    tag.active = !isSold;
    this.LoadImage(tag.get("img_type"), GameManager.propManager.getPropTypeImg(payBy));
    // A video has no number to pay, so only the picture of the payment type remains.
    tag.get("lbl_price").active = payBy !== PayBy.VIDEO;
    tag.get("lbl_price").need(Label).string = String(price);
  }

  protected celebrate(): void {
    const icon = this.node.get("img_icon");
    // The tween of an earlier purchase may still be running and would fight over the scale.
    icon.stopActions();
    tween(icon).set({ scale: 1.4 }).to(0.4, { scale: 1 }, "backOut").start();
    GameManager.AudioMgr.playEffect(BOUGHT, false);
    this.node.dispatch(new NodeEvent(GOODS_BOUGHT));
  }
}
