import type { SceneNode } from "@/engine";
import type { BaseUI } from "@/vq/scripts/BaseUI";

/** Seconds without a hit on a house or boss until the player is told to go on. */
const PATIENCE = 5;
/** Seconds that the advice stays at least. */
const LEAST_SHOWN = 3;

/** Seconds without a foe in sight before the player is sent on. */
const CALM = 1;

/** Tells the player on land to go on, or to strike the house at hand. */
export class ArrowHint {
  private tipTime = 0;
  private waitTime = 0;
  private isNear = false;

  constructor(
    private readonly node: SceneNode,
    private readonly loader: BaseUI,
  ) {
    node.active = false;
  }

  hide(): void {
    this.node.active = false;
  }

  /** Forgets a house without touching what is shown. */
  forgetHouse(): void {
    this.isNear = false;
  }

  set nearBuild(value: boolean) {
    if (value === this.isNear) return;
    this.isNear = value;
    this.node.active = false;
  }
  get nearBuild(): boolean {
    return this.isNear;
  }

  /** A house or boss was hit: the player knows what to do. */
  targetHit(): void {
    this.tipTime = 0;
    if (this.waitTime >= LEAST_SHOWN && !this.isNear) this.node.active = false;
  }

  /** Whoever has foes in sight isn't told to go on. */
  update(dt: number, hasFoes: boolean): void {
    if (this.isNear) {
      if (!this.node.active) this.show("guide_attack");
      return;
    }
    if (hasFoes) {
      this.tipTime = Math.min(this.tipTime + dt, PATIENCE - CALM);
      this.node.active = false;
      return;
    }
    if (this.tipTime < PATIENCE) {
      this.tipTime += dt;
      if (this.tipTime >= PATIENCE && !this.node.active) {
        this.show("guide_go");
        this.waitTime = 0;
      }
    }
    if (this.waitTime < LEAST_SHOWN) this.waitTime += dt;
  }

  private show(picture: string): void {
    this.node.active = true;
    this.loader.LoadImage(this.node.get("img"), `texture/gameUI/${picture}`);
    this.loader.LoadImage(this.node.get("lbl_go"), `texture/gameUI/${picture}_lbl`);
  }
}
