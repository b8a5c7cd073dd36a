/*
 * Emits particles at a point, with their own picture or one given by the caller. A given picture
 * has to load first, so the emitter stands still until it arrives.
 */
import { Particles, type Point, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { requests } from "@/vq/scripts/requests";
import type { EffectControl } from "./EffectControl";

/** A burst or trail of particles. By itself it lasts a second. */
export class ParticleEffect extends Component {
  static {
    register(ParticleEffect, "ParticleEffect");
  }
  body!: Particles;
  effectControl!: EffectControl;

  protected override onAwake(): void {
    this.body = this.node.get("body").need(Particles);
  }

  initEffect(position: Point, isRecycle: boolean, picture: string): void {
    this.node.angle = 0;
    this.node.setPosition(position.x, position.y);
    this.body.picture = "";
    if (picture) {
      // Not a moment with the pictures of other effects.
      this.body.stop();
      const isWanted = requests.begin(this.node);
      this.LoadSpriteFrame(picture, ({ key }) => {
        if (!isWanted()) return;
        this.body.picture = key;
        this.body.restart();
      });
    } else this.body.restart();
    // The second runs from this call, so the loading of a picture uses up part of it. An early
    // giveBack cancels the timer, which would otherwise end the node's next use.
    if (isRecycle) this.scheduleOnce(() => this.recycle(), 1);
  }

  recycle(): void {
    this.effectControl.giveBack(this);
  }

  onRecycle(): void {
    this.body.stop();
    this.body.picture = "";
    this.ClearDynamicCache();
  }
}
