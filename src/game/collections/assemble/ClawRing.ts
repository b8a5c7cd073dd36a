import { type NodeTouchEvent, register, type SceneNode, tween } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { clawRig } from "@/game/player/views/rigs";
import { GameManager } from "@/game/services/GameManager";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { cheer } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { headScale } from "../preview/clawReach";
import { freeLongClaw, loadLongClaw, newLongClaw, shapeLongClaw } from "../preview/longClaw";
import { ringClaws } from "./clawTrade";
import { RingPlaces } from "./RingPlaces";
import { clawInSlot, clawNearest, slotAt } from "./ringAngles";

const SWING = 0.3;
const SHOOT = 0.35;
/** Between two arms when all shoot out. */
const TURN = 0.03;
const AIMED = 1.12;

interface Arm {
  node: SceneNode;
  rig: string;
  depth: number;
}

/** The tentacles around the head; each reaches its place on the window's rim. */
export class ClawRing extends Component {
  static {
    register(ClawRing, "ClawRing");
  }
  angles: number[] = [];
  private arms: Arm[] = [];
  private aimed = -1;
  private curTrench!: SceneNode;
  private trenchBg!: SceneNode;
  private places!: RingPlaces;

  protected override onAwake(): void {
    this.curTrench = this.node.get("curTrench");
    this.trenchBg = this.node.get("trenchBg");
    this.places = new RingPlaces(this.node);
  }

  draw(): void {
    const { clawConf } = GameManager.shopManager;
    const rows = ringClaws().flatMap((id) => clawConf.get(id) ?? []);
    const isOpening = !this.arms.length;
    this.fitArms(rows);
    this.angles = getClawAngleList(rows.length);
    rows.forEach((row, i) => {
      this.place(i, row, isOpening ? i * TURN : 0);
    });
    this.showHead(isOpening);
    this.places.update(this.angles, GameManager.userManager.UserData.clawsID.length);
  }

  /** One arm for each tentacle. Where a new one was put in, the others stay what they are. */
  private fitArms(rows: ClawRow[]): void {
    const { arms } = this;
    while (arms.length > rows.length) freeLongClaw(arms.pop()!.node);
    const isOneMore = arms.length === rows.length - 1;
    const added = isOneMore ? arms.findIndex(({ rig }, i) => rig !== clawRig(rows[i])) : -1;
    if (added >= 0) arms.splice(added, 0, this.newArm());
    while (arms.length < rows.length) arms.push(this.newArm());
  }

  private newArm(): Arm {
    return { node: newLongClaw(this.curTrench), rig: "", depth: 0 };
  }

  private place(i: number, row: ClawRow, delay: number): void {
    const arm = this.arms[i];
    const { node } = arm;
    const rig = clawRig(row);
    const isNew = arm.rig !== rig;
    const lean = shapeLongClaw(node, row, i, this.arms.length, isNew ? 0 : SWING);
    const angle = this.angles[i] + lean;
    arm.depth = node.zIndex;
    node.stopActions();
    node.scaleX = 1;
    if (isNew) {
      arm.rig = rig;
      loadLongClaw(this, node, row);
      node.angle = angle;
      node.scaleY = 0.3;
      tween(node).delay(delay).to(SHOOT, { scaleY: 1 }, "backOut").start();
    } else {
      const way = ((angle - node.angle + 540) % 360) - 180;
      tween(node)
        .to(SWING, { angle: node.angle + way, scaleY: 1 }, "quadOut")
        .set({ angle })
        .start();
    }
  }

  private showHead(isOpening: boolean): void {
    const head = this.node.get("octopusPart");
    head.stopActions();
    if (isOpening) head.scale = 0;
    tween(head)
      .to(SHOOT, { scale: headScale(this.arms.length) }, "backOut")
      .start();
  }

  /** Cheers for a tentacle that was put in. */
  celebrate(): void {
    cheer(this.node.get("stars"));
  }

  /** The pooled tentacles must outlive the screen. */
  release(): void {
    for (const { node } of this.arms.splice(0)) freeLongClaw(node);
  }

  // Touches

  isOver(touch: NodeTouchEvent): boolean {
    return this.curTrench.holds(touch.in(this.curTrench));
  }

  angleOf(touch: NodeTouchEvent): number {
    return vq.getAngle({ x: 0, y: 0 }, touch.in(this.trenchBg));
  }

  /** The owned tentacle that a drop means, or -1 if none stands there. */
  checkPosIsSelect(angle: number): number {
    return this.checkPosIsInstall(angle) ? -1 : this.nearest(angle);
  }

  /** Is there room? */
  checkPosIsInstall(angle: number): boolean {
    return clawInSlot(this.angles, slotAt(angle)) < 0;
  }

  /** The owned tentacle that a tap means, or -1 if it is the one on loan. */
  nearest(angle: number): number {
    return clawNearest(this.angles, GameManager.userManager.UserData.clawsID.length, angle);
  }

  // Places

  /** Shows where there is room. */
  checkAllPos(): void {
    this.places.add();
  }

  /** Shows what can be replaced. */
  checkSelectStatus(): void {
    this.places.swap();
  }

  /** Shows what would happen if the finger was lifted at this angle; null is beside the ring. */
  aim(angle: number | null, isSwap: boolean): void {
    const target = isSwap && angle !== null ? this.checkPosIsSelect(angle) : -1;
    this.places.aim(angle, target);
    if (target === this.aimed) return;
    this.grow(this.aimed, 1);
    this.grow(target, AIMED);
    this.aimed = target;
  }

  private grow(i: number, scale: number): void {
    if (!this.arms[i]) return;
    const { node, depth } = this.arms[i];
    node.stopActions();
    node.zIndex = scale > 1 ? 1 : depth;
    tween(node).to(0.12, { scale }).start();
  }

  hidePlaces(): void {
    this.aim(null, true);
    this.places.rest();
  }
}
