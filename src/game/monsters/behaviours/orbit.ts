import type { Point } from "@/engine";
import { getAngle } from "@/vq/scripts/helpers/geometry";
import type { MonsterComponent } from "../components/MonsterComponent";
import { putOnCircle } from "../motion";

const before = { x: 0, y: 0 };

/** Moves a monster to a place on a circle and turns it along its way. */
export function orbit(monster: MonsterComponent, centre: Point, angle: number, radius: number): void {
  before.x = monster.pos.x;
  before.y = monster.pos.y;
  putOnCircle(monster.pos, centre, angle, radius);
  monster.angle = getAngle(before, monster.pos);
}
