import { register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { tellSoon } from "./tellSoon";

/** One gift pack in a column of them. */
export class BtnGift extends Component {
  static {
    register(BtnGift, "BtnGift");
  }
  giftId = 0;

  protected override onAwake(): void {
    this.onClick(this.node, tellSoon, this, false);
  }

  setGiftId(id: number): void {
    this.giftId = id;
    this.LoadImage(this.node.find("Background/icon"), `texture/gift/icon_${id}`);
  }
}
