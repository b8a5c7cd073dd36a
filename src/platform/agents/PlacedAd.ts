import { engine, type Point } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { HostAd } from "../hostAds";

export interface Place {
  left: number;
  top: number;
}

/** How one kind of advertisement is made and treated. */
export interface PlacedKind {
  make(style: Place): HostAd;
  /** Window pixels; it stands below its place, centred. Without it the place is its upper left corner. */
  width?: number;
  /** Its own load notice shows it, not whoever made it. */
  waits?: boolean;
  /** It survives when the host refuses to show it. */
  isKept?: boolean;
  /** It can be moved; others are made anew at a new place. */
  moves?: boolean;
}

/** Keeps one advertisement that the host lays over a screen in line with what the game wants. */
export class PlacedAd {
  private ad: HostAd | undefined;
  private at: Point = { x: 0, y: 0 };
  private isWanted = false;
  private isShown = false;

  constructor(private readonly kind: PlacedKind) {}

  /** Shows it at a point of the screens' space. */
  reset(at: Point): void {
    const isNew = at.x !== this.at.x || at.y !== this.at.y;
    this.at = { x: at.x, y: at.y };
    this.isWanted = true;
    if (isNew && this.kind.moves) this.move();
    else if (isNew) this.drop();
    this.update();
  }

  hide(): void {
    this.isWanted = false;
    this.update();
  }

  private get place(): Place {
    const { x, y } = engine.screen.toWindow(this.at.x, this.at.y);
    const { width } = this.kind;
    // Block advertisements outside the window would earn nothing.
    if (width === undefined) return { left: x < 0 ? 100 : x, top: y < 0 ? 100 : y };
    return { left: x - width / 2, top: y };
  }

  private move(): void {
    if (this.ad?.style) Object.assign(this.ad.style, this.place);
  }

  private drop(): void {
    const { ad } = this;
    this.ad = undefined;
    this.isShown = false;
    this.attempt(ad, () => ad?.destroy());
  }

  private create(): void {
    const ad = this.kind.make(this.place);
    const current = (then: () => void) => () => {
      if (this.ad === ad) then();
    };
    this.ad = ad;
    ad.onLoad(current(() => this.update()));
    ad.onError(current(() => this.drop()));
    ad.onClose?.(current(() => this.drop()));
    ad.onResize?.((size: { width: number }) => {
      if (!this.kind.moves || this.ad !== ad) return;
      this.kind.width = size.width;
      this.move();
    });
  }

  /** May run any number of times: it compares the wish with what is there. */
  private async update(): Promise<void> {
    if (!this.isWanted) {
      this.isShown = false;
      await this.attempt(this.ad, (ad) => ad.hide());
    } else if (!this.ad) {
      await this.attempt({}, () => this.create());
      if (this.ad && !this.kind.waits) await this.show(this.ad);
    } else if (!this.isShown) await this.show(this.ad);
  }

  private async show(ad: HostAd): Promise<void> {
    const isDone = await this.attempt(ad, () => ad.show());
    if (this.ad !== ad) return;
    if (isDone) {
      this.isShown = true;
      // It may no longer be wanted.
      if (!this.isWanted) await this.update();
    } else if (!this.kind.isKept) this.drop();
  }

  private async attempt(ad: HostAd | undefined, act: (ad: HostAd) => unknown): Promise<boolean> {
    try {
      if (ad) await act(ad);
      return true;
    } catch (error) {
      vq.log(error);
      return false;
    }
  }
}
