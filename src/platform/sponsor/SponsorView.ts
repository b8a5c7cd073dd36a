import { engine, Label, ProgressBar, register } from "@/engine";
import { BaseUI } from "@/vq/scripts/BaseUI";
import { vq } from "@/vq/scripts/vq";
import { settings } from "../settings";

/** A short show of the game's own figures, for which the player is rewarded. Leaving early gives the reward up. */
export class SponsorView extends BaseUI {
  static {
    register(SponsorView, "SponsorView");
  }

  private left = 0;
  private done: ((watched: boolean) => void) | null = null;

  /** To be called before the node enters the scene. */
  play(done: (watched: boolean) => void): void {
    this.left = settings.sponsorSeconds;
    this.done = done;
  }

  override onAwake(): void {
    this.onClick(this.node.get("btn_close"), this.giveUp);
    this.showTime();
  }

  override update(dt: number): void {
    if (!this.done) return;
    this.left -= dt;
    this.showTime();
    if (this.left <= 0) this.finish(true);
  }

  private showTime(): void {
    this.node.get("time/lbl_time").need(Label).string = String(Math.max(1, Math.ceil(this.left)));
    this.node.get("progress").need(ProgressBar).progress = 1 - this.left / settings.sponsorSeconds;
  }

  private giveUp(): void {
    vq.ui.UImodel.showToast("需要看完广告才有奖励噢");
    this.finish(false);
  }

  private finish(watched: boolean): void {
    const { done } = this;
    this.done = null;
    this.node.destroy();
    if (done) engine.clock.later(() => done(watched));
  }
}
