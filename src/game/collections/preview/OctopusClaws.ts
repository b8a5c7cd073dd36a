import { register, type SceneNode } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { freeLongClaw, loadLongClaw, newLongClaw, shapeLongClaw } from "./longClaw";

/** From the size in the workshop, so that they suit a head of its natural size. */
const SIZE = 0.84;

/** The living tentacles around a head: the player's own, or those of any list. All end 210 from the middle. */
export class OctopusClaws extends Component {
  static {
    register(OctopusClaws, "OctopusClaws");
  }
  /** Plain ones stand in for those that are missing. */
  fewest = 0;
  /** What it carries; null for whatever the player owns. */
  claws: readonly number[] | null = null;
  private readonly views: SceneNode[] = [];

  protected override onStart(): void {
    this.dress();
  }

  /** Shows these from now on; null is whatever the player owns. */
  show(claws: readonly number[] | null): void {
    this.claws = claws;
    this.dress();
  }

  dress(): void {
    const { shopManager, userManager } = GameManager;
    const own = this.claws ?? userManager.UserData.clawsID;
    const missing = Math.max(0, this.fewest - own.length);
    const claws = [...own, ...Array<number>(missing).fill(PLAIN_CLAW)];
    const rows = claws.flatMap((id) => shopManager.clawConf.get(id) ?? []);
    const angles = getClawAngleList(rows.length);
    const { views } = this;
    while (views.length > rows.length) freeLongClaw(views.pop()!);
    while (views.length < rows.length) views.push(newLongClaw(this.node));
    for (const [slot, row] of rows.entries()) {
      const view = views[slot];
      view.angle = angles[slot] + shapeLongClaw(view, row, slot, rows.length);
      useNodeScale(view);
      loadLongClaw(this, view, row);
    }
  }

  /** The view of one tentacle, by its place in the list. */
  clawAt(slot: number): SceneNode | undefined {
    return this.views[slot];
  }

  /** The pool outlives this screen. */
  protected override onDisable(): void {
    for (const view of this.views.splice(0)) freeLongClaw(view);
  }
}

/** Moves the size from the body to the whole view: screens let the body pulse, and begin at 1. */
function useNodeScale(view: SceneNode): void {
  const { scaleY: size } = view.get("body");
  view.scale = SIZE * size;
  for (const part of view.children) {
    part.y /= size;
    part.scaleX /= size;
    part.scaleY /= size;
  }
}
