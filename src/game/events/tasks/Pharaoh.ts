/*
 * Shows the pharaoh event: a list of tasks and one button for the final reward. The manager holds
 * all progress, and the view reads it afresh each time `showTasks` runs. The button leads through
 * a rewarded video to the manager's `recPharaohReward`, and then to a short celebration.
 */
import { Button, Label, register, Sprite, tween } from "@/engine";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { cheer, kit, paintButton } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { vq } from "@/vq/scripts/vq";
import { PharaohItem } from "./PharaohItem";
import { TaskEventView } from "./TaskEventView";

const LOCK = "res/screen/event-lock/lock";

/** Tasks for two that free the pharaoh. */
export class Pharaoh extends TaskEventView {
  static {
    register(Pharaoh, "Pharaoh");
  }
  protected override readonly closing = "ClosePharaoh";

  protected override get event() {
    return GameManager.pharaohManager;
  }

  protected override onInit(): void {
    super.onInit();
    this.onClick(this.view.get("btn_unlock"), this.unlock);
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { Pharaoh: "1" });
    super.onShow();
  }

  protected override showTasks(): void {
    const { event } = this;
    // `isCompleteAllTask` is true for an empty list, so without this exit the final reward would
    // be on offer with no task done.
    if (!event.tasks.length) {
      this.CloseView();
      return;
    }
    const pool = GameManager.resManager.uiPool.getPool("pharaohItem")!;
    fillList(this.rows, pool, event.tasks, (row, task) => row.need(PharaohItem).refresh(task));
    const isTaken = event.isRecPharaohReward;
    const isReady = !isTaken && event.isCompleteAllTask();
    const button = this.view.get("btn_unlock");
    // Just the taken state disables the button. While tasks are open it looks grey and locked but
    // can still be pressed, so that `unlock` can tell the player what is needed.
    button.need(Button).interactable = !isTaken;
    button.get("txt").need(Label).string = isTaken ? "已完成" : "解锁埃及法老";
    paintButton(button, isReady ? "yellow" : "grey", { kind: "l" });
    const icon = button.get("icon");
    icon.active = !isTaken;
    icon.need(Sprite).picture = isReady ? kit("video-badge") : LOCK;
  }

  private unlock(): void {
    const { event } = this;
    if (!event.isCompleteAllTask()) {
      vq.ui.UImodel.showToast("请先完成任务");
      return;
    }
    vq.adMgr.playRewardVideo("pharaoh", videoSuffix(), () => {
      // The reward is granted before the view is checked, because the player may have closed it
      // during the video. Only the animation needs living nodes.
      event.recPharaohReward();
      if (this.isValid) this.celebrate();
    });
  }

  /** Light bursts out of the gate. */
  private celebrate(): void {
    GameManager.AudioMgr.playCoins();
    const stage = this.view.get("stage");
    cheer(stage.get("stars"));
    tween(stage.get("burst"))
      .set({ opacity: 255, scale: 0.2 })
      .to(0.35, { scale: 3 }, "sineOut")
      .to(0.9, { opacity: 0 })
      .start();
    tween(stage.get("prize")).to(0.2, { scale: 1.2 }, "sineOut").to(0.5, { scale: 1 }, "bounceOut").start();
  }
}
