import type { Component } from "../core/Component";
import { scheduler } from "../core/scheduler";

interface Timer {
  callback: (dt: number) => void;
  interval: number;
  left: number;
  repeat: number;
  since: number;
}

/** The timers of one component, in seconds of engine time. They stand still while it is disabled. */
export class ComponentTimers {
  private list: Timer[] = [];

  constructor(readonly owner: Component) {}

  set(callback: (dt: number) => void, interval: number, repeat: number, delay: number): void {
    this.cancel(callback);
    if (!this.owner.isValid) return;
    this.list.push({ callback, interval, left: delay, repeat, since: 0 });
    scheduler.timers.add(this);
  }

  cancel(callback: (dt: number) => void): void {
    this.list = this.list.filter((timer) => timer.callback !== callback);
    if (!this.list.length) scheduler.timers.delete(this);
  }

  clear(): void {
    this.list = [];
    scheduler.timers.delete(this);
  }

  tick(dt: number): void {
    if (!this.owner.isRunning) return;
    for (const timer of this.list) {
      // An earlier callback may have cancelled this one.
      if (!this.list.includes(timer)) continue;
      timer.left -= dt;
      timer.since += dt;
      if (timer.left > 1e-9) continue;
      const since = timer.since;
      timer.since = 0;
      if (timer.repeat-- <= 0) this.cancel(timer.callback);
      // One call a frame at most; what is left over shortens the next wait.
      else timer.left = Math.max(timer.left + timer.interval, 0);
      timer.callback.call(this.owner, since);
    }
  }
}
