/*
 * Ends a shield when its charges or its time run out, and keeps one bubble on the octopus until
 * then.
 */
import type { ExplosionEffect } from "@/game/battle/effects/ExplosionEffect";
import type { PlayerComponent } from "../components/PlayerComponent";
import { ShieldComponent } from "../components/ShieldComponent";
import { SkinSkill } from "./SkinSkill";

const BUBBLE = 10013;

/** Shields: those for the whole battle just hold their charges, timed ones show a bubble. */
export class ShieldSkill extends SkinSkill<ShieldComponent> {
  readonly kind = ShieldComponent;
  private shieldEffect: ExplosionEffect | null = null;

  override start(shield: ShieldComponent): void {
    shield.shieldCount = shield.iShieldConf.shieldCount ?? 0;
    shield.defenseTime = shield.totalDefenseTime;
  }

  protected run(shield: ShieldComponent, octopus: PlayerComponent, dt: number): void {
    if (shield.shieldCount > 0) {
      this.showBubble(octopus);
      shield.defenseTime -= dt;
      // Running out of time empties the charges, so both endings pass through the same check below
      // in the same frame.
      if (shield.defenseTime <= 0) shield.shieldCount = 0;
    }
    if (shield.shieldCount > 0) return;
    shield.isUserSkill = false;
    this.shieldEffect?.recycle();
    // Forgotten after recycling, so the next cast asks for a new bubble instead of moving the old
    // one.
    this.shieldEffect = null;
  }

  private showBubble({ pos }: PlayerComponent): void {
    // Created only when there is none; later frames just move it along.
    this.shieldEffect ??= this.system.effects.addExplosionEffect(BUBBLE, pos, false, false);
    this.shieldEffect.node.setPosition(pos.x, pos.y);
  }
}
