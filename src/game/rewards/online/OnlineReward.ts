/*
 * Shows the reward steps as a row of cells, with two claim buttons for the selected one. Opening
 * the view picks the first unfinished step, fills the list and announces the selection by an
 * event; this view and the cells both listen to it, as they do when a cell is tapped. If no steps
 * are loaded, they are requested once and the same path runs again. A claim grants the goods,
 * records them, and then either moves the selection on or just refreshes the buttons.
 */
import { Align, Button, Label, Layout, register, type SceneNode, Skeleton } from "@/engine";
import { sideAds, sideBlocks } from "@/game/lobby/dialogs/sideAds";
import { itemPicture } from "@/game/rewards/items/itemLook";
import { hasClaws } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { comeIn, paintButton } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { OnlineRewardItem } from "./OnlineRewardItem";
import { canClaim, clock, grantStep, isDone, isReached, noteClaim, playTime, steps } from "./playTime";

/**
 * Frame width in the narrow arrangement.
 */
const NARROW = 870;

/** Rewards for the time played today; each can be taken plainly and once more for a video. */
export class OnlineReward extends UIView {
  static {
    register(OnlineReward, "OnlineReward");
  }
  protected override clear = { left: -517, right: 630, bottom: -305, top: 330 };
  override exports = sideAds(458, 250);
  override blockAd = sideBlocks();
  private frame!: SceneNode;
  private time!: Label;
  private clock!: Skeleton;
  /**
   * Index into steps(); -1 when no step has anything left.
   */
  private selected = -1;
  /**
   * How many steps were reached at the last check; a rise makes the clock ring.
   */
  private reached = 0;
  /**
   * Limits the request for steps to one per showing.
   */
  private hasAsked = false;
  private sinceCheck = 0;

  protected override onInit(): void {
    const { view } = this;
    this.frame = view.get("bgFrame");
    this.time = this.frame.get("lbl_curTime").need(Label);
    this.clock = this.frame.get("clock").need(Skeleton);
    if (vq.adMgr.isWX || vq.adMgr.isQQ) this.narrow();
    this.onClick(this.button(false), this.singleCall);
    this.onClick(this.button(true), this.doubleCall);
    this.onClick(this.frame.get("btn_close"), this.closeView);
    const { event } = vq;
    event.add(event.events.curSelectOnlineRec, this, this.onSelectRec);
    // Midnight opens all steps anew.
    event.add(event.events.CHANGE_SIGN_STATE, this, this.initView);
  }

  /** Some hosts lay advertisements to both sides: without the clock all the rest can stay large. */
  private narrow(): void {
    const { frame } = this;
    for (const name of ["window", "shadow", "clock"]) frame.get(name).active = false;
    for (const name of ["plate", "lbl_curTime"])
      Object.assign(frame.get(name), { x: -322, y: 254, scale: 0.62 });
    frame.get("rewardScrollView").x = 0;
    frame.get("btnNode").x = -135;
    // Must come before the width changes, since it needs the old one. From 1116 to 870 the right
    // edge moves in by 123, and the close button goes with it.
    frame.get("btn_close").x -= (frame.width - NARROW) / 2;
    Object.assign(frame, { x: 0, width: NARROW });
    this.clear = { left: -NARROW / 2, right: NARROW / 2 + 30, bottom: -305, top: 330 };
    // The corner belongs to an advertisement.
    if (vq.adMgr.isQQ) this.view.get("BtnShop").need(Align).left = 250;
  }

  private button(withVideo: boolean): SceneNode {
    return this.frame.get(`btnNode/btn_${withVideo ? "double" : "single"}`);
  }

  protected override onShow(): void {
    this.hasAsked = false;
    this.initView();
    // The rows get their places at once, before their entrance starts from there.
    this.list.need(Layout).update();
    for (const [i, row] of this.list.children.entries()) comeIn(row, i, { y: -60 });
  }

  private get list(): SceneNode {
    return this.frame.get("rewardScrollView/view/content");
  }

  private initView(): void {
    // Counted before the buttons are checked, so steps reached before the view opened don't ring.
    // After midnight the lower count is simply taken over.
    this.reached = steps().filter(isReached).length;
    this.checkReward();
    this.updateInfo();
  }

  /** Chooses the first step that still gives something. */
  private checkReward(): void {
    // Done means taken both plainly and for a video. If every step is done, or there are none, the
    // result is -1: both prizes are hidden, both buttons turn grey and the clock sleeps.
    this.selected = steps().findIndex((_, index) => !isDone(index));
    // Two tracks play together: 0 changes between sleep, idle and ring, while 1 keeps "time"
    // going, so a ring does not interrupt it.
    this.clock.setAnimation(0, this.selected < 0 ? "sleep" : "idle");
    this.clock.setAnimation(1, "time");
  }

  private updateInfo(): void {
    if (steps().length) this.showAllReward();
    else if (!this.hasAsked) this.getData();
    else {
      vq.ui.UImodel.showToast("请获取奖励配置");
      this.closeView();
    }
  }

