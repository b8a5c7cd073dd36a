/*
 * Books each chest found in a stage: in the player's records, the bag and an event for the
 * display.
 */
import type { Point } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** The chests found in one stage. */
export class GameBoxes {
  private readonly counts = new Map<number, number>();

  add(stageId: number, point: Point, boxId: number): void {
    const { propManager, userManager, bagMgr } = GameManager;
    const row = propManager.getPropCfgById(boxId);
    const index = propManager.getBoxIndex(boxId);
    // An unknown chest leaves before anything is counted, so the tallies and the bag stay in step.
    if (!row || index < 0) return;
    const count = (this.counts.get(boxId) ?? 0) + 1;
    this.counts.set(boxId, count);
    userManager.addGameBoxTime(index);
    vq.adMgr.trackApp("GetBox", { boxId: `${stageId}${propManager.getBoxName(boxId)}` });
    bagMgr.savePropInBag({ propId: boxId, propType: row.type, count: 1 });
    // The event carries the running total of this kind, 2 for a second find, while the bag was
    // given just the one.
    vq.event.trigger(vq.event.events.AddGameBox, point, boxId, count);
  }
}
