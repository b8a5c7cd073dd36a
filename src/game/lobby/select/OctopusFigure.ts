import { register } from "@/engine";
import { lentClaw } from "@/game/player/lentClaw";
import { wornClawSkin } from "@/game/player/views/wornClawSkin";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";

/** The little octopus on the maps, with a picture of each of its tentacles. */
export class OctopusFigure extends Component {
  static {
    register(OctopusFigure, "OctopusFigure");
  }
  /** Does it carry the tentacle on loan too? */
  hasLoan = true;

  /** Without a list, the player's own tentacles in their skins. */
  showClaws(list?: readonly number[]): void {
    const { resManager, shopManager } = GameManager;
    const claws = list ?? this.claws;
    fillList(this.node.get("octopusHand"), resManager.uiPool.getPool("octopHand")!, claws, (hand, id, i) => {
      hand.setPosition(0, 0);
      hand.angle = (i * 360) / claws.length + 180;
      const row = shopManager.clawConf.get(id);
      const skin = list ? "" : wornClawSkin(id);
      if (row) this.LoadImage(hand.get("img"), `texture/shopProp/award_${skin || row.res}`);
    });
  }

  private get claws(): number[] {
    const { clawsID } = GameManager.userManager.UserData;
    return this.hasLoan ? [...clawsID, ...lentClaw()] : clawsID;
  }
}
