import { Collide } from "@/game/battle/objects";
import { towards } from "@/game/monsters/motion";
import { MonsterType } from "@/game/services/rows/MonsterType";
import type { PlayerComponent } from "../components/PlayerComponent";
import { ScopeRepelComponent } from "../components/ScopeRepelComponent";
import { SkinSkill } from "./SkinSkill";

const BURST = 10011;
const IMMOVABLE = [MonsterType.BUILDING, MonsterType.CARRIER, MonsterType.MINI_HOPPER, MonsterType.BATTERY];

/** Pushes everything near away from the octopus. */
export class RepelSkill extends SkinSkill<ScopeRepelComponent> {
  readonly kind = ScopeRepelComponent;

  step(skill: ScopeRepelComponent, octopus: PlayerComponent, dt: number): void {
    if (skill.isUserSkill) {
      skill.isUserSkill = false;
      this.system.effects.addExplosionEffect(BURST, octopus.pos, true, false);
      this.repel(skill, octopus);
    }
    this.coolDown(skill, dt);
  }

  private repel(skill: ScopeRepelComponent, { pos }: PlayerComponent): void {
    const area = new Collide(
      { pos: pos.clone(), angle: 0 },
      { width: skill.atkRange, height: skill.atkRange },
    );
    this.system.eachMonster((monster) => {
      const { conf } = monster;
      if (monster.isHide || monster.isBoos || conf.isBuild || conf.noCatch === 1) return;
      if (IMMOVABLE.includes(conf.type)) return;
      for (const box of monster.collides) {
        if (!box.isCollide(area)) continue;
        monster.repelPos = towards(box.pos, pos, -skill.distance);
        if (conf.isLand) monster.repelPos.y = monster.pos.y;
      }
    });
  }
}
