import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** An electric jellyfish. */
export class ElectricityComponent extends FreshComponent {
  targetPos: Vec2 | null = null;
  /** 1 chasing, 2 blown away */
  state = 1;
  flyVal = 10;
}
