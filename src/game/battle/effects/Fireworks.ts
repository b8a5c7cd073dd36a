import { engine, register } from "@/engine";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Seconds between two bursts. */
const PACE = 0.28;

/** Lets its children burst in turns all over the picture, from a stage's victory until its result. */
export class Fireworks extends Component {
  static {
    register(Fireworks, "Fireworks");
  }
  private turn = 0;

  protected override onAwake(): void {
    const { events } = vq.event;
    vq.event.add(events.Game_End, this, (isWon?: boolean) => {
      if (isWon) this.schedule(this.burst, PACE);
    });
    vq.event.add(events.Game_GameOver, this, () => this.unschedule(this.burst));
  }

  private readonly burst = (): void => {
    const { width, height } = engine.screen;
    const { children } = this.node;
    const star = children[this.turn++ % children.length]!;
    star.setPosition(vq.randomNum(-0.4 * width, 0.4 * width), vq.randomNum(-0.1 * height, 0.4 * height));
    cheer(star);
  };
}
