import { Label, register, textMeasure } from "@/engine";
import { Component } from "@/vq/scripts/Component";

const GAP = 8;

/** Keeps a button's picture close to its text, both together in the middle, in every language. */
export class IconBesideText extends Component {
  static {
    register(IconBesideText, "IconBesideText");
  }
  textName = "txt";
  iconName = "icon";
  /** Width for both together. */
  room = 0;
  private shown = "";

  override update(): void {
    const icon = this.node.get(this.iconName);
    const text = this.node.get(this.textName);
    const label = text.need(Label);
    const taken = icon.active ? icon.width + GAP : 0;
    const shown = `${taken} ${label.string}`;
    if (shown === this.shown) return;
    this.shown = shown;
    text.width = this.room - taken;
    const used = Math.min(text.width, textMeasure.block(label.string, label).width);
    icon.x = -(used + GAP) / 2;
    text.x = taken / 2;
  }
}
