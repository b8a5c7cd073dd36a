import type { Channel, Curve } from "@/engine/skeleton/SkeletonData";
import { type Keys, through } from "./curves";

/** `scale` stands for both directions. */
export type ChannelName = keyof typeof Channel | "scale";

/** One of the joints that a motion moves: the `index`th of those found, with its pivot. */
export interface Joint {
  name: string;
  index: number;
  x: number;
  y: number;
}

/** Moves one channel of some joints. */
export interface Move {
  channel: ChannelName;
  /** Names of joints, `*` for any text; `all` is the whole figure. Those that a figure lacks are left out. */
  joints: string;
  curve(joint: Joint, duration: number): Curve;
}

/** Puts a look on for a while, in seconds. */
export interface Look {
  look: string;
  from: number;
  to: number;
}

export type Motion = Move | Look | readonly Motion[];

interface Manner {
  /** Each further joint moves later: in keys by seconds, in waves by a share of one swing. */
  lag?: number;
  /** Joints on the right do the opposite. */
  mirror?: boolean;
}

interface Swing extends Manner {
  /** Swings in one pass; whole numbers make a loop without a jerk. */
  times?: number;
  /** Where the first swing begins, as a share of one. */
  from?: number;
  /** The value that it swings about. */
  about?: number;
}

const isFactor = (channel: ChannelName) => channel.startsWith("scale") || channel === "alpha";
const side = (manner: Manner, name: string) => (manner.mirror && /right|far|back/.test(name) ? -1 : 1);

/** Swings to and fro for as long as the animation runs. */
export function sway(channel: ChannelName, joints: string, size: number, manner: Swing = {}): Move {
  const { times = 1, from = 0, lag = 0, about = isFactor(channel) ? 1 : 0 } = manner;
  return {
    channel,
    joints,
    curve: ({ name, index }) => {
      const reach = size * side(manner, name);
      const start = from - lag * index;
      return (at) => about + reach * Math.sin(2 * Math.PI * (at * times + start));
    },
  };
}

/** Goes through given values; scales and `alpha` rest at 1, all others at 0. */
export function go(channel: ChannelName, joints: string, keys: Keys, manner: Manner = {}): Move {
  return {
    channel,
    joints,
    curve: ({ name, index }, duration) => {
      const sign = side(manner, name);
      const own = sign === 1 ? keys : keys.map((value, i) => (i % 2 ? -value : value));
      return through(own, duration, (manner.lag ?? 0) * index);
    },
  };
}

/** Turns evenly; `times` whole turns in one pass. */
export function spin(joints: string, times = 1): Move {
  return { channel: "angle", joints, curve: () => (at) => 360 * times * at };
}

export function look(name: string, from = 0, to = Number.POSITIVE_INFINITY): Look {
  return { look: name, from, to };
}

/** An animation as a recipe: how long it takes and what moves in it. */
export interface Recipe {
  duration: number;
  motions: Motion[];
  hold?: boolean;
  last?: boolean;
  free?: boolean;
  sharp?: boolean;
}

/** Something that goes on, such as standing or flying; every figure begins it at another moment. */
export const loop = (duration: number, ...motions: Motion[]): Recipe => ({ duration, motions, free: true });

/** Something with a beginning and an end. */
export const once = (duration: number, ...motions: Motion[]): Recipe => ({ duration, motions });

/** Keeps its last pose. */
export const stay = (duration: number, ...motions: Motion[]): Recipe => ({ duration, motions, hold: true });

/** The end of a figure. */
export const end = (duration: number, ...motions: Motion[]): Recipe => ({
  ...{ duration, motions, hold: true, last: true },
});
