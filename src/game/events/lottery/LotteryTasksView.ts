import { Layout, register, type SceneNode } from "@/engine";
import { closeAtEnd } from "@/game/events/closeAtEnd";
import { GameManager } from "@/game/services/GameManager";
import { LotteryType } from "@/game/services/gameData";
import { comeIn } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import type { LotteryEvent } from "./LotteryEvent";
import { LotteryTaskItem } from "./LotteryTaskItem";
import type { Lottery } from "./lotteries";

/** Heights. */
const SHEET = 548;
const ROW = 98;

interface Opening {
  /** Opened from the draws, to which the way leads back. */
  isOpen?: boolean;
}

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    getLotteryTimes: [opening?: Opening];
    capsuleToysTimes: [opening?: Opening];
  }
}

/** The day's tasks that earn a lottery's tokens. */
export class LotteryTasksView extends UIView<"capsuleToysTimes"> {
  static {
    register(LotteryTasksView, "LotteryTasksView");
  }
  /** Set by the layout. */
  manager: Lottery["manager"] = "capsuleToysMgr";
  private event!: LotteryEvent;

  protected override onInit(): void {
    this.event = GameManager.activityMgr[this.manager];
    const { progress, closeTasks } = this.event.lottery.events;
    this.onClick(this.view.get("bgFrame/btn_close"), this.close);
    vq.event.add(vq.event.events[progress], this, this.showTasks);
    // A new day brings new tasks.
    vq.event.add(vq.event.events.CHANGE_SIGN_STATE, this, this.showTasks);
    vq.event.add(vq.event.events[closeTasks], this, () => this.CloseView());
    closeAtEnd(this, () => this.event.activitySwitch);
  }

  private get rows(): SceneNode {
    return this.view.get("bgFrame/getTimesList/view/content");
  }

  protected override onShow(): void {
    this.showTasks();
    for (const [i, row] of this.rows.children.entries()) comeIn(row, i, { x: 120 });
  }

  private showTasks(): void {
    const { lottery, tasks } = this.event;
    // Only these hosts know the game's account and tell when the player is back.
    const canFollow = vq.adMgr.isTT || vq.adMgr.isKS;
    const shown = tasks.getLotteryTask().filter(({ type }) => canFollow || type !== LotteryType.FOLLOW);
    // They share the sheet, however many there are.
    const gap = (SHEET - shown.length * ROW) / (shown.length + 1);
    Object.assign(this.rows.need(Layout), { spacingY: gap, paddingTop: gap });
    const pool = GameManager.resManager.uiPool.getPool(lottery.cells.task)!;
    fillList(this.rows, pool, shown, (row, task) => row.need(LotteryTaskItem).refresh(this.event, task));
  }

  private close(): void {
    const { screens } = this.event.lottery;
    if (this._data[0]?.isOpen) vq.ui.openUI(vq.ui.views[screens.draws]);
    this.CloseView();
  }
}
