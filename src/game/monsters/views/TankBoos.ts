/*
 * Shows the tank's hammer by polling its component every frame and playing the matching HAMMER
 * entry on track 1 when the state differs from the last one shown. Hits are also announced as an
 * event.
 */
import { register } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { HammerState } from "../components/HammerState";
import { TankComponent } from "../components/TankComponent";
import { MonsterSp } from "./MonsterSp";

/** Animation of each hammer state, and whether it repeats. */
const HAMMER: Readonly<Record<HammerState, [name: string, loop: boolean]>> = {
  [HammerState.ready]: ["idle", true],
  [HammerState.casting]: ["attack_loop", true],
  [HammerState.atk]: ["attack_go", false],
  [HammerState.atking]: ["attack_go2", true],
};

export class TankBoos extends MonsterSp {
  static {
    register(TankBoos, "TankBoos");
  }
  private hammerState = 0;

  protected override onInit(): void {
    super.onInit();
    this.hammerState = 0;
  }

  override update(dt = 0): void {
    super.update(dt);
    const tank = this.comp?.getCompoent(TankComponent);
    // A change during loading isn't recorded, so it is played once loading is over.
    if (!tank || this.isLoad || tank.hammerState === this.hammerState) return;
    this.hammerState = tank.hammerState;
    // The pair spreads into name and loop: atk plays "attack_go" once.
    this.sp.setAnimation(1, ...HAMMER[tank.hammerState]);
  }

  protected override onHit(bulletID: number): void {
    super.onHit(bulletID);
    vq.event.trigger(vq.event.events.hitBuild);
  }
}
