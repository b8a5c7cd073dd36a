/*
 * Shows whichever pack setGiftId names; the tap reads giftId only when it happens, so a later
 * change needs no new handler.
 */
import { Label, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** One gift pack in a column of them. */
export class BtnGift extends Component {
  static {
    register(BtnGift, "BtnGift");
  }
  giftId = 0;

  protected override onAwake(): void {
    this.onClick(this.node, () => vq.ui.open(vq.ui.views.giftView, this.giftId));
  }

  setGiftId(id: number): void {
    // The same id again must not replay the entrance. As giftId begins at 0, setting 0 does
    // nothing.
    if (this.giftId === id) return;
    this.giftId = id;
    const caption = GameManager.giftMgr.giftConf.get(id)?.iconDesc;
    if (caption) this.node.get("Background/txt").need(Label).string = caption;
    // It comes with its picture, not before.
    this.node.scale = 0;
    const appear = () => tween(this.node).to(0.35, { scale: 1 }, "backOut").start();
    this.LoadImage(this.node.find("Background/icon"), `texture/gift/icon_${id}`, appear, appear);
  }
}
