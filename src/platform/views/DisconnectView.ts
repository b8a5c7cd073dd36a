import { Label, register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { NativePay } from "../NativePay";

interface Content {
  isShowConfirm?: boolean;
  confirnTip?: string;
  confirmFunc?: (() => void) | null;
  contents?: { type: number; content: string }[];
}

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    disconnectView: [Content?];
  }
}

/** Asks to reconnect. Only the network's return closes it. */
export class DisconnectView extends UIView<"disconnectView"> {
  static {
    register(DisconnectView, "DisconnectView");
  }

  private tipContent: Content = {};

  protected override onInit(): void {
    this.onClick(this.view.get("bgFrame/btnBox/btn_confirm"), this.reconnect);
  }

  protected override onShow(): void {
    this.tipContent = this._data[0] ?? {};
    const { contents = [], isShowConfirm, confirnTip = "" } = this.tipContent;
    vq.adMgr.dotSendEvent("show_view", { show: "DisconnectView" });
    const texts = contents.filter((entry) => entry.type === 1).map((entry) => entry.content);
    this.view.get("bgFrame/lbl_content").need(Label).string = texts.join("");
    const button = this.view.get("bgFrame/btnBox/btn_confirm");
    button.active = isShowConfirm === true;
    button.get("confirmContent/lbl_confirm").need(Label).string = confirnTip;
  }

  private reconnect(): void {
    if (!NativePay.getInstance().checkNetworkState()) {
      vq.ui.UImodel.showToast("当前网络状态未连接，请重新连接");
      return;
    }
    this.tipContent.confirmFunc?.();
    this.CloseView();
  }
}
