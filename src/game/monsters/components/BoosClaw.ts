import { Collide } from "@/game/battle/objects";
import { Vec2 } from "@/vq/scripts/Vec2";

const FROM_CENTRE = 40;

/** An arm of the robot octopus: a box that points outward and turns with the body. */
export class BoosClaw {
  bodyAngle = 0;
  readonly pos = new Vec2(0, 0);
  readonly collide: Collide;

  constructor(
    readonly baseAngle: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.collide = new Collide(this, { width, height, offx: 0, offy: 0 });
  }

  get angle(): number {
    return this.baseAngle + this.bodyAngle;
  }

  follow(pos: Vec2, angle: number): void {
    this.bodyAngle = angle;
    const reach = FROM_CENTRE + this.height / 2;
    const turn = (this.angle * Math.PI) / 180;
    this.pos.x = pos.x - Math.sin(turn) * reach;
    this.pos.y = pos.y + Math.cos(turn) * reach;
  }
}
