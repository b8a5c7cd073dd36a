/*
 * Ties the chest cells, the counter of openings and the video button to the shared
 * boxRewardManager, which holds the state of the visit. onShow resets that manager and loads the
 * stage's openings into it; after that, events make the view redraw from the manager's numbers. On
 * a first clear, using up the last opening starts a short wait and then the bonus dialog, and
 * during that wait the ways out of the room stay shut. Leaving calls the close function that came
 * with the opening data and empties the manager.
 */
import { Button, Label, register, type SceneNode, tween } from "@/engine";
import type { BoxRewardOpenData } from "@/game/battle/records";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import type { ChestRewardGroup } from "@/game/services/rows/shapes";
import { fillList } from "@/vq/scripts/fillList";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { BoxItem } from "./BoxItem";
import { BoxRewardItem } from "./BoxRewardItem";
import { chestPlaces } from "./chestPlaces";
import { FIRST_BOSS } from "./firstBoss";
import { watchForChests } from "./watchForChests";

/** Seconds to look at what was in the last chest before the bonus covers it. */
const ADMIRE = 2;

/**
 * The one argument carries the stage id, the battle result that is passed on to the bonus dialog,
 * and the function to call on leaving.
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    boxReward: [BoxRewardOpenData];
  }
}

/** Nine chests after a won boss stage. A few may be opened, and more after a video. */
export class BoxRewardView extends UIView<"boxReward"> {
  static {
    register(BoxRewardView, "BoxRewardView");
  }
  protected override readonly clear = { left: -560, right: 560, bottom: -290, top: 350 };
  override exports = sideAds(488);
  curLevel = 0;
  boxData!: BoxRewardOpenData;
  /**
   * Openings that the video adds, taken from adtimes of the stage's row.
   */
  needAddTimes = 0;
  /** The stage's first clear, until the bonus is offered. */
  isFirstOpen = false;
  private video!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.video = view.get("videoNode/pulse/btn_video");
    this.onClick(view.get("btn_close"), this.askToLeave, this, false);
    // Read at the tap and not when binding, since onShow sets the number for the stage being
    // shown.
    this.onClick(this.video, () => watchForChests(this.needAddTimes));
    this.node.get("bg").on("touch-end", this.touchBackground, this);
    const { event } = vq;
    event.add(event.events.OPEN_CHEST, this, () => {
      this.showCount();
      this.showCells();
    });
    event.add(event.events.UPDATE_BOX_STATE, this, this.showVideo);
    // Comes from payBonus in the manager: at once when the day's gold is used up, otherwise when
    // the money dialog is confirmed.
    event.add(event.events.UPDATE_BOX_TIMES_ACTION, this, this.showMore);
  }

  protected override onShow(): void {
    const { boxRewardManager, guideManager, userManager } = GameManager;
    this.boxData = this._data[0];
    this.curLevel = this.boxData.levelId;
    if (!guideManager.isFinish("guideOpenSkinBox") && this.curLevel === FIRST_BOSS) {
      guideManager.runGuid("guideOpenSkinBox");
    }
    // Zeroes the openings and clears the first-clear flag, so isFirstOpen and freeTimes have to be
    // set after it.
    boxRewardManager.cleanOpenlist();
    // getRewardGold looks the stage up by this id, so it must be set before the gold label is
    // written below.
    boxRewardManager.levelId = this.curLevel;
    vq.adMgr.dotSendEvent("showView_", { boxRewardView: "1" });
    vq.adMgr.vorrelTrack("showboxRewardView");
    // getCfg tests the same list: while the stage is not in it, the answer is type[0], and
    // afterwards type[1].
    this.isFirstOpen = !userManager.UserData.boxRewardLevel.includes(this.curLevel);
    boxRewardManager.isFirstOpen = this.isFirstOpen;
    const variant = boxRewardManager.getCfg(this.curLevel);
    this.needAddTimes = variant?.adtimes ?? 0;
    // Without a row for the stage this is 0, as are the openings a video would add.
    boxRewardManager.freeTimes = variant?.freetimes ?? 0;
    this.video.get("gold/num").need(Label).string = `+${boxRewardManager.getRewardGold()}`;
    this.pulseVideo();
    this.showCells();
    this.showCount();
  }

  // ---- chests, and what may be in them

  private showCells(): void {
    const variant = GameManager.boxRewardManager.getCfg(this.curLevel);
    if (!variant) return;
    const { uiPool } = GameManager.resManager;
    fillList(this.view.get("itemLayout"), uiPool.getPool("boxItem")!, chestPlaces, (cell, place, i) => {
      cell.name = `boxItem${i + 1}`;
      cell.setPosition(place.x, place.y);
      cell.scale = place.scale;
      cell.need(BoxItem).refresh(i, variant.adtimes);
    });
    // One cell for each prop id. The first group with an id wins and later ones are left out of
    // this list only; the draws in randReward still use them.
    const groups = new Map<number, ChestRewardGroup>();
    for (const group of variant.groups) if (!groups.has(group.id)) groups.set(group.id, group);
    const content = this.view.get("rewardNode/list/view/content");
    fillList(content, uiPool.getPool("boxRewardItem")!, [...groups.values()], (cell, group, i) =>
      cell.need(BoxRewardItem).refresh(i, group),
    );
    // 38 plus 72 for each different reward, held between 240 and 500. Two rewards give 182 and so
    // 240, four give 326, seven give 542 and so 500.
    this.view.get("rewardNode/bg").width = Math.min(500, Math.max(240, 38 + 72 * groups.size));
    this.view.get("videoNode").active = variant.adtimes > 0;
    this.video.get("lbl_times").need(Label).string = `x${variant.adtimes}`;
    this.showVideo();
  }

  // ---- openings left

  private showCount(): void {
    const { freeTimes } = GameManager.boxRewardManager;
    this.view.get("times/lbl_times").need(ScrollNum).setScrollNum(freeTimes);
    // Dropped on each call, so openings won by a video during the wait put the bonus off, and a
    // second call at 0 starts the wait anew instead of adding another timer.
    this.unschedule(this.offerBonus);
    if (freeTimes === 0 && this.isFirstOpen) this.scheduleOnce(this.offerBonus, ADMIRE);
  }

  /**
   * An arrow in a field, so that scheduleOnce and unschedule get the same function, already bound
   * to this view.
   */
  private readonly offerBonus = (): void => {
    if (this.isLeaving) return;
    const { boxRewardManager, userManager } = GameManager;
    this.isFirstOpen = false;
    const bonus = boxRewardManager.getCfg(this.curLevel)?.adgroups;
    // The bonus is read above before this can run: once boxRewardLevel holds the stage, getCfg
    // answers the row for later clears.
    const record = () => userManager.pushBoxRewardLevel(this.curLevel);
    if (bonus) vq.ui.openUI(vq.ui.views.boxRewardTip, record, null, bonus, this.boxData.reward);
    else record();
  };

  private showMore(): void {
    this.showCount();
    this.showCells();
    const ring = this.view.get("times/bg");
    // Stops a ring that is still shrinking from an earlier call, so that two tweens do not fight
    // over its scale.
    ring.stopActions();
    ring.scale = 2.2;
    tween(ring).to(0.5, { scale: 1 }).start();
  }

  // ---- the video

  private pulseVideo(): void {
    const pulse = this.view.get("videoNode/pulse");
    pulse.stopActions();
    tween(pulse).to(0.5, { scale: 1.06 }).to(0.5, { scale: 1 }).forever().start();
  }

  /**
   * One video a visit: once videoState is true the button, its light, the gold and the pulse all
   * go off. The gold is also hidden when the day's gold has run out.
   */
  private showVideo(): void {
    const { boxRewardManager } = GameManager;
    const isOffered = !boxRewardManager.videoState;
    this.video.need(Button).interactable = isOffered;
    this.view.get("videoNode/pulse/light").active = isOffered;
    this.video.get("gold").active = isOffered && boxRewardManager.isHasGetRewardGoldTimes();
    if (isOffered) return;
    const pulse = this.view.get("videoNode/pulse");
    pulse.stopActions();
    // The stop may come in the middle of a swell, so the scale is put back by hand.
    pulse.scale = 1;
  }

  // ---- leaving

  private askToLeave(): void {
    const { freeTimes } = GameManager.boxRewardManager;
    // The last chest is still opening, and the bonus follows it.
    if (freeTimes === 0 && this.isFirstOpen) return;
    if (freeTimes === 0) {
      this.close();
      return;
    }
    const question = LanguageManager.instance.getText("还有%s次开宝箱机会，是否放弃？");
    vq.ui.UImodel.showModal({
      content: format(question, freeTimes),
      confirmText: "使用机会",
      cancelText: "残忍拒绝",
      fail: () => this.close(),
    });
  }

  /**
   * A tap beside the chests leaves only when nothing is left to do: the video is watched, no
   * opening remains and no bonus is pending.
   */
  private touchBackground(): void {
    const { videoState, freeTimes } = GameManager.boxRewardManager;
    if (videoState && freeTimes === 0 && !this.isFirstOpen) this.close();
  }

  private close(): void {
    if (this.isLeaving) return;
    GameManager.AudioMgr.addClickEffect();
    this.boxData.close();
    // Drops the openings the player gave up. If a stage is still unpaid, the freeTimes setter
    // writes the 0 into its record too.
    GameManager.boxRewardManager.cleanOpenlist();
    this.CloseView();
  }
}
