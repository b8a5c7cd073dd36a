/*
 * Loads a pet's skeleton and then lets it walk without end: each walk, once finished, picks a new
 * target and starts the next.
 */
import { register, Skeleton, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { playOn } from "./playOn";

/** Pixels a second. */
const SPEED = 70;

/** A pet that walks to and fro below the octopus. */
export class AssPet extends Component {
  static {
    register(AssPet, "AssPet");
  }
  petId = -1;
  private target: number | null = null;

  init(petId: number): void {
    // An unknown id leaves the present pet as it is.
    const row = GameManager.petManager.getPetCfg(petId);
    if (!row) return;
    this.LoadSpine(this.node.get("body"), `skeleton/pet/${row.res}/${row.res}`, () => {
      // A reload of the same pet keeps its target, so it walks on to where it was going.
      if (petId !== this.petId) this.target = null;
      this.petId = petId;
      this.idle();
      this.moveToTarget();
    });
  }

  idle(): void {
    this.setAnimation(0, "idle");
  }

  setAnimation(track: number, name: string, loop = true, speed = 1): void {
    playOn(this.node.get("body").need(Skeleton), track, name, loop, speed);
  }

  moveToTarget(): void {
    const { node } = this;
    node.stopActions();
    this.target ??= this.getRandPos();
    const { target } = this;
    // The target lies across the middle, so its sign is also the direction of the walk.
    node.get("body").scaleX = target > 0 ? 1 : -1;
    // The time follows from the distance: from 150 to -120 is 270 / 70, about 3.9 seconds.
    tween(node)
      .to(Math.abs(target - node.x) / SPEED, { x: target })
      .call(() => {
        // Must be cleared first, or `??=` would keep the point already reached.
        this.target = null;
        this.moveToTarget();
      })
      .start();
  }

  /** Always on the other side of the middle. */
  getRandPos(): number {
    return vq.randomNum(100, 200) * (this.node.x > 0 ? -1 : 1);
  }
}
