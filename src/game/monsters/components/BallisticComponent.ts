import { FreshComponent } from "./FreshComponent";

/** Rise and fall of thrown things. */
export class BallisticComponent extends FreshComponent {
  isDown = false;
  gravity = 9.8;
  potential = 0;
  consumeP = 220;
  addGSpeed = 0;
}
