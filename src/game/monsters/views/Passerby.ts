import { engine, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { PasserbyStatus } from "./PasserbyStatus";
import { StreetThing } from "./StreetThing";

const SCREAMS = [25, 26, 28, 29];
/** They are many. */
const LOUDNESS = 0.55;
const FRIGHT = 300;
const ANIMATIONS: Readonly<Record<PasserbyStatus, string>> = {
  [PasserbyStatus.NONE]: "",
  [PasserbyStatus.Jump]: "jump",
  [PasserbyStatus.Run]: "run",
  [PasserbyStatus.Stand]: "stand",
};

/** Stands about, falls out of broken houses and runs from octopuses. */
export class Passerby extends StreetThing {
  static {
    register(Passerby, "Passerby");
  }
  private curStatus = PasserbyStatus.NONE;
  /** Startled once and for all. */
  private isCollision = false;

  init(status = PasserbyStatus.Stand): void {
    this.curStatus = status;
    this.isCollision = false;
    const look = vq.randomNum(1, 6);
    // Until the figure is there it may have landed or taken to its heels.
    this.begin(`person${look}/human${look > 1 ? look : ""}`, () => this.enter(this.curStatus));
  }

  private enter(status: PasserbyStatus): void {
    this.curStatus = status;
    this.sp.setAnimation(0, ANIMATIONS[status]);
  }

  protected override move(dt: number): void {
    if (this.curStatus !== PasserbyStatus.Jump) return;
    this.node.y -= 300 * dt;
    if (this.node.y > -250 && this.node.y < -230) this.enter(PasserbyStatus.Stand);
  }

  protected override onOctopus(distance: number): void {
    if (this.curStatus === PasserbyStatus.Jump || this.isCollision || distance >= FRIGHT) return;
    this.isCollision = true;
    this.enter(PasserbyStatus.Run);
    GameManager.AudioMgr.playQuietly(SCREAMS[Math.floor(engine.random() * SCREAMS.length)]!, LOUDNESS);
    this.node.stopActions();
    tween(this.node)
      .by(2, { x: 400 })
      .call(() => this.crossStreet())
      .by(3, { x: 800, y: -375 })
      .start();
  }

  /** Whoever comes nearer passes in front of houses and bosses. */
  private crossStreet(): void {
    this.node.parent?.parent?.get("passerby").addChild(this.node);
  }

  protected override onDisable(): void {
    this.node.stopActions();
  }
}
