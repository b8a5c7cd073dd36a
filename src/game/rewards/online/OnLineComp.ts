/*
 * Keeps a badge up to date that shows the time played, or whether a reward is ready, and opens the
 * reward view on a tap. Events, the start and a one-second check lead to updateOnlineInfo, which
 * decides visibility, the next step, the red dot and the text in that order. The frame update only
 * refreshes the text, or waits for the badge to become showable.
 */
import { Label, register, type SceneNode, Sprite, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import type { OnlineRewardStep } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { clock, isDone, isReached, playTime, steps } from "./playTime";

/**
 * Seconds between two refreshes of the text. The clock counts in seconds, so a longer tick could
 * jump over one.
 */
const LABEL_TICK = 0.5;
/** Between two hops of a badge with something to take. */
const HOP = 4;
const plates = { counting: "res/screen/online-badge/plate", ready: "res/screen/online-badge/plate-ready" };

/** The badge with the time played today; it leads to the rewards for it. */
export class OnLineComp extends Component {
  static {
    register(OnLineComp, "OnLineComp");
  }
  private button!: SceneNode;
  private label!: Label;
  private dot!: SceneNode;
  private next: OnlineRewardStep | undefined;
  private sinceLabel = 0;
  private readonly hop = () => {
    if (!this.dot.active) return;
    const face = this.button.get("Background");
    // A hop cut short would leave the face in the air, so it goes back to 0 before the next one
    // starts.
    face.stopActions();
    face.y = 0;
    tween(face).to(0.14, { y: 12 }, "quadOut").to(0.3, { y: 0 }, "bounceOut").start();
  };

  protected override onAwake(): void {
    this.button = this.node.get("btn_online");
    this.label = this.button.get("Background/lbl_onlineTime").need(Label);
    this.dot = this.button.get("Background/red_point");
    this.onClick(this.button, this.openOnline);
    const { event } = vq;
    event.add(event.events.UPDATE_ONLINE_INFO, this, this.updateOnlineInfo);
    event.add(event.events.LOAD_ONLINE_REWARD_SUCCESS, this, this.updateOnlineInfo);
  }

  protected override onStart(): void {
    this.updateOnlineInfo();
    this.schedule(this.hop, HOP);
  }

  get checkShow(): boolean {
    // The test for steps also protects showTime, which reads the last step without checking that
    // there is one.
    return wsconf().showOnline && playTime() !== -1 && steps().length > 0;
  }

  override update(dt: number): void {
    // A hidden badge looks each frame whether it may appear, because the count can start without
    // an event. Once it is visible, only updateOnlineInfo hides it again.
    if (!this.button.active) {
      if (this.checkShow) this.updateOnlineInfo();
      return;
    }
    this.sinceLabel += dt;
    if (this.sinceLabel >= LABEL_TICK) this.showTime();
  }

  updateOnlineInfo(): void {
    this.button.active = this.checkShow;
    if (!this.button.active) return;
    // Relies on rising minutes. With steps at 5 and 10 minutes and 420 seconds played, 300 is
    // reached and 600 is not, so the second step is next.
    this.next = steps().find((step) => !isReached(step));
    // The dot has to be set first, as showTime chooses its text and plate by it.
    this.checkHasGet();
    this.showTime();
    // This method runs again and again; removing the old check first keeps a single one, and none
    // once all steps are reached.
    this.unschedule(this.updateOnlineTime);
    if (this.next) {
      this.schedule(this.updateOnlineTime, 1);
      const isGold = this.next.type === PROPTYPE.GOLD;
      this.LoadImage(this.button.get("Background/icon"), `texture/store/icon${isGold ? 4 : 10}`);
    } else if (this.isAllDone) vq.event.trigger(vq.event.events.OFF_UPDATE_ONLINE_TIME);
  }

  private get isAllDone(): boolean {
    return steps().every((_, index) => isDone(index));
  }

  /** Waits for the next step. */
  private readonly updateOnlineTime = (): void => {
    if (this.next && isReached(this.next)) this.updateOnlineInfo();
  };

  private checkHasGet(): void {
    this.dot.active = steps().some((step, index) => isReached(step) && !isDone(index));
  }

  private showTime(): void {
    this.sinceLabel = 0;
    // The last step has the most minutes, so reaching it means all are reached. Until then the
    // badge shows the clock, even if an earlier step waits with a red dot.
    const isOver = isReached(steps().at(-1)!);
    this.label.string = !isOver ? clock(playTime()) : this.dot.active ? "领取奖励" : "已领取";
    this.button.get("Background/plate").need(Sprite).picture =
      plates[isOver && this.dot.active ? "ready" : "counting"];
  }

  private openOnline(): void {
    vq.adMgr.trackApp("playtimebutton", { click: GameManager.customManager.curLevelId });
    vq.ui.openUI(vq.ui.views.onlineReward);
  }
}
