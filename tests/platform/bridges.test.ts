/*
 * Checks the bridges to a native app and to analytics by calling the global entries directly. A
 * fresh game before each test sets up those entries and the shared vq object.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { Native } from "@/platform/Native";
import type { NativePay } from "@/platform/NativePay";
import { PLATFORMS_TYPE } from "@/platform/platformTypes";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

let game: HeadlessGame;
beforeEach(async () => {
  game = await startGame({ screens: false });
});
test("a native app reaches the game by its global entries", async () => {
  const { native, nativePay } = globalThis as unknown as { native: typeof Native; nativePay: NativePay };
  // Silences the log and records it as well, since the calls to the native side are written there.
  const written = vi.spyOn(console, "info").mockImplementation(() => {});
  const answer = vi.fn();
  const id = native._newCB(answer);
  native.callback(id, 5);
  // A callback is dropped once used, so the second answer under the same id only leaves a line in
  // the log.
  native.callback(id, 6);
  expect(answer.mock.calls).toEqual([[5]]);
  const paid = vi.fn();
  nativePay.pay({ id: 1 }, paid);
  expect(written.mock.calls).toEqual([[`no func ${id}`], ["clazz:", "SdkManager"], ["method:", "pay"]]);
  nativePay.onResult(3, 0, "receipt");
  expect(paid.mock.calls).toEqual([[{ code: 0, msg: "", data: "receipt" }]]);
  const online = vi.fn();
  vq.event.add(vq.event.events.ON_LINE, online, online);
  nativePay.onResult(8);
  // The event comes between 0.25 and 0.35 seconds after the result, not at once.
  await game.run(0.25);
  expect(online).not.toHaveBeenCalled();
  await game.run(0.1);
  expect(online).toHaveBeenCalledTimes(1);
});

test("analytics choose the event's data by what is given", () => {
  const aldSendEvent = vi.fn();
  const onEnd = vi.fn();
  vi.stubGlobal("wx", { aldSendEvent, aldStage: { onEnd } });
  // Sent before the platform is set, so it reaches nobody.
  vq.aldSdk.send("before");
  vq.adMgr.platformType = PLATFORMS_TYPE.PLATFORMS_TYPE_WX;
  // With both values the second argument is the key. With only one of them the event's name is the
  // key, and with neither the name is sent alone. A number as second argument sends nothing.
  vq.aldSdk.send("a", "b", "c");
  vq.aldSdk.send("a", "b");
  vq.aldSdk.send("a", null, "c");
  vq.aldSdk.send("a");
  vq.aldSdk.send("a", 5);
  expect(aldSendEvent.mock.calls).toEqual([
    ["a", { b: "c" }],
    ["a", { a: "b" }],
    ["a", { a: "c" }],
    ["a", "a"],
  ]);
  vq.aldSdk.sendEndLevel(12);
  expect(onEnd.mock.calls[0][0]).toMatchObject({ stageId: "12", stageName: "第12关", event: "complete" });
  // With this global present the end of a level no longer goes to wx, so the count stays at 1.
  vi.stubGlobal("KSGameGlobal", {});
  vq.aldSdk.sendEndLevel(12);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
