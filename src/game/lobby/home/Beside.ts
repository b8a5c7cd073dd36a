import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Keeps its node on the inner side of a neighbour, however far that one reaches. */
export class Beside extends Component {
  static {
    register(Beside, "Beside");
  }
  neighbour = "";

  override update(): void {
    const { node } = this;
    const neighbour = node.parent!.get(this.neighbour);
    const inward = neighbour.anchorX === 1 ? -1 : 1;
    node.x = neighbour.x + inward * neighbour.width;
  }
}
