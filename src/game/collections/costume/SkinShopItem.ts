import { Label, register } from "@/engine";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { SkinStoreRow } from "@/game/services/rows/shopRows";
import { stageTag } from "@/game/services/stageTag";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { skinRecord } from "./skinRecords";

type Item = SkinStoreRow["shopData"][number];

enum PayBy {
  SHELLS = 1,
  GOLD = 2,
  VIDEO = 3,
}

const KINDS: Partial<Record<number, string>> = {
  [PROPTYPE.HEAD_SKIN]: "headSkin_",
  [PROPTYPE.CLAW_SKIN]: "clawSkin_",
};

/** A skin in the store. */
export class SkinShopItem extends Component {
  static {
    register(SkinShopItem, "SkinShopItem");
  }
  private item!: Item;

  protected override onAwake(): void {
    this.onClick(this.node.get("buyBtn"), this.buy);
  }

  get isBuy(): boolean {
    return GameManager.propManager.getMCStatus(this.item.id) > 0 && skinRecord(this.item.id).isOwn;
  }

  init(item: Item): void {
    this.item = item;
    const { propManager } = GameManager;
    const { node, isBuy } = this;
    node.get("lbl_propName").need(Label).string = item.name;
    this.LoadImage(node.get("img_icon"), propManager.propImgPath(item.id));
    const price = node.get("buyBtn/Background/priceShow");
    price.active = !isBuy;
    node.get("buyBtn/Background/isSoldOut").active = isBuy;
    this.LoadImage(price.get("img_type"), propManager.getPropTypeImg(item.buyType));
    price.get("lbl_price").active = item.buyType !== PayBy.VIDEO;
    price.get("lbl_price").need(Label).string = String(item.price);
  }

  private buy(): void {
    const { id, buyType, price } = this.item;
    if (this.isBuy) {
      vq.ui.UImodel.showToast("已拥有");
      return;
    }
    const { userManager, propManager, customManager, ErrMgr } = GameManager;
    const { coin, shell } = userManager.UserData;
    vq.adMgr.trackApp("skinShop", { click: `${id}_${customManager.curLevelId}_` });
    const tag = stageTag(`storeBuy_${KINDS[propManager.getPropCfgById(id)?.type ?? 0] ?? ""}${id}`);
    if (buyType === PayBy.VIDEO) {
      vq.adMgr.playRewardVideo("skinShop", videoSuffix(), () => this.grant(id));
    } else if (buyType === PayBy.GOLD) {
      if (coin < price) ErrMgr.noGoldTip();
      else this.pay(id, () => userManager.fixGold(-price, "other", tag));
    } else if (shell < price) ErrMgr.noShellTip("buySkin");
    else this.pay(id, () => userManager.fixShell(-price, "other", tag));
  }

  private pay(id: number, take: () => void): void {
    vq.ui.UImodel.showToast("购买成功");
    take();
    this.grant(id);
  }

  /** The card may show another skin when a video ends. */
  private grant(id: number): void {
    GameManager.skinManager.setSkin(id, 0, 0, true);
    if (this.isValid) this.init(this.item);
  }
}
