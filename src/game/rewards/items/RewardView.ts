import { register, type SceneNode } from "@/engine";
import { ShopPage } from "@/game/collections/managers/ShopManager";
import { showNotice } from "@/game/lobby/dialogs/showNotice";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { fillList } from "@/vq/scripts/fillList";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { RewardItem } from "./RewardItem";
import type { RewardEntry } from "./rewards";

/** More than these scroll. */
const ROW = 7;
/** So few are shown larger. */
const FEW = 5;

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
export class RewardView extends UIView<"rewardView"> {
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
    this.onClick(view.get("btnLayout/btn_equip"), this.equip);
  }

  protected override onShow(): void {
    const [entries, showTips, hideEquip, closed] = this._data;
    const rewards = Array.isArray(entries) ? entries : [entries];
    this.closed = closed;
    vq.adMgr.vorrelTrack("showGetRewardView");
    vq.adMgr.dotSendEvent("showView_", { getReward: "1" });
    this.fill(rewards);
    GameManager.AudioMgr.playCoins();
    this.target = equipTarget(rewards);
    this.view.get("lbl_tip").active = Boolean(showTips);
    this.view.get("btnLayout/btn_equip").active = this.target !== null && !hideEquip;
  }

  private fill(rewards: RewardEntry[]): void {
    const pool = GameManager.resManager.uiPool.getPool("rewardItem")!;
    const scrolls = rewards.length > ROW;
    this.list.active = scrolls;
    this.row.scale = rewards.length > FEW ? 1 : 1.25;
    if (scrolls) this.list.need(ScrollSort).initCreate(pool, rewards, "RewardItem");
    fillList(this.row, pool, scrolls ? [] : rewards, (cell, entry) => cell.need(RewardItem).init(entry));
  }

  private confirm(): void {
    // What follows may open this screen again.
    this.CloseView();
    this.closed?.();
    vq.event.trigger(vq.event.events.CLOSE_GETREWARD);
  }

  private equip(): void {
    const { event, ui } = vq;
    const { home, assemble, modelClothes, storeView } = ui.views;
    if (this.target === PROPTYPE.CLAWS) {
      ui.openUI(assemble, () => event.trigger(event.events.SELECT_SHOP_PAGE, ShopPage.Bag));
    } else if (this.target === PROPTYPE.PET) {
      ui.openUI(home);
    } else if (GameManager.UnLockMgr.isLockSkin()) {
      vq.ui.openUI(modelClothes, () => ui.hideUI(home), null, { pageName: home });
    } else {
      showNotice("需要通过1-3关之后才能解锁");
    }
    this.confirm();
    ui.closeUI(storeView);
  }
}

/** What the equip button leads to: a tentacle before a skin, a skin before a pet. */
function equipTarget(rewards: RewardEntry[]): PROPTYPE | null {
  const { CLAWS, HEAD_SKIN, CLAW_SKIN, PET } = PROPTYPE;
  return [CLAWS, HEAD_SKIN, CLAW_SKIN, PET].find((kind) => rewards.some(({ type }) => type === kind)) ?? null;
}
