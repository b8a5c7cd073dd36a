/*
 * Runs a battle world inside a view. The world is created once at initialisation, receives its two
 * systems and starts when the view is shown, and takes outside events through one forwarding
 * method, which needs the world to exist.
 */
import { register } from "@/engine";
import { createECS, type ECSImpl } from "@/game/battle/ecs";
import { UIView } from "@/vq/scripts/UIView";
import { PVPClawSystem } from "./PVPClawSystem";
import { PVPPlayerControlSystem } from "./PVPPlayerControlSystem";

/** The battle of two players. Nothing leads here yet. */
export class PVPView extends UIView {
  static {
    register(PVPView, "PVPView");
  }
  private ecs!: ECSImpl;

  protected override onInit(): void {
    this.ecs = createECS(true);
  }

  protected override onShow(): void {
    this.ecs.systems.add(new PVPPlayerControlSystem());
    this.ecs.systems.add(new PVPClawSystem());
    this.ecs.start();
  }

  triggerEcsEvent(event: string, ...args: unknown[]): void {
    this.ecs.events.trigger(event, ...args);
  }
}
