/*
 * Holds the plane's cargo flag and drop point; each load brings a new callOffPos, so no point is
 * shared between lives.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

export class CoffinPlaneComponent extends FreshComponent {
  isTakeCoffin = true;
  throwDis = 200;
  callOffPos = new Vec2(0, 0);
  callMonsterId = 1065;
}
