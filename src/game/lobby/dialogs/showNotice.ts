import { vq } from "@/vq/scripts/vq";
import { type TipContent, TipRowType } from "./TipContent";

/** A text with a close button, in the common dialog. */
export function showNotice(text: string, changes: Partial<TipContent> = {}): void {
  const content: TipContent = {
    isShowConfirm: false,
    isShowClose: true,
    isShowCancel: false,
    cancelTip: "取消",
    confirnTip: "确定",
    contents: [{ type: TipRowType.TEXT, content: text }],
    ...changes,
  };
  vq.ui.open(vq.ui.views.commonTipView, content);
}
