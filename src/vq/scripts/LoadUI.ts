import { register } from "@/engine";
import { UIView } from "./UIView";

/** The loading panel with its turning wheel. */
export class LoadUI extends UIView {
  static {
    register(LoadUI, "LoadUI");
  }

  override update(dt: number): void {
    const wheel = this.view.get("load");
    wheel.angle = (wheel.angle - 300 * dt) % 360;
  }
}
