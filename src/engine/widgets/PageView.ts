import { register } from "../core/classes";
import type { WheelEvent } from "../input/WheelEvent";
import { ScrollView } from "./ScrollView";

/** Speed from which a short flick turns the page. */
const FLICK = 350;
const TURN_TIME = 0.3;

/** Shows one child of its content at a time; all are as wide as the window. Emits "page" when another one comes. */
export class PageView extends ScrollView {
  static {
    register(PageView, "PageView");
  }
  override horizontal = true;
  override vertical = false;
  private current = 0;

  get pageCount(): number {
    return this.content.children.filter((page) => page.active).length;
  }

  get page(): number {
    return this.current;
  }

  turnTo(page: number, seconds = TURN_TIME): void {
    const wanted = Math.max(0, Math.min(this.pageCount - 1, page));
    const isNew = wanted !== this.current;
    this.current = wanted;
    this.scrollToOffset({ x: -wanted * this.pageWidth, y: 0 }, seconds);
    if (isNew) this.node.emit("page", this);
  }

  private get pageWidth(): number {
    return this.content.parent!.width;
  }

  protected override release(): void {
    const flick = Math.abs(this.speed.x) > FLICK ? -Math.sign(this.speed.x) : 0;
    const nearest = Math.round(-this.offset.x / this.pageWidth);
    this.turnTo(flick && nearest === this.current ? this.current + flick : nearest);
  }

  protected override wheel(event: WheelEvent): void {
    event.stopPropagation();
    // One turn of the wheel comes as many events.
    if (!this.travel) this.turnTo(this.current + Math.sign(event.deltaY));
  }
}
