import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import type { ClawSystem } from "../systems/ClawSystem";

/** How one type of tentacle fights. The base runs the attack cycle: wait, wind up, take effect. */
export abstract class ClawAttack {
  constructor(protected readonly system: ClawSystem) {}

  step(claw: ClawComponent, dt: number): void {
    switch (claw.state) {
      case ClawState.IDLE:
        this.idle(claw, dt);
        break;
      case ClawState.ATTACK:
        this.attack(claw, dt);
        break;
      case ClawState.EAT:
        this.eat(claw, dt);
        break;
      case ClawState.EAT2:
        this.eat2(claw, dt);
        break;
      case ClawState.SPIT:
        this.spit(claw, dt);
        break;
      case ClawState.DEFENSE:
        this.defend(claw);
        break;
    }
  }

  protected idle(claw: ClawComponent, dt: number): void {
    claw.atkTimer += dt;
    if (claw.conf.atkSpeed && claw.atkTimer < 1 / claw.atkSpeed) return;
    claw.atkTimer = 0;
    this.onAtk(claw);
  }

  /** An attack begins. Its wind-up counts towards the wait for the next one. */
  protected onAtk(claw: ClawComponent): void {
    this.start(claw);
    claw.atkTimer = claw.atking;
  }

  protected windUp(claw: ClawComponent): void {
    claw.atking = claw.conf.delayAtkTime / 1000;
    this.system.updateState(claw, ClawState.ATTACK);
  }

  protected start(claw: ClawComponent): void {
    this.windUp(claw);
  }

  protected attack(claw: ClawComponent, dt: number): void {
    claw.atking -= dt;
    if (claw.atking <= 0) this.toAtk(claw, dt);
  }

  /** The wind-up is over; comes every frame until the state changes. */
  protected toAtk(_claw: ClawComponent, _dt: number): void {}
  protected eat(_claw: ClawComponent, _dt: number): void {}
  protected eat2(_claw: ClawComponent, _dt: number): void {}
  protected spit(_claw: ClawComponent, _dt: number): void {}
  protected defend(_claw: ClawComponent): void {}

  /** Things that live on apart from their tentacles. */
  update(_dt: number): void {}
}
