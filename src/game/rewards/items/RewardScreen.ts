import { engine, type SceneNode } from "@/engine";
import { MoneyFlight } from "@/game/lobby/bars/MoneyFlight";
import { GameManager } from "@/game/services/GameManager";
import type { PROPTYPE } from "@/game/services/gameData";
import { cheer, popIn } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { moneyFields } from "./rewards";

/** One card with what lies on it. */
export interface Prize {
  card: SceneNode;
  type?: PROPTYPE;
  count: number;
}

/** A single prize is the largest; a row of many shrinks until it fits. */
const LARGEST = 1.4;
/** What a card takes with the gap beside it. */
const PITCH = 232;

/** Celebrates what has been granted. When it leaves, the money flies to the bars that count it. */
export class RewardScreen<Name extends string> extends UIView<Name> {
  private flights: { money: MoneyFlight; card: SceneNode }[] = [];

  /** Brings in the cards, which lie in `row`, and holds their money back from the bars. */
  protected celebrate(row: SceneNode, prizes: Prize[], largest = LARGEST): void {
    this.landAll();
    const room = Math.min(1180, engine.screen.width - 60);
    row.scale = Math.min(prizes.length === 1 ? largest : 1, room / (PITCH * prizes.length));
    for (const [i, { card, type, count }] of prizes.entries()) {
      popIn(card, 0.1 + 0.06 * i);
      if (type !== undefined && type in moneyFields)
        this.flights.push({ money: new MoneyFlight(type, count), card });
    }
    this.scheduleOnce(() => cheer(this.view.get("bgFrame/stars")), 0.25);
    GameManager.AudioMgr.playCoins();
  }

  /** Once, however many fingers ask for it. What follows may open this screen again. */
  protected payOut(then?: () => void): void {
    if (this.isLeaving) return;
    this.CloseView();
    if (this.flights.length) GameManager.AudioMgr.playCoins();
    for (const { money, card } of this.flights.splice(0)) money.start(card.worldPosition);
    then?.();
    vq.event.trigger(vq.event.events.CLOSE_GETREWARD);
  }

  /** It may be closed from outside. */
  protected override onClose(): void {
    this.landAll();
  }

  private landAll(): void {
    for (const { money } of this.flights.splice(0)) money.end();
  }
}
