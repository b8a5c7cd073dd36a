import { SkillComponent } from "./SkillComponent";

/** A missile that rises out of sight, or falls from the sky. */
export class SkyDownComponent extends SkillComponent {
  readonly downSpeed = 1000;
  readonly upSpeed = 1300;
  isUp!: boolean;

  override onload(): void {
    super.onload();
    this.isUp = false;
  }
}
