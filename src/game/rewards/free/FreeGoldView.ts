/*
 * Runs the claim flow of FreeView for gold and animates the step from one amount to the next. A
 * claim only grants the gold; afterReward later hides the amount, writes the new one and lets a
 * second label grow, count and fly into its place. The running count is held in one field, so a
 * new animation can stop the old one.
 */
import { Label, register, tween } from "@/engine";
import { FreeView } from "./FreeView";
import { freeOffers } from "./freeOffers";

/** Seconds in which the amount grows to the next one. */
const GROWTH = 0.45;

/** Free gold. After each reward the amount counts up to the next one. */
export class FreeGoldView extends FreeView {
  static {
    register(FreeGoldView, "FreeGoldView");
  }
  protected readonly offer = freeOffers.gold;
  private count: ((dt: number) => void) | null = null;

  protected override onShow(): void {
    this.frame.get("lbl_aniFont").opacity = 0;
    super.onShow();
  }

  /** The old amount stays until the pop-up has gone. */
  protected override gainProp(): void {
    this.offer.grant(this.getPropCount());
  }

  protected override afterReward(): void {
    this.gainGoldAni();
    this.initShowData();
  }

  private gainGoldAni(): void {
    const amount = this.frame.get("tip/lbl_count");
    const flying = this.frame.get("lbl_aniFont");
    const awards = this.offer.limits().awards;
    const next = Math.min(this.offer.today().count, awards.length - 1);
    const from = awards[Math.max(next - 1, 0)];
    const to = awards[next];
    // The amount lies inside tip while the flying label is a child of the frame, so the target is
    // converted into the frame's coordinates.
    const target = this.frame.toLocal(amount.worldPosition);
    this.stopCounting();
    amount.opacity = 0;
    flying.stopActions();
    Object.assign(flying, { x: 0, y: 0, scale: 1.5, opacity: 0 });
    flying.need(Label).string = String(from);
    // The count takes 0.45 seconds and starts with the 0.6 delay, so the final number rests for
    // about 0.15 seconds before it flies.
    tween(flying)
      .to(0.3, { opacity: 255, scale: 3 })
      .call(() => this.countUp(from, to))
      .delay(0.6)
      .to(0.8, { ...target, scale: 1 })
      .call(() => {
        flying.opacity = 0;
        amount.opacity = 255;
      })
      .start();
  }

  private countUp(from: number, to: number): void {
    const label = this.frame.get("lbl_aniFont").need(Label);
    let value = from;
    this.count = (dt) => {
      // From 100 to 200, a tick of 0.09 seconds adds 20. The minimum prevents overshooting, and if
      // the next amount is not larger, the first tick reaches it and stops.
      value = Math.min(to, value + ((to - from) * dt) / GROWTH);
      label.string = String(Math.floor(value));
      if (value >= to) this.stopCounting();
    };
    this.schedule(this.count);
  }

  private stopCounting(): void {
    if (this.count) this.unschedule(this.count);
    this.count = null;
  }
}
