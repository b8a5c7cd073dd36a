/*
 * Draws one cell of the gift screen's pack selector and lets a tap choose its pack. The choice
 * lives in `giftMgr.giftId`, not in the cell: a tap writes it and triggers UPDATE_GIFT_SELECT,
 * upon which each listening cell compares that id with its own.
 */
import { Label, register, Sprite, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { itemLook } from "../items/itemLook";

/** One of the packs to choose from on the gift screen. */
export class GiftBtnItem extends Component {
  static {
    register(GiftBtnItem, "GiftBtnItem");
  }
  private packId = 0;

  protected override onAwake(): void {
    const { event } = vq;
    this.onClick(this.node, () => {
      // Must come before the event, since the listeners read the new id from giftMgr.
      GameManager.giftMgr.giftId = this.packId;
      event.trigger(event.events.UPDATE_GIFT_SELECT);
    });
    event.add(event.events.UPDATE_GIFT_SELECT, this, this.showSelected);
  }

  init({ id, rewards = [], groups, groupBtns }: GiftRow): void {
    // Set before `showSelected` below, which compares it with the chosen id.
    this.packId = id;
    const face = this.node.get("face");
    const [best] = rewards;
    face.get("bg").need(Sprite).picture = kit(`card-${best ? itemLook(best).rarity : "rare"}`);
    this.LoadImage(face.get("icon"), `texture/gift/icon_${id}`);
    // The packs of a family may share a picture; their letters tell them apart.
    face.get("letter").need(Label).string = (groups && groupBtns?.[groups.indexOf(id)]?.at(-1)) ?? "";
    this.showSelected();
  }

  private showSelected(): void {
    const isSelected = GameManager.giftMgr.giftId === this.packId;
    const face = this.node.get("face");
    face.get("checkmark").active = isSelected;
    // Ends a scaling still under way, so that two quick choices don't pull the face to different
    // sizes.
    face.stopActions();
    tween(face)
      .to(0.15, { scale: isSelected ? 1 : 0.9 }, "backOut")
      .start();
  }
}
