import { engine, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

interface HostTouch {
  clientX: number;
  clientY: number;
}

/** The host's shortcut call works only inside its own touch event, so this button listens to that one too. */
export class TouchEnd extends Component {
  static {
    register(TouchEnd, "TouchEnd");
  }
  sceneName = "";
  private listener: ((pressed: boolean) => void) | null = null;
  private readonly onHostTouch = (event: { changedTouches: HostTouch[] }) => {
    for (const touch of event.changedTouches) this.touch(touch);
  };

  protected override onAwake(): void {
    this.onClick(this.node, this.click, this, false);
  }

  init(listener: (pressed: boolean) => void, sceneName: string): void {
    this.listener = listener;
    this.sceneName = sceneName;
  }

  private click(): void {
    GameManager.AudioMgr.addClickEffect();
    this.listener?.(true);
  }

  onUIEnable(): void {
    vq.event.add(vq.event.events.UPDATE_VIEW, this, this.checkTouch);
    this.checkTouch();
  }

  onUIDisable(): void {
    vq.event.removeAll(this);
    this.unbind();
  }

  private unbind(): void {
    if (vq.adMgr.isTT) vq.adMgr.offTouchEvent();
  }

  checkTouch(): void {
    this.unbind();
    if (vq.adMgr.isTT && vq.ui.getCurView()?.viewName === this.sceneName)
      vq.adMgr.onTouchEnd(this.onHostTouch);
  }

  private touch({ clientX, clientY }: HostTouch): void {
    const bounds = this.node.worldBounds();
    const point = engine.screen.fromFrame(clientX, clientY);
    const isInside =
      point.x >= bounds.x &&
      point.x <= bounds.x + bounds.width &&
      point.y >= bounds.y &&
      point.y <= bounds.y + bounds.height;
    if (isInside && vq.adMgr.isTT) vq.adMgr.createShortCut();
  }
}
