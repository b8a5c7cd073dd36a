/*
 * Sends single bullets through a small arena and checks what they hit, where they end and how they
 * steer. Each test places its monsters, calls shoot(), which triggers SHOOT_BULLET, and then lets
 * time pass with step(). Results are read from hit points and speeds, from recorded events and
 * from the bullets that are left.
 */
import { expect, it } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { Collide, Hurt } from "@/game/battle/objects";
import { BulletComponent } from "@/game/player/components/BulletComponent";
import { type Arena, arena } from "./arena";

const SUB = 1016;
const STRONG = 1049;

/**
 * at(-1) relies on the bullet being created during the trigger and put at the end of the list.
 */
const shoot = ({ ecs }: Arena, id: number, x: number, y: number, angle = 0, damage = 1) => {
  ecs.events.trigger(ECSEvents.SHOOT_BULLET, id, angle, new Hurt("player", damage), { x, y }, "", 1005);
  return ecs.components.all(BulletComponent).at(-1)!;
};

it("hits the older of two monsters in its way and is gone", () => {
  const world = arena();
  const [first, second] = [world.monster(STRONG, 0, 300), world.monster(STRONG, 10, 300)];
  shoot(world, 1002, 0, 200);
  world.step(0.5);
  expect([first.hp, second.hp]).toEqual([99, 100]);
  expect(world.ecs.components.all(BulletComponent)).toHaveLength(0);
});

it("ends at an obstacle without hurting anybody", () => {
  const world = arena();
  const boss = world.monster(STRONG, 0, 2000);
  boss.addObstacle(new Collide({ pos: { x: 0, y: 300 }, angle: 0 }, { width: 50, height: 50 }));
  shoot(world, 1002, 0, 200);
  world.step(0.5);
  expect(world.heard(ECSEvents.ATK_MONSTER)).toHaveLength(0);
  expect(world.ecs.components.all(BulletComponent)).toHaveLength(0);
});

it("bursts over everything near, hidden or not", () => {
  const world = arena();
  const near = [world.monster(STRONG, 0, 300), world.monster(STRONG, 120, 300)];
  near[1].isHide = true;
  const far = world.monster(STRONG, 400, 300);
  shoot(world, 1001, 0, 120);
  world.step(1);
  expect([...near, far].map(({ hp }) => hp)).toEqual([99, 99, 100]);
});

it("slows once, for five seconds after the last hit, and never a building", () => {
  const world = arena();
  const plane = world.monster(1011, 0, 300);
  plane.hp = 100;
  const house = world.monster(1008, 900, 300);
  // The second round hits at 4 s, while the first slowing still runs. Slowings that added up would
  // push the speed below 40, and without a restart of the five seconds it would be back to normal
  // by the check at 8 s.
  for (let i = 0; i < 2; i++) {
    shoot(world, 1004, 0, 300, 0, 0);
    shoot(world, 1004, 900, 300, 0, 0);
    world.step(4);
    expect([plane.moveSpeed, house.dfMoveSpeedScale]).toEqual([40, 0]);
  }
  world.step(1.1);
  expect(plane.moveSpeed).toBe(100);
});

it("homes in after 200 pixels, the long way round where the numbers say so", () => {
  const world = arena();
  world.monster(SUB, 300, 450).isArrested = true;
  const bullet = shoot(world, 1003, 0, 0);
  world.step(0.4);
  // The target lies up and to the right, a small turn away, yet the angle climbs past 90.
  expect(bullet.angle).toBe(0);
  world.step(0.2);
  expect(bullet.angle).toBeGreaterThan(90);
});
