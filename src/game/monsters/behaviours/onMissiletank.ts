/*
 * Keeps the tank just under the octopus's height while closing in, and fires a salvo when the
 * timer runs out. As with the fireball tank, the timer counts only within range.
 */
import { distance } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { MissiletankComponent } from "../components/MissiletankComponent";
import type { Behaviour } from "./Behaviour";

const RANGE = 600;

/** Rolls at the octopus and sends missiles up that fall on it. */
export const onMissiletank: Behaviour = (ai, monster, dt, target) => {
  const tank = monster.getCompoent(MissiletankComponent)!;
  const { x, y } = target.pos;
  if (distance(monster.pos, target.pos) <= RANGE) {
    tank.shootTimer -= dt;
    if (tank.shootTimer <= 0) {
      tank.shootTimer = 8;
      for (const offset of tank.posx.slice(0, tank.count)) {
        const start = new Vec2(monster.pos.x - offset, monster.pos.y);
        const missile = ai.propSys.addProp(10002, start).entity.getComponent(MissilePropComponent);
        missile.hurt = ai.monsterSystem.getHurt(monster);
        // The same offset applies at both ends: a missile starting 40 left of the tank falls 40
        // left of the octopus. The point is fixed at launch, so moving away helps.
        missile.target = new Vec2(x - offset, y);
      }
    }
  }
  monster.direction = 1;
  monster.pos.y = y - 30;
  ai.move(monster, { x, y: monster.pos.y }, dt);
  ai.ram(monster);
};
