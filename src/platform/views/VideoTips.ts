import { register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";

interface Message {
  /** The layout has these texts already. */
  message?: string;
  cancelStr?: string;
  confirmStr?: string;
  confirmFunc?: () => void;
  cancelFunc?: () => void;
}

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    videoTips: [Message?];
  }
}

/** Tells that only a video watched to its end is rewarded. */
export class VideoTips extends UIView<"videoTips"> {
  static {
    register(VideoTips, "VideoTips");
  }

  protected override onInit(): void {
    this.answer("btn_confirm", (message) => message.confirmFunc?.());
    this.answer("btn_cancel", (message) => message.cancelFunc?.());
  }

  private answer(button: string, call: (message: Message) => void): void {
    this.onClick(this.view.get(button), () => {
      call(this._data[0] ?? {});
      this.CloseView();
    });
  }
}
