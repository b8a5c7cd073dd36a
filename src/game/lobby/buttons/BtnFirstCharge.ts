/*
 * Works out from the shop, the store and the user data whether the button shows, at the start and
 * after a purchase or a received reward.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** Offers the free life that goes with a first purchase, until it is taken; only where something can be bought. */
export class BtnFirstCharge extends Component {
  static {
    register(BtnFirstCharge, "BtnFirstCharge");
  }

  protected override onAwake(): void {
    const { event } = vq;
    event.add(event.events.receiveLifeReward, this, this.show);
    event.add(event.events.ChargeSuccess, this, this.show);
    this.onClick(this.node, () => vq.ui.openUI(vq.ui.views.receiveLifeReward));
  }

  protected override onStart(): void {
    this.show();
  }

  private show(): void {
    const { shopManager, storeMgr, userManager } = GameManager;
    const hasBought = storeMgr.isBuy();
    this.node.get("redPoint").active = hasBought;
    // A purchase keeps the button even where canBuy is false, so that the reward can still be
    // fetched; isReceiveFreeLife then hides it for good.
    this.node.active =
      wsconf().showDontClean && (shopManager.canBuy || hasBought) && !userManager.UserData.isReceiveFreeLife;
  }
}
