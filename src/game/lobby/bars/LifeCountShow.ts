/*
 * Writes the lives left at the start and again on UPDATE_HEART, or ∞ when CleanLife returns
 * something falsy. The label must sit on the same node, as no child is searched.
 */
import { Label, register } from "@/engine";
import { livesLeft } from "@/game/battle/result/HeartInfo";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Writes the lives left into its own label. */
export class LifeCountShow extends Component {
  static {
    register(LifeCountShow, "LifeCountShow");
  }

  protected override onAwake(): void {
    vq.event.add(vq.event.events.UPDATE_HEART, this, this.showLife);
  }

  protected override onStart(): void {
    this.showLife();
  }

  showLife(): void {
    this.node.need(Label).string = GameManager.storeMgr.CleanLife() ? String(livesLeft()) : "∞";
  }
}
