/*
 * Pairs each pet type with a factory for its skill, as an ordered list rather than a map, so that
 * the sequence is part of the data.
 */
import { PetType } from "@/game/services/gameData";
import type { PetSkillSystem } from "../systems/PetSkillSystem";
import { ElectricEelSkill } from "./ElectricEelSkill";
import { NautilusSkill } from "./NautilusSkill";
import type { PetSkill } from "./PetSkill";
import { PufferSkill } from "./PufferSkill";
import { SeaUrchinSkill } from "./SeaUrchinSkill";
import { StarfishSkill } from "./StarfishSkill";

/**
 * The result hides which component the skill expects, so a caller must match pets to it by `kind`.
 */
type Make = (system: PetSkillSystem) => PetSkill;

/** The skill of each kind of pet, in the order of their turns. */
export const petSkills: readonly [PetType, Make][] = [
  [PetType.URCHIN, (system) => new SeaUrchinSkill(system) as PetSkill],
  [PetType.PUFFER, (system) => new PufferSkill(system) as PetSkill],
  [PetType.STARFISH, (system) => new StarfishSkill(system) as PetSkill],
  [PetType.EEL, (system) => new ElectricEelSkill(system) as PetSkill],
  [PetType.NAUTILUS, (system) => new NautilusSkill(system) as PetSkill],
];
