import { Collide, GameObjComponent } from "@/game/battle/objects";
import type { GamePropRow } from "@/game/services/rows/battleRows";
import { Vec2 } from "@/vq/scripts/Vec2";

/** An enemy projectile; a second record on the same entity holds the state of its flight. */
export class PropComponent extends GameObjComponent {
  conf!: GamePropRow;
  collide!: Collide;
  /** Factors on the view's own scale. */
  scaleX = 1;
  scaleY = 1;

  override onload(): void {
    super.onload();
    this.scaleX = this.scaleY = 1;
  }

  init(row: GamePropRow, pos: { x: number; y: number }): void {
    this.conf = row;
    this.pos = new Vec2(pos.x, pos.y);
    this.collide = new Collide(this, row.collide);
  }
}
