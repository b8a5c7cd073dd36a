import { Sprite } from "../draw/Sprite";
import type { Clock } from "../time/Clock";
import { Asset } from "./Asset";
import { type AssetData, type AssetKind, library } from "./library";
import { pictures } from "./pictures";

export type Loaded<K extends AssetKind> = (error: Error | null, asset: Asset<K> | null) => void;
export type LoadedList<K extends AssetKind> = (error: Error | null, assets: Asset<K>[]) => void;
export type Progress = (done: number, total: number) => void;

/** Fetches what stands behind a bundle or a group of pictures. Headless runs have nothing to fetch. */
export interface AssetFetcher {
  openBundle(name: string): Promise<void>;
  loadPictures(group: string): Promise<void>;
  dropPictures(group: string): void;
  /** Fetches a picture of any address as a group of its own, and answers its size. */
  openPicture?(group: string, url: string): Promise<{ width: number; height: number }>;
}

/** The bundle of all pictures from the network; their paths are their addresses. */
export const REMOTE_BUNDLE = "remote";

/** Loads assets by bundle and path. Every answer comes in a later task, never inside the call. */
export class Assets {
  private bundles = new Set<string>(["main", REMOTE_BUNDLE]);
  private loaded = new Map<string, Asset>();
  private loading = new Map<string, Promise<Asset>>();
  private groups = new Map<string, number>();
  private unused = new Set<Asset>();
  /** Prefabs that don't wait for their pictures. */
  private readonly light = new Set<string>();

  constructor(
    private clock: Clock,
    private fetcher: AssetFetcher,
  ) {}

  hasBundle(name: string): boolean {
    return this.bundles.has(name);
  }

  loadBundle(name: string, done: (error: Error | null) => void): void {
    if (this.bundles.has(name)) {
      this.clock.later(() => done(null));
      return;
    }
    this.fetcher.openBundle(name).then(
      () => {
        this.bundles.add(name);
        this.clock.later(() => done(null));
      },
      (error: Error) => this.clock.later(() => done(error)),
    );
  }

  /** These prefabs come at once; their pictures when they are shown, or with `bringPictures`. */
  postponePictures(bundle: string, paths: string[]): void {
    for (const path of paths) this.light.add(`${bundle}/${path}`);
  }

  /** Fetches all that was postponed, so that nothing is shown empty. */
  bringPictures(): void {
    const groups = [...this.light].flatMap((key) => {
      const prefab = this.loaded.get(`prefab:${key}`);
      return prefab ? picturesOf(key, prefab.data as AssetData["prefab"]) : [];
    });
    for (const group of new Set(groups)) {
      this.hold(group);
      // A page that fails comes when it is shown.
      this.fetcher.loadPictures(group).catch(() => {});
    }
  }

  load<K extends AssetKind>(bundle: string, path: string, kind: K, done: Loaded<K>): void {
    this.open(bundle, path, kind).then(
      (asset) => this.answer([asset], () => done(null, asset)),
      (error: Error) => this.clock.later(() => done(error, null)),
    );
  }

  /** Loads several; the answer keeps their order. */
  loadList<K extends AssetKind>(
    bundle: string,
    paths: string[],
    kind: K,
    progress: Progress | null,
    done: LoadedList<K>,
  ): void {
    let count = 0;
    const one = async (path: string) => {
      const asset = await this.open(bundle, path, kind);
      count++;
      if (progress) this.clock.later(() => progress(count, paths.length));
      return asset;
    };
    const loads = paths.map(one);
    Promise.all(loads).then(
      (assets) => this.answer(assets, () => done(null, assets)),
      (error: Error) => {
        this.clock.later(() => done(error, []));
        // The others were promised in vain.
        for (const load of loads) load.then((asset) => asset.promised--).catch(() => {});
      },
    );
  }

  private answer(assets: Asset<AssetKind>[], done: () => void): void {
    this.clock.later(() => {
      for (const asset of assets) asset.promised--;
      done();
    });
  }

