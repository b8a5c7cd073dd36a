/*
 * Each update compares the component's laser and missile states with those last seen and starts an
 * animation only on a change. While the skeleton loads nothing is compared or stored, so a change
 * made meanwhile shows afterwards.
 */
import { register } from "@/engine";
import { CrabbossComponent } from "../components/CrabbossComponent";
import { MonsterSp } from "./MonsterSp";

export class CrabBoss extends MonsterSp {
  static {
    register(CrabBoss, "CrabBoss");
  }
  private laserState = 0;
  private missileState = 0;
  private isMissile = false;

  protected override onInit(): void {
    super.onInit();
    this.laserState = this.missileState = 0;
    this.isMissile = false;
  }

  override update(dt = 0): void {
    super.update(dt);
    const crab = this.comp?.getCompoent(CrabbossComponent);
    if (!crab || this.isLoad) return;
    const { sp } = this;
    if (crab.laserState !== this.laserState) {
      if (crab.laserState === 3) sp.setAnimation(1, "shoot_go", false);
      else sp.setAnimation(1, crab.laserState === 2 ? "shoot_pre" : "idle");
    }
    if (crab.ismissile && !this.isMissile) sp.setAnimation(2, "bouncing", false);
    else if (crab.ismissile && crab.missileState !== this.missileState) {
      // Launching plays on the laser's track, and as it is set later it wins when both change in
      // one update.
      if (crab.missileState === 2) sp.setAnimation(1, "launching", false);
      else sp.setAnimation(2, "wating");
    }
    // Stored only after both comparisons, which need the old values.
    this.laserState = crab.laserState;
    this.missileState = crab.missileState;
    this.isMissile = crab.ismissile;
  }
}
