/*
 * Reads the chosen movement once, when the component awakes, and runs it as an endless tween on
 * its own node. Most movements are lists of timed steps that become one repeated chain; the cloud
 * instead starts a new tween for each crossing. Changing the type later does not switch a movement
 * that is running.
 */
import { engine, register, type Tween, type TweenGoal, tween } from "@/engine";
import { Component } from "./Component";

/** Small movements that never end. */
export const AniType = {
  None: 0,
  Ficker1: 1,
  Sway: 2,
  CloudFlutter: 3,
  UpDown: 4,
  BoxSnake: 5,
  Ficker2: 6,
  AutoRotation: 7,
  QuickSway: 8,
  Scale1: 9,
  Rock: 10,
  Snore: 11,
} as const;
export type AniType = (typeof AniType)[keyof typeof AniType];

type Step = [seconds: number, goal?: TweenGoal];

/**
 * `turns(0.8, 10, -10)` gives two steps of 0.8 s each, first to angle 10, then to -10.
 */
const turns = (seconds: number, ...angles: number[]): Step[] => angles.map((angle) => [seconds, { angle }]);

/** These swing rather than jerk. */
const SOFT: AniType[] = [AniType.UpDown, AniType.Scale1, AniType.Rock];

/** Units in a second. */
const CLOUD_SPEED = 38;

/** Gives its node one of the movements. */
export class NodeAni extends Component {
  static {
    register(NodeAni, "NodeAni");
  }
  curAniType: AniType = AniType.None;
  upDownSpeed = 5;
  upDownTime = 0.5;
  private nodeScale = 1;
  private nodeY = 0;

  protected override onAwake(): void {
    // Taken before any tween moves the node, since the steps are measured from this resting scale
    // and height.
    this.nodeScale = this.node.scale;
    this.nodeY = this.node.y;
    if (this.curAniType === AniType.None) return;
    this.node.stopActions();
    if (this.curAniType === AniType.CloudFlutter) this.drift();
    else if (this.curAniType === AniType.Sway) {
      // The lead-in covers 10 degrees in 0.4 s, the loop 20 in 0.8 s. It ends at -10, where each
      // round of the loop ends too, so repeats join without a jump.
      tween(this.node)
        .to(0.4, { angle: -10 })
        .forever(this.chain(turns(0.8, 10, -10)))
        .start();
    } else {
      tween(this.node)
        .forever(this.chain(this.steps(this.curAniType)))
        .start();
    }
  }

  private steps(type: AniType): Step[] {
    const { nodeScale: scale, nodeY: y, upDownTime: half, upDownSpeed: height } = this;
    // Steps of zero seconds reset the start of a round: without the one in AutoRotation, the angle
    // would stay at -360 and the next round would have nothing to turn.
    const loops: Partial<Record<AniType, Step[]>> = {
      [AniType.Ficker1]: [[0.2, { opacity: 0 }], [0.5], [0.2, { opacity: 255 }], [0.5]],
      [AniType.Ficker2]: [[0.1, { opacity: 255 }], [1], [0.1, { opacity: 0 }], [0.5]],
      [AniType.QuickSway]: [...turns(0.1, 6, -6, 6, -6, 0), [1]],
      [AniType.BoxSnake]: [...turns(0.1, -3, 3, -3, 3, 0), [1.5]],
      [AniType.AutoRotation]: [...turns(5, -360), ...turns(0, 0)],
      [AniType.Scale1]: [
        [0.5, { scale: scale * 1.1 }],
        [0.5, { scale }],
      ],
      [AniType.UpDown]: [
        [half, { y: y + height }],
        [half, { y }],
      ],
      [AniType.Rock]: turns(1.6, 3, -3),
      [AniType.Snore]: [
        [0, { y: y - 12, opacity: 0 }],
        [0.6, { y, opacity: 255 }],
        [1, { y: y + 12 }],
        [0.6, { y: y + 24, opacity: 0 }],
        [0.5],
      ],
    };
    return loops[type] ?? [];
  }

  private chain(steps: Step[]): Tween {
    const chain = tween(this.node);
    const easing = SOFT.includes(this.curAniType) ? "sineInOut" : "linear";
    // A step without a goal is a pause.
    for (const [seconds, goal] of steps) goal ? chain.to(seconds, goal, easing) : chain.delay(seconds);
    return chain;
  }

  /** Leaves the screen at its left and comes back from the right. */
  private drift(): void {
    const { node } = this;
    // With a screen of 720 and a centred node 100 wide this is 410, just past the edge.
    const far = (engine.screen.width + node.width) / 2;
    const seconds = Math.abs(-engine.screen.width - node.x + node.width / 2) / CLOUD_SPEED;
    tween(node)
      .to(seconds, { x: -far })
      .call(() => {
        node.x = far;
        this.drift();
      })
      .start();
  }
}
