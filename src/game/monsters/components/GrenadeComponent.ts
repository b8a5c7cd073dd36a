import { BallisticComponent } from "./BallisticComponent";

/** Hops and falls straight down. */
export class GrenadeComponent extends BallisticComponent {
  override potential = 30;
}
