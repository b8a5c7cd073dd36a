/*
 * Feeds the currency bar from the debris count. The bar reads the value when the event arrives, so
 * the count must change before UPDATE_POWERFULLDEBRIS is raised, or the old number stays.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

/** The universal skin fragments. */
export class DebrisUI extends CurrencyBar {
  static {
    register(DebrisUI, "DebrisUI");
  }
  readonly kind = PROPTYPE.WANNENG_FRAGMENT;

  protected get value(): number {
    return GameManager.userManager.UserData.debris;
  }

  protected override onAwake(): void {
    this.watch("debris", "UPDATE_POWERFULLDEBRIS", this.addDebris);
  }

  addDebris(): void {
    this.openSource(vq.ui.views.freePowerfulDebris);
  }
}
