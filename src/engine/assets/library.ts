import type { SceneNode } from "../core/SceneNode";
import type { ParticleData } from "../draw/ParticleData";
import type { SkeletonData } from "../skeleton/SkeletonData";
import type { SoundFile } from "../sound/SoundFile";
import { pictures } from "./pictures";

/** What an asset of each kind holds. */
export interface AssetData {
  prefab: () => SceneNode;
  picture: { width: number; height: number };
  json: unknown;
  sound: SoundFile;
  skeleton: SkeletonData;
  particles: ParticleData;
}

export type AssetKind = keyof AssetData;

type Source<K extends AssetKind> = () => AssetData[K] | Promise<AssetData[K]>;

const entries = new Map<string, Source<AssetKind>>();
const entryKey = (kind: AssetKind, key: string) => `${kind}:${key}`;

/** Everything that can be loaded, by kind and `bundle/path`. Files of the game add themselves when they are imported. */
export const library = {
  add<K extends AssetKind>(kind: K, key: string, source: Source<K>): void {
    entries.set(entryKey(kind, key), source as Source<AssetKind>);
  },

  find<K extends AssetKind>(kind: K, key: string): Source<K> | undefined {
    if (kind === "picture") return pictures.has(key) ? ((() => pictures.size(key)) as Source<K>) : undefined;
    return entries.get(entryKey(kind, key)) as Source<K> | undefined;
  },

  /** The keys of a kind that begin with this text. */
  keys(kind: AssetKind, start = ""): string[] {
    if (kind === "picture") return pictures.keys().filter((key) => key.startsWith(start));
    const whole = entryKey(kind, start);
    return [...entries.keys()]
      .filter((key) => key.startsWith(whole))
      .map((key) => key.slice(kind.length + 1));
  },
};

/** Registers a layout under its bundle path, as `definePrefab("res/prefab/view/home", () => node(…))`. */
export function definePrefab(key: string, build: () => SceneNode): void {
  library.add("prefab", key, () => build);
}
