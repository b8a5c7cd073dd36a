/*
 * Fills the map's head from the configuration of a chapter and the player's co-operation progress.
 * It changes only when updateInfo is called.
 */
import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";

/** The head of the co-operation map: city, chapter and progress. */
export class MapInfoTip extends Component {
  static {
    register(MapInfoTip, "MapInfoTip");
  }

  updateInfo(chapter: number): void {
    const { customManager, userManager } = GameManager;
    const conf = customManager.CustomConfByLevel(chapter);
    // A chapter without a configuration leaves the former head standing.
    if (!conf) return;
    this.LoadImage(this.node.get("lbl_cityName"), `texture/homeUI/${conf.cityName}`);
    this.node.get("lbl_cityLevel").need(Label).string = String(chapter);
    // With minCooperationLevel 3 and ten levels this reads "3/10".
    const progress = `${userManager.minCooperationLevel}/${conf.levels.length}`;
    this.node.get("lbl_maxLevel").need(Label).string = progress;
  }
}
