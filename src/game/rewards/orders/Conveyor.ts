import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

const SPEED = 46;

/** Lets its children ride to the right, one behind the other and round again. */
export class Conveyor extends Component {
  static {
    register(Conveyor, "Conveyor");
  }
  from = 0;
  to = 0;

  override update(dt: number): void {
    for (const parcel of this.node.children) {
      parcel.x += SPEED * dt;
      if (parcel.x > this.to) parcel.x -= this.to - this.from;
    }
  }
}
