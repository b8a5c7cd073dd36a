/*
 * Puts single monsters on a test field, moves time on by hand and checks how they move, attack and
 * end. Each call of field gives a new battle with its own octopus and its own record of events,
 * and hurts, kills, calls and shots are read back from that record. Tests often set positions
 * directly instead of waiting for a monster to arrive, and move the octopus away where it would
 * disturb.
 */
import { expect, test } from "vitest";
import { engine } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import { BatteryComponent } from "@/game/monsters/components/BatteryComponent";
import { SpiralComponent } from "@/game/monsters/components/SpiralComponent";
import { ClawComponent } from "@/game/player/components/ClawComponent";
import { GameMode } from "@/game/services/gameData";
import { Vec2 } from "@/vq/scripts/Vec2";
import { field } from "./field";

/**
 * Gives the strength of each hurt, so the length of the list tells how often the octopus was hit.
 */
const hits = (at: ReturnType<typeof field>) =>
  at.heard(ECSEvents.ATK_PLAYER).map(([, hurt]) => (hurt as Hurt).value);

test("a chaser flies at the octopus, dies on it and hurts it once", () => {
  const at = field();
  const sub = at.add(1016, 500, 0);
  at.step(1);
  // From 500 to 400 in one second, so the remaining way takes about four more.
  expect(sub.pos.x).toBeCloseTo(400);
  expect(sub.angle).toBe(90);
  at.step(4);
  expect(hits(at)).toEqual([1]);
  expect(at.heard(ECSEvents.KILL_MONSTER)).toEqual([[sub.entityID, 0, "player"]]);
});

test("monsters stand still before the octopus is ready, while paused and while held", () => {
  const at = field({ ready: false });
  const sub = at.add(1016, 500, 0);
  // Each of the three seconds has another reason to stand still: no PLAYER_INIT yet, then the
  // pause, then being held. One that failed would show in x at the end.
  at.step(1);
  at.ecs.events.trigger(ECSEvents.PLAYER_INIT);
  at.ecs.events.trigger(ECSEvents.Pause_MONSTER);
  at.step(1);
  at.ecs.events.trigger(ECSEvents.Resume_MONSTER);
  sub.isArrested = true;
  at.step(1);
  expect(sub.pos.x).toBe(500);
});

test("an escaper leaves without harm and counts as escaped", () => {
  const at = field();
  const carrier = at.add(1015, 0, 0);
  at.step(10);
  expect(hits(at)).toEqual([]);
  // An escape is reported with 1 and no name, where the chaser's death has 0 and "player".
  expect(at.heard(ECSEvents.KILL_MONSTER)).toEqual([[carrier.entityID, 1, ""]]);
});

test("a plane drops its coffin over an octopus, also one that has rolled back to the start", () => {
  const at = field({ mode: GameMode.LAND });
  at.octopus.pos.x = 500;
  const plane = at.add(1064, -500, 200);
  at.step();
  expect(at.heard(ECSEvents.CALL_MONSTER)).toEqual([]);
  // Sets the plane 100 short of the octopus, where the next step must make it drop.
  plane.pos.x = 400;
  at.step();
  expect(at.heard(ECSEvents.CALL_MONSTER)).toHaveLength(1);
});

test("a hidden centipede shows itself when its head comes near, wherever it began", () => {
  const at = field();
  const centipede = at.monsters.createMonster(1029, { x: 0, y: 0 }, true)!;
  at.step(1);
  expect(centipede.isHide).toBe(true);
  // Gives up after 60 seconds, so a centipede that stays hidden fails the check below instead of
  // looping for ever.
  for (let seconds = 0; centipede.isHide && seconds < 60; seconds++) at.step(1);
  expect([centipede.isHide, hits(at).length]).toEqual([false, 0]);
});

test("a blast takes its neighbours along, fuse after fuse", () => {
  const at = field();
  // Takes the octopus out of the way, so that it plays no part in what happens to the subs.
  at.octopus.pos.x = 2000;
  const tanker = at.add(1023, 0, 0);
  const sub = at.add(1004, 100, 0);
  const far = at.add(1004, 600, 0);
  at.hit(tanker, 10);
  // The fuse burns for about two seconds: after 1.9 the neighbour still has its 10 hp, after 2.1
  // it is gone. The one 600 away is spared.
  at.step(1.9);
  expect(sub.hp).toBe(10);
  at.step(0.2);
  expect([sub.isDestroy, far.isDestroy, tanker.isDestroy]).toEqual([true, false, true]);
});

