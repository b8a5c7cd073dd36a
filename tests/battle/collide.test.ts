/*
 * Checks when two turned boxes touch and when a changed size takes effect. Positions are centres:
 * a unit box reaches 0.5 to the side, or about 0.707 when turned by 45 degrees, so two such boxes
 * touch at a distance of 1.2 but not at 1.3.
 */
import { expect, it } from "vitest";
import { Collide } from "@/game/battle/objects";

const box = (x: number, y: number, width: number, height: number, angle = 0, offx = 0) =>
  new Collide({ pos: { x, y }, angle }, { width, height, offx, offy: 0 });

it("boxes touch where their turned outlines meet", () => {
  const cases: [Collide, Collide, boolean][] = [
    [box(0, 0, 10, 10), box(0, 0, 10, 10), true],
    [box(0, 0, 100, 100), box(5, 5, 2, 2), true],
    [box(0, 0, 10, 1), box(0, 0, 10, 1, 90), true],
    [box(0, 0, 1, 1), box(1.2, 0, 1, 1, 45), true],
    [box(0, 0, 1, 1), box(1.3, 0, 1, 1, 45), false],
    // The offset stays in world axes when its object turns.
    [box(0, 0, 10, 2, 90, 20), box(20, 4, 1, 1), true],
    [box(0, 0, 10, 2, 90, 20), box(0, 20, 1, 1), false],
  ];
  for (const [a, b, touches] of cases) {
    expect(a.isCollide(b)).toBe(touches);
    expect(b.isCollide(a)).toBe(touches);
  }
  const [one] = cases[0];
  // Equal boxes in one place touch, as the first case shows, but a box doesn't touch itself.
  expect(one.isCollide(one)).toBe(false);
});

it("takes a new size only when its shape is made anew", () => {
  const sword = box(0, 0, 10, 10);
  const far = box(20, 0, 2, 2);
  // Width 10 reaches to 5 and width 60 to 30, while the other box begins at 19.
  sword.width = 60;
  expect(sword.isCollide(far)).toBe(false);
  sword.resetRect();
  expect(sword.isCollide(far)).toBe(true);
});
