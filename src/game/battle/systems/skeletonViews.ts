import type { ComponentClass } from "@/engine/core/classes";
import { BuildMonser } from "@/game/monsters/views/BuildMonser";
import { CrabBoss } from "@/game/monsters/views/CrabBoss";
import { EagleManBoss } from "@/game/monsters/views/EagleManBoss";
import { Mimeboss } from "@/game/monsters/views/Mimeboss";
import type { Monster } from "@/game/monsters/views/Monster";
import { MonsterSp } from "@/game/monsters/views/MonsterSp";
import { PillbugBoss } from "@/game/monsters/views/PillbugBoss";
import { Robooctoboss } from "@/game/monsters/views/Robooctoboss";
import { ScorpionBoss } from "@/game/monsters/views/ScorpionBoss";
import { TankBoos } from "@/game/monsters/views/TankBoos";
import { WhiteHouseBoss } from "@/game/monsters/views/WhiteHouseBoss";
import { MonsterType } from "@/game/services/rows/MonsterType";

/** Most monsters make do with the plain view. */
const views: Partial<Record<MonsterType, ComponentClass<Monster>>> = {
  [MonsterType.BUILDING]: BuildMonser,
  [MonsterType.TANK_BOSS]: TankBoos,
  [MonsterType.CRAB_BOSS]: CrabBoss,
  [MonsterType.MIME_BOSS]: Mimeboss,
  [MonsterType.ROBOT_OCTOPUS]: Robooctoboss,
  [MonsterType.PILL_BUG_BOSS]: PillbugBoss,
  [MonsterType.EAGLE_MAN]: EagleManBoss,
  [MonsterType.FLYING_HOUSE]: WhiteHouseBoss,
  [MonsterType.ARROW_TOWER]: BuildMonser,
  [MonsterType.CANNON_TOWER]: BuildMonser,
  [MonsterType.FIRE_SCORPION]: ScorpionBoss,
  [MonsterType.ICE_SCORPION]: ScorpionBoss,
  [MonsterType.VENOM_SCORPION]: ScorpionBoss,
};

/** The view of a monster drawn by a skeleton. */
export const skeletonView = (type: MonsterType): ComponentClass<Monster> => views[type] ?? MonsterSp;
