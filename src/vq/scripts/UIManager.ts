import { type Asset, engine, library, type SceneNode } from "@/engine";
import { ScreenAds } from "./ScreenAds";
import type { UImodel } from "./UImodel";
import type { UIView } from "./UIView";
import { type DataOf, ViewConfig, type ViewPath } from "./ViewConfig";
import { vq } from "./vq";

interface PendingEvent {
  viewName: string;
  fun: () => void;
}

/** Without these the player would stand before nothing. */
const essential: (keyof ViewConfig)[] = [
  "login",
  "loading",
  "battle",
  "gameEnd",
  "gameResult",
  "assemble",
  "home",
];

/** Opens, hides and closes the screens. They lie in "UIRoot" in the order in which they came. */
export class UIManager {
  readonly views = new ViewConfig();
  readonly uiRoot: SceneNode;
  readonly topRoot: SceneNode;
  readonly UImodel: UImodel;
  readonly ads = new ScreenAds(() => this.getCurView());
  /** Every screen that exists, shown or hidden, by its path. */
  uiList: Record<string, UIView> = {};
  /** The shown ones; the last is the top view. */
  viewList: UIView[] = [];
  private pendingEventList: PendingEvent[] = [];

  constructor() {
    const root = engine.scene.get("Canvas/Root");
    this.uiRoot = root.get("UIRoot");
    this.topRoot = root.get("TopRoot");
    this.UImodel = root.get("UImodel").need<UImodel>("UImodel");
  }

  /** Has the first tutorial been finished? Set from outside. */
  get isFinishGuide(): boolean {
    return this.ads.isFinishGuide;
  }
  set isFinishGuide(value: boolean) {
    this.ads.isFinishGuide = value;
  }

  setInGameTime(): void {
    this.ads.inGameTime = engine.now();
  }

  /** Opens a screen, or shows it again, with what its `ViewData` names. */
  open<Name extends string>(path: ViewPath<Name> | (string & {}), ...data: DataOf<Name>): void {
    this.openUI(path, null, null, ...data);
  }

  /** The same, and tells when it is there; `data` becomes its `_data`. The third argument has no meaning. */
  openUI<Name extends string, V extends UIView>(
    path: ViewPath<Name> | (string & {}),
    callback?: ((view: V) => void) | null,
    _unused?: unknown,
    ...data: DataOf<Name>
  ): void {
    this.ads.announce(path);
    if (this.uiList[path]?.isLeaving) this.uiList[path].finishLeaving();
    const known = this.uiList[path];
    if (known) {
      known._data = data;
      if (known.node.activeInHierarchy) known.node.siblingIndex = -1;
      else {
        this.uiRoot.addChild(known.node);
        this.addView(known);
      }
      this.updateView();
      callback?.(known as V);
      return;
    }
    const load = {};
    this.UImodel.showLoad(undefined, load);
    vq.assetManager.Load(path, "prefab", (error, prefab) => {
      this.UImodel.hideLoad(load);
      if (error || !prefab) {
        vq.log(path, error);
        if (essential.some((key) => this.views[key] === path))
          vq.offerRetry("资源加载出错", () => this.openUI(path, callback, null, ...data));
        // The duel mode is not open, and has no screen.
        else this.UImodel.showToast(library.find("prefab", `res/${path}`) ? "资源加载出错" : "敬请期待");
        return;
      }
      // Another request for the same screen was faster.
      if (this.uiList[path]) {
        vq.assetManager.DecCache(prefab);
        return;
      }
      const view = this.create<V>(path, prefab, data);
      if (!view) return;
      this.updateView();
      callback?.(view);
    });
  }

  private create<V extends UIView>(path: string, prefab: Asset<"prefab">, data: unknown[]): V | null {
    const node = prefab.data();
    const view = node.getComponent<V>("UIView");
    if (!view) {
      vq.error(path, "has no screen component");
      node.destroy();
      vq.assetManager.DecCache(prefab);
      return null;
    }
    view.viewName = path;
    view._data = data;
    view._prefab = prefab;
    node.setPosition(0, 0);
    this.uiList[path] = view;
    this.addView(view);
    this.uiRoot.addChild(node);
    return view;
  }

  closeUI(path: string): void {
    const view = this.uiList[path];
    if (view) {
      this.removeView(view);
      if (view._prefab) vq.assetManager.DecCacheByPrefab(view._prefab);
      delete this.uiList[path];
      view.Destroy();
      this.updateView();
    }
    if (path === this.views.home && vq.adMgr.isTT) vq.adMgr.offTouchEvent();
  }

  /** Takes a screen away and keeps it for its next opening. */
  hideUI(path: string): void {
    const view = this.uiList[path];
    if (!view) return;
    this.removeView(view);
    view.Hide();
    this.updateView();
  }

  getCurView(): UIView | undefined {
    return this.viewList.at(-1);
  }

  isShowing(path: string): boolean {
    return this.viewList.some((view) => view.viewName === path);
  }

  addView(view: UIView): void {
    if (!this.viewList.includes(view)) this.viewList.push(view);
  }

  private removeView(view: UIView): void {
    this.viewList = this.viewList.filter((shown) => shown !== view);
  }

  /** Lifts a screen above all others. */
  setTop(path: string): void {
    const view = this.uiList[path];
    if (!view) return;
    this.removeView(view);
    this.topRoot.addChild(view.node);
  }

  hideAll(): void {
    for (const view of this.viewList.toReversed()) view.HideView();
  }

  closeAll(): void {
    for (const view of this.viewList.toReversed()) view.CloseView();
  }

  /** To be run after every change of the shown screens. */
  updateView(): void {
    if (!this.getCurView()) return;
    this.ads.refresh();
    this.runPendingEvent();
    const top = this.getCurView();
    if (top) vq.event.trigger(vq.event.events.UPDATE_VIEW, top.name);
  }

  checkBannar(): void {
    this.ads.checkBannar();
  }

  tryUpdateExports(kind = 0): void {
    this.ads.tryUpdateExports(kind);
  }

  updateExports(kind: number): void {
    this.ads.updateExports(kind);
  }

  /** Queues an action for the moment at which the screen of that path is the top view. */
  addPendingEvent(viewName: string, fun: () => void): void {
    this.pendingEventList.push({ viewName, fun });
  }

  getPendingEvent(path: string): PendingEvent | undefined {
    const place = this.pendingEventList.findIndex((event) => event.viewName === path);
    return place < 0 ? undefined : this.pendingEventList.splice(place, 1)[0];
  }

  runPendingEvent(): void {
    // An action may open or close screens, so the top view is asked for each time.
    for (let top = this.getCurView(); top; top = this.getCurView()) {
      const event = this.getPendingEvent(top.viewName);
      if (!event) return;
      event.fun();
    }
  }

  reloadScene(paths: string[]): void {
    vq.assetManager.Load(paths, "prefab", (error) => vq.log(error ? "页面预加载失败" : "页面预加载完成"));
  }
}
