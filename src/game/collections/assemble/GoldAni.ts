import { engine, isValid, Label, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

const STEP_MS = 3;
/** Steps in which the amount grows to its multiple. */
const STEPS = 150;

/** Gold won in the battle counts up in the middle of the screen and flies to the bar. */
export class GoldAni extends Component {
  static {
    register(GoldAni, "GoldAni");
  }
  private timer = 0;

  protected override onStart(): void {
    this.node.opacity = 0;
  }

  protected override onClose(): void {
    engine.clock.cancel(this.timer);
  }

  /** The gold is the player's already; `bar` is the label that shows it. */
  addGoldAni(gold: number, multiplier: number, bar: SceneNode): void {
    const { node } = this;
    const total = gold * multiplier;
    const has = () => GameManager.userManager.UserData.coin;
    const write = (value: number) => {
      if (isValid(bar)) bar.need(Label).string = String(value);
    };
    write(has() - total);
    this.count(gold, total);
    node.stopActions();
    node.setPosition(0, 0);
    node.opacity = 0;
    node.scale = 2;
    tween(node)
      .to(0.3, { opacity: 255, scale: 4 })
      .delay(multiplier === 1 ? 0.1 : 0.6)
      .call(() => {
        const goal = node.parent!.toLocal(bar.worldPosition);
        tween(node)
          .to(0.6, { ...goal, scale: 0.6 }, "sineIn")
          .set({ opacity: 0 })
          .call(() => write(has()))
          .start();
      })
      .start();
  }

  private count(from: number, to: number): void {
    const label = this.node.get("lbl_goldAniCount").need(Label);
    let shown = from;
    label.string = String(from);
    engine.clock.cancel(this.timer);
    this.scheduleOnce(() => {
      this.timer = engine.clock.every(STEP_MS, () => {
        shown = Math.min(to, shown + (to - from) / STEPS);
        label.string = String(Math.floor(shown));
        if (shown >= to) engine.clock.cancel(this.timer);
      });
    }, 0.3);
  }
}
