/*
 * Shows one text with two buttons and runs the success or fail callback of the data passed on
 * opening. It stands apart from TipDialog and takes its own, smaller kind of data.
 */
import { Label, register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { sideAds } from "./sideAds";

interface TipData {
  tipStr: string;
  success?: () => void;
  fail?: () => void;
}

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    tipView: [TipData];
  }
}

/** An older dialog: a text and two answers. */
export class TipView extends UIView<"tipView"> {
  static {
    register(TipView, "TipView");
  }
  override exports = sideAds(448);
  private data!: TipData;

  protected override onInit(): void {
    const buttons = this.view.get("panel/btnBox");
    // The arrow reads the data at the tap, since onInit runs before onShow has set it.
    this.onClick(buttons.get("btn_success"), () => this.answer(this.data.success), this, false);
    this.onClick(buttons.get("btn_fail"), () => this.answer(this.data.fail), this, false);
  }

  protected override onShow(): void {
    this.data = this._data[0];
    this.view.get("panel/lbl_tip").need(Label).string = this.data.tipStr;
  }

  private answer(then?: () => void): void {
    // Closing comes first, so a callback may open another view.
    this.CloseView();
    then?.();
  }
}
