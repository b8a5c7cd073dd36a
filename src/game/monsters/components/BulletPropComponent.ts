import { FreshComponent } from "./FreshComponent";

/** Flies straight along its angle. */
export class BulletPropComponent extends FreshComponent {
  speed = 100;
  distance = 0;
}
