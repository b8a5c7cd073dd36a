/*
 * Fills and steers one panel that shows either the weapon shop or the bag in the same set of
 * cells. The state lives in shopManager: curPage names the page, shopPage the sheet of it, and a
 * RefreshShopPage event rebuilds the cells from both. Choosing a page sets curPage and then hides
 * the banner, which also lays the buttons out; building the cells is a separate step. The cells
 * draw themselves through ShopItem, and buyRefresh handles paying for a new grid.
 */
import { engine, Label, type Point, register, type SceneNode, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { stageTag } from "@/game/services/stageTag";
import { NativeBanner } from "@/platform/nativeAds/NativeBanner";
import { Component } from "@/vq/scripts/Component";
import { Native_Index } from "@/vq/scripts/nativeAds";
import type { NativeAdItem } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";
import { type ButtonPlaces, bagButtons, firstButtons, usualButtons, weaponButtons } from "./buttonPlaces";
import { buyRefresh, RefreshPay, refreshPrice } from "./refreshPrice";
import { ShopItem } from "./ShopItem";

/** What the panel re-places of a screen's advertisements. */
const SHOP_ADS = 4;

/** The weapon shop and the bag beside the octopus, and the way into the battle. */
export class Shop extends Component {
  static {
    register(Shop, "Shop");
  }
  /**
   * Grows to the largest number of cells shown so far; surplus ones are switched off and used
   * again later.
   */
  private items: ShopItem[] = [];
  private content!: SceneNode;
  private btn_refreshShop!: SceneNode;
  private btn_native!: SceneNode;
  private btn_fight!: SceneNode;
  private pageBtn!: SceneNode;
  private toggle_weapon!: Toggle;
  private toggle_bag!: Toggle;

  protected override onAwake(): void {
    // The names looked up here are given in panel.ts, so a node renamed there must be renamed here
    // too.
    const { node } = this;
    this.content = node.get("shopContent");
    this.btn_refreshShop = node.get("btn_refreshShop");
    this.btn_native = node.get("btn_native");
    this.btn_fight = node.get("btn_fight");
    this.pageBtn = node.get("pageBtn");
    this.toggle_weapon = node.get("toggle_Tag/toggle_weapon").need(Toggle);
    this.toggle_bag = node.get("toggle_Tag/toggle_bag").need(Toggle);
    this.onClick(this.toggle_weapon.node, this.showWeapons);
    this.onClick(this.toggle_bag.node, this.showBag);
    this.onClick(this.btn_refreshShop, buyRefresh);
    this.onClick(this.btn_fight, this.fight, this, false);
    this.onClick(this.pageBtn.get("btn_previous"), () => this.turnPage(-1));
    this.onClick(this.pageBtn.get("btn_next"), () => this.turnPage(1));
    const { event } = vq;
    // turnPage ends here as well: it changes shopPage and raises this event instead of building
    // the cells itself.
    event.add(event.events.RefreshShopPage, this, () => {
      vq.ui.tryUpdateExports(SHOP_ADS);
      this.buildCells();
    });
    event.add(event.events.closeGameAd, this, () => this.showNative(null));
    event.add(event.events.ShowNativeAd, this, this.onNativeAd);
    event.add(event.events.REFRESH_BAG_DATA, this, this.showBagPoint);
    event.add(event.events.SELECT_SHOP_PAGE, this, this.selectPage);
    // A screen that has closed may have put something into the bag.
    event.add(event.events.UPDATE_VIEW, this, () => {
      this.showBagPoint();
      if (GameManager.shopManager.curPage === ShopPage.Bag) event.trigger(event.events.RefreshShopPage);
    });
    // The save may be that of another device.
    event.add(event.events.UPLOAD_DATA_FINIFH, this, () => {
      this.showBagPoint();
      // Comes before buildCells, which reads its pages from the same shopManager.
      GameManager.shopManager.initShop();
      this.buildCells();
    });
  }

  protected override onStart(): void {
    this.init();
  }

  init(): void {
    this.selectPage(ShopPage.Weapon);
    this.showBagPoint();
    GameManager.shopManager.initShop();
  }

  selectPage(page: ShopPage): void {
    if (page === ShopPage.Weapon) {
      // showWeapons hangs on clicks of the toggle's node, so a choice made in code marks the
      // toggle and then calls it directly.
      this.toggle_weapon.isChecked = true;
      this.showWeapons();
    } else if (page === ShopPage.Bag) {
      this.toggle_bag.isChecked = true;
      this.showBag();
    }
  }

  private get isTaught(): boolean {
    return GameManager.guideManager.isFinish("guideStartGame");
  }

  private showWeapons(): void {
    vq.adMgr.dotSendEvent("showView_", { weaponView: "1" });
    vq.adMgr.vorrelTrack("showRefreshShop");
    this.btn_refreshShop.active = this.isTaught;
    // Must be set before showNative, whose layOut reads curPage to choose the button places.
    GameManager.shopManager.curPage = ShopPage.Weapon;
    this.showNative(null);
  }

  private showBag(): void {
    const { shopManager } = GameManager;
    vq.adMgr.dotSendEvent("showView_", { bagView: "1" });
    vq.adMgr.vorrelTrack("showAddBagGrid");
    vq.adMgr.trackApp("EnterBag", { levelId: stageTag("") });
    this.btn_refreshShop.active = false;
    // The bag opens on its first sheet, as shopPage counts from 0. showWeapons doesn't reset it,
    // so buildCells has to cope with a number left over from the bag.
    shopManager.shopPage = 0;
    shopManager.curPage = ShopPage.Bag;
    this.showNative(null);
  }

  private showBagPoint(): void {
    // One entry is enough for the dot; isFull says nothing about the bag's limit.
    const isFull = GameManager.userManager.UserData.bagData.length > 0;
    this.toggle_bag.node.get("bagRedPoint").active = isFull;
  }

  // Cells

  private buildCells(): void {
    // Example: shopPage is still 2 from the bag, and the last sheet of the weapon page is 0. If
    // the list comes back empty, min(2, 0) sets shopPage to 0, and the list is read again below.
    const { shopManager } = GameManager;
    // The last item of a page may have been used up, or the other page had more.
    if (!shopManager.getCurPageInfo().length)
      shopManager.shopPage = Math.min(shopManager.shopPage, shopManager.curShopPageCount);
    const cells = shopManager.getCurPageInfo().slice(0, shopManager.pageCount);
    while (this.items.length < cells.length) this.addItem();
    // Item i shows cell i. With four items and three cells the fourth is switched off and isn't
    // given new data.
    this.items.forEach((item, i) => {
      item.node.active = i < cells.length;
      if (cells[i]) item.init(cells[i]);
    });
    const isBag = shopManager.curPage === ShopPage.Bag;
    const isEmpty = isBag && !cells.length;
    this.node.get("empty").active = isEmpty;
    this.node.get("spare").active = !isEmpty;
    // Where a page has fewer cells, the last place belongs to none.
    for (const [i, well] of this.node.get("spare").children.entries())
      well.get("lock").active = !isBag && i < shopManager.pageCount;
    this.showPages();
    this.showRefreshPrice();
    const { isVivo, isOppo, isQQ, isWX } = vq.adMgr;
    // Off these four platforms the banner is hidden and the fixed places replace those from
    // layOut, including a swap it may have drawn. On the four, layOut's places stay.
    if (!isVivo && !isOppo && !isQQ && !isWX) {
      this.btn_native.active = false;
      this.place(usualButtons[shopManager.curPage]);
    }
    this.scheduleOnce(() => this.showMustGet(), 0);
  }

  /**
   * New nodes go to the end of the content, so an item's index here matches its sibling index
   * there. ShopItem relies on that index for the selection.
   */
  private addItem(): void {
    const node = GameManager.resManager.uiPool.getPool("shopItem")!.get();
    this.content.addChild(node);
    this.items.push(node.need(ShopItem));
  }

  private showPages(): void {
    // Both numbers count from 0, and curShopPageCount is the index of the last sheet: shopPage 0
    // with curShopPageCount 2 reads "1/3". The weapon page shows the arrows only if its goods
    // outnumber the cells of one sheet.
    const { shopPage, curShopPageCount, curTypeCount, pageCount, curPage } = GameManager.shopManager;
    this.pageBtn.active = curPage === ShopPage.Bag || curTypeCount > pageCount;
    this.pageBtn
      .get("lbl_page")
      .need(Label).string = `${Math.min(shopPage, curShopPageCount) + 1}/${curShopPageCount + 1}`;
  }

  private turnPage(step: number): void {
    const { shopManager } = GameManager;
    // Sheets from 0 up to and including curShopPageCount are valid. A step beyond either end gives
    // a toast and leaves shopPage alone.
    const page = shopManager.shopPage + step;
    if (page < 0) vq.ui.UImodel.showToast("没有上一页了");
    else if (page > shopManager.curShopPageCount) vq.ui.UImodel.showToast("没有下一页了");
    else {
      shopManager.shopPage = page;
      vq.event.trigger(vq.event.events.RefreshShopPage);
    }
  }

  /** The cell under a point of the scene: its index on the shown page, or -1. */
  indexAt(point: Point): number {
    // Searches from the end, so that the later cell wins if two overlap. Switched-off cells are
    // passed over, as they keep their place in the list.
    return this.items.findLastIndex(({ node }) => node.activeInHierarchy && node.holds(node.toLocal(point)));
  }

  nodeAt(index: number): SceneNode {
    // Takes an index of an existing item; the -1 that indexAt gives for a miss must be sorted out
    // before.
    return this.items[index].node;
  }

  // Buttons

  private showRefreshPrice(): void {
    const { type, count } = refreshPrice();
    const isMoney = type === RefreshPay.Gold || type === RefreshPay.Shells;
    const price = this.btn_refreshShop.get("payType");
    const tip = this.btn_refreshShop.get("tip");
    price.active = isMoney;
    tip.scale = isMoney ? 0.9 : 1;
    tip.get("buyType").active = !isMoney;
    // For a video or a share the old icon and number may stay, since their parent payType is
    // hidden.
    if (!isMoney) return;
    const sign = type === RefreshPay.Gold ? "img_gold" : "icon_shell";
    this.LoadImage(price.get("icon_type"), `texture/assembleUI/${sign}`);
    price.get("lbl_payMoney").need(Label).string = String(count);
  }

  private showMustGet(): void {
    const { shopManager } = GameManager;
    // With no such tentacle the lookup falls back to id 0; if that finds no row, the picture is
    // left as it was.
    const row = shopManager.clawConf.get(shopManager.getReExpensiveClaw()?.propId ?? 0);
    if (row) this.LoadImage(this.btn_refreshShop.get("mustGetClaw/img"), `texture/shopProp/award_${row.res}`);
  }

  private onNativeAd(kind: number): void {
    if (kind !== Native_Index.Native_Shop || !GameManager.guideManager.isFinish("guideAssemble")) return;
    const ads = vq.common.nativeAdData.adData.filter((ad) => ad !== null);
    // Three advertisements and a draw of 0.7 give floor(2.1) = 2, the last one. An empty list
    // yields undefined, which becomes null and hides the banner.
    this.showNative(ads[Math.floor(engine.random() * ads.length)] ?? null);
  }

  private showNative(ad: NativeAdItem | null): void {
    this.btn_native.active = Boolean(ad);
    if (ad) {
      this.btn_native.need(NativeBanner).setData("", ad, true);
      vq.adMgr.vorrelTrack("showShopNative");
    }
    // Runs with and without an advertisement, as hiding the banner must place the buttons too.
    this.layOut();
  }

  private layOut(): void {
    const { assembleBtnDir } = vq.common.DynamicData;
    const { isQQ, isWX } = vq.adMgr;
    if (GameManager.shopManager.curPage === ShopPage.Bag) {
      this.place(bagButtons(isQQ || isWX));
    } else if (this.isTaught) {
      this.place(weaponButtons(assembleBtnDir, engine.random() < 0.5));
    } else {
      // Overrides what showNative has just switched on: firstButtons has no place for a banner.
      this.btn_native.active = false;
      this.place(firstButtons);
    }
  }

  private place({ fight, native, refresh }: ButtonPlaces): void {
    this.btn_fight.setPosition(fight.x, fight.y);
    // A place left out means that the button stays where it is, not that it is hidden.
    if (native) this.btn_native.setPosition(native.x, native.y);
    if (refresh) this.btn_refreshShop.setPosition(refresh.x, refresh.y);
  }

  private fight(): void {
    const { views } = vq.ui;
    const maps: Partial<Record<SelectGameMode, string>> = {
      [SelectGameMode.STAGEMODE]: views.selectLevel,
      [SelectGameMode.COOPERATION]: views.mulSelectLevel,
    };
    const map = maps[GameManager.customManager.curSelectMode];
    // A mode without a map leaves before the click sound and before the music stops.
    if (!map) return;
    GameManager.AudioMgr.addClickEffect();
    GameManager.AudioMgr.stopBGM();
    // The assemble screen is hidden from openUI's callback, not right after the call.
    vq.ui.openUI(map, () => vq.ui.hideUI(views.assemble));
  }
}
