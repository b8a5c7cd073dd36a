/*
 * Plays the clips of a frameEffect row on a pooled node. InitEffect resets the node, loads the
 * pictures of all clips in one go, builds the clips from them and starts the first. When a clip
 * finishes, the effect gives itself back unless its holder asked to keep it.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Animation } from "@/vq/scripts/Animation";
import { Clip, type WrapMode } from "@/vq/scripts/Clip";
import { Component } from "@/vq/scripts/Component";
import { requests } from "@/vq/scripts/requests";
import type { EffectControl } from "./EffectControl";

/** An effect drawn picture by picture. By itself it ends with a clip that plays once. */
export class FrameEffect extends Component {
  static {
    register(FrameEffect, "FrameEffect");
  }
  bodyAni!: Animation;
  effectControl!: EffectControl;
  private isRecycle = true;

  protected override onAwake(): void {
    this.bodyAni = this.node.get("body").need(Animation);
    this.bodyAni.on("finished", () => {
      if (this.isRecycle) this.Recycle();
    });
  }

  InitEffect(id: number, isRecycle: boolean): void {
    this.isRecycle = isRecycle;
    this.node.angle = 0;
    this.node.scale = 1;
    this.node.opacity = 255;
    this.bodyAni.node.angle = 0;
    this.bodyAni.node.scale = 1;
    const clips = GameManager.dataManager.getConf("frameEffect").get(id)!.clips;
    const urls = clips.flatMap((clip) => clip.urls);
    const isWanted = requests.begin(this.node);
    this.LoadAsset(urls, "picture", (pictures) => {
      // The pictures arrive later, when the node may already serve another purpose, so a stale
      // answer must not replace its clips.
      if (!isWanted()) return;
      // Pairs pictures and urls by position, so both lists must have the same order. A url used by
      // two clips just writes its key twice.
      const keys = new Map(pictures.map((picture, i) => [urls[i], picture.key]));
      this.bodyAni.initAnis(
        clips.map(
          ({ aniName, wrapMode, urls }) =>
            new Clip({
              aniName,
              wrapMode: wrapMode as WrapMode,
              spriteFrames: urls.map((url) => keys.get(url)!),
            }),
        ),
      );
      this.bodyAni.play(clips[0].aniName, clips[0].speed);
    });
  }

  Recycle(): void {
    this.effectControl.giveBack(this);
  }

  onRecycle(): void {
    this.bodyAni.removeAllClip();
    this.ClearDynamicCache();
  }
}
