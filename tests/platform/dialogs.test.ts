/*
 * Checks two dialogs that depend on time, a countdown and the one for a lost connection, by
 * running the game in steps and looking at what is shown between them.
 */
import { expect, test, vi } from "vitest";
import { Label } from "@/engine";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

test("the countdown shows each second and ends once", async () => {
  const game = await startGame({ screens: false });
  const end = vi.fn();
  vq.ui.openUI(vq.ui.views.waitTime, undefined, null, 3, end);
  await game.until(() => vq.ui.isShowing(vq.ui.views.waitTime));
  const shown = () => game.node("waitTime/view/lbl_countDown").need(Label).string;
  // Half a second in, the text is read well away from its change: 3 at 0.5 seconds, 2 at 1.5, and
  // the end is past by 4.5.
  await game.run(0.5);
  expect(shown()).toBe("3");
  await game.run(1);
  expect(shown()).toBe("2");
  await game.run(3);
  expect(end).toHaveBeenCalledTimes(1);
  expect(vq.ui.isShowing(vq.ui.views.waitTime)).toBe(false);
});

test("a lost connection leads to the reconnect dialog, which only its return closes", async () => {
  const game = await startGame({ screens: false });
  const { events } = vq.event;
  const { disconnectView } = vq.ui.views;
  vq.event.trigger(events.OFF_LINE);
  await game.run(2);
  // A repeated report doesn't open the dialog early: four seconds after the first it is still
  // closed, and after six it is open.
  vq.event.trigger(events.OFF_LINE);
  await game.run(2);
  expect(vq.ui.isShowing(disconnectView)).toBe(false);
  await game.run(2);
  expect(vq.ui.isShowing(disconnectView)).toBe(true);
  const { view } = vq.ui.getCurView()!;
  expect(view.get("bgFrame/lbl_content").need(Label).string).toContain("网络连接已断开");
  await game.touch("disconnectView/view/bgFrame/btnBox/btn_confirm");
  await game.run(1);
  // Confirming while there is still no connection leaves the dialog open.
  expect(vq.ui.isShowing(disconnectView)).toBe(true);
  game.engine.services.isOnline = () => true;
  await game.touch("disconnectView/view/bgFrame/btnBox/btn_confirm");
  expect(vq.ui.isShowing(disconnectView)).toBe(false);
  // What is back in time is no loss.
  vq.event.trigger(events.OFF_LINE);
  await game.run(2);
  vq.event.trigger(events.ON_LINE);
  // The sign of waiting goes as soon as the connection is back, before any more time runs.
  expect(game.node("Canvas/Root/UImodel/loadUI").active).toBe(false);
  await game.run(2);
  expect(vq.ui.isShowing(disconnectView)).toBe(false);
});
