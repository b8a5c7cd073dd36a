import { type Asset, engine, register, type SceneNode } from "@/engine";
import { BaseUI } from "./BaseUI";
import { type Box, moveInto } from "./moveInto";
import type { DataOf } from "./ViewConfig";
import { closingAnimation, openingAnimation, type ViewAnimation } from "./viewAnimations";
import { vq } from "./vq";

export interface BannerInfo {
  showBannar: boolean;
  /** Lay the banner out anew, at the screen's node "view/BannerLayout". */
  needReset: boolean;
}

export interface NativeAdPlacement {
  x: number;
  y: number;
  /** A `Native_Index`. */
  type: number;
  prefabPath: string;
  nodePath?: string[];
  needSafe?: boolean;
  delay?: number;
  listPath?: string;
  listY?: number;
  listHeight?: number;
  viewHeight?: number;
}

export interface TemplateAdPlacement {
  x: number;
  y: number;
  type: number;
  index: number;
}

export interface BlockAdPlacement {
  x: number;
  y: number;
  size: number;
  index: number;
  orientation: string;
}

/**
 * Base of every screen. Subclasses use `onInit` (once), `onShow` (each showing, with its `_data`), `onAniEnd`
 * and `onClose`. The layout's child "view" holds what is animated.
 */
export class UIView<Name extends string = string> extends BaseUI {
  static {
    register(UIView, "UIView");
  }
  /** How the screen comes and goes; see `ViewAnimation`. */
  aniType: ViewAnimation = "none";
  /** The screen's path, set by the view manager. */
  viewName = "";
  /** What `openUI` was given for this showing. */
  _data = [] as unknown[] as DataOf<Name>;
  view!: SceneNode;
  _prefab: Asset<"prefab"> | null = null;
  /** What is left to do once the closing animation is over. */
  private ending: (() => void) | null = null;

  bannerInfo?: BannerInfo;
  nativeExports?: NativeAdPlacement[];
  exports?: TemplateAdPlacement[];
  blockAd?: BlockAdPlacement[];
  /** The part of the content that no advertisement may cover. Missing where all of them have room. */
  protected clear?: Box;
  private moveBack = () => {};

  protected onInit(): void {}
  protected onShow(): void {}
  protected onAniEnd(): void {}

  /** A second stage of the opening may be put here; it must call `next`. */
  protected toViewAni(next: () => void): void {
    next();
  }

  protected override onAwake(): void {
    this.view = this.node.get("view");
    this.onInit();
  }

  protected override onStart(): void {
    engine.input.reopen(this.node);
    this.onShow();
    // It may have had nothing to show.
    if (this.isLeaving) return;
    if (this.clear) this.moveBack = moveInto(vq.adMgr.freeRoom(this), this.view, this.clear);
    vq.ui.UImodel?.activeBlockEvent(this);
    engine.events.emit("SHOWVIEW_SUCCESS");
    openingAnimation(this.view, this.aniType, () => this.toViewAni(() => this.endOpening()));
  }

  private endOpening(): void {
    this.releaseTouches();
    this.onAniEnd();
    this.tell("_Init");
  }

  /** A screen that goes before its opening has ended must not leave the touches blocked. */
  protected override onDisable(): void {
    this.moveBack();
    this.releaseTouches();
  }

  private releaseTouches(): void {
    vq.ui.UImodel?.cancelBlockEvent(this);
  }

  /** Plays the closing animation and keeps the screen for its next opening. */
  HideView(): void {
    this.leave(() => vq.ui.hideUI(this.viewName));
  }

  /** Plays the closing animation and ends the screen, if it is still there. */
  CloseView(done?: () => void): void {
    this.leave(() => {
      vq.ui.closeUI(this.viewName);
      done?.();
    });
  }

  private leave(then: () => void): void {
    if (!this.isValid) return;
    this._data = [] as unknown[] as DataOf<Name>;
    this.releaseTouches();
    // Whoever taps twice means the button that is on its way out, and nothing below it.
    engine.input.close(this.node);
    const end = () => {
      this.ending = null;
      this.tell("_Close");
      then();
    };
    this.ending = end;
    closingAnimation(this.view, this.aniType, end);
  }

  /** On its way out, or gone. */
  get isLeaving(): boolean {
    return !this.isValid || this.ending !== null;
  }

  /** Whoever opens a screen that is just leaving wants it anew, not the one that goes. */
  finishLeaving(): void {
    this.view.stopActions();
    this.ending?.();
  }

  private tell(ending: "_Init" | "_Close"): void {
    vq.event.trigger(this.viewName.slice(this.viewName.lastIndexOf("/") + 1) + ending);
  }
}
