import { type NodeFields, node, part, type SceneNode, Skeleton } from "@/engine";
import { OctopusClaws } from "./OctopusClaws";
import { HeadMood, OctopusHeadSp } from "./OctopusHeadSp";

interface DressedOptions extends NodeFields {
  /** The node that holds the tentacles. */
  claws?: string;
  /** So many arms at least. */
  fewest?: number;
  mood?: HeadMood;
}

/** The octopus as it is dressed: tentacles that `OctopusClaws` fills, and the node "octopusHead" above them. */
export function dressedOctopus(name: string, options: DressedOptions = {}): SceneNode {
  const { claws = "octopusClaws", fewest = 0, mood = HeadMood.IDLE, ...fields } = options;
  return node(
    name,
    fields,
    [],
    [
      node(claws, {}, [part(OctopusClaws, { fewest })]),
      node("octopusHead", {}, [part(Skeleton), part(OctopusHeadSp, { curAniDefaultType: mood })]),
    ],
  );
}
