import { Label } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** A button for one gift pack, after the lesson in the workshop and until the pack is bought. */
export abstract class GiftOffer extends Component {
  protected abstract readonly giftId: number;
  protected abstract readonly button: string;

  protected override onAwake(): void {
    const { event } = vq;
    event.add(event.events.CHANGE_GIFT_STATE, this, this.show);
    event.add(event.events.GET_WS_DATA_SUCCESS, this, this.show);
    this.onClick(this.node.get(this.button), () => vq.ui.open(vq.ui.views.giftView, this.giftId));
  }

  protected override onStart(): void {
    this.show();
  }

  private show(): void {
    const { giftMgr, guideManager } = GameManager;
    const button = this.node.get(this.button);
    const pack = giftMgr.getGiftConf(this.giftId);
    // For a pack that does not exist another one may answer.
    button.active =
      pack?.id === this.giftId &&
      !giftMgr.getGiftData(this.giftId).isBuy &&
      giftMgr.canShowGift(this.giftId) &&
      guideManager.isFinish("guideAssemble");
    if (pack?.iconDesc) button.get("Background/lbl_des").need(Label).string = pack.iconDesc;
  }
}
