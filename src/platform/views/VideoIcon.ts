import { register, Sprite } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** The sign on a button that is paid with a video; on one host the operators can change it. */
export class VideoIcon extends Component {
  static {
    register(VideoIcon, "VideoIcon");
  }

  protected override onStart(): void {
    this.changeIcon();
  }

  changeIcon(): void {
    if (!vq.adMgr.isWX) return;
    const { width, height } = this.node;
    // The other sign may be larger than the room on the button.
    this.node.need(Sprite).box ??= [width, height];
    this.LoadImage(this.node, vq.adMgr.getVideoPath());
  }
}
