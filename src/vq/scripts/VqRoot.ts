import { register } from "@/engine";
import { Component } from "./Component";
import { vq } from "./vq";

/** Starts the framework and opens the first screen. */
export class VqRoot extends Component {
  static {
    register(VqRoot, "VqRoot");
  }

  protected override onAwake(): void {
    this.start();
  }

  private async start(): Promise<void> {
    await vq.init();
    vq.ui.UImodel.showLoad();
    this.loadBundle(() => {
      vq.ui.UImodel.hideLoad();
      vq.ui.openUI(vq.ui.views.login, () => {
        this.node.get("bg").active = false;
      });
    });
  }

  /** The texts may come while the first screen starts. */
  loadBundle(done: () => void): void {
    vq.loadBundle("res", () =>
      vq.loadBundle("script", () => {
        vq.loadBundle("languages");
        done();
      }),
    );
  }

  override update(dt: number): void {
    vq.adMgr?.onUpdateTick(dt);
  }
}
