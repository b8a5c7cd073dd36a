import { Label, register, Sprite } from "@/engine";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { itemLook } from "./itemLook";
import type { RewardEntry } from "./rewards";

/** The cell for one reward in a list. */
export class RewardItem extends Component {
  static {
    register(RewardItem, "RewardItem");
  }

  init(entry: RewardEntry | null | undefined): void {
    if (!entry) return;
    const { icon, label, rarity } = itemLook(entry);
    this.node.get("bg").need(Sprite).picture = kit(`card-${rarity}`);
    this.node.get("num").need(Label).string = label;
    this.LoadImage(this.node.get("icon"), icon);
  }
}
