/*
 * Draws the state of a shield from numbers that its holder passes in. It has no timer of its own,
 * so it stays out until recycle or the return home ends it.
 */
import { ProgressBar, register, type SceneNode } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import type { EffectControl } from "./EffectControl";

/** Shows how long a shield still holds, and how many hits it takes. */
export class LimitShieldEffect extends Component {
  static {
    register(LimitShieldEffect, "LimitShieldEffect");
  }
  effectControl!: EffectControl;
  private allShield!: SceneNode;
  private timeProgressBar!: ProgressBar;

  protected override onAwake(): void {
    this.allShield = this.node.get("allShield");
    this.timeProgressBar = this.node.get("timeProgressBar").need(ProgressBar);
  }

  upProgress(timeLeft: number, totalTime: number): void {
    this.timeProgressBar.progress = timeLeft / totalTime;
  }

  showShield(count: number): void {
    this.allShield.children.forEach((shield, i) => {
      // A count of 1.4 rounds to 1 and shows the first shield, 1.5 rounds to 2 and shows both.
      shield.active = i < Math.round(count);
    });
  }

  recycle(): void {
    this.effectControl.giveBack(this);
  }

  onRecycle(): void {}
}
