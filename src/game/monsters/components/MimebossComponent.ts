import type { WaveMonster } from "@/game/battle/records";
import type { Anchor } from "./Anchor";
import { FreshComponent } from "./FreshComponent";

export class MimebossComponent extends FreshComponent {
  face: Anchor | null = null;
  /** Road slam: 1 waiting, 2 winding up, 3 recovering */
  skill1State = 1;
  skill1Timer = 0;
  /** Face on the road: 1 waiting, 5 preparing, 2 lowering, 3 on the road, 4 rising */
  skill2State = 1;
  skill2Timer = 0;
  /** Battery throw: 1 waiting, 2 throwing */
  skill3State = 1;
  skill3Timer = 0;
  callTimer = 0;
  wave: WaveMonster[] = [
    { id: 1011, count: 2 },
    { id: 1011, count: 1, isHide: true },
  ];
}
