import type { SceneNode } from "@/engine";
import { Vec2 } from "@/vq/scripts/Vec2";
import { PetSkillComponent } from "./PetSkillComponent";

/** Walks a burning hexagram around the octopus, together with a second walker. */
export class StarfishComponent extends PetSkillComponent {
  continueTime!: number;
  /** Each frame a walker covers one of so many parts of what is left of its way. */
  moveTime!: number;
  /** The corners of the two triangles. */
  targetPos!: [Vec2[], Vec2[]];
  curPosIndex!: [number, number];
  /** Where the second walker is, and its drawing. */
  secPos!: Vec2;
  secPet!: SceneNode | null;

  override onload(): void {
    super.onload();
    this.continueTime = 0;
    this.moveTime = 5;
    this.targetPos = [[], []];
    this.curPosIndex = [0, 0];
    this.secPos = new Vec2();
    this.secPet = null;
  }
}
