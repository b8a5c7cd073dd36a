/*
 * Paints a reward cell as open or received and can play a short stamp on its tick. init sets each
 * look for both states, so a cell can be painted again when its state changes.
 */
import { Label, register, Sprite, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { kit, paintEdge } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import type { VideoReward } from "./videoRewards";

/** What one of an offer's videos brings besides. */
export class PetReward extends Component {
  static {
    register(PetReward, "PetReward");
  }

  init({ propId, count }: VideoReward, isReceived: boolean): void {
    const { node } = this;
    const image = node.get("propImg");
    this.LoadImage(image, GameManager.propManager.propImgPath(propId));
    image.opacity = isReceived ? 115 : 255;
    const label = node.get("propCount");
    label.need(Label).string = String(count);
    paintEdge(label, isReceived ? "grey" : "purple");
    node.get("bg").need(Sprite).picture = kit(isReceived ? "card-common" : "card-epic");
    // Only here is the tick switched on or off; stamp merely moves it, so init with isReceived
    // comes first.
    node.get("isGet").active = isReceived;
  }

  /** Marks it before the player's eyes. */
  stamp(): void {
    const mark = this.node.get("isGet");
    // A stamp still running would pull at the same scale.
    mark.stopActions();
    mark.scale = 1.6;
    tween(mark).to(0.2, { scale: 1 }, "quadIn").start();
  }
}
