/*
 * Covers how an octopus rolls, stops, takes hits, heals and is slowed, alone and with a partner.
 * Most tests build an arena, set the direction with roll() or trigger the battle's own events, and
 * compare the record of the player after some steps. The expected numbers rest on the usual speeds
 * of 200 pixels and 140 degrees a second.
 */
import { describe, expect, it } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import { getClawAngleList } from "@/game/player/clawAngles";
import { PlayerControlSystem } from "@/game/player/systems/PlayerControlSystem";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { arena } from "./arena";

const LEFT = 1;
const RIGHT = 2;

it("spreads the tentacles around the head and leaves out unknown ones", () => {
  expect(getClawAngleList(1)).toEqual([0]);
  expect(getClawAngleList(2)).toEqual([90, 270]);
  expect(getClawAngleList(3)).toEqual([0, 120, 240]);
  const { player } = arena({ claws: [1001, 99, 1002], ready: false });
  // The unknown id 99 still counts when the circle is divided: with three slots the last tentacle
  // stands at 240, and slot 1 stays free.
  expect([...player.claws].map(([slot, claw]) => [slot, claw.baseAngle])).toEqual([
    [0, 0],
    [2, 240],
  ]);
});

describe("on land", () => {
  it("runs in for four seconds and then rolls as asked", () => {
    const { player, heard, step, roll } = arena({ mode: GameMode.LAND, ready: false });
    roll(LEFT);
    step(4);
    // Asking to roll during the run has no effect, so the head is still at 0.
    expect([player.pos.x, player.pos.y, player.angle]).toEqual([667, -150, 0]);
    expect(heard(ECSEvents.PLAYER_INIT)).toHaveLength(1);
    roll(RIGHT);
    step(1);
    // One second to the right: 667 + 200 = 867, and 0 - 140 + 360 = 220 degrees.
    expect(player.pos.x).toBeCloseTo(867);
    expect(player.angle).toBeCloseTo(220);
  });

  it("stays in the picture at both ends of its way, while the head rolls on", () => {
    const { player, step, roll } = arena({ mode: GameMode.LAND });
    // A free second would end at 4000, so a place below 3900 shows the stop at the right end.
    player.pos.x = 3800;
    roll(RIGHT);
    step(1);
    expect(player.pos.x).toBeGreaterThan(3860);
    expect(player.pos.x).toBeLessThan(3900);
    roll(LEFT);
    player.pos.x = player.getBoundary() + 200;
    // With the angle reset, the 140 degrees below can only come from this second, in which the
    // body was held back.
    player.angle = 0;
    step(1);
    expect(player.pos.x - player.getBoundary()).toBeGreaterThan(100);
    expect(player.angle).toBeCloseTo(140);
  });

  it("is held back by a building and can roll away from it", () => {
    const { player, step, roll, monster, heard } = arena({ mode: GameMode.LAND });
    monster(1008, 1100, 0);
    roll(RIGHT);
    step(4);
    const { x } = player.pos;
    // Without the building, four seconds would lead to 667 + 800 = 1467. The nearness is reported
    // once, not at every step.
    expect(x).toBeLessThan(930);
    expect(heard(ECSEvents.NEARBUILD)).toEqual([["player", 1]]);
    roll(LEFT);
    step(0.5);
    expect(player.pos.x).toBeLessThan(x - 50);
  });
});

it("travels through the sea by itself", () => {
  const { player, step, roll } = arena();
  roll(RIGHT);
  step(1);
  expect(player.pos.x).toBe(667);
  // maxLenght grows to the value that x reaches on land in the same time.
  expect(player.maxLenght).toBeCloseTo(867, 0);
});

it("drops what exceeds a full turn to the left, but not to the right", () => {
  const { ecs, player } = arena();
  const system = ecs.systems.get(PlayerControlSystem);
  player.angle = 359;
  system.rotate(player, 5);
  // 359 + 5 = 364 ends at 0 and not at 4, while 1 - 5 = -4 becomes 356 to the right.
  expect(player.angle).toBe(0);
  player.angle = 1;
  system.rotate(player, -5);
  expect(player.angle).toBe(356);
});

