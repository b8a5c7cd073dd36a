import type { ComponentType } from "@/game/battle/ecs";
import { ElectricEelComponent } from "../components/ElectricEelComponent";
import { NautilusComponent } from "../components/NautilusComponent";
import type { PetSkillComponent } from "../components/PetSkillComponent";
import { PufferComponent } from "../components/PufferComponent";
import { SeaUrchinComponent } from "../components/SeaUrchinComponent";
import { StarfishComponent } from "../components/StarfishComponent";

/** The record of each kind of pet, by the `type` of its row. */
export const petKinds: Partial<Record<number, ComponentType<PetSkillComponent>>> = {
  1: SeaUrchinComponent,
  2: PufferComponent,
  3: ElectricEelComponent,
  4: StarfishComponent,
  5: NautilusComponent,
};
