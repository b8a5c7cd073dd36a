import { engine } from "@/engine";
import { Payments } from "@/game/rewards/store/Payments";
import type { Table } from "@/game/services/DataManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE, SelectGameMode } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import type { LimitShopRow, SkinStoreRow, WeaponShopRow } from "@/game/services/rows/shopRows";
import { PLATFORMS_TYPE } from "@/platform/platformTypes";
import { vq } from "@/vq/scripts/vq";
import { fightScore } from "./fightScore";
import { weightedPick } from "./weightedPick";

export enum ShopPage {
  Weapon = 1,
  Armor = 2,
  Pet = 3,
  Bag = 4,
}

type ChapterStock = WeaponShopRow["shopData"][number];
type StageStock = ChapterStock["data"][number];
export type StockEntry = StageStock["shopList"][number];
export type LimitOffer = LimitShopRow["shopData"][number];
/** An offer in the store's current listing, which sells each one once. */
export type ListedOffer = LimitOffer & { isBought: boolean };
export type SkinOffer = SkinStoreRow["shopData"][number];

const SMALL_PAGES = [
  PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO,
  PLATFORMS_TYPE.PLATFORMS_TYPE_VIVO,
  PLATFORMS_TYPE.PLATFORMS_TYPE_HW,
  PLATFORMS_TYPE.PLATFORMS_TYPE_GOOGLE,
];
/** The tentacle that the assembly lesson is about. */
const LESSON_CLAW = 1005;
const OFFERS = 9;
const OFFERS_A_PAGE = 3;
const SCORE_GAP = 10000;

const inPages = <T>(list: T[], size: number): T[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, page) =>
    list.slice(page * size, (page + 1) * size),
  );

/** The weapon shop with its stock for each stage, the limited offers, and payments. */
export class ShopManager extends Payments {
  /** Which page of cells is shown, from 0. */
  shopPage = 0;
  clothesSelectPage = 0;
  private page = ShopPage.Weapon;

  constructor() {
    super();
    vq.event.add(vq.event.events.Game_InGame, this, this.resetShopData);
    vq.event.add(vq.event.events.UPDATE_RANK, this, this.sendScore);
  }

  protected get stageId(): number {
    return GameManager.customManager.curLevelId;
  }

  get curPage(): ShopPage {
    return this.page;
  }

  set curPage(page: ShopPage) {
    this.page = page;
    vq.event.trigger(vq.event.events.RefreshShopPage);
  }

  /** Cells on one page. */
  get pageCount(): number {
    return SMALL_PAGES.includes(vq.adMgr.platformType) ? 3 : 4;
  }

  get shopConfData(): Table<"shopConf"> {
    return GameManager.dataManager.getConf("shopConf");
  }

  get clawConf(): Table<"claws"> {
    return GameManager.dataManager.getConf("claws");
  }

  get limitShopConf(): Table<"limitShop"> {
    return GameManager.dataManager.getConf("limitShop");
  }

  get skinStoreConf(): Table<"skinStore"> {
    return GameManager.dataManager.getConf("skinStore");
  }

  get modelShopConf(): Table<"modelClothesShop"> {
    return GameManager.dataManager.getConf("modelClothesShop");
  }

  get weaponData(): ChapterStock[] {
    return this.shopConfData?.get(1)?.shopData ?? [];
  }

  // The stock of the stage

  get curMapShopData(): ChapterStock | undefined {
    const [chapter] = GameManager.userManager.UserLevel.curSectionData;
    return this.weaponData.find((entry) => entry.mapId === chapter);
  }

  get curShopDataList(): StageStock | undefined {
    const [, stage] = GameManager.userManager.UserLevel.curSectionData;
    return this.curMapShopData?.data.find((entry) => entry.level === stage + 1);
  }

  /** Everything that may be offered now; bought unlocks admit their item for good. */
  getAllShowShop(): StockEntry[] {
    const { propManager, userManager } = GameManager;
    const unlocked = userManager.UserLevel.buyLimit.map(
      ({ propId }) => propManager.getPropCfgById(propId)?.unLock,
    );
    return (this.curShopDataList?.shopList ?? []).filter(
      (entry) => entry.isRand || unlocked.includes(entry.propId),
    );
  }

  isCreateInShopByType(type: PROPTYPE | undefined): boolean {
    return type === PROPTYPE.CLAWS || type === PROPTYPE.HELMET || type === PROPTYPE.PET;
  }

  /** Draws a new grid. A forced cell comes first. */
  getCurShopData(forced?: ShopCell): ShopCell[] {
    const { userManager, guideManager } = GameManager;
    const { shopGridCount, buyLimit } = userManager.UserLevel;
    const left = this.getAllShowShop();
    const size = Math.min(shopGridCount, left.length + buyLimit.length);
    const grid = forced && size > 0 ? [forced] : [];
    const stock = left.filter((entry) => entry.propId !== grid[0]?.id);
    const isLesson = !guideManager.isFinish("guideAssemble");
    for (let pick = 0; pick < size && grid.length < size; pick++) {
      const entry = weightedPick(stock, ({ propId }) => this.isCreateInShopByType(this.typeOf(propId)));
      if (!entry) continue;
      const cell = this.toCell(entry.propId);
      if (isLesson && cell.id === LESSON_CLAW) grid.unshift(cell);
      else grid.push(cell);
    }
    userManager.UserWelfare.weaponShop = grid;
    return grid;
  }

