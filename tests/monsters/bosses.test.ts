/*
 * Sets bosses and jointed monsters on a test field, wounds them by chosen amounts and moves time
 * on to check their phases, rhythms and parts. Events show strikes, shots, calls and deaths, and
 * the components are read directly where a phase or a joint leaves no event. Hits and steps depend
 * on their order, since a boss may change its form, lose a part or become invincible in between.
 * Most numbers are measured from the octopus, which some tests move to bring an attack about or to
 * prevent it.
 */
import { expect, test } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { ChainComponent } from "@/game/monsters/components/ChainComponent";
import { CrabbossComponent } from "@/game/monsters/components/CrabbossComponent";
import { EagleManComponent } from "@/game/monsters/components/EagleManComponent";
import { HopperBossComponent } from "@/game/monsters/components/HopperBossComponent";
import { MimebossComponent } from "@/game/monsters/components/MimebossComponent";
import { PillbugBossComponent } from "@/game/monsters/components/PillbugBossComponent";
import { RobooctobossComponent } from "@/game/monsters/components/RobooctobossComponent";
import { SandwormComponent } from "@/game/monsters/components/SandwormComponent";
import { GameMode } from "@/game/services/gameData";
import { distance } from "@/vq/scripts/helpers/geometry";
import { vq } from "@/vq/scripts/vq";
import { field } from "./field";

const land = () => field({ mode: GameMode.LAND });

test("the fish boss closes in, circles and spits one small fish every 4 s; a hit throws it back once", () => {
  const at = field();
  const boss = at.add(1005, 0, 375, true);
  at.step(0.4);
  // It swims 60 a second: 375 less 0.4 times 60 is 351.
  expect(boss.pos.y).toBeCloseTo(351);
  at.step(5);
  // After 5.4 seconds one small fish is out; the second would be due at 8.
  expect(at.alive(1006)).toHaveLength(1);
  const gap = distance(boss.pos, at.octopus.pos);
  expect(gap).toBeGreaterThan(160);
  expect(gap).toBeLessThan(351);
  at.hit(boss, 1);
  at.hit(boss, 1);
  // Its own swimming covers only 6 in this time, so a gain of more than 30 must come from the
  // throw.
  at.step(0.1);
  expect(distance(boss.pos, at.octopus.pos)).toBeGreaterThan(gap + 30);
});

test("the tank sleeps far away, strikes beside itself, backs off and calls planes when badly hurt", () => {
  const at = land();
  const tank = at.add(1003, 1400, 0, true);
  at.step(10);
  expect(at.heard(ECSEvents.RENDER_DES_ROAD)).toHaveLength(0);
  // Brings the tank within reach by hand, since it doesn't act from 1400.
  tank.pos.x = 330;
  at.step(5.3);
  expect(at.heard(ECSEvents.ATK_PLAYER)).toHaveLength(1);
  // It has backed off from 330 to 400 after the strike.
  expect(tank.pos.x).toBeCloseTo(400);
  at.step(3);
  expect(at.heard(ECSEvents.RENDER_CREARTE_PROP)).toHaveLength(1);
  // Stops one short of the limit: 77 calls no planes, and the single point that follows calls two.
  at.hit(tank, 77);
  at.step(1);
  expect(at.alive(1011)).toHaveLength(0);
  at.hit(tank, 1);
  at.step();
  expect(at.alive(1011)).toHaveLength(2);
});

test("a broken chain becomes two, and armour lets nothing through", () => {
  const at = field();
  const boss = at.add(1020, 0, -375);
  at.step();
  const chain = boss.getCompoent(ChainComponent)!;
  expect([boss.hp, boss.collides.length]).toEqual([224, 4]);
  at.hit(boss, 99, 1);
  // Only one joint is lost, however strong the hit: 99 is dealt, but hp falls by 8, from 224 to
  // 216.
  expect([boss.hp, chain.nodes.length, boss.collides.length]).toEqual([216, 27, 4]);
  // A node without a link leads a chain, so two of them mean two chains.
  expect(chain.nodes.filter(({ link }) => !link)).toHaveLength(2);
  at.step(2);
  const [head, second] = chain.nodes;
  // Two seconds are enough for neighbours to close up to their distance of 40 again.
  expect(distance(head!.pos, second!.pos)).toBeCloseTo(40);
});

test.each([true, false])("only the new heads of a boss back off (%s)", (isBoss) => {
  const at = field();
  const centipede = at.add(1020, 0, -375, isBoss);
  at.step();
  const chain = centipede.getCompoent(ChainComponent)!;
  // Fetched before the hit, because places in the list shift once a joint is gone.
  const head = chain.nodes[8]!;
  const gap = distance(head.pos, at.octopus.pos);
  at.hit(centipede, 8, 1);
  at.step(1.2);
  // For a boss the gap must grow by more than 100, and for a common centipede it must not.
  expect(distance(head.pos, at.octopus.pos) > gap + 100).toBe(isBoss);
});

