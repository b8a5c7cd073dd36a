/*
 * Plays the skeleton animation that a row of the effect table names. initEffect resets what an
 * earlier use may have left on the pooled node and then loads the skeleton, and onRecycle empties
 * it again before the node goes back to its pool.
 */
import { register, Skeleton } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import type { EffectControl } from "./EffectControl";

/** An effect drawn by a skeleton. By itself it lasts one pass of its animation. */
export class ExplosionEffect extends Component {
  static {
    register(ExplosionEffect, "ExplosionEffect");
  }
  body!: Skeleton;
  effectControl!: EffectControl;
  private isRecycle = true;

  protected override onAwake(): void {
    this.body = this.node.get("body").need(Skeleton);
    this.body.onPass = () => {
      if (this.isRecycle) this.recycle();
    };
  }

  initEffect(id: number, isRecycle: boolean): void {
    const row = GameManager.dataManager.getConf("effect").get(id)!;
    this.isRecycle = isRecycle;
    this.body.timeScale = 1;
    this.node.scale = row.scale ?? 1;
    this.node.angle = 0;
    this.node.opacity = 255;
    this.LoadSpine(this.body.node, row.url, () => {
      if (!row.Animation || !this.body.hasAnimation(row.Animation)) return;
      this.body.setAnimation(0, row.Animation, row.isLoop);
      // Multiplied, not assigned, so a time scale that the holder set during loading still counts:
      // 2 with a row speed of 1.5 gives 3.
      this.body.timeScale *= row.speed;
    });
  }

  recycle(): void {
    this.effectControl.giveBack(this);
  }

  onRecycle(): void {
    this.body.clearTracks();
    this.body.data = "";
    this.ClearDynamicCache();
  }
}
