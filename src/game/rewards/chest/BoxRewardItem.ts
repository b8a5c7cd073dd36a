import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { itemPicture } from "../items/itemLook";

/** Shows one thing that a chest or a stage may bring. */
export class BoxRewardItem extends Component {
  static {
    register(BoxRewardItem, "BoxRewardItem");
  }

  refresh(_index: number, reward?: { id: number }): void {
    const item = reward && GameManager.propManager.getPropCfgById(reward.id);
    if (!item) return;
    this.LoadImage(this.node.get("icon"), itemPicture(item));
    // A thing for good, or a card that lends it.
    const badge = item.use === 1 ? "yongjiu" : (item.count ?? 0) > 0 ? "tiyan" : "";
    const sign = this.node.get("badge");
    sign.active = badge !== "";
    if (badge) this.LoadImage(sign, `texture/shopProp/${badge}`);
  }
}
