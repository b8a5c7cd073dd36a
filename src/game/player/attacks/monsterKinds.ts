import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";

/** Values of a monster's `type`. */
export const MonsterType = {
  building: 0,
  escaper: 3,
  chainBoss: 10,
  miniHopper: 12,
  battery: 22,
  jellyfish: 25,
  coffin: 35,
} as const;

/** Can a tentacle be aware of it? */
export const isSeen = (monster: MonsterComponent): boolean => !monster.isHide;

export const isFree = (monster: MonsterComponent): boolean => !monster.isHide && !monster.isArrested;

/** Can a tentacle take hold of it? Of the bosses, only chains lose their joints that way. */
export function isCatchable(monster: MonsterComponent): boolean {
  const { conf } = monster;
  return (
    isFree(monster) &&
    !isBuilding(conf) &&
    conf.type !== MonsterType.coffin &&
    conf.type !== MonsterType.escaper &&
    conf.noCatch !== 1 &&
    (!monster.isBoos || conf.type === MonsterType.chainBoss)
  );
}

/** Can a tentacle blow or push it away? */
export function isPushable(monster: MonsterComponent): boolean {
  const { conf } = monster;
  return (
    isSeen(monster) &&
    !monster.isBoos &&
    !isBuilding(conf) &&
    conf.type !== MonsterType.battery &&
    conf.type !== MonsterType.coffin &&
    conf.type !== MonsterType.escaper &&
    conf.noCatch !== 1
  );
}
