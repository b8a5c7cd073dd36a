/*
 * Holds the state of the tank's hammer, its cutter and its calls of monsters, with the configured
 * times beside the running clocks.
 */
import type { Collide } from "@/game/battle/objects";
import type { WaveMonster } from "@/game/battle/records";
import { FreshComponent } from "./FreshComponent";
import { HammerState } from "./HammerState";

export class TankComponent extends FreshComponent {
  hammerConf = { readyTime: 5, castTime: 3, atkTime: 0.2, atkingTime: 3 };
  hammerState = HammerState.ready;
  /**
   * Starts at 3 although the ready phase is configured with 5.
   */
  hammerTimer = 3;
  hammerCollide: Collide | null = null;
  flyCutterConf = { readyTime: 8 };
  cutReadyTime = 0;
  /**
   * Built anew for each record, so changing one tank's wave leaves the others alone.
   */
  callMonsterConf: { readyTime: number; wave: WaveMonster[] } = {
    readyTime: 8,
    wave: [
      { id: 1011, count: 2 },
      { id: 1001, count: 1 },
      { id: 1009, count: 2 },
    ],
  };
  callReady = false;
  callReadyTime = 0;
}
