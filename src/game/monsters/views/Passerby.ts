import { engine, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { PasserbyStatus } from "./PasserbyStatus";
import { StreetThing } from "./StreetThing";

const SCREAMS = [25, 26, 28, 29];
const FRIGHT = 300;

/** Stands about, falls out of broken houses and runs from octopuses. */
export class Passerby extends StreetThing {
  static {
    register(Passerby, "Passerby");
  }
  private curStatus = PasserbyStatus.NONE;
  /** Startled once and for all. */
  private isCollision = false;

  init(status = PasserbyStatus.Stand): void {
    this.curStatus = PasserbyStatus.NONE;
    this.isCollision = false;
    const look = vq.randomNum(1, 6);
    this.begin(`person${look}/human${look > 1 ? look : ""}`, () => {
      if (status === PasserbyStatus.Jump) this.enter(status, "jump");
      else if (this.isCollision) this.enter(PasserbyStatus.Run, "run");
      else this.enter(PasserbyStatus.Stand, "stand");
    });
  }

  private enter(status: PasserbyStatus, animation: string): void {
    this.curStatus = status;
    this.sp.setAnimation(0, animation);
  }

  protected override move(dt: number): void {
    if (this.curStatus !== PasserbyStatus.Jump) return;
    this.node.y -= 300 * dt;
    if (this.node.y > -250 && this.node.y < -230) this.enter(PasserbyStatus.Stand, "stand");
  }

  protected override onOctopus(distance: number): void {
    if (this.curStatus === PasserbyStatus.Jump || this.isCollision || distance >= FRIGHT) return;
    this.isCollision = true;
    this.enter(PasserbyStatus.Run, "run");
    for (let i = 0; i < 3; i++) {
      GameManager.AudioMgr.playEffect(SCREAMS[Math.floor(engine.random() * SCREAMS.length)]!);
    }
    this.node.stopActions();
    tween(this.node).by(2, { x: 400 }).by(3, { x: 800, y: -375 }).start();
  }

  protected override onDisable(): void {
    this.node.stopActions();
  }
}
