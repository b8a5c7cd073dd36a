import { type NodeTouchEvent, register, type SceneNode, Skeleton, tween } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { Claw } from "@/game/player/views/Claw";
import { clawRig } from "@/game/player/views/rigs";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { cheer, picture } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { clawReach, headScale } from "./clawReach";
import { ringClaws } from "./clawTrade";
import { RingPlaces } from "./RingPlaces";
import { clawInSlot, clawNearest, slotAt } from "./ringAngles";

/** A plain tentacle leans so far that its curl, and not its back, meets its place. */
const LEAN = 5;
const SWING = 0.3;
const SHOOT = 0.35;
/** Between two arms when all shoot out. */
const TURN = 0.03;
const AIMED = 1.12;

interface Arm {
  node: SceneNode;
  rig: string;
  /** The wide ones lie behind. */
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
    while (arms.length > rows.length) this.recycle(arms.pop()!);
    const isOneMore = arms.length === rows.length - 1;
    const added = isOneMore ? arms.findIndex(({ rig }, i) => rig !== clawRig(rows[i])) : -1;
    if (added >= 0) arms.splice(added, 0, this.newArm());
    while (arms.length < rows.length) arms.push(this.newArm());
  }

  private newArm(): Arm {
    const node = GameManager.resManager.rolePools.getPool("claw")!.get();
    node.addChild(picture("arm", "res/screen/workshop/arm"), 0);
    this.curTrench.addChild(node);
    return { node, rig: "", depth: 0 };
  }

  private place(i: number, row: ClawRow, delay: number): void {
    const arm = this.arms[i];
    const { node } = arm;
    const body = node.get("body");
    const rig = clawRig(row);
    const { scale, width, root, arm: stretch } = clawReach(row, this.arms.length);
    // Neighbours curl opposite ways.
    const flip = i % 2 ? 1 : -1;
    const angle = this.angles[i] + (row.id === PLAIN_CLAW ? LEAN * flip : 0);
    const isNew = arm.rig !== rig;
    const seconds = isNew ? 0 : SWING;
    glide(body, { y: root, scaleX: flip * scale, scaleY: scale }, seconds);
    glide(node.get("arm"), { ...stretch, scaleX: flip * stretch.scaleX }, seconds);
    node.zIndex = arm.depth = -Math.round(width);
    node.stopActions();
    node.scaleX = 1;
    if (isNew) {
      arm.rig = rig;
      this.LoadSpine(body, rig, () => {
        const skeleton = body.need(Skeleton);
        skeleton.setAnimation(0, "idle");
        // The arm takes its place.
        skeleton.exchangePicture("root", "");
      });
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

  private recycle({ node }: Arm): void {
    node.stopActions();
    node.get("arm").destroy();
    node.zIndex = 0;
    node.need(Claw).onRecycle();
    GameManager.resManager.rolePools.getPool("claw")?.put(node);
  }

  /** The pooled tentacles must outlive the screen. */
  release(): void {
    for (const arm of this.arms.splice(0)) this.recycle(arm);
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

function glide(node: SceneNode, goal: { y: number; scaleX: number; scaleY: number }, seconds: number): void {
  node.stopActions();
  if (seconds) tween(node).to(seconds, goal, "quadOut").start();
  else Object.assign(node, goal);
}
