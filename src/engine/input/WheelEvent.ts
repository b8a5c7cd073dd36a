import { NodeEvent } from "../core/SceneNode";

/** A turn of the mouse wheel; positive values go down. */
export class WheelEvent extends NodeEvent {
  constructor(readonly deltaY: number) {
    super("wheel");
  }
}
