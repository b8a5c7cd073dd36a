/*
 * Holds a single shot clock that each load sets back to 5, not to 0.
 */
import { FreshComponent } from "./FreshComponent";

export class ShooterplaneComponent extends FreshComponent {
  shootTimer = 5;
}
