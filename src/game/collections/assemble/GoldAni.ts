import { engine, isValid, Label, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { NodePool } from "@/vq/scripts/NodePool";

/** Seconds in which the amount appears, grows to its multiple, and flies. */
const APPEAR = 0.3;
const GROWTH = 0.45;
const FLIGHT = 0.6;
const COINS = 10;
/** Seconds between two coins. */
const STAGGER = 0.04;

/** Gold won in the battle counts up in the middle of the screen, and its coins fly to the bar. */
export class GoldAni extends Component {
  static {
    register(GoldAni, "GoldAni");
  }
  private coins!: NodePool;
  private amount!: Label;

  protected override onAwake(): void {
    const coin = this.node.get("icon");
    this.coins = new NodePool(coin);
    this.coins.put(coin);
    this.amount = this.node.get("lbl_goldAniCount").need(Label);
    this.amount.node.opacity = 0;
  }

  /** The gold is the player's already; `bar` is the label that shows it. */
  addGoldAni(gold: number, multiplier: number, bar: SceneNode): void {
    const total = gold * multiplier;
    if (total <= 0) return;
    const { amount } = this;
    const wait = APPEAR + (multiplier === 1 ? 0.1 : 0.6);
    this.showBar(bar, total);
    this.countUp(gold, total);
    amount.node.stopActions();
    amount.node.opacity = 0;
    amount.node.scale = 0.5;
    tween(amount.node)
      .to(APPEAR, { opacity: 255, scale: 1 }, "backOut")
      .delay(wait - APPEAR)
      .to(0.2, { opacity: 0 })
      .start();
    for (let i = 0; i < COINS; i++) this.throwCoin(i, wait, bar, total);
  }

  /** Coins lie in a ring about the amount, and leave one after the other. */
  private throwCoin(index: number, wait: number, bar: SceneNode, total: number): void {
    const coin = this.coins.get();
    const angle = (index / COINS) * 2 * Math.PI;
    const spread = 0.8 + 0.4 * engine.random();
    Object.assign(coin, { x: 0, y: 0, scale: 0.2, opacity: 255 });
    this.node.addChild(coin, 0);
    const goal = this.node.toLocal(bar.worldPosition);
    tween(coin)
      .to(
        APPEAR,
        { x: Math.cos(angle) * 150 * spread, y: Math.sin(angle) * 80 * spread, scale: 1 },
        "backOut",
      )
      .delay(wait - APPEAR + index * STAGGER)
      .to(FLIGHT, { ...goal, scale: 0.6 }, "sineIn")
      .call(() => {
        this.coins.put(coin);
        this.showBar(bar, Math.round((total * (COINS - 1 - index)) / COINS));
      })
      .start();
  }

  /** The bar's number while some of the gold is on its way. */
  private showBar(bar: SceneNode, missing: number): void {
    if (isValid(bar)) bar.need(Label).string = String(GameManager.userManager.UserData.coin - missing);
  }

  private countUp(from: number, to: number): void {
    this.unscheduleAllCallbacks();
    let time = -APPEAR;
    const count = (dt: number) => {
      time += dt;
      const share = Math.min(1, Math.max(0, time / GROWTH));
      this.amount.string = `+${Math.floor(from + (to - from) * share)}`;
      if (share === 1) this.unschedule(count);
    };
    count(0);
    this.schedule(count);
  }
}
