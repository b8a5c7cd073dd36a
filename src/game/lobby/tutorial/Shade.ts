/*
 * Blocks the area around the parent node and, while isDark is set, paints it over too. The paint
 * is redone only when the darkness or the hole's size changes.
 */
import { Graphics, HoleBlocker, register } from "@/engine";

const REACH = 4000;
const NIGHT = { color: 0x071a30, alpha: 0.6 };

/** Keeps touches from everything around its parent's area, and can darken it. */
export class Shade extends HoleBlocker {
  static {
    register(Shade, "Shade");
  }
  isDark = false;
  private drawn = "";

  protected override onLoad(): void {
    this.hole = this.node.parent;
  }

  override update(): void {
    const { width, height } = this.hole!;
    const state = this.isDark ? `${width} ${height}` : "";
    if (state === this.drawn) return;
    this.drawn = state;
    const paper = this.node.need(Graphics);
    paper.clear();
    if (!this.isDark) return;
    const [x, y] = [width / 2, height / 2];
    // For a 200 by 100 hole, two wide bands lie beyond y = 50 and y = -50, and two side pieces
    // fill the height between them beyond x = 100 and x = -100. Nothing overlaps, so the alpha
    // stays even.
    paper.rect(-REACH, y, 2 * REACH, REACH, NIGHT);
    paper.rect(-REACH, -y - REACH, 2 * REACH, REACH, NIGHT);
    paper.rect(-REACH, -y, REACH - x, height, NIGHT);
    paper.rect(x, -y, REACH - x, height, NIGHT);
  }
}
