import { perGame } from "@/engine";
import { ECSImpl } from "./ECSImpl";

const sharedWorld = perGame(() => new ECSImpl());

/** A new world, or the one that serves all battles of a game and keeps its pools warm. */
export function createECS(shared = false): ECSImpl {
  return shared ? sharedWorld() : new ECSImpl();
}
