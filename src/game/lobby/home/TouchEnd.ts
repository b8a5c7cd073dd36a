import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/**
 * The button that puts the game on the desktop. Hosts allow that only inside their own touch event, so while
 * the button can be touched the host's agent listens too, and compares the touch with the button's place.
 */
export class TouchEnd extends Component {
  static {
    register(TouchEnd, "TouchEnd");
  }
  sceneName = "";
  private listener: ((pressed: boolean) => void) | null = null;

  protected override onAwake(): void {
    this.onClick(this.node, () => this.listener?.(true));
    this.node.on("touch-start", () => {
      vq.adMgr.boundBox = this.node.worldBounds();
    });
  }

  init(listener: (pressed: boolean) => void, sceneName: string): void {
    this.listener = listener;
    this.sceneName = sceneName;
  }

  protected override onStart(): void {
    vq.event.add(vq.event.events.UPDATE_VIEW, this, this.checkTouch);
    this.checkTouch();
  }

  protected override onDisable(): void {
    vq.event.removeAll(this);
    vq.adMgr.offTouchEvent();
  }

  checkTouch(): void {
    vq.adMgr.offTouchEvent();
    if (vq.ui.getCurView()?.viewName === this.sceneName) vq.adMgr.beganTouchEvent();
  }
}
