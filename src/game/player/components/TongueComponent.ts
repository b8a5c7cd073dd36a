/*
 * Holds the state of a tongue that belongs to one claw, which `init` must supply before the box or
 * the position is used.
 */
import { Collide, GameObjComponent } from "@/game/battle/objects";
import type { ClawComponent } from "./ClawComponent";
import type { Held } from "./Held";

/** A frog's tongue: `pos` is its tip, `angle` the way it points. */
export class TongueComponent extends GameObjComponent {
  bind!: ClawComponent;
  target!: Held | null;
  maxLength!: number;
  curLenght!: number;
  speed!: number;
  targetAngle!: number;
  collide!: Collide;

  override onload(): void {
    super.onload();
    this.target = null;
    this.maxLength = 300;
    this.curLenght = 0;
    this.speed = 1000;
    this.targetAngle = 0;
  }

  init(claw: ClawComponent): void {
    this.bind = claw;
    // A copy, so that the tip can move without dragging the claw along.
    this.pos = claw.pos.clone();
    // Takes off one turn at most: 450 becomes 90, while 360 stays 360.
    this.angle = claw.angle > 360 ? claw.angle - 360 : claw.angle;
    this.collide = new Collide(this, { width: 20, height: 20, offx: 0, offy: 0, groupName: "" });
  }
}
