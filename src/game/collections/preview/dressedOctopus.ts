import { type NodeFields, node, part, type SceneNode, Skeleton } from "@/engine";
import { OctopusClaws } from "./OctopusClaws";
import { HeadMood, OctopusHeadSp } from "./OctopusHeadSp";

interface DressedOptions extends NodeFields {
  /** The node that holds the tentacles. */
  claws?: string;
  /** So many arms at least. */
  fewest?: number;
  mood?: HeadMood;
  /** Shows this head skin on plain tentacles, whatever the player wears. */
  skin?: number;
}

/** The octopus as it is dressed: tentacles that `OctopusClaws` fills, and the node "octopusHead" above them. */
export function dressedOctopus(name: string, options: DressedOptions = {}): SceneNode {
  const { claws = "octopusClaws", fewest = 0, mood = HeadMood.IDLE, skin = 0, ...fields } = options;
  return node(
    name,
    fields,
    [],
    [
      node(claws, {}, [part(OctopusClaws, { fewest, claws: skin ? [] : null })]),
      node("octopusHead", {}, [part(Skeleton), part(OctopusHeadSp, { curAniDefaultType: mood, skin })]),
    ],
  );
}
