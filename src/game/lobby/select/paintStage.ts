import type { SceneNode } from "@/engine";
import { WHITE } from "@/ui";

export const LOCKED = 0x969696;

/** Gives a stage on a map its look: its place counts from 0, and so many of them are won. */
export function paintStage(stage: SceneNode, place: number, won: number): void {
  const state = place < won ? "won" : place === won ? "now" : "locked";
  stage.color = state === "locked" ? LOCKED : WHITE;
  for (const look of stage.get("looks").children) look.active = look.name === state;
}
