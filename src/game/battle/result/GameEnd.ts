import { Label, register, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";

/** Seconds that the banner stays. */
const STAY = 3;
/** Seconds in which the last foe falls before the banner drops in; less to see a beaten octopus. */
const LAST_LOOK = { won: 1.1, lost: 0.6 };
const OUT_OF_SIGHT = 700;
/** A creature that goes under, and the warm chord that also greets hearts. */
const SOUNDS = { lost: 12, won: 19 };

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    gameEnd: [outcome: number, next: () => void];
  }
}

/** The banner that says how the stage ended. */
export class GameEnd extends UIView<"gameEnd"> {
  static {
    register(GameEnd, "GameEnd");
  }
  private waitTime = 0;
  private next: (() => void) | null = null;

  protected override onShow(): void {
    const [outcome, next] = this._data;
    this.next = next;
    this.waitTime = STAY;
    const frame = this.view.get("bgFrame");
    const title = frame.get("Title").need(Skeleton);
    const text = frame.get("lbl_tip");
    const { y } = frame;
    frame.y = OUT_OF_SIGHT;
    tween(frame)
      .delay(outcome ? LAST_LOOK.won : LAST_LOOK.lost)
      .call(() => {
        GameManager.AudioMgr.playEffect(outcome ? SOUNDS.won : SOUNDS.lost, false);
      })
      .to(0.4, { y }, "backOut")
      .start();
    text.need(Label).string = outcome ? "成功" : "游戏失败";
    text.opacity = 0;
    text.scale = 0.1;
    title.setSkin(outcome ? "win" : "fail");
    title.timeScale = 3;
    title.setAnimation(0, "logo2", false);
    title.onPass = (animation) => {
      if (animation !== "logo2") return;
      title.timeScale = 1;
      title.setAnimation(0, "logo_idle");
      tween(text).to(0.3, { scale: 1, opacity: 255 }, "backOut").start();
    };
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
