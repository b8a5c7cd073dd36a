/*
 * Checks in which order an event reaches its listeners, who is served when the list changes during
 * a delivery, and what trigger returns. Listeners are grouped by target, and plain objects, null
 * or components serve as targets. Most listeners come from say, which writes a word into the
 * shared list heard, so the order of words is the order of calls.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Component, endEngine, engine, node, register } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { startEngine } from "./startFramework";

class Listener extends Component {
  static {
    register(Listener, "TestListener");
  }
}

let heard: string[];
beforeEach(() => {
  startEngine();
  heard = [];
});
afterEach(endEngine);

const say = (text: string) => () => {
  heard.push(text);
};

function component(): Listener {
  const made = node("listener");
  engine.scene.addChild(made);
  return made.addComponent(Listener);
}

test("targets are served in the order in which they came, each with all its listeners", () => {
  const [a, b] = [{}, {}];
  vq.event.add("x", a, say("A1"));
  vq.event.add("x", b, say("B1"));
  vq.event.add("x", a, say("A2"));
  // Added during a delivery, "late" misses that one. In the next it comes before B1, because its
  // target was there first.
  vq.event.add("x", b, () => vq.event.add("x", a, say("late")));
  expect(vq.event.trigger("x")).toBe(true);
  expect(heard).toEqual(["A1", "A2", "B1"]);
  vq.event.trigger("x");
  expect(heard.slice(3)).toEqual(["A1", "A2", "late", "B1"]);
});

test("a listener that breaks keeps nobody else from the news", () => {
  vq.event.add("x", {}, () => {
    throw new Error("broken");
  });
  vq.event.add("x", {}, say("B"));
  // The error still reaches the caller, but not before the remaining listeners have been served.
  expect(() => vq.event.trigger("x")).toThrow("broken");
  expect(heard).toEqual(["B"]);
});

test("a delivery goes to those who were there at its start", () => {
  const [a, b] = [{}, {}];
  // The listener for one use must be gone before it is called, or this trigger inside it would
  // never come to an end.
  vq.event.addOnce("x", a, () => vq.event.trigger("x"));
  // Removes b in the inner delivery, yet B is heard there and in the outer one, as both had begun
  // with b on the list. The third trigger finds it gone.
  vq.event.add("x", a, () => vq.event.removeAll(b));
  vq.event.add("x", b, say("B"));
  vq.event.trigger("x");
  // Once in the inner delivery, once in the outer one.
  expect(heard).toEqual(["B", "B"]);
  vq.event.trigger("x");
  expect(heard).toHaveLength(2);
});

test("sleeping components are passed over, and lose what was for one delivery", () => {
  const target = component();
  vq.event.add("x", target, say("always"));
  vq.event.addOnce("x", target, say("once"));
  target.node.active = false;
  // True although nobody was called: a sleeping target still counts as a listener.
  expect(vq.event.trigger("x")).toBe(true);
  target.node.active = true;
  vq.event.trigger("x");
  expect(heard).toEqual(["always"]);
  target.node.destroy();
  expect(vq.event.trigger("x")).toBe(true);
  // The result turns false one trigger after the first that follows the destroy.
  expect(vq.event.trigger("x")).toBe(false);
  expect(heard).toEqual(["always"]);
});

test("bound arguments come first, and an event needs a name", () => {
  let got: unknown[] = [];
  vq.event.add("x", null, (...args) => (got = args), "a", "b");
  vq.event.trigger("x", 1, 2);
  expect(got).toEqual(["a", "b", 1, 2]);
  expect(vq.event.trigger("")).toBe(false);
  expect(console.error).toHaveBeenCalledWith("Listener type is null!");
});
