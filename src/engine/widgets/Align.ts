import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { SceneNode } from "../core/SceneNode";

/**
 * Keeps its node at the edges of its parent. Margins are numbers, null for those that don't matter;
 * two opposite margins stretch the node.
 */
export class Align extends Component {
  static {
    register(Align, "Align");
  }
  top: number | null = null;
  bottom: number | null = null;
  left: number | null = null;
  right: number | null = null;
  /** Distance from the parent's middle. */
  horizontalCenter: number | null = null;
  verticalCenter: number | null = null;
  private watched: SceneNode | null = null;
  private readonly follow = () => this.update();

  protected override onEnable(): void {
    this.watched = this.node.parent;
    this.watched?.on("size-changed", this.follow);
    this.update();
  }

  protected override onDisable(): void {
    this.watched?.off("size-changed", this.follow);
    this.watched = null;
  }

  /** Aligns now. The engine's own calls at each frame, which bring a time, are left alone: code may move the node. */
  override update(frame?: number): void {
    const { node } = this;
    const { parent } = node;
    if (!parent || frame !== undefined) return;
    const { left, right, top, bottom, horizontalCenter, verticalCenter } = this;
    const low = { x: -parent.anchorX * parent.width, y: -parent.anchorY * parent.height };
    const high = { x: low.x + parent.width, y: low.y + parent.height };
    const scaleX = Math.abs(node.scaleX) || 1;
    const scaleY = Math.abs(node.scaleY) || 1;
    if (left !== null && right !== null) node.width = (parent.width - left - right) / scaleX;
    if (top !== null && bottom !== null) node.height = (parent.height - top - bottom) / scaleY;
    const width = node.width * scaleX;
    const height = node.height * scaleY;
    if (left !== null) node.x = low.x + left + node.anchorX * width;
    else if (right !== null) node.x = high.x - right - (1 - node.anchorX) * width;
    else if (horizontalCenter !== null)
      node.x = (low.x + high.x) / 2 + horizontalCenter + (node.anchorX - 0.5) * width;
    if (bottom !== null) node.y = low.y + bottom + node.anchorY * height;
    else if (top !== null) node.y = high.y - top - (1 - node.anchorY) * height;
    else if (verticalCenter !== null)
      node.y = (low.y + high.y) / 2 + verticalCenter + (node.anchorY - 0.5) * height;
  }
}
