/*
 * Checks which clips reach the sound service and when their references are given back. A recorder
 * stands in for the service's play: it notes the url and keeps the ended callback, so that a test
 * can end a playback by calling it. Loading moves on while run.pass lets time go by.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, library } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { type Run, startEngine } from "./startFramework";

for (const name of ["a", "b"])
  library.add("sound", `otherRes/audio/${name}`, () => ({ url: name, duration: 1 }));

let run: Run;
/** What plays, and how each playback is ended. */
let played: string[];
let ends: (() => void)[];
beforeEach(async () => {
  run = startEngine();
  played = [];
  ends = [];
  engine.services.sound.play = ({ url }, _loop, _volume, ended) => {
    played.push(url);
    ends.push(ended);
    return { volume: 1, pitch: 1, pause() {}, resume() {}, stop() {} };
  };
  engine.assets.loadBundle("otherRes", () => {});
  await run.pass(0.05);
});
afterEach(endEngine);

const clip = () => engine.assets.get("otherRes", "audio/a", "sound");

test("music that arrives late plays only if it is still wanted", async () => {
  const [a, b] = ["audio/a", "audio/b"].map((url) => ({ url, recycle: false }));
  vq.audio.playBGM(a);
  // Asked for before the first clip has arrived, so the first one must be dropped when it does.
  vq.audio.playBGM(b);
  await run.pass(0.05);
  expect(played).toEqual(["b"]);
  // This clip has been loaded by now and starts without another pass.
  vq.audio.playBGM(a);
  expect(played).toEqual(["b", "a"]);
  vq.audio.stopBGM();
  expect(played).toHaveLength(2);
});

test("an effect for one use lets go of its clip, however it ends", async () => {
  const effect = { url: "audio/a", recycle: true };
  const finished: string[] = [];
  vq.audio.reload([effect.url]);
  await run.pass(0.05);
  vq.audio.playEffect(effect, false, undefined, () => finished.push("first"));
  let second = 0;
  vq.audio.playEffect(effect, true, (id) => (second = id));
  expect(clip()?.refCount).toBe(3);
  // The count falls from 3 to 1, by two and not by one; what is left goes when the second playback
  // is stopped.
  ends[0]!();
  expect(finished).toEqual(["first"]);
  expect(clip()?.refCount).toBe(1);
  vq.audio.stopEffect(second);
  await run.pass(0.05);
  expect(clip()).toBeNull();
  vq.audio.playEffect({ url: "audio/a", recycle: false });
  await run.pass(0.05);
  vq.audio.playEffect({ url: "audio/a", recycle: false });
  // Without recycle the later playback adds no reference: four playbacks so far, but a count of 1.
  expect([played.length, clip()?.refCount]).toEqual([4, 1]);
});
