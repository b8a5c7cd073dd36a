/*
 * Shows its node only where isWX and addGroup both hold. A tap on it and the TOUCH_GAME_CLUB event
 * end in the same touch, which sets a flag in variableManager and redraws; a button made later
 * reads that flag and starts without glow and dot.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** Lies under the host's own button to its game club, and loses its dot once that was pressed. */
export class BtnRecWelfare extends Component {
  static {
    register(BtnRecWelfare, "BtnRecWelfare");
  }

  protected override onAwake(): void {
    this.onClick(this.node, this.touch, this, false);
    vq.event.add(vq.event.events.TOUCH_GAME_CLUB, this, this.touch);
  }

  protected override onStart(): void {
    this.showNews();
    this.node.active = vq.adMgr.isWX && wsconf().addGroup;
  }

  private showNews(): void {
    for (const name of ["lightNode", "redPoint"])
      this.node.get(name).active = !GameManager.variableManager.isTouchGameClub;
  }

  private touch(): void {
    GameManager.variableManager.isTouchGameClub = true;
    this.showNews();
  }
}
