import { SkillComponent } from "./SkillComponent";

/** A whirlpool: travels a little, then stays and pulls. */
export class TornadoComponent extends SkillComponent {
  readonly moveSpeed = 500;
  readonly maxDistance = 300;
  readonly totalAtkTime = 0.5;
  distance!: number;

  override onload(): void {
    super.onload();
    this.distance = 0;
  }
}
