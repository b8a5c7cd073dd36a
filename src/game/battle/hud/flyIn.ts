import { engine, type Point, type SceneNode, tween } from "@/engine";
import { vq } from "@/vq/scripts/vq";

/** Throws a picture up, lets it bounce and sends it to where it is counted. */
export function flyIn(node: SceneNode, target: Point, landed: () => void, side = eitherSide()): void {
  const rise = vq.randomNum(180, 300);
  const fall = vq.randomNum(30, 50);
  tween(node)
    .by(0.3, { y: rise }, "quadOut")
    .by(0.8, { x: side * vq.randomNum(0, 50), y: -rise - fall }, "bounceOut")
    .delay(0.5)
    .to(0.5, { x: target.x, y: target.y }, "quadIn")
    .call(landed)
    .start();
}

/** -1 left, 1 right */
export const eitherSide = (): number => (engine.random() < 0.5 ? -1 : 1);
