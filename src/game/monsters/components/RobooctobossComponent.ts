import type { Vec2 } from "@/vq/scripts/Vec2";
import type { BoosClaw } from "./BoosClaw";
import { CirclingComponent } from "./CirclingComponent";

export class RobooctobossComponent extends CirclingComponent {
  distance = 400;
  /** 1 four arms, 2 six arms */
  form = 1;
  /** 0 circling, 1 and 2 transforming, 3 knocked back, 4 reversing, 5 striking */
  formState = 0;
  formTimer = 0;
  strikeTimer = 6;
  /** 1 rushing out, 2 diving in */
  strikeState = 0;
  strikePos: Vec2 | null = null;
  /** Seconds before an arm can act again. */
  callInterval = 0;
  claws1: BoosClaw[] = [];
  claws2: BoosClaw[] = [];
}
