/*
 * Draws one day of the limited sign-in and answers taps on it. The count in the save is the number
 * of days claimed in this cycle, so comparing it with the card's index tells claimed, current and
 * later days apart. LimitSignIn calls init at each refresh, which is how a card changes its look
 * after a claim.
 */
import { Graphics, Label, register, Sprite } from "@/engine";
import { itemLook } from "@/game/rewards/items/itemLook";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import type { LimitSignInDay } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

const GRAND = 7;
const HEIGHT = 172;

/** One day of the limited sign-in; the seventh is twice as wide. */
export class LimitSignInItem extends Component {
  static {
    register(LimitSignInItem, "LimitSignInItem");
  }
  private day!: LimitSignInDay;
  private index = 0;

  protected override onAwake(): void {
    this.onClick(this.node, this.touch);
  }

  init(day: LimitSignInDay, index: number): void {
    this.day = day;
    this.index = index;
    const { node } = this;
    const { limitSignInData, limitSignInState } = GameManager.userManager;
    const isGrand = day.day === GRAND;
    const width = isGrand ? 380 : 185;
    // With a count of 2, the cards 0 and 1 are claimed and card 2 is today's. After its claim the
    // count is 3 and the state is set, so card 2 is marked as claimed and no card is lit until the
    // state is reset.
    const isToday = index === limitSignInData.count && !limitSignInState;
    node.width = width;
    node.get("bg").width = width + 8;
    this.LoadImage(node.get("bg"), `texture/limitSignIn/item_bg${isGrand || isToday ? "1" : ""}`);
    node.get("selectLight").active = isToday;
    node.get("selectLight").width = width + 26;
    node.get("rays").active = isGrand;
    const isClaimed = index < limitSignInData.count;
    node.get("got").active = isClaimed;
    // The veil is drawn in code because its width depends on the day; clearing it first keeps
    // veils from stacking up on a reused card.
    const veil = node.get("got/veil").need(Graphics).clear();
    veil.rect(-width / 2, 3 - HEIGHT / 2, width, HEIGHT - 4, { color: 0x2c5f94, alpha: 0.55, radius: 22 });
    this.showReward(isGrand);
  }

  /** The great prize stands beside its texts, the others between them. */
  private showReward(isGrand: boolean): void {
    const { node, day } = this;
    const { icon, label, number } = itemLook(day.reward[0]!);
    const picture = node.get("icon");
    picture.x = node.get("glow").x = isGrand ? -70 : 0;
    picture.need(Sprite).box = isGrand ? [150, 140] : [104, 84];
    this.LoadImage(picture, icon);
    this.LoadImage(node.get("day"), `texture/limitSignIn/${day.day}`);
    node.get("day").setPosition(isGrand ? 85 : 0, isGrand ? 28 : 58);
    const text = node.get("num");
    text.setPosition(isGrand ? 85 : 0, isGrand ? -20 : -58);
    // An ordinary day shows its number and falls back to the label for a reward that has none.
    text.need(Label).string = isGrand ? label : number || label;
  }

  /**
   * The order of the checks matters. A claimed day answers first, then a day that is over for
   * today, and then missing videos, even on a later card: with 2 watched, a day that asks for 3
   * leads to the screen for videos. The last line is left for later days whose videos are already
   * watched.
   */
  private touch(): void {
    const { userManager, limitSignInMgr } = GameManager;
    const { count } = userManager.limitSignInData;
    const { UImodel } = vq.ui;
    if (this.index < count) UImodel.showToast("该奖励已领取");
    else if (userManager.limitSignInState) UImodel.showToast("明天再来");
    else if ((this.day.adCount ?? 0) > userManager.todayVideoNum) vq.ui.openUI(vq.ui.views.freeCoin);
    else if (this.index === count) limitSignInMgr.receiveReward();
    else UImodel.showToast("明天再来");
  }
}
