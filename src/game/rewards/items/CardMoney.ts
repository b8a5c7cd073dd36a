import type { SceneNode } from "@/engine";
import { MoneyFlight } from "@/game/lobby/bars/MoneyFlight";
import { GameManager } from "@/game/services/GameManager";
import type { PROPTYPE } from "@/game/services/gameData";
import { moneyFields } from "./rewards";

/** One card with what lies on it. */
export interface Prize {
  card: SceneNode;
  type?: PROPTYPE;
  count: number;
}

/** Money that has been granted and still lies on cards; the bars wait for it. */
export class CardMoney {
  private flights: { money: MoneyFlight; card: SceneNode }[] = [];

  lay(prizes: Prize[]): void {
    for (const { card, type, count } of prizes)
      if (type !== undefined && type in moneyFields)
        this.flights.push({ money: new MoneyFlight(type, count), card });
  }

  fly(): void {
    if (this.flights.length) GameManager.AudioMgr.playCoins();
    for (const { money, card } of this.flights.splice(0)) money.start(card.worldPosition);
  }

  /** Counts at once what has not left. */
  end(): void {
    for (const { money } of this.flights.splice(0)) money.end();
  }
}
