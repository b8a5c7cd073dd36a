/*
 * Shows the tasks of the super mode and, once all are done, the gold that can be taken each day.
 * `showTasks` reads everything from the manager and switches between two sets of nodes, one for
 * open tasks and one for the daily reward. Taking the gold goes through a rewarded video, after
 * which the view is set up again.
 */
import { Button, Label, register, type SceneNode, tween } from "@/engine";
import { daysLeft } from "@/game/events/eventWindow";
import { showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { cheer, paintButton } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { vq } from "@/vq/scripts/vq";
import { SuperModelItem } from "./SuperModelItem";
import { TaskEventView } from "./TaskEventView";

/** Tasks that unlock the super mode; afterwards its daily gold. */
export class SuperModel extends TaskEventView {
  static {
    register(SuperModel, "SuperModel");
  }
  protected override readonly closing = "CloseSuperModel";
  /** Today's gold is on offer; the curtains greet it once. */
  private isOffered = false;

  protected override get event() {
    return GameManager.superModelManager;
  }

  protected override onInit(): void {
    super.onInit();
    this.onClick(this.frame.get("btn_unlock"), () => vq.ui.UImodel.showToast("请先完成任务"));
    this.onClick(this.frame.get("btn_rec"), this.recReward);
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { superModel: "1" });
    vq.adMgr.vorrelTrack("showSuperModel");
    super.onShow();
  }

  protected override showTasks(): void {
    const { event, frame } = this;
    const pool = GameManager.resManager.uiPool.getPool("superModelItem")!;
    fillList(this.rows, pool, [...event.superModelCfg.values()], (row, task) =>
      row.need(SuperModelItem).refresh(task),
    );
    const isDone = event.isCompleteAllTask();
    const isTaken = event.isRecSuperReward;
    for (const name of ["rewardNode", "btn_rec"]) frame.get(name).active = isDone;
    for (const name of ["prizes", "btn_unlock"]) frame.get(name).active = !isDone;
    // Taking the gold raises `recDay`, so the label moves on to the next amount at once. With
    // rewards of 100, 200 and 300 the first day shows x100, and x200 after it was taken.
    frame.get("rewardNode/lab_count").need(Label).string = `x${event.dailyGold}`;
    this.showButton(frame.get("btn_rec"), isTaken);
    // Compares with the previous run, so a redraw with the offer unchanged doesn't greet again.
    // Once the gold is taken the flag falls back to false, and a later offer is greeted anew.
    if (isDone && !isTaken && !this.isOffered) this.greet();
    this.isOffered = isDone && !isTaken;
  }

  private showButton(button: SceneNode, isTaken: boolean): void {
    // On the last day there is no tomorrow to promise, so a taken reward reads as finished
    // instead.
    const isLast = daysLeft(this.event.row.window()) <= 1;
    button.need(Button).interactable = !isTaken;
    button.get("icon").active = !isTaken;
    button.get("txt").need(Label).string = !isTaken ? "立即领取" : isLast ? "已完成" : "明天领取";
    paintButton(button, isTaken ? "grey" : "yellow", { kind: "l" });
  }

  private greet(): void {
    const stage = this.view.get("stage");
    cheer(stage.get("stars"));
    const front = stage.get("front");
    front.stopActions();
    tween(front)
      .to(0.16, { scaleX: 1.04, scaleY: 0.97 }, "sineOut")
      .to(0.6, { scaleX: 1, scaleY: 1 }, "elasticOut")
      .start();
    const confetti = this.view.get("confetti");
    const { y } = confetti;
    confetti.stopActions();
    tween(confetti)
      .set({ y: y + 200, opacity: 255 })
      .to(2.4, { y: y - 120 })
      .to(0.5, { opacity: 0 })
      .set({ y })
      .start();
  }

  private recReward(): void {
    // Both checks come before the video, so that nobody watches one for gold that was taken
    // already or has no room.
    if (this.event.isRecSuperReward || tellFull(PROPTYPE.GOLD)) return;
    const done = onItsDay(() => {
      const goldCount = this.event.recDailyGold();
      // `recDailyGold` checks again and answers 0 if the gold was taken in the meantime; then
      // neither toast nor reward appears.
      if (!goldCount) return;
      vq.ui.UImodel.showToast("领取成功");
      showMoney({ goldCount, confirm: () => GameManager.AudioMgr.resumeBGM() });
      if (this.isValid) this.initView();
    });
    vq.adMgr.playRewardVideo("superModel", videoSuffix(), done);
  }
}
