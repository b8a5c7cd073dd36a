import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { MonsterType } from "@/game/services/rows/MonsterType";

/** Can a tentacle be aware of it? */
export const isSeen = (monster: MonsterComponent): boolean => !monster.isHide;

export const isFree = (monster: MonsterComponent): boolean => !monster.isHide && !monster.isArrested;

/** Can a tentacle take hold of it? Of the bosses, only chains lose their joints that way. */
export function isCatchable(monster: MonsterComponent): boolean {
  const { conf } = monster;
  return (
    isFree(monster) &&
    !isBuilding(conf) &&
    conf.type !== MonsterType.COFFIN &&
    conf.type !== MonsterType.CARRIER &&
    conf.noCatch !== 1 &&
    (!monster.isBoos || conf.type === MonsterType.CENTIPEDE)
  );
}

/** Can a tentacle blow or push it away? */
export function isPushable(monster: MonsterComponent): boolean {
  const { conf } = monster;
  return (
    isSeen(monster) &&
    !monster.isBoos &&
    !isBuilding(conf) &&
    conf.type !== MonsterType.BATTERY &&
    conf.type !== MonsterType.COFFIN &&
    conf.type !== MonsterType.CARRIER &&
    conf.noCatch !== 1
  );
}
