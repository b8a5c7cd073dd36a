import { runAll } from "../core/runAll";
import type { SceneNode } from "../core/SceneNode";
import type { Tween } from "./Tween";

/** All running tweens by their node. */
class Actions {
  private running = new Map<SceneNode, Tween[]>();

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
    runAll([...this.running.values()].flat(), (tween) => {
      const { node } = tween;
      if (!node.activeInHierarchy || !this.running.get(node)?.includes(tween)) return;
      let isOver = true;
      try {
        isOver = tween.run(dt) >= 0;
      } finally {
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
