/*
 * Feeds frame times in seconds to FrameCap and counts the steps it lets through, at most about 60
 * a second.
 */
import { expect, test } from "vitest";
import { FrameCap } from "@/engine/time/FrameCap";

test.each([
  [60, 600],
  [59.94, 599],
  [60.2, 602],
  [75, 600],
  [120, 600],
  [144, 600],
  [30, 300],
])("at %d frames a second ten seconds are %d steps", (rate, expected) => {
  const cap = new FrameCap();
  let steps = 0;
  let time = 0;
  for (let i = 0; i < rate * 10; i++) {
    // Real frames come a little early or late.
    const dt = cap.frame(i / rate + (i % 3) * 0.0003);
    // A result of 0 means the frame is skipped. Its time isn't lost but goes into a later step: at
    // 144 frames a second, 1440 frames give about 600 steps that still add up to ten seconds.
    if (dt > 0) steps++;
    time += dt;
  }
  expect(Math.abs(steps - expected)).toBeLessThanOrEqual(8);
  expect(time).toBeCloseTo(10, 0);
});

test("time while the page was hidden is gone, and a stalled frame is cut", () => {
  const cap = new FrameCap();
  cap.frame(0);
  // Five seconds without a frame count as 0.1.
  expect(cap.frame(5)).toBeCloseTo(0.1);
  cap.reset();
  // After a reset the gap of 60 seconds isn't measured at all; the frame counts as an ordinary
  // one.
  expect(cap.frame(65)).toBeCloseTo(1 / 60);
});
