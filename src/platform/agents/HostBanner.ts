import { engine, type SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { AdAgentBase } from "../AdAgentBase";
import type { BannerViewItem, HostAd } from "../hostAds";
import { quietly } from "./hostCalls";
import { hostRect } from "./hostRect";

interface Size {
  width: number;
  height: number;
}

export interface BannerRules {
  adUnitId: string;
  since?: string;
  /** What the host is asked with besides, where it keeps the banner's place to itself. */
  fixed?: object;
  /** In window pixels. */
  width?(banner: BannerViewItem): number;
  /** Where it stands, if not in the middle of the lower edge. */
  place?(banner: BannerViewItem, size: Size): { left: number; top: number } | undefined;
}

/** A banner at the lower edge of the window or beside a node. Each change compares the wish with what is there. */
export class HostBanner {
  constructor(
    private readonly agent: AdAgentBase,
    private readonly rules: BannerRules,
  ) {}

  show(): void {
    this.agent.bannerAd.isShow = true;
    this.agent.bannerAd.showTime = engine.now();
    this.update();
  }

  hide(): void {
    this.agent.bannerAd.isShow = false;
    this.update();
  }

  /** A used banner makes room for a fresh one. */
  renew(): void {
    this.destroy();
    this.update();
  }

  destroy(): void {
    const banner = this.agent.bannerAd;
    const { view } = banner;
    Object.assign(banner, { view: undefined, isLoaded: false, isShowing: false, showCount: 0 });
    try {
      view?.destroy();
    } catch (error) {
      vq.log(error);
    }
  }

  private async update(): Promise<void> {
    const { agent, rules } = this;
    const { bannerAd: banner } = agent;
    if (!agent.isValid(rules.since)) return;
    const isNew = banner.isShow && !banner.view;
    if (isNew) this.create();
    const { view } = banner;
    // Quick games may never tell that a banner has loaded, so one made before is tried.
    if (!view || (!banner.isLoaded && (isNew || !rules.fixed))) return;
    try {
      if (!banner.isShow) {
        // Also one whose showing the host has not confirmed.
        banner.isShowing = false;
        quietly(() => view.hide());
        return;
      }
      if (rules.width) view.style.width = rules.width(banner);
      if (banner.isShowing) return;
      await view.show();
      if (banner.view !== view || banner.isShowing) return;
      banner.isShowing = true;
      banner.showCount++;
      // It may no longer be wanted.
      if (!banner.isShow) this.update();
    } catch (error) {
      vq.log(error);
      if (banner.view === view && banner.isLoaded) this.destroy();
    }
  }

  create(): void {
    const { bannerAd: banner, handler } = this.agent;
    if (!this.agent.isValid(this.rules.since)) return;
    const { adUnitId, fixed, width: widthOf } = this.rules;
    const width = widthOf?.(banner) ?? 0;
    const style = { ...this.place({ width, height: width }), width };
    try {
      const view: HostAd = handler!.createBannerAd({ adUnitId, ...(fixed ?? { adIntervals: 30, style }) });
      banner.view = view;
      banner.isLoaded = false;
      if (!fixed)
        view.onResize((size: Size) => {
          if (banner.view !== view) return;
          banner.height = size.height;
          Object.assign(view.style, this.place(size));
        });
      view.onLoad(() => {
        if (banner.view !== view) return;
        banner.isLoaded = true;
        this.update();
      });
      view.onError((error: unknown) => {
        vq.log(error);
        if (banner.view === view) this.destroy();
      });
    } catch (error) {
      vq.log(error);
    }
  }

  /** Has it stand beside a node: `left` is then the node's middle, `top` its upper edge. */
  follow(follows: boolean, node: SceneNode | null): void {
    const { bannerAd: banner } = this.agent;
    banner.bNeedStyle = follows && Boolean(node);
    if (this.rules.fixed) return;
    if (node && follows) {
      const { left, top, width } = hostRect(node);
      Object.assign(banner, { left: left + width / 2, top, width });
    }
    const { style } = banner.view ?? {};
    if (style) Object.assign(style, this.place({ width: style.width, height: banner.height }));
  }

  private place(size: Size): { left: number; top: number } {
    const { frameWidth, frameHeight, corner } = engine.screen;
    return (
      this.rules.place?.(this.agent.bannerAd, size) ?? {
        left: corner.x + (frameWidth - size.width) / 2,
        top: corner.y + frameHeight - size.height,
      }
    );
  }

  /** Each frame: a banner that has been there for long makes room for a fresh one. */
  tick(): void {
    const { bannerAd: banner } = this.agent;
    const interval = 1000 * vq.common.DynamicData.bannerUpdateInterval;
    if (!banner.view || !banner.showTime || engine.now() - banner.showTime < interval) return;
    banner.showTime = engine.now();
    if (banner.isShow) this.renew();
  }
}
