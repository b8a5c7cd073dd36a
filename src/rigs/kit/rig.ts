import { library } from "@/engine";
import type { SkeletonData } from "@/engine/skeleton/SkeletonData";
import { buildSkeleton, type Rig } from "./build";

/** What a battle alone shows lies in a bundle of its own. */
const bundleOf = (path: string) => (/^skeleton\/(monster|land|bullet)\//.test(path) ? "gameRes" : "res");

/** Registers a skeleton under the game's path; it is built when it is first asked for. */
export function rig(path: string, recipe: () => Rig): void {
  let data: SkeletonData | undefined;
  library.add("skeleton", `${bundleOf(path)}/${path}`, () => (data ??= buildSkeleton(path, recipe())));
}

/** The usual place of a figure, as `claw/snake`. */
export const place = (folder: string, name: string) => `skeleton/${folder}${name}/${name}`;
