import { SkillComponent } from "./SkillComponent";

/** A burning line. */
export class FireRadiationComponent extends SkillComponent {
  readonly totalAtkTime: number = 0.5;
  /** How much the drawing is stretched along the line. */
  scaleX!: number;
  /** The drawing has been placed. */
  isInitSet!: boolean;

  override onload(): void {
    super.onload();
    this.scaleX = 1;
    this.isInitSet = false;
  }
}
