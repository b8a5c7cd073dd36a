import { register } from "@/engine";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

const CHAPTER = 1;

/** One stage on a map that is chosen with a touch. */
export class MapLevelSelect extends Component {
  static {
    register(MapLevelSelect, "MapLevelSelect");
  }
  gameMode = SelectGameMode.STAGEMODE;
  /** Its number, from 1; 0 for a place without a stage. */
  minLevelIndex = 0;

  protected override onAwake(): void {
    const { event } = vq;
    const choose = () =>
      event.trigger(event.events.SELECT_MAPLEVEL, this.gameMode, this.minLevelIndex, CHAPTER);
    this.onClick(this.node, choose, this, false);
  }
}
