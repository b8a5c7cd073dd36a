import { register } from "../core/classes";
import { TextDrawable } from "./TextDrawable";
import { textMeasure } from "./textMeasure";

/**
 * `none`: the node takes the text's size. `clamp`: cut at the node's size.
 * `shrink`: smaller letters until it fits. `grow`: the width stays, the height follows the lines.
 */
export type Overflow = "none" | "clamp" | "shrink" | "grow";

export interface Outline {
  color: number;
  width: number;
}

/** Everything of a label that decides how its text looks and how much room it takes. */
export interface TextStyle {
  fontSize: number;
  lineHeight: number;
  bold: boolean;
  outline: Outline | null;
  shadow: { color: number; x: number; y: number; blur: number } | null;
  align: "left" | "center" | "right";
}

type StyleField = keyof TextStyle | "valign" | "overflow" | "wrap";

/** Text in the node's colour. */
export class Label extends TextDrawable {
  static {
    register(Label, "Label");
  }
  private style = {
    fontSize: 24,
    lineHeight: 0,
    bold: false,
    outline: null as Outline | null,
    shadow: null as TextStyle["shadow"],
    align: "center" as TextStyle["align"],
    valign: "middle" as "top" | "middle" | "bottom",
    overflow: "none" as Overflow,
    wrap: true,
  };

  protected override onLoad(): void {
    this.follow();
  }

  protected override onDestroy(): void {
    this.unfollow();
  }

  get fontSize() {
    return this.style.fontSize;
  }
  set fontSize(value: number) {
    this.restyle("fontSize", value);
  }
  /** 0: 1.2 of the letters' size */
  get lineHeight() {
    return this.style.lineHeight || this.style.fontSize * 1.2;
  }
  set lineHeight(value: number) {
    this.restyle("lineHeight", value);
  }
  get bold() {
    return this.style.bold;
  }
  set bold(value: boolean) {
    this.restyle("bold", value);
  }
  get outline() {
    return this.style.outline;
  }
  set outline(value: Outline | null) {
    this.restyle("outline", value);
  }
  get shadow() {
    return this.style.shadow;
  }
  set shadow(value: TextStyle["shadow"]) {
    this.restyle("shadow", value);
  }
  get align() {
    return this.style.align;
  }
  set align(value: TextStyle["align"]) {
    this.restyle("align", value);
  }
  get valign() {
    return this.style.valign;
  }
  set valign(value: "top" | "middle" | "bottom") {
    this.restyle("valign", value);
  }
  get overflow() {
    return this.style.overflow;
  }
  set overflow(value: Overflow) {
    this.restyle("overflow", value);
  }
  /** Break lines at the node's width; has no effect with overflow `none`. */
  get wrap() {
    return this.style.wrap;
  }
  set wrap(value: boolean) {
    this.restyle("wrap", value);
  }

  private restyle(field: StyleField, value: unknown): void {
    if (this.style[field] === value) return;
    Object.assign(this.style, { [field]: value });
    this.layout();
  }

  /** Brings the node's size in line with the text; sizes can be read right after an assignment. */
  protected override layout(): void {
    const { overflow } = this.style;
    if (overflow === "none" && !this.node.fixedSize) {
      const size = textMeasure.block(this.text, this);
      this.node.setSize(size.width, size.height);
    } else if (overflow === "grow") {
      this.node.height = textMeasure.block(this.text, this, this.node.width).height;
    }
    this.redraw();
  }
}
