/*
 * Holds the JSON tables against the code that has to handle their rows. Pets are tried one by one
 * in a real battle, while monsters and costume skills are compared with the types the code knows.
 * The tests run over the tables themselves, so a new row is covered as soon as it is added.
 */
import { expect, test } from "vitest";
import { createECS, ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { PetState } from "@/game/player/components/PetSkillComponent";
import { ACTIVE_SKILLS, SkinSkillType } from "@/game/services/gameData";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";
import monsters from "../../assets/res/json/monster.json";
import pets from "../../assets/res/json/pet.json";
import skinSkills from "../../assets/res/json/skinSkill.json";

// Rows of the tables whose kind the battle must know.

test.each(pets)("the pet $res comes along, uses its skill and has done", async ({ id }) => {
  const game = await startGame({
    screens: false,
    storage: savedGame({ UserLevel: { curEquipPet: [id] } }),
  });
  await openBattle(game, 10102);
  await game.run(5);
  const ecs = createECS(true);
  const octopus = localPlayer(ecs)!;
  const pet = octopus.pets.get(0)!;
  expect(pet.isInit).toBe(true);
  ecs.events.trigger(ECSEvents.PLAYER_SET_SKILL, octopus.playerID, id);
  // skillState is true while the skill is ready, so false shows that the trigger was accepted.
  expect(pet.skillState).toBe(false);
  await game.until(() => pet.state === PetState.IDLE, 8);
});

test.each([
  ["monster", monsters, MonsterType],
  ["skinSkill", skinSkills, SkinSkillType],
])("the table %s names known types only", (_, rows: { type: number }[], types) => {
  // Numeric enums have their values as keys at run time, which is what `in` looks up. Comparing
  // the leftover rows with an empty list shows the offending ones on failure.
  expect(rows.filter(({ type }) => !(type in types))).toEqual([]);
});

test("costume skills that rest after their use have a button", () => {
  const active: readonly SkinSkillType[] = ACTIVE_SKILLS;
  const resting = skinSkills.filter(({ property }) => property.some((level) => "coolDown" in level));
  expect(resting.filter(({ type }) => !active.includes(type)).map(({ name }) => name)).toEqual([]);
});
