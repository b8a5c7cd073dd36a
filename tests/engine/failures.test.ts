/*
 * Puts three failures into one engine step, a clock answer, an update hook and a tween call,
 * beside healthy ones of the same kinds. The step must run everything first and then throw one
 * error that holds the messages.
 */
import { afterEach, expect, test } from "vitest";
import { Component, endEngine, engine, node, part, register, tween } from "@/engine";
import { startEngine } from "../vq/startFramework";

class Broken extends Component {
  static {
    register(Broken, "Broken");
  }
  override update(): void {
    throw new Error("broken hook");
  }
}

class Sound extends Component {
  static {
    register(Sound, "Sound");
  }
  steps = 0;
  override update(): void {
    this.steps++;
  }
}

afterEach(endEngine);

test("what fails in a step is told, and everything else has its turn", () => {
  startEngine();
  const sound = node("sound", {}, [part(Sound)]);
  // Added before the sound, so an update loop that stopped at the first error would never reach
  // the sound.
  engine.scene.addChild(node("broken", {}, [part(Broken)]));
  engine.scene.addChild(sound);
  const done: string[] = [];
  engine.clock.later(() => {
    throw new Error("broken answer");
  });
  engine.clock.later(() => done.push("answer"));
  tween(sound)
    .call(() => {
      done.push("call");
      throw new Error("broken call");
    })
    .start();
  // The s flag lets the dot match line breaks between the messages.
  expect(() => engine.step(0.1)).toThrow(/broken answer.*broken hook.*broken call/s);
  // The answer and the tween call were used up in the first step; only the hook fails again.
  expect(() => engine.step(0.1)).toThrow("broken hook");
  expect(done).toEqual(["answer", "call"]);
  expect(sound.need(Sound).steps).toBe(2);
});
