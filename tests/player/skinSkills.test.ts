/*
 * Checks the skills that come with costumes: lasting gains, shields, darts, rings, beams,
 * missiles, pushes and counter-blasts. wearing() puts one group of skill ids on the octopus at a
 * given level and returns the arena with press(), which starts the group as the button would, and
 * angles(). What a skill did is read from shots, hit points, speeds and the cool-down of the
 * costume.
 */
import { expect, it } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import { LasingAtkComponent } from "@/game/player/components/LasingAtkComponent";
import { ShieldComponent } from "@/game/player/components/ShieldComponent";
import { GameMode } from "@/game/services/gameData";
import { arena } from "./arena";

const STRONG = 1049;

const wearing = (group: number[], skinLevel = 1, mode = GameMode.SEA, claws: number[] = []) => {
  const world = arena({ skills: [group], skinLevel, mode, claws });
  const press = () =>
    world.ecs.events.trigger(ECSEvents.PLAYER_SET_SKINSKILL, "player", { lv: skinLevel, skillIds: group });
  // Covers all shots since the world was built, not just those after the last call.
  const angles = () => world.heard(ECSEvents.SHOOT_BULLET).map((args) => args[1]);
  return { ...world, press, angles };
};

it("speeds up once: rolling, and the tentacles that shoot", () => {
  const { ecs, player, claws } = wearing([109, 108], 10, GameMode.SEA, [1005, 1001]);
  ecs.events.trigger(ECSEvents.PLAYER_INIT);
  // The usual speeds are 200 and 140, raised here by 40 and 80 percent. Applied twice, the first
  // would be 200 * 1.4 * 1.4 = 392.
  expect([player.moveSpeed, player.rotateSpeed]).toEqual([280, 252]);
  expect(claws.map(({ atkSpeed }) => atkSpeed)).toEqual([1.44, 3]);
});

it("a timed shield holds for its seconds and is refilled by each start", () => {
  const { ecs, player, press, step } = wearing([109, 110], 6);
  const [shield] = ecs.components.all(ShieldComponent);
  const hit = () => ecs.events.trigger(ECSEvents.ATK_PLAYER, player.entityID, new Hurt("9", 1));
  hit();
  expect([shield.shieldCount, player.hp]).toEqual([1, 3]);
  // Starting the skill fills the shield up to 2 again. It holds at 4.9 s and is gone at 5.1 s, so
  // the next hit costs a hit point.
  press();
  step(4.9);
  expect(shield.shieldCount).toBe(2);
  step(0.2);
  hit();
  expect([shield.shieldCount, player.hp]).toEqual([0, 2]);
});

it("darts never leave downwards on land", () => {
  const { press, step, angles } = wearing([104], 1, GameMode.LAND);
  press();
  step(1);
  expect(angles()).toHaveLength(16);
  // The angles are not brought back into one turn: 360 means 0 and 405 means 45. None of them lies
  // between 90 and 270, which would be downwards.
  expect(angles().slice(0, 8)).toEqual([45, 90, 315, 360, 405, 270, 315, 0]);
});

it("fires full rings 0.8 s apart", () => {
  const { press, step, angles, heard } = wearing([105], 10);
  press();
  step(0.5);
  expect(angles()).toHaveLength(12);
  expect(new Set(angles())).toEqual(new Set([0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330]));
  step(4.2);
  // Rings leave at 0, 0.8 and so on up to 4.0 s: 6 * 12 = 72 darts by 4.7 s, with one sound each.
  // A seventh would be due at 4.8 s.
  expect(angles()).toHaveLength(72);
  expect(heard(ECSEvents.PLAYER_SKILSOUND)).toHaveLength(6);
});

it("laser beams follow each other and hold back the cool-down", () => {
  const { ecs, player, press, step, monster } = wearing([103]);
  const foe = monster(STRONG, player.pos.x + 200, 0);
  press();
  step(2.05);
  expect(foe.hp).toBeLessThan(90);
  // The cool-down still stands at its full 40 s while beams are out, and has begun to run by the
  // next check, when they are gone.
  expect(player.headSkins.get(0)!.coolDown).toBeCloseTo(40, 1);
  step(2);
  expect(ecs.components.all(LasingAtkComponent)).toHaveLength(0);
  expect(player.headSkins.get(0)!.coolDown).toBeLessThan(39);
});

it("missiles rain on everything within reach of the octopus", () => {
  const { player, press, step, monster, heard } = wearing([112]);
  const [near, far] = [monster(STRONG, player.pos.x + 700, 0), monster(STRONG, player.pos.x + 1200, 0)];
  press();
  step(0.5);
  press();
  step(2);
  expect(heard(ECSEvents.RENDER_CREATE_SKILL)).toHaveLength(11);
  // The near monster, 700 pixels away, loses 16 points, while 1200 pixels is out of reach.
  expect([near.hp, far.hp]).toEqual([84, 100]);
});

it("repels what can be moved", () => {
  const { player, press, step, monster } = wearing([102]);
  const { x } = player.pos;
  const [sub, house] = [monster(1016, x + 150, 0), monster(1008, x, 0)];
  // Exactly where the octopus is, the direction to push in has length zero, and dividing by it
  // would turn the target position into NaN.
  const same = monster(1016, x, 0);
  // Its body hangs above its place.
  const plane = monster(1064, x + 150, 0);
  press();
  step();
  // Pushed 100 pixels straight away from the octopus, from x + 150 to x + 250.
  expect(sub.repelPos!.x).toBeCloseTo(x + 250);
  expect(plane.repelPos).toEqual({ x: x + 250, y: 0 });
  expect(house.repelPos).toBeNull();
  // Nowhere to push what stands in the very middle.
  expect(same.repelPos).toEqual({ x, y: 0 });
});

it("answers a hit with a blast, but not at the last hit point", () => {
  const { ecs, player, step, monster } = wearing([111]);
  const foe = monster(STRONG, 3000, 0);
  foe.isHide = true;
  const hit = () => ecs.events.trigger(ECSEvents.ATK_PLAYER, player.entityID, new Hurt("9", 2));
  hit();
  // The blast reaches 3000 pixels, takes 2 points and uncovers the hidden foe.
  expect([foe.hp, foe.isHide, player.hp]).toEqual([98, false, 1]);
  // 1.3 s is longer than the pause between two hits, so the next hit does count and the missing
  // blast is due to the single hit point left.
  step(1.3);
  hit();
  expect(foe.hp).toBe(98);
});
