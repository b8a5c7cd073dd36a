import { engine, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** More would push the outer stages off the screen. */
const MOST = 1.08;

/** Enlarges a map until its picture covers the screen; what is then still missing is stretched. */
export class FitMap extends Component {
  static {
    register(FitMap, "FitMap");
  }

  /** The map scrolls sideways, so only its height has to reach. */
  scrolls = false;

  protected override onStart(): void {
    engine.screen.events.on("resize", this.fit, this);
    this.fit();
  }

  protected override onDisable(): void {
    engine.screen.events.offTarget(this);
  }

  private fit(): void {
    if (this.scrolls) {
      this.node.scale = Math.max(1, engine.screen.height / this.node.height);
      return;
    }
    const picture = this.node.get("map");
    const scale = Math.max(engine.screen.width / picture.width, engine.screen.height / picture.height, 1);
    this.node.scale = Math.min(scale, MOST);
    picture.scale = scale / this.node.scale;
  }
}
