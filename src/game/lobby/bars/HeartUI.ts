import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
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
  }
}
