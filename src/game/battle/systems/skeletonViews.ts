import { classNamed } from "@/engine";

// Views register their names when they are imported.
import.meta.glob("../../monsters/views/*.ts", { eager: true });

/** The view of monsters drawn by a skeleton, by the row's `type`; most make do with the plain one. */
const views: Record<number, string> = {
  0: "BuildMonser",
  7: "TankBoos",
  15: "CrabBoss",
  21: "Mimeboss",
  23: "Robooctoboss",
  26: "PillbugBoss",
  27: "EagleManBoss",
  28: "WhiteHouseBoss",
  32: "BuildMonser",
  33: "BuildMonser",
  39: "ScorpionBoss",
  40: "ScorpionBoss",
  41: "ScorpionBoss",
};

export function skeletonView(type: number): string {
  const name = views[type];
  return name && classNamed(name) ? name : "MonsterSp";
}
