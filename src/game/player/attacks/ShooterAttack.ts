import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** Degrees between the bullets of a fan. */
const FAN = 15;
/** Seconds between the bullets of a burst. */
const PACE = 0.1;

interface Burst {
  claw: ClawComponent;
  /** Of the tentacle, whose record may serve another one before the burst is over. */
  id: string;
  direction: number;
  /** Bullets. */
  left: number;
  wait: number;
}

/** Shoots bullets, in a fan or one after another. */
export class ShooterAttack extends ClawAttack {
  private readonly bursts = new Set<Burst>();

  protected override toAtk(claw: ClawComponent): void {
    const direction = claw.angle > 360 ? claw.angle - 360 : claw.angle;
    const { bulletCount = 1, shootType } = claw.conf;
    if (shootType === 2) {
      const { componentID: id } = claw;
      this.bursts.add({ claw, id, direction, left: bulletCount, wait: PACE });
    } else {
      const shift = bulletCount % 2 ? 0 : FAN / 2;
      const middle = Math.floor(bulletCount / 2);
      for (let i = 0; i < bulletCount; i++) this.shoot(claw, direction + FAN * (i - middle) + shift);
    }
    claw.state = ClawState.IDLE;
  }

  override update(dt: number): void {
    for (const burst of this.bursts) {
      burst.wait -= dt;
      if (burst.wait > 0) continue;
      burst.wait += PACE;
      const { claw, id, direction } = burst;
      if (claw.enabled && claw.componentID === id) this.shoot(claw, direction);
      else burst.left = 0;
      if (--burst.left <= 0) this.bursts.delete(burst);
    }
  }

  private shoot(claw: ClawComponent, angle: number): void {
    const { bulletID, id } = claw.conf;
    if (!bulletID) return;
    const hurt = new Hurt(claw.playerID, claw.atk);
    this.system.trigger(ECSEvents.SHOOT_BULLET, bulletID, angle, hurt, claw.pos.clone(), "", id);
  }
}
