/*
 * Gives a projectile its behaviour as a picture: spinning is set up once on awake, while Init
 * applies the data row of a particular projectile.
 */
import { Particles, register, Sprite, tween } from "@/engine";
import type { GamePropRow } from "@/game/services/rows/battleRows";
import { Component } from "@/vq/scripts/Component";

/** How a projectile's picture moves by itself. */
export enum PropAni {
  none = 0,
  rotate = 1,
}

/** One kind of jet for each element. */
const SPRAYS: Readonly<Record<number, string>> = { 10016: "jet", 10017: "jet_ice", 10018: "jet_venom" };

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
    // Five full turns a second; the body turns and the root's own angle is left alone.
    tween(this.node.get("body")).by(0.2, { angle: 360 }).forever().start();
  }

  Init(conf: GamePropRow): void {
    this.conf = conf;
    const spray = SPRAYS[conf.id];
    if (spray) this.node.get("body").need(Sprite).picture = `gameRes/texture/prop/${spray}`;
    // Projectiles without a smoke child simply skip this.
    this.node.child("particle_texture")?.need(Particles).restart();
  }
}
