/*
 * Checks when monsters appear, how strong they are and when they leave, mostly in the bare world
 * of `field`. Parts are given short wave lists, time is stepped to just before and just after an
 * expected moment, and the living monsters or the recorded events are compared. The last test
 * needs no world: it reads the level table itself and limits how long a boss may keep a player
 * waiting.
 */
import fs from "node:fs";
import { expect, test } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import type { StageConf } from "@/game/battle/records";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { field } from "./field";

const wave = (time: number, id: number, count = 1) => ({ time, monsters: [{ id, count }] });

test("the first wave comes at once, and an empty field hurries the next", () => {
  const at = field({ part: { wave: [wave(4, 1016), wave(10, 1013)] } });
  at.step();
  expect(at.alive(1016)).toHaveLength(1);
  at.step(3);
  expect(at.alive(1013)).toHaveLength(0);
  // The kill comes about 3 s in. The next wave is still missing 1.9 s later and there after 2.1 s,
  // so an empty field cuts its delay of 10 s down to about 2 s.
  at.hit(at.alive(1016)[0]!, 9);
  at.step(1.9);
  expect(at.alive(1013)).toHaveLength(0);
  at.step(0.2);
  expect(at.alive(1013)).toHaveLength(1);
});

test("after the last wave a part alternates its last two, a boss part repeats the last", () => {
  const hatched = (boosId: number) => {
    const at = field({ part: { boosId, wave: [wave(1, 1016), wave(1, 1013), wave(1, 1018)] } });
    at.octopus.pos.x = 1e6;
    // With a second between waves, 6.5 s have room for seven, at 0, 1 and so on up to 6. The boss
    // part therefore lists eight ids: seven waves and the boss himself, who comes after the third.
    at.step(6.5);
    return at.heard(ECSEvents.RENDER_CREATE_MONSTER).map(([, id]) => id);
  };
  expect(hatched(0)).toEqual([1016, 1013, 1018, 1013, 1018, 1013, 1018]);
  expect(hatched(1005)).toEqual([1016, 1013, 1018, 1005, 1018, 1018, 1018, 1018]);
});

test("the first three buildings of a stage are as strong as the stage says", () => {
  const house = { id: 1008, pos: { x: 900, y: -170 } };
  const at = field({ stage: 10104, mode: GameMode.LAND, placed: [house, house] });
  // The second part adds two more houses to the first two. The third of the four still takes its
  // strength from the stage, so the count runs on from part to part.
  at.begin({}, [house, house], 1977);
  expect(at.alive(1008).map(({ hp, maxHp, hpRatio }) => [hp, maxHp, hpRatio])).toEqual([
    [20, 100, 10],
    [30, 100, 10],
    [40, 100, 10],
    [100, 100, 10],
  ]);
  // Places on the map are relative to the part's start: 900 + 1977 = 2877. The house also stands
  // 217.5 higher than its entry, at 47.5.
  expect(at.alive(1008)[2]!.pos).toEqual({ x: 2877, y: -170 + 435 / 2 });
});

test("the boss's death clears the field without reports, but not the next part's house and boss", () => {
  const at = field({ part: { boosId: 1005 } });
  at.step();
  const [boss] = at.alive(1005);
  const plane = at.add(1016, 500, 0);
  at.add(1008, 900, 0);
  at.add(1003, 900, 0, true);
  at.hit(boss!, 100);
  expect(at.ecs.entities.has(plane.entityID)).toBe(false);
  expect([at.alive(1008).length, at.alive(1003).length]).toEqual([1, 1]);
  // Only the boss is reported as killed, though the plane has vanished with him.
  expect(at.heard(ECSEvents.KILL_MONSTER)).toHaveLength(1);
});

test("co-operation waves come until their score is reached", () => {
  const waves = [
    { MonScore: 10, wave: [3] },
    { MonScore: 4, wave: [18] },
  ];
  const at = field({ selectMode: SelectGameMode.COOPERATION, part: { wave: undefined, waves } });
  // The sum is 44.9 s, and the next step ends at 45.1 s, so the monster of the second entry has to
  // come at about 45 s.
  at.step(5 + 3 * 10 + 10 - 0.1);
  expect(at.alive(1072)).toHaveLength(0);
  at.step(0.2);
  expect(at.alive(1072)).toHaveLength(1);
});

test("a coffin falls from its plane and lets the mummy out, who stays a second when dead", () => {
  const at = field({ mode: GameMode.LAND });
  at.octopus.pos.x = 3000;
  at.hit(at.add(1064, 0, 200), 9);
  expect(at.alive(1065)).toHaveLength(1);
  at.step(4);
  const [mummy] = at.alive(1066);
  at.hit(mummy!, 20);
  at.hit(mummy!, 20);
  expect(at.heard(ECSEvents.KILL_MONSTER)).toHaveLength(3);
  // A dead mummy is still there after 0.9 s and gone after 1.1 s.
  at.step(0.9);
  expect(at.alive(1066)).toHaveLength(1);
  at.step(0.2);
  expect(at.alive(1066)).toHaveLength(0);
});

test("slowing stops a monster, never more", () => {
  const monster = field().add(1016, 500, 0);
  // Slowing is a percentage taken off a speed of 100: 60 leaves 40. 110 would give -10 and stops
  // at 0, and -10 would give 110 and stays at 100.
  for (const [slowing, speed] of [
    [60, 40],
    [110, 0],
    [-10, 100],
  ]) {
    monster.dfMoveSpeedScale = slowing!;
    expect(monster.moveSpeed).toBeCloseTo(speed!);
  }
});

test("on land every boss comes before the octopus can run to the end of the street, out of his reach", () => {
  const levels = JSON.parse(fs.readFileSync("assets/res/json/level.json", "utf8")) as StageConf[];
  const parts = levels.filter(({ mode }) => mode === GameMode.LAND).flatMap(({ parts }) => parts);
  // The times of all waves of a part add up to the wait for its boss. Parts without a boss give an
  // empty list, which flatMap drops.
  const waits = parts.flatMap(({ boosId, wave }) =>
    boosId ? wave!.reduce((sum, { time }) => sum + time, 0) : [],
  );
  // Without enough boss parts the next check would mean little: the maximum of an empty list is
  // -Infinity, which passes any upper limit.
  expect(waits.length).toBeGreaterThan(4);
  expect(Math.max(...waits)).toBeLessThanOrEqual(6);
});
