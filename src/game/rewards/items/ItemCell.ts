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
    // Universal shards look much like those of a skin.
    const name =
      entry.type === PROPTYPE.WANNENG_FRAGMENT && GameManager.propManager.getPropCfg(entry.type)?.name;
    this.node.get("lbl_count").need(Label).string = name
      ? joined(LanguageManager.instance.getText(name), label)
      : label;
  }
}
