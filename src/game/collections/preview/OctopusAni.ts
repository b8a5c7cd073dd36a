import { type Point, register, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

export enum OctopusPart {
  NONE,
  Tentacle2,
  HeadShadow,
  Head,
  Tentacle,
  TentacleShadow,
}

interface Bob {
  /** How far the part rises while it rests in its place. */
  height: number;
  /** The same after it has come up; smaller for the front tentacles. */
  heightAfter: number;
  seconds: number;
}

const BOBS: Partial<Record<OctopusPart, Bob>> = {
  [OctopusPart.Tentacle2]: { height: 10, heightAfter: 10, seconds: 1.2 },
  [OctopusPart.Head]: { height: 8, heightAfter: 8, seconds: 1.5 },
  [OctopusPart.Tentacle]: { height: 6, heightAfter: 2, seconds: 1.5 },
};

/** Where the shadows settle. */
const SHADOWS: Partial<Record<OctopusPart, number>> = {
  [OctopusPart.HeadShadow]: 0,
  [OctopusPart.TentacleShadow]: 12,
};

/** Lets one part of the big octopus of the home screen bob, come up from the water and sink. */
export class OctopusAni extends Component {
  static {
    register(OctopusAni, "OctopusAni");
  }
  octopusPart = OctopusPart.NONE;
  private home: Point = { x: 0, y: 0 };

  protected override onAwake(): void {
    this.home = { x: this.node.x, y: this.node.y };
    this.playAni();
  }

  playAni(): void {
    const bob = BOBS[this.octopusPart];
    if (bob) this.repeatAni(bob.seconds, bob.height);
  }

  repeatAni(seconds: number, height: number): void {
    const { node, home } = this;
    node.stopActions();
    tween(node)
      .forever(
        tween(node)
          .to(seconds, { x: home.x, y: home.y + height }, "sineInOut")
          .to(seconds, home, "sineInOut"),
      )
      .start();
  }

  appearAni(): void {
    const { node, octopusPart } = this;
    node.stopActions();
    const bob = BOBS[octopusPart];
    const rest = SHADOWS[octopusPart];
    if (bob) {
      node.setPosition(0, -node.height - 20);
      tween(node)
        .to(1.5, { x: 0, y: 16 })
        .to(0.3, { y: -6 })
        .to(0.1, { y: 0 })
        .call(() => this.repeatAni(bob.seconds, bob.heightAfter))
        .start();
    } else if (rest !== undefined) {
      node.setPosition(0, node.height);
      tween(node).to(1.2, { x: 0, y: -6 }).to(0.3, { y: 16 }).to(0.1, { y: rest }).start();
    }
  }

  disappearAni(): void {
    const { node } = this;
    node.stopActions();
    if (!BOBS[this.octopusPart]) return;
    node.setPosition(0, 0);
    tween(node)
      .to(0.3, { y: 6 })
      .to(1.5, { y: -node.height - 20 })
      .start();
  }
}
