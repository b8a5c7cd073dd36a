import {
  CHANNELS,
  Channel,
  type Curve,
  type SkeletonAnimation,
  type SkeletonData,
  type SkeletonPart,
} from "@/engine/skeleton/SkeletonData";
import { type FigurePart, figures } from "./figures";
import type { ChannelName, Joint, Motion, Recipe } from "./motion";

/** A figure that belongs to another and shows in a look of its own. A joint named like the look carries it. */
export interface Worn {
  figure: string;
  look: string;
  /** The joint that it hangs on. */
  on: string;
  /** Where its origin lies. */
  at?: [x: number, y: number];
  /** It covers nothing: the figure goes on showing its damage. */
  isBeside?: boolean;
}

export interface Rig {
  animations: Record<string, Recipe>;
  /** The looks of each skin. By default the states of damage that the figure has. */
  skins?: Record<string, string[]>;
  /** What runs when nothing is asked for; `idle` by default. */
  start?: string;
  scale?: number;
  /** The point about which the whole figure turns and stretches. */
  middle?: [x: number, y: number];
  worn?: Worn[];
  /** Joints that stay upright however the node turns. */
  upright?: string[];
  /** Joints that stretch alone, without what hangs on them. */
  springs?: string[];
}

interface Piece extends FigurePart {
  joint: string;
  above: string;
  looks: string[];
  barred: string[];
}

/** The parts of a figure with what is worn over it; the names of worn parts begin with their look. */
function pieces(key: string, worn: Worn[]): Piece[] {
  const own = figures[key]?.parts ?? [];
  const cover = worn.filter((one) => !one.isBeside).map((one) => one.look);
  const damage = cover.length ? ["hit1", "hit2"] : [];
  const list = gather(own, "", "all").map((part) => ({
    ...part,
    // What is worn takes the blows; the figure below stays whole.
    barred: damage.includes(part.look ?? "") ? [...part.barred, ...cover] : part.barred,
  }));
  for (const { figure, look, on, at: [x, y] = [0, 0] } of worn) {
    list.push({ name: look, joint: look, above: on, pivot: [x, y], looks: [], barred: [] });
    for (const part of gather(figures[figure]?.parts ?? [], `${look}/`, look)) {
      const [pivotX, pivotY] = part.pivot;
      const [left, top, width, height] = part.box ?? [0, 0, 0, 0];
      list.push({
        ...{ ...part, pivot: [pivotX + x, pivotY + y], box: [left + x, top + y, width, height] },
        looks: [look, ...part.looks],
      });
    }
  }
  return list;
}

function gather(parts: FigurePart[], prefix: string, root: string): Piece[] {
  const jointOf = new Map(parts.map((part) => [part.name, part.slot ?? part.name]));
  return parts.map((part) => ({
    ...part,
    joint: prefix + (part.slot ?? part.name),
    above: part.parent ? prefix + (jointOf.get(part.parent) ?? part.parent) : root,
    looks: part.look ? [part.look] : [],
    barred: part.without?.split(/\s+/) ?? [],
  }));
}

/** Joints with each parent before its children. */
function order(list: Piece[]): { names: string[]; parents: number[] } {
  const above = new Map<string, string>();
  for (const { joint, above: parent, looks } of list)
    if (!above.has(joint) || looks.length === 0) above.set(joint, parent);
  const names = ["all"];
  const parents = [-1];
  const add = (joint: string): number => {
    const known = names.indexOf(joint);
    if (known >= 0) return known;
    const parent = above.get(joint);
    const index = parent === undefined || parent === joint ? 0 : add(parent);
    names.push(joint);
    parents.push(index);
    return names.length - 1;
  };
  for (const joint of above.keys()) add(joint);
  return { names, parents };
}

