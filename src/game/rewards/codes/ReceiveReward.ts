/*
 * Shows the rewards of a redeem code as cards and grants them once the player confirms, after a
 * video if the code asks for one. onShow resets the state and fits the frame to the cards. confirm
 * then leads to receive, directly or through the video, and receive tests the code again, records
 * its use, grants the rewards and starts the show of stars and coins. goAway closes the view,
 * either from the close button or when the cards have leapt.
 */
import { Layout, register, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { cheer, leap, popIn } from "@/ui";
import { type BannerInfo, UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { CardMoney } from "../items/CardMoney";
import { fillCards } from "../items/fillCards";
import { grantRewardList } from "../items/grantRewardList";
import type { RewardEntry } from "../items/rewards";
import { videoSuffix } from "../videoSuffix";
import { type CodeTaken, refusalOf } from "./refusalOf";

/** The frame grows with its cards, as far as the screen goes. */
const FRAME = { least: 900, most: 1180, edge: 110 };

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    receiveReward: [rewards: RewardEntry | RewardEntry[], code: CodeTaken];
  }
}

/** What a redeem code brings; granted when the player takes it. */
export class ReceiveReward extends UIView<"receiveReward"> {
  static {
    register(ReceiveReward, "ReceiveReward");
  }
  protected override readonly clear = { left: -460, right: 460, bottom: -240, top: 280 };
  override bannerInfo: BannerInfo = { showBannar: true, needReset: true };
  private rewards: RewardEntry[] = [];
  private code!: CodeTaken;
  private isTaken = false;
  private readonly money = new CardMoney();

  protected override onInit(): void {
    this.onClick(this.view.get("panel/btn_confirm"), this.confirm);
    this.onClick(this.view.get("panel/btn_close"), this.goAway);
  }

  protected override onShow(): void {
    const [rewards, code] = this._data;
    this.rewards = Array.isArray(rewards) ? rewards : [rewards];
    this.code = code;
    this.isTaken = false;
    vq.adMgr.vorrelTrack("showGetRewardView");
    vq.adMgr.dotSendEvent("showView_", { getReward: "1" });
    const { row } = this;
    fillCards(row, this.rewards);
    row.need(Layout).update();
    const panel = this.view.get("panel");
    // A row 600 wide asks for 710 and gets the least width, 900. A row 1400 wide asks for 1510 and
    // gets 1180, so the row is then scaled to 1070 / 1400, about 0.76.
    panel.width = Math.min(FRAME.most, Math.max(FRAME.least, row.width + FRAME.edge));
    panel.get("btn_close").x = panel.width / 2 - 18;
    row.scale = Math.min(1, (panel.width - FRAME.edge) / row.width);
    for (const [i, cell] of row.children.entries()) popIn(cell, 0.2 + 0.08 * i);
    this.view.get("panel/btn_confirm/icon").active = Boolean(code.lookVideo);
  }

  private get row(): SceneNode {
    return this.view.get("panel/row");
  }

  private confirm(): void {
    if (this.isTaken) return;
    const receive = onItsDay(() => this.receive());
    if (this.code.lookVideo) vq.adMgr.playRewardVideo("redeemCode", videoSuffix(), receive);
    else receive();
  }

  private receive(): void {
    // It may have been taken since, for another video.
    const refusal = refusalOf(this.code);
    if (refusal) {
      vq.ui.UImodel.showToast(refusal);
      return;
    }
    // Set only after the refusal test, so a refused attempt leaves the button usable, while a
    // granted one makes confirm return at once.
    this.isTaken = true;
    const { userManager, propManager } = GameManager;
    const { id, triggerType = 0 } = this.code;
    userManager.changeRedeemCode(this.code, triggerType);
    for (const reward of this.rewards) {
      const name = propManager.getPropCfgById(reward.id)?.name;
      const level_Id_name = stageTag(`${reward.count} ${name}_${id}`);
      vq.adMgr.trackApp("exchange code", { level_Id_name });
    }
    grantRewardList(this.rewards, {
      source: "exchange",
      reason: "receive",
      byRowType: true,
      ownedToFragments: true,
      extras: true,
    });
    vq.ui.UImodel.showToast("领取成功");
    // A video can end after the view has begun to close. The rewards are granted by then, and only
    // the show on the cards is skipped.
    if (this.isLeaving) return;
    const cards = this.row.children;
    const typeOf = ({ id, type }: RewardEntry) => propManager.getPropCfgById(id)?.type ?? type;
    // Cards and rewards are paired by index, so fillCards has to keep one card for each reward, in
    // the same order.
    this.money.lay(
      this.rewards.map((entry, i) => ({ card: cards[i]!, type: typeOf(entry), count: entry.count })),
    );
    cheer(this.view.get("panel/stars"));
    leap(cards, () => this.goAway());
  }

  private goAway(): void {
    // The close button still works while the cards leap. The leap's own call then ends here
    // instead of closing a second time.
    if (this.isLeaving) return;
    vq.event.trigger(vq.event.events.CLOSE_GETREWARD);
    this.CloseView();
    this.money.fly();
  }

  protected override onClose(): void {
    this.money.end();
  }
}
