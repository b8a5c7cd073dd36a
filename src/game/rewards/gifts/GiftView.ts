/*
 * Shows one gift pack with its levels, rewards, price and period, and a selector for changing to
 * another. Cells and level toggles don't call the view: they write the chosen id to
 * `giftMgr.giftId` and trigger UPDATE_GIFT_SELECT, and the view then copies the id, redraws and
 * scrolls. `updateInfo` is the one place that draws a pack, on opening as well as after a choice.
 * Paying is left to `buyPack`, which closes the view once the pack is delivered.
 */
import { Button, Label, Layout, register, type SceneNode, ScrollView, Toggle } from "@/engine";
import { getActDate } from "@/game/events/eventWindow";
import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { wobble } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { clampNumber } from "@/vq/scripts/helpers/numbers";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { RewardItem } from "../items/RewardItem";
import { buyPack, giftCounter, NO_ADS } from "./buyPack";
import { GiftBtnItem } from "./GiftBtnItem";
import { GiftPreview } from "./GiftPreview";
import { moneyText } from "./moneyText";

const IN_FRONT = 10;
/**
 * Up to this many rewards stand in a single row.
 */
const A_ROW = 3;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    giftView: [packId: number];
  }
}

/** One gift pack: what jumps out of its box, what else is in it, and the price. */
export class GiftView extends UIView<"giftView"> {
  static {
    register(GiftView, "GiftView");
  }
  giftId = 0;
  /** The packs to choose from. */
  private curGiftConf: GiftRow[] = [];
  private frame!: SceneNode;

  protected override onInit(): void {
    const frame = this.view.get("bgFrame");
    this.frame = frame;
    this.onClick(frame.get("btn_close"), () => this.CloseView());
    this.onClick(frame.get("btn_buy"), this.pay);
    for (const toggle of frame.get("groupBtns").children) this.onClick(toggle, this.toggleCall);
    // Choices made in the selector and by the toggles both arrive here.
    vq.event.add(vq.event.events.UPDATE_GIFT_SELECT, this, this.selectIndexCall);
  }

  protected override onShow(): void {
    this.node.zIndex = IN_FRONT;
    this.giftId = this._data[0];
    // Goes before `showPacks`: it stores the id in giftMgr, with which the new cells compare
    // themselves to draw their mark.
    this.updateInfo();
    this.showPacks();
    vq.adMgr.dotSendEvent(`showView_gift${this.giftId}`);
  }

  /** All that can be had, the festival's pack first. */
  private showPacks(): void {
    // Sorting by falling `changePos`, with a missing one as 0, puts festival packs in front; equal
    // ones keep the table's order because the sort is stable. NO_ADS packs are left out.
    const { giftMgr, resManager } = GameManager;
    this.curGiftConf = giftMgr
      .getGift()
      .filter(({ id, type }) => type !== NO_ADS && giftMgr.isForSale(id))
      .sort((a, b) => (b.changePos ?? 0) - (a.changePos ?? 0));
    const selector = this.frame.get("selector");
    // With a single pack there is nothing to choose, so the strip is hidden.
    selector.active = this.curGiftConf.length > 1;
    const { content } = selector.get("packs").need(ScrollView);
    const pool = resManager.uiPool.getPool("giftBtnItem")!;
    fillList(content, pool, this.curGiftConf, (cell, pack) => cell.need(GiftBtnItem).init(pack));
    // Places the cells at once, since `reveal` reads their positions right after.
    content.need(Layout).update();
    this.reveal();
  }

  /** Scrolls as little as needed to show the pack's cell and a neighbour on either side. */
  private reveal(seconds = 0): void {
    const { giftMgr } = GameManager;
    giftMgr.curGiftIndex = this.curGiftConf.findIndex(({ id }) => id === this.giftId);
    const packs = this.frame.get("selector/packs");
    const scroll = packs.need(ScrollView);
    const cell = scroll.content.children[giftMgr.curGiftIndex];
    // The index is -1 when the open pack is not in the list, for example because it is sold out;
    // then nothing scrolls.
    if (!cell) return;
    // Half the cell itself and one whole neighbour: 108 for a cell 72 wide.
    const room = 1.5 * cell.width;
    // Keeps the cell's middle between `room` and the strip's width less `room`, 108 to 392 of 500.
    // From offset 0, a cell at x 500 moves the list to -108, and one at x 300 leaves it still.
    const x = clampNumber(scroll.offset.x, room - cell.x, packs.width - room - cell.x);
    // The ends of the list win over the room for a neighbour: the first cell would ask for an
    // offset above 0 and gets 0.
    scroll.scrollToOffset({ x: clampNumber(x, scroll.farOffset.x, 0), y: 0 }, seconds);
  }

  /**
   * Looked up anew on each read, so it turns null once the pack's period is over. The lookup also
   * makes this the pack giftMgr remembers as shown last.
   */
  private get pack(): GiftRow | null {
    return GameManager.giftMgr.getGiftConf(this.giftId);
  }

