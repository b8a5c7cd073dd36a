import { Label, register } from "@/engine";
import { type TipRow, TipRowType } from "./TipContent";
import { TipDialog } from "./TipDialog";

/** The common dialog whose body is one text. */
export class CommonTipView extends TipDialog {
  static {
    register(CommonTipView, "CommonTipView");
  }

  protected override showBody(rows: TipRow[]): void {
    const texts = rows.filter(({ type }) => type === TipRowType.TEXT).map(({ content }) => content);
    this.panel.get("lbl_tip").need(Label).string = texts.join("");
  }
}
