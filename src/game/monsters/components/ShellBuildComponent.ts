import { Vec2 } from "@/vq/scripts/Vec2";
import { TowerComponent } from "./TowerComponent";

/** The cannon tower. */
export class ShellBuildComponent extends TowerComponent {
  /** Where the shells of skills 1 to 3 start; the first place is free. */
  shootPosArr = [new Vec2(0, 0), new Vec2(-150, 210), new Vec2(-130, 110), new Vec2(-270, -70)];
}
