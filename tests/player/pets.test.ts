/*
 * Checks how pets move around the octopus and what their skills do. withPet() builds an arena with
 * one pet in the first slot and adds cast(), which asks for its skill by event as the game does.
 * The tests then step through time and read shots, sounds, hit points and the components a skill
 * leaves on the field.
 */
import { describe, expect, it } from "vitest";
import { ECSEvents } from "@/game/battle/ecs";
import { FireRadiationComponent } from "@/game/player/components/FireRadiationComponent";
import { TornadoComponent } from "@/game/player/components/TornadoComponent";
import { GameManager } from "@/game/services/GameManager";
import { arena } from "./arena";

const [URCHIN, PUFFER, EEL, STARFISH, NAUTILUS] = [1, 2, 3, 4, 5].map((n) => 10000000 + n);
const STRONG = 1049;
const FIRE_TANK = 1035;

const withPet = (id: number) => {
  const world = arena({ pets: [id, 0] });
  return { ...world, pet: world.player.pets.get(0)!, cast: () => use(world, id) };
};
const use = ({ ecs }: ReturnType<typeof arena>, id: number) =>
  ecs.events.trigger(ECSEvents.PLAYER_SET_SKILL, "player", id);

it("keeps swinging from one side of the octopus to the other", () => {
  const { pet, player, step } = withPet(URCHIN);
  const sides = new Set<boolean>();
  // It may still be on its way from the run onto the field.
  step(3);
  // Twenty samples over 10 s must find the pet on both sides, so the set ends up with true and
  // false.
  for (let i = 0; i < 20; i++) {
    step(0.5);
    sides.add(pet.pos.x > player.pos.x);
    expect(Math.abs(pet.pos.x - player.pos.x)).toBeLessThan(220);
  }
  expect(sides.size).toBe(2);
  expect(pet.pos.y).toBe(150);
});

it("waits for the tutorial's call and then stays above the octopus", () => {
  const { ecs, player, step } = arena({ pets: [URCHIN, 0], tutorial: true });
  const { pos } = player.pets.get(0)!;
  // `pos` is the pet's live position, so the starting x is kept as a number to compare with.
  const { x } = pos;
  step(2);
  expect(pos.x).toBe(x);
  ecs.events.trigger(ECSEvents.CALL_PET);
  step(1.5);
  // Being this close at two moments 3 s apart shows that the pet has settled and is not just
  // swinging past.
  expect(Math.hypot(pos.x - player.pos.x, pos.y - 150)).toBeLessThan(15);
  step(3);
  expect(Math.hypot(pos.x - player.pos.x, pos.y - 150)).toBeLessThan(15);
});

describe("skills", () => {
  it("the sea urchin's: 32 spikes turning clockwise, then a rest of 38 s", () => {
    const { pet, cast, heard, step } = withPet(URCHIN);
    cast();
    step(4.5);
    const spikes = heard(ECSEvents.SHOOT_BULLET);
    expect(spikes).toHaveLength(32);
    // Each spike turns by 45 degrees: 0, then 360 - 45 = 315, then 270. Eight make a full turn,
    // and 32 spikes with four sounds mean one sound a turn.
    expect(spikes.slice(0, 3).map((args) => args[1])).toEqual([0, 315, 270]);
    expect(heard(ECSEvents.PLAYER_SKILSOUND)).toHaveLength(4);
    // This call falls into the rest and is ignored, so the use is reported once. The checks come
    // 37 s and 38.5 s after the first call, on either side of the 38 s.
    cast();
    step(32.5);
    expect(pet.skillState).toBe(false);
    step(1.5);
    expect(pet.skillState).toBe(true);
    expect(heard(ECSEvents.PLAYERUSESKILL)).toHaveLength(1);
  });

  it("a lent pet's come from the fourth column", () => {
    const world = withPet(URCHIN);
    // The id matches the worn pet, so the skill takes the lent pet's values: 40 spikes instead of
    // 32.
    GameManager.variableManager.temporaryPet = { id: URCHIN, level: 3 };
    world.cast();
    world.step(6);
    expect(world.heard(ECSEvents.SHOOT_BULLET)).toHaveLength(40);
  });

  it("the puffer's: a blast around it", () => {
    const { pet, cast, step, monster } = withPet(PUFFER);
    const [near, far] = [
      monster(STRONG, pet.pos.x + 200, pet.pos.y),
      monster(STRONG, pet.pos.x + 900, pet.pos.y),
    ];
    cast();
    step();
    // The blast strikes within the first step, at 200 pixels but not at 900. The pet swells to 3.2
    // times its size meanwhile and is back to normal 1.2 s later.
    expect([near.hp, far.hp]).toEqual([96, 100]);
    expect(pet.scale).toBeCloseTo(3.2, 1);
    step(1.2);
    expect(pet.scale).toBe(1);
  });

  it("the eel's: 99 strikes at everything but buildings", () => {
    const { cast, step, monster, heard } = withPet(EEL);
    const foes = Array.from({ length: 4 }, (_, i) => monster(STRONG, 2000 + i * 300, 0));
    const house = monster(1008, 3500, 0);
    cast();
    step(0.6);
    // 99 is the total for all four foes together, not for each.
    expect(heard(ECSEvents.ATK_MONSTER)).toHaveLength(99);
    expect(foes.every((foe) => foe.electricShock)).toBe(true);
    expect(house.electricShock).toBe(false);
  });

  it("the starfish's: burning lines around the octopus", () => {
    const { ecs, cast, step, player } = withPet(STARFISH);
    cast();
    step(3);
    const lines = ecs.components.all(FireRadiationComponent);
    expect(lines).toHaveLength(6);
    expect(lines[0].pos.y).toBeCloseTo(player.pos.y - 180);
  });

  it("the nautilus's: eight whirlpools that pull and strike", () => {
    const { ecs, cast, step, pet, monster } = withPet(NAUTILUS);
    const foe = monster(STRONG, pet.pos.x, pet.pos.y + 330);
    // The tank stands as far below the pet as the foe stands above it, so distance can't be why it
    // isn't pulled.
    const tank = monster(FIRE_TANK, pet.pos.x, pet.pos.y - 330);
    const street = tank.pos.y;
    cast();
    // Eight frames are enough for all eight whirlpools, and the list keeps their order, 45 degrees
    // apart from 315 down to 0.
    step(8 / 60);
    expect(ecs.components.all(TornadoComponent).map(({ angle }) => angle)).toEqual([
      315, 270, 225, 180, 135, 90, 45, 0,
    ]);
    step(4);
    expect(foe.hp).toBeLessThan(100);
    expect(tank.pos.y).toBe(street);
    step(1);
    expect(ecs.components.all(TornadoComponent)).toHaveLength(0);
  });
});
