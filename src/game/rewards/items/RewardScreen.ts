import { engine, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { cheer, popIn } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { CardMoney, type Prize } from "./CardMoney";

/** A single prize is the largest; a row of many shrinks until it fits. */
const LARGEST = 1.4;
/** What a card takes with the gap beside it. */
const PITCH = 242;

/** Celebrates what has been granted. When it leaves, the money flies to the bars that count it. */
export class RewardScreen<Name extends string> extends UIView<Name> {
  private readonly money = new CardMoney();

  /** Brings in the cards, which lie in `row`. */
  protected celebrate(row: SceneNode, prizes: Prize[], largest = LARGEST): void {
    const room = Math.min(1240, engine.screen.width - 60);
    row.scale = Math.min(prizes.length === 1 ? largest : 1, room / (PITCH * prizes.length));
    for (const [i, { card }] of prizes.entries()) popIn(card, 0.1 + 0.06 * i);
    this.money.end();
    this.money.lay(prizes);
    this.scheduleOnce(() => cheer(this.view.get("bgFrame/stars")), 0.2);
    GameManager.AudioMgr.playCoins();
  }

  /** Once, however many fingers ask for it. What follows may open this screen again. */
  protected payOut(then?: () => void): void {
    if (this.isLeaving) return;
    this.CloseView();
    this.money.fly();
    then?.();
    vq.event.trigger(vq.event.events.CLOSE_GETREWARD);
  }

  /** It may be closed from outside. */
  protected override onClose(): void {
    this.money.end();
  }
}
