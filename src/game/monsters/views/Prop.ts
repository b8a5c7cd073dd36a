import { Particles, register, tween } from "@/engine";
import type { GamePropRow } from "@/game/services/rows/battleRows";
import { Component } from "@/vq/scripts/Component";

/** How a projectile's picture moves by itself. */
export enum PropAni {
  none = 0,
  rotate = 1,
}

/** An enemy projectile. */
export class Prop extends Component {
  static {
    register(Prop, "Prop");
  }
  aniType = PropAni.none;
  conf!: GamePropRow;
  scaleX = 1;
  scaleY = 1;

  protected override onAwake(): void {
    this.scaleX = this.node.scaleX;
    this.scaleY = this.node.scaleY;
    if (this.aniType !== PropAni.rotate) return;
    tween(this.node.get("body")).by(0.2, { angle: 360 }).forever().start();
  }

  Init(conf: GamePropRow): void {
    this.conf = conf;
    this.node.child("particle_texture")?.need(Particles).restart();
  }
}
