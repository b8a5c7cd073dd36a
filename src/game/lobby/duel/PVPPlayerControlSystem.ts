import { ECSSystem } from "@/game/battle/ecs";

/** Will hold the rules of the two players of a duel. */
export class PVPPlayerControlSystem extends ECSSystem {
  constructor() {
    super("PVPPlayerControlSystem");
  }

  createPlayer(): void {}
}
