import { SkillComponent } from "./SkillComponent";

/** A laser beam. */
export class LasingAtkComponent extends SkillComponent {
  readonly totalAtkTime: number = 0.3;
  scaleX!: number;
  isInitSet!: boolean;

  override onload(): void {
    super.onload();
    this.scaleX = 1;
    this.isInitSet = false;
  }
}
