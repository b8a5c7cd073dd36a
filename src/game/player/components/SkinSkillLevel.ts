import type { SkinSkillRow } from "@/game/services/rows/heroRows";

/** Numbers of a head-skin skill at one level; which ones there are depends on its kind. */
export type SkinSkillLevel = SkinSkillRow["property"][number];
