/** What can be keyed on a joint. Directions are those of a drawing: y down, angles in degrees clockwise. */
export const Channel = { angle: 0, x: 1, y: 2, scaleX: 3, scaleY: 4, alpha: 5, heat: 6 } as const;
export const CHANNELS = 7;

/** A value over one pass, `at` running from 0 to 1. */
export type Curve = (at: number) => number;

export interface SkeletonAnimation {
  /** Length of one pass in seconds. */
  duration: number;
  /** The keyed channels, each once: `joint * CHANNELS + channel`. */
  channels: number[];
  curves: Curve[];
  /** Looks that it puts on, each while `at` lies between `from` and `to`. */
  looks: { mask: number; from: number; to: number }[];
  /** Played once, it keeps its last pose instead of letting go of the joints. */
  hold?: boolean;
  /** Nothing on higher tracks shows beside it: the end of a figure. */
  last?: boolean;
  /** Takes over at once, where a soft change would be seen as a slip. */
  sharp?: boolean;
  /** Need not begin at its start: several figures then never move in step. */
  free?: boolean;
}

/** One of the joints. Those that fill the same slot in other looks turn the same joint about their own pivot. */
export interface SkeletonPart {
  joint: number;
  pivotX: number;
  pivotY: number;
  /** Empty for a part that only takes the others of its slot away. */
  picture: string;
  /** The picture's top left corner. */
  x: number;
  y: number;
  /** It shows only while all these looks are on … */
  needs: number;
  /** … and none of these. */
  without: number;
  /** How many looks it needs: the pickier part of a joint wins. */
  rank: number;
}

/** A rig, ready to be played: see `Skeleton`. */
export interface SkeletonData {
  /** Keys of all pictures it can show. */
  pictures: string[];
  skins: string[];
  /** The looks of each skin, as bits. */
  skinLooks: Record<string, number>;
  animations: Record<string, SkeletonAnimation>;
  /** The animation that runs when nothing else is asked for. */
  start?: string;
  /** In drawing order. */
  parts: SkeletonPart[];
  /** The parent of each joint; parents come first, joint 0 carries all others. */
  parents: number[];
  /** The plain part of each joint, whose pivot holds while the joint is empty; -1 for none. */
  home: number[];
  /** Joints that stay upright however the node turns, such as light on a ball; empty when there are none. */
  upright: boolean[];
  /** Joints whose own scale does not reach what hangs on them, as with a spring; empty when there are none. */
  springs: boolean[];
  /** The size of the whole figure. */
  scale: number;
}
