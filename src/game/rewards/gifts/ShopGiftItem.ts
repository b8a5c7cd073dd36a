import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";
import { RewardItem } from "../items/RewardItem";

/** Packs whose items are put on elsewhere. */
const WITHOUT_EQUIP = [106, 107];

/** A gift pack on the store's page. */
export class ShopGiftItem extends Component {
  static {
    register(ShopGiftItem, "ShopGiftItem");
  }
  private pack!: GiftRow;
  /** A payment is on its way. */
  private isPaying = false;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_buy"), this.buy);
  }

  init(pack: GiftRow): void {
    if (this.pack !== pack) this.isPaying = false;
    this.pack = pack;
    const { node } = this;
    const { giftMgr, resManager } = GameManager;
    const isSoldOut = giftMgr.isBuyLimitGift(pack.id);
    const text = (key: string, value: string | number) =>
      format(LanguageManager.instance.getText(key), value);
    node.get("soldOut").active = isSoldOut;
    node.get("btn_buy").active = !isSoldOut;
    node.get("btn_buy/txt").need(Label).string = text("%s元", pack.price);
    node.get("lbl_name").need(Label).string = pack.name;
    fillList(
      node.get("rewards/view/content"),
      resManager.uiPool.getPool("shopGiftReward")!,
      pack.rewards ?? [],
      (cell, entry) => cell.need(RewardItem).init(entry),
    );
    const left = pack.count === -1 ? "∞" : giftMgr.buygiftCount(pack.id);
    node.get("lbl_left").need(Label).string = text("剩下次数：%s", left);
  }

  private buy(): void {
    const { pack } = this;
    if (this.isPaying) return;
    vq.adMgr.dotSendEvent(`click_shopgift${pack.id}`);
    this.isPaying = vq.adMgr.isGOOGLE;
    const done = () => {
      this.isPaying = false;
      this.deliver(pack);
    };
    const failed = (message?: string) => {
      this.isPaying = false;
      if (message) vq.ui.UImodel.showToast(message);
    };
    GameManager.shopManager.pay({ price: pack.price, name: pack.name, id: pack.id }, done, failed);
  }

  private deliver(pack: GiftRow): void {
    const { skinManager, petManager, giftMgr } = GameManager;
    vq.adMgr.dotSendEvent(`get_shopgift${pack.id}`);
    const deliveries: Record<number, () => void> = {
      1: () => {
        const shown = grantRewardList(pack.rewards ?? [], { reason: "shopGift" });
        const { ui } = vq;
        ui.openUI(ui.views.rewardView, null, null, shown, true, WITHOUT_EQUIP.includes(pack.id));
      },
      2: () => skinManager.unlockAllSlot(pack.rewards?.[0]?.count ?? 0),
      3: () => petManager.receiveAllPet(),
      4: () => skinManager.receiveAllHeadSkin(),
      5: () => skinManager.receiveAllClawSkin(),
    };
    deliveries[pack.type]?.();
    giftMgr.buyGift(pack.id);
    // The cell may show another pack by now.
    if (this.isValid) this.init(this.pack);
  }
}
