import { type Collide, GameObjComponent, type Hurt } from "@/game/battle/objects";
import type { BulletRow } from "@/game/services/rows/battleRows";

/** A shot of the octopus. */
export class BulletComponent extends GameObjComponent {
  conf!: BulletRow;
  /** Passed on with each hit. */
  hurt!: Hurt;
  /** Pixels flown. */
  distance!: number;
  collide!: Collide;
  /** Reveals hidden monsters. */
  lightCollide!: Collide | null;

  override onload(): void {
    super.onload();
    this.distance = 0;
    this.lightCollide = null;
  }
}
