import { Emitter, type Listener, register, Sprite } from "@/engine";
import type { Clip } from "./Clip";
import { Component } from "./Component";

export interface PlayState {
  name: string;
  speed: number;
  /** Seconds of the clip's own time. */
  time: number;
}

/** Plays lists of pictures on its node's sprite. Emits "finished" for clips that end. */
export class Animation extends Component {
  static {
    register(Animation, "Animation");
  }
  clips: Clip[] = [];
  /** The clip that plays by default. */
  dfplay = "";
  _clips: Clip[] = [];
  private state: PlayState | null = null;
  private events = new Emitter();

  protected override onAwake(): void {
    if (!this.node.getComponent(Sprite)) this.node.addComponent(Sprite);
    if (this.clips.length) this.initAnis(this.clips);
  }

  /** Replaces all clips. */
  initAnis(clips: Clip[]): void {
    this.removeAllClip();
    this._clips = clips;
    if (this.dfplay) this.play();
  }

  /** Answers the state of the playback, whose speed may be changed, or null for an unknown name. */
  play(name = this.dfplay, speed = 1, startTime = 0): PlayState | null {
    this.stop();
    if (!this.getClipByName(name)) return null;
    this.state = { name, speed, time: startTime };
    this.show();
    return this.state;
  }

  stop(name?: string): void {
    if (!name || this.state?.name === name) this.state = null;
  }

  removeAllClip(): void {
    this.stop();
    this._clips = [];
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.picture = "";
  }

  getClipByName(name: string): Clip | null {
    return this._clips.find((clip) => clip.aniName === name) ?? null;
  }

  on(event: string, callback: Listener, target?: unknown): void {
    this.events.on(event, callback, target);
  }

  off(event: string, callback: Listener, target?: unknown): void {
    this.events.off(event, callback, target);
  }

  override update(dt: number): void {
    const { state } = this;
    if (!state) return;
    state.time += dt * state.speed;
    this.show();
    if (!this.getClipByName(state.name)?.isOver(state.time)) return;
    this.state = null;
    this.events.emit("finished", state);
  }

  private show(): void {
    const clip = this.state && this.getClipByName(this.state.name);
    const sprite = this.getComponent(Sprite);
    if (clip && sprite) sprite.picture = clip.frameAt(this.state!.time);
  }

  protected override onClose(): void {
    this.removeAllClip();
  }
}
