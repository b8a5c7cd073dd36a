/*
 * Checks that a tween which stops or destroys its own node is cut off at once.
 */
import { afterEach, expect, test } from "vitest";
import { endEngine, engine, node, type SceneNode, tween } from "@/engine";
import { startEngine } from "../vq/startFramework";

afterEach(endEngine);

test.each<[string, (one: SceneNode) => void]>([
  ["stopped", (one) => one.stopActions()],
  ["destroyed", (one) => one.destroy()],
])("a node that is %s by its own tween hears no more of it, even in the same frame", (_, end) => {
  startEngine();
  const one = node("one");
  engine.scene.addChild(one);
  let calls = 0;
  const step = tween(one)
    .call(() => {
      calls++;
      end(one);
    })
    .delay(0.01);
  tween(one)
    .forever(step)
    .call(() => calls++)
    .start();
  // One step of 0.1 has room for several rounds of 0.01, so a loop that survived would raise calls
  // above 1.
  engine.step(0.1);
  expect(calls).toBe(1);
});
