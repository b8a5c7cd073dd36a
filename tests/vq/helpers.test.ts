/*
 * Checks the small helpers for numbers, dates, texts, random draws, merging of settings and turned
 * rectangles. Pure results stand in one table of value and expectation. That table is worked out
 * while the tests are being collected, before beforeEach has run, so the helpers in it must do
 * without a started engine.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { endEngine } from "@/engine";
import { format } from "@/vq/scripts/helpers/format";
import { fittingFields } from "@/vq/scripts/helpers/records";
import { joined } from "@/vq/scripts/helpers/texts";
import { Rect } from "@/vq/scripts/Rect";
import { VqMath } from "@/vq/scripts/VqMath";
import { vq } from "@/vq/scripts/vq";
import { startEngine } from "./startFramework";

beforeEach(() => void startEngine());
afterEach(endEngine);

/**
 * Months count from zero, so 6 is July, and the parts are local time, which keeps the results the
 * same in every time zone. Here noon is 09:05:03.
 */
const at = (...parts: [number, number, number, number?, number?, number?]) => new Date(...parts).getTime();
const noon = at(2021, 6, 6, 9, 5, 3);

// Edge cases to keep: 999999 is rounded within its unit and gives 1000K, negative numbers stay as
// they are, and PrefixZero cuts to the last digits, so 100 becomes 00. clampNumber takes its
// bounds in either order. timestampToTime accepts seconds as well as milliseconds. 125.2 seconds
// round up to 126, which is 02:06. disDay counts midnights, so two minutes across one make 1.
// Versions compare by number, 2 being less than 10.
test.each<[unknown, unknown]>([
  [vq.formatter(1000), "1K"],
  [vq.formatter(1234567), "1.23M"],
  [vq.formatter(999999), "1000K"],
  [vq.formatter(999.999), "1000"],
  [vq.formatter(1.005), "1"],
  [vq.formatter(-5000), "-5000"],
  [vq.PrefixZero(7, 2), "07"],
  [vq.PrefixZero(100, 2), "00"],
  [vq.mathAbsBetweenNum(-3, 3), 0],
  [vq.clampNumber(9, 5, 1), 5],
  [vq.timestampToTime(noon), "2021-07-6 "],
  [vq.timestampToTime(noon / 1000, 2), "9:05:03"],
  [vq.dateFormat(noon), "2021-07-06 09:05:03"],
  [vq.dateFormat(noon, "yy-M-d"), "21-7-6"],
  [vq.interval(0, 3725000, 2), "01:02:05"],
  [vq.interval(90061000, 0), "1:01:01:01"],
  [new VqMath().interval(0, 90061000), "01:01:01:01"],
  [new VqMath().timestampToTime(noon), "2021-07-06 "],
  [new VqMath().timestampToTime(noon, 6), "06 :9:05:03"],
  [new VqMath().timeStampStr(3725, 0, 1), "62:05"],
  [new VqMath().timeStampStr(3725, 1), "01时02分05秒"],
  [vq.updateTime(125.2), "02:06"],
  [vq.TimeStampStr(3725), "62分5秒"],
  [vq.disDay(at(2021, 6, 6, 23, 59), at(2021, 6, 7, 0, 1)), 1],
  [vq.MathDirDay(at(2021, 6, 7), at(2021, 6, 6)), 1],
  [vq.contrastVersion("1.2", "1.10"), true],
  [vq.contrastVersion("1.2", "1.2.1"), false],
  [vq.checkemail("to: a.b@c-d.com.cn"), true],
  [vq.checkemail("a@b"), false],
  [joined("描述：", "好"), "描述：好"],
  [joined("50", "金币"), "50金币"],
  [joined("50", "gold"), "50 gold"],
  [joined("50", ""), "50"],
  [vq.jointExSign({ a: 1, sign: 2, b: 3 }, "s"), "a=1&b=3&sign=s"],
  [format("第%s关，%s", 3, "x"), "第3关，x"],
  [format("%2$s de %1$s", "maio", 1, "!"), "1 de maio !"],
])("%s is %s", (result, expected) => {
  expect(result).toBe(expected);
});

