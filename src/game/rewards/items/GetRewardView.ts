/*
 * Fills one card for each slot the reward uses and sets out the buttons for the host. onShow takes
 * the data, hides the advertisement nodes, arranges the frame and hands the cards to celebrate,
 * which lays the money on them. Afterwards a timer and the two advertisement events may still
 * change the buttons. The confirm, close and again handlers leave through finish and payOut, each
 * with its own callback from the data.
 */
import { Layout, register, type SceneNode } from "@/engine";
import { fillAdButton } from "@/game/lobby/fillAdButton";
import { GameManager } from "@/game/services/GameManager";
import { Native_Index } from "@/vq/scripts/nativeAds";
import type { BannerInfo } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import type { Prize } from "./CardMoney";
import { RewardItem } from "./RewardItem";
import { RewardScreen } from "./RewardScreen";
import { rewardSlots } from "./rewardSlots";
import { moneyFields, type RewardData } from "./rewards";

/**
 * Types what the view is opened with; onShow reads the reward as the first element of _data.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    getReward: [reward: RewardData];
  }
}

/** Shows what has been granted: money, stamina, a pet or a skin. */
export class GetRewardView extends RewardScreen<"getReward"> {
  static {
    register(GetRewardView, "GetRewardView");
  }
  protected override readonly clear = { left: -560, right: 560, bottom: -292, top: 320 };
  override bannerInfo: BannerInfo = { showBannar: true, needReset: true };
  override nativeExports = [
    {
      x: 0,
      y: 0,
      type: Native_Index.Native_GetReward,
      prefabPath: "prefab/ad/GetRewardNativeBanner",
      nodePath: ["view", "bgFrame", "ad"],
      needSafe: false,
      delay: 100,
    },
  ];
  private data!: RewardData;
  private frame!: SceneNode;
  private buttons!: SceneNode;

  protected override onInit(): void {
    this.frame = this.view.get("bgFrame");
    this.buttons = this.view.get("btnLayout");
    const { frame, buttons } = this;
    for (const node of [buttons.get("btn_confirm"), buttons.get("btn_confirm2"), frame.get("btn_close")])
      this.onClick(node, this.confirm);
    // The callback is read at the press, since no data has been set when onInit runs.
    this.onClick(buttons.get("btn_again"), () => this.finish(this.data.againFunc));
    const { event } = vq;
    event.add(event.events.closeGameAd, this, () => this.showAd(false));
    event.add(event.events.ShowNativeAd, this, (type: number) => {
      // The event carries the kind of advertisement, and other kinds must not change this view.
      if (type === Native_Index.Native_GetReward && this.canShowAd) this.showAd(true);
    });
  }

  /** Some hosts set an advertisement among the buttons. */
  private get isBesideAds(): boolean {
    return vq.adMgr.isOppo || vq.adMgr.isVivo;
  }

  private get canShowAd(): boolean {
    return GameManager.guideManager.isFinish("guideAssemble") && vq.common.nativeAdData.adData.some(Boolean);
  }

  protected override onShow(): void {
    this.data = this._data[0];
    vq.adMgr.vorrelTrack("showGetRewardView");
    vq.adMgr.dotSendEvent("showView_", { [this.data.showAgain ? "getRewardSignagain" : "getReward"]: "1" });
    // Clears what an earlier showing may have left; showAd turns them on again once there is
    // something to show.
    this.frame.get("ad").active = this.buttons.get("btn_ad").active = false;
    this.arrange();
    // Undefined lets celebrate use its own default, so a single card may grow to 1.4, but beside
    // advertisements to no more than 1.
    this.celebrate(this.frame.get("slots"), this.fillSlots(), this.isBesideAds ? 1 : undefined);
  }

  private fillSlots(): Prize[] {
    return rewardSlots.flatMap(({ name, type, show }) => {
      const card = this.frame.get(`slots/${name}`);
      // Null means that the reward has nothing for this slot; its card is hidden and gives no
      // prize.
      const look = show(this.data);
      card.active = look !== null;
      if (!look) return [];
      card.need(RewardItem).show(look);
      // A slot without a type counts as one, and CardMoney passes over it because only money
      // flies.
      return { card, type, count: type === undefined ? 1 : this.data[moneyFields[type]!] };
    });
  }

  // ---- each host has its own buttons

  private arrange(): void {
    const { adMgr, common } = vq;
    const { showAgain = false } = this.data;
    // Late means that the confirm button starts lower down and moves up after the wait. Offering
    // "again" rules this out.
    const isLate = adMgr.isWX && GameManager.ws.wsconf.rewardType !== 0 && !showAgain;
    const { frame, buttons, isBesideAds } = this;
    frame.height = isBesideAds ? 580 : isLate ? 480 : 380;
    frame.y = isBesideAds ? -30 : isLate ? 80 : 60;
    frame.get("slots").y = isBesideAds ? -4 : -26;
    frame.get("btn_close").active = !isLate;
    if (isBesideAds) frame.get("btn_close").setPosition(210, 237);
    // Everything goes off first, so only the buttons switched on below or by the timers can be
    // seen.
    for (const button of buttons.children) button.active = false;
    buttons.active = isBesideAds || isLate || showAgain;
    buttons.get("btn_again").active = showAgain;
    const isTapped = !isBesideAds && !isLate && !showAgain;
    this.view.get("lbl_tip").active = isTapped;
    // Taken off before it is put on, so that repeated showings don't stack handlers and a showing
    // with buttons doesn't keep the tap of an earlier one.
    this.view.off("touch-end", this.confirm, this);
    if (isTapped) this.view.on("touch-end", this.confirm, this);
    const wait = common.DynamicData.btnDelayTime;
    // canShowAd is read when the wait is over, as advertisement data may have arrived by then.
    if (isBesideAds) this.scheduleOnce(() => this.offerConfirm(this.canShowAd), wait);
    if (isLate) this.confirmLate(wait);
  }

  private offerConfirm(besideAd: boolean): void {
    const { isShowConfirm } = vq.common.DynamicData;
    // The two buttons exclude each other: besideAd picks which one, and without isShowConfirm
    // neither is shown.
    this.buttons.get("btn_confirm").active = isShowConfirm && !besideAd;
    this.buttons.get("btn_confirm2").active = isShowConfirm && besideAd;
  }

  /** The button waits below until the banner has come. */
  private confirmLate(wait: number): void {
    const confirm = this.buttons.get("btn_confirm");
    this.buttons.need(Layout).enabled = false;
    confirm.active = true;
    confirm.y = -253;
    vq.common.showBanner = false;
    vq.adMgr.hideBanner();
    this.scheduleOnce(() => {
      confirm.y = 0;
      vq.common.showBanner = true;
      vq.adMgr.showBanner();
    }, wait);
  }

  private showAd(shown: boolean): void {
    if (!this.isBesideAds) return;
    // If fillAdButton yields false, the frame's "ad" node stays hidden and the plain confirm
    // button is offered.
    const hasAd = shown && fillAdButton(this.buttons.get("btn_ad"));
    if (shown) vq.adMgr.vorrelTrack("getRewardView");
    else this.buttons.get("btn_ad").active = false;
    this.frame.get("ad").active = hasAd;
    this.offerConfirm(hasAd);
    this.frame.get("btn_close").setPosition(hasAd ? 250 : 210, 237);
  }

  // ---- leaving

  private confirm(): void {
    this.finish(this.data.confirm);
  }

  private finish(then?: () => void): void {
    // The player can leave before the timer in confirmLate has run, and showBanner would otherwise
    // stay false.
    vq.common.showBanner = true;
    this.payOut(then);
  }
}
