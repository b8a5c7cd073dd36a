import { type Asset, type AssetKind, engine, perGame, REMOTE_BUNDLE, type SceneNode, Sprite } from "@/engine";

type One<K extends AssetKind> = (error: Error | null, asset: Asset<K> | null) => void;
type Many<K extends AssetKind> = (error: Error | null, assets: Asset<K>[]) => void;
type Progress = (done: number, total: number) => void;

/**
 * Loads from bundles that are open already, and counts one reference for each asset delivered.
 * Whoever receives one gives it back with `DecCache`. A bundle that is not open never answers.
 */
export class AssetManager {
  static getInstance = perGame(() => new AssetManager());

  /** Everything that holds a reference taken here. */
  private _cache = new Set<Asset>();

  Load<K extends AssetKind>(path: string, kind: K, done: One<K>, progress?: Progress, bundle?: string): void;
  Load<K extends AssetKind>(
    paths: string[],
    kind: K,
    done: Many<K>,
    progress?: Progress,
    bundle?: string,
  ): void;
  Load<K extends AssetKind>(
    paths: string | string[],
    kind: K,
    done: One<K> | Many<K>,
    progress?: Progress,
    bundle = "res",
  ): void {
    if (!engine.assets.hasBundle(bundle)) return;
    const list = Array.isArray(paths) ? paths : [paths];
    engine.assets.loadList(
      bundle,
      list,
      kind,
      progress ?? null,
      this.counted((error, assets) => {
        if (Array.isArray(paths)) (done as Many<K>)(error, assets);
        else (done as One<K>)(error, assets[0] ?? null);
      }),
    );
  }

  LoadDir<K extends AssetKind>(
    folder: string,
    kind: K,
    done: Many<K>,
    progress?: Progress,
    bundle = "res",
  ): void {
    if (!engine.assets.hasBundle(bundle)) return;
    engine.assets.loadFolder(bundle, folder, kind, progress ?? null, this.counted(done));
  }

  /** A picture from the network. */
  LoadRemote(url: string, done: One<"picture">): void {
    this.Load(url, "picture", done, undefined, REMOTE_BUNDLE);
  }

  private counted<K extends AssetKind>(done: Many<K>): Many<K> {
    return (error, assets) => {
      if (!error) for (const asset of assets) this.AddCache(asset);
      done(error, assets);
    };
  }

  AddCache(asset: Asset<AssetKind>): void {
    this._cache.add(asset as Asset);
    asset.addRef();
  }

  DecCache(asset: Asset<AssetKind>): void {
    asset.decRef();
    if (asset.refCount <= 0) this._cache.delete(asset as Asset);
  }

  DecCacheByPrefab(asset: Asset<AssetKind>): void {
    this.DecCache(asset);
  }

  /** The loaded pictures that a tree of nodes shows, once for each node that shows one. */
  picturesIn(root: SceneNode): Asset<"picture">[] {
    return root
      .getComponentsInChildren(Sprite)
      .map((sprite) => this.loadedPicture(sprite.picture))
      .filter((asset) => asset !== null);
  }

  private loadedPicture(key: string): Asset<"picture"> | null {
    const cut = key.indexOf("/");
    return cut > 0 ? engine.assets.get(key.slice(0, cut), key.slice(cut + 1), "picture") : null;
  }
}
