/*
 * Shows the seven days of the sign-in and lets the player claim today's reward, plainly or with a
 * video. `SignInManager` decides and pays; this view reads the state from it and the user manager,
 * draws the cells and picks the buttons. A tap leads through `claimPlain` or `watch` to `claim`,
 * which pays first, then stamps the card, and half a second later changes the buttons and opens
 * the pop-up. The host platform and `signType` choose between a button for the video and a box to
 * tick.
 */
import { Label, register, type SceneNode, Toggle } from "@/engine";
import { closeBeside } from "@/game/lobby/dialogs/closeBeside";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { fillAdButton } from "@/game/lobby/fillAdButton";
import { moneyFields, type RewardEntry, showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { BLOCK_ORIENTATION, BLOCK_SIZE } from "@/platform/platformTypes";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { SignState } from "./SignInManager";
import { SignItem } from "./SignItem";

/**
 * `placement` names the video to play, `tap` is tracked when it is asked for, `done` when it has
 * been watched, and `label` goes into the daily sign-in report.
 */
interface VideoClaim {
  placement: string;
  tap: string;
  done: string;
  label: string;
}

/** Where the player may ask for a video, with the names under which it is counted. */
const videos = {
  double: { placement: "signDouble", tap: "clickDoubleSign", done: "doneDoubleSign", label: "double" },
  again: { placement: "signAgain", tap: "clickAgainSignSuccess", done: "doneAgainSign", label: "again" },
  ticked: {
    placement: "signgouDouble",
    tap: "click_signgouDouble",
    done: "vedioSuccess_signgouDouble",
    label: "double",
  },
  popUp: {
    placement: "getRewardSignagain",
    tap: "click_getRewardSignagain",
    done: "vedioSuccess_getRewardSignagain",
    label: "again",
  },
} satisfies Record<string, VideoClaim>;

/** The stamp is seen before the pop-up covers it. */
const STAMP = 0.5;

/** Seven days with a reward each. */
export class SignInView extends UIView {
  static {
    register(SignInView, "SignInView");
  }
  protected override readonly clear = { left: -520, right: 550, bottom: -348, top: 345 };
  override exports = sideAds(568);
  override nativeExports = [
    {
      x: 0,
      y: -300,
      type: Native_Index.Native_SignIn,
      prefabPath: "prefab/ad/signInNativeBanner",
      nodePath: ["view"],
      needSafe: false,
      delay: 100,
    },
  ];
  private frame!: SceneNode;
  /**
   * Claims without a video; shown where there is no box to tick.
   */
  private plain!: SceneNode;
  /**
   * Asks for a video: before the first claim to double it, after it to get the same again.
   */
  private double!: SceneNode;
  /**
   * Holds the box and its own claim button, and stands in for the other two while today is
   * unclaimed.
   */
  private ticks!: SceneNode;
  private cells: SignItem[] = [];

  protected override onInit(): void {
    this.frame = this.view.get("panel");
    const buttons = this.frame.get("btn_layout");
    this.plain = buttons.get("btn_rec");
    this.double = buttons.get("btn_double");
    this.ticks = this.frame.get("qqNode");
    this.cells = this.frame.get("itemLayout").children.map((node) => node.need(SignItem));
    this.onClick(this.plain, () => this.claimPlain());
    // The state is read at the tap, since the same button serves both offers.
    this.onClick(this.double, () => this.watch(this.state === SignState.Open ? videos.double : videos.again));
    this.onClick(this.ticks.get("qqRec_btn"), () =>
      this.isTicked ? this.watch(videos.ticked) : this.claimPlain(),
    );
    this.ticks.get("toggle_btn").on("toggle", this.onTick, this);
    this.onClick(this.frame.get("btn_close"), this.exit);
    const { adMgr, event } = vq;
    closeBeside(this, this.exit);
    if (adMgr.isQQ) this.placeBlocks();
    // Closing the reward pop-up closes this screen too, but not while a second claim with a video
    // is still open.
    event.add(event.events.CLOSE_GETREWARD, this, () => this.state === SignState.Done && this.exit());
    event.add(event.events.CHANGE_SIGN_STATE, this, this.beginDay);
    event.add(event.events.ShowNativeAd, this, (type: number) => {
      if (type === Native_Index.Native_SignIn) fillAdButton(this.view.get("checkAd_btn"));
    });
    event.add(event.events.closeGameAd, this, () => {
      this.view.get("checkAd_btn").active = false;
    });
  }

  private placeBlocks(): void {
    const block = { size: BLOCK_SIZE.ONE, orientation: BLOCK_ORIENTATION.LANDSCAPE, y: -140 };
    this.blockAd = [
      { ...block, x: 220, index: 1 },
      { ...block, x: -360, index: 2 },
    ];
  }

  private get state(): SignState {
    return GameManager.userManager.todayStatusState;
  }

  /** Some hosts have a box to tick in place of the button for a video. */
  private get hasTicks(): boolean {
    // QQ always has the box, WeChat only with `signType` 0; elsewhere there are two buttons.
    return vq.adMgr.isQQ || (vq.adMgr.isWX && wsconf().signType === 0);
  }

  /** Where nothing can be doubled the box is hidden, and asks for no video. */
  private get isTicked(): boolean {
    return GameManager.signInManager.canDouble && this.ticks.get("toggle_btn").need(Toggle).isChecked;
  }

  protected override onShow(): void {
    this.view.get("checkAd_btn").active = false;
    // Must be set before drawing, because `draw` reads the box to decide whether amounts are
    // doubled.
    this.ticks.get("toggle_btn").need(Toggle).isChecked = wsconf().signIsChecked;
    this.draw(false);
    this.showButtons();
    for (const cell of this.cells) cell.slideIn();
    // Reads whether the video button is active, so it has to come after `showButtons` and before
    // the delay below hides the buttons.
    this.reportShowing();
    const { btnDelayTime } = vq.common.DynamicData;
    if ((vq.adMgr.isOppo || vq.adMgr.isVivo) && btnDelayTime > 0) {
      // On Oppo and Vivo the buttons come late. `showButtons` then works them out afresh instead
      // of just turning both on, as the state may allow fewer.
      this.plain.active = this.double.active = false;
      this.scheduleOnce(() => this.showButtons(), btnDelayTime);
    }
  }

  private reportShowing(): void {
    const { adMgr } = vq;
    if (wsconf().signType !== 1) {
      adMgr.dotSendEvent("showView_", { signgou: "1" });
      return;
    }
    adMgr.vorrelTrack("showSignInView");
    if (this.state === SignState.Open) adMgr.dotSendEvent("showView_", { signInView: "1" });
    if (this.double.active) adMgr.dotSendEvent("showView_", { MoreSignInView: "1" });
  }

  // ---- drawing

  private draw(isRolling: boolean): void {
    const { signInManager } = GameManager;
    // Comes before the rows are read: on the day after the seventh claim it starts the next cycle,
    // and the cells must show that cycle's rewards.
    signInManager.turnCycle();
    const days = signInManager.getCfg().sign;
    // Amounts are doubled for a ticked box before the first claim; a second claim brings the
    // single amount again, so nothing is doubled then.
    const isDoubled =
      this.hasTicks && wsconf().signType === 0 && this.isTicked && this.state === SignState.Open;
    for (const [i, cell] of this.cells.entries()) {
      // Set before `refresh`, which looks at it to tell a new claim from one that was there when
      // the screen opened.
      cell.isStamping = isRolling;
      cell.refresh(days[i]!, i, isDoubled, isRolling && wsconf().signType === 0);
    }
  }

  private showButtons(): void {
    const { state, hasTicks, frame } = this;
    const { canDouble } = GameManager.signInManager;
    // A reward that can't be doubled can't be claimed again either, so one claim ends the day.
    // Unclaimed without a box: the plain button, and the video button if doubling is possible.
    // Unclaimed with a box: the box's group alone. Claimed once and doubling possible: the video
    // button, now reading "again". Otherwise no button, just the tip.
    const isDone = state === SignState.Done || (state === SignState.Claimed && !canDouble);
    this.plain.active = state === SignState.Open && !hasTicks;
    this.double.active = !isDone && canDouble && !(hasTicks && state === SignState.Open);
    this.ticks.active = state === SignState.Open && hasTicks;
    this.ticks.get("toggle_btn").active = canDouble;
    frame.get("rec_tips").active = isDone;
    frame.get("helper/lbl_talk").need(Label).string = isDone
      ? "谢谢光临，明天见！"
      : "今天也来啦！别忘了领奖";
    this.LoadImage(
      this.double.get("words"),
      `texture/sign/${state === SignState.Claimed ? "again" : "double_rec"}`,
    );
  }

  /** Midnight has passed with the screen open. */
  private beginDay(): void {
    if (this.state !== SignState.Open) return;
    this.draw(false);
    this.showButtons();
  }

  private onTick(): void {
    vq.adMgr.dotSendEvent("click_", { signgou: "1" });
    // The cells listen for this and redraw their amounts themselves; the rest of the screen
    // doesn't depend on the box.
    vq.event.trigger(vq.event.events.UPDATE_SIGN_GOUXUAN, this.isTicked);
  }

  // ---- claiming

  private claimPlain(): void {
    // The button stays up for the length of the stamp after a claim, so a second tap can still
    // arrive here.
    if (this.state !== SignState.Open) return;
    const { adMgr } = vq;
    if (wsconf().signType === 1) {
      adMgr.vorrelTrack("clickSingleRewardSign");
      adMgr.dotSendEvent("click_", { signIn: "1" });
      this.report("normal");
    } else if (adMgr.isWX) adMgr.dotSendEvent("click_", { signgouSingle: "1" });
    this.claim(false);
  }

  private watch({ placement, tap, done, label }: VideoClaim): void {
    // Stops before anything is tracked or played when the day is done or `tellFull` answers true
    // for this type of reward.
    if (this.state === SignState.Done || tellFull(GameManager.signInManager.getTodayInfo().type)) return;
    const { adMgr } = vq;
    // What the video pays is settled when it ends, not at the tap: `claim` looks at the state
    // again. From an unclaimed day a count of 50 becomes 100, from a day claimed once it is 50
    // more.
    const watched = onItsDay(() => {
      adMgr.vorrelTrack(done);
      this.report(label);
      this.claim(true);
    });
    adMgr.vorrelTrack(tap);
    adMgr.playRewardVideo(placement, videoSuffix(), watched);
  }

  private report(label: string): void {
    vq.adMgr.trackApp("DailySign", { sign: `${label}_${GameManager.customManager.curLevelId}` });
  }

  /** A video may end after the screen has gone: it is paid all the same. */
  private claim(withVideo: boolean): void {
    // The reward is granted and the state moved on before anything is drawn. Null means that
    // nothing was left to claim, and then nothing is celebrated.
    const granted = GameManager.signInManager.claim(withVideo);
    if (!granted) return;
    // The pop-up offers the second claim on WeChat alone, and only after a claim without a video.
    const celebrate = () => this.celebrate(granted, !withVideo && vq.adMgr.isWX);
    // A screen on its way out has no card to stamp, so the pop-up opens without waiting.
    if (this.isLeaving) {
      celebrate();
      return;
    }
    GameManager.AudioMgr.playCoins();
    this.draw(true);
    // The buttons stay until then: one that moves up must not catch a second tap.
    this.scheduleOnce(() => {
      this.showButtons();
      celebrate();
    }, STAMP);
  }

  private celebrate(granted: RewardEntry, showAgain: boolean): void {
    const { ui, adMgr } = vq;
    const field = moneyFields[granted.type];
    // Pets, skins and the like have no money field and go to the general reward view, which offers
    // no second claim.
    if (!field) {
      ui.open(ui.views.rewardView, granted, true);
      return;
    }
    if (showAgain) adMgr.dotSendEvent("showView_", { getRewardSignagain: "1" });
    showMoney({
      [field]: granted.count,
      confirm: () => GameManager.AudioMgr.resumeBGM(),
      showAgain,
      // Runs through `watch` like the buttons do, so the state is checked again and a day that is
      // done pays nothing more.
      againFunc: () => this.watch(videos.popUp),
    });
  }

  private exit(): void {
    // The close button, a tap beside the panel and the closing reward pop-up all lead here; the
    // first one counts.
    if (this.isLeaving) return;
    vq.event.trigger(vq.event.events.UpdateSkinTip);
    this.CloseView();
  }
}
