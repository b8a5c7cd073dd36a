/*
 * Shows the limited sign-in: a row of day cards, a film strip with one segment for each video that
 * today asks for, and a box with today's reward. What is shown comes from the limit sign-in
 * manager and the player's save. A claim or a change of the sign-in state sends an event, and
 * initView then draws everything anew, so no part has to update another. A check each second
 * closes the screen when the event ends.
 */
import { Button, Label, register, type SceneNode, Sprite, tween } from "@/engine";
import { closeAtEnd } from "@/game/events/closeAtEnd";
import { itemLook } from "@/game/rewards/items/itemLook";
import { GameManager } from "@/game/services/GameManager";
import { cheer, kit, paintButton, popIn } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { LimitSignInItem } from "./LimitSignInItem";

/** All segments together. */
const FILM = 500;

/** Days that are earned by watching videos. */
export class LimitSignIn extends UIView {
  static {
    register(LimitSignIn, "LimitSignIn");
  }
  private panel!: SceneNode;
  private box!: SceneNode;
  private info!: SceneNode;
  /** Videos on the film so far; a new one is celebrated. */
  private shownVideos = Number.POSITIVE_INFINITY;

  protected override onInit(): void {
    this.panel = this.view.get("panel");
    this.box = this.panel.get("btn_box");
    this.info = this.view.get("corner/btn_info");
    this.onClick(this.panel.get("btn_close"), () => this.CloseView());
    // The large button and the box do the same, so a player may tap either.
    for (const button of [this.info, this.box]) this.onClick(button, this.claimOrWatch);
    closeAtEnd(this, () => GameManager.limitSignInMgr.activityAwitch);
    const { event } = vq;
    for (const news of [event.events.UPDATE_LIMIT_SIGNIN, event.events.CHANGE_SIGN_STATE])
      event.add(news, this, this.initView);
  }

  /**
   * Once today's day is claimed neither branch applies, and the tap does nothing until the state
   * is reset.
   */
  private claimOrWatch(): void {
    const { limitSignInMgr, userManager } = GameManager;
    if (limitSignInMgr.canClaim) limitSignInMgr.receiveReward();
    // Every rewarded video of the game counts; these are the nearest.
    else if (!userManager.limitSignInState) vq.ui.openUI(vq.ui.views.freeCoin);
  }

  protected override onShow(): void {
    if (wsconf().signType === 1) vq.adMgr.vorrelTrack("showLimitSignInView");
    this.initView();
    // The cards exist only after initView has filled the list, so their entrance must follow it.
    // It is played on opening alone, not at each refresh.
    for (const [i, cell] of this.panel.get("list").children.entries()) popIn(cell, 0.12 + 0.05 * i);
  }

  initView(): void {
    const { limitSignInMgr, resManager, userManager } = GameManager;
    const days = vq.common.limitSignData.signIn;
    // The manager picks today out of this list and expects at least one day in it, so nothing
    // below may run without one.
    if (!days?.length) return;
    // This call can also write: after the last day of a cycle it sets the count back to 0. It must
    // therefore come before the cards are filled, as they read that count to tell claimed days
    // from open ones.
    const { adCount = 0 } = limitSignInMgr.getTodayInfo();
    const pool = (name: string) => resManager.uiPool.getPool(name)!;
    fillList(this.panel.get("list"), pool("limitSignInItem"), days, (cell, day, i) =>
      cell.need(LimitSignInItem).init(day, i),
    );
    this.showTask(adCount);
    // With 5 videos each segment is 100 wide. A day that asks for none has no segments, and the
    // lower bound avoids a division by zero.
    const width = FILM / Math.max(1, adCount);
    const segments = Array.from({ length: adCount }, (_, i) => i);
    fillList(this.panel.get("film/segments"), pool("limitProItem"), segments, (segment, i) =>
      showSegment(segment, i, width, i < userManager.todayVideoNum),
    );
    this.showBox();
    // The infinite start value keeps the first drawing quiet: 2 videos are not more than infinity.
    // After that 2 is remembered, and the next refresh with 3 celebrates once.
    if (userManager.todayVideoNum > this.shownVideos) this.celebrateVideo();
    this.shownVideos = userManager.todayVideoNum;
  }

  /**
   * There are three states: claimed, where the button disappears; ready to claim, with a green
   * button; and videos still to watch, with a purple one that carries the video icon.
   */
  private showTask(videos: number): void {
    const { limitSignInMgr, userManager } = GameManager;
    const { canClaim } = limitSignInMgr;
    const text = canClaim ? "看完%s个视频，快来领奖！" : "今天看%s个视频，就能领奖";
    this.panel.get("lbl_videoCount").need(Label).string = userManager.limitSignInState
      ? "明天再来"
      : format(LanguageManager.instance.getText(text), videos);
    const { info } = this;
    info.active = !userManager.limitSignInState;
    info.get("icon").active = !canClaim;
    info.get("txt").need(Label).string = canClaim ? "领取" : "观看视频";
    paintButton(info, canClaim ? "green" : "purple", { kind: "l" });
  }

  private showBox(): void {
    const { limitSignInMgr, userManager } = GameManager;
    const { box } = this;
    const isClaimed = userManager.limitSignInState !== 0;
    const { canClaim } = limitSignInMgr;
    const { icon, number = "" } = itemLook(limitSignInMgr.getTodayInfo().reward[0]!);
    this.LoadImage(box.get("icon"), icon);
    box.get("num").need(Label).string = number;
    box.need(Button).interactable = !isClaimed;
    box.get("got").active = isClaimed;
    box.get("selectLight").active = canClaim;
    // Each refresh comes through here, so the old shaking is stopped and the angle put straight
    // first. Otherwise shakes would pile up, or a claimed box would stay tilted.
    box.stopActions();
    box.angle = 0;
    if (canClaim)
      tween(box)
        .forever(tween(box).to(0.08, { angle: 7 }).to(0.16, { angle: -7 }).to(0.08, { angle: 0 }).delay(0.9))
        .start();
  }

  private celebrateVideo(): void {
    const popcorn = this.view.get("corner/popcorn");
    const { y } = popcorn;
    popcorn.stopActions();
    tween(popcorn)
      .to(0.14, { y: y + 26 }, "sineOut")
      .to(0.3, { y }, "bounceOut")
      .start();
    cheer(this.view.get("corner/stars"));
  }
}

/**
 * Segments are reused at each refresh, so both states of each part are set. The plate is 6
 * narrower than its segment, which leaves a gap between neighbours.
 */
function showSegment(segment: SceneNode, index: number, width: number, isWatched: boolean): void {
  segment.width = width;
  const plate = segment.get("plate");
  plate.width = width - 6;
  plate.need(Sprite).picture = kit(isWatched ? "btn-purple-s-normal" : "well-dark");
  segment.get("check").active = isWatched;
  const label = segment.get("lbl_index");
  label.active = !isWatched;
  label.need(Label).string = String(index + 1);
}
