/*
 * Shows one entry of the panel's list and puts its number on the clipboard when tapped.
 */
import { engine, Label, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

export interface GmEntry {
  tip: string;
  copyTip: string;
}

/** A row of the panel's lists. A tap copies its number. */
export class GmPropInfo extends Component {
  static {
    register(GmPropInfo, "GmPropInfo");
  }
  private copyTip = "";

  protected override onAwake(): void {
    this.onClick(this.node, this.copy);
  }

  /**
   * Must run before a tap has anything to copy; until then copyTip is empty.
   */
  init({ tip, copyTip }: GmEntry): void {
    this.node.get("lbl_propId").need(Label).string = tip;
    this.copyTip = copyTip;
  }

  private copy(): void {
    const done = () => vq.ui.UImodel.showToast("复制成功");
    // An ad agent does its own copying and calls done itself; otherwise the engine copies and the
    // message follows at once.
    if (vq.adMgr.curAdAgent) {
      vq.adMgr.setClipboardData(this.copyTip, done);
      return;
    }
    engine.services.copyText(this.copyTip);
    done();
  }
}
