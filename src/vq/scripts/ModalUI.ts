import { Label, register, type SceneNode, tween } from "@/engine";
import { UIView } from "./UIView";
import { vq } from "./vq";

/** What a dialog says; everything is optional. */
export interface ModalConf {
  title?: string;
  content?: string;
  confirmText?: string;
  cancelText?: string;
  showCancel?: boolean;
  succeed?: (() => void) | null;
  fail?: (() => void) | null;
}

/** Distance of two buttons from the middle. */
const BUTTON_PLACE = 130;

type Answer = "succeedCall" | "failCall";

/** The one dialog of the game. */
export class ModalUI extends UIView {
  static {
    register(ModalUI, "ModalUI");
  }
  private succeedCall: (() => void) | null = null;
  private failCall: (() => void) | null = null;
  private confirm!: SceneNode;
  private cancel!: SceneNode;
  /** Grows with every question, to see whether an answer has led to the next one. */
  private questions = 0;

  protected override onInit(): void {
    this.confirm = this.view.get("btnBox/succeed");
    this.cancel = this.view.get("btnBox/fail");
    this.onClick(this.confirm, () => this.answer("succeedCall"));
    this.onClick(this.cancel, () => this.answer("failCall"));
  }

  protected override onShow(): void {
    this.view.stopActions();
    this.view.scale = 0.8;
    tween(this.view).to(0.22, { scale: 1 }, "backOut").start();
  }

  showModal(conf: ModalConf): void {
    this.questions++;
    this.node.active = true;
    this.write("title", conf.title || "提示");
    this.write("inner", conf.content || "你好！");
    const isQuestion = conf.showCancel === undefined || Boolean(conf.showCancel);
    this.write("btnBox/succeed/txt", conf.confirmText || "确认");
    this.write("btnBox/fail/txt", conf.cancelText || "取消");
    this.cancel.active = isQuestion;
    this.cancel.x = -BUTTON_PLACE;
    this.confirm.x = isQuestion ? BUTTON_PLACE : 0;
    this.failCall = conf.fail ?? null;
    this.succeedCall = conf.succeed ?? null;
  }

  private write(path: string, text: string): void {
    this.view.get(path).need(Label).string = text;
  }

  private answer(which: Answer): void {
    const question = this.questions;
    this[which]?.();
    // An action that asks the next question keeps the dialog open.
    if (question !== this.questions) return;
    this[which] = null;
    this.node.active = false;
    vq.remindOfFailures();
  }
}
