import { runAll } from "../core/runAll";

interface Wait {
  id: number;
  at: number;
  every: number;
  callback: () => void;
}

/**
 * Timers in milliseconds that also run while the scene stands still, and everything that answers later
 * (loads, requests, videos).
 * Whoever steps the engine calls `run`; there are no timers of the platform, so a run can be repeated.
 */
export class Clock {
  private waits = new Map<number, Wait>();
  private soon: (() => void)[] = [];
  private nextId = 1;
  private passed = 0;
  private seen: number;

  constructor(private readonly now: () => number) {
    this.seen = now();
  }

  /** Milliseconds since the start. They go on when somebody sets the device's clock back. */
  get elapsed(): number {
    const now = this.now();
    this.passed += Math.max(0, now - this.seen);
    this.seen = now;
    return this.passed;
  }

  /** Calls back in a later task, never inside the call. */
  later(callback: () => void): void {
    this.soon.push(callback);
  }

  after(ms: number, callback: () => void): number {
    return this.add(ms, 0, callback);
  }

  every(ms: number, callback: () => void): number {
    return this.add(ms, Math.max(1, ms), callback);
  }

  cancel(id: number): void {
    this.waits.delete(id);
  }

  private add(ms: number, every: number, callback: () => void): number {
    const id = this.nextId++;
    this.waits.set(id, { id, at: this.elapsed + ms, every, callback });
    return id;
  }

  run(): void {
    const soon = this.soon;
    this.soon = [];
    runAll([() => runAll(soon, (callback) => callback()), () => this.runWaits()], (part) => part());
  }

  private runWaits(): void {
    const now = this.elapsed;
    const due = [...this.waits.values()]
      .filter((wait) => wait.at <= now)
      .sort((a, b) => a.at - b.at || a.id - b.id);
    runAll(due, (wait) => {
      if (!this.waits.has(wait.id)) return;
      if (!wait.every) this.waits.delete(wait.id);
      // After a long pause it goes on from now, instead of making up for every missed call.
      else wait.at = now > wait.at + wait.every * 5 ? now + wait.every : wait.at + wait.every;
      wait.callback();
    });
  }

  clear(): void {
    this.waits.clear();
    this.soon = [];
  }
}
