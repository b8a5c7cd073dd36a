/*
 * Borrows a shield node from a pool, plays one chain of swings and picture changes on its body,
 * and gives the node back after the cracked picture has stood for half a second.
 */
import { type Point, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { BaseUI } from "@/vq/scripts/BaseUI";

const folder = "texture/effect/brokenShield/";

/** A shield shakes and cracks over the octopus. */
export function breakShield(hud: BaseUI, position: Point): void {
  const pool = GameManager.resManager.effectPool.getPool("shieldBroken")!;
  const shield = pool.get();
  const body = shield.get("body");
  shield.setPosition(position.x, position.y);
  hud.node.addChild(shield);
  body.stopActions();
  body.angle = 0;
  // A reused node still carries the cracked picture from its last run.
  hud.LoadImage(body, `${folder}shield_full`);
  tween(body)
    .to(0.25, { angle: -20 })
    .to(0.05, { angle: 40 })
    .to(0.1, { angle: -40 })
    .to(0.05, { angle: 0 })
    .call(() => hud.LoadImage(body, `${folder}shield_crack`))
    .delay(0.5)
    .call(() => pool.put(shield))
    .start();
}
