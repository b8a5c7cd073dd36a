/*
 * Runs a timed show: play stores the callback and a random first costume, and update then moves
 * one clock on, from which the rays, the seconds, the bar and the current costume are worked out.
 * Both ways out, the time running up and the close button, go through finish, which reports
 * whether the show was watched to its end.
 */
import { engine, Label, ProgressBar, register, Skeleton, tween } from "@/engine";
import { BaseUI } from "@/vq/scripts/BaseUI";
import { vq } from "@/vq/scripts/vq";
import { settings } from "../settings";

/** The costumes that appear one after the other, with their names. */
const STARS = [
  ["wukong", "悟空"],
  ["doggie", "狗子"],
  ["steelmecha", "钢铁机甲"],
  ["fullmoon", "满月"],
  ["mecha", "机甲战士"],
  ["pharaoh", "法老"],
  ["bigeye", "大眼仔"],
];
/**
 * Seconds for one costume: at 4.1 s, floor(4.1 / 2) gives 2, the third in turn.
 */
const TURN = 2;

/** A short show of the game's own costumes, for which the player is rewarded. Leaving early gives the reward up. */
export class SponsorView extends BaseUI {
  static {
    register(SponsorView, "SponsorView");
  }

  private length = settings.sponsorSeconds;
  private time = 0;
  /**
   * Differs from the 0 that the first advance works out, so that one presents a costume too.
   */
  private star = -1;
  private first = 0;
  private done: ((watched: boolean) => void) | null = null;

  /** To be called before the node enters the scene. */
  play(done: (watched: boolean) => void): void {
    this.first = Math.floor(engine.random() * STARS.length);
    this.done = done;
  }

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_close"), this.giveUp);
    this.advance(0);
  }

  override update(dt: number): void {
    // The clock stands still without a callback, so nothing moves on before play or after finish.
    if (this.done) this.advance(dt);
  }

  private advance(dt: number): void {
    this.time += dt;
    const left = this.length - this.time;
    this.node.get("stage/rays").angle = -18 * this.time;
    // Rounds up and stops at 1: with 4.2 s left it reads 5, and at the very end 1 instead of 0.
    this.node.get("time/lbl_time").need(Label).string = String(Math.max(1, Math.ceil(left)));
    this.node.get("progress").need(ProgressBar).progress = Math.min(1, this.time / this.length);
    const star = Math.floor(this.time / TURN);
    if (star !== this.star) this.present(star);
    if (left <= 0) this.finish(true);
  }

  private present(star: number): void {
    this.star = star;
    // Wraps around the list: with first 5 and star 3, (5 + 3) % 7 is 1, the doggie.
    const [figure, name] = STARS[(this.first + star) % STARS.length];
    const node = this.node.get("stage/star");
    this.LoadSpine(node, `skeleton/${figure}/${figure}`, () => node.need(Skeleton).setAnimation(0, "idle"));
    node.stopActions();
    node.scale = 0.2;
    tween(node).to(0.45, { scale: 1.8 }, "backOut").start();
    this.node.get("stage/name/txt").need(Label).string = name;
  }

  private giveUp(): void {
    vq.ui.UImodel.showToast("需要看完广告才有奖励噢");
    this.finish(false);
  }

  private finish(watched: boolean): void {
    const { done } = this;
    // Cleared before the report goes out, so a second finish has nobody left to call.
    this.done = null;
    this.node.destroy();
    if (done) engine.clock.later(() => done(watched));
  }
}
