/*
 * Binds the currency bar to the player's coins, rolls the number on UPDATE_GOLD and opens the free
 * coin page on a tap.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

export class CoinUI extends CurrencyBar {
  static {
    register(CoinUI, "CoinUI");
  }
  /**
   * MoneyFlight picks its bars by this.
   */
  readonly kind = PROPTYPE.GOLD;

  protected get value(): number {
    return GameManager.userManager.UserData.coin;
  }

  protected override onAwake(): void {
    this.watch("coin", "UPDATE_GOLD", this.addGold);
  }

  addGold(): void {
    this.openSource(vq.ui.views.freeCoin);
  }
}
