import {
  BlockInput,
  Button,
  Component,
  engine,
  type Label,
  register,
  type SceneNode,
  type Sprite,
  tween,
} from "@/engine";
import type { NativeAdItem } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

/** Angles of the wiggle and the seconds to each. */
const WIGGLE = [5, -5, 5, -5, 5, -5, 5, -5, 0].map((angle, i) => [angle, i < 4 ? 0.2 : 0.1] as const);
const REST = 30;

/**
 * Draws an advertisement that a host has delivered as data, as a card or a button.
 * Without data it stays invisible; a card still keeps the touches in its area.
 */
export class NativeBanner extends Component {
  static {
    register(NativeBanner, "NativeBanner");
  }

  TitleLabel: Label | null = null;
  DescLabel: Label | null = null;
  IconIamge: Sprite | null = null;
  btnClose: SceneNode | null = null;
  /** Wiggle now and then, and look for news. */
  IsRotationSnake = false;
  isAdBtn = false;
  IsBindngImage = false;
  adIndex = 0;
  eventName = "";
  gameAd: NativeAdItem | null = null;
  showTime = 0;
  private isInited = false;

  protected override onLoad(): void {
    this.initEvents();
  }

  protected override onEnable(): void {
    this.updateItem();
  }

  getEventName(): string {
    return this.eventName;
  }

  initEvents(): void {
    if (this.isInited) return;
    this.isInited = true;
    this.node.addComponent(BlockInput);
    if (this.btnClose && !this.btnClose.getComponent(Button)) this.btnClose.addComponent(Button);
    this.btnClose?.on("click", this.close, this);
    const target = (this.IsBindngImage && this.IconIamge?.node) || this.node;
    target.on("touch-end", this.open, this);
    vq.adMgr.reLoadAdData(this.adIndex);
  }

  private close(): void {
    this.node.active = false;
    vq.event.trigger(vq.event.events.closeGameAd);
  }

  private open(): void {
    if (!this.gameAd) return;
    this.gameAd.isClick = true;
    vq.adMgr.reportNativeAdClick(this.adIndex, this.gameAd.adId);
    vq.adMgr.reLoadAdData(this.adIndex, 1);
    vq.adMgr.vorrelTrack(`click${this.eventName}`);
    vq.adMgr.vorrelTrack(`click${this.isAdBtn ? "Btn" : "Img"}${this.eventName}`);
    vq.event.trigger(vq.event.events.clickNativeAd);
  }

  updateItem(): void {
    const ad = vq.common.nativeAdData.adData[this.adIndex];
    if (!ad) {
      this.hideView();
      return;
    }
    this.showTime = engine.now();
    vq.adMgr.showNativeAdTime = this.showTime;
    this.setData("独立推荐", ad, true);
    this.node.active = true;
    this.showView();
  }

  hideView(): void {
    if (this.isAdBtn) this.node.active = false;
    else this.node.opacity = 0;
  }

  showView(): void {
    if (this.isAdBtn) this.node.active = true;
    else this.node.opacity = 255;
  }

  setData(_position: string, ad: NativeAdItem, showText = false): void {
    this.initEvents();
    this.gameAd = ad;
    this.loadIcon(ad);
    setText(this.TitleLabel, ad.title, showText);
    setText(this.DescLabel, ad.desc, showText);
    if (this.IsRotationSnake) this.wiggle();
    ad.isShow = true;
  }

  private loadIcon(ad: NativeAdItem): void {
    const icon = this.IconIamge;
    if (!icon || !ad.icon) return;
    vq.assetManager.LoadRemote(ad.icon, (_error, picture) => {
      if (!picture) return;
      if (icon.isValid && this.gameAd === ad) icon.picture = picture.key;
      // What is shown stays without a holder.
      vq.assetManager.DecCache(picture);
    });
  }

  private wiggle(): void {
    this.node.stopActions();
    this.node.angle = 0;
    const motion = tween(this.node);
    for (const [angle, seconds] of WIGGLE) motion.to(seconds, { angle });
    motion
      .delay(REST)
      .call(() => this.updateItem())
      .start();
  }
}

function setText(label: Label | null, text: string, isShown: boolean): void {
  if (!label || !text) return;
  label.node.active = isShown;
  label.string = text;
}
