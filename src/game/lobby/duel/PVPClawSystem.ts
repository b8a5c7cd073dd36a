import { ECSSystem } from "@/game/battle/ecs";

/** Will hold the rules of the tentacles in a duel. */
export class PVPClawSystem extends ECSSystem {
  constructor() {
    super("PVPClawSystem");
  }
}
