import { Button, Label } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import { vq } from "@/vq/scripts/vq";

/** Shows one number of the player's record and keeps it up to date. */
export abstract class CurrencyBar extends Component {
  protected label!: Label;
  protected abstract readonly value: number;

  /** `tap` also answers to the plus, whose touches travel up to the bar. */
  protected watch(label: string, event: keyof EventConfig, tap?: () => void): void {
    this.label = this.node.get(label).need(Label);
    vq.event.add(vq.event.events[event], this, this.updateUserInfo);
    if (!tap) return;
    if (!this.node.getComponent(Button)) this.node.addComponent(Button);
    this.node.on("click", tap, this);
  }

  protected override onStart(): void {
    this.updateUserInfo();
  }

  updateUserInfo(): void {
    this.label.string = String(this.value);
  }

  /** Leads to where the player gets more. */
  protected openSource(path: string): void {
    GameManager.AudioMgr.addClickEffect();
    vq.ui.openUI(path);
  }
}
