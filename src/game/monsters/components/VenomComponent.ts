/*
 * Raises the base potential from 0 to 40 and consumeP from 220 to 250, and adds speeds and a split
 * count.
 */
import { BallisticComponent } from "./BallisticComponent";

/** Splits where it lands. */
export class VenomComponent extends BallisticComponent {
  override potential = 40;
  override consumeP = 250;
  moveSpeed = 350;
  offXSpeed = 600;
  splitCount = 2;
}