test("angles go counter-clockwise from straight up", () => {
  // Up, left, down and right of the first point, in this order.
  const angles = [
    [0, 10],
    [-10, 0],
    [0, -10],
    [10, 0],
  ].map(([x, y]) => vq.getAngle({ x: 0, y: 0 }, { x: x!, y: y! }));
  expect(angles).toEqual([0, 90, 180, 270]);
});

test("random draws keep to their odds", () => {
  const counts = [0, 0, 0, 0];
  for (let i = 0; i < 4000; i++) counts[vq.randomNum(1, 3)]!++;
  expect(counts[0]).toBe(0);
  // The middle number takes half of the draws and the two ends share the rest; even odds would
  // give a third. The tolerance is 0.05, far wider than chance strays in 4000 draws.
  expect(counts[2]! / 4000).toBeCloseTo(0.5, 1);
  const drawn = new Set(Array.from({ length: 500 }, () => vq.randomByWeight([0, 3, 0, 1])));
  // The result is an index, and those of weight 0 must not come up.
  expect([...drawn].sort()).toEqual([1, 3]);
  // With nothing to draw from, the answer is index 0, even for an empty list.
  expect([vq.randomByWeight([]), vq.randomByWeight([0, 0])]).toEqual([0, 0]);
});

test("stored data is laid over defaults, whatever it is", () => {
  const laidOver = (source: unknown) => vq.addObj({ a: 1, b: { c: 2 } } as Record<string, unknown>, source);
  for (const junk of ["{}", null, 5, [1]]) expect(laidOver(junk)).toEqual({ a: 1, b: { c: 2 } });
  expect(laidOver({ a: 3, d: 4 })).toEqual({ a: 3, b: { c: 2 }, d: 4 });
  // JSON.parse makes "__proto__" an ordinary own key, and a plain assignment of it would swap the
  // prototype of the result.
  expect(Object.getPrototypeOf(laidOver(JSON.parse('{"__proto__":{"evil":1}}')))).toBe(Object.prototype);
});

test("settings of another kind are read as they were meant, or left out", () => {
  // The kinds of these values decide how a source is read: "7" becomes 7 for a number and 0
  // becomes false for a boolean. Lists and inner objects are converted part by part, and an
  // unknown inner key such as more is kept.
  const own = { text: "a", count: 1, isOn: true, range: [1, 2], inner: { count: 1 } };
  const fits = (source: object) => fittingFields(source, own);
  expect(
    fits({ text: 20220418, count: "7", isOn: 0, range: ["3", 4], inner: { count: "5", more: "x" } }),
  ).toEqual({ text: "20220418", count: 7, isOn: false, range: [3, 4], inner: { count: 5, more: "x" } });
  // A value that cannot be converted is absent, not NaN or empty, so a default laid below it would
  // survive.
  expect(fits({ text: [], count: "many", isOn: null, range: 3, inner: "x" })).toEqual({});
});

test("turned boxes meet only where they really do", () => {
  const box = (x: number, width: number, height: number, angle: number) => {
    const made = new Rect(x, 0, width, height);
    made.angle = angle;
    return made;
  };
  const square = box(0, 2, 2, 90);
  // The position is the centre. A quarter turn takes the corner (-1, 1) to (-1, -1) and (1, 1) to
  // (-1, 1); rounding removes the error of sine and cosine.
  expect([square.left_up.x, square.left_up.y, square.right_up.y].map(Math.round)).toEqual([-1, -1, 1]);
  // Edges that just touch, here at x = 1, count as meeting.
  expect(new Rect(0, 0, 2, 2).intersects(new Rect(2, 0, 2, 2))).toBe(true);
  // A cross: neither box has a corner inside the other, so a test of corners alone would miss it.
  expect(box(0, 10, 1, 0).intersects(box(0, 10, 1, 90), true)).toBe(true);
  // Half a side plus half a diagonal is 0.5 + 0.707 = 1.207, so the boxes meet at a distance of
  // 1.2 but not at 1.3.
  expect(box(0, 1, 1, 0).intersects(box(1.2, 1, 1, 45), true)).toBe(true);
  expect(box(0, 1, 1, 0).intersects(box(1.3, 1, 1, 45), true)).toBe(false);
});
