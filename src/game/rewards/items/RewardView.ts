/*
 * Lays out granted items in a single row or in a list, and can lead the player to where one of
 * them is used. onShow turns a single entry into a list, fill makes the cards and hands them to
 * celebrate, and equipTarget chooses the goal of the equip button. Confirm and equip both end in
 * payOut with the stored callback, so the money flies and the caller goes on either way.
 */
import { engine, Layout, register, type SceneNode, ScrollView } from "@/engine";
import { ShopPage } from "@/game/collections/managers/ShopManager";
import { showNotice } from "@/game/lobby/dialogs/showNotice";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { vq } from "@/vq/scripts/vq";
import { fillCards } from "./fillCards";
import { RewardScreen } from "./RewardScreen";
import type { RewardEntry } from "./rewards";

/** More than these lie in two rows; what those can't hold scrolls. */
const ROW = 7;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    rewardView: [
      entries: RewardEntry | RewardEntry[],
      showTips?: boolean,
      hideEquip?: boolean,
      closed?: () => void,
    ];
  }
}

/** Shows a list of granted items and leads to where they are used. */
export class RewardView extends RewardScreen<"rewardView"> {
  static {
    register(RewardView, "RewardView");
  }
  private closed: (() => void) | undefined;
  private target: PROPTYPE | null = null;
  private row!: SceneNode;
  private list!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.row = view.get("bgFrame/row");
    this.list = view.get("bgFrame/list");
    this.onClick(view.get("btnLayout/btn_confirm"), this.confirm);
    this.onClick(view.get("bgFrame/btn_close"), this.confirm);
    this.onClick(view.get("btnLayout/btn_equip"), this.equip);
  }

  protected override onShow(): void {
    const [entries, showTips, hideEquip, closed] = this._data;
    const rewards = Array.isArray(entries) ? entries : [entries];
    this.closed = closed;
    vq.adMgr.vorrelTrack("showGetRewardView");
    vq.adMgr.dotSendEvent("showView_", { getReward: "1" });
    this.fill(rewards);
    this.target = equipTarget(rewards);
    this.view.get("lbl_tip").active = Boolean(showTips);
    this.view.get("btnLayout/btn_equip").active = this.target !== null && !hideEquip;
  }

  private fill(rewards: RewardEntry[]): void {
    const isLong = rewards.length > ROW;
    this.list.active = isLong;
    // Up to 7 rewards take the single row, 8 to 14 take two rows that stand still, and 15 or more
    // scroll.
    const scrolls = rewards.length > 2 * ROW;
    if (isLong) this.fillRows(rewards, scrolls);
    fillCards(this.row, isLong ? [] : rewards);
    const cards = isLong ? this.list.get("view/content").children : this.row.children;
    // Cards and rewards are matched by index, so both must keep the same order. A reward without a
    // card is left out of the prizes.
    const prizes = rewards.flatMap(({ type, count }, i) => (cards[i] ? { card: cards[i], type, count } : []));
    this.celebrate(this.row, prizes);
    this.view.off("touch-end", this.confirm, this);
    // A list that scrolls must not close when a finger lifts after dragging, so then only the
    // buttons confirm.
    if (!scrolls) this.view.on("touch-end", this.confirm, this);
  }

  /** Two rows of the same length, as far as they can hold everything. */
  private fillRows(rewards: RewardEntry[], scrolls: boolean): void {
    const { list } = this;
    const sort = list.need(ScrollSort);
    const layout = sort.content.need(Layout);
    // 9 rewards make 5 columns. The padding is then (7 - 5) / 2, one column's width on each side,
    // which keeps the shorter rows in the middle.
    const columns = scrolls ? ROW : Math.ceil(rewards.length / 2);
    layout.paddingLeft = layout.paddingRight = ((ROW - columns) * (sort.itemWidth + layout.spacingX)) / 2;
    list.need(ScrollView).enabled = scrolls;
    list.scale = Math.min(0.6, (engine.screen.width - 20) / list.width);
    const pool = GameManager.resManager.uiPool.getPool("rewardItem")!;
    sort.initCreate(pool, rewards, "RewardItem", 0, "initSmall");
  }

  private confirm(): void {
    this.payOut(this.closed);
  }

  private equip(): void {
    const { event, ui } = vq;
    const { home, assemble, modelClothes, storeView } = ui.views;
    // Only claws, a pet or a skin can get here, because the button is hidden while target is null;
    // the last two branches are therefore for skins.
    if (this.target === PROPTYPE.CLAWS) {
      ui.openUI(assemble, () => event.trigger(event.events.SELECT_SHOP_PAGE, ShopPage.Bag));
    } else if (this.target === PROPTYPE.PET) {
      ui.openUI(home);
    } else if (GameManager.UnLockMgr.isLockSkin()) {
      vq.ui.openUI(modelClothes, () => ui.hideUI(home), null, { pageName: home });
    } else {
      showNotice("需要通过1-3关之后才能解锁");
    }
    // Leaves by the same way as the confirm button, so the closed callback runs here too.
    this.confirm();
    ui.closeUI(storeView);
  }
}

/** What the equip button leads to: a tentacle before a skin, a skin before a pet. */
function equipTarget(rewards: RewardEntry[]): PROPTYPE | null {
  const { CLAWS, HEAD_SKIN, CLAW_SKIN, PET } = PROPTYPE;
  // The order of this list decides, not that of the rewards: a pet followed by claws still gives
  // CLAWS. Null hides the equip button.
  return [CLAWS, HEAD_SKIN, CLAW_SKIN, PET].find((kind) => rewards.some(({ type }) => type === kind)) ?? null;
}
