/*
 * Runs two streams from the octopus: a few rising missiles, then falling ones at a quicker pace.
 * `start` refills both counts, and the rain alone decides when the skill ends.
 */
import { Hurt } from "@/game/battle/objects";
import type { PlayerComponent } from "../components/PlayerComponent";
import { SkyDownMissileComponent } from "../components/SkyDownMissileComponent";
import { SkinSkill } from "./SkinSkill";

/** Missiles rise out of sight and rain down again. */
export class MissileSkill extends SkinSkill<SkyDownMissileComponent> {
  readonly kind = SkyDownMissileComponent;

  override start(skill: SkyDownMissileComponent): void {
    skill.bulletCount = skill.totalBulletCount;
    skill.upMissileCount = skill.totalUpMissileCount;
    skill.isupMissileFirstEnd = false;
  }

  override step(skill: SkyDownMissileComponent, octopus: PlayerComponent, dt: number): void {
    super.step(skill, octopus, dt);
    // Both timers also run between casts and `start` leaves them alone, so a later cast can begin
    // without a wait.
    if (skill.intervalTime > 0) skill.intervalTime -= dt;
    if (skill.upMissileTime > 0) skill.upMissileTime -= dt;
  }

  protected run(skill: SkyDownMissileComponent, { playerID, pos }: PlayerComponent): void {
    if (skill.upMissileCount > 0 && skill.upMissileTime <= 0) {
      skill.upMissileTime = skill.totalUpMissileTime;
      skill.upMissileCount--;
      // Of three rising missiles, the second brings the count to 1 and opens the rain, so the
      // third can rise while others already fall.
      if (skill.upMissileCount <= 1) skill.isupMissileFirstEnd = true;
      this.system.createSkyDownM(pos, new Hurt(playerID, skill.atk), true);
    }
    if (skill.bulletCount <= 0) skill.isUserSkill = false;
    else if (skill.isupMissileFirstEnd && skill.intervalTime <= 0) {
      skill.bulletCount--;
      skill.intervalTime = skill.totalIntervalTime;
      this.system.createSkyDownM(pos, new Hurt(playerID, skill.atk), false);
    }
  }
}
