import { register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Angle between two cities; the one of co-operation mode is the last. */
const STEP = 60;
const COOPERATION_CITY = 5;
const SWAY = 2.5;

/** The ring of cities around the globe: the player's own turns to the top, then all sway a little. */
export class WorldWheel extends Component {
  static {
    register(WorldWheel, "WorldWheel");
  }

  protected override onAwake(): void {
    const { events } = vq.event;
    for (const name of [events.SelectGameMode, events.UPLOAD_DATA_FINIFH])
      vq.event.add(name, this, this.turn);
  }

  protected override onStart(): void {
    this.turn();
  }

  private get city(): number {
    const { customManager, userManager } = GameManager;
    if (customManager.curSelectMode === SelectGameMode.COOPERATION) return COOPERATION_CITY;
    return userManager.UserLevel.curSectionData[0] - 1;
  }

  private turn(): void {
    const { node } = this;
    const angle = STEP * this.city;
    node.stopActions();
    tween(node)
      .to(0.9, { angle }, "backOut")
      .call(() => this.sway(angle))
      .start();
  }

  private sway(angle: number): void {
    const { node } = this;
    tween(node)
      .forever(
        tween(node)
          .to(3, { angle: angle + SWAY }, "sineInOut")
          .to(3, { angle: angle - SWAY }, "sineInOut"),
      )
      .start();
  }
}