test("a grabbed joint counts at once and stays until it is disposed of", () => {
  const at = field();
  const small = at.add(1029, 0, -375);
  at.step();
  const chain = small.getCompoent(ChainComponent)!;
  for (let left = 5; left > 0; left--) {
    // Picks a joint by the first collider each time; the test then marks it as held, so that the
    // next call has to find another.
    const node = at.monsters.arrested(small, small.collides[0]!);
    (node as { isArrested: boolean }).isArrested = true;
  }
  // The kill is reported once, with the last grab, although the five joints are still there and
  // the monster is not destroyed yet.
  expect(at.heard(ECSEvents.KILL_MONSTER)).toEqual([[small.entityID, 0, ""]]);
  expect([chain.nodes.length, small.isDestroy]).toEqual([5, false]);
  // With every joint held there is nothing left to take, and the answer is null.
  expect(at.monsters.arrested(small, small.collides[0]!)).toBeNull();
});

test("a sand worm weaves at the octopus and loses its head on it", () => {
  const at = field();
  const worm = at.add(1068, -700, 0);
  at.step();
  const { nodes } = worm.getCompoent(SandwormComponent)!;
  nodes[0]!.pos.x = 0;
  at.step(9);
  expect(at.heard(ECSEvents.ATK_PLAYER).length).toBeGreaterThan(0);
  expect(nodes.length).toBeLessThan(7);
});

test("the kangaroo throws its boomerang when hurt; it goes with its master", () => {
  const at = land();
  const boss = at.add(1021, 600, 0, true);
  at.hit(boss, 100);
  const hopper = boss.getCompoent(HopperBossComponent)!;
  at.step(4.6);
  expect(hopper.boomerang).not.toBeNull();
  // Together with the first 100 this is enough to kill, and the boomerang in flight has to be
  // removed with its master.
  at.hit(boss, 900);
  expect(at.heard(ECSEvents.RENDER_DEL_PROP)).toHaveLength(1);
});

test("a mini hopper in a tentacle neither hops nor hurts", () => {
  const at = land();
  // Stands right on the octopus, so only being held can keep it from hurting.
  const small = at.add(1022, 0, 0);
  small.isArrested = true;
  at.step(1);
  expect(at.heard(ECSEvents.ATK_PLAYER)).toEqual([]);
  small.isArrested = false;
  at.step(1);
  // Once released it dies within a second, which shows that the quiet before came from the
  // tentacle.
  expect(at.heard(ECSEvents.KILL_MONSTER)).toHaveLength(1);
});

test("the crab wakes at 600, walks a cycle of 126 in 11 s and freezes when shocked", () => {
  const at = land();
  const crab = at.add(1036, 200, 0, true);
  at.step(1);
  // The crab takes up its own place at 700, 150, whatever position it was added with.
  expect([crab.pos.x, crab.pos.y]).toEqual([700, 150]);
  // Shortens the distance from 700 to 550, which is below the 600 that wakes it.
  at.octopus.pos.x = 150;
  at.step(11.1);
  // One full cycle of 11 seconds: 700 and 126 make 826.
  expect(crab.pos.x).toBe(826);
  const { leftFoot } = crab.getCompoent(CrabbossComponent)!;
  const { y } = leftFoot!.targetObj.pos;
  at.monsters.electricShockMonster(crab, 1);
  // Stays within the shock of one second, so the foot's target may not have moved.
  at.step(0.9);
  expect(leftFoot!.targetObj.pos.y).toBe(y);
});

test("the robot octopus transforms below half, then dives from out of sight", () => {
  const at = field();
  const boss = at.add(1042, 0, 340, true);
  at.step(0.1);
  at.hit(boss, 201);
  const robot = boss.getCompoent(RobooctobossComponent)!;
  at.step(4);
  expect(robot.form).toBe(2);
  // It is out of sight for only part of the time, so the greatest distance in 20 seconds is kept
  // instead of the last one.
  let farthest = 0;
  for (let i = 0; i < 60 * 20; i++) {
    at.step();
    farthest = Math.max(farthest, distance(boss.pos, at.octopus.pos));
  }
  expect(farthest).toBeGreaterThan(1500);
});

