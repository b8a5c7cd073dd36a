import { copyNode, Layout, register, type SceneNode, ScrollView } from "@/engine";
import { Component } from "./Component";
import type { NodePool } from "./NodePool";

type Item = Record<string, (entry: unknown, index: number) => void>;

/**
 * A long list with few nodes. They show a part of the entries; a node that leaves at one end comes back at the
 * other with the next entry, and the content moves by as much, so that nothing jumps.
 */
export class ScrollSort extends Component {
  static {
    register(ScrollSort, "ScrollSort");
  }
  itemWidth = 100;
  itemHeight = 100;

  data: unknown[] = [];
  comp = "";
  funName = "init";
  /** How many nodes there are. */
  showMaxCount = 0;
  /** The entry that the first node shows. */
  drawIndex = 0;
  itemList: unknown[] = [];
  private lastOffset = 0;
  private make: () => SceneNode = () => this.content;

  protected override onAwake(): void {
    this.node.on("scrolling", this.scrolled, this);
  }

  get scrollView(): ScrollView {
    return this.node.need(ScrollView);
  }
  get content(): SceneNode {
    return this.scrollView.content;
  }
  private get mask(): SceneNode {
    return this.content.parent!;
  }
  private get layout(): Layout {
    return this.content.need(Layout);
  }
  private get isRow(): boolean {
    return this.layout.type === "row";
  }

  /** Nodes side by side. */
  private get columns(): number {
    if (this.layout.type === "column") return 1;
    const room = this.mask.width / (this.itemWidth + this.layout.spacingX);
    return this.isRow ? Math.ceil(room) : Math.floor(room);
  }

  /** Nodes one below the other. */
  private get rows(): number {
    return this.isRow ? 1 : Math.floor(this.mask.height / (this.itemHeight + this.layout.spacingY));
  }

  /** How many nodes go from one end to the other at a time. */
  private get stride(): number {
    return this.isRow ? this.rows : this.columns;
  }

  /** Builds the list with nodes of a pool; answers the node of the start entry. */
  initCreate(pool: NodePool, data: unknown[], comp: string, start = 0, funName = "init"): SceneNode | null {
    return this.build(() => pool.get(), data, comp, start, funName);
  }

  /** The same with copies of a node. */
  initCreateByNode(
    template: SceneNode,
    data: unknown[],
    comp: string,
    start = 0,
    funName = "init",
  ): SceneNode | null {
    return this.build(() => copyNode(template), data, comp, start, funName);
  }

  private build(
    make: () => SceneNode,
    data: unknown[],
    comp: string,
    start: number,
    funName: string,
  ): SceneNode | null {
    this.make = make;
    this.data = data;
    this.comp = comp;
    this.funName = funName;
    const { columns, rows, stride, content, mask } = this;
    this.showMaxCount = columns * rows ? columns * rows + 2 * stride : 0;
    this.scrollView.stop();
    if (this.isRow) content.x = -mask.width / 2;
    else content.y = mask.height / 2;
    const last = Math.max(0, data.length - this.showMaxCount);
    this.drawIndex = Math.min(last, start - (start % Math.max(1, stride)));
    for (let i = 0; i < this.showMaxCount; i++) this.bind(this.slot(i), this.drawIndex + i);
    for (const extra of content.children.slice(this.showMaxCount)) extra.active = false;
    this.layout.update();
    this.lastOffset = this.offset;
    return start in data ? (content.children[start - this.drawIndex] ?? null) : null;
  }

  private slot(index: number): SceneNode {
    const known = this.content.children[index];
    if (known) return known;
    const node = this.make();
    this.content.addChild(node);
    this.itemList.push(node.getComponent(this.comp));
    return node;
  }

  private bind(node: SceneNode, index: number): void {
    node.active = index in this.data;
    if (node.active) node.need<Component & Item>(this.comp)[this.funName]!(this.data[index], index);
  }

  /** Shows the entries as they are now, without moving the list. */
  redraw(data: unknown[]): void {
    this.data = data;
    for (let i = 0; i < this.showMaxCount; i++) this.bind(this.slot(i), this.drawIndex + i);
    this.layout.update();
  }

  /** Replaces the entries; what is shown stays until it scrolls. */
  updateData(data: unknown[]): void {
    this.data = data;
  }

  recycle(): void {
    this.itemList = [];
  }

  /** Grows on the way to the end. */
  private get offset(): number {
    const { x, y } = this.scrollView.offset;
    return this.isRow ? -x : y;
  }

  private scrolled(): void {
    const isBack = this.offset < this.lastOffset;
    if (isBack) while (this.offset < 0 && this.drawIndex > 0) this.step(-1);
    else
      while (this.offset > this.farEnd && this.drawIndex + this.showMaxCount < this.data.length) this.step(1);
    this.lastOffset = this.offset;
  }

  private get farEnd(): number {
    const { x, y } = this.scrollView.farOffset;
    return this.isRow ? -x : y;
  }

  /** Takes one row of nodes from one end to the other. */
  private step(way: 1 | -1): void {
    const { content, layout } = this;
    for (let i = 0; i < this.stride; i++) {
      this.drawIndex += way;
      const node = content.children[way > 0 ? 0 : this.showMaxCount - 1]!;
      this.bind(node, way > 0 ? this.drawIndex + this.showMaxCount - 1 : this.drawIndex);
      node.siblingIndex = way > 0 ? this.showMaxCount - 1 : 0;
    }
    if (this.isRow) content.x += way * (this.itemWidth + layout.spacingX);
    else content.y -= way * (this.itemHeight + layout.spacingY);
    layout.update();
  }
}
