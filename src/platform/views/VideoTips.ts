import { register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";

interface Message {
  confirmFunc?: () => void;
  cancelFunc?: () => void;
}

/** Tells that only a video watched to its end is rewarded. */
export class VideoTips extends UIView {
  static {
    register(VideoTips, "VideoTips");
  }

  protected override onInit(): void {
    this.answer("btn_confirm", (message) => message.confirmFunc?.());
    this.answer("btn_cancel", (message) => message.cancelFunc?.());
  }

  private answer(button: string, call: (message: Message) => void): void {
    this.onClick(this.view.get(button), () => {
      call((this._data[0] ?? {}) as Message);
      this.CloseView();
    });
  }
}
