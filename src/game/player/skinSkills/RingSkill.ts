/*
 * Waits first, then shoots volleys of up to `dir` bullets until the count is used up. `start`
 * refills everything that `run` counts.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { DirBulletComponent } from "../components/DirBulletComponent";
import type { PlayerComponent } from "../components/PlayerComponent";
import { SkinSkill } from "./SkinSkill";

const BULLET = 1009;
const SMOKE = 10014;
const SOUND = 43;
/** The volleys leave from above the octopus. */
const ABOVE = 150;

/** Volleys of bullets in a ring. */
export class RingSkill extends SkinSkill<DirBulletComponent> {
  readonly kind = DirBulletComponent;

  override start(skill: DirBulletComponent): void {
    // Already full, so the first volley leaves as soon as the wait is over.
    skill.shootDT = skill.atkSpeed;
    skill.bulletCount = skill.totalBulletCount;
    skill.waitTime = skill.totalWaitTime;
  }

  protected run(skill: DirBulletComponent, { playerID, pos }: PlayerComponent, dt: number): void {
    const origin = { x: pos.x, y: pos.y + ABOVE };
    if (skill.waitTime > 0) {
      // Equal only until the first subtraction, so the smoke appears once a cast.
      if (skill.waitTime === skill.totalWaitTime) {
        this.system.effects.addExplosionEffect(SMOKE, { x: origin.x + 20, y: origin.y + 50 });
      }
      skill.waitTime -= dt;
      return;
    }
    skill.shootDT += dt;
    if (skill.shootDT < skill.atkSpeed) return;
    skill.shootDT = 0;
    // The size of the volley is fixed before the count drops: with 10 left and a `dir` of 8, eight
    // leave now and two in the next volley.
    for (let i = Math.min(skill.bulletCount, skill.dir); i > 0; i--) {
      const angle = (360 / skill.dir) * (skill.bulletCount % skill.dir);
      this.system.shoot(BULLET, angle, playerID, skill.atk, origin);
      skill.bulletCount--;
      if (skill.bulletCount % skill.dir === 0) {
        this.system.trigger(ECSEvents.PLAYER_SKILSOUND, playerID, SOUND);
      }
    }
    if (skill.bulletCount <= 0) skill.isUserSkill = false;
  }
}
