/*
 * Records the hooks of small node trees as text and compares their exact order. Probe writes to
 * the shared log and can run an extra action from its load or end hook, chosen by node name. taken
 * reads the log and empties it, so each check sees only what happened since the one before.
 */
import { beforeEach, expect, test } from "vitest";
import { Component, node, register, SceneNode } from "@/engine";

const log: string[] = [];
/**
 * Actions are looked up when the hook runs, so a test can set them after building its tree.
 */
let onLoad: Record<string, () => void> = {};
let onEnd: Record<string, () => void> = {};

class Probe extends Component {
  static {
    register(Probe, "Probe");
  }
  protected override onLoad(): void {
    // The suffix would show up in a comparison if a node were loaded while inactive.
    log.push(`load ${this.node.name}${this.node.activeInHierarchy ? "" : " asleep"}`);
    onLoad[this.node.name]?.();
  }
  protected override onEnable(): void {
    log.push(`enable ${this.node.name}`);
  }
  protected override onDisable(): void {
    log.push(`disable ${this.node.name}`);
  }
  protected override onDestroy(): void {
    log.push(`end ${this.node.name}`);
    onEnd[this.node.name]?.();
  }
}

const probe = (name: string, children: SceneNode[] = [], active = true) =>
  node(name, { active }, [(built) => built.addComponent(Probe)], children);

let scene: SceneNode;

beforeEach(() => {
  // Emptied in place, because the hooks hold on to this same array.
  log.length = 0;
  onLoad = {};
  onEnd = {};
  scene = new SceneNode("scene");
  scene.startAsRoot();
});

const taken = () => log.splice(0).join(", ");

test("a subtree first loads as a whole, parents first, and is then enabled in the same order", () => {
  const tree = probe("a", [probe("b", [probe("c")]), probe("asleep", [], false), probe("d")]);
  scene.addChild(tree);
  // The inactive child gets neither pass until it is switched on.
  expect(taken()).toBe("load a, load b, load c, load d, enable a, enable b, enable c, enable d");
  tree.child("asleep")!.active = true;
  expect(taken()).toBe("load asleep, enable asleep");
  tree.removeFromParent();
  expect(taken()).toBe("disable a, disable b, disable c, disable asleep, disable d");
  scene.addChild(tree);
  // Attaching the tree again enables it but loads nothing a second time.
  expect(taken()).toBe("enable a, enable b, enable c, enable asleep, enable d");
  tree.destroy();
  expect(taken()).not.toContain("load");
});

test("what a hook attaches gets both passes at once, what it switches off gets no more hooks", () => {
  const tree = probe("a", [probe("b"), probe("c")]);
  onLoad = {
    a: () => tree.addChild(probe("late")),
    b: () => {
      tree.child("c")!.active = false;
    },
  };
  scene.addChild(tree);
  // The late node has both its hooks before b is loaded and even before a is enabled, and isn't
  // enabled again later. b switches c off before c's turn, so c is not even loaded.
  expect(taken()).toBe("load a, load late, enable late, load b, enable a, enable b");
});

test("a hook at the end of a node can take a child out and keep it", () => {
  const [kept, lost] = [probe("kept"), probe("lost")];
  const tree = probe("a", [kept, lost]);
  scene.addChild(tree);
  // The parent's end hook runs before its children are destroyed, which leaves time to take one
  // out.
  onEnd = { a: () => kept.removeFromParent() };
  tree.destroy();
  expect([tree.isValid, kept.isValid, lost.isValid]).toEqual([false, true, false]);
  taken();
  scene.addChild(kept);
  // It was loaded in its first life, so it is only enabled.
  expect(taken()).toBe("enable kept");
});
