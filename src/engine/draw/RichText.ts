/*
 * Shows tagged text as a list of placed spans and makes the links in it touchable. A new text or
 * style leads to a layout, which parses and breaks the text, places each run, sizes the node and
 * then listens for touches if there is a link. The touch handler searches the same spans, so what
 * is hit agrees with the last layout.
 */
import { register } from "../core/classes";
import type { NodeTouchEvent } from "../input/TouchEvent";
import type { Outline, TextStyle } from "./Label";
import { breakRichText, parseRichText, type RichLink } from "./parseRichText";
import { TextDrawable } from "./TextDrawable";
import { baseline, type TextSpan } from "./TextSpan";

/** A finger that has moved farther than this was scrolling. */
const SLOP = 20;

/**
 * Text with tags for colour, size and the like; see `parseRichText`. The node takes the text's size.
 * A touched link emits "link" on the node, with its handler's name and its parameter.
 */
export class RichText extends TextDrawable {
  static {
    register(RichText, "RichText");
  }
  private style = {
    fontSize: 24,
    lineHeight: 0,
    maxWidth: 0,
    bold: false,
    align: "left" as TextStyle["align"],
    outline: null as Outline | null,
  };
  /**
   * Made anew by each layout. Distances are from the box's upper left corner, with y growing
   * downwards.
   */
  spans: (TextSpan & { link?: RichLink; top: number; lineHeight: number })[] = [];

  protected override onEnable(): void {
    // What it shows now is its text, whatever language that was in.
    this.source = this.text;
    this.follow();
  }

  protected override onDisable(): void {
    this.unfollow();
  }

  get fontSize() {
    return this.style.fontSize;
  }
  set fontSize(value: number) {
    this.restyle({ fontSize: value });
  }
  /** 0: 1.2 of the letters' size */
  get lineHeight() {
    return this.style.lineHeight || this.style.fontSize * 1.2;
  }
  set lineHeight(value: number) {
    this.restyle({ lineHeight: value });
  }
  /** Lines are broken at this width; 0 for none. */
  get maxWidth() {
    return this.style.maxWidth;
  }
  set maxWidth(value: number) {
    this.restyle({ maxWidth: value });
  }
  get bold() {
    return this.style.bold;
  }
  set bold(value: boolean) {
    this.restyle({ bold: value });
  }
  get align() {
    return this.style.align;
  }
  set align(value: TextStyle["align"]) {
    this.restyle({ align: value });
  }
  get outline() {
    return this.style.outline;
  }
  set outline(value: Outline | null) {
    this.restyle({ outline: value });
  }

  private restyle(change: Partial<RichText["style"]>): void {
    Object.assign(this.style, change);
    this.layout();
  }

  protected override layout(): void {
    const { fontSize, bold, maxWidth, align } = this.style;
    const lines = breakRichText(parseRichText(this.text, { fontSize, bold, underline: false }), maxWidth);
    // With a maximum width the box keeps that width even if the text is narrower; otherwise the
    // longest line decides. There is at least one line, even for an empty text.
    const width = maxWidth || Math.max(...lines.map((line) => line.width));
    let top = 0;
    this.spans = lines.flatMap((line) => {
      // A line without runs gives 0 here and falls back to the label's own size, so blank lines
      // keep their height.
      const largest = Math.max(0, ...line.runs.map((run) => run.style.fontSize)) || fontSize;
      // Large letters stretch only their own line: at size 24 a line is 28.8 high, but one with a
      // run of size 40 gets 48.
      const lineHeight = Math.max(this.lineHeight, largest * 1.2);
      const free = width - line.width;
      // A line of 140 in a box of 200 leaves 60 free: it starts at 0 for left, 30 for center and
      // 60 for right.
      const left = align === "left" ? 0 : align === "right" ? free : free / 2;
      const y = top + baseline(lineHeight, largest);
      const spans = line.runs.map(({ text, x, width: own, style }) => ({
        ...style,
        text,
        x: left + x,
        y,
        width: own,
        top,
        lineHeight,
      }));
      top += lineHeight;
      return spans;
    });
    this.node.setSize(width, this.text ? top : this.lineHeight);
    const links = this.spans.some((span) => span.link);
    if (links) this.node.on("touch-end", this.touched, this);
    else this.node.off("touch-end", this.touched, this);
    this.redraw();
  }

  private touched(event: NodeTouchEvent): void {
    if (!this.enabled || Math.hypot(event.x - event.start.x, event.y - event.start.y) > SLOP) return;
    const { node } = this;
    const at = event.in(node);
    // The touch is measured from the node's anchor with y upwards, the spans from the upper left
    // with y downwards. On a node of 200 by 50 with its anchor in the middle, (-40, 10) becomes
    // (60, 15).
    const x = at.x + node.anchorX * node.width;
    const y = (1 - node.anchorY) * node.height - at.y;
    // The whole height of the line counts, not just the letters, which makes small links easier to
    // hit.
    const { link } =
      this.spans.find(
        (span) =>
          span.link &&
          x >= span.x &&
          x <= span.x + span.width &&
          y >= span.top &&
          y <= span.top + span.lineHeight,
      ) ?? {};
    if (link) node.emit("link", link.handler, link.param);
  }
}
