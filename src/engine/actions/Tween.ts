import type { SceneNode } from "../core/SceneNode";
import { actions } from "./actions";
import { type Easing, easings } from "./easing";
import { mixColors } from "./mixColors";

export interface TweenGoal {
  x?: number;
  y?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  opacity?: number;
  color?: number;
  width?: number;
  height?: number;
}

/** A part of a tween. `run` takes seconds and answers those it did not need, or -1 while it goes on. */
interface Step {
  begin(): void;
  run(dt: number): number;
}

const fields = (goal: TweenGoal) => Object.entries(goal) as [keyof TweenGoal, number][];

class Change implements Step {
  private time = 0;
  private from: [keyof TweenGoal, number, number][] = [];

  constructor(
    private node: SceneNode,
    private duration: number,
    private goal: TweenGoal,
    private easing: Easing,
    private relative: boolean,
  ) {}

  begin(): void {
    this.time = 0;
    this.from = fields(this.goal).map(([key, value]) => {
      const start = this.node[key];
      return [key, start, this.relative ? start + value : value];
    });
  }

  run(dt: number): number {
    this.time += dt;
    const done = this.time >= this.duration;
    const share = done ? 1 : easings[this.easing](this.time / this.duration);
    for (const [key, from, to] of this.from) {
      this.node[key] = key === "color" ? mixColors(from, to, share) : from + (to - from) * share;
    }
    return done ? this.time - this.duration : -1;
  }
}

class Wait implements Step {
  private time = 0;
  constructor(
    private duration: number,
    private each?: (share: number) => void,
  ) {}
  begin(): void {
    this.time = 0;
  }
  run(dt: number): number {
    this.time += dt;
    const done = this.time >= this.duration;
    this.each?.(done ? 1 : this.time / this.duration);
    return done ? this.time - this.duration : -1;
  }
}

class Call implements Step {
  constructor(private callback: () => void) {}
  begin(): void {}
  run(dt: number): number {
    this.callback();
    return dt;
  }
}

class Together implements Step {
  private left: Tween[] = [];
  constructor(private tweens: Tween[]) {}
  begin(): void {
    this.left = this.tweens;
    for (const tween of this.tweens) tween.begin();
  }
  run(dt: number): number {
    let spare = dt;
    this.left = this.left.filter((tween) => {
      const rest = tween.run(dt);
      if (rest >= 0) spare = Math.min(spare, rest);
      return rest < 0;
    });
    return this.left.length ? -1 : spare;
  }
}

class Repeat implements Step {
  private count = 0;
  constructor(
    private tween: Tween,
    private times: number,
  ) {}
  begin(): void {
    this.count = 0;
    this.tween.begin();
  }
  run(dt: number): number {
    let rest = dt;
    // A loop of steps without length must not hold the frame for ever.
    for (let guard = 0; guard < 100; guard++) {
      rest = this.tween.run(rest);
      if (rest < 0) return -1;
      if (++this.count >= this.times) return rest;
      this.tween.begin();
    }
    return -1;
  }
}

/**
 * A chain of changes to one node: `tween(node).to(0.3, { scale: 1.2 }, "backOut").call(done).start()`.
 * It stands still while the node is inactive and ends, without further calls, when the node's actions are stopped.
 */
export class Tween {
  private steps: Step[] = [];
  private place = 0;

  constructor(readonly node: SceneNode) {}

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }

  to(duration: number, goal: TweenGoal, easing: Easing = "linear"): this {
    return this.add(new Change(this.node, duration, goal, easing, false));
  }

  by(duration: number, change: TweenGoal, easing: Easing = "linear"): this {
    return this.add(new Change(this.node, duration, change, easing, true));
  }

  /** Sets values at once. */
  set(goal: TweenGoal): this {
    return this.to(0, goal);
  }

  delay(duration: number): this {
    return this.add(new Wait(duration));
  }

  /** Calls back each frame with the share of the time that has passed, 0 to 1. */
  each(duration: number, callback: (share: number) => void): this {
    return this.add(new Wait(duration, callback));
  }

  call(callback: () => void): this {
    return this.add(new Call(callback));
  }

  /** Runs other tweens (not started themselves) side by side. */
  parallel(...tweens: Tween[]): this {
    return this.add(new Together(tweens));
  }

  /** Repeats another tween; without one, everything so far. */
  repeat(times: number, tween?: Tween): this {
    if (tween) return this.add(new Repeat(tween, times));
    const whole = new Tween(this.node);
    whole.steps = this.steps;
    this.steps = [];
    return this.add(new Repeat(whole, times));
  }

  forever(tween?: Tween): this {
    return this.repeat(Number.POSITIVE_INFINITY, tween);
  }

  start(): this {
    actions.add(this);
    return this;
  }

  /** Ends it where it is; callbacks that were still to come are dropped. */
  stop(): void {
    actions.remove(this);
  }

  begin(): void {
    this.place = 0;
    this.steps[0]?.begin();
  }

  run(dt: number): number {
    let rest = dt;
    while (this.place < this.steps.length) {
      rest = this.steps[this.place]!.run(rest);
      if (rest < 0 || actions.isInterrupted) return -1;
      this.place++;
      this.steps[this.place]?.begin();
    }
    return rest;
  }
}

export const tween = (node: SceneNode): Tween => new Tween(node);
