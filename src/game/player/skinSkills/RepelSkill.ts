/*
 * Does all its work in one frame: it switches itself off, shows the burst and pushes each movable
 * monster whose box touches a square around the octopus.
 */
import { Collide } from "@/game/battle/objects";
import { isBuilding } from "@/game/monsters/isBuilding";
import { pushAway } from "@/game/monsters/pushAway";
import { MonsterType } from "@/game/services/rows/MonsterType";
import type { PlayerComponent } from "../components/PlayerComponent";
import { ScopeRepelComponent } from "../components/ScopeRepelComponent";
import { touchedBox } from "../mayTouch";
import { SkinSkill } from "./SkinSkill";

const BURST = 10011;
const IMMOVABLE = [MonsterType.CARRIER, MonsterType.MINI_HOPPER, MonsterType.BATTERY];

/** Pushes everything near away from the octopus. */
export class RepelSkill extends SkinSkill<ScopeRepelComponent> {
  readonly kind = ScopeRepelComponent;

  protected run(skill: ScopeRepelComponent, { pos }: PlayerComponent): void {
    skill.isUserSkill = false;
    this.system.effects.addExplosionEffect(BURST, pos, true, false);
    // `atkRange` is the full side, so 300 reaches 150 to each side.
    const area = new Collide({ pos, angle: 0 }, { width: skill.atkRange, height: skill.atkRange });
    this.system.eachMonster((monster) => {
      const { conf } = monster;
      // Skips hidden monsters, those marked `isBoos`, buildings and rows with `noCatch` 1, before
      // the dearer box test.
      if (monster.isHide || monster.isBoos || isBuilding(conf) || conf.noCatch === 1) return;
      if (IMMOVABLE.includes(conf.type)) return;
      if (touchedBox(monster.collides, area)) pushAway(monster, pos, skill.distance);
    });
  }
}
