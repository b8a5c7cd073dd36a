/*
 * Shows the advertisement that `vq.common.nativeAdData` holds at `adIndex`, and reports taps on
 * it. Loading wires the touches and asks for data; each enabling runs `updateItem`, which hides
 * the node or hands the record to `setData`. With `IsRotationSnake` set, the wiggle ends in
 * another `updateItem`, so the card keeps renewing itself while there is data.
 */
import { BlockInput, Component, engine, Label, register, type SceneNode, Sprite, tween } from "@/engine";
import type { NativeAdItem } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

/** Angles of the wiggle and the seconds to each. */
const WIGGLE = [5, -5, 5, -5, 5, -5, 5, -5, 0].map((angle, i) => [angle, i < 4 ? 0.2 : 0.1] as const);
/**
 * Seconds of stillness after a wiggle. The nine turns take 4 × 0.2 + 5 × 0.1 = 1.3 seconds, so a
 * round lasts 31.3.
 */
const REST = 30;

/**
 * Draws an advertisement that a host has delivered as data, as a card or a button. It's away without data, so
 * that what lies below can be touched.
 */
export class NativeBanner extends Component {
  static {
    register(NativeBanner, "NativeBanner");
  }

  /** Wiggle now and then, and look for news. */
  IsRotationSnake = false;
  isAdBtn = false;
  IsBindngImage = false;
  adIndex = 0;
  eventName = "";
  isShowCloseBtnInOppo = true;
  isShowCloseBtnInVivo = true;
  gameAd: NativeAdItem | null = null;
  showTime = 0;
  private isInited = false;

  private get TitleLabel(): Label | undefined {
    return this.node.child("title")?.need(Label);
  }

  private get DescLabel(): Label | undefined {
    return this.node.child("desc")?.need(Label);
  }

  private get IconIamge(): Sprite | undefined {
    return this.node.child("icon")?.need(Sprite);
  }

  private get btnClose(): SceneNode | null {
    return this.node.child("btn_close");
  }

  protected override onLoad(): void {
    this.initEvents();
  }

  protected override onEnable(): void {
    this.updateItem();
    this.isShowCloseBtn();
  }

  /** Two hosts have rules of their own for what can be closed. */
  isShowCloseBtn(): void {
    const { isOppo, isVivo } = vq.adMgr;
    // Each flag counts only on its own host: with `isShowCloseBtnInOppo` false the button goes on
    // OPPO but stays on Vivo.
    const isShown = (!isOppo || this.isShowCloseBtnInOppo) && (!isVivo || this.isShowCloseBtnInVivo);
    if (this.btnClose) this.btnClose.active = isShown;
  }

  getEventName(): string {
    return this.eventName;
  }

  initEvents(): void {
    // `setData` calls this too, and a second round of listeners would report each tap twice.
    if (this.isInited) return;
    this.isInited = true;
    this.node.addComponent(BlockInput);
    this.btnClose?.on("click", this.close, this);
    // Without an icon node the whole card takes the touch, even when `IsBindngImage` is set.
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
  }

  hideView(): void {
    this.node.active = false;
  }

  /**
   * Texts are filled in but their labels hidden unless `showText` is true, as `updateItem` passes
   * it.
   */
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
      // The picture can arrive after the node is gone or another advertisement has taken its
      // place; it would then stand beside the wrong title.
      if (icon.isValid && this.gameAd === ad) icon.picture = picture.key;
      // What is shown stays without a holder.
      vq.assetManager.DecCache(picture);
    });
  }

  private wiggle(): void {
    // New data can come in the middle of a wiggle. The old motion must stop and the node be level
    // again, or two motions would turn it at once.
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

function setText(label: Label | undefined, text: string, isShown: boolean): void {
  if (!label || !text) return;
  label.node.active = isShown;
  label.string = text;
}
