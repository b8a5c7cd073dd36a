import { Component } from "../core/Component";
import { register } from "../core/classes";
import { Sprite } from "./Sprite";

export interface FrameClip {
  name: string;
  /** Picture keys. */
  frames: string[];
  wrap: "once" | "loop" | "pingpong" | "reverse" | "loopReverse";
  speed?: number;
}

/**
 * Plays clips of pictures on the node's sprite: n pictures at n a second, so one pass lasts a second at speed 1.
 * "finished" is emitted on the node, with the clip's name, by clips that end.
 */
export class FrameAnimation extends Component {
  static {
    register(FrameAnimation, "FrameAnimation");
  }
  clips: FrameClip[] = [];
  /** Played when the node appears; empty for none. */
  start = "";
  speed = 1;
  paused = false;
  private clip: FrameClip | null = null;
  private time = 0;

  get playing(): string {
    return this.clip?.name ?? "";
  }

  protected override onEnable(): void {
    if (this.start && !this.clip) this.play(this.start);
  }

  /** Answers false when there is no such clip. */
  play(name = this.clips[0]?.name ?? "", speed?: number): boolean {
    this.clip = this.clips.find((clip) => clip.name === name && clip.frames.length) ?? null;
    if (!this.clip) return false;
    this.speed = speed ?? this.clip.speed ?? 1;
    this.time = 0;
    this.paused = false;
    this.show();
    return true;
  }

  stop(): void {
    this.clip = null;
  }

  override update(dt: number): void {
    const { clip } = this;
    if (!clip || this.paused) return;
    this.time += dt * this.speed;
    this.show();
    if (this.time < 1 || (clip.wrap !== "once" && clip.wrap !== "reverse")) return;
    this.clip = null;
    this.node.emit("finished", clip.name);
  }

  private show(): void {
    const { frames, wrap } = this.clip!;
    const ends = wrap === "once" || wrap === "reverse";
    const pass = ends ? Math.min(this.time, 1) : wrap === "pingpong" ? this.time % 2 : this.time % 1;
    const back = wrap === "reverse" || wrap === "loopReverse";
    const share = pass > 1 ? 2 - pass : pass;
    const place = Math.min(frames.length - 1, Math.floor(share * frames.length + 1e-6));
    this.node.need(Sprite).picture = frames[back ? frames.length - 1 - place : place]!;
  }
}
