import {
  type Asset,
  type AssetKind,
  Button,
  Component,
  isValid,
  register,
  type SceneNode,
  Skeleton,
  Sprite,
  Toggle,
} from "@/engine";
import { LanguageManager } from "./LanguageManager";
import { requests } from "./requests";
import { vq } from "./vq";

type Failed = (error?: Error | null) => void;
type Done<T> = (result: T) => void;

/**
 * Base of every component that the game writes. Subclasses use the hooks `onAwake`, `onStart` and `onClose`.
 * What the loaders deliver is held while the component lives and given back when it goes.
 */
export class BaseUI extends Component {
  static {
    register(BaseUI, "BaseUI");
  }
  private _static_cache: Asset<AssetKind>[] = [];
  private _dynamic_cache: Asset<AssetKind>[] = [];

  /** Once, when the component is first active. */
  protected onAwake(): void {}
  /** Each time it becomes active in the scene. */
  protected onStart(): void {}
  /** When it is destroyed. */
  protected onClose(): void {}
  /** When `Hide` takes it out of the scene. */
  protected OnHide(): void {}

  protected override onLoad(): void {
    for (const picture of vq.assetManager.picturesIn(this.node)) {
      vq.assetManager.AddCache(picture);
      this.addStaticCache(picture);
    }
    this.onAwake();
  }

  protected override onEnable(): void {
    this.onStart();
  }

  protected override onDestroy(): void {
    this.onClose();
    // The bus would otherwise hold the whole screen until somebody raises each of its events.
    vq.event.removeAll(this);
    this.clearCache();
  }

  /** Takes the node out of the scene and keeps it whole. */
  Hide(): void {
    this.OnHide();
    this.node.removeFromParent();
  }

  /** Ends the component with its listeners and timers, and its node. */
  Destroy(): void {
    vq.event.removeAll(this);
    this.unscheduleAllCallbacks();
    const { node } = this;
    this.destroy();
    node.destroy();
  }

  // ---- references

  addStaticCache(asset: Asset<AssetKind>): void {
    this.hold(this._static_cache, asset);
  }

  addDynamicCache(asset: Asset<AssetKind>): void {
    this.hold(this._dynamic_cache, asset);
  }

  private hold(list: Asset<AssetKind>[], asset: Asset<AssetKind>): void {
    // Nobody would release what arrives after the end.
    if (this.isValid) list.push(asset);
    else vq.assetManager.DecCache(asset);
  }

  ClearStaticCache(): void {
    for (const asset of this._static_cache.splice(0)) vq.assetManager.DecCache(asset);
  }

  ClearDynamicCache(): void {
    for (const asset of this._dynamic_cache.splice(0)) vq.assetManager.DecCache(asset);
  }

  clearCache(): void {
    this.ClearStaticCache();
    this.ClearDynamicCache();
  }

  // ---- loaders

  /** Loads a picture; assign its `key` to a sprite. */
  LoadSpriteFrame(
    path: string,
    done?: Done<Asset<"picture">> | null,
    failed?: Failed | null,
    bundle = "res",
  ) {
    this.load(path, "picture", bundle, done, failed);
  }

  /** Shows a picture on a node. Only the last one asked for appears. */
  LoadImage(
    node: SceneNode | null,
    path: string,
    done?: Done<Asset<"picture">> | null,
    failed?: Failed | null,
    bundle = "res",
  ): void {
    const isWanted = node && requests.begin(node);
    const localized = node?.getComponent("LanguageTexture")
      ? LanguageManager.instance.texturePath(path)
      : null;
    const show = (picture: Asset<"picture">) => {
      if (node && isWanted?.()) showPicture(node, picture);
      done?.(picture);
    };
    if (localized) this.LoadSpriteFrame(localized, show, failed, LanguageManager.instance.bundleName);
    else this.LoadSpriteFrame(path, show, failed, bundle);
  }

  /** Loads the data of particles for a node. */
  loadParticle(
    node: SceneNode,
    path: string,
    done?: Done<Asset<"particles">> | null,
    failed?: Failed | null,
    bundle = "res",
  ): void {
    const deliver = (asset: Asset<"particles">) => (isValid(node) ? done?.(asset) : failed?.(null));
    this.load(path, "particles", bundle, deliver, failed);
  }

