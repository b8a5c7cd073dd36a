/*
 * Keeps the started tweens in lists by node and moves them on once a frame, until they are over or
 * stopped. Stopping only takes a tween off its list; the run and the tween itself notice that it
 * is missing.
 */
import { runAll } from "../core/runAll";
import type { SceneNode } from "../core/SceneNode";
import type { Tween } from "./Tween";

/** All running tweens by their node. */
class Actions {
  private running = new Map<SceneNode, Tween[]>();
  /** The one that has its turn. */
  private current: Tween | null = null;

  /** Was it stopped by what it has just done? */
  get isInterrupted(): boolean {
    // Lets Tween.run leave its chain when a callback has just stopped it, before the next step
    // begins.
    return this.current !== null && !this.isRunning(this.current);
  }

  private isRunning(tween: Tween): boolean {
    return this.running.get(tween.node)?.includes(tween) ?? false;
  }

  add(tween: Tween): void {
    tween.begin();
    const known = this.running.get(tween.node);
    if (known) known.push(tween);
    else this.running.set(tween.node, [tween]);
  }

  remove(tween: Tween): void {
    const left = this.running.get(tween.node)?.filter((other) => other !== tween);
    if (left?.length) this.running.set(tween.node, left);
    else this.running.delete(tween.node);
  }

  stop(node: SceneNode): void {
    this.running.delete(node);
  }

  count(node: SceneNode): number {
    return this.running.get(node)?.length ?? 0;
  }

  run(dt: number): void {
    // Goes through a copy, so tweens started meanwhile wait for the next frame; those stopped
    // meanwhile are still in it and are skipped by the check below.
    runAll([...this.running.values()].flat(), (tween) => {
      if (!tween.node.activeInHierarchy || !this.isRunning(tween)) return;
      this.current = tween;
      let isOver = true;
      try {
        isOver = tween.run(dt) >= 0;
      } finally {
        this.current = null;
        // One that failed would fail in every frame.
        if (isOver) this.remove(tween);
      }
    });
  }

  clear(): void {
    this.running.clear();
  }
}

export const actions = new Actions();
