import { type Point, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { eitherSide, flyIn } from "./flyIn";

/** Coins or hearts burst out at a point of the HUD and fly to the node that counts them. */
export function throwPictures(
  hud: SceneNode,
  poolName: string,
  from: Point,
  count: number,
  goal: SceneNode,
  counted?: () => void,
): void {
  const pool = GameManager.resManager.effectPool.getPool(poolName)!;
  const target = hud.toLocal(goal.worldPosition);
  for (let i = 0; i < count; i++) {
    const node = pool.get();
    const side = eitherSide();
    node.setPosition(from.x + side * vq.randomNum(0, 50), from.y + vq.randomNum(-50, 50));
    hud.addChild(node);
    const land = () => {
      pool.put(node);
      bump(goal);
      counted?.();
    };
    flyIn(node, target, land, side);
  }
}

/** The counter answers each thing that reaches it. */
function bump(node: SceneNode): void {
  node.stopActions();
  node.scale = 1.25;
  tween(node).to(0.15, { scale: 1 }, "backOut").start();
}
