/*
 * Shows one box from the player's bag, takes its price and grants what it holds. onShow looks up
 * the box and draws its price and rewards. The open button goes to pay, which charges money, plays
 * a video or asks for nothing, and then calls open. That takes the box out of the bag, grants the
 * drop and lets the lid spring before the reward view appears. isOpened is set before the grant
 * and blocks a second payment, a second opening and the close button.
 */
import { Label, register, type SceneNode, Sprite, tween } from "@/engine";
import { charge, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { DropRow, PropRow } from "@/game/services/rows/shopRows";
import { stageTag } from "@/game/services/stageTag";
import { tellFull } from "@/game/services/tellFull";
import { cheer, kit } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { NodePool } from "@/vq/scripts/NodePool";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { grantRewardList } from "../items/grantRewardList";
import { itemLook } from "../items/itemLook";
import { videoSuffix } from "../videoSuffix";

/**
 * A way of paying that is not listed here gets no icon, and pay treats it as free.
 */
const priceIcons: Record<number, string> = {
  [PayBy.SHELLS]: "icon_shell",
  [PayBy.GOLD]: "img_gold",
  [PayBy.VIDEO]: "img_video",
};

/** What a box may give. */
const KINDS = [PROPTYPE.GOLD, PROPTYPE.SHELL, PROPTYPE.WANNENG_FRAGMENT];

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    openGameBox: [id: number];
  }
}

/** Shows a box from the bag with what it holds and costs, and opens it. */
export class OpenGameBox extends UIView<"openGameBox"> {
  static {
    register(OpenGameBox, "OpenGameBox");
  }
  private box!: PropRow;
  private isOpened = false;
  private panel!: SceneNode;
  private cells!: NodePool;

  protected override onInit(): void {
    this.panel = this.view.get("panel");
    const template = this.panel.get("rewards/rewardItem");
    this.cells = new NodePool(template);
    // The card from the prefab is both the pattern for new cells and the first cell in the pool.
    this.cells.put(template);
    // Once the box is opened this does nothing, since the end of the lid's animation closes the
    // view.
    this.onClick(this.panel.get("btn_close"), () => this.isOpened || this.CloseView());
    this.onClick(this.panel.get("btn_open"), this.pay);
  }

  /**
   * A box without a dropId asks for row 0. The callers turn a missing row into an empty list of
   * rewards.
   */
  private get drop(): DropRow | undefined {
    return GameManager.propManager.dropConf.get(this.box.dropId ?? 0);
  }

  protected override onShow(): void {
    const { propManager } = GameManager;
    const [id] = this._data;
    const box = propManager.getPropCfgById(id);
    if (!box || propManager.getBoxIndex(id) < 0) {
      // Blocks pay while the view closes, so a tap cannot charge for a box left from an earlier
      // showing.
      this.isOpened = true;
      this.CloseView();
      return;
    }
    this.box = box;
    this.isOpened = false;
    const { panel } = this;
    panel.get("title/txt").need(Label).string = box.name;
    this.LoadImage(panel.get("img"), propManager.propImgPath(id));
    this.showPrice(box);
    fillList(panel.get("rewards"), this.cells, this.drop?.rewards ?? [], (cell, { propId, count }) => {
      const type = propManager.getPropCfgById(propId)?.type ?? PROPTYPE.NONE;
      const { icon, label, rarity } = itemLook({ type, id: propId, count });
      cell.need(Sprite).picture = kit(`card-${rarity}`);
      this.LoadImage(cell.get("img"), icon);
      cell.get("rewardCount").need(Label).string = label;
    });
  }

  private showPrice({ buyType = 0, price = 0 }: PropRow): void {
    const button = this.panel.get("btn_open");
    const icon = priceIcons[buyType];
    button.get("icon").active = icon !== undefined;
    if (icon) this.LoadImage(button.get("icon"), `texture/assembleUI/${icon}`);
    // Only shells and gold put a number on the button. A box for a video or for nothing keeps the
    // word for opening.
    const isMoney = buyType === PayBy.SHELLS || buyType === PayBy.GOLD;
    button.get("txt").need(Label).string = isMoney ? String(price) : "打开";
  }

  private pay(): void {
    if (this.isOpened) return;
    const { id, buyType, price = 0 } = this.box;
    const kinds = (this.drop?.rewards ?? []).map(
      (one) => GameManager.propManager.getPropCfgById(one.propId)?.type ?? 0,
    );
    // Has to come before any payment: a true answer ends the tap with nothing charged and no video
    // played.
    if (tellFull(...kinds)) return;
    if (buyType === PayBy.VIDEO) {
      const placement = `${GameManager.propManager.getBoxName(id)}BoxReward`;
      vq.adMgr.playRewardVideo(placement, videoSuffix(), () => this.open());
      return;
    }
    // A free box never reaches charge. With shells or gold the box opens only if charge answers
    // true.
    const isFree = buyType !== PayBy.SHELLS && buyType !== PayBy.GOLD;
    if (isFree || charge(buyType, price, stageTag("openGameBox"), "OpenGameBox")) this.open();
  }

  /** A video may end after the screen has gone: the box is opened all the same, if it is still there. */
  private open(): void {
    const { bagMgr, propManager } = GameManager;
    const { id, type, dropId } = this.box;
    // Asked again here because a video ends long after the tap. isOpened stops a second callback
    // for the same box, and the bag lookup one whose box has been used up meanwhile.
    if (this.isOpened || !bagMgr.getBagPropDataById(id, type)) return;
    this.isOpened = true;
    const isShown = !this.isLeaving;
    if (!dropId) {
      if (isShown) this.CloseView();
      return;
    }
    vq.adMgr.trackApp("OpenBox", { levelId: stageTag(propManager.getBoxName(id)) });
    bagMgr.removeProp(id, type, 1);
    const entries = (this.drop?.rewards ?? []).map(({ propId, count }) => {
      const kind: PROPTYPE = propManager.getPropCfgById(propId)?.type ?? 0;
      return { type: kind, id: propId, count };
    });
    const shown = grantRewardList(
      entries.filter((entry) => KINDS.includes(entry.type)),
      { reason: "openGameBox" },
    );
    vq.event.trigger(vq.event.events.RefreshShopPage);
    // Runs at once or after the animation. It shows what grantRewardList answered and not the raw
    // rows of the drop.
    const present = () => vq.ui.open(vq.ui.views.rewardView, shown);
    // With the screen gone there is no chest to animate, so the rewards are shown directly.
    if (!isShown) {
      present();
      return;
    }
    this.burst(() => {
      present();
      this.CloseView();
    });
  }

  /** The lid springs open. */
  private burst(next: () => void): void {
    const chest = this.panel.get("img");
    // Kept so that the last step can set the chest down where it stood: from 34 in the prefab it
    // rises to 58 and comes back to 34.
    const { y } = chest;
    // Called between the squash and the stretch, so the open picture appears when the chest is at
    // its flattest.
    const lift = () => {
      this.LoadImage(chest, `texture/icon/${this.box.res}_open`);
      GameManager.AudioMgr.playCoins();
      cheer(this.panel.get("coins"));
    };
    // Squash, stretch, landing and pause take 0.12 + 0.14 + 0.18 + 0.15, so next is called after
    // 0.59.
    tween(chest)
      .to(0.12, { scaleX: 1.12, scaleY: 0.86 }, "quadOut")
      .call(lift)
      .to(0.14, { scaleX: 0.94, scaleY: 1.1, y: y + 24 }, "quadOut")
      .to(0.18, { scaleX: 1, scaleY: 1, y }, "bounceOut")
      .delay(0.15)
      .call(next)
      .start();
  }
}
