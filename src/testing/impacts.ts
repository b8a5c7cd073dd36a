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
import { ShellComponent } from "@/game/monsters/components/ShellComponent";
import { WhiteHouseBossComponent } from "@/game/monsters/components/WhiteHouseBossComponent";

/** A stretch of the ground that is about to be struck. */
export interface Impact {
  x: number;
  /** Half its width, with the octopus's own. */
  reach: number;
}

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

function blow(monster: MonsterComponent): Impact[] {
  const { x } = monster.pos;
  if (monster.getCompoent(CoffinComponent)) return [{ x, reach: 140 }];
  const mummy = monster.getCompoent(MummyComponent);
  if (mummy && mummy.wakingTime > 0) return [{ x, reach: 140 }];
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
