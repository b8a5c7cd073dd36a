/*
 * Starts the framework on an engine without a page and checks where the player ends up: on the
 * login screen, or at a dialog that offers another try. startFramework lets 0.2 seconds pass
 * before it answers, so the first screen or the failure is already there. A bundle named in
 * run.broken fails at each opening until the set is cleared, which lets a test decide when a retry
 * succeeds.
 */
import { afterEach, expect, test } from "vitest";
import { Button, endEngine, engine, Label } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { defineScreen, startFramework } from "./startFramework";

afterEach(endEngine);

defineScreen("login");
const uiRoot = () => engine.scene.get("Canvas/Root/UIRoot");

test.each([
  ["nothing", {}],
  ["another language", { vq_localInfo: '{"language":"English","other":1}' }],
  ["broken text", { vq_localInfo: "{lang" }],
  ["null", { vq_localInfo: "null" }],
])("a start with %s stored opens the login screen in Chinese", async (_, stored) => {
  const { storage } = await startFramework(stored);
  // Whatever was stored is replaced as a whole: the other language goes, and so does the extra
  // field beside it.
  expect(storage.getItem("vq_localInfo")).toBe('{"language":"Chinese"}');
  expect(uiRoot().children.map((child) => child.name)).toEqual(["login"]);
  expect(engine.scene.get("Canvas/Root/bg").active).toBe(false);
  expect(engine.scene.get("Canvas/Root/UImodel/loadUI").active).toBe(false);
});

test("a bundle that fails can be loaded again, and the first screen then opens once", async () => {
  const run = await startFramework({}, ["script"]);
  const modal = engine.scene.get("Canvas/Root/UImodel/modal");
  expect(uiRoot().children).toHaveLength(0);
  expect(modal.get("view/inner").need(Label).string).toBe("资源加载出错");
  const again = modal.get("view/btnBox/succeed").need(Button);

  // It fails once more: the dialog that the retry leads to stays and works.
  again.click();
  await run.pass(0.1);
  expect(modal.active).toBe(true);

  run.broken.clear();
  again.click();
  await run.pass(0.1);
  expect(modal.active).toBe(false);
  expect(uiRoot().children).toHaveLength(1);
});

test("another dialog doesn't take away the way on after a failure", async () => {
  const run = await startFramework({}, ["script"]);
  const modal = engine.scene.get("Canvas/Root/UImodel/modal");
  const press = (name: string) => modal.get(`view/btnBox/${name}`).need(Button).click();
  // This second message uses the same modal node. Once it is answered, the load failure must be
  // what the node shows, or the player would have no button for the retry.
  vq.ui.UImodel.showModal({ content: "操作失败，请重试" });
  press("fail");
  expect([modal.active, modal.get("view/inner").need(Label).string]).toEqual([true, "资源加载出错"]);
  run.broken.clear();
  press("succeed");
  await run.pass(0.1);
  expect([modal.active, uiRoot().children.length]).toEqual([false, 1]);
});

test("init works once in a game", async () => {
  await startFramework();
  const { ui } = vq;
  await vq.init();
  // toBe compares identity: a second init must keep the very same object, not build an equal one.
  expect(vq.ui).toBe(ui);
});