  /** Shows one picture of a folder of pictures. */
  LoadAtlas(
    node: SceneNode,
    path: string,
    name: string,
    done?: Done<Asset<"picture">> | null,
    failed?: Failed | null,
    bundle = "res",
  ): void {
    this.LoadImage(node, `${path}/${name}`, done, failed, bundle);
  }

  /** Puts a rig on a node's skeleton. */
  LoadSpine(node: SceneNode, path: string, done?: Done<Asset<"skeleton">> | null, bundle = "res"): void {
    const isWanted = requests.begin(node);
    this.load(path, "skeleton", bundle, (asset) => {
      const skeleton = isWanted() && node.getComponent(Skeleton);
      if (!skeleton) return;
      skeleton.data = asset.key;
      done?.(asset);
    });
  }

  /** Shows a picture from the network on a node. An empty address is done at once. */
  LoadRemoteImg(node: SceneNode, address: string, done?: (picture?: Asset<"picture">) => void): void {
    if (!address) {
      done?.();
      return;
    }
    const isWanted = requests.begin(node);
    vq.assetManager.LoadRemote(address, (error, picture) => {
      if (!picture) {
        vq.error(address, error);
        return;
      }
      this.addDynamicCache(picture);
      if (!isWanted()) return;
      showPicture(node, picture);
      done?.(picture);
    });
  }

  /** The same with an address that holds the picture itself. */
  LoadImageByData(node: SceneNode, data: string, done?: () => void): void {
    this.LoadRemoteImg(node, data, () => done?.());
  }

  /** The key of a picture from the network, or null. */
  loadRemoteImg(address: string): Promise<string | null> {
    return new Promise((resolve) =>
      vq.assetManager.LoadRemote(address, (_error, picture) => {
        if (picture) this.addDynamicCache(picture);
        resolve(picture?.key ?? null);
      }),
    );
  }

  LoadAsset<K extends AssetKind>(
    paths: string[],
    kind: K,
    done?: Done<Asset<K>[]> | null,
    bundle = "res",
  ): void {
    vq.assetManager.Load(
      paths,
      kind,
      (error, assets) => {
        if (error) return;
        for (const asset of assets) this.addDynamicCache(asset);
        done?.(assets);
      },
      undefined,
      bundle,
    );
  }

  LoadDir<K extends AssetKind>(
    folder: string,
    kind: K,
    done?: (error: null, assets: Asset<K>[]) => void,
    bundle = "res",
  ): void {
    vq.assetManager.LoadDir(
      folder,
      kind,
      (error, assets) => {
        if (error) {
          vq.log("加载文件夹出错", error);
          return;
        }
        for (const asset of assets) this.addDynamicCache(asset);
        done?.(null, assets);
      },
      undefined,
      bundle,
    );
  }

  private load<K extends AssetKind>(
    path: string,
    kind: K,
    bundle: string,
    done?: Done<Asset<K>> | null,
    failed?: Failed | null,
  ): void {
    vq.assetManager.Load(
      path,
      kind,
      (error, asset) => {
        if (error || !asset?.isValid) {
          failed?.(error);
          return;
        }
        this.addDynamicCache(asset);
        done?.(asset);
      },
      undefined,
      bundle,
    );
  }

  // ---- nodes

  /** Calls back, after a click sound, when a button is pressed or a toggle, then given along, changed by the player. */
  onClick(
    node: SceneNode | null,
    handler: (toggle: Toggle) => unknown,
    receiver: unknown = this,
    sound = true,
    soundName = "btn_click",
  ): void {
    const event = node?.getComponent(Toggle) ? "toggle" : node?.getComponent(Button) ? "click" : null;
    if (!event) return;
    node?.on(
      event,
      (toggle: Toggle) => {
        if (sound) vq.audio.playEffect({ url: vq.audio.audioPath + soundName, recycle: true });
        handler.call(receiver, toggle);
      },
      receiver,
    );
  }

  /** A descendant by its path, or null. */
  FindChild(node: SceneNode, path: string): SceneNode | null {
    return node.find(path);
  }
}

function showPicture(node: SceneNode, picture: Asset<"picture">): void {
  const sprite = node.getComponent(Sprite);
  if (sprite) sprite.picture = picture.key;
}
