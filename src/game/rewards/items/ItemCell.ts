import { Label, register, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { itemLook } from "./itemLook";
import type { RewardEntry } from "./rewards";

/** A cell with its text below: "item_bg", "icon" and "lbl_count", which says what it is or how many. */
export class ItemCell extends Component {
  static {
    register(ItemCell, "ItemCell");
  }

  init(entry: RewardEntry): void {
    const { icon, label, rarity } = itemLook(entry);
    this.node.get("item_bg").need(Sprite).picture = kit(`card-${rarity}`);
    this.LoadImage(this.node.get("icon"), icon);
    this.node.get("lbl_count").need(Label).string = this.labelOf(entry, label);
  }

  /** Universal shards look much like those of a skin, so they are named too. */
  protected labelOf({ type }: RewardEntry, label: string): string {
    const name = type === PROPTYPE.WANNENG_FRAGMENT && GameManager.propManager.getPropCfg(type)?.name;
    return name ? joined(LanguageManager.instance.getText(name), label) : label;
  }
}
