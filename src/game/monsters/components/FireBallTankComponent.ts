/*
 * Holds a single clock that goes back to 0 whenever the record is loaded.
 */
import { FreshComponent } from "./FreshComponent";

export class FireBallTankComponent extends FreshComponent {
  shootTimer = 0;
}