  loadFolder<K extends AssetKind>(
    bundle: string,
    folder: string,
    kind: K,
    progress: Progress | null,
    done: LoadedList<K>,
  ): void {
    const keys = library.keys(kind, `${bundle}/${folder}/`);
    this.loadList(
      bundle,
      keys.map((key) => key.slice(bundle.length + 1)),
      kind,
      progress,
      done,
    );
  }

  /** What is already loaded, or null. */
  get<K extends AssetKind>(bundle: string, path: string, kind: K): Asset<K> | null {
    return (this.loaded.get(`${kind}:${bundle}/${path}`) as Asset<K> | undefined) ?? null;
  }

  /** What it delivers stays until it was answered, even if its last holder lets go meanwhile. */
  private open<K extends AssetKind>(bundle: string, path: string, kind: K): Promise<Asset<K>> {
    const promise = (asset: Asset) => {
      asset.promised++;
      return asset as unknown as Asset<K>;
    };
    const id = `${kind}:${bundle}/${path}`;
    const known = this.loaded.get(id);
    if (known) return Promise.resolve(promise(known));
    let load = this.loading.get(id);
    if (!load) {
      load = this.fetch(bundle, path, kind).finally(() =>
        this.loading.delete(id),
      ) as unknown as Promise<Asset>;
      this.loading.set(id, load);
    }
    return load.then(promise);
  }

  private async fetch<K extends AssetKind>(bundle: string, path: string, kind: K): Promise<Asset<K>> {
    const key = `${bundle}/${path}`;
    if (bundle === REMOTE_BUNDLE && !pictures.has(key)) {
      const size = await this.fetcher.openPicture?.(key, path);
      if (size) pictures.add(key, path, size);
    }
    const source = library.find(kind, key);
    if (!this.bundles.has(bundle) || !source) throw new Error(`No ${kind} "${key}"`);
    const data = await source();
    const groups = this.groupsOf(kind, key, data);
    // Counted at once, so that nobody who lets go meanwhile takes them away.
    for (const group of groups) this.hold(group);
    try {
      await Promise.all(groups.map((group) => this.fetcher.loadPictures(group)));
    } catch (error) {
      this.letGo(groups);
      throw error;
    }
    const asset = new Asset(kind, bundle, path, data, (one) => this.unused.add(one));
    this.loaded.set(`${kind}:${key}`, asset as unknown as Asset);
    return asset;
  }

  /** Lets go of everything that nobody holds any more. */
  endFrame(): void {
    for (const asset of this.unused) {
      if (asset.promised > 0) continue;
      this.unused.delete(asset);
      if (asset.refCount > 0) continue;
      asset.isValid = false;
      this.loaded.delete(`${asset.kind}:${asset.key}`);
      this.letGo(this.groupsOf(asset.kind, asset.key, asset.data));
    }
  }

  private hold(group: string): void {
    this.groups.set(group, (this.groups.get(group) ?? 0) + 1);
  }

  private letGo(groups: string[]): void {
    for (const group of groups) {
      const left = (this.groups.get(group) ?? 1) - 1;
      this.groups.set(group, left);
      if (left <= 0) this.fetcher.dropPictures(group);
    }
  }

  /** The picture groups that an asset holds. */
  private groupsOf(kind: AssetKind, key: string, data: unknown): string[] {
    if (kind === "picture") return [pictures.group(key)].filter((group) => group !== undefined);
    if (kind === "skeleton") {
      const { pictures: own } = data as { pictures: string[] };
      return [...new Set(own.map(pictures.group).filter((group) => group !== undefined))];
    }
    return kind === "prefab" && !this.light.has(key) ? picturesOf(key, data as AssetData["prefab"]) : [];
  }
}

const prefabGroups = new Map<string, string[]>();

/** The picture groups that a prefab shows. */
function picturesOf(key: string, build: AssetData["prefab"]): string[] {
  let groups = prefabGroups.get(key);
  if (!groups) {
    const found = new Set<string>();
    const sample = build();
    for (const sprite of sample.getComponentsInChildren(Sprite)) {
      const group = pictures.group(sprite.picture);
      if (group) found.add(group);
    }
    sample.destroy();
    groups = [...found];
    prefabGroups.set(key, groups);
  }
  return groups;
}
