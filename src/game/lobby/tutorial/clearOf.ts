import { engine, type Point, type SceneNode } from "@/engine";

/** The tutor with his bubble. */
const PANEL = { width: 700, height: 220 };
/** Room for the hand beside a target. */
const HAND = 90;

/** A place for the tutor where he hides neither the target nor, if possible, the middle of the screen. */
export function clearOf(target: SceneNode | null): Point {
  const { width, height } = engine.screen;
  const edge = height / 2 - PANEL.height / 2 - 16;
  const side = width / 2 - PANEL.width / 2 - 16;
  const places = [
    { x: 0, y: -edge },
    { x: -side, y: -edge },
    { x: side, y: -edge },
    { x: 0, y: edge },
    { x: -side, y: edge },
    { x: side, y: edge },
  ];
  if (!target) return places[0];
  const box = target.worldBounds();
  const isFree = ({ x, y }: Point) =>
    Math.abs(box.x + box.width / 2 - x) > (box.width + PANEL.width) / 2 + HAND ||
    Math.abs(box.y + box.height / 2 - y) > (box.height + PANEL.height) / 2 + HAND;
  return places.find(isFree) ?? places[0];
}
