/*
 * Turns the packs that still have a banner into one button: none hides it, one stands still, two
 * slide past each other in an endless loop. Every refresh goes through show, which tears the
 * running loop down and starts afresh. `current` is shared by the picture, the slide and the tap.
 */
import { register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

const PACKS = [106, 107] as const;

/** The picture of a pack that can be had; for one that does not exist the manager may answer with another. */
function bannerOf(id: number): string | undefined {
  const { giftMgr } = GameManager;
  const pack = giftMgr.getGiftData(id).isBuy ? null : giftMgr.getGiftConf(id);
  return pack?.id === id ? pack.banner : undefined;
}

/** Shows two gift packs by turns. */
export class BtnBanner extends Component {
  static {
    register(BtnBanner, "BtnBanner");
  }
  private current: number = PACKS[0];

  private get background(): SceneNode {
    return this.node.get("btn_banner/Background");
  }

  protected override onAwake(): void {
    const { event } = vq;
    event.add(event.events.CHANGE_GIFT_STATE, this, () => {
      this.swap();
      this.show();
    });
    event.add(event.events.GET_WS_DATA_SUCCESS, this, this.show);
    this.onClick(this.node.get("btn_banner"), () => vq.ui.open(vq.ui.views.giftView, this.current));
  }

  protected override onStart(): void {
    this.show();
  }

  private swap(): void {
    this.current = this.current === PACKS[0] ? PACKS[1] : PACKS[0];
  }

  private show(): void {
    const { giftMgr, guideManager } = GameManager;
    // Without this each refresh would add another loop on top of the last. A slide cut short may
    // also have left the background off centre or transparent, hence the reset below.
    this.node.stopActions();
    this.background.stopActions();
    Object.assign(this.background, { x: 0, opacity: 255 });
    const left = PACKS.filter(bannerOf);
    const isShown = left.length > 0 && giftMgr.canShowGift() && guideManager.isFinish("guideAssemble");
    this.node.get("btn_banner").active = isShown;
    if (!isShown) return;
    if (left.length === 1) {
      // `current` may still be the pack that dropped out, and the tap would open that one.
      this.current = left[0];
      this.showPack();
    } else {
      // A slide lasts 0.5 + 0.5 s, but the round waits only 0.6 s: the next showPack comes 0.1 s
      // after the old picture has left, while the background is on its way back in.
      const round = tween(this.node)
        .call(() => this.showPack())
        .delay(3)
        .call(() => this.slide())
        .delay(0.6);
      tween(this.node).forever(round).start();
    }
  }

  private showPack(): void {
    this.LoadImage(this.background, `texture/gift/${bannerOf(this.current)}`);
  }

  private slide(): void {
    this.swap();
    const { background } = this;
    const { width } = background;
    tween(background)
      .to(0.5, { x: -width })
      .set({ opacity: 0, x: width })
      .set({ opacity: 255 })
      .to(0.5, { x: 0 })
      .start();
  }
}
