/*
 * Shows two offers side by side: onShow hands each card its pack id, and a card reports a tap
 * through CLICK_BUY with the id to pay for. The keys of `offers` double as the card names in the
 * layout, so the two must change together.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { buyPack, giftCounter, NO_ADS } from "../gifts/buyPack";
import { CLICK_BUY, RemoveAdGift } from "./RemoveAdGift";

const IN_FRONT = 11;
const offers = { normalAd: 2001, upgradeAd: 2002 };

/** Sells the end of all advertisements, alone or with shells. */
export class RemoveAdView extends UIView {
  static {
    register(RemoveAdView, "RemoveAdView");
  }

  protected override onInit(): void {
    const frame = this.view.get("bgFrame");
    this.onClick(frame.get("btn_close"), () => this.CloseView());
    for (const card of frame.get("adList").children) card.on(CLICK_BUY, this.buy, this);
  }

  protected override onShow(): void {
    this.node.zIndex = IN_FRONT;
    for (const [name, id] of Object.entries(offers))
      this.view.get(`bgFrame/adList/${name}`).need(RemoveAdGift).init(id);
  }

  private buy(id: number): void {
    const pack = GameManager.giftMgr.giftConf.get(id);
    // An id without a pack, or a pack of another type, ends here before any payment starts.
    if (pack?.type !== NO_ADS) return;
    buyPack(pack, giftCounter, () => {
      vq.ui.UImodel.showToast("购买成功");
      this.CloseView();
    });
  }
}
