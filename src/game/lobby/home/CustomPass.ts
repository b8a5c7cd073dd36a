/*
 * Shows one city's picture and switches it between full size in its own colours and a smaller grey
 * state, at once when the card is filled and with a short tween when the selection changes.
 */
import { register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

const WHITE = 0xffffff;
const GREY = 0x969696;
const SMALL = 0.8;

/** The card of one city on the wheel. */
export class CustomPass extends Component {
  static {
    register(CustomPass, "CustomPass");
  }
  /** Its chapter, from 0. */
  curIndex = 0;

  private get picture(): SceneNode {
    return this.node.get("img_customsPass");
  }

  init(index: number): void {
    this.curIndex = index;
    this.LoadImage(this.picture, `texture/homeUI/${GameManager.customManager.customs[index].url}`);
    this.node.stopActions();
    // Until a selection arrives, the first sibling counts as the selected card.
    this.show(this.node.siblingIndex === 0);
  }

  private show(isSelected: boolean): void {
    this.node.scale = isSelected ? 1 : SMALL;
    this.picture.color = isSelected ? WHITE : GREY;
  }

  setSelect(isSelected: boolean): void {
    this.node.stopActions();
    // Only the scale is animated; the tint changes at the end, in show.
    tween(this.node)
      .to(0.2, { scale: isSelected ? 1 : SMALL })
      .call(() => this.show(isSelected))
      .start();
  }
}
