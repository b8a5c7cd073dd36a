/*
 * Shows one gift for many draws and lets the player claim it by a click. The screen calls init
 * with the lottery and the gift, and again after each draw or claim, so the cell follows the
 * pool's state. A claim goes through the lottery event, which pays and records it, and the prize
 * it returns is then shown.
 */
import { Label, register, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { LotterySumReward } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import { GiftStatus } from "./DrawPool";
import type { LotteryEvent } from "./LotteryEvent";
import { showPrize } from "./showPrize";

/** Skins and their fragments say enough by their picture. */
const UNCOUNTED = [
  PROPTYPE.HEAD_SKIN,
  PROPTYPE.CLAW_SKIN,
  PROPTYPE.CLAW_SKIN_FRAGMENT,
  PROPTYPE.HEAD_SKIN_FRAGMENT,
];

/** A gift for many draws. */
export class LotteryGift extends Component {
  static {
    register(LotteryGift, "LotteryGift");
  }
  private event!: LotteryEvent;
  private sumD!: LotterySumReward;

  protected override onAwake(): void {
    this.onClick(this.node, this.claim);
  }

  init(event: LotteryEvent, gift: LotterySumReward): void {
    this.event = event;
    this.sumD = gift;
    const { node } = this;
    const { id, count } = gift.group;
    // An item missing from the catalogue has no type, so its count is shown.
    const type = GameManager.propManager.getPropCfgById(id)?.type;
    this.LoadImage(node.get("icon"), GameManager.propManager.propImgPath(id));
    node.get("lbl_propCount").need(Label).string = type && UNCOUNTED.includes(type) ? "" : `x${count}`;
    // Open shows the draws needed, Ready the highlight and the claim label, Claimed the mask.
    const status = event.pool.getStauts(gift);
    const isReady = status === GiftStatus.Ready;
    node.get("selectLight").active = isReady;
    node.get("bg").need(Sprite).picture = kit(`card-${isReady ? "legend" : "common"}`);
    node.get("lbl_status").active = isReady;
    node.get("mask").active = status === GiftStatus.Claimed;
    node.get("lbl_count").active = status === GiftStatus.Open;
    const draws = LanguageManager.instance.getText("累计%s次");
    node.get("lbl_count").need(Label).string = format(draws, gift.num);
  }

  /**
   * The status is read afresh at the click, so a gift already claimed is not paid twice.
   */
  private claim(): void {
    const status = this.event.pool.getStauts(this.sumD);
    if (status === GiftStatus.Ready) showPrize(this.event.claim(this.sumD));
    else
      vq.ui.UImodel.showToast(
        status === GiftStatus.Claimed ? "已经领取过啦，无法重复领取" : "还未达到领取条件",
      );
  }
}
