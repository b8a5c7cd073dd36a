/*
 * Plays out the attacks and special moves of tentacles in small battles. A test picks tentacles by
 * id, puts monsters where a tentacle is, turns the head with roll() where needed and advances time
 * with step(). Outcomes are read from the records of monsters and claws and from heard(), which
 * lists the arguments of each trigger of an event. That list keeps growing within a world, so
 * several tests note a count first and compare with it later.
 */
import { describe, expect, it } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import { PropComponent } from "@/game/monsters/components/PropComponent";
import { ShellComponent } from "@/game/monsters/components/ShellComponent";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { PropSystem } from "@/game/monsters/systems/PropSystem";
import { ClawState } from "@/game/player/components/ClawState";
import { TongueComponent } from "@/game/player/components/TongueComponent";
import { GameMode } from "@/game/services/gameData";
import { arena } from "./arena";

/** A tentacle that points straight up from (667, 0), with strong monsters placed on its reach. */
const up = (id: number, mode = GameMode.SEA) => arena({ claws: [id], mode });
const SUB = 1016;
const STRONG = 1049;

describe("strikes", () => {
  it("come at the pace and after the wind-up of the tentacle", () => {
    const { heard, monster, step, claws } = up(1002);
    const { x, y } = claws[0].pos;
    monster(STRONG, x, y);
    step(4);
    // Every 1.25 s, each time 20 points.
    const hits = heard(ECSEvents.ATK_MONSTER);
    // 4 / 1.25 = 3.2 intervals fit into the time, so three or four hits can land, depending on
    // when the first one comes.
    expect(hits.length).toBeGreaterThanOrEqual(3);
    expect(hits.length).toBeLessThanOrEqual(4);
    expect((hits[0][1] as Hurt).value).toBe(20);
  });

  it("leave hidden monsters alone until the light finds them", () => {
    const world = arena({ claws: [1001, 1018] });
    // Two tentacles stand on opposite sides of the head, so the light of one does not reach the
    // monster at the other.
    const [left, right] = world.claws;
    const hidden = [left, right].map(({ pos }) => world.monster(SUB, pos.x, pos.y));
    for (const monster of hidden) monster.isHide = true;
    world.step(1);
    expect(hidden.map((monster) => monster.isHide)).toEqual([true, false]);
    expect(world.heard(ECSEvents.ATK_MONSTER)).toHaveLength(0);
  });

  it("of the saw come with the rolling, one each five degrees", () => {
    const { heard, monster, step, claws, roll } = up(1013);
    const { x, y } = claws[0].pos;
    monster(STRONG, x, y);
    step(1);
    expect(heard(ECSEvents.ATK_MONSTER)).toHaveLength(0);
    // The monster was in reach for a whole second without a hit, so the strikes hang on the turned
    // angle. At 140 degrees a second, 0.4 s gives 56 degrees, enough for more than one strike.
    roll(1);
    step(0.4);
    expect(heard(ECSEvents.ATK_MONSTER).length).toBeGreaterThan(1);
  });

  it("of the horn hit each monster once and drive it back", () => {
    const { heard, monster, step, claws } = up(1023);
    const { x, y } = claws[0].pos;
    const target = monster(STRONG, x, y);
    step(2.6);
    expect(heard(ECSEvents.ATK_MONSTER)).toHaveLength(1);
    // The tentacle points up, so away from it means a larger y.
    expect(target.repelPos!.y).toBeGreaterThan(y + 50);
  });
});

it("shoots fans at once and bursts one after another", () => {
  const fan = up(1010);
  fan.step(2.2);
  // The angle is the second argument of the event. Only the first three shots are compared, so a
  // later fan within the 2.2 s does not matter.
  expect(
    fan
      .heard(ECSEvents.SHOOT_BULLET)
      .slice(0, 3)
      .map((args) => args[1]),
  ).toEqual([-15, 0, 15]);

  const burst = up(1009);
  const shots = () => burst.heard(ECSEvents.SHOOT_BULLET).length;
  // Stepping until the first shot makes it the zero point for the pauses: no second shot after
  // 0.05 s, one by 0.13 s, and still no third by 0.43 s.
  while (!shots()) burst.step();
  burst.step(0.05);
  expect(shots()).toBe(1);
  burst.step(0.08);
  expect(shots()).toBe(2);
  burst.step(0.3);
  expect(shots()).toBe(2);
});

