/*
 * Shows a shot as either a picture or a skeleton, with an optional particle trail that is a
 * separate effect and is moved along by `update`. `onStart` has to run before an `init` that adds
 * a trail, because it finds the effect control. `onRecycle` gives the trail back and clears the
 * artwork, and the next `init` sets the node up afresh.
 */
import { type Point, register, type SceneNode, Skeleton, Sprite, tween } from "@/engine";
import { EffectControl } from "@/game/battle/effects/EffectControl";
import type { ParticleEffect } from "@/game/battle/effects/ParticleEffect";
import type { BulletRow } from "@/game/services/rows/battleRows";
import { Component } from "@/vq/scripts/Component";
import { wornClawSkin } from "./wornClawSkin";

const TRAIL = 20004;
const EGG = 1001;
const SPLAT = 10007;
const BUNDLE = "gameRes";

/** Draws a shot of the octopus with its trail. */
export class Bullet extends Component {
  static {
    register(Bullet, "Bullet");
  }
  private conf!: BulletRow;
  private body!: SceneNode;
  private sp!: SceneNode;
  private effectControl!: EffectControl;
  private trail: ParticleEffect | null = null;

  protected override onAwake(): void {
    this.body = this.node.get("body");
    this.sp = this.node.get("sp");
  }

  protected override onStart(): void {
    this.effectControl = this.node.parent!.parent!.get("effectControl").need(EffectControl);
  }

  /** `clawID` is the tentacle that fired; its skin dresses the shot too. */
  init(conf: BulletRow, position: Point, clawID?: number): void {
    this.conf = conf;
    const isRig = conf.resType === 2;
    this.body.active = !isRig;
    this.sp.active = isRig;
    // Stays empty for skeletons and for shots without a `clawID`. A skinned shot also goes without
    // the trail of its row.
    const skin = !isRig && clawID ? wornClawSkin(clawID) : "";
    if (isRig) this.LoadSpine(this.sp, `skeleton/bullet/firefly_bullet/${conf.res}`, null, BUNDLE);
    else this.loadPicture(skin);
    this.trail = null;
    // A reused node may still be spinning or turned, so both are stopped and straightened before a
    // new spin of one turn a second begins.
    for (const node of [this.body, this.sp]) {
      node.stopActions();
      node.angle = 0;
      if (conf.aniType === 1) tween(node).by(1, { angle: 360 }).forever().start();
    }
    this.node.setPosition(position.x, position.y);
    if (conf.tail && !skin) {
      this.trail = this.effectControl.addParticEffect(TRAIL, position, false, `particle/${conf.tail}`);
    }
  }

  private loadPicture(skin: string): void {
    const plain = `texture/bullet/bullet${this.conf.id}`;
    const loadPlain = () => this.LoadImage(this.body, plain, null, null, BUNDLE);
    // The skin's name is appended to the plain path, as in `bullet1002_a` for row 1002 and skin
    // `a`, with the plain picture as the fallback.
    if (skin) this.LoadImage(this.body, `${plain}_${skin}`, null, loadPlain, BUNDLE);
    else loadPlain();
  }

  override update(): void {
    if (!this.trail) return;
    this.trail.node.setPosition(this.node.x, this.node.y);
    this.trail.node.angle = this.node.angle;
  }

  onRecycle(): void {
    this.trail?.recycle();
    this.trail = null;
    this.body.need(Sprite).picture = "";
    this.sp.need(Skeleton).data = "";
    this.ClearDynamicCache();
    // Reads the row kept by `init`, so a shot must have been set up before it is recycled. Only
    // the egg leaves a splash, at half size.
    if (this.conf.id !== EGG) return;
    this.effectControl.addExplosionEffect(SPLAT, this.node, true, false).node.scale = 0.5;
  }
}
