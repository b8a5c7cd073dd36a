import type { HeadlessGame } from "./headless";

const PRESS = 0.2;

/** Presses what the tutor's hand points at; answers the seconds that it took, 0 when there is no hand. */
export async function pressHand({ engine, scene, run }: HeadlessGame): Promise<number> {
  const hand = scene.find("Canvas/Root/UIRoot/guide/view/hand");
  if (!hand?.activeInHierarchy) return 0;
  const { x, y } = hand.worldPosition;
  engine.input.touchStart(0, x, y);
  await run(PRESS);
  engine.input.touchEnd(0, x, y);
  return PRESS;
}
