/*
 * Shares potential and consumeP with VenomComponent, but has a direction and no split count.
 */
import { BallisticComponent } from "./BallisticComponent";

export class VenomSplitComponent extends BallisticComponent {
  override potential = 40;
  override consumeP = 250;
  dir = 1;
  moveSpeed = 300;
}