it("drops the shots that are still to come when the battle ends", () => {
  const { ecs, heard, step, claws } = up(1009);
  while (claws[0].state !== ClawState.ATTACK) step();
  step(0.42);
  const before = heard(ECSEvents.SHOOT_BULLET).length;
  // The battle is emptied in the middle of an attack. Time then runs on, and neither an exception
  // nor another shot may follow.
  ecs.systems.clear();
  ecs.entities.clear();
  expect(() => step(1)).not.toThrow();
  expect(heard(ECSEvents.SHOOT_BULLET)).toHaveLength(before);
});

it("stands on its lower tentacles on land only", () => {
  // Head angles with the state expected on land, where null means neither foot. The borders
  // themselves are outside: 120 and 240 give no foot, while 121 and 239 do.
  const cases: [number, ClawState | null][] = [
    [120, null],
    [121, ClawState.LEFT],
    [180, ClawState.LEFT],
    [239, ClawState.RIGHT],
    [240, null],
  ];
  const land = up(1001, GameMode.LAND);
  const sea = up(1001);
  for (const [angle, foot] of cases) {
    for (const [{ player, claws, step }, isLand] of [
      [land, true],
      [sea, false],
    ] as const) {
      player.angle = angle;
      step();
      const { state } = claws[0];
      // In the sea the same angles must give neither of the two foot states.
      if (foot && isLand) expect(state).toBe(foot);
      else expect([ClawState.LEFT, ClawState.RIGHT]).not.toContain(state);
    }
  }
});

describe("the shells", () => {
  it("stop a projectile, and snap when it is over", () => {
    const { ecs, claws, step, heard, monster } = up(1015);
    const [claw] = claws;
    const { x, y } = claw.pos;
    monster(STRONG, x, y);
    // The projectile starts 180 pixels above the claw and points down at it, so the shells have to
    // close before it arrives.
    const bullet = ecs.systems.get(PropSystem).addProp(10005, { x, y: y + 180 });
    bullet.angle = 180;
    step();
    expect([claw.state, claw.collide.width, claw.height]).toEqual([ClawState.DEFENSE, 120, 120]);
    ecs.systems.get(PropSystem).deleteProp(bullet);
    const before = heard(ECSEvents.ATK_MONSTER).length;
    // The snap comes between 1.15 and 1.27 s after the projectile is gone, not at once, although a
    // monster stands in reach.
    step(1.15);
    expect(heard(ECSEvents.ATK_MONSTER)).toHaveLength(before);
    step(0.12);
    expect(heard(ECSEvents.ATK_MONSTER)).toHaveLength(before + 1);
  });

  it("break cannon shells with a strike", () => {
    const { ecs, claws, step } = up(1001);
    const prop = ecs.systems.get(PropSystem).addProp(10011, claws[0].pos);
    // Without its sideways speed the shell doesn't drift away before the strike lands.
    prop.getCompoent(ShellComponent)!.vxSpeed = 0;
    step(0.5);
    expect(ecs.components.all(PropComponent)).toHaveLength(0);
  });
});

describe("the tongue", () => {
  it("catches one thing, slams it into others and uses it up", () => {
    const { ecs, claws, step, heard, monster, roll } = up(1017);
    const { x, y } = claws[0].pos;
    const first = monster(SUB, x, y + 150);
    monster(SUB, x, y + 160);
    monster(STRONG, x + 30, y + 220);
    // Waiting for the component finds the moment the tongue shoots out, whatever the wind-up
    // takes.
    while (!ecs.components.all(TongueComponent).length) step();
    step(0.4);
    // Of two monsters ten pixels apart only one is caught. It counts as killed from then on,
    // although its entity lives until it has been slammed into something.
    expect(heard(ECSEvents.KILL_MONSTER)).toHaveLength(1);
    expect(first.isArrested).toBe(true);
    roll(1);
    step(0.6);
    expect(heard(ECSEvents.ATK_MONSTER).length).toBeGreaterThan(0);
    expect(ecs.entities.has(first.entityID)).toBe(false);
    // No second report for what was caught.
    expect(heard(ECSEvents.KILL_MONSTER).filter(([id]) => id === first.entityID)).toHaveLength(1);
  });

  it("comes back empty after 300 pixels", () => {
    const { ecs, claws, step } = up(1017);
    while (!ecs.components.all(TongueComponent).length) step();
    step(0.35);
    expect(ecs.components.all(TongueComponent)).toHaveLength(0);
    expect(claws[0].tongue).toBeNull();
  });
});

