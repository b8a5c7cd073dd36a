import { engine, isValid, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Native } from "@/platform/Native";
import { NativePay } from "@/platform/NativePay";
import { platformServices } from "@/platform/platformServices";
import { BaseUI } from "@/vq/scripts/BaseUI";
import { VqRoot } from "@/vq/scripts/VqRoot";
import { vq } from "@/vq/scripts/vq";
import { startScene } from "./startScene";
import { UpdateManager } from "./UpdateManager";

/** Shows the start picture while the framework loads, then hands over to it. */
export class Main extends BaseUI {
  static {
    register(Main, "Main");
  }

  /** Replaces what follows the framework's arrival; tests use it to do without screens. */
  private instead: (() => void) | null = null;
  private tipsView!: SceneNode;

  /** Begins the game in an empty scene. */
  static start(platform = platformServices, instead: (() => void) | null = null): void {
    vq.usePlatform(platform);
    // For the console, and for a native app around the game.
    Object.assign(globalThis, { vq, GameManager, native: Native, nativePay: NativePay.getInstance() });
    const scene = startScene();
    scene.need(Main).instead = instead;
    engine.scene.addChild(scene);
  }

  protected override onAwake(): void {
    const { screen } = engine;
    const isNarrow = screen.ratio < 1334 / 750;
    screen.fit(isNarrow, !isNarrow);
    this.tipsView = this.node.get("bg/tips");
    this.onClick(this.tipsView.get("button"), () => UpdateManager.getInstance().upApp());
  }

  protected override onStart(): void {
    this.enterGame();
  }

  toUpdate(): void {
    UpdateManager.getInstance().doUpdate();
  }

  private enterGame(): void {
    const bg = this.node.get("bg");
    tween(bg.get("logo")).to(2, { scale: 1.2 }).to(2, { scale: 1 }).forever().start();
    engine.assets.loadBundle("vq", (failure) => {
      if (failure) {
        console.error("vq包加载出错！", failure);
        return;
      }
      engine.assets.load("vq", "prefab/Root", "prefab", (error, prefab) => {
        if (!prefab || !isValid(this.node)) {
          console.error("vq_root加载出错！", error);
          return;
        }
        const root = prefab.data();
        if (this.instead) root.getComponent(VqRoot)?.destroy();
        this.node.addChild(root);
        bg.active = false;
        this.instead?.();
      });
    });
  }
}