describe("hits", () => {
  const hit = (world: ReturnType<typeof arena>, damage = 1) => {
    world.ecs.events.trigger(ECSEvents.ATK_PLAYER, world.player.entityID, new Hurt("9", damage));
    const { hp, helmetHp, helmetID } = world.player;
    return [hp, helmetHp, helmetID];
  };

  it("go to the shield, then the helmet, then the hit points, 1.2 s apart", () => {
    const world = arena({ skills: [[101]], info: { helmetID: 110002, helmetHp: 2 } });
    // The helmet is set in the user's data as well, since losing it in battle has to clear it
    // there too.
    Object.assign(GameManager.userManager.UserData, { helmetID: 110002, helmetHp: 2 });
    expect(hit(world)).toEqual([3, 2, 110002]);
    world.step(1);
    // Only 1 s after the last hit, so this one changes nothing. The loop below waits 1.3 s each
    // time.
    expect(hit(world)).toEqual([3, 2, 110002]);
    for (const left of [
      [3, 1, 110002],
      [3, 0, 0],
      [2, 0, 0],
      [1, 0, 0],
      [0, 0, 0],
    ]) {
      world.step(1.3);
      expect(hit(world)).toEqual(left);
    }
    expect(GameManager.userManager.UserData.helmetID).toBe(0);
    expect(world.heard(ECSEvents.RENDER_DIE_PLAYER)).toHaveLength(1);
    // Not at the last hit point.
    expect(world.heard(ECSEvents.PLAYER_ONHIT)).toHaveLength(5);
  });

  it("reach the hit points as far as the shield does not hold", () => {
    const world = arena({ skills: [[101]] });
    // The shield takes one of the 3 points, and the other two bring 3 hit points down to 1.
    expect(hit(world, 3)[0]).toBe(1);
    expect(world.heard(ECSEvents.RENDER_HELMET_PLAYER)).toEqual([["player", 0]]);
  });
});

it("adds hearts two seconds after the last one was picked up", () => {
  const { ecs, player, step } = arena({ info: { hp: 1, maxHp: 3 } });
  ecs.events.trigger(ECSEvents.RENDER_ADD_HP, player.pos, 1);
  step(1.5);
  // Picking up again at 1.5 s starts the two seconds anew: nothing yet at 3.4 s, all hearts at 3.6
  // s. 1 + 1 + 4 is cut to the maximum of 3.
  ecs.events.trigger(ECSEvents.RENDER_ADD_HP, player.pos, 4);
  step(1.9);
  expect(player.hp).toBe(1);
  step(0.2);
  expect(player.hp).toBe(3);
});

it("returns to its own speeds after slowings that overlap", () => {
  const { ecs, player, step } = arena();
  const slow = () => ecs.events.trigger(ECSEvents.DEBUFFTO_PLAYER, player, 1001, 2);
  slow();
  step(1);
  // The second slowing starts at 1 s and ends at 3 s. If it took the slowed values for the normal
  // ones, the octopus would be left at 100 and 35.
  slow();
  expect([player.moveSpeed, player.rotateSpeed]).toEqual([100, 35]);
  step(1.9);
  expect(player.moveSpeed).toBe(100);
  step(0.2);
  expect([player.moveSpeed, player.rotateSpeed]).toEqual([200, 140]);
});

it("goes on without the partner when that one dies", () => {
  const { ecs, player, step, heard, claws } = arena({
    mode: GameMode.LAND,
    claws: [1001],
    partner: [1017, 1001],
  });
  const partner = ecs.systems.get(PlayerControlSystem).players.get("player2ID")!;
  const { entityID } = partner;
  for (let i = 0; i < 5; i++) {
    // Longer than the pause between two hits, so each of the five can count.
    step(1.3);
    expect(Math.abs(partner.pos.x - player.pos.x)).toBeLessThan(700);
    ecs.events.trigger(ECSEvents.ATK_PLAYER, entityID, new Hurt("9", 1));
  }
  expect(ecs.entities.has(entityID)).toBe(false);
  expect(claws).toHaveLength(1);
  expect(heard(ECSEvents.RENDER_DIE_AIPLAYER)).toHaveLength(1);
  expect(heard(ECSEvents.RENDER_DIE_PLAYER)).toHaveLength(0);
  // One more second shows that the battle runs on without the partner, as an exception here would
  // fail the test.
  step(1);
});

it("the partner doesn't stay for good where the street ends", () => {
  const { ecs, player, step } = arena({ mode: GameMode.LAND, partner: [1001] });
  const partner = ecs.systems.get(PlayerControlSystem).players.get("player2ID")!;
  const end = 3870;
  // Puts the partner, its goal and the octopus at the end of the street, so nothing draws the
  // partner back at first.
  partner.AIMoveTargetPos.x = partner.pos.x = player.pos.x = end;
  partner.AIStandTime = 3;
  partner.isCanSetNewPos = false;
  // Stops as soon as the partner has left the end, or after 20 s, when the expectation fails.
  for (let seconds = 20; partner.pos.x >= end && seconds; seconds--) step(1);
  expect(partner.pos.x).toBeLessThan(end);
});
