import { PetSkillComponent } from "./PetSkillComponent";

/** Inflates and hits everything near, sometimes twice. */
export class PufferComponent extends PetSkillComponent {
  /** Side of the blast. */
  atkRange!: number;
  /** Chance of a second blast, in per cent. */
  strengProb!: number;
  /** The first blast is due. */
  isUseSkill1!: boolean;
  isUseSkill2!: boolean;
  waitSecondTime!: number;

  override onload(): void {
    super.onload();
    this.atkRange = this.strengProb = this.waitSecondTime = 0;
    this.isUseSkill1 = this.isUseSkill2 = false;
  }
}
