import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import type { PlayerCol } from "@/game/battle/records";
import { vq } from "@/vq/scripts/vq";

/** Brings the player's wishes from the input panel into the world. */
export class InputSystem extends ECSSystem {
  static readonly NAME = "InputSystem";

  constructor() {
    super(InputSystem.NAME);
    vq.event.add(vq.event.events.Player_Col, this, (col: PlayerCol) => {
      this.trigger(ECSEvents.PLAYER_COL, col);
    });
  }

  override unload(): void {
    vq.event.removeAll(this);
  }
}
