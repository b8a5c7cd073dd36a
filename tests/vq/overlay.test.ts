/*
 * Checks the layer above the screens: dialogs, the loading panel and short messages. The dialog
 * and the panel are nodes that are switched on and off, so a test can look them up by path even
 * when they are closed. Buttons are pressed by calling click, and messages move and fade while
 * run.pass lets time go by.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Button, endEngine, engine, Label, node } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { defineScreen, type Run, startFramework } from "./startFramework";

defineScreen("login");
let run: Run;
beforeEach(async () => {
  run = await startFramework();
});
afterEach(endEngine);

const at = (path: string) => engine.scene.get(`Canvas/Root/UImodel/${path}`);
const press = (name: string) => at(`modal/view/btnBox/${name}`).need(Button).click();
const says = (path: string) => at(`modal/view/${path}`).need(Label).string;

test("a dialog falls back to its own texts and closes on either answer", () => {
  const answers: string[] = [];
  vq.ui.UImodel.showModal({
    content: "",
    succeed: () => answers.push("yes"),
    fail: () => answers.push("no"),
  });
  expect(["title", "inner", "btnBox/succeed/txt", "btnBox/fail/txt"].map(says)).toEqual([
    "提示",
    "你好！",
    "确认",
    "取消",
  ]);
  press("fail");
  expect([answers, at("modal").active]).toEqual([["no"], false]);
  // This dialog has no answers of its own. Those of the one before must not linger, so pressing
  // succeed adds nothing to the list.
  vq.ui.UImodel.showModal({ showCancel: false });
  expect(at("modal/view/btnBox/fail").active).toBe(false);
  press("succeed");
  expect([answers, at("modal").active]).toEqual([["no"], false]);
});

test("a dialog opened by the answer to another one stays and works", () => {
  const answers: number[] = [];
  vq.ui.UImodel.showModal({
    // Both dialogs use the same node. It has to be closed before the answer is called, or closing
    // would hide the second dialog and lose its answer.
    succeed: () => vq.ui.UImodel.showModal({ content: "第二个", succeed: () => answers.push(2) }),
  });
  press("succeed");
  expect([at("modal").active, says("inner")]).toEqual([true, "第二个"]);
  press("succeed");
  expect([answers, at("modal").active]).toEqual([[2], false]);
});

test("the loading panel stands until the last of those who wait has been served", () => {
  const { UImodel } = vq.ui;
  UImodel.showLoad();
  UImodel.showLoad("正在加载...", "a video");
  // Releases the wait without a name; the one for "a video" goes on holding the panel.
  UImodel.hideLoad();
  expect(at("loadUI").active).toBe(true);
  UImodel.hideLoad("a video");
  expect(at("loadUI").active).toBe(false);
});

test("messages rise, fade and are used again; the plate follows long texts", async () => {
  const list = at("toast/list");
  vq.ui.UImodel.showToast("短");
  await run.pass(0.5);
  vq.ui.UImodel.showToast("一二三四五六七八九十一二三四五六七八九十");
  // The first message is now 0.9 seconds old and the second 0.4.
  await run.pass(0.4);
  const [first, second] = list.children;
  expect(first!.y - second!.y, "the older one makes room").toBeGreaterThan(60);
  // 500 is the width for short texts; a long one widens the plate to the text plus 50.
  expect(first!.get("bg").width).toBe(500);
  expect(second!.get("bg").width).toBe(second!.get("msg").width + 50);
  await run.pass(1.2);
  // The younger message was shown 1.6 seconds ago and has left as well.
  expect(list.children).toHaveLength(0);
  vq.ui.UImodel.showToast("再来");
  // The node that left first is used again, not a new one.
  expect(list.children[0]).toBe(first);
});

test("a message keeps clear of the button that it answers", () => {
  const toast = at("toast");
  const place = toast.y;
  const saysAt = (x: number, y: number) => {
    // The point is given in the space of the message's parent, but touches are in world
    // coordinates.
    const { x: worldX, y: worldY } = toast.parent!.toWorld({ x, y });
    engine.input.touchStart(0, worldX, worldY);
    engine.input.touchEnd(0, worldX, worldY);
    vq.ui.UImodel.showToast("还没有完成");
    return toast.y;
  };
  expect(saysAt(0, place - 20)).toBeGreaterThan(place + 60);
  // A touch far to the side, or at height 200, leaves the message in its usual place. It also
  // shows that the earlier shift does not last.
  expect([saysAt(600, place), saysAt(0, 200)]).toEqual([place, place]);
});

test("a message rises above what the tutor says", async () => {
  const toast = at("toast");
  // Centred on the message and 200 high, so its upper edge is 100 above that place.
  const speech = node("speech", { y: toast.y, size: [600, 200] });
  toast.parent!.addChild(speech);
  vq.ui.UImodel.keepReadable(speech);
  vq.ui.UImodel.showToast("安装成功");
  expect(toast.y).toBeGreaterThan(speech.y + 100);
  speech.active = false;
  vq.ui.UImodel.showToast("安装成功");
  // A hidden speech no longer counts, and the message is back where it began.
  expect(toast.y).toBe(speech.y);
});