  updateInfo(): void {
    const { pack, frame } = this;
    if (!pack) {
      this.CloseView();
      return;
    }
    // Takes the id from the row, not from `giftId`: for an unknown id the manager answers with the
    // pack shown last.
    GameManager.giftMgr.giftId = pack.id;
    const isFestival = Boolean(pack.changePos);
    for (const [ribbon, isShown] of [
      ["title", !isFestival],
      ["lbl_zhongQiuTitle", isFestival],
    ] as const) {
      frame.get(ribbon).active = isShown;
      frame.get(`${ribbon}/txt`).need(Label).string = pack.name;
    }
    this.showLevels(pack);
    this.showRewards(pack);
    this.showPrice(pack);
    frame.get("stage/lanterns").active = isFestival;
    const art = `screen/${isFestival ? "gift-festival" : pack.groups ? "gift-levels" : "gift"}/`;
    for (const [place, piece] of [
      ["stage/picture", "stage"],
      ["box-back", "box-back"],
      ["box-front", "box-front"],
      ["scattered", "scattered"],
    ] as const)
      this.LoadImage(this.view.get(`bgFrame/${place}`), art + piece);
    frame.get("preview/figure").need(GiftPreview).show(pack);
  }

  private showLevels({ id, groups = [], groupBtns = [] }: GiftRow): void {
    const levels = this.frame.get("groupBtns");
    levels.active = this.frame.get("well").active = groups.length > 0;
    for (const [i, node] of levels.children.entries()) {
      // The layout has three toggles, so a fourth entry in `groups` would get none.
      node.active = i < groups.length;
      node.get("txt").need(Label).string = groupBtns[i] ?? "";
      if (groups[i] === id) node.need(Toggle).isChecked = true;
    }
  }

  /** Few are shown large in one row, more in two rows. */
  private showRewards({ rewards = [], groups }: GiftRow): void {
    const pool = GameManager.resManager.uiPool.getPool("giftRewardItem")!;
    const list = this.frame.get("rewards");
    const isOneRow = rewards.length <= A_ROW;
    list.scale = isOneRow ? 1.28 : 1;
    // Packs with levels have their rewards lower, clear of the toggles above.
    list.y = groups ? 10 : isOneRow ? 46 : 42;
    // Five rewards split into 3 and 2. Three or fewer all go to the first row, and the second is
    // filled with an empty slice, which clears what the pack before had there.
    const inRow = isOneRow ? A_ROW : Math.ceil(rewards.length / 2);
    for (const [i, row] of list.children.entries()) {
      row.y = isOneRow ? 0 : i ? -90 : 90;
      fillList(row, pool, rewards.slice(i * inRow, (i + 1) * inRow), (cell, entry) =>
        cell.need(RewardItem).init(entry),
      );
    }
  }

  private showPrice({ id, price, oldPrice }: GiftRow): void {
    const { giftMgr } = GameManager;
    const { frame } = this;
    const buy = frame.get("btn_buy");
    const canBuy = !giftMgr.isBuyLimitGift(id);
    // The button depends on the purchase limit alone, while the light and the hand below also need
    // the pack to be on offer and gifts to be shown.
    buy.need(Button).interactable = canBuy;
    buy.get("txt").need(Label).string = moneyText(price);
    frame.get("light").active = frame.get("hand").active = giftMgr.isForSale(id);
    // The view redraws the same button for every pack, so the old wobble is ended before a new one
    // starts; a sold out pack's button stays still.
    buy.stopActions();
    if (canBuy) wobble(buy);

    const state = giftMgr.getGiftState(id);
    const period = frame.get("lbl_time");
    period.active = state !== null && !state.isShop;
    if (state) period.get("txt").need(Label).string = getActDate([state.openTime, state.endTime]);
    const old = frame.get("oldPrice");
    old.active = Boolean(oldPrice);
    // Makes way for the period's pill, whose top edge is at -192. The text is 42 high: centred at
    // -166 it ends at -187, at -190 it would reach down to -211.
    old.y = period.active ? -166 : -190;
    old.get("txt").need(Label).string = LanguageManager.instance.getText("原价") + moneyText(oldPrice ?? 0);
  }

  private toggleCall(toggle: Toggle): void {
    // The toggles stand in the order of `groups`, so the index leads straight to the pack's id.
    const id = this.pack?.groups?.[toggle.node.siblingIndex];
    if (!id) return;
    GameManager.giftMgr.giftId = id;
    vq.event.trigger(vq.event.events.UPDATE_GIFT_SELECT);
  }

  private selectIndexCall(): void {
    this.giftId = GameManager.giftMgr.giftId;
    this.updateInfo();
    // Glides after a choice, whereas opening the view jumps there in no time.
    this.reveal(0.25);
  }

  private pay(): void {
    // Read at the moment of the tap; nothing is bought when the pack has gone off offer meanwhile.
    const { pack } = this;
    if (pack) buyPack(pack, giftCounter, () => this.CloseView());
  }
}
