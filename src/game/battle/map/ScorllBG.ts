import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Strips are drawn at twice their size. */
const SCALE = 2;

/** An endless strip of background. The further away, the slower it moves. */
export class ScorllBG extends Component {
  static {
    register(ScorllBG, "ScorllBG");
  }
  distance = 1;
  speed = 0;
  /** After this way the strip looks the same again. */
  wrapWidth = 0;
  private looping = false;
  private isPlayGame = false;

  protected override onAwake(): void {
    const { events } = vq.event;
    vq.event.add(events.Game_Pause, this, () => {
      this.isPlayGame = false;
    });
    vq.event.add(events.Game_Resume, this, () => {
      this.isPlayGame = true;
    });
  }

  /** Once the picture is there. */
  init(distance = 1): void {
    const { node } = this;
    const repeat = node.width * SCALE;
    if (!repeat) return;
    this.distance = distance;
    this.speed = 0;
    this.wrapWidth = Math.ceil(node.parent!.width / repeat) * repeat;
    node.scale = SCALE;
    node.width = 2 * this.wrapWidth;
    node.x = this.wrapWidth / 2;
    this.looping = this.isPlayGame = true;
  }

  setSpeed(speed: number): void {
    this.speed = Number.isFinite(speed) ? speed / this.distance : 0;
  }

  override update(dt: number): void {
    if (!this.looping || !this.isPlayGame) return;
    const half = this.wrapWidth / 2;
    const x = this.node.x + this.speed * dt;
    this.node.x = x < -half ? half : x > half ? -half : x;
  }
}
