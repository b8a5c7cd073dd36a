import { RichText, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Units in a second. */
const SPEED = 150;
const FLIGHT = 0.9;
/** Beyond every screen's edge. */
const FAR = 1500;
/** Where a text begins: the right end of its window. */
const START = 200;

/** Short news on a banner that a plane tows over the screen. */
export class NoticeTips extends UIView {
  static {
    register(NoticeTips, "NoticeTips");
  }
  private plane!: SceneNode;
  private text!: SceneNode;

  protected override onInit(): void {
    this.plane = this.view.get("line/plane");
    this.text = this.plane.get("hover/window/content");
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView", { show: "noticeTip" });
    vq.adMgr.vorrelTrack("showNoticeTip");
    this.arrive();
  }

  private arrive(): void {
    this.plane.x = FAR;
    tween(this.plane).to(FLIGHT, { x: 0 }, "quadOut").start();
    this.next();
  }

  private next(): void {
    const news = GameManager.noticeManager.getNoticeList().shift();
    if (news === undefined) {
      this.flyAway();
      return;
    }
    const { text } = this;
    text.need(RichText).string = news;
    text.stopActions();
    text.x = START;
    const way = text.width + START;
    tween(text)
      .to(way / SPEED, { x: -way })
      .call(() => this.next())
      .start();
  }

  private flyAway(): void {
    tween(this.plane)
      .to(FLIGHT, { x: -FAR }, "quadIn")
      .call(() => this.closeView())
      .start();
  }

  private closeView(): void {
    // News that came during the last flight.
    if (GameManager.noticeManager.getNoticeList().length) {
      this.arrive();
      return;
    }
    GameManager.AudioMgr.addClickEffect();
    this.CloseView();
  }
}
