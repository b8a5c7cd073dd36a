import type { Point } from "@/engine";
import type { MonsterComponent } from "./components/MonsterComponent";
import { towards } from "./motion";

/** Lets a blow carry a monster off; whoever stands on the street stays on it. */
export function pushAway(monster: MonsterComponent, from: Point, distance: number): void {
  monster.repelPos = towards(monster.pos, from, -distance);
  if (monster.conf.isLand) monster.repelPos.y = monster.pos.y;
}
