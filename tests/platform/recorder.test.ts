/*
 * Tests the recorder of the game against a fake camera that answers its own `start` and `stop` at
 * once. `film` builds the host, the camera and the share function and starts a game on them;
 * `stop` ends a recording and counts how often the waiting caller was told. The usual path is
 * start, stop, clip, share, and the tests break it at different points. `vq.ttRecorder` is shared
 * through `vq`, so `stop` needs the game just for its step.
 */
import { expect, test, vi } from "vitest";
import { fakeHost } from "@/testing/fakeHost";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

interface Answers {
  success(answer: unknown): void;
  fail(error: unknown): void;
}

/** A game on a host that films. */
async function film(own: object = {}) {
  // The arrow functions may name `camera` before it is assigned, since they run later. `own` is
  // spread last and so replaces the usual answers.
  const camera = fakeHost({
    start: () => camera.fire("start"),
    stop: () => camera.fire("stop", { videoPath: "whole" }),
    clipVideo: ({ success }: Answers) => success({ videoPath: "clip" }),
    ...own,
  });
  const share = vi.fn(({ success }: Answers) => success({ videoId: "v" }));
  const hostObject = fakeHost({ getGameRecorderManager: () => camera, shareAppMessage: share });
  const game = await startGame({ host: "tt", hostObject, screens: false });
  return { game, camera, share, recorder: vq.ttRecorder };
}

async function stop(game: HeadlessGame): Promise<number> {
  const stopped = vi.fn();
  vq.ttRecorder.stopRecorder(stopped);
  await game.step();
  return stopped.mock.calls.length;
}

test("without a host that films only the flag moves", async () => {
  const game = await startGame({ screens: false });
  vq.ttRecorder.startRecorder();
  expect([vq.ttRecorder.isCanRecord, vq.ttRecorder.isRecording]).toEqual([false, true]);
  expect(await stop(game)).toBe(1);
  expect(vq.ttRecorder.isRecording).toBe(false);
});

test("the end of a film is shared; two quick taps share once", async () => {
  const { game, share, camera, recorder } = await film();
  recorder.startRecorder();
  game.sleep(60_000);
  expect(await stop(game)).toBe(1);
  // The path told at the stop, "whole", goes into the clip, and the clip's path is what gets
  // shared further down.
  expect(camera.asked("clipVideo")).toEqual([
    [expect.objectContaining({ path: "whole", timeRange: [15, 0] })],
  ]);
  const [success, failure] = [vi.fn(), vi.fn()];
  // No step lies between the taps, so the second arrives while the first may still be under way.
  for (let tap = 0; tap < 2; tap++) recorder.shareRecord(success, failure, null, true);
  await game.step();
  expect(share.mock.calls).toMatchObject([[{ extra: { videoPath: "clip" } }]]);
  expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  { end: "it is too short", length: 4000, own: {} },
  { end: "the host fails", length: 9000, own: { stop: () => {} } },
])("who waits for the film goes on without one when $end", async ({ length, own }) => {
  const { game, camera, share, recorder } = await film(own);
  recorder.startRecorder();
  game.sleep(length);
  const stopped = vi.fn();
  // With `stop` doing nothing, the error fired next is the one notice that can release the caller.
  // In the short case the stop was told already, and the error must not call back again.
  recorder.stopRecorder(stopped);
  camera.fire("error", "full");
  await game.step();
  expect(stopped).toHaveBeenCalledTimes(1);
  expect([recorder.recordingTime, recorder.videoPath]).toEqual([0, undefined]);
  // No path was kept, so there is nothing to hand to the host.
  recorder.shareRecord(vi.fn(), vi.fn(), null, true);
  expect(share).not.toHaveBeenCalled();
});

test("a film ends before the host's limit, and goes on in one more when asked to", async () => {
  const { game, camera, recorder } = await film();
  recorder.startRecorder(undefined, true);
  // The first 298 seconds end one film and start a second, which makes two starts. The next 298
  // end that one too, and the count stays at 2.
  for (const starts of [2, 2]) {
    game.sleep(298_000);
    await game.run(0.1);
    expect(camera.asked("start")).toHaveLength(starts);
  }
  expect([camera.asked("stop").length, recorder.isRecording]).toEqual([2, false]);
});

test("a recorder that breaks as the game is left keeps nobody else from hearing of it", async () => {
  const breaks = () => {
    throw new Error("broken recorder");
  };
  const { game, recorder } = await film({ pause: breaks, resume: breaks });
  recorder.startRecorder();
  const hear = vi.fn();
  for (const event of ["hide", "show"]) {
    // Added after the recording began, so an error let out by an earlier listener would keep
    // `hear` from being called.
    game.engine.events.on(event, hear);
    game.engine.events.emit(event);
  }
  expect(hear).toHaveBeenCalledTimes(2);
});
