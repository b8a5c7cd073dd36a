/*
 * Asks RedPointMgr about its type at the start and at each REFRESH_REDPOINT, and switches only the
 * child, never its own node.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { RedPointType } from "./RedPointManager";

/** Shows its child `img_redPoint` when there is something new of its type. */
export class RedPoint extends Component {
  static {
    register(RedPoint, "RedPoint");
  }

  /**
   * For None the manager answers true, so a dot without a type is shown.
   */
  redPointType = RedPointType.None;

  override onAwake(): void {
    vq.event.add(vq.event.events.REFRESH_REDPOINT, this, () => this.initShow(this.redPointType));
  }

  override onStart(): void {
    this.initShow(this.redPointType);
  }

  initShow(type: RedPointType): void {
    // Kept, so that later refreshes ask about the new type.
    this.redPointType = type;
    this.node.get("img_redPoint").active = GameManager.RedPointMgr.isShowByType(type);
  }
}