export function buildSkeleton(key: string, rig: Rig): SkeletonData {
  const list = pieces(key, rig.worn ?? []);
  const { names, parents } = order(list);
  const bits = new Map<string, number>();
  const bit = (look: string) => {
    if (!bits.has(look)) bits.set(look, 1 << bits.size);
    return bits.get(look)!;
  };
  const mask = (looks: string[]) => looks.reduce((all, look) => all | bit(look), 0);

  const parts = list.map((piece): SkeletonPart => {
    const [pivotX, pivotY] = piece.pivot;
    const [x, y] = piece.box ?? piece.pivot;
    return {
      ...{ joint: names.indexOf(piece.joint), pivotX, pivotY, picture: piece.picture ?? "", x, y },
      ...{ needs: mask(piece.looks), without: mask(piece.barred), rank: piece.looks.length },
    };
  });
  const [middleX, middleY] = rig.middle ?? [0, 0];
  parts.push({
    ...{ joint: 0, pivotX: middleX, pivotY: middleY, picture: "", x: 0, y: 0, needs: 0, without: 0, rank: 0 },
  });

  const damage = ["hit1", "hit2"].filter((look) => list.some((piece) => piece.look === look));
  const skins = rig.skins ?? { perfect: [], ...Object.fromEntries(damage.map((look) => [look, [look]])) };
  const marks = (marked?: string[]) => (marked ? names.map((name) => marked.includes(name)) : []);
  const home = names.map((_, joint) => homeOf(parts, joint));
  const joints = names.map((name, joint): Joint => {
    const { pivotX = 0, pivotY = 0 } = parts[home[joint]!] ?? {};
    return { name, index: joint, x: pivotX, y: pivotY };
  });
  const animations = Object.entries(rig.animations).map(
    ([name, recipe]) => [name, buildAnimation(recipe, joints, bit)] as const,
  );
  return {
    pictures: [...new Set(parts.map((part) => part.picture).filter(Boolean))],
    skins: Object.keys(skins),
    skinLooks: Object.fromEntries(Object.entries(skins).map(([name, looks]) => [name, mask(looks)])),
    animations: Object.fromEntries(animations),
    start: rig.start ?? ("idle" in rig.animations ? "idle" : Object.keys(rig.animations)[0]),
    parts,
    parents,
    home,
    upright: marks(rig.upright),
    springs: marks(rig.springs),
    scale: rig.scale ?? 1,
  };
}

function homeOf(parts: SkeletonPart[], joint: number): number {
  const plain = parts.findIndex((part) => part.joint === joint && part.rank === 0);
  return plain >= 0 ? plain : parts.findIndex((part) => part.joint === joint);
}

function buildAnimation(recipe: Recipe, joints: Joint[], bit: (look: string) => number): SkeletonAnimation {
  const { duration, motions, ...manner } = recipe;
  const curves = new Map<number, Curve>();
  const looks: SkeletonAnimation["looks"] = [];
  const add = (motion: Motion): void => {
    if (isList(motion)) {
      motion.forEach(add);
      return;
    }
    if ("look" in motion) {
      looks.push({ mask: bit(motion.look), from: motion.from / duration, to: motion.to / duration });
      return;
    }
    find(joints, motion.joints).forEach((found, index) => {
      const curve = motion.curve({ ...found, index }, duration);
      for (const channel of channelsOf(motion.channel)) {
        const place = found.index * CHANNELS + channel;
        const other = curves.get(place);
        curves.set(place, other ? join(channel, other, curve) : curve);
      }
    });
  };
  motions.forEach(add);
  return { duration, channels: [...curves.keys()], curves: [...curves.values()], looks, ...manner };
}

const isList = (motion: Motion): motion is readonly Motion[] => Array.isArray(motion);

function channelsOf(name: ChannelName): number[] {
  return name === "scale" ? [Channel.scaleX, Channel.scaleY] : [Channel[name]];
}

/** Two motions of the same channel add up; scales and `alpha` multiply. */
function join(channel: number, one: Curve, other: Curve): Curve {
  const factor = channel === Channel.scaleX || channel === Channel.scaleY || channel === Channel.alpha;
  return factor ? (at) => one(at) * other(at) : (at) => one(at) + other(at);
}

/** Joints by patterns separated by blanks, in the order of the patterns. */
function find(joints: Joint[], patterns: string): Joint[] {
  const found = new Set<Joint>();
  for (const pattern of patterns.split(" ")) {
    const fits = new RegExp(`^${pattern.replaceAll("*", ".*")}$`);
    for (const joint of joints) if (fits.test(joint.name)) found.add(joint);
  }
  return [...found];
}
