/*
 * Runs timers and the two frame hooks of enabled components, each when its own run method is
 * called. Each hook has a list in which a removed component leaves a hole, so that the places of
 * the others stay valid during a run; holes are closed once a run is over. Errors go through
 * runAll, so one failing component doesn't cost the others their turn.
 */
import type { ComponentTimers } from "../time/ComponentTimers";
import type { Component } from "./Component";
import { runAll } from "./runAll";

type Hook = "update" | "lateUpdate";

/** Components with a frame hook, in the order in which they were enabled. */
class FrameList {
  private list: (Component | null)[] = [];
  private places = new Map<Component, number>();
  private holes = 0;

  constructor(private hook: Hook) {}

  add(component: Component): void {
    this.places.set(component, this.list.length);
    this.list.push(component);
  }

  remove(component: Component): void {
    const place = this.places.get(component);
    if (place === undefined) return;
    this.places.delete(component);
    this.list[place] = null;
    this.holes++;
  }

  run(dt: number): void {
    // Those enabled during this frame begin with the next one.
    const places = Array(this.list.length).keys();
    // Looks each entry up when its turn comes, so one that was removed earlier in the same frame
    // is no longer called.
    runAll(places, (i) => this.list[i]?.[this.hook](dt));
    // Stands after the loop because closing moves entries. With 33 holes a list of 60 is closed,
    // one of 100 is left as it is.
    if (this.holes > 32 && this.holes * 2 > this.list.length) this.close();
  }

  private close(): void {
    this.list = this.list.filter((component) => component);
    this.holes = 0;
    this.list.forEach((component, i) => {
      this.places.set(component!, i);
    });
  }

  clear(): void {
    this.list = [];
    this.places.clear();
    this.holes = 0;
  }
}

/** Runs timers and frame hooks of everything that is enabled. */
class Scheduler {
  readonly timers = new Set<ComponentTimers>();
  private updates = new FrameList("update");
  private lateUpdates = new FrameList("lateUpdate");

  add(component: Component, updates: boolean, lateUpdates: boolean): void {
    if (updates) this.updates.add(component);
    if (lateUpdates) this.lateUpdates.add(component);
  }

  remove(component: Component): void {
    this.updates.remove(component);
    this.lateUpdates.remove(component);
  }

  runTimers(dt: number): void {
    // Goes through a copy, so timers that come or go during a tick don't change this round.
    runAll([...this.timers], (timers) => timers.tick(dt));
  }

  runUpdates(dt: number): void {
    this.updates.run(dt);
  }

  runLateUpdates(dt: number): void {
    this.lateUpdates.run(dt);
  }

  clear(): void {
    this.timers.clear();
    this.updates.clear();
    this.lateUpdates.clear();
  }
}

export const scheduler = new Scheduler();
