/*
 * Checks how screens are opened, hidden, closed and stacked, and which hooks and events go with
 * each step. Screen writes its hooks into the shared list calls, while heard collects the
 * arguments of an event. The order of the children of uiRoot is the drawing order, with the last
 * on top. Loading and animations move on with run.pass, so what is checked right after a call must
 * have happened within it.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { defineScreen, type Run, startFramework } from "./startFramework";

let calls: string[];
class Screen extends UIView {
  static {
    register(Screen, "TestScreen");
  }
  protected override onInit() {
    calls.push(`init ${this.node.name}`);
  }
  protected override onShow() {
    // The data is a list turned into text: [1] reads "1" and an empty list reads "", which leaves
    // a space at the end.
    calls.push(`show ${this.node.name} ${this._data}`);
  }
  protected override onClose() {
    calls.push(`close ${this.node.name}`);
  }
}

const { home, option, notice, guide, battle } = new (await import("@/vq/scripts/ViewConfig")).ViewConfig();
for (const name of ["login", "home", "option"]) defineScreen(name, Screen);
defineScreen("notice", Screen, 2);
defineScreen("guide", Screen, 5);

let run: Run;
beforeEach(async () => {
  // Must exist before the framework starts, since hooks may write to it.
  calls = [];
  run = await startFramework();
  // The start leaves the login screen open; closing it lets each test begin with an empty stack.
  vq.ui.closeUI(vq.ui.views.login);
  calls = [];
});
afterEach(endEngine);

const open = async (path: string, ...data: unknown[]) => {
  vq.ui.openUI(path, null, null, ...data);
  await run.pass(0.05);
};
const shown = () => vq.ui.uiRoot.children.map((child) => child.name);
const heard = (event: string) => {
  const list: unknown[][] = [];
  // The list is its own target, so two listeners for one event stay apart.
  vq.event.add(event, list, (...args) => list.push(args));
  return list;
};
const isBlocked = () => engine.scene.get("Canvas/Root/UImodel/blockEvent").active;

test("a screen that is shown already is only drawn on top", async () => {
  await open(home, 1);
  await open(option);
  const updates = heard("UPDATE_VIEW");
  const callback: unknown[] = [];
  // Home is open already, so the callback comes at once. The new data is stored, but onShow is not
  // called again.
  vq.ui.openUI(home, (view) => callback.push(view), null, 7);
  expect(shown()).toEqual(["option", "home"]);
  expect(vq.ui.uiList[home]!._data).toEqual([7]);
  expect(callback).toEqual([vq.ui.uiList[home]]);
  // Being drawn on top does not make home the current screen. That is still option, and the update
  // event names it.
  expect(vq.ui.getCurView()?.viewName).toBe(option);
  expect(updates).toEqual([["option<TestScreen>"]]);
  expect(calls).toEqual(["init home", "show home 1", "init option", "show option "]);
});

test("a hidden screen comes back as the same one, with new data, on top", async () => {
  await open(home, 1);
  await open(option);
  const view = vq.ui.uiList[home]!;
  const inits = heard("home_Init");
  const closes = heard("home_Close");
  // The view is kept for later, but the close event is sent all the same.
  view.HideView();
  expect(shown()).toEqual(["option"]);
  expect(closes).toHaveLength(1);
  calls = [];
  await open(home, 2);
  // No second init, as it is the same view.
  expect(calls).toEqual(["show home 2"]);
  expect(vq.ui.getCurView()).toBe(view);
  // Listening began after the first opening, so this one event comes from the return of the hidden
  // screen.
  expect(inits).toHaveLength(1);
  vq.ui.closeUI(home);
  expect(calls.at(-1)).toBe("close home");
  expect(vq.ui.getCurView()?.viewName).toBe(option);
});

test("touches are blocked while a screen opens, and never longer", async () => {
  const inits = heard("guide_Init");
  await open(guide);
  // The init event waits until the opening is over, and so does the release of touches.
  expect([isBlocked(), inits.length]).toEqual([true, 0]);
  await run.pass(0.5);
  expect([isBlocked(), inits.length]).toEqual([false, 1]);

  // Three ways to leave while the screen is still opening. Each must lift the block at once, not
  // when the animation would have ended.
  for (const leave of [
    () => vq.ui.uiList[notice]!.CloseView(),
    () => vq.ui.hideUI(notice),
    () => vq.ui.closeUI(notice),
  ]) {
    await open(notice);
    expect(isBlocked()).toBe(true);
    leave();
    expect(isBlocked()).toBe(false);
    await run.pass(0.3);
    // A hidden screen would come back as the same view, so it is closed for good before the next
    // round.
    vq.ui.closeUI(notice);
  }
});

test("closing tells at the end of its animation, once", async () => {
  await open(notice);
  await run.pass(0.3);
  const closes = heard("notice_Close");
  const done: number[] = [];
  const view = vq.ui.uiList[notice]!;
  view.CloseView(() => done.push(1));
  await run.pass(0.1);
  // A second call during the animation replaces the first callback and does not lead to a second
  // event.
  view.CloseView(() => done.push(2));
  await run.pass(0.15);
  // 0.25 seconds after the first call and 0.15 after the second, the close has not been announced
  // yet.
  expect(closes).toHaveLength(0);
  await run.pass(0.1);
  expect(closes).toHaveLength(1);
  expect(done).toEqual([2]);
  expect(shown()).toEqual([]);
});

test("two requests for one screen make one, and the second lets go of its layout", async () => {
  vq.ui.openUI(home);
  vq.ui.openUI(home);
  await run.pass(0.05);
  expect(shown()).toEqual(["home"]);
  const prefab = vq.ui.uiList[home]!._prefab!;
  // Both requests loaded the layout, but one view uses it, so one reference must be left.
  expect(prefab.refCount).toBe(1);
  vq.ui.closeUI(home);
  await run.pass(0.05);
  // Closing gives back the last reference, and the layout is unloaded.
  expect(prefab.isValid).toBe(false);
});

test("a missing screen is left out, but the ones nobody can do without offer another try", async () => {
  const modal = engine.scene.get("Canvas/Root/UImodel/modal");
  // Neither this screen nor battle has been defined, so both fail to load.
  await open(vq.ui.views.mulPve);
  expect(modal.active).toBe(false);
  await open(battle);
  expect(modal.active).toBe(true);
  // The loading panel must be gone, or it would stand in the way of the dialog.
  expect(engine.scene.get("Canvas/Root/UImodel/loadUI").active).toBe(false);
});

test("queued actions run when their screen becomes the top one", async () => {
  const ran: string[] = [];
  vq.ui.addPendingEvent(option, () => ran.push("first"));
  // Closes the screen in the middle of its queue. What comes after has to wait until option is on
  // top again, and what has run must not run twice.
  vq.ui.addPendingEvent(option, () => vq.ui.closeUI(option));
  vq.ui.addPendingEvent(option, () => ran.push("later"));
  await open(home);
  expect(ran).toEqual([]);
  await open(option);
  expect(ran).toEqual(["first"]);
  await open(option);
  expect(ran).toEqual(["first", "later"]);
});
