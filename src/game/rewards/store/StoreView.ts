import {
  copyNode,
  type NodeEvent,
  register,
  type SceneNode,
  Skeleton,
  Sprite,
  Toggle,
  tween,
} from "@/engine";
import type { ListedOffer, SkinOffer } from "@/game/collections/managers/ShopManager";
import { GameManager } from "@/game/services/GameManager";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { VIDEO } from "./buyTypes";
import { GOODS_BOUGHT } from "./ShelfItem";
import { sellerPlace } from "./sellerPlace";

/** The tabs in their order. */
enum Tab {
  GOLD = 1,
  SHELLS,
  GIFTS,
  LIMITED,
  SKINS,
}

interface Page {
  list: "storeList" | "giftList" | "limitList" | "skinList";
  pool: string;
  cell: string;
  entries: () => unknown[];
}

/** Gold, shells, gift packs, limited offers and skins. */
export class StoreView extends UIView {
  static {
    register(StoreView, "StoreView");
  }
  curIndex = Tab.GOLD;
  isOpenShell = false;
  /** Drawn once for each visit. */
  curLimitShopData: ListedOffer[][] = [];
  curSkinShopData: SkinOffer[][] = [];
  private toggles!: SceneNode;
  private seller!: SceneNode;

  private readonly pages: Record<Tab, Page> = {
    [Tab.GOLD]: this.currencyPage(1),
    [Tab.SHELLS]: this.currencyPage(2),
    [Tab.GIFTS]: { list: "giftList", pool: "shopGiftItem", cell: "ShopGiftItem", entries: giftPacks },
    [Tab.LIMITED]: {
      ...{ list: "limitList", pool: "limitShopShow", cell: "LimitShopShow" },
      entries: () => this.curLimitShopData,
    },
    [Tab.SKINS]: {
      ...{ list: "skinList", pool: "skinShopShow", cell: "SkinShopShow" },
      entries: () => this.curSkinShopData,
    },
  };

  private currencyPage(type: number): Page {
    const entries = () => GameManager.storeMgr.getStoreConf(type);
    return { list: "storeList", pool: "storeItem", cell: "StoreItem", entries };
  }

  protected override onInit(): void {
    const { view } = this;
    this.toggles = view.get("ToggleContainer");
    this.seller = view.get("seller");
    this.onClick(view.get("btn_close"), () => this.CloseView());
    this.onClick(view.get("btn_orderForm"), () => vq.ui.openUI(vq.ui.views.orderForm));
    for (const toggle of this.toggles.children) this.onClick(toggle, this.onToggleCall);
    view.on(GOODS_BOUGHT, this.carryHome, this);
    const { event, adMgr } = vq;
    const { events } = event;
    for (const name of [events.STORE_BUY_SUCCESS, events.STORE_VIDEO_SUCCESS, events.STORE_SHELL_SUCCESS])
      event.add(name, this, this.updateList);
    event.add(events.UPDATE_VIEW, this, (top: string) => {
      if (top === this.name) adMgr.hideOtherGameClub();
    });
    event.add(events.OPENLIMITSHOP, this, () => this.choose("toggle_limitShop"));
    event.add(events.OPENSHELLSHOP, this, () => this.choose("toggle_shellShop"));
  }

  protected override onShow(): void {
    this.curIndex = Tab.GOLD;
    this.isOpenShell = false;
    this.curLimitShopData = GameManager.shopManager.getCurLimitShop();
    this.curSkinShopData = GameManager.shopManager.getCurSkinShop();
    this.toggles.get("toggle_goldShop").need(Toggle).isChecked = true;
    this.view.get("btn_orderForm").active = false;
    this.updateList();
    this.arrive();
    vq.adMgr.dotSendEvent("showView_", { coinRechargeShop: "1" });
  }

  /** Opens a tab for somebody who has sent the player here. */
  private choose(name: string): void {
    const toggle = this.toggles.get(name);
    toggle.active = true;
    toggle.need(Toggle).isChecked = true;
    this.onToggleCall(toggle.need(Toggle));
  }

  private onToggleCall(toggle: Toggle): void {
    this.curIndex = toggle.node.siblingIndex + 1;
    this.updateList();
    this.arrive();
    if (this.curIndex !== Tab.SHELLS || this.isOpenShell) return;
    this.isOpenShell = true;
    vq.adMgr.dotSendEvent("showView_", { shellRechargeShop: "1" });
  }

  private get page(): Page {
    return this.pages[this.curIndex];
  }

  updateList(): void {
    const { list, pool, cell, entries } = this.page;
    for (const { list: name } of Object.values(this.pages)) this.view.get(name).active = name === list;
    this.seller.active = this.curIndex >= Tab.LIMITED;
    for (const [type, name] of ["toggle_goldShop", "toggle_shellShop"].entries())
      this.toggles.get(`${name}/redPoint`).active = hasFreeRow(type + 1);
    const nodes = GameManager.resManager.uiPool.getPool(pool)!;
    this.view.get(list).need(ScrollSort).initCreate(nodes, entries(), cell);
  }

  /** The cells pop up one after the other. */
  private arrive(): void {
    const { content } = this.view.get(this.page.list).need(ScrollSort);
    for (const [i, cell] of content.children.entries()) {
      cell.stopActions();
      tween(cell)
        .set({ scale: 0.86, opacity: 0 })
        .delay(0.04 * i)
        .to(0.2, { scale: 1, opacity: 255 }, "backOut")
        .start();
    }
  }

  /** What was bought flies off to the player, and the seller is happy. */
  private carryHome({ target }: NodeEvent): void {
    const { view, seller } = this;
    const bought = target!.get("img_icon");
    const flying = copyNode(bought);
    view.addChild(flying);
    flying.need(Sprite).picture = bought.need(Sprite).picture;
    const from = view.toLocal(bought.worldPosition);
    const to = view.toLocal(view.get("shellNode").worldPosition);
    flying.setPosition(from.x, from.y);
    tween(flying)
      .to(0.2, { y: from.y + 70, scale: 1.2 }, "sineOut")
      .to(0.45, { ...to, scale: 0.3, opacity: 120 }, "sineIn")
      .call(() => flying.destroy())
      .start();
    const tutor = seller.get("tutor");
    const { y } = sellerPlace;
    tutor.need(Skeleton).setAnimation(0, "talk", false);
    tutor.need(Skeleton).addAnimation(0, "idle");
    tutor.stopActions();
    const hop = tween(tutor)
      .to(0.14, { y: y + 26 }, "sineOut")
      .to(0.14, { y }, "sineIn");
    tween(tutor).repeat(2, hop).start();
  }
}

/** Does a video still pay today? */
function hasFreeRow(type: number): boolean {
  const { storeMgr } = GameManager;
  const rows = storeMgr.getStoreConf(type).filter((row) => row.buyType === VIDEO);
  return rows.some((row) => storeMgr.videoBuyTimes(type, row.id) < row.price);
}

const giftPacks = () => {
  const { giftMgr } = GameManager;
  return [...(giftMgr.giftConf?.values() ?? [])].filter(
    (pack) => pack.showShop && !giftMgr.isBuyLimitGift(pack.id),
  );
};
