/*
 * Adds a guard to the strike cycle: both idle and defend look for stoppable projectiles near the
 * claw, and a find switches it to DEFENSE with a changed box. The phase on the claw decides
 * whether striking may go on.
 */
import { Collide } from "@/game/battle/objects";
import { PropComponent } from "@/game/monsters/components/PropComponent";
import { type ClawComponent, ClawPhase } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { mayTouch } from "../mayTouch";
import { StrikeAttack } from "./StrikeAttack";

/** Kinds of projectiles that can be stopped: missile, fireball, bullet, grenade, arrow, cannon shell. */
const STOPPABLE = new Set([1, 2, 3, 5, 6, 7]);
const GUARD_TIME = 1.2;
const ALERT = { width: 300, height: 400 };

/** Snaps at monsters, and guards while a projectile is near. */
export class GuardAttack extends StrikeAttack {
  /**
   * One box serves all claws of this attack, so isThreatened must point it at the current claw
   * before testing.
   */
  private readonly alert = new Collide({ pos: { x: 0, y: 0 }, angle: 0 }, ALERT);

  protected override idle(claw: ClawComponent, dt: number): void {
    this.checkDefense(claw);
    // Checked after the guard, so a claw that has just begun guarding doesn't strike in the same
    // step.
    if (claw.curAtkState === ClawPhase.ready) super.idle(claw, dt);
  }

  protected override defend(claw: ClawComponent): void {
    this.checkDefense(claw);
  }

  private checkDefense(claw: ClawComponent): void {
    if (!this.isThreatened(claw)) return;
    // Set afresh in each step with a threat, so the time starts over from the last sighting.
    claw.defenseTime = GUARD_TIME;
    claw.collide.width = 120;
    claw.collide.height = 70;
    claw.collide.resetRect();
    claw.offy = -20;
    claw.height = 120;
    claw.curAtkState = ClawPhase.guarding;
    this.system.updateState(claw, ClawState.DEFENSE);
  }

  private isThreatened(claw: ClawComponent): boolean {
    const props = this.system.ecs.components.all(PropComponent);
    if (!props.length) return false;
    this.alert.targetObj = claw;
    const { x, y } = claw.pos;
    // Gives 350, where half the diagonal of the alert box is 250; mayTouch sorts out projectiles
    // with it before isCollide decides.
    const radius = (ALERT.width + ALERT.height) / 2;
    for (const prop of props) {
      if (!STOPPABLE.has(prop.conf.type) || !mayTouch(x, y, radius, prop.collide)) continue;
      if (prop.collide.isCollide(this.alert)) return true;
    }
    return false;
  }
}
