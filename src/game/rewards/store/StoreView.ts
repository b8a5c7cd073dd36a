/*
 * Runs the store screen, where each tab maps to a page that names its list node, its pool, its
 * cell component and the source of its entries. A tap on a tab sets curIndex, updateList then
 * shows that page's list and fills it, and `arrive` animates the cells. Purchase events come back
 * to updateList, which redraws in place when the page hasn't changed. Where nothing can be bought
 * with money, the first tab shows a shared page of gold and shells instead.
 */
import {
  copyNode,
  Label,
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
  /**
   * Starts at 1 because onToggleCall adds 1 to the toggle's place among its siblings. The toggles
   * in the scene must keep this order.
   */
  GOLD = 1,
  SHELLS,
  GIFTS,
  LIMITED,
  SKINS,
}

interface Page {
  list: "storeList" | "freeList" | "giftList" | "limitList" | "skinList";
  pool: string;
  cell: string;
  /**
   * A function and not a list, so every update reads the offers as they stand, without the packs
   * sold meanwhile.
   */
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
    [Tab.GOLD]: currencyPage(1),
    [Tab.SHELLS]: currencyPage(2),
    [Tab.GIFTS]: { list: "giftList", pool: "shopGiftItem", cell: "ShopGiftItem", entries: giftPacks },
    [Tab.LIMITED]: {
      ...{ list: "limitList", pool: "limitShopShow", cell: "LimitShopShow" },
      // Reads the field when called, since onShow replaces the array on each visit.
      entries: () => this.curLimitShopData,
    },
    [Tab.SKINS]: {
      ...{ list: "skinList", pool: "skinShopShow", cell: "SkinShopShow" },
      entries: () => this.curSkinShopData,
    },
  };

  /** Where nothing can be bought with money, gold and shells share a page beside the seller. */
  private readonly sharedPage: Page = { ...currencyPage(1, 2), list: "freeList" };
  /**
   * The page whose cells were built last; null makes updateList build them anew.
   */
  private shown: Page | null = null;

  protected override onInit(): void {
    const { view } = this;
    this.toggles = view.get("ToggleContainer");
    this.seller = view.get("seller");
    this.onClick(view.get("btn_close"), () => this.CloseView());
    this.onClick(view.get("btn_orderForm"), () => vq.ui.openUI(vq.ui.views.orderForm));
    for (const toggle of this.toggles.children) this.onClick(toggle, this.onToggleCall);
    // The cards dispatch this from their own nodes, and it is caught here for all of them.
    view.on(GOODS_BOUGHT, this.carryHome, this);
    const { event, adMgr } = vq;
    const { events } = event;
    for (const name of [
      events.STORE_BUY_SUCCESS,
      events.STORE_VIDEO_SUCCESS,
      events.STORE_SHELL_SUCCESS,
      events.CHANGE_SIGN_STATE,
    ])
      event.add(name, this, this.updateList);
    event.add(events.UPDATE_VIEW, this, (top: string) => {
      if (top === this.name) adMgr.hideOtherGameClub();
    });
    event.add(events.OPENLIMITSHOP, this, () => this.choose("toggle_limitShop"));
    // Without purchases for money the shells are on the shared page, which opens under the gold
    // toggle.
    event.add(events.OPENSHELLSHOP, this, () =>
      this.choose(GameManager.shopManager.canBuy ? "toggle_shellShop" : "toggle_goldShop"),
    );
  }

  protected override onShow(): void {
    this.curIndex = Tab.GOLD;
    this.isOpenShell = false;
    this.curLimitShopData = GameManager.shopManager.getCurLimitShop();
    this.curSkinShopData = GameManager.shopManager.getCurSkinShop();
    this.showTabs();
    // Has to come before updateList. Otherwise a visit that starts on the page last shown would
    // only redraw the old cells.
    this.shown = null;
    this.toggles.get("toggle_goldShop").need(Toggle).isChecked = true;
    this.view.get("btn_orderForm").active = false;
    this.updateList();
    this.arrive();
    vq.adMgr.dotSendEvent("showView_", { coinRechargeShop: "1" });
  }

  private showTabs(): void {
    const { canBuy } = GameManager.shopManager;
    const { toggles } = this;
    // Set on each visit, because `choose` may have switched on a toggle that is hidden here.
    for (const name of ["toggle_shellShop", "toggle_giftShop"]) toggles.get(name).active = canBuy;
    toggles.get("toggle_goldShop/txt").need(Label).string = canBuy ? "金币" : "财宝";
  }

  /** Opens a tab for somebody who has sent the player here. */
  private choose(name: string): void {
    const toggle = this.toggles.get(name);
    toggle.active = true;
    toggle.need(Toggle).isChecked = true;
    this.onToggleCall(toggle.need(Toggle));
  }

  private onToggleCall(toggle: Toggle): void {
    // The first toggle has index 0 and gives Tab.GOLD.
    this.curIndex = toggle.node.siblingIndex + 1;
    this.updateList();
    this.arrive();
    // The shell page is reported once in a visit; onShow clears the mark.
    if (this.curIndex !== Tab.SHELLS || this.isOpenShell) return;
    this.isOpenShell = true;
    vq.adMgr.dotSendEvent("showView_", { shellRechargeShop: "1" });
  }

  private get page(): Page {
    const isShared = this.curIndex === Tab.GOLD && !GameManager.shopManager.canBuy;
    return isShared ? this.sharedPage : this.pages[this.curIndex];
  }

  updateList(): void {
    const { page, seller, view } = this;
    const { list, pool, cell, entries } = page;
    // Gold and shells name the same list node, so it is set twice here, with the same result both
    // times.
    for (const { list: name } of [this.sharedPage, ...Object.values(this.pages)])
      view.get(name).active = name === list;
    // The seller stands beside the shared page and, as the tabs are numbered, beside the limited
    // offers and the skins.
    seller.active = page === this.sharedPage || this.curIndex >= Tab.LIMITED;
    seller.get("bubble/txt").need(Label).string =
      page === this.sharedPage ? "每天都有免费的！" : "买了永久有效！";
    // The dot on the first toggle must also speak for free shells when they share its page.
    const goldTypes = GameManager.shopManager.canBuy ? [1] : [1, 2];
    this.toggles.get("toggle_goldShop/redPoint").active = hasFreeRow(...goldTypes);
    this.toggles.get("toggle_shellShop/redPoint").active = hasFreeRow(2);
    const cells = view.get(list).need(ScrollSort);
    const nodes = GameManager.resManager.uiPool.getPool(pool)!;
    // After a purchase the player finds the list where he left it.
    if (page === this.shown) cells.redraw(entries());
    else cells.initCreate(nodes, entries(), cell);
    // Set only after the comparison above. It holds the page and not the list name, so a change
    // from gold to shells builds new cells although both use "storeList".
    this.shown = page;
  }

  /** The cells pop up one after the other. */
  private arrive(): void {
    // Must follow updateList, which fills the content. Each cell waits 0.04 seconds longer than
    // the one before: the fifth starts after 0.16 and is done after 0.36.
    const { content } = this.view.get(this.page.list).need(ScrollSort);
    for (const [i, cell] of content.children.entries()) {
      // A quick change of tabs may find a reused cell still in its last tween.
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
    // A copy flies, so the card keeps its own icon and can be redrawn meanwhile.
    const flying = copyNode(bought);
    view.addChild(flying);
    flying.need(Sprite).picture = bought.need(Sprite).picture;
    // The icon and the target hang under different parents, so both places are turned into the
    // view's coordinates before they are used together.
    const from = view.toLocal(bought.worldPosition);
    const to = view.toLocal(view.get("shellNode").worldPosition);
    flying.setPosition(from.x, from.y);
    // Rises by 70 for 0.2 seconds, then shrinks towards the shell counter for 0.45, after which
    // the copy is destroyed.
    tween(flying)
      .to(0.2, { y: from.y + 70, scale: 1.2 }, "sineOut")
      .to(0.45, { ...to, scale: 0.3, opacity: 120 }, "sineIn")
      .call(() => flying.destroy())
      .start();
    const tutor = seller.get("tutor");
    // The hop uses the fixed height from the layout and not the present one. A purchase in the
    // middle of a hop would otherwise start from a raised place, and the seller would climb a
    // little each time.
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
function hasFreeRow(...types: number[]): boolean {
  const { storeMgr } = GameManager;
  const rows = storeMgr.getOffers(...types).filter((row) => row.buyType === VIDEO);
  // As `price` is the daily limit of a video row, a row with a price of 3 counts as free after two
  // videos and no longer after three.
  return rows.some((row) => storeMgr.videoBuyTimes(row.type, row.id) < row.price);
}

function currencyPage(...types: number[]): Page {
  // Asked again on each call, so rows for money drop out or return with canBuy.
  const entries = () => GameManager.storeMgr.getOffers(...types);
  return { list: "storeList", pool: "storeItem", cell: "StoreItem", entries };
}

const giftPacks = () => {
  const { giftMgr } = GameManager;
  // Leaves out packs not meant for the shop and those that giftMgr reports as bought.
  return [...giftMgr.giftConf.values()].filter((pack) => pack.showShop && !giftMgr.isBuyLimitGift(pack.id));
};
