/*
 * Shows one pharaoh task in a row and decides what its button does. `refresh` must run first, as
 * it stores the task that the other methods read. A press then claims the reward, reports the end
 * of the event, explains the lock on co-operation, or leads to the stage selection.
 */
import { register } from "@/engine";
import { tellEnd } from "@/game/events/closeAtEnd";
import { showTask } from "@/game/events/taskRow";
import { showNotice } from "@/game/lobby/dialogs/showNotice";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { PharaohTaskConf } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { goalOf, PharaohTask } from "./PharaohManager";

/** One task for two, with its own reward. */
export class PharaohItem extends Component {
  static {
    register(PharaohItem, "PharaohItem");
  }
  private curCfg!: PharaohTaskConf;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_complete"), this.openCall);
  }

  private get isStage(): boolean {
    return Number(this.curCfg.type) === PharaohTask.PASS_COOPERATION;
  }

  refresh(task: PharaohTaskConf): void {
    this.curCfg = task;
    const { pharaohManager } = GameManager;
    const { schedule } = pharaohManager.getTaskDataByIndex(task.id);
    const target = goalOf(task);
    // For a stage task `name` is the number of a stage, not an amount, so the row counts to 1.
    // Other tasks are capped at their goal: with a goal of 10 and a schedule of 12 the row reads
    // (10/10).
    const goal = this.isStage ? 1 : target;
    const progress = this.isStage ? Number(schedule === target) : Math.min(schedule, goal);
    const isReached = pharaohManager.isReached(task);
    showTask(this, {
      icon: `texture/icon/${this.isStage ? "gameClub" : "model_Multi"}`,
      text: joined(LanguageManager.instance.getText(task.des), `(${progress}/${goal})`),
      progress: progress / goal,
      reward: { icon: "texture/getUI/goldImg", label: `x${task.rewards[0]?.num ?? 0}` },
      button: pharaohManager.isClaimed(task)
        ? { label: "已领取" }
        : { label: isReached ? "领取" : "去完成", hue: isReached ? "green" : "blue" },
    });
  }

  private openCall(): void {
    const { pharaohManager } = GameManager;
    // The order matters: a reached task is paid before anything asks whether the event still runs
    // or the mode is unlocked.
    if (pharaohManager.isReached(this.curCfg)) this.claim();
    else if (!pharaohManager.isInActivites()) tellEnd();
    else if (GameManager.UnLockMgr.isLockCooperation())
      showNotice("需要通过2-6关之后才能解锁", { isShowConfirm: true, isShowClose: false });
    else this.play();
  }

  private claim(): void {
    const shown = GameManager.pharaohManager.claim(this.curCfg);
    // `claim` has already marked the task as claimed, so this redraw turns the button grey and
    // disables it. The list is empty when nothing was paid, and then no reward view opens.
    this.refresh(this.curCfg);
    if (shown.length) vq.ui.open(vq.ui.views.rewardView, shown);
  }

  private play(): void {
    const { event, ui } = vq;
    const { events } = event;
    const { customManager } = GameManager;
    const mode = SelectGameMode.COOPERATION;
    customManager.curSelectMode = mode;
    event.trigger(events.SelectGameMode, mode);
    // Only a stage task points to a certain map. For a task that counts games this stays null, and
    // the selection opens without a preset range.
    const stage = this.isStage ? customManager.multiSwitchByLevel(Number(this.curCfg.name)) : null;
    ui.openUI(ui.views.mulSelectLevel, () => {
      if (stage) event.trigger(events.SELECT_MAPLEVEL, mode, stage.min, stage.max);
    });
    event.trigger(events.ClosePharaoh);
  }
}
