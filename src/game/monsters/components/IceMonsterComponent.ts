/*
 * Holds the debuff's id and duration and a lifetime, all restored on load.
 */
import { FreshComponent } from "./FreshComponent";

export class IceMonsterComponent extends FreshComponent {
  debuffId = 1001;
  debuffTime = 2;
  liveTime = 5;
}
