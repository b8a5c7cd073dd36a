import type { ECSImpl } from "@/game/battle/ecs";
import { BowArrowComponent } from "@/game/monsters/components/BowArrowComponent";
import { CoffinComponent } from "@/game/monsters/components/CoffinComponent";
import { EagleManComponent } from "@/game/monsters/components/EagleManComponent";
import { HopperBossComponent } from "@/game/monsters/components/HopperBossComponent";
import { MimebossComponent } from "@/game/monsters/components/MimebossComponent";
import { MissilePropComponent } from "@/game/monsters/components/MissilePropComponent";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { MonsterState } from "@/game/monsters/components/MonsterState";
import { MummyComponent } from "@/game/monsters/components/MummyComponent";
import type { ScorpionBaseComponent } from "@/game/monsters/components/ScorpionBaseComponent";
import { ScorpionFireComponent } from "@/game/monsters/components/ScorpionFireComponent";
import { ScorpionICEComponent } from "@/game/monsters/components/ScorpionICEComponent";
import { ScorpionVenomComponent } from "@/game/monsters/components/ScorpionVenomComponent";
import { ShellComponent } from "@/game/monsters/components/ShellComponent";
import { WhiteHouseBossComponent } from "@/game/monsters/components/WhiteHouseBossComponent";

/** A stretch of the ground that is about to be struck. */
export interface Impact {
  x: number;
  /** Half its width, with the octopus's own. */
  reach: number;
}

const SCORPIONS = [ScorpionFireComponent, ScorpionICEComponent, ScorpionVenomComponent];
/** Half the width of a mummy, with the octopus and a step between them. */
const MUMMY = 140;

/** Where a person sees blows coming: marked spots, shots on their way down, and what bosses are getting ready for. */
export function impacts({ components }: ECSImpl): Impact[] {
  const missiles = components.all(MissilePropComponent).filter(({ state }) => state > 0);
  const shots = [...components.all(BowArrowComponent), ...components.all(ShellComponent)];
  return [
    ...missiles.map(({ target }) => ({ x: target.x, reach: 105 })),
    // More may follow behind the first, nearer to the tower.
    ...shots.map(({ target }) => ({ x: target.x + 25, reach: 100 })),
    ...components.all(MonsterComponent).flatMap(blow),
  ];
}

/** Its pincers strike in a rhythm that is soon learnt; its jets come where the ground is marked. */
function stings({
  curUseSkill,
  skill_Arrest,
  arrestAtkCollide,
  laserSkillPos,
}: ScorpionBaseComponent): Impact[] {
  const isStriking = curUseSkill === 1 || (curUseSkill === 0 && skill_Arrest.readyTime > 0);
  if (isStriking && arrestAtkCollide) return [{ x: arrestAtkCollide.pos.x + 250, reach: 450 }];
  return curUseSkill === 3 ? laserSkillPos.map(({ x }) => ({ x, reach: 110 })) : [];
}

function blow(monster: MonsterComponent): Impact[] {
  const { x } = monster.pos;
  if (monster.getCompoent(CoffinComponent)) return [{ x, reach: 140 }];
  const scorpion = SCORPIONS.map((kind) => monster.getCompoent(kind)).find(Boolean);
  if (scorpion) return stings(scorpion);
  const mummy = monster.getCompoent(MummyComponent);
  if (mummy) return [{ x, reach: MUMMY }];
  const hopper = monster.getCompoent(HopperBossComponent);
  if (hopper && monster.state === MonsterState.jump) return [{ x: hopper.jumpEnd.x, reach: 230 }];
  const mime = monster.getCompoent(MimebossComponent);
  if (mime?.skill1State === 2) return [{ x, reach: 750 }];
  if (mime && mime.skill2State !== 1 && mime.skill2State !== 4) return [{ x, reach: 400 }];
  if (monster.getCompoent(WhiteHouseBossComponent)?.laserAtking) return [{ x, reach: 110 }];
  const giant = monster.getCompoent(EagleManComponent);
  const isHammering = giant && giant.rightHandHp > 0 && giant.isClockAtk && !giant.atkPlayer;
  return isHammering ? [{ x, reach: 340 }] : [];
}
