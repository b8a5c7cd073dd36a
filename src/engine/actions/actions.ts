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
    for (const [node, tweens] of [...this.running]) {
      for (const tween of [...tweens]) {
        if (!node.activeInHierarchy) break;
        if (!this.running.get(node)?.includes(tween)) continue;
        if (tween.run(dt) >= 0) this.remove(tween);
      }
    }
  }

  clear(): void {
    this.running.clear();
  }
}

export const actions = new Actions();
