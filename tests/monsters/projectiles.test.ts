/*
 * Fires single props at an octopus that doesn't walk and checks their flight, their hits and their
 * end. `range` adds the prop system to a fresh `field`, `fire` puts a prop at a point, and `hits`
 * counts the ATK_PLAYER events so far. Where a component needs a target, the test sets it before
 * the first step, and an empty `propList` then shows that the prop has gone.
 */
import { expect, test } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import { BowArrowComponent } from "@/game/monsters/components/BowArrowComponent";
import { IceCubeComponent } from "@/game/monsters/components/IceCubeComponent";
import { MissilePropComponent } from "@/game/monsters/components/MissilePropComponent";
import type { PropComponent } from "@/game/monsters/components/PropComponent";
import { ShellComponent } from "@/game/monsters/components/ShellComponent";
import { PropSystem } from "@/game/monsters/systems/PropSystem";
import { Vec2 } from "@/vq/scripts/Vec2";
import { field } from "./field";

function range() {
  const at = field();
  const props = at.ecs.systems.get(PropSystem);
  const fire = (id: number, x: number, y: number) => props.addProp(id, new Vec2(x, y));
  return { ...at, props, fire, hits: () => at.heard(ECSEvents.ATK_PLAYER).length };
}

test("a missile hits only who stands on its mark when it lands", () => {
  for (const [x, hits] of [
    [0, 1],
    [200, 0],
  ]) {
    const at = range();
    const missile = at.fire(10002, 500, 0).entity.getComponent(MissilePropComponent);
    missile.hurt = new Hurt("7", 1);
    missile.target = new Vec2(x, 0);
    // After 1.6 s the mark must have been drawn exactly once, 50 below the target. The landing
    // falls within the 4 s that follow, and with the octopus at x = 0 only the mark at 0 hits, not
    // the one at 200.
    at.step(1.6);
    expect(at.heard(ECSEvents.RENDER_TAG_MAP)).toEqual([[new Vec2(x, -50), 3.5, 10001]]);
    at.step(4);
    expect(at.hits()).toBe(hits);
    expect(at.props.propList.size).toBe(0);
  }
});

test("arrows and shells arch to the left; only the shell hits on its way", () => {
  for (const [id, type, hits] of [
    [10010, BowArrowComponent, 0],
    [10011, ShellComponent, 1],
  ] as const) {
    const at = range();
    const prop = at.fire(id, 600, 0);
    prop.entity.getComponent(type).init(prop.pos, new Vec2(-600, 0));
    // x = 0 is halfway between 600 and -600, and 166.7 is just under the 168 that the arc must
    // stay below, so the octopus waits where the crest is expected.
    at.octopus.pos.y = 500 / 3;
    let top = 0;
    while (at.props.propList.size) {
      top = Math.max(top, prop.pos.y);
      at.step();
    }
    expect(top).toBeLessThan(168);
    expect(at.hits()).toBe(hits);
  }
});

test("an arrow straight above its target is gone at once", () => {
  const at = range();
  const prop = at.fire(10010, 0, 400);
  prop.entity.getComponent(BowArrowComponent).init(prop.pos, new Vec2(0, 0));
  at.step();
  expect(at.props.propList.size).toBe(0);
});

test("a pinball bounces to the left and leaves after a screen", () => {
  const at = range();
  const ball = at.fire(10006, 0, 0);
  // Lifts the octopus far out of the way, so that the ball can fly its whole course without
  // meeting it.
  at.octopus.pos.y = 2000;
  at.step(2);
  // 560 to the left in 2 s is 280 a second.
  expect(ball.pos.x).toBeCloseTo(-560);
  let top = -200;
  for (let i = 0; i < 150; i++) {
    at.step();
    top = Math.max(top, ball.pos.y);
  }
  expect(top).toBeGreaterThan(180);
  at.step(0.5);
  expect(at.props.propList.size).toBe(0);
});

test("venom splits once, to both sides; an ice ball turns into ice", () => {
  const at = range();
  at.fire(10014, 900, 0);
  // Within 0.9 s the one prop has become two of id 10015. Since they split no further, the list is
  // empty 3 s later.
  at.step(0.9);
  const parts = [...at.props.propList] as PropComponent[];
  expect(parts.map(({ conf }) => conf.id)).toEqual([10015, 10015]);
  expect(parts[0]!.pos.x).toBeLessThan(parts[1]!.pos.x);
  at.step(3);
  expect(at.props.propList.size).toBe(0);
  at.fire(10013, 900, 0).entity.getComponent(IceCubeComponent).targetPos = new Vec2(500, 0);
  at.step(1);
  expect(at.alive(1073)).toHaveLength(1);
});
