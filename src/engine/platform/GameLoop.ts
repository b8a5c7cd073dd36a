import type { Engine } from "../Engine";
import type { Renderer } from "../render/Renderer";
import { FrameCap } from "../time/FrameCap";

const STEP = 1 / 60;
/** Browsers wake a hidden page once a second at most. */
const ASLEEP = 1000;

/** Runs the game on the screen's frames. It can be held and stepped by hand, for pictures and tests. */
export class GameLoop {
  private cap = new FrameCap();
  private held = false;
  private begun = false;
  /** The last step still has no picture. */
  private owes = false;
  private asleep = 0;

  constructor(
    private engine: Engine,
    readonly renderer: Renderer,
  ) {
    document.addEventListener("visibilitychange", () => {
      this.cap.reset();
      clearInterval(this.asleep);
      // The scene stands still without frames, the wall clock doesn't: saves and late answers go on.
      if (document.hidden)
        this.asleep = window.setInterval(() => {
          if (!this.held) this.guard(() => engine.clock.run());
        }, ASLEEP);
      engine.events.emit(document.hidden ? "hide" : "show");
    });
  }

  start(): void {
    const frame = (time: number) => {
      requestAnimationFrame(frame);
      const dt = this.held ? 0 : this.cap.frame(time / 1000);
      if (dt > 0) this.advance(dt);
      else if (this.held) this.renderer.render(0);
    };
    // A busy browser may take long to offer the first frame.
    frame(performance.now());
  }

  /** One step and its picture. A step that took a whole frame, as those that build a screen do, is shown in the next one. */
  advance(dt: number): void {
    const start = performance.now();
    this.guard(() => this.engine.step(dt));
    this.owes = !this.owes && performance.now() - start > 1000 * STEP;
    if (this.owes) return;
    this.renderer.render(dt);
    if (this.begun) return;
    this.begun = true;
    this.engine.events.emit("first-frame");
  }

  private guard(work: () => void): void {
    try {
      work();
    } catch (error) {
      // One broken hook must not end the game; the console tells of it.
      console.error(error);
    }
  }

  /** Stops the clockwork until `go`. */
  hold(): void {
    this.held = true;
  }

  go(): void {
    this.held = false;
    this.cap.reset();
  }

  /** Some steps at once, with a picture of the last; late answers get their turn in between. */
  async step(count = 1): Promise<void> {
    const { port1, port2 } = new MessageChannel();
    for (let i = 0; i < count; i++) {
      this.guard(() => this.engine.step(STEP));
      this.renderer.follow(STEP);
      await this.renderer.pages.settled();
      await new Promise((next) => {
        port1.onmessage = next;
        port2.postMessage(0);
      });
    }
    port1.close();
    this.renderer.render(0);
  }
}
