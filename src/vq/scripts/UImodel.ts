import { Label, register, type SceneNode, tween } from "@/engine";
import { Component } from "./Component";
import { type ModalConf, ModalUI } from "./ModalUI";
import { ToastUI } from "./ToastUI";

/** What stands above all screens: the loading panel, the dialog, short messages, and a stop for all touches. */
export class UImodel extends Component {
  static {
    register(UImodel, "UImodel");
  }
  private loadUI!: SceneNode;
  private blockEvent!: SceneNode;
  private modal!: ModalUI;
  private toast!: ToastUI;
  private loadMsg!: Label;
  private loads = new Set<unknown>();
  private blockers = new Set<unknown>();

  protected override onAwake(): void {
    this.loadUI = this.node.get("loadUI");
    this.blockEvent = this.node.get("blockEvent");
    this.modal = this.node.get("modal").need(ModalUI);
    this.toast = this.node.get("toast").need(ToastUI);
    this.loadMsg = this.node.get("loadUI/msg").need(Label);
  }

  /** Stands until everybody who asked for it has been served. */
  showLoad(text = "正在加载...", owner: unknown = this): void {
    this.loads.add(owner);
    this.loadUI.active = true;
    this.loadMsg.string = text;
    this.loadUI.stopActions();
    this.loadUI.opacity = 0;
    // What comes quickly needs no notice.
    tween(this.loadUI).delay(0.5).to(0.2, { opacity: 255 }).start();
  }

  hideLoad(owner: unknown = this): void {
    this.loads.delete(owner);
    this.loadUI.active = this.loads.size > 0;
  }

  /** Stops all touches until everybody who asked for it has let go again. */
  activeBlockEvent(owner: unknown = this): void {
    this.blockers.add(owner);
    this.blockEvent.active = true;
  }

  cancelBlockEvent(owner: unknown = this): void {
    this.blockers.delete(owner);
    this.blockEvent.active = this.blockers.size > 0;
  }

  showModal(conf: ModalConf): void {
    this.modal.showModal(conf);
  }

  showToast(text: string): void {
    this.toast.showToast(text);
  }

  /** Short messages never cover this node. */
  keepReadable(speech: SceneNode): void {
    this.toast.speech = speech;
  }
}
