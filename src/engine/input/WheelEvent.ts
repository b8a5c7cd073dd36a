import { NodeEvent } from "../core/NodeEvent";

/** A turn of the mouse wheel; positive values go down. */
export class WheelEvent extends NodeEvent {
  constructor(readonly deltaY: number) {
    super("wheel");
  }
}
