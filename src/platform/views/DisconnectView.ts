/*
 * Fills the dialog from the data it is opened with and ties its button to a check of the network.
 * The button does not close the dialog itself: when online it triggers ON_LINE, otherwise it shows
 * a toast and the dialog stays.
 */
import { engine, Label, register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

interface Content {
  isShowConfirm?: boolean;
  confirnTip?: string;
  contents?: { type: number; content: string }[];
}

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    disconnectView: [Content?];
  }
}

/** Asks to reconnect. The network's return closes it. */
export class DisconnectView extends UIView<"disconnectView"> {
  static {
    register(DisconnectView, "DisconnectView");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("bgFrame/btnBox/btn_confirm"), this.reconnect);
  }

  protected override onShow(): void {
    const { contents = [], isShowConfirm, confirnTip = "" } = this._data[0] ?? {};
    vq.adMgr.dotSendEvent("show_view", { show: "DisconnectView" });
    // Takes the entries of type 1 in their order and joins them with nothing between: types 1, 2,
    // 1 with "a", "b", "c" give "ac".
    const texts = contents.filter((entry) => entry.type === 1).map((entry) => entry.content);
    this.view.get("bgFrame/lbl_content").need(Label).string = texts.join("");
    const button = this.view.get("bgFrame/btnBox/btn_confirm");
    // Without an explicit true the button is hidden, so a dialog opened with no data has neither
    // text nor button.
    button.active = isShowConfirm === true;
    button.get("confirmContent/lbl_confirm").need(Label).string = confirnTip;
  }

  private reconnect(): void {
    // The app around the game may have forgotten to tell.
    if (engine.services.isOnline()) vq.event.trigger(vq.event.events.ON_LINE);
    else vq.ui.UImodel.showToast("当前网络状态未连接，请重新连接");
  }
}
