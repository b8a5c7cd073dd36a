import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { SceneNode } from "../core/SceneNode";

interface Size {
  width: number;
  height: number;
}

/**
 * Puts its node's active children in a row (from the left), a column (from the top) or a grid of rows.
 * A column with a limit of `rows` goes on beside itself, away from the side at which its node is anchored.
 * Their scale doesn't count: a child that is pressed or pulses must not move the others.
 */
export class Layout extends Component {
  static {
    register(Layout, "Layout");
  }
  type: "row" | "column" | "grid" | "none" = "none";
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** How many children a column takes before the next one begins; 0 for all. */
  rows = 0;
  /** The node takes the length that its children need; a grid keeps its width. */
  resize = false;
  /** The rows of a grid stand in its middle instead of beginning at the left. */
  centred = false;
  private seen: number[] = [];

  protected override onEnable(): void {
    this.update();
  }

  /** Places the children now; the engine's own calls do so only after a change. */
  override update(frame?: number): void {
    if (this.type === "none") return;
    const children = this.node.children.filter((child) => child.active);
    const state = this.state(children);
    const isSame = state.length === this.seen.length && state.every((value, i) => value === this.seen[i]);
    if (frame !== undefined && isSame) return;
    const sizes = children.map(({ width, height }) => ({ width, height }));
    if (this.type === "row") this.placeRow(children, sizes);
    else if (this.type === "column") this.placeColumn(children, sizes);
    else this.placeGrid(children, sizes);
    this.seen = this.state(children);
  }

  /** Everything that decides the places. */
  private state(children: SceneNode[]): number[] {
    const { width, height, anchorX, anchorY } = this.node;
    const state = [width, height, anchorX, anchorY, this.spacingX, this.spacingY, this.rows];
    for (const child of children) {
      state.push(child.width, child.height, idOf(child));
    }
    return state;
  }

  private get left(): number {
    return -this.node.anchorX * this.node.width + this.paddingLeft;
  }

  private get top(): number {
    return (1 - this.node.anchorY) * this.node.height - this.paddingTop;
  }

  private placeRow(children: SceneNode[], sizes: Size[]): void {
    if (this.resize) {
      const gaps = Math.max(0, sizes.length - 1) * this.spacingX;
      const length = sizes.reduce((sum, size) => sum + size.width, gaps);
      this.node.width = this.paddingLeft + length + this.paddingRight;
    }
    let x = this.left;
    for (const [i, child] of children.entries()) {
      const { width } = sizes[i]!;
      child.x = x + child.anchorX * width;
      x += width + this.spacingX;
    }
  }

  private placeColumn(children: SceneNode[], sizes: Size[]): void {
    const rows = this.rows || Math.max(1, sizes.length);
    const columns: Size[] = [];
    for (const [i, { width, height }] of sizes.entries()) {
      const column = (columns[Math.floor(i / rows)] ??= { width: 0, height: -this.spacingY });
      column.width = Math.max(column.width, width);
      column.height += height + this.spacingY;
    }
    if (this.resize) {
      this.node.height =
        this.paddingTop + Math.max(0, ...columns.map(({ height }) => height)) + this.paddingBottom;
      if (this.rows) this.node.width = columns.reduce((sum, { width }) => sum + width + this.spacingX, 0);
    }
    const inward = this.node.anchorX === 1 ? -1 : 1;
    let x = 0;
    let y = 0;
    for (const [i, child] of children.entries()) {
      const column = columns[Math.floor(i / rows)]!;
      if (i % rows === 0) {
        y = this.top;
        if (i) x += inward * (columns[i / rows - 1]!.width + this.spacingX);
      }
      const { height } = sizes[i]!;
      child.y = y - (1 - child.anchorY) * height;
      if (this.rows) child.x = x + (inward * column.width) / 2;
      y -= height + this.spacingY;
    }
  }

  private placeGrid(children: SceneNode[], sizes: Size[]): void {
    const room = this.node.width - this.paddingLeft - this.paddingRight;
    const rows: number[][] = [];
    let used = Number.POSITIVE_INFINITY;
    for (const [i, { width }] of sizes.entries()) {
      if (used + width > room + 0.01) {
        rows.push([]);
        used = 0;
      }
      rows.at(-1)!.push(i);
      used += width + this.spacingX;
    }
    const heights = rows.map((row) => Math.max(...row.map((i) => sizes[i]!.height)));
    if (this.resize) {
      const gaps = Math.max(0, rows.length - 1) * this.spacingY;
      const length = heights.reduce((sum, height) => sum + height, gaps);
      this.node.height = this.paddingTop + length + this.paddingBottom;
    }
    let y = this.top;
    for (const [r, row] of rows.entries()) {
      const length = row.reduce((sum, i) => sum + sizes[i]!.width + this.spacingX, -this.spacingX);
      let x = this.left + (this.centred ? (room - length) / 2 : 0);
      for (const i of row) {
        const child = children[i]!;
        const { width, height } = sizes[i]!;
        child.setPosition(x + child.anchorX * width, y - (1 - child.anchorY) * height);
        x += width + this.spacingX;
      }
      y -= heights[r]! + this.spacingY;
    }
  }
}

const ids = new WeakMap<SceneNode, number>();
let nextId = 1;

/** A number that tells nodes apart, to see whether their order has changed. */
function idOf(node: SceneNode): number {
  let id = ids.get(node);
  if (!id) ids.set(node, (id = nextId++));
  return id;
}
