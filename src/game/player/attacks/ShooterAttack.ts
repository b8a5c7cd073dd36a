import { engine } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** Degrees between the bullets of a fan. */
const FAN = 15;
/** Milliseconds between the bullets of a burst. */
const BURST = 100;

/** Shoots bullets, in a fan or one after another. */
export class ShooterAttack extends ClawAttack {
  private readonly bursts = new Set<number>();

  protected override toAtk(claw: ClawComponent): void {
    const direction = claw.angle > 360 ? claw.angle - 360 : claw.angle;
    const { bulletCount = 1, shootType } = claw.conf;
    if (shootType === 2) this.burst(claw, direction, bulletCount);
    else {
      const shift = bulletCount % 2 ? 0 : FAN / 2;
      const middle = Math.floor(bulletCount / 2);
      for (let i = 0; i < bulletCount; i++) this.shoot(claw, direction + FAN * (i - middle) + shift);
    }
    claw.state = ClawState.IDLE;
  }

  private burst(claw: ClawComponent, direction: number, count: number): void {
    const { componentID } = claw;
    let left = count;
    const timer = engine.clock.every(BURST, () => {
      if (left-- > 0 && claw.enabled && claw.componentID === componentID) {
        this.shoot(claw, direction);
      } else {
        engine.clock.cancel(timer);
        this.bursts.delete(timer);
      }
    });
    this.bursts.add(timer);
  }

  private shoot(claw: ClawComponent, angle: number): void {
    const { bulletID, id } = claw.conf;
    if (!bulletID) return;
    const hurt = new Hurt(claw.playerID, claw.atk);
    this.system.trigger(ECSEvents.SHOOT_BULLET, bulletID, angle, hurt, claw.pos.clone(), "", id);
  }

  /** No shot of this battle may fall into the next one. */
  override end(): void {
    for (const timer of this.bursts) engine.clock.cancel(timer);
    this.bursts.clear();
  }
}
