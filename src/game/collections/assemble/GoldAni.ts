import { Label, register, tween } from "@/engine";
import { MoneyFlight } from "@/game/lobby/bars/MoneyFlight";
import { PROPTYPE } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";

/** Seconds in which the amount appears and grows to its multiple. */
const APPEAR = 0.3;
const GROWTH = 0.45;

/** Gold won in the battle counts up in the middle of the screen, and flies to the bar. */
export class GoldAni extends Component {
  static {
    register(GoldAni, "GoldAni");
  }
  private amount!: Label;
  /** What still stands in the middle. */
  private gold: MoneyFlight | null = null;

  protected override onAwake(): void {
    this.amount = this.node.get("lbl_goldAniCount").need(Label);
    this.amount.node.opacity = 0;
  }

  /** The gold is the player's already. */
  addGoldAni(gold: number, multiplier: number): void {
    const total = gold * multiplier;
    if (total <= 0) return;
    const { node } = this.amount;
    this.gold?.end();
    this.gold = new MoneyFlight(PROPTYPE.GOLD, total);
    this.countUp(gold, total);
    node.stopActions();
    node.opacity = 0;
    node.scale = 0.5;
    tween(node)
      .to(APPEAR, { opacity: 255, scale: 1 }, "backOut")
      .delay(multiplier === 1 ? 0.1 : GROWTH + 0.05)
      .call(() => {
        this.gold?.start(node.worldPosition);
        this.gold = null;
      })
      .to(0.2, { opacity: 0 })
      .start();
  }

  /** The screen may close before the gold has left. */
  protected override onClose(): void {
    this.gold?.end();
  }

  private countUp(from: number, to: number): void {
    this.unscheduleAllCallbacks();
    let time = -APPEAR;
    const count = (dt: number) => {
      time += dt;
      const share = Math.min(1, Math.max(0, time / GROWTH));
      this.amount.string = `+${Math.floor(from + (to - from) * share)}`;
      if (share === 1) this.unschedule(count);
    };
    count(0);
    this.schedule(count);
  }
}
