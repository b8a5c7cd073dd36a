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

  /** `tap` also answers to the plus, whose touches travel up to the bar. */
  protected watch(label: string, event: keyof EventConfig, tap?: () => void): void {
    const number = this.node.get(label);
    this.label = number.getComponent(ScrollNum) ?? number.addComponent(ScrollNum);
    vq.event.add(vq.event.events[event], this, this.updateUserInfo);
    if (!tap) return;
    if (!this.node.getComponent(Button)) this.node.addComponent(Button);
    this.node.on("click", tap, this);
  }

  protected override onStart(): void {
    this.label.setNum(this.shown);
  }

  private get shown(): number {
    return Math.max(0, this.value - this.missing);
  }

  updateUserInfo(): void {
    this.label.setScrollNum(this.shown);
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
    this.label.setNum(this.shown);
  }

  /** Counts what `holdBack` has held back. */
  count(amount: number): void {
    this.missing -= amount;
    this.updateUserInfo();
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
