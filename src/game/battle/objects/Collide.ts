import { Rect } from "@/vq/scripts/Rect";
import { Vec2 } from "@/vq/scripts/Vec2";

/** The `collide` record of a table row. */
export interface CollideConf {
  width: number;
  height: number;
  offx?: number;
  offy?: number;
  groupName?: string;
}

export interface Placed {
  pos: { x: number; y: number };
  angle: number;
}

/** A rectangle that follows its object and turns with it; the offset stays in world axes. */
export class Collide {
  width: number;
  height: number;
  offx: number;
  offy: number;
  groupName: string;
  active = true;
  private rect!: Rect;

  constructor(
    public targetObj: Placed,
    conf: CollideConf,
  ) {
    this.width = conf.width;
    this.height = conf.height;
    this.offx = conf.offx ?? 0;
    this.offy = conf.offy ?? 0;
    this.groupName = conf.groupName ?? "";
    this.resetRect();
  }

  /** The shape where the object is now. */
  get collide(): Rect {
    const { pos, angle } = this.targetObj;
    this.rect.angle = angle;
    this.rect.setPosition(pos.x + this.offx, pos.y + this.offy);
    return this.rect;
  }

  /** The centre, as a new point. */
  get pos(): Vec2 {
    return new Vec2(this.targetObj.pos.x + this.offx, this.targetObj.pos.y + this.offy);
  }

  /** After a change of `width` or `height`. */
  resetRect(): void {
    this.rect = new Rect(0, 0, this.width, this.height);
  }

  isCollide(other: Collide): boolean {
    return other !== this && this.active && this.collide.intersects(other.collide, true);
  }
}
