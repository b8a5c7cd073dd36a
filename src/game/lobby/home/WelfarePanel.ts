import { engine, register, type SceneNode, Toggle, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";

const SECONDS = 0.2;

/** A drawer at the left edge: the toggle `btn_welfare` pulls it out and a touch anywhere closes it. */
export class WelfarePanel extends Component {
  static {
    register(WelfarePanel, "WelfarePanel");
  }
  /** Says whether the toggle carries the red dot. */
  hasNews = () => false;
  private handle!: SceneNode;
  private panel!: SceneNode;
  private column!: SceneNode;
  private backing!: SceneNode;

  protected override onAwake(): void {
    this.handle = this.node.get("btn_welfare");
    this.panel = this.node.get("welfareNode");
    this.column = this.panel.get("left_Node");
    this.backing = this.panel.get("welfareBg");
    this.onClick(this.handle, this.open, this, false);
    this.panel.on("touch-end", this.close, this);
    // The edge has moved away from an open drawer.
    engine.screen.events.on("resize", this.reset, this);
  }

  protected override onClose(): void {
    engine.screen.events.offTarget(this);
  }

  private get edge(): number {
    return -engine.screen.width / 2;
  }

  /** Closed at once. */
  reset(): void {
    for (const node of [this.column, this.backing]) {
      node.stopActions();
      node.x = 2 * this.edge;
    }
    this.panel.active = false;
    this.showHandle();
  }

  private showHandle(): void {
    this.handle.need(Toggle).isChecked = false;
    this.handle.active = true;
  }

  showNews(): void {
    this.handle.get("welfareBg/red_point").active = this.hasNews();
  }

  open(): void {
    const { column, backing, edge } = this;
    this.panel.active = true;
    this.handle.active = false;
    this.handle.get("welfareBg/red_point").active = false;
    for (const node of [column, backing]) {
      node.stopActions();
      node.x = 2 * edge;
    }
    this.scheduleOnce(() => {
      backing.width = column.width + 60;
    }, 0);
    tween(column)
      .to(SECONDS, { x: edge + 40 })
      .start();
    tween(backing).to(SECONDS, { x: edge }).start();
  }

  close(): void {
    const { column, backing, edge } = this;
    this.showHandle();
    column.stopActions();
    backing.stopActions();
    tween(backing)
      .to(SECONDS, { x: 2 * edge })
      .start();
    tween(column)
      .to(SECONDS, { x: 2 * edge })
      .call(() => {
        this.panel.active = false;
        this.showNews();
      })
      .start();
  }
}
