import { type SceneNode, Sprite, tween } from "@/engine";
import { clawInSlot, onRim, SLOT_ANGLE, SLOTS, slotAt } from "./ringAngles";

const art = "res/screen/workshop/";
/** From the window's middle to the places on its rim, to the signs there, and to the glass's edge. */
const PLACES = 261;
const SIGNS = 268;
const GLASS = 246;
/** The lights are drawn so wide to either side. */
const LIGHT = 11;
const LONGEST = 0.3;

type Kind = "free" | "full" | "add" | "swap" | "aim" | "loan";

const show = (node: SceneNode, kind: Kind, angle: number, radius: number) => {
  node.active = true;
  node.need(Sprite).picture = `${art}place-${kind}`;
  node.stopActions();
  node.scale = 1;
  const { x, y } = onRim(angle, radius);
  node.setPosition(x, y);
};

const pulse = (node: SceneNode) =>
  tween(node)
    .forever(tween(node).to(0.5, { scale: 1.12 }, "sineInOut").to(0.5, { scale: 1 }, "sineInOut"))
    .start();

const hide = (nodes: SceneNode[]) => {
  for (const node of nodes) node.active = false;
};

/** The rim of the round window says what each place is, and what a touch would do to it. */
export class RingPlaces {
  /** Where the tentacles stand; the first ones are the player's own, another is on loan. */
  private angles: number[] = [];
  private owned = 0;
  private mode: "rest" | "add" | "swap" = "rest";
  private aimed = -1;
  private readonly sheet: SceneNode;
  private readonly marks: SceneNode[];
  private readonly free: SceneNode[];
  private readonly suckers: SceneNode[];
  private readonly lights: SceneNode[];
  private readonly loan: SceneNode;

  constructor(room: SceneNode) {
    this.sheet = room.get("trenchBg");
    // Their order is that of the slots.
    this.marks = [...this.sheet.get("selects").children];
    this.free = room.get("places/free").children;
    this.suckers = room.get("places/full").children;
    this.lights = room.get("lights").children;
    this.loan = room.get("loanSign");
  }

  update(angles: number[], owned: number): void {
    const isNew = this.angles.length !== angles.length;
    this.angles = angles;
    this.owned = owned;
    this.showRest();
    if (isNew) this.answer();
  }

  /** Each sucker gives a little when its tentacle arrives. */
  private answer(): void {
    for (const [i, sucker] of this.suckers.entries()) {
      const wait = (LONGEST * i) / this.suckers.length;
      tween(sucker).delay(wait).to(0.12, { scale: 1.3 }).to(0.2, { scale: 1 }, "backOut").start();
    }
  }

  rest(): void {
    if (this.mode !== "rest") this.showRest();
  }

  private showRest(): void {
    this.begin("rest");
    this.sheet.active = false;
    this.showOwn();
    if (this.owned === SLOTS) return;
    for (const [slot, node] of this.free.entries())
      if (this.isFree(slot)) show(node, "free", slot * SLOT_ANGLE, PLACES);
  }

  /** Room for a new tentacle. */
  add(): void {
    this.begin("add");
    this.showOwn();
    for (const [slot, mark] of this.marks.entries()) {
      if (!this.isFree(slot)) continue;
      show(mark, "add", slot * SLOT_ANGLE, PLACES);
      pulse(mark);
    }
  }

  /** Tentacles that can be exchanged. */
  swap(): void {
    this.begin("swap");
    for (let i = 0; i < this.owned; i++) this.mark(i, "swap");
  }

  /** The finger is at this angle, and means this one of the owned tentacles. */
  aim(angle: number | null, target: number): void {
    if (this.mode === "add") this.aimAtSlot(angle === null ? -1 : slotAt(angle));
    else if (this.mode === "swap" && target !== this.aimed) {
      if (this.aimed >= 0) this.mark(this.aimed, "swap");
      if (target >= 0) this.mark(target, "aim");
      this.aimed = target;
    }
  }

  private aimAtSlot(slot: number): void {
    if (slot === this.aimed) return;
    const [left, next] = [this.marks[this.aimed], this.marks[slot]];
    if (left?.active) pulse(left);
    if (next?.active) {
      next.stopActions();
      tween(next).to(0.1, { scale: 1.35 }).start();
    }
    this.aimed = slot;
  }

  private begin(mode: RingPlaces["mode"]): void {
    this.mode = mode;
    this.aimed = -1;
    for (const nodes of [this.marks, this.free, this.suckers, this.lights]) hide(nodes);
    this.sheet.active = true;
    this.loan.active = false;
    const last = this.angles.length - 1;
    if (last < this.owned) return;
    show(this.loan, "loan", this.angles[last], SIGNS);
    this.shine(last, "loan");
  }

  private showOwn(): void {
    for (let i = 0; i < this.owned; i++) show(this.suckers[i], "full", this.angles[i], PLACES);
  }

  private mark(i: number, kind: "swap" | "aim"): void {
    show(this.marks[i], kind, this.angles[i], SIGNS);
    this.shine(i, kind);
  }

  /** A light lies under the tentacle. */
  private shine(i: number, kind: "swap" | "aim" | "loan"): void {
    const light = this.lights[i];
    const half = Math.min(16, 170 / this.angles.length);
    const tan = (angle: number) => Math.tan((angle * Math.PI) / 180);
    light.active = true;
    light.need(Sprite).picture = `${art}light-${kind}`;
    light.angle = this.angles[i];
    light.scaleX = tan(half) / tan(LIGHT);
    const { x, y } = onRim(this.angles[i], GLASS);
    light.setPosition(x, y);
  }

  private isFree(slot: number): boolean {
    return clawInSlot(this.angles, slot) < 0;
  }
}
