import { spareHeight } from "@/game/battle/camera/spareHeight";
import { BatteryComponent } from "../components/BatteryComponent";
import type { Behaviour } from "./Behaviour";

/** Above the usual picture. */
const TOP = 600;

/** Rises out of sight and drops on its landing point; shocks whom it touches. */
export const onBattery: Behaviour = (ai, monster, dt) => {
  const battery = monster.getCompoent(BatteryComponent)!;
  if (battery.targetPos) {
    if (battery.moveState === 1) {
      monster.pos.y += 800 * dt;
      if (monster.pos.y >= TOP + spareHeight()) {
        battery.moveState = 2;
        monster.pos.x = battery.targetPos.x;
      }
    } else {
      monster.pos.y -= 500 * dt;
      if (monster.pos.y <= battery.targetPos.y) {
        battery.moveState = 1;
        battery.targetPos = null;
      }
    }
  }
  ai.shock(monster);
};