  /** Fills a free place after a purchase, beside what lies in the shop already. */
  fillFreePlace(): void {
    const { UserWelfare, UserLevel } = GameManager.userManager;
    const { weaponShop } = UserWelfare;
    // An empty grid is drawn whole when the workshop opens.
    if (!weaponShop.length || weaponShop.length >= UserLevel.shopGridCount) return;
    const stock = this.getAllShowShop().filter(
      ({ propId }) =>
        this.isCreateInShopByType(this.typeOf(propId)) && !weaponShop.some((cell) => cell.id === propId),
    );
    const entry = weightedPick(stock);
    if (entry) weaponShop.push(this.toCell(entry.propId));
    vq.event.trigger(vq.event.events.RefreshShopPage);
  }

  private typeOf(propId: number): PROPTYPE | undefined {
    return GameManager.propManager.getPropCfgById(propId)?.type;
  }

  private toCell(id: number): ShopCell {
    return { type: this.typeOf(id) ?? PROPTYPE.NONE, id, buyCount: 1 };
  }

  initShop(): void {
    if (!GameManager.userManager.UserWelfare.weaponShop.length) this.refreshWeaponShop();
  }

  refreshWeaponShop(): ShopCell[] {
    return this.draw();
  }

  /** The paid refresh always brings the dearest tentacle that isn't there yet. */
  videoRefreshWeapon(): ShopCell[] {
    const dearest = this.getReExpensiveClaw();
    return this.draw(dearest ? this.toCell(dearest.propId) : undefined);
  }

  private draw(forced?: ShopCell): ShopCell[] {
    const grid = this.getCurShopData(forced);
    vq.event.trigger(vq.event.events.RefreshShopPage);
    return grid;
  }

  /** The grid for a new position of progress. */
  getCustomWeaponList(): ShopCell[] {
    return this.getCurShopData();
  }

  getCustomFirstClaw(): number {
    return 0;
  }

  getReShop(): StockEntry[] {
    const claws = this.getAllShowShop().filter((entry) => this.typeOf(entry.propId) === PROPTYPE.CLAWS);
    const grid = GameManager.userManager.UserWelfare.weaponShop;
    const missing = claws.filter((entry) => !grid.some((cell) => cell.id === entry.propId));
    return missing.length ? missing : claws;
  }

  getReExpensiveClaw(): StockEntry | null {
    const price = (entry: StockEntry) => this.clawConf.get(entry.propId)?.price ?? 0;
    return this.getReShop().reduce<StockEntry | null>(
      (best, entry) => (!best || price(entry) > price(best) ? entry : best),
      null,
    );
  }

  resetShopData(): void {
    const { userManager } = GameManager;
    userManager.UserWelfare.weaponShop = [];
    userManager.UserDaily.curShopRefreshCount = 0;
  }

  // Pages

  private get cells(): ShopCell[] {
    if (this.page !== ShopPage.Bag) return GameManager.userManager.UserWelfare.weaponShop;
    return GameManager.bagMgr.getCurBagInfo().map(({ propId, type }) => ({ type, id: propId, buyCount: -1 }));
  }

  getCurPageInfo(): ShopCell[] {
    const { cells, pageCount } = this;
    return cells.length > pageCount ? (inPages(cells, pageCount)[this.shopPage] ?? []) : cells;
  }

  get curTypeCount(): number {
    return this.cells.length;
  }

  /** The index of the last page. */
  get curShopPageCount(): number {
    return Math.max(0, Math.ceil(this.cells.length / this.pageCount) - 1);
  }

  // Other shops

  getLimitShopData(): LimitOffer[] {
    const { propManager, userManager } = GameManager;
    const offered = this.getAllShowShop().map((entry) => entry.propId);
    const bought = (id: number) =>
      userManager.UserLevel.buyLimit.find((buy) => buy.propId === id)?.count ?? 0;
    return (this.limitShopConf.get(1)?.shopData ?? []).filter(
      (offer) =>
        !offered.includes(propManager.getPropCfgById(offer.propId)?.unLock ?? 0) &&
        bought(offer.propId) < offer.maxCount &&
        this.isUnlock(offer.unLockLv),
    );
  }

  /** Up to nine drawn offers, in pages of three. */
  getCurLimitShop(): ListedOffer[][] {
    const offers = this.getLimitShopData();
    // All weigh the same here: the walk of the weapon grid would never come to the first one, the heart.
    const draw = () => offers.splice(vq.randomByWeight(offers.map(({ weight }) => weight)), 1);
    const drawn = Array.from({ length: Math.min(OFFERS, offers.length) }, draw).flat();
    return inPages(
      drawn.map((offer) => ({ ...offer, isBought: false })),
      OFFERS_A_PAGE,
    );
  }

  isUnlock(levelId: number): boolean {
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
    const reached = GameManager.customManager.getLevelBySection(SelectGameMode.STAGEMODE, chapter, stage);
    return levelId <= (reached ?? 0);
  }

  getCurSkinShop(): SkinOffer[][] {
    return inPages(this.skinStoreConf.get(1)?.shopData ?? [], OFFERS_A_PAGE);
  }

  getDataByCurLevelShop(stage: StageStock, id: number): StockEntry {
    return (
      stage.shopList.findLast((entry) => entry.propId === id) ?? { propId: id, weight: 1, isRand: false }
    );
  }

  checkEnoughToCurrency(): void {}

  payCurrency(): void {}

  // Rankings

  getAllFight(): number {
    return fightScore();
  }

  private sendScore(): void {
    const score = this.getAllFight();
    if (score <= 0) return;
    vq.adMgr.sendRankInfo(score);
    const { ws, rankMgr, userManager } = GameManager;
    const now = engine.now();
    if (!ws.wsconf.isShowRank || Math.abs(now - rankMgr.lastSendRankDataTime) < SCORE_GAP) return;
    rankMgr.lastSendRankDataTime = now;
    const clawsID = userManager.UserData.clawsID.join(",");
    vq.vorrelSDK.setRankData(ws.wsconf.rankType[0], score, { clawsID, fight: score });
  }
}
