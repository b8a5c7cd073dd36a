/*
 * Lowers the coffin straight down to floorPosY, then kills it there; isOnFloor keeps later steps
 * from calling onDie again.
 */
import { CoffinComponent } from "../components/CoffinComponent";
import type { Behaviour } from "./Behaviour";

/** Falls to the road and bursts. */
export const coffinDrop: Behaviour = (ai, monster, dt) => {
  const coffin = monster.getCompoent(CoffinComponent)!;
  if (monster.pos.y > coffin.floorPosY) {
    ai.move(monster, { x: monster.pos.x, y: coffin.floorPosY }, dt);
  } else if (!coffin.isOnFloor) {
    coffin.isOnFloor = true;
    ai.monsterSystem.onDie(monster.entityID);
  }
};
