import { Label, type SceneNode, Sprite } from "@/engine";

interface Pieces {
  picture: string;
  fill: string;
  seconds: string;
  /** Shown while the skill is ready. */
  glow?: string;
  video?: string;
}

/** A round button that shows how long its skill still rests. */
export class SkillButton {
  readonly picture: SceneNode;
  private readonly fill: Sprite;
  private readonly seconds: Label;
  private readonly glow: SceneNode | null;
  private readonly video: SceneNode | null;

  constructor(
    readonly node: SceneNode,
    pieces: Pieces,
  ) {
    this.picture = node.get(pieces.picture);
    this.fill = node.get(pieces.fill).need(Sprite);
    this.seconds = node.get(pieces.seconds).need(Label);
    this.glow = pieces.glow ? node.get(pieces.glow) : null;
    this.video = pieces.video ? node.get(pieces.video) : null;
  }

  show(needsVideo = false): void {
    this.node.active = true;
    if (this.video) this.video.active = needsVideo;
  }

  /** Times in seconds: the whole rest, and what has passed of it. */
  update(ready: boolean, coolDown: number, elapsed: number): void {
    this.seconds.node.active = this.fill.node.active = !ready;
    if (this.glow) this.glow.active = ready;
    this.seconds.string = ready ? 0 : coolDown - Math.floor(elapsed);
    if (!ready) this.fill.fillRange = (coolDown - elapsed) / coolDown;
  }
}
