import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { giftCounter } from "../gifts/buyPack";
import { grantRewardList } from "../items/grantRewardList";
import { CLICK_BUY, RemoveAdGift } from "./RemoveAdGift";

const IN_FRONT = 11;
/** The type of packs that end the advertisements. */
const NO_ADS = 6;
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
    if (pack?.type !== NO_ADS) return;
    vq.adMgr.dotSendEvent(`click_gift${id}`);
    const { price, name } = pack;
    const failed = (message?: string) => message && vq.ui.UImodel.showToast(message);
    GameManager.shopManager.pay({ id, price, name }, () => this.buyCall(pack), failed);
  }

  private buyCall({ id, rewards = [] }: GiftRow): void {
    const { userManager, giftMgr } = GameManager;
    const { ui, adMgr } = vq;
    adMgr.dotSendEvent(`get_gift${id}`);
    userManager.fixBuyRemoveAd(true);
    const granted = grantRewardList(rewards, giftCounter);
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    giftMgr.buyGift(id);
    if (granted.length) ui.openUI(ui.views.rewardView, null, null, granted, true, false);
    ui.UImodel.showToast("购买成功");
    if (this.isValid) this.CloseView();
  }
}
