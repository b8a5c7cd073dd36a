/*
 * Holds the coffin's landing and cargo flags, which return to their declared values on each load.
 */
import { FreshComponent } from "./FreshComponent";

export class CoffinComponent extends FreshComponent {
  floorPosY = -200;
  isTakeMummy = true;
  callMonsterId = 1066;
  isOnFloor = false;
}
