import { Label, register, type SceneNode } from "@/engine";
import { closeAtEnd } from "@/game/events/closeAtEnd";
import { getActDate, isWithin } from "@/game/events/eventWindow";
import { closeBeside } from "@/game/lobby/dialogs/closeBeside";
import { comeIn } from "@/ui";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import type { TaskEvent } from "./TaskEvent";

/** An event's tasks beside the costume that they win. */
export abstract class TaskEventView extends UIView {
  static {
    register(TaskEventView, "TaskEventView");
  }
  protected abstract readonly event: TaskEvent;
  /** Raised by rows that lead elsewhere. */
  protected abstract readonly closing: keyof EventConfig;
  protected frame!: SceneNode;

  protected override onInit(): void {
    this.frame = this.view.get("frame");
    const { event } = vq;
    event.add(event.events[this.event.row.progress], this, this.initView);
    event.add(event.events.CHANGE_SIGN_STATE, this, this.initView);
    event.add(event.events[this.closing], this, () => this.CloseView());
    this.onClick(this.frame.get("btn_close"), () => this.CloseView());
    closeBeside(this, () => this.CloseView(), "back");
    // The event settles its end when it is asked, and writes into the save: before that the dates are enough.
    closeAtEnd(this, () => isWithin(this.event.row.window()) || this.event.isInActivites());
  }

  protected get rows(): SceneNode {
    return this.frame.get("taskList/view/content");
  }

  protected override onShow(): void {
    this.initView();
    for (const [i, row] of this.rows.children.entries()) comeIn(row, i, { x: 120 });
  }

  /** Shows all as it is now. */
  protected initView(): void {
    this.frame.get("act_time").need(Label).string = getActDate(this.event.row.window());
    this.showTasks();
  }

  protected abstract showTasks(): void;
}
