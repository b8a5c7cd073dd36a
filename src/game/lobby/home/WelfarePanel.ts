import { engine, register, type SceneNode, Toggle, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

const SECONDS = 0.2;
const HANDLE = { usual: 130, wide: 180, outside: 16 };
/** The least room before the first button. */
const START = 40;
const MARGIN = 60;

/** What a camera at the side of the screen takes beyond the margin that all buttons have. */
export const notchBeyondMargin = (): number => Math.max(0, engine.screen.inset - MARGIN);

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

  private get start(): number {
    return Math.max(START, engine.screen.inset);
  }

  /** It lies at the edge of the screen, with its face beside the camera. */
  private placeHandle(): void {
    const { handle, edge } = this;
    const width = (vq.isFringeScreen() ? HANDLE.wide : HANDLE.usual) + notchBeyondMargin();
    handle.width = handle.get("welfareBg").width = width;
    handle.x = edge - HANDLE.outside + width / 2;
  }

  /** Closed at once. */
  reset(): void {
    this.placeHandle();
    for (const node of [this.column, this.backing]) {
      node.stopActions();
      node.x = 2 * this.edge;
    }
    this.panel.active = false;
    this.showHandle();
  }

  private showHandle(): void {
    this.handle.need(Toggle).isChecked = false;
    this.handle.active = this.column.children.some(({ active }) => active);
  }

  /** To be called when something in the drawer has changed. An empty one has no handle. */
  showNews(): void {
    if (!this.panel.active) this.showHandle();
    this.handle.get("welfareBg/red_point").active = this.hasNews();
  }

  open(): void {
    const { column, backing, edge, start } = this;
    this.panel.active = true;
    this.handle.active = false;
    this.handle.get("welfareBg/red_point").active = false;
    for (const node of [column, backing]) {
      node.stopActions();
      node.x = 2 * edge;
    }
    this.scheduleOnce(() => {
      backing.width = start + column.width + 20;
    }, 0);
    tween(column)
      .to(SECONDS, { x: edge + start })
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
