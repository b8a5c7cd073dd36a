import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

/** The player's gold. With a `ScrollNum` on its label the number rolls. */
export class CoinUI extends CurrencyBar {
  static {
    register(CoinUI, "CoinUI");
  }
  private roll: ScrollNum | null = null;

  protected get value(): number {
    return GameManager.userManager.UserData.coin;
  }

  protected override onAwake(): void {
    this.watch("coin", "UPDATE_GOLD", this.addGold);
    this.roll = this.label.getComponent(ScrollNum);
  }

  protected override onStart(): void {
    this.roll?.setNum(this.value);
    super.onStart();
  }

  override updateUserInfo(): void {
    if (this.roll) this.roll.setScrollNum(this.value);
    else super.updateUserInfo();
  }

  addGold(): void {
    this.openSource(vq.ui.views.freeCoin);
  }
}
