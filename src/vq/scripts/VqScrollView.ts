import { register, type SceneNode, ScrollView } from "@/engine";
import { Component } from "./Component";
import type { NodePool } from "./NodePool";

/** The place of one entry; y counts down from the content's upper edge. */
interface Entry {
  x: number;
  y: number;
  width: number;
  height: number;
  active: boolean;
  index: number;
  renderNode: SceneNode | null;
}

const nowhere = -9999;

/** A long list whose entries differ in size. It knows all their places and has nodes for those in view. */
export class VqScrollView extends Component {
  static {
    register(VqScrollView, "VqScrollView");
  }
  /** The gap after each entry. */
  interval = 0;
  /** Entries flow from left to right, in rows. */
  isLayout = false;
  /** Measure each entry instead of the first one. */
  dynamicSize = false;

  info: Entry[] = [];
  private size = 0;
  private pool: NodePool | null = null;
  private refreshItemFunc: (node: SceneNode, index: number) => void = () => {};
  /** Invisible; shows how large an entry will be. */
  private testNode: SceneNode | null = null;
  private renderList: Entry[] = [];
  private endIndex = -1;

  get scorll(): ScrollView {
    return this.node.need(ScrollView);
  }
  get content(): SceneNode {
    return this.scorll.content;
  }
  private get isRow(): boolean {
    return this.scorll.horizontal;
  }
  /** The length of what can be seen. */
  get maxHeight(): number {
    return this.isRow ? this.node.width : this.node.height;
  }

  /** The content's length. */
  get curSize(): number {
    return this.size;
  }
  set curSize(value: number) {
    this.size = value;
    if (this.isRow) this.content.width = value;
    else this.content.height = value;
  }

  protected override onAwake(): void {
    this.node.on("scrolling", this.updateList, this, true);
  }

  /** `refresh` fills a node with the entry of an index; −1 leaves the place of the list as it is. */
  init(
    count: number,
    index: number,
    pool: NodePool,
    refresh: (node: SceneNode, index: number) => void,
  ): void {
    this.pool?.put(this.testNode);
    this.pool = pool;
    this.refreshItemFunc = refresh;
    this.testNode = pool.get();
    this.testNode.opacity = 0;
    this.testNode.y = nowhere;
    this.node.addChild(this.testNode);
    this.renderList = [];
    this.initView(count, index);
  }

  private initView(count: number, index: number): void {
    this.curSize = 0;
    this.info = [];
    for (let i = 0; i < count; i++) this.append(i);
    this.scheduleOnce(() => this.scrollTo(index));
  }

  private append(index: number): void {
    const probe = this.testNode!;
    if (this.dynamicSize) this.refreshItemFunc(probe, index);
    const { width, height } = probe;
    const add = (x: number, y: number) =>
      this.info.push({ x, y, width, height, active: false, index, renderNode: null });
    if (this.isRow) {
      add(this.curSize, 0);
      this.curSize += width + this.interval;
      return;
    }
    if (!this.isLayout) {
      add(0, this.curSize);
      this.curSize += height + this.interval;
      return;
    }
    const last = this.info.at(-1);
    const left = -this.content.width / 2;
    const next = last ? last.x + last.width / 2 + this.interval : left;
    const isNewRow = !last || next + width > -left;
    if (isNewRow) this.curSize += height + this.interval;
    add((isNewRow ? left : next) + width / 2, this.curSize - height - this.interval);
  }

  clearAll(): void {
    this.curSize = 0;
    this.scorll.stop();
    for (const entry of this.info) this.release(entry);
    this.info = [];
    this.renderList = [];
  }

  private release(entry: Entry): void {
    this.pool?.put(entry.renderNode);
    entry.renderNode = null;
  }

  /** Jumps to an entry, by default the last. */
  scrollTo(index = this.info.length - 1): void {
    const entry = this.info[index];
    if (entry) {
      this.scorll.stop();
      if (this.isRow) this.scorll.scrollTo(entry.x / this.curSize, 0);
      else this.scorll.scrollTo(0, 1 - (entry.y + entry.height) / this.curSize);
    }
    this.updateList();
  }

  scrollToTop(): void {
    this.scorll.scrollToTop();
  }

  scrollToBottom(): void {
    this.scorll.scrollToBottom();
  }

  isInBottom(): boolean {
    return this.endIndex === this.info.length - 1;
  }

  /** Appends one entry and follows it when the last one was in view. */
  addInfo(): void {
    const follows = !this.info.length || Boolean(this.info.at(-1)?.renderNode);
    this.refreshItemFunc(this.testNode!, this.info.length);
    this.append(this.info.length);
    if (follows) this.scorll.scrollTo(1, this.isRow ? 1 : 0);
    this.updateList();
  }

  /** Drops the first entry. */
  removeInfo(): void {
    const first = this.info.shift();
    if (!first) return;
    first.active = false;
    this.release(first);
    if (!this.isLayout || this.isRow) {
      const length = (this.isRow ? first.width : first.height) + this.interval;
      for (const entry of this.info) entry[this.isRow ? "x" : "y"] -= length;
      this.curSize -= length;
    }
    this.updateList();
  }

  /** Finds out which entries are in view. */
  private updateList(): void {
    const { x, y } = this.scorll.offset;
    const start = this.isRow ? -x : y;
    const end = start + this.maxHeight;
    for (const [i, entry] of this.info.entries()) {
      const at = this.isRow ? entry.x : entry.y;
      const isSeen = at <= end && at + (this.isRow ? entry.width : entry.height) >= start;
      if (isSeen) {
        entry.index = i;
        this.endIndex = i;
        if (!entry.active && !this.renderList.includes(entry)) this.renderList.push(entry);
      } else this.release(entry);
      entry.active = isSeen;
    }
  }

  /** Draws one entry a frame, so that a jump never costs a long one. */
  override update(_dt: number): void {
    for (let entry = this.renderList.shift(); entry; entry = this.renderList.shift()) {
      if (!entry.active) continue;
      this.draw(entry);
      return;
    }
  }

  private draw(entry: Entry): void {
    if (!entry.renderNode) {
      entry.renderNode = this.pool!.get();
      this.content.addChild(entry.renderNode);
      this.refreshItemFunc(entry.renderNode, entry.index);
      entry.renderNode.opacity = 255;
    }
    entry.renderNode.setPosition(entry.x, -entry.y);
  }
}
