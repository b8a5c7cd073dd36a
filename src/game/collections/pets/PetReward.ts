import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

/** What one of an offer's videos brings besides. */
export class PetReward extends Component {
  static {
    register(PetReward, "PetReward");
  }

  init({ propId, count }: { propId: number; count: number }, isReceived: boolean): void {
    this.LoadImage(this.node.get("propImg"), GameManager.propManager.propImgPath(propId));
    this.node.get("propCount").need(Label).string = String(count);
    this.node.get("isGet").active = isReceived;
  }
}
