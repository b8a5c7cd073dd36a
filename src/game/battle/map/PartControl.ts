import { register } from "@/engine";
import type { MapSegment, StageConf } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { ScenePart } from "./ScenePart";

/** Segments of the street that stand at the same time. */
const MOST_PARTS = 3;

/** Builds the street ahead of the octopus, segment by segment, and clears it away behind. */
export class PartControl extends Component {
  static {
    register(PartControl, "PartControl");
  }
  /** Sum of all segments of the stage. */
  maxLenght = 0;
  /** Right end of the newest segment. */
  loadLenght = 0;
  /** Oldest first. */
  private readonly parts: ScenePart[] = [];
  private index = 0;
  private levelConf!: StageConf;
  private segments: MapSegment[] = [];

  initLevel(stage: StageConf): void {
    this.levelConf = stage;
    this.segments = GameManager.dataManager.getConf("sceneData").get(stage.sceneId)!.partConf;
    this.maxLenght = this.segments.reduce((sum, segment) => sum + segment.length, 0);
    this.loadLenght = 0;
    this.index = 0;
    this.createPart(0);
  }

  nextPart(): void {
    if (this.index + 1 < this.levelConf.parts.length) this.createPart(++this.index);
  }

  /** The segment under this x. */
  getCurPart(x: number): ScenePart {
    return this.parts.findLast((part) => part.startX < x) ?? this.parts[0];
  }

  private createPart(index: number): void {
    const node = GameManager.resManager.mapPools.getPool("scenePart")!.get();
    this.node.addChild(node);
    const part = node.need(ScenePart);
    part.init(this.segments[index], this.levelConf, this.loadLenght);
    this.parts.push(part);
    this.loadLenght += part.length;
  }

  recycleLastPart(): void {
    if (this.parts.length >= MOST_PARTS) recycle(this.parts.shift()!);
  }

  recyclAll(): void {
    for (const part of this.parts.splice(0)) recycle(part);
  }
}

function recycle(part: ScenePart): void {
  part.onRecycle();
  GameManager.resManager.mapPools.getPool("scenePart")!.put(part.node);
}
