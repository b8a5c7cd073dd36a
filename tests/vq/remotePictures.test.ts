import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, node, part, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { type Run, startEngine } from "./startFramework";

let run: Run;
/** The addresses that were fetched. */
let fetched: string[];
beforeEach(() => {
  run = startEngine();
  fetched = [];
  engine.services.fetcher.openPicture = async (_group, url) => {
    fetched.push(url);
    if (url.includes("broken")) throw new Error(url);
    return { width: 64, height: 32 };
  };
});
afterEach(endEngine);

test("a picture from the network is fetched once, shown, and given back with its component", async () => {
  const face = node("face", {}, [part(Sprite), part(Component)]);
  engine.scene.addChild(face);
  const loader = face.need(Component);
  const done: string[] = [];
  loader.LoadRemoteImg(face, "", () => done.push("none"));
  // An empty address calls back at once, without waiting for a frame.
  expect(done).toEqual(["none"]);
  loader.LoadRemoteImg(face, "https://a.invalid/1.png", () => done.push("first"));
  // Replaces the request before it, whose callback is then never called.
  loader.LoadRemoteImg(face, "https://a.invalid/2.png", () => done.push("second"));
  await run.pass(0.1);
  expect(done, "the last one asked for appears").toEqual(["none", "second"]);
  expect([face.need(Sprite).picture, face.width]).toEqual(["remote/https://a.invalid/2.png", 64]);
  loader.LoadRemoteImg(face, "https://a.invalid/broken.png", () => done.push("broken"));
  // Time has to pass while the promise is pending, so both are awaited together.
  expect(await Promise.all([loader.loadRemoteImg("https://a.invalid/1.png"), run.pass(0.1)])).toContain(
    "remote/https://a.invalid/1.png",
  );
  // The broken address has failed by now, and its callback was not called.
  expect(done).toHaveLength(2);
  // Asked for twice but fetched once: the first request was overtaken, yet its picture was kept.
  expect(fetched.filter((url) => url.endsWith("1.png"))).toHaveLength(1);
  const held = () => engine.assets.get("remote", "https://a.invalid/2.png", "picture");
  // The component holds a single reference, and destroying its node gives it back.
  expect(held()?.refCount).toBe(1);
  face.destroy();
  await run.pass(0.1);
  expect(held()).toBeNull();
});
