/*
 * Holds the span of invincibility, which each load sets back to 2.
 */
import { FreshComponent } from "./FreshComponent";

export class SmallPillBugComponent extends FreshComponent {
  invincibleTime = 2;
}
