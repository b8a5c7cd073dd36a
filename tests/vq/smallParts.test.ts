/*
 * Builds small framework components on an engine without a page and checks what can be noticed
 * from outside: label texts, events heard, pictures and scale. The tests put their nodes into the
 * engine's scene, and those about time then move a simulated clock with run.pass, which takes at
 * least one step of a sixtieth of a second. The engine is shared by the whole module, so it is
 * created before each test and ended after it.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine, engine, Label, library, node, part, register, Skeleton, Sprite } from "@/engine";
import { Animation } from "@/vq/scripts/Animation";
import { Clip, WrapMode } from "@/vq/scripts/Clip";
import { Component } from "@/vq/scripts/Component";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { SetSpineSkin } from "@/vq/scripts/SetSpineSkin";
import { TouchClick } from "@/vq/scripts/TouchClick";
import { type Run, startEngine } from "./startFramework";

let run: Run;
beforeEach(() => {
  run = startEngine();
});
afterEach(endEngine);

test("numbers roll to their goal in twenty frames, small steps one by one", async () => {
  const label = node("num", {}, [part(Label), part(ScrollNum)]);
  engine.scene.addChild(label);
  const number = label.need(ScrollNum);
  const text = () => label.need(Label).string;
  await run.pass(1 / 60);
  expect(text()).toBe("0");
  // From 0 to 100 in twenty frames makes 5 a frame: 10 after two frames, 100 after eighteen more.
  number.setScrollNum(100);
  await run.pass(2 / 60);
  expect(text()).toBe("10");
  await run.pass(18 / 60);
  expect(text()).toBe("100");
  // A twentieth of 7 would be less than one, so the number falls by one a frame and needs seven
  // frames. The prefix stays for the later setNum, which sets its number without rolling.
  number.setScrollNum(93, "x");
  await run.pass(7 / 60);
  expect(text()).toBe("x93");
  number.setNum(50);
  expect(text()).toBe("x50");
});

test("clicks, double clicks and long presses are told apart", async () => {
  const heard: string[] = [];
  class Ears extends Component {
    static {
      register(Ears, "TestEars");
    }
    hear(kind: string) {
      heard.push(kind);
    }
  }
  const tell = (data: string) => ({ node: null, component: "TestEars", handler: "hear", data });
  const target = node("target", { size: [100, 100] }, [
    part(Ears),
    part(TouchClick, {
      isClick: true,
      clickEvent: tell("click"),
      isDoubleClick: true,
      doubleClickEvent: tell("double"),
      isLongTouch: true,
      longTouchEvent: tell("long"),
    }),
  ]);
  engine.scene.addChild(target);
  const press = async (seconds: number, end: "touchEnd" | "touchCancel" = "touchEnd") => {
    engine.input.touchStart(1, 0, 0);
    await run.pass(seconds);
    engine.input[end](1, 0, 0);
  };
  await press(0.1);
  await run.pass(0.2);
  await press(0.1);
  await run.pass(1);
  expect(heard).toEqual(["double"]);
  // A single click can't be told at the release, since a second press may still make it a double
  // one. That is why nothing new is heard until more time has passed.
  await press(0.1);
  expect(heard).toHaveLength(1);
  await run.pass(0.5);
  expect(heard).toEqual(["double", "click"]);
  // A cancelled press counts as nothing, even three seconds later. The press of 2.5 seconds after
  // it is long, and its release must not add a click.
  await press(0.1, "touchCancel");
  await run.pass(3);
  await press(2.5);
  await run.pass(1);
  expect(heard).toEqual(["double", "click", "long"]);
});

test("clips take a second for a pass, whatever their length", async () => {
  const clip = (aniName: string, wrapMode: WrapMode) =>
    new Clip({ aniName, wrapMode, spriteFrames: ["a", "b", "c", "d"] });
  const target = node("effect", {}, [
    part(Animation, {
      clips: [clip("once", WrapMode.Normal), clip("back", WrapMode.PingPong)],
      dfplay: "back",
    }),
  ]);
  engine.scene.addChild(target);
  const animation = target.need(Animation);
  const picture = () => target.need(Sprite).picture;
  // The way back begins after one second, so 1.1 seconds still show the last picture and 1.9
  // seconds the first one again.
  await run.pass(1.1);
  expect(picture()).toBe("d");
  await run.pass(0.8);
  expect(picture()).toBe("a");
  let finished = 0;
  animation.on("finished", () => finished++);
  expect(animation.play("none")).toBeNull();
  // At double speed 0.3 seconds are 0.6 of a pass, and 0.6 of four pictures is 2.4, the third one.
  // After 0.8 seconds the pass is over: the last picture stays and the end is told once.
  animation.play("once", 2);
  await run.pass(0.3);
  expect(picture()).toBe("c");
  await run.pass(0.5);
  expect([picture(), finished]).toEqual(["d", 1]);
});

test("a pulse starts from the scale that the layout gives", async () => {
  const target = node("button", { scale: 0.8 }, [part(NodeAni, { curAniType: AniType.Scale1 })]);
  engine.scene.addChild(target);
  // The peak is a tenth above the layout's scale: 0.8 * 1.1 = 0.88. The check allows a deviation
  // below 0.05, so a pulse that started from 1 would fail.
  await run.pass(0.5);
  expect(target.scale).toBeCloseTo(0.88, 1);
  await run.pass(0.5);
  expect(target.scale).toBeCloseTo(0.8, 1);
});

test("a part of one figure is dressed anew, and others of its kind stay as they are", () => {
  const plain = { joint: 0, pivotX: 0, pivotY: 0, x: 0, y: 0, needs: 0, without: 0, rank: 0 };
  library.add("skeleton", "res/doll", () => ({
    pictures: ["res/doll/hat"],
    skins: [],
    skinLooks: {},
    animations: {},
    parts: [{ ...plain, picture: "res/doll/hat" }],
    parents: [-1],
    home: [0],
    upright: [],
    springs: [],
    scale: 1,
  }));
  const doll = () => node("doll", {}, [part(Skeleton, { data: "res/doll" }), part(SetSpineSkin)]);
  // Both figures are made from the same skeleton entry, so a change written into that entry would
  // show on the other one too.
  const [one, other] = [doll(), doll()];
  for (const each of [one, other]) engine.scene.addChild(each);
  const worn = () => [one, other].map((each) => each.need(Skeleton).pose()[0]?.picture);
  one.need(SetSpineSkin).setSkinPart("hat", "res/crown");
  // No part has this name; the call must pass without a trace.
  one.need(SetSpineSkin).setSkinPart("tail", "res/crown");
  expect(worn()).toEqual(["res/crown", "res/doll/hat"]);
  one.need(SetSpineSkin).resetPart("hat");
  expect(worn()).toEqual(["res/doll/hat", "res/doll/hat"]);
});
