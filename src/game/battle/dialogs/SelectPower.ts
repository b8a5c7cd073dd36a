/*
 * Deals one drawn power to each card and closes on a choice or on the close button.
 */
import { register } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { type OfferData, PowerGame } from "./PowerGame";
import { drawPowers } from "./powers";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    selectPower: [OfferData?];
  }
}

/** A house has fallen: the player may take one of three powers. */
export class SelectPower extends UIView<"selectPower"> {
  static {
    register(SelectPower, "SelectPower");
  }
  private cards: PowerGame[] = [];

  protected override onInit(): void {
    this.cards = this.view.getComponentsInChildren(PowerGame);
    // PowerGame sends this once the chosen power has been applied.
    vq.event.add(vq.event.events.SelectPower, this, this.close);
    this.onClick(this.view.get("btn_close"), this.close);
  }

  protected override onShow(): void {
    // The -1 values match neither the generous stage nor a first house, so no card is free.
    const data: OfferData = this._data[0] ?? { levelId: -1, brokenCount: -1 };
    vq.adMgr.dotSendEvent("show_", { SelectPower: "1" });
    const powers = drawPowers(this.cards.length);
    for (const [i, card] of this.cards.entries()) card.show(powers[i], data);
  }

  private close(): void {
    // Both ways of closing pass through here, so the battle resumes even when no power was taken.
    vq.event.trigger(vq.event.events.Game_Resume);
    this.CloseView();
  }
}
