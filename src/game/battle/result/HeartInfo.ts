/*
 * Shows the remaining lives as a row of hearts and breaks those that go. A full draw sets the row
 * from the current count and remembers that count; each FixLifeTime event then compares a fresh
 * count with the remembered one. A gain draws the row anew, a loss plays the break on the hearts
 * in between.
 */
import { copyNode, register, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { breakHalf } from "./breakHeart";

/** How the halves of a lost heart end. */
const halves = [
  { name: "heart_left", angle: 45, fall: -50 },
  { name: "heart_right", angle: -45, fall: -55 },
];

/** Lives left, those lent for a while included; none at 0 or below. */
export function livesLeft(): number {
  const { LifeCount, tempLife } = GameManager.userManager.UserData;
  // The stored count is one below the lives: LifeCount 2 with tempLife 1 gives 4, and LifeCount -1
  // with nothing lent gives 0.
  return LifeCount + tempLife + 1;
}

/** The row of hearts on the result screen; a lost one breaks before the player's eyes. */
export class HeartInfo extends Component {
  static {
    register(HeartInfo, "HeartInfo");
  }
  private heartShow!: SceneNode;
  /** Hearts that are lit. */
  private curCount = 0;

  protected override onAwake(): void {
    this.heartShow = this.node.get("heartShow");
    vq.event.add(vq.event.events.FixLifeTime, this, this.fixLifeTime);
  }

  protected override onStart(): void {
    this.initShow();
  }

  initShow(): void {
    const isLimited = GameManager.storeMgr.CleanLife();
    this.node.get("lbl_infinite").active = !isLimited;
    this.heartShow.active = isLimited;
    if (!isLimited) return;
    this.curCount = livesLeft();
    const places = GameManager.userManager.curMaxLife + 1;
    // Copies are only ever added, so a redraw reuses the row; places beyond a lowered maximum are
    // hidden below.
    while (this.heartShow.children.length < places) this.heartShow.addChild(copyNode(this.node.get("heart")));
    this.heartShow.children.forEach((heart, i) => {
      heart.active = i < places;
      for (const { name } of halves) reset(heart.get(name), i < this.curCount);
    });
  }

  private fixLifeTime(): void {
    const count = livesLeft();
    if (count > this.curCount) {
      this.initShow();
      return;
    }
    // Going from 3 to 2 breaks the heart at index 2. The clamps matter because slice counts a
    // negative index from the end and would break the wrong hearts.
    for (const heart of this.heartShow.children.slice(Math.max(0, count), Math.max(0, this.curCount))) {
      for (const { name, angle, fall } of halves) breakHalf(heart.get(name), angle, fall);
    }
    this.curCount = count;
  }
}

function reset(half: SceneNode, lit: boolean): void {
  // A break may still be running on this half and would go on overwriting the values set here.
  half.stopActions();
  half.setPosition(0, 0);
  half.angle = 0;
  half.anchorY = 0;
  half.scale = 1;
  half.opacity = 255;
  half.active = lit;
}
