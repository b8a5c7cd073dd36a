/*
 * Looks up a pet's row by its id, loads the rig onto `body` and starts the idle animation once it
 * is there.
 */
import { register, Skeleton } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { petRig } from "./rigs";

/** Shows a pet that others move. */
export class ShowPets extends Component {
  static {
    register(ShowPets, "ShowPets");
  }

  Init(petID: number): void {
    const row = GameManager.petManager.petConf.get(petID);
    // An id without a row leaves the node as it was.
    if (!row) return;
    const body = this.node.get("body").need(Skeleton);
    this.LoadSpine(body.node, petRig(row), () => body.setAnimation(0, "idle"));
  }
}
