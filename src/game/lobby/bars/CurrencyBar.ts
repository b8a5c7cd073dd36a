import { Button, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { PROPTYPE } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { vq } from "@/vq/scripts/vq";

/** Shows one number of the player's record and rolls it to each new value. */
export abstract class CurrencyBar extends Component {
  /** What it counts. */
  abstract readonly kind: PROPTYPE;
  protected abstract readonly value: number;
  private label!: ScrollNum;
  /** The player has this much already, but it is still flying here. */
  private missing = 0;
  /** What the number shows or rolls to. */
  private goal = 0;

  /** `tap` also answers to the plus, whose touches travel up to the bar. */
  protected watch(label: string, event: keyof EventConfig, tap?: () => void): void {
    const number = this.node.get(label);
    this.label = number.getComponent(ScrollNum) ?? number.addComponent(ScrollNum);
    vq.event.add(vq.event.events[event], this, this.updateUserInfo);
    vq.event.add(vq.event.events.UPDATE_VIEW, this, this.updateUserInfo);
    if (!tap) return;
    if (!this.node.getComponent(Button)) this.node.addComponent(Button);
    this.node.on("click", tap, this);
  }

  protected override onStart(): void {
    this.jump();
  }

  private get landed(): number {
    return Math.max(0, this.value - this.missing);
  }

  /** Does another screen lie above that of the bar? */
  private get isCovered(): boolean {
    const top = vq.ui.getCurView();
    return top !== undefined && !top.node.contains(this.node);
  }

  /** What is won on a screen above is celebrated there before it counts here. */
  updateUserInfo(): void {
    if (this.landed < this.goal || !this.isCovered) this.roll();
  }

  private roll(): void {
    this.goal = this.landed;
    this.label.setScrollNum(this.goal);
  }

  private jump(): void {
    this.goal = this.landed;
    this.label.setNum(this.goal);
  }

  /** Leads to where the player gets more. */
  protected openSource(path: string): void {
    GameManager.AudioMgr.addClickEffect();
    vq.ui.openUI(path);
  }

  // ---- money that flies to it

  /** Goes back to what it showed before this much was granted. */
  holdBack(amount: number): void {
    this.missing += amount;
    this.jump();
  }

  /** Counts what `holdBack` has held back. */
  count(amount: number): void {
    this.missing -= amount;
    this.roll();
  }

  /** Its sign, where money lands. */
  get sign() {
    return this.node.toWorld({ x: 29 - this.node.width / 2, y: 0 });
  }

  /** Something has landed. The bar itself is a button and has a scale of its own. */
  hop(): void {
    for (const piece of [this.node.get("bg"), this.label.node]) {
      piece.stopActions();
      piece.scale = 1.14;
      tween(piece).to(0.2, { scale: 1 }, "quadOut").start();
    }
  }
}