  private getData(): void {
    this.hasAsked = true;
    GameManager.ws.getOnlineParam(`onlineReward_${vq.sys.VERSIONC}`, (data) => {
      // The answer may arrive after the view has been destroyed.
      if (!this.isValid) return;
      // The second test is for null, whose typeof is "object" too.
      if (typeof data !== "object" || !data) {
        this.closeView();
        return;
      }
      vq.common.setOnlineReward(data);
      vq.event.trigger(vq.event.events.LOAD_ONLINE_REWARD_SUCCESS);
      this.initView();
    });
  }

  private showAllReward(): void {
    const pool = GameManager.resManager.uiPool.getPool("onlineRewardItem")!;
    fillList(this.list, pool, steps(), (row, step, index) => row.need(OnlineRewardItem).init(step, index));
    // Sent after the list is filled, because each cell compares the index with the one its init
    // has stored. An index of -1 matches no cell and so clears all frames.
    vq.event.trigger(vq.event.events.curSelectOnlineRec, this.selected);
  }

  private onSelectRec(index: number): void {
    this.selected = index;
    const step = steps()[index];
    for (const withVideo of [false, true]) {
      const name = withVideo ? "doubleReward" : "aloneReward";
      const prize = this.button(withVideo).get(name);
      prize.active = Boolean(step);
      // With no step selected the prize stays hidden and there is nothing to fill in.
      if (!step) continue;
      this.LoadImage(prize.get(`img_${name}`), itemPicture(step));
      prize.get(`lbl_${name}`).need(Label).string = `x${withVideo ? step.adCount : step.count}`;
    }
    this.checkBtn();
  }

  private checkBtn(): void {
    this.sinceCheck = 0;
    // The two claims are separate: after a plain claim the blue button turns grey while the yellow
    // one can stay open.
    for (const withVideo of [false, true]) {
      const button = this.button(withVideo);
      const isOpen = canClaim(this.selected, withVideo);
      button.need(Button).interactable = isOpen;
      paintButton(button, isOpen ? (withVideo ? "yellow" : "blue") : "grey", { kind: "l" });
    }
    const step = steps()[this.selected];
    const isEarly = step !== undefined && !isReached(step);
    // An early step shows the time left instead of the claim text. For 10 minutes with 425 seconds
    // played, 600 - 425 = 175 gives "02 : 55".
    this.button(false).get("txt").need(Label).string = isEarly ? clock(60 * step.min - playTime()) : "领取";
    const reached = steps().filter(isReached).length;
    if (reached > this.reached) this.ring();
    this.reached = reached;
  }

  private ring(): void {
    // Rings once without looping; idle is queued behind it, or the clock would stay without its
    // usual movement.
    this.clock.setAnimation(0, "ring", false);
    this.clock.addAnimation(0, "idle");
  }

  override update(dt: number): void {
    if (!steps().length) return;
    this.time.string = clock(playTime());
    this.sinceCheck += dt;
    // Repeats the check about once a second, so the countdown runs and a button opens without a
    // tap. checkBtn resets the timer itself, also when a selection has called it.
    if (this.sinceCheck > 1) this.checkBtn();
  }

  // ---- claiming

  private singleCall(): void {
    this.report("single");
    if (canClaim(this.selected, false)) this.getReward(this.selected, false);
  }

  private doubleCall(): void {
    // Held in a local, because another cell may be selected while the video plays; the reward
    // belongs to the step chosen at the tap.
    const { selected } = this;
    this.report("ad");
    if (!canClaim(selected, true)) return;
    // Asked before the video, so a refusal costs the player no viewing time.
    if (tellFull(steps()[selected]!.type)) return;
    const done = onItsDay(() => this.getReward(selected, true));
    vq.adMgr.playRewardVideo("PlaytimeReward_", String(GameManager.customManager.curLevelId), done);
  }

  private getReward(index: number, withVideo: boolean): void {
    const granted = grantStep(steps()[index]!, withVideo);
    noteClaim(index, withVideo);
    if (granted.length) vq.ui.open(vq.ui.views.rewardView, granted, hasClaws(granted));
    // The goods are granted and recorded by now, even if the view is closing; only the redrawing
    // is skipped.
    if (this.isLeaving) return;
    // A plain claim on step 0 alone leaves it unfinished, so it stays selected for the video. Once
    // both are taken, the selection moves to the next unfinished step and the list is filled
    // again.
    if (isDone(index)) {
      this.checkReward();
      this.showAllReward();
    } else this.checkBtn();
  }

  private report(kind: "single" | "ad"): void {
    vq.adMgr.trackApp("playtimebutton", { click: `${kind}_${stageTag(String(this.selected))}` });
  }

  private closeView(): void {
    // Keeps a second call during the closing from sending the event again.
    if (this.isLeaving) return;
    vq.event.trigger(vq.event.events.UpdateSkinTip);
    this.CloseView();
  }
}
