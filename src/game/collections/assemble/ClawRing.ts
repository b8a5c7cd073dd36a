import { type NodeTouchEvent, register, type SceneNode, Sprite, tween } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { Claw } from "@/game/player/views/Claw";
import { wornClawSkin } from "@/game/player/views/wornClawSkin";
import { GameManager } from "@/game/services/GameManager";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { cheer, kit } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { ringClaws } from "./clawTrade";
import { clawInSlot, SLOTS, slotAt } from "./ringAngles";

/** The tentacles around the head, and the places that light up while one is being put in. */
export class ClawRing extends Component {
  static {
    register(ClawRing, "ClawRing");
  }
  angles: number[] = [];
  private curTrench!: SceneNode;
  private trenchBg!: SceneNode;
  private marks!: SceneNode[];

  protected override onAwake(): void {
    this.curTrench = this.node.get("curTrench");
    this.trenchBg = this.node.get("trenchBg");
    this.marks = this.trenchBg.get("selects").children;
  }

  draw(): void {
    const { shopManager, resManager } = GameManager;
    const pool = resManager.rolePools.getPool("claw")!;
    const ids = ringClaws();
    const claws = this.curTrench.children;
    this.angles = getClawAngleList(ids.length);
    ids.forEach((id, i) => {
      const row = shopManager.clawConf.get(id);
      if (!row) return;
      let node = claws[i];
      if (!node) this.curTrench.addChild((node = pool.get()));
      this.showClaw(node, row, this.angles[i]);
      // Neighbours curl opposite ways.
      node.get("body").scaleX = i % 2 ? 1 : -1;
    });
    while (claws.length > ids.length) this.recycle(claws[claws.length - 1]);
  }

  /** A tentacle that stays what it is makes room for new ones without beginning anew. */
  private showClaw(node: SceneNode, row: ClawRow, angle: number): void {
    const claw = node.need(Claw);
    const name = wornClawSkin(row.id) || row.res;
    node.stopActions();
    node.scale = 1;
    if (claw.skeleton.data !== `res/skeleton/claw/${name}/${name}`) {
      claw.Init(row, angle);
      node.scale = 0.3;
      tween(node).to(0.35, { scale: 1 }, "backOut").start();
    } else {
      const way = ((angle - node.angle + 540) % 360) - 180;
      tween(node)
        .to(0.3, { angle: node.angle + way }, "quadOut")
        .set({ angle })
        .start();
    }
  }

  /** Cheers for a tentacle that was put in. */
  celebrate(): void {
    cheer(this.node.get("stars"));
  }

  private recycle(node: SceneNode): void {
    node.stopActions();
    node.scale = 1;
    node.get("body").scaleX = 1;
    node.need(Claw).onRecycle();
    GameManager.resManager.rolePools.getPool("claw")?.put(node);
  }

  /** The pooled tentacles must outlive the screen. */
  release(): void {
    for (const node of [...this.curTrench.children]) this.recycle(node);
  }

  // Touches

  isOver(touch: NodeTouchEvent): boolean {
    return this.curTrench.holds(touch.in(this.curTrench));
  }

  angleOf(touch: NodeTouchEvent): number {
    return vq.getAngle({ x: 0, y: 0 }, touch.in(this.trenchBg));
  }

  /** The tentacle under a touch's slot, or -1. */
  checkPosIsSelect(angle: number): number {
    return clawInSlot(this.angles, slotAt(angle));
  }

  checkPosIsInstall(angle: number): boolean {
    return this.checkPosIsSelect(angle) < 0;
  }

  // Places

  /** Shows where there is room. */
  checkAllPos(): void {
    this.show("slot-empty", (slot) => clawInSlot(this.angles, slot) < 0);
  }

  /** Shows what can be replaced. */
  checkSelectStatus(): void {
    this.show("slot-selected", (slot) => clawInSlot(this.angles, slot) >= 0);
  }

  private show(picture: string, isShown: (slot: number) => boolean): void {
    for (let slot = 0; slot < SLOTS; slot++) {
      const mark = this.marks[slot];
      mark.active = isShown(slot);
      mark.need(Sprite).picture = kit(picture);
    }
    this.trenchBg.active = true;
  }

  hidePlaces(): void {
    for (const mark of this.marks) mark.active = false;
    this.trenchBg.active = false;
  }
}
