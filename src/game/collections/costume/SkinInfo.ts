/*
 * Writes the price or the source of the chosen skin from a SkinPanel computed elsewhere. show
 * decides nothing about the rules: it matches costs to the ready-made cells by name and hides what
 * the panel leaves empty. The row serves only to find the tentacle, and the universal fragments'
 * toggle is read through isUsePowerful.
 */
import { Label, register, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { PropRow } from "@/game/services/rows/shopRows";
import { Component } from "@/vq/scripts/Component";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { SkinPanel } from "./skinPanel";

const ENOUGH = 0x8dff7a;
const SHORT = 0xff9a8a;

/** What the chosen skin costs, or how else it is obtained. */
export class SkinInfo extends Component {
  static {
    register(SkinInfo, "SkinInfo");
  }

  /** May universal fragments fill what is short of a skin's own? */
  get isUsePowerful(): boolean {
    return this.node.get("powerful/toggle").need(Toggle).isChecked;
  }

  show(row: PropRow | null, { costs, missing, tip }: SkinPanel): void {
    const { node } = this;
    node.get("plate").active = costs.length > 0 || tip !== "";
    node.get("lbl_tip").need(Label).string = tip;
    const list = node.get("costs");
    // Moves the costs up while the line for universal fragments is shown.
    list.y = missing > 0 ? 20 : 0;
    for (const cell of list.children) {
      // A cell's name must equal a cost's kind, or the cell stays hidden.
      const cost = costs.find(({ kind }) => kind === cell.name);
      cell.active = cost !== undefined;
      if (!cost) continue;
      const { held, need, picture } = cost;
      cell.get("num").need(Label).string = `${held}/${need}`;
      // Holding exactly the need is enough: 30/30 gets ENOUGH, 29/30 gets SHORT.
      cell.get("num").color = held < need ? SHORT : ENOUGH;
      // Costs without a picture leave the cell's icon as it is.
      if (picture) this.LoadImage(cell.get("icon"), picture);
    }
    node.get("powerful").active = missing > 0;
    node.get("powerful/num").need(Label).string = `x${missing}`;
    this.showClaw(row?.clawId);
  }

  /** The tentacle that a skin is made for. */
  private showClaw(clawId: number | undefined): void {
    // No row, no clawId or an id without an entry hides the name plate.
    const claw = clawId ? GameManager.shopManager.clawConf.get(clawId) : undefined;
    const name = this.node.get("skinName");
    name.active = claw !== undefined;
    if (!claw) return;
    const { instance } = LanguageManager;
    name.get("txt").need(Label).string = format(instance.getText("%s的皮肤"), instance.getText(claw.name));
    this.LoadImage(name.get("img"), `texture/shopProp/award_${claw.res}`);
  }
}
