import { Label, register } from "@/engine";
import { type TipRow, TipRowType } from "./TipContent";
import { TipDialog } from "./TipDialog";

/** The middle of the text, above the buttons or in their place. */
const TEXT_Y = { above: 40, alone: -14 };

/** The common dialog whose body is one text. */
export class CommonTipView extends TipDialog {
  static {
    register(CommonTipView, "CommonTipView");
  }

  protected override showBody(rows: TipRow[]): void {
    const texts = rows.filter(({ type }) => type === TipRowType.TEXT).map(({ content }) => content);
    const text = this.panel.get("lbl_tip");
    text.need(Label).string = texts.join("");
    const { isShowConfirm, isShowCancel } = this._data[0];
    text.y = isShowConfirm || isShowCancel ? TEXT_Y.above : TEXT_Y.alone;
  }
}
