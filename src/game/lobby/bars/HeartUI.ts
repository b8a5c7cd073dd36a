/*
 * Shows the player's hp in a currency bar that leads nowhere: watch gets no tap handler, and a
 * touch brings up a hint on where hearts come from.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

/** The hearts that go into the next battle. */
export class HeartUI extends CurrencyBar {
  static {
    register(HeartUI, "HeartUI");
  }
  readonly kind = PROPTYPE.BLOOD;

  protected get value(): number {
    return GameManager.userManager.UserData.hp;
  }

  protected override onAwake(): void {
    this.watch("lbl_heart", "UPDATE_HEART");
    this.node.on("touch-end", () => vq.ui.UImodel.showToast("战斗中会掉落爱心，商店也有出售"), this);
  }
}
