import { Button, engine, Label, Layout, type SceneNode } from "@/engine";
import { sideAds, sideBlocks } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { shake } from "@/ui";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { showMoney } from "../items/rewards";
import { videoSuffix } from "../videoSuffix";
import type { FreeOffer } from "./freeOffers";

const SECOND = 1000;
/** How much wider the frame is where more stands side by side. */
const MORE_WIDTH = 240;
/** So many videos a day nobody watches. */
const ENDLESS = 100;

/** Gives some of a currency for a video, a few times a day. */
export abstract class FreeView extends UIView {
  protected abstract readonly offer: FreeOffer;
  protected frame!: SceneNode;
  protected buttons!: SceneNode;
  private claim!: Button;
  private times!: Label;

  protected override onInit(): void {
    this.frame = this.view.get("bgFrame");
    this.buttons = this.frame.get("btn");
    const get = this.buttons.get("btn_get");
    this.claim = get.need(Button);
    this.times = get.get("lbl_times").need(Label);
    // A grey button is silent, but a tap on it deserves an answer.
    get.on("touch-end", this.clickGet, this);
    this.onClick(this.frame.get("btn_close"), this.closeView, this, false);
    this.onClick(this.buttons.get("btn_noGet"), this.closeView, this, false);
    const { isOppo, isVivo, isWX } = vq.adMgr;
    if (!isOppo && !isVivo && !isWX) this.node.get("bg").on("touch-end", this.closeView, this);
    if (isOppo || isVivo || vq.adMgr.isTT) this.widen();
    if (isOppo || isVivo) this.standAside();
    this.placeAds();
    vq.event.add(vq.event.events.CHANGE_SIGN_STATE, this, this.initShowData);
  }

  private widen(): void {
    this.frame.width += MORE_WIDTH;
    this.frame.get("btn_close").x += MORE_WIDTH / 2;
    const shop = this.frame.find("shopNode");
    if (shop) shop.x -= MORE_WIDTH / 2;
  }

  /** Leaves the right side to the buttons, one above the other, and the lower edge to an advertisement. */
  private standAside(): void {
    this.frame.get("powerIcon").setPosition(-170, 10);
    this.frame.get("tip").x = -170;
    Object.assign(this.buttons.need(Layout), { type: "column", spacingY: 16 });
  }

  private placeAds(): void {
    const { name, ad } = this.offer;
    this.exports = sideAds(488);
    this.nativeExports = [
      {
        ...ad,
        type: Native_Index[`Native_Free${name}`],
        prefabPath: `prefab/ad/free${name}NativeBanner`,
        nodePath: ["view"],
        needSafe: false,
        delay: 100,
      },
    ];
    this.blockAd = sideBlocks();
    if (!vq.adMgr.isQQ) this.bannerInfo = { showBannar: true, needReset: true };
  }

  protected override onShow(): void {
    const { name, today, limits } = this.offer;
    const { adMgr } = vq;
    this.showPageByPlatform();
    if (today().count < limits().maxCount) adMgr.dotSendEvent("showView_", { [`free${name}Btn`]: "1" });
    adMgr.dotSendEvent("showView_", { [`free${name}`]: "1" });
    adMgr.vorrelTrack(`showFree${name}`);
    this.initShowData();
    this.checkBtn();
  }

  // ---- each host has its own places

  /** Most hosts show a banner below the frame. */
  private showPageByPlatform(): void {
    const { isOppo, isVivo, isKwai, isQQ, isTT } = vq.adMgr;
    this.frame.setPosition(0, isOppo || isVivo || isKwai || isQQ || isTT ? 0 : 98);
  }

  protected checkBtn(): void {
    const { isOppo, isVivo, isQQ, isTT, isWX } = vq.adMgr;
    const { usual, wechat, aside } = this.offer.buttons;
    const { buttons } = this;
    const isAside = isOppo || isVivo;
    buttons.get("btn_noGet").active = isTT;
    const { x, y } = isAside ? aside : isQQ ? { x: 0, y: -310 } : isWX ? wechat : usual;
    buttons.setPosition(x, y);
    if (isQQ) shake(this.claim.node);
    if (!isAside) return;
    buttons.active = false;
    this.scheduleOnce(() => {
      buttons.active = true;
    }, vq.common.DynamicData.delayFreeBtnTime);
  }

  // ---- what there is to get, and when

  /** Each video of a day may bring more than the one before. */
  protected getPropCount(): number {
    const { awards } = this.offer.limits();
    return awards[Math.min(this.offer.today().count, awards.length - 1)];
  }

  initShowData(): void {
    this.showTimes();
    this.frame.get("tip/lbl_count").need(Label).string = String(this.getPropCount());
    this.mathTime();
    this.buttons.get("btn_get/content/icon_video").active = wsconf().allow_ad;
  }

  /** A limit that nobody reaches is not worth a line. */
  private showTimes(): void {
    const { maxCount } = this.offer.limits();
    this.note(`${this.offer.today().count}/${maxCount}`, maxCount < ENDLESS);
  }

  /** Writes the line below the button's word, which takes its place when there is nothing to say. */
  private note(text: string, isShown = true): void {
    this.times.string = text;
    this.times.node.active = isShown;
    this.claim.node.get("content").y = isShown ? 20 : 8;
  }

  override update(_dt: number): void {
    this.mathTime();
  }

  private mathTime(): void {
    const { count, last } = this.offer.today();
    const { maxCount, waitTime } = this.offer.limits();
    // A clock that was turned back counts like one that went on.
    const left = waitTime * SECOND - Math.abs(engine.now() - last);
    if (count >= maxCount) {
      this.note("明天再来");
      this.claim.interactable = false;
    } else if (left > 0) {
      this.note(vq.interval(0, Math.ceil(left / SECOND) * SECOND, 2));
      this.claim.interactable = false;
    } else if (!this.claim.interactable) {
      this.showTimes();
      this.claim.interactable = true;
    }
  }

  // ---- claiming

  clickGet(): void {
    if (this.isLeaving) return;
    if (this.offer.today().count >= this.offer.limits().maxCount) {
      vq.ui.UImodel.showToast("今天已达上限，无法再获得");
      return;
    }
    if (!this.claim.interactable || tellFull(this.offer.type)) return;
    GameManager.AudioMgr.addClickEffect();
    if (!wsconf().allow_ad) {
      this.reward();
      return;
    }
    const { name, placement } = this.offer;
    if (name !== "Gold") vq.adMgr.vorrelTrack(`clickGetFree${name}`);
    const done = onItsDay(() => {
      GameManager.AudioMgr.resumeBGM();
      this.reward();
      vq.adMgr.vorrelTrack(`getFree${name}Success`);
    });
    vq.adMgr.playRewardVideo(placement, videoSuffix(), done);
  }

  private reward(): void {
    const shown = {
      [this.offer.shownAs]: this.getPropCount(),
      confirm: () => {
        if (!this.isLeaving) this.afterReward();
      },
    };
    this.gainProp();
    vq.ui.UImodel.showToast("领取成功");
    showMoney(shown);
  }

  protected gainProp(): void {
    this.offer.grant(this.getPropCount());
    if (!this.isLeaving) this.initShowData();
  }

  /** When the player has seen what he got. */
  protected afterReward(): void {}

  closeView(): void {
    if (this.isLeaving) return;
    GameManager.AudioMgr.addClickEffect();
    this.CloseView();
  }
}
