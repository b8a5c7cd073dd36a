import { register, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Lets its node come in from outside its place whenever it is shown. */
export class SlideIn extends Component {
  static {
    register(SlideIn, "SlideIn");
  }
  fromX = 0;
  fromY = 0;
  wait = 0;

  protected override onStart(): void {
    const { node } = this;
    node.stopActions();
    // Only the direction it comes from: margins may change the other one meanwhile.
    const goal = this.fromX ? { x: node.x } : { y: node.y };
    node.x += this.fromX;
    node.y += this.fromY;
    tween(node).delay(this.wait).to(0.45, goal, "backOut").start();
  }
}
