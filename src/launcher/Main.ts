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

/** Milliseconds until a failed start is tried again. */
const RETRY = 3500;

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
    tween(this.node.get("bg/logo")).to(2, { scale: 1.2 }).to(2, { scale: 1 }).forever().start();
    this.loadFramework();
  }

  /** Nothing stands yet that could ask the player, so it is tried until it works; the page tells of it. */
  private loadFramework(): void {
    const fail = (error: Error | null) => {
      console.warn("vq_root加载出错！", error);
      engine.events.emit("start-stuck", true);
      engine.clock.after(RETRY, () => this.loadFramework());
    };
    engine.assets.loadBundle("vq", (failure) => {
      if (failure) {
        fail(failure);
        return;
      }
      engine.assets.load("vq", "prefab/Root", "prefab", (error, prefab) => {
        if (!isValid(this.node)) return;
        if (!prefab) {
          fail(error);
          return;
        }
        engine.events.emit("start-stuck", false);
        const root = prefab.data();
        if (this.instead) root.getComponent(VqRoot)?.destroy();
        this.node.addChild(root);
        this.node.get("bg").active = false;
        this.instead?.();
      });
    });
  }
}
