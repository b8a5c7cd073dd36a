import type { SkeletonAnimation } from "./SkeletonData";

interface Queued {
  name: string;
  animation: SkeletonAnimation;
  loop: boolean;
}

/** What one layer of a skeleton plays. */
export class Track {
  name = "";
  animation: SkeletonAnimation | null = null;
  loop = false;
  time = 0;
  /** Played to its end and not repeated. */
  finished = false;
  private queue: Queued[] = [];

  constructor(private changed: (soft: boolean) => void) {}

  get running(): boolean {
    return this.animation !== null && !this.finished;
  }

  /** Does it move joints? */
  get holds(): boolean {
    return this.running || this.animation?.hold === true;
  }

  /** Drops what is queued. */
  play(name: string, animation: SkeletonAnimation, loop: boolean): void {
    this.queue.length = 0;
    this.start({ name, animation, loop }, 0);
  }

  /** Plays it at the end of the present pass, at once when nothing runs. */
  add(name: string, animation: SkeletonAnimation, loop: boolean): void {
    if (this.running) this.queue.push({ name, animation, loop });
    else this.play(name, animation, loop);
  }

  clear(): void {
    this.queue.length = 0;
    this.name = "";
    this.animation = null;
    this.changed(true);
  }

  /** Tells of every pass that ends; the listener may play something else. */
  step(dt: number, passed: (name: string) => void): void {
    if (!this.running) return;
    this.time += dt;
    while (this.animation && !this.finished && this.time >= this.animation.duration) {
      const { animation } = this;
      const rest = this.time - animation.duration;
      this.time = animation.duration;
      this.finished = !this.loop;
      const queued = this.queue.length;
      passed(this.name);
      if (this.animation !== animation || this.time !== animation.duration) return;
      const next = queued > 0 ? this.queue.shift() : undefined;
      if (next) this.start(next, rest);
      else if (this.loop) this.time = rest;
      else this.changed(!animation.sharp);
    }
  }

  private start({ name, animation, loop }: Queued, time: number): void {
    this.name = name;
    this.animation = animation;
    this.loop = loop;
    this.time = time;
    this.finished = false;
    this.changed(!animation.sharp);
  }
}
