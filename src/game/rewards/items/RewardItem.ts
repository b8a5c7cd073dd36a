import { Label, register, Sprite } from "@/engine";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { type ItemLook, itemLook } from "./itemLook";
import type { RewardEntry } from "./rewards";

/** The card of one reward. Large ones tell the name of money on a ribbon "name". */
export class RewardItem extends Component {
  static {
    register(RewardItem, "RewardItem");
  }

  init(entry: RewardEntry | null | undefined): void {
    if (entry) this.show(itemLook(entry));
  }

  /** In a small row, whose ribbons nobody could read; long names take three lines. */
  initSmall(entry: RewardEntry): void {
    this.node.get("num").height = 100;
    this.show({ ...itemLook(entry), title: "" });
  }

  /** In a tiny one, which has room for a number only. */
  initTiny(entry: RewardEntry): void {
    const look = itemLook(entry);
    this.show({ ...look, label: look.number ?? "" });
  }

  show({ icon, label, rarity, title = "" }: ItemLook): void {
    const { node } = this;
    node.get("bg").need(Sprite).picture = kit(`card-${rarity}`);
    node.get("num").need(Label).string = label;
    this.LoadImage(node.get("icon"), icon);
    const ribbon = node.find("name");
    if (!ribbon) return;
    ribbon.active = title !== "";
    // Names may need several lines below the picture.
    node.get("icon").y = title ? 12 : 30;
    ribbon.need(Sprite).picture = kit(`ribbon-${rarity === "legend" ? "gold" : "blue"}`);
    ribbon.get("txt").need(Label).string = title;
  }
}
