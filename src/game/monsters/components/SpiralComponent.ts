import { FreshComponent } from "./FreshComponent";

/** Circles the octopus ever closer. */
export class SpiralComponent extends FreshComponent {
  spiralRadius = 0;
  angle = 0;
  isInit = false;

  init(radius: number): void {
    this.spiralRadius = radius;
  }
}
