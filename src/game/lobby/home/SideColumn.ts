import { engine, Layout, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** A button with the gap below it. */
const ROW = 108;

/** As many buttons stand below each other as the screen's height allows; the others follow further inwards. */
export class SideColumn extends Component {
  static {
    register(SideColumn, "SideColumn");
  }
  /** Height that others take above and below. */
  taken = 0;

  protected override onAwake(): void {
    engine.screen.events.on("resize", this.fit, this);
    this.fit();
  }

  protected override onClose(): void {
    engine.screen.events.offTarget(this);
  }

  private fit(): void {
    const layout = this.node.need(Layout);
    layout.rows = Math.floor((engine.screen.height - this.taken) / ROW);
    layout.update();
  }
}