test("only the mime's face can be hit; its two big blows never come together", () => {
  const at = land();
  const boss = at.add(1040, 300, 0, true);
  at.step();
  // Only one collider takes hits; the other two shapes merely stand in the way.
  expect([boss.collides.length, boss.obstacles.length]).toEqual([1, 2]);
  at.hit(boss, 400);
  const mime = boss.getCompoent(MimebossComponent)!;
  for (let i = 0; i < 60 * 40; i++) {
    at.step();
    // Checked on every step for 40 seconds, because a short overlap of the two blows would not
    // show at the end.
    expect(mime.skill1State === 1 || mime.skill2State === 1).toBe(true);
  }
  expect(at.heard(ECSEvents.ATK_PLAYER).length).toBeGreaterThan(2);
  expect(at.heard(ECSEvents.RENDER_CREATE_MONSTER).filter(([, id]) => id === 1041)).toHaveLength(6);
});

test("the pill bug's shell keeps hits out and opens by itself", () => {
  const at = field();
  const boss = at.add(1051, 0, 375, true);
  at.hit(boss, 61);
  const bug = boss.getCompoent(PillbugBossComponent)!;
  at.step(0.2);
  expect(boss.isInvincible).toBe(true);
  at.hit(boss, 50);
  // The 61 went through and closed the shell, and the 50 after it were lost: 300 less 61 is 239.
  expect(boss.hp).toBe(239);
  at.step(8);
  expect([boss.isInvincible, bug.skill2Count]).toEqual([false, 3]);
});

test("the eagle man enters, breaks hand by hand, and always leaves the flying house behind", () => {
  const at = land();
  // Replaces the whole ui with one that shows nothing, since the entrance asks which views are
  // open.
  vq.ui = { views: {}, isShowing: () => false } as never;
  const boss = at.add(1055, 700, -238, true);
  at.hit(boss, 100);
  // A hit before the entrance has begun takes nothing away.
  expect(boss.hp).toBe(3000);
  at.octopus.pos.x = 300;
  at.step();
  const eagle = boss.getCompoent(EagleManComponent)!;
  expect([eagle.isInit, boss.collides.length]).toEqual([true, 3]);
  // Lets the entrance run out, as the hands can be broken only after it.
  at.step(7.5);
  expect(eagle.initTime).toBeLessThanOrEqual(0);
  at.hit(boss, 1000, 1);
  // The hand takes its 1000 with it: hp goes from 3000 to 2000 and one of three colliders
  // disappears, while the body keeps its own 1000.
  expect([eagle.leftHandIsBroke, eagle.bodyHp, boss.hp, boss.collides.length]).toEqual([true, 1000, 2000, 2]);
  // Index 99 belongs to no part, yet the eagle man must go and leave the house behind as a boss.
  at.hit(boss, 5000, 99);
  const [house] = at.alive(1056);
  expect([at.alive(1055).length, house?.isBoos]).toEqual([0, true]);
  at.step(20);
  expect(at.heard(ECSEvents.RENDER_CREARTE_PROP).length).toBeGreaterThan(4);
});

test("the eagle man's entrance ends its own pause, never the player's", () => {
  for (const held of [false, true]) {
    const at = land();
    // Answers the same for any view: true stands for a player who has opened something that holds
    // the game.
    vq.ui = { views: {}, isShowing: () => held } as never;
    let resumed = 0;
    vq.event.add(vq.event.events.Game_Resume, at, () => resumed++);
    at.add(1055, 300, -238, true);
    at.step();
    // The world stands still meanwhile.
    at.ecs.start();
    at.ecs.stop();
    at.step(8);
    // If the player holds the game, the end of the entrance must not resume it.
    expect(resumed).toBe(held ? 0 : 1);
  }
});

test("the entrance of an eagle man who is gone touches nothing", () => {
  const at = land();
  at.add(1055, 300, -238, true);
  at.step();
  // Clears the battle in the middle of the entrance. There is no expectation below, as an error
  // thrown in the remaining eight seconds is what would fail the test.
  at.ecs.systems.clear();
  at.ecs.entities.clear();
  at.step(8);
});

test("the scorpion strikes, shoots and sprays in turns", () => {
  // Pairs each scorpion with the least number of props it must have fired after 19 seconds.
  for (const [id, shots] of [
    [1070, 3],
    [1071, 3],
    [1072, 2],
  ]) {
    const at = land();
    at.add(id!, 400, 0, true);
    at.step(10);
    expect(at.heard(ECSEvents.ATK_PLAYER)).toHaveLength(1);
    // Moves the octopus far away after the one strike, so that shots and sprays are what remains
    // to be counted.
    at.octopus.pos.y = 3000;
    at.step(9);
    const props = at.heard(ECSEvents.RENDER_CREARTE_PROP).length;
    expect(props).toBeGreaterThanOrEqual(shots!);
    at.step(8);
    expect(at.heard(ECSEvents.RENDER_PROP_EFFECT)).toHaveLength(4);
  }
});
