import type { Part, SceneNode } from "@/engine";
import { picture } from "./picture";
import { sky } from "./sky";

/** The bay behind the game's name: the same from the first picture until the game is loaded. */
export const coast = (waveParts: Part[] = []): SceneNode[] => [
  // Until the pictures have come.
  sky("sky", "morning"),
  picture("backdrop", "res/screen/login/backdrop"),
  picture("wave", "res/screen/login/front-wave", { y: -369, parts: waveParts }),
];

/** Where the game's name stands over it. */
export const namePlace = { y: 124, scale: 0.86 };

/** The name at rest. */
export const gameName = (): SceneNode => {
  const { y, scale } = namePlace;
  return picture("logo", "res/texture/loading/logo", { box: [1180 * scale, 540 * scale], y });
};
