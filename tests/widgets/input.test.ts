/*
 * Sends touches to the engine's input and checks what buttons, toggles, sliders, blockers, text
 * fields and lists make of them. Touches take effect within the call, so most tests need no time
 * to pass; only the pressed look of a button waits for run.pass. A touch at 0, 0 hits a node that
 * was left at its default place, as long as no camera shifts it.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import {
  Button,
  Camera,
  copyNode,
  EditBox,
  endEngine,
  engine,
  HoleBlocker,
  Label,
  node,
  part,
  ScrollView,
  Slider,
  Sprite,
  Toggle,
  ToggleGroup,
} from "@/engine";
import { type Run, startEngine } from "../vq/startFramework";

let run: Run;
beforeEach(() => {
  run = startEngine();
});
afterEach(endEngine);

/**
 * Presses at x and releases at once, at another x if one is given, which makes a release outside
 * the pressed node.
 */
const tap = (x: number, y = 0, to = x) => {
  engine.input.touchStart(1, x, y);
  engine.input.touchEnd(1, to, y);
};

test("a button clicks inside its area, looks pressed meanwhile, and is silent while it can't be used", async () => {
  const got: unknown[] = [];
  const button = node("button", { size: [100, 60], scale: 2 }, [part(Sprite), part(Button)]);
  engine.scene.addChild(button);
  button.on("click", () => got.push("click"));
  button.on("touch-end", () => got.push("touch"));
  button.on("touch-cancel", () => got.push("cancel"));
  engine.input.touchStart(1, 0, 0);
  await run.pass(0.2);
  expect(button.scale).toBeLessThan(2);
  engine.input.touchEnd(1, 0, 0);
  await run.pass(0.2);
  expect(button.scale).toBe(2);
  // At scale 2 the button reaches 100 to either side, so a release at 300 is outside: it gives a
  // cancel and no click.
  tap(0, 0, 300);
  expect(got).toEqual(["click", "touch", "cancel"]);
  button.need(Button).interactable = false;
  tap(0);
  // The node still passes on its touch events while the button can't be used; only the click is
  // missing.
  expect(got).toEqual(["click", "touch", "cancel", "touch"]);
  expect(button.need(Sprite).grey).toBe(true);
});

test("only the player's changes of a toggle are told, and a group keeps one on", () => {
  const told: string[] = [];
  const toggle = (name: string, x: number) =>
    node(name, { x, size: [50, 50] }, [part(Toggle)], [node("checkmark")]);
  const group = node("group", {}, [part(ToggleGroup)], [toggle("a", -100), toggle("b", 100)]);
  engine.scene.addChild(group);
  for (const { node: one } of group.need(ToggleGroup).toggles) one.on("toggle", () => told.push(one.name));
  // A change by code moves the checkmark but tells nobody.
  group.get("a").need(Toggle).isChecked = true;
  expect(told).toEqual([]);
  // The first tap turns "b" on and "a" off, and only "b" tells of it. The second would turn "b"
  // off, but the group refuses to be without a checked toggle, so nothing is told.
  tap(100);
  tap(100);
  expect(told).toEqual(["b"]);
  expect([group.get("a/checkmark").active, group.get("b/checkmark").active]).toEqual([false, true]);
});

test("a slider follows the finger", () => {
  const slider = node("slider", { size: [200, 20] }, [part(Slider, { progress: 0.1 })], [node("handle")]);
  engine.scene.addChild(slider);
  // The handle runs from -100 to 100, so a progress of 0.1 puts it at -100 + 0.1 * 200 = -80. A
  // finger far beyond the right end is held to progress 1.
  expect(slider.get("handle").x).toBe(-80);
  engine.input.touchStart(1, 0, 0);
  engine.input.touchMove(1, 500, 0);
  expect(slider.need(Slider).progress).toBe(1);
  expect(slider.get("handle").x).toBe(100);
});

test("a blocker lets touches through its hole only", () => {
  const got: string[] = [];
  const button = (name: string, x: number) => node(name, { x, size: [50, 50] }, [part(Button)]);
  const [free, covered] = [button("free", -100), button("covered", 100)];
  const blocker = node("blocker", { size: [2000, 2000] }, [part(HoleBlocker, { hole: free })]);
  // The order matters: the blocker is added last and so lies above both buttons.
  for (const one of [free, covered, blocker]) engine.scene.addChild(one);
  for (const one of [free, covered]) one.on("click", () => got.push(one.name));
  tap(-100);
  tap(100);
  expect(got).toEqual(["free"]);
  // Without a hole the blocker covers everything, the button that was free before included.
  blocker.need(HoleBlocker).hole = null;
  tap(-100);
  expect(got).toEqual(["free"]);
});

test("a field takes what the platform's keyboard gives, up to its length", () => {
  const box = node(
    "box",
    { size: [300, 50] },
    [part(EditBox, { maxLength: 5 })],
    [node("text", {}, [part(Label)]), node("placeholder", {}, [part(Label, { string: "请输入" })])],
  );
  engine.scene.addChild(box);
  engine.services.editText = ({ changed, done }) => {
    changed("1234567");
    return done;
  };
  tap(0);
  expect(box.need(EditBox).string).toBe("12345");
  // The keyboard must not outlive the field.
  box.active = false;
  box.active = true;
  let ended = false;
  // The function that editText returns is the one that closes the keyboard. The field has to call
  // it when it is switched off in the middle of an edit.
  engine.services.editText = () => () => (ended = true);
  box.need(EditBox).edit();
  box.active = false;
  expect(ended).toBe(true);
});

test("a copy is what the layout says, not what became of the original", () => {
  const original = node("item", { x: 5 }, [part(Label, { string: "a" })], [node("inner", { size: [3, 4] })]);
  // The copy below must have the 5 of the layout, not this 9.
  original.x = 9;
  const copy = copyNode(original);
  expect([copy.x, copy.need(Label).string, copy.get("inner").height]).toEqual([5, "a", 4]);
});

test("a list still scrolls after the row under the finger has gone", () => {
  const row = node("row", { size: [200, 400] }, [part(Button)]);
  const list = node(
    "list",
    { size: [200, 200] },
    [part(ScrollView)],
    [node("view", { size: [200, 200] }, [], [node("content", { size: [200, 400] }, [], [row])])],
  );
  engine.scene.addChild(list);
  engine.input.touchStart(1, 0, 0);
  // The touch ends on a node that no longer exists. If the list went on counting that finger as
  // held, the second one could not scroll it.
  row.destroy();
  engine.input.touchEnd(1, 0, 0);
  const content = list.get("view/content");
  const { y } = content;
  engine.input.touchStart(2, 0, 0);
  // The finger moves by 60, but the check asks only for more than 20, which leaves room for the
  // way it takes until the list follows.
  for (const to of [20, 40, 60]) engine.input.touchMove(2, 0, to);
  expect(content.y).toBeGreaterThan(y + 20);
});

test("a button is pressed where the second camera shows it", () => {
  const button = node("button", { x: 5000, size: [100, 100] }, [part(Button)]);
  // The camera stands at 4800, so the button at 5000 appears at 200. The tap at 0 must miss it,
  // hence one click in all.
  engine.scene.addChild(node("map", {}, [part(Camera, { x: 4800 })], [button]));
  let clicks = 0;
  button.on("click", () => clicks++);
  tap(200);
  tap(0);
  expect(clicks).toBe(1);
});
