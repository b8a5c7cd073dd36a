import { register, type TweenGoal, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Moves its node between two poses for ever: a boat on its waves, a lamp on its string. */
export class Swing extends Component {
  static {
    register(Swing, "Swing");
  }
  from: TweenGoal = {};
  to: TweenGoal = {};
  /** For one way. */
  seconds = 1;
  /** Rests that long in the first pose. */
  pause = 0;

  protected override onAwake(): void {
    const { node, from, to, seconds, pause } = this;
    Object.assign(node, from);
    tween(node)
      .forever(tween(node).delay(pause).to(seconds, to, "sineInOut").to(seconds, from, "sineInOut"))
      .start();
  }
}
