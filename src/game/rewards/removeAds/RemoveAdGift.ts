/*
 * Shows one pack that removes advertisements as a card. init fills in the name, the price and the
 * bonus from the gift configuration and remembers the pack's number; a tap on the button then
 * sends that number as an event on the card's node. The card does no buying itself, so somebody
 * must listen there.
 */
import { Label, register, Skeleton } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { moneyText } from "../gifts/moneyText";

/** Raised by a card's button, with the number of its pack. */
export const CLICK_BUY = "ClickBuy";

/** A pack that silences the advertisements. */
export class RemoveAdGift extends Component {
  static {
    register(RemoveAdGift, "RemoveAdGift");
  }
  curGift = 0;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_buy"), () => this.node.emit(CLICK_BUY, this.curGift));
  }

  init(id: number): void {
    this.curGift = id;
    const pack = GameManager.giftMgr.giftConf.get(id);
    if (!pack) return;
    const { node } = this;
    node.get("lbl_tip/txt").need(Label).string = pack.name;
    node.get("btn_buy/lbl_price").need(Label).string = moneyText(pack.price);
    // Only the last reward of the pack is shown as the bonus; without rewards the tag is hidden.
    const bonus = pack.rewards?.at(-1);
    const reward = node.get("reward");
    reward.active = Boolean(bonus);
    if (bonus) {
      this.LoadImage(reward.get("tag/img_shell"), GameManager.propManager.propImgPath(bonus.id));
      reward.get("tag/lbl_count").need(Label).string = `+${bonus.count}`;
    }
    // One last shout, then the plaster holds.
    const television = node.get("img_ad").need(Skeleton);
    television.setAnimation(0, "loud", false);
    television.addAnimation(0, "idle");
  }
}