describe("the pelican", () => {
  it("swallows what is in its mouth and spits it at others later", () => {
    const { claws, step, heard, monster } = up(1020);
    const { x, y } = claws[0].pos;
    const eaten = [monster(SUB, x, y), monster(SUB, x + 10, y)];
    const coffin = monster(1065, x, y);
    step(0.4);
    // Swallowed monsters are not removed but parked far off at x = -2000, and reported as killed
    // at once. The coffin stood in the same place and is left alone.
    expect(eaten.map(({ pos }) => pos.x)).toEqual([-2000, -2000]);
    expect(coffin.isArrested).toBe(false);
    expect(heard(ECSEvents.KILL_MONSTER)).toHaveLength(2);
    // With the coffin out of the way, the strong monster is the one target left for what is spat
    // out.
    coffin.pos.x = 5000;
    const target = monster(STRONG, x, y + 400);
    step(3.5);
    expect(eaten[0].pos.x).toBeCloseTo(x, 0);
    step(1);
    expect(target.hp).toBeLessThan(100);
  });

  it("forgets what a dying boss takes out of its stomach", () => {
    const { ecs, claws, step, monster } = up(1020);
    const { x, y } = claws[0].pos;
    const eaten = monster(SUB, x, y);
    step(0.4);
    expect(eaten.isArrested).toBe(true);
    ecs.systems.get(MonsterSystem).cleanSceneMonster();
    // The same record serves the next one.
    let next = monster(SUB, 3000, 0);
    // Monster records are used again, so monsters are made until the released record comes up,
    // with at most 50 tries.
    for (let i = 0; next !== eaten && i < 50; i++) next = monster(SUB, 3000, 0);
    expect(next).toBe(eaten);
    const { entityID } = next;
    // Eight seconds go well past the time for spitting. A claw that still held the record would
    // drag this new monster away from x = 3000.
    step(8);
    expect(next.pos.x).toBe(3000);
    expect(ecs.entities.has(entityID)).toBe(true);
  });
});

it("burns only while the octopus stands", () => {
  const { claws, step, heard, monster, roll } = up(1024);
  const target = monster(STRONG, 0, 0);
  // Rolling moves the tentacle, so the target has to be put at its present place again before a
  // missing hit can mean anything.
  const bringBack = () => Object.assign(target.pos, claws[0].pos.clone());
  bringBack();
  const hits = () => heard(ECSEvents.ATK_MONSTER).length;
  step(1);
  expect(hits()).toBeGreaterThan(0);
  roll(1);
  step(0.2);
  // The count is taken 0.2 s after the rolling began, which leaves time for a burn already under
  // way.
  const before = hits();
  step(0.3);
  expect(hits()).toBe(before);
  roll(0);
  bringBack();
  // Standing still again is not enough at once: no hit within 0.9 s, but one by 1.2 s.
  step(0.9);
  expect(hits()).toBe(before);
  step(0.3);
  expect(hits()).toBeGreaterThan(before);
});

it("blows a monster away, and the jellyfish too", () => {
  const { claws, step, monster } = up(1022);
  const { x, y } = claws[0].pos;
  const sub = monster(SUB, x, y);
  const jelly = monster(1050, x, y);
  const boss = monster(SUB, x, y);
  boss.isBoos = true;
  step(0.1);
  // All three stand in the same place. The ordinary one is pushed 100 pixels along the tentacle,
  // 1050 has its speed scale changed, and the one marked as boss stays put.
  expect(sub.repelPos!.y).toBeCloseTo(y + 100, 0);
  expect(jelly.dfMoveSpeedScale).toBe(50);
  expect(boss.repelPos).toBeNull();
});
