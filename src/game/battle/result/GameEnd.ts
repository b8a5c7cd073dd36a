import { Label, register, type SceneNode, Sprite, tween } from "@/engine";
import { kit } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";

/** Seconds that the banner stays. */
const STAY = 3;

/** The banner that says how the stage ended. */
export class GameEnd extends UIView {
  static {
    register(GameEnd, "GameEnd");
  }
  private waitTime = 0;
  private next: (() => void) | null = null;

  protected override onShow(): void {
    const [outcome, next] = this._data as [number, () => void];
    this.next = next;
    this.waitTime = STAY;
    const frame = this.view.get("bgFrame");
    const title = frame.get("Title");
    const text = frame.get("lbl_tip");
    title.get("ribbon").need(Sprite).picture = kit(outcome ? "ribbon-gold" : "ribbon-blue");
    title.get("light").active = outcome === 1;
    text.need(Label).string = outcome ? "成功" : "游戏失败";
    title.scaleX = 0.1;
    title.scaleY = 1;
    title.opacity = text.opacity = 0;
    text.scale = 0.1;
    tween(title)
      .to(0.3, { scaleX: 1, opacity: 255 }, "backOut")
      .call(() => showText(text))
      .start();
  }

  /** The battle stands still meanwhile, the banner doesn't. */
  override update(dt: number): void {
    if (!this.next) return;
    this.waitTime -= dt;
    if (this.waitTime > 0) return;
    const { next } = this;
    this.next = null;
    next();
    this.CloseView();
  }
}

function showText(text: SceneNode): void {
  tween(text).to(0.3, { scale: 1, opacity: 255 }, "backOut").start();
}
