/*
 * Shows the balance of the host account at the start and again after each ChargeSuccess.
 */
import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** What the player has on the host's own account, where there is one. */
export class PlayerBalance extends Component {
  static {
    register(PlayerBalance, "PlayerBalance");
  }

  protected override onAwake(): void {
    vq.event.add(vq.event.events.ChargeSuccess, this, this.showBalance);
  }

  protected override onStart(): void {
    this.showBalance();
  }

  private showBalance(): void {
    const shown = this.node.get("showBalance");
    const label = shown.get("lbl_Balance").need(Label);
    // Hidden before asking, so nothing stale stays in sight while the answer is awaited.
    shown.active = false;
    label.string = "0";
    if (!vq.adMgr.isWX && !vq.adMgr.isTT) return;
    GameManager.shopManager.getCurBalance((balance) => {
      // The answer may come after this component is gone.
      if (!this.isValid) return;
      shown.active = balance > 0;
      // The balance is counted in hundredths: 250 is shown as "2.5".
      label.string = String(balance / 100);
    });
  }
}
