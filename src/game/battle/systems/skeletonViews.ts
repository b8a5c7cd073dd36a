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

/** By the row's `type`; most monsters make do with the plain view. */
const views: Record<number, ComponentClass<Monster>> = {
  0: BuildMonser,
  7: TankBoos,
  15: CrabBoss,
  21: Mimeboss,
  23: Robooctoboss,
  26: PillbugBoss,
  27: EagleManBoss,
  28: WhiteHouseBoss,
  32: BuildMonser,
  33: BuildMonser,
  39: ScorpionBoss,
  40: ScorpionBoss,
  41: ScorpionBoss,
};

/** The view of a monster drawn by a skeleton. */
export const skeletonView = (type: number): ComponentClass<Monster> => views[type] ?? MonsterSp;
