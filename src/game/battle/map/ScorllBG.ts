import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Strips are drawn at twice their size. */
const SCALE = 2;

/** An endless strip of background. The further away, the slower it passes. */
export class ScorllBG extends Component {
  static {
    register(ScorllBG, "ScorllBG");
  }
  private distance = 1;
  /** After this way the strip looks the same again. */
  private wrapWidth = 0;

  /** Once the picture is there. */
  init(distance: number): void {
    const { node } = this;
    const repeat = node.width * SCALE;
    this.distance = distance;
    this.wrapWidth = Math.ceil(node.parent!.width / repeat) * repeat;
    node.scale = SCALE;
    node.width = 2 * this.wrapWidth;
  }

  /** Shows the strip as it is after so many pixels of the street. */
  scrollTo(way: number): void {
    const turn = (way / this.distance) % this.wrapWidth;
    this.node.x = this.wrapWidth / 2 - (turn < 0 ? turn + this.wrapWidth : turn);
  }
}