test("a knock-back goes first, and a spiral begins anew from there", () => {
  const at = field();
  const shark = at.add(1018, 500, 0);
  shark.repelPos = shark.pos.clone();
  shark.repelPos.x = 600;
  at.step(0.95);
  expect(shark.repelPos).toBeNull();
  // A radius above 580 belongs to the place at 600 it was thrown to, not to 500 where it began.
  expect(shark.getCompoent(SpiralComponent)!.spiralRadius).toBeGreaterThan(580);
});

test("a hopper struck in the air comes down to the street again", () => {
  const at = field();
  const hopper = at.add(1022, 900, -180);
  // Long enough to catch the hopper in mid-hop, more than 30 above the street at -180.
  at.step(1.2);
  expect(hopper.pos.y).toBeGreaterThan(-150);
  // The target of the throw keeps the height in the air, so the hopper has to find its way down
  // from there by itself.
  hopper.repelPos = hopper.pos.clone();
  hopper.repelPos.x += 100;
  at.step(3);
  expect(hopper.state).toBe("idle");
  expect(hopper.pos.y).toBe(-180);
});

test("a missile tank fires at once when near, and a guarding tentacle takes its missile", () => {
  const at = field({ mode: GameMode.LAND });
  at.add(1045, 500, 0);
  at.step(0.1);
  expect(at.heard(ECSEvents.RENDER_CREARTE_PROP)).toHaveLength(3);
  const claw = at.ecs.entities.add().addComponent(ClawComponent);
  // A collider of 3000 by 3000 reaches the missiles wherever they are. The cast is needed because
  // only the fields for this case are given.
  const shell = { atkType: 3, collide: { width: 3000, height: 3000, offx: 0, offy: 0 } };
  claw.init("player", at.octopus.entityID, shell as never, 0, 0);
  at.step();
  // As many props are removed as were fired, and none of them hurts the octopus.
  expect(at.heard(ECSEvents.RENDER_DEL_PROP)).toHaveLength(3);
  expect(hits(at)).toEqual([]);
});

test("the laser plane burns an octopus below it once an attack", () => {
  const at = field({ mode: GameMode.LAND });
  at.add(1054, 300, 200);
  at.step(20);
  const count = hits(at).length;
  expect(count).toBeGreaterThan(0);
  // Burning on every step would give far more than three hurts in 20 seconds.
  expect(count).toBeLessThanOrEqual(3);
});

test("an electrified jellyfish shocks others, but none of its own kind", () => {
  const at = field();
  at.octopus.pos.y = 2000;
  const jelly = at.add(1050, 0, 0);
  // Lies on the very spot of the first one, so only its kind can explain why it is spared.
  const other = at.add(1050, 0, 0);
  const sub = at.add(1004, 0, 30);
  jelly.IsElectricMonster = true;
  at.step();
  expect([jelly.isDestroy, other.electricShock, sub.electricShock]).toEqual([true, false, true]);
  // The shock lasts about three seconds: still on after 2.9, over after 3.1.
  at.step(2.9);
  expect(sub.electricShock).toBe(true);
  at.step(0.2);
  expect(sub.electricShock).toBe(false);
});

test("a battery crosses over to its landing point above the picture, however tall that is", () => {
  const at = field({ mode: GameMode.LAND });
  // Set before the battery is added, so that its path is worked out for the taller picture.
  engine.screen.height = 1000;
  const battery = at.add(1041, 600, 100);
  battery.getCompoent(BatteryComponent)!.targetPos = new Vec2(-500, 0);
  // Stops about half-way between 600 and the landing point at -500, where the battery should be
  // high up.
  while (battery.pos.x > 0) at.step();
  expect(battery.pos.y).toBeGreaterThan(700);
});

test("towers shoot only at octopuses that are near", () => {
  for (const id of [1061, 1062]) {
    const at = field({ mode: GameMode.LAND });
    at.octopus.pos.x = -2000;
    at.add(id, 0, 0);
    at.step(4);
    // Adds shots and called monsters together, so that one check fits both towers.
    const acts = () =>
      at.heard(ECSEvents.RENDER_CREARTE_PROP).length + at.heard(ECSEvents.CALL_MONSTER).length;
    expect(acts()).toBe(0);
    // At 900 the octopus counts as near, while at 2000 the towers did nothing for four seconds.
    at.octopus.pos.x = -900;
    at.step(2);
    expect(acts()).toBeGreaterThan(0);
  }
});
