import type { CameraControl } from "./camera/CameraControl";
import type { ECSImpl, PayloadOf } from "./ecs";
import type { UIControl } from "./hud/UIControl";
import type { MapControl } from "./map/MapControl";
import type { StageConf } from "./records";

/** What the battle's screen offers to those who play and draw on it. */
export interface Battle {
  /** The stage has been won or lost; what is left is to leave. */
  readonly isStageOver: boolean;
  readonly levelConf: StageConf;
  readonly ecs: ECSImpl;
  readonly mapControl: MapControl;
  readonly cameraControl: CameraControl;
  readonly uiControl: UIControl;
  triggerEcsEvent<Event extends string>(event: Event, ...args: PayloadOf<Event>): void;
}
