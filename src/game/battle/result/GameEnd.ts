import { Label, register, type SceneNode, Skeleton, tween } from "@/engine";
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
  private title!: Skeleton;
  private lblTip!: SceneNode;

  protected override onInit(): void {
    this.title = this.view.get("bgFrame/Title").need(Skeleton);
    this.lblTip = this.view.get("bgFrame/lbl_tip");
  }

  protected override onShow(): void {
    const [outcome, next] = this._data as [number, () => void];
    this.next = next;
    this.waitTime = STAY;
    const { title, lblTip } = this;
    title.setSkin(outcome ? "win" : "fail");
    lblTip.need(Label).string = outcome ? "成功" : "游戏失败";
    lblTip.opacity = 0;
    lblTip.scale = 0.1;
    title.timeScale = 3;
    title.setAnimation(0, "logo2", false);
    title.onPass = (animation) => {
      if (animation === "logo2") this.showText();
    };
  }

  private showText(): void {
    const { title, lblTip } = this;
    title.timeScale = 1;
    title.setAnimation(0, "logo_idle");
    lblTip.stopActions();
    lblTip.opacity = 0;
    lblTip.scale = 0.1;
    tween(lblTip).to(0.3, { scale: 1, opacity: 255 }, "backOut").start();
  }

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
