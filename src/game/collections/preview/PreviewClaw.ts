/*
 * Loads the skeleton of one tentacle into `body` and starts its idle animation once loading is
 * done.
 */
import { register, Skeleton } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { Component } from "@/vq/scripts/Component";
import { playOn } from "./playOn";

/** Shows one tentacle, plain or in a skin. */
export class PreviewClaw extends Component {
  static {
    register(PreviewClaw, "PreviewClaw");
  }

  /** A skin's item names its own art. */
  Init(itemId = 0, row?: Pick<ClawRow, "res">): void {
    const item = itemId ? GameManager.propManager.getPropCfgById(itemId) : null;
    // With `||` an empty name counts as missing too: the skin's art comes first, then the row's,
    // then the plain tentacle. An `itemId` of 0 means no skin.
    const name = item?.res || row?.res || "tentacle";
    this.LoadSpine(this.node.get("body"), `skeleton/claw/${name}/${name}`, () =>
      this.setAnimation(0, "idle"),
    );
  }

  setAnimation(track: number, name: string, loop = true, speed = 1): void {
    playOn(this.node.get("body").need(Skeleton), track, name, loop, speed);
  }
}
