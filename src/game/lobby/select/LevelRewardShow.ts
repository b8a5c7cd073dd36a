/*
 * Shows the reward items of one stage and fits the strip to their number. updateReward picks the
 * ids, sizes the strip and fills it from a pool. Sizing ends by placing the strip at the left of
 * the screen, which is repeated when the screen changes size.
 */
import { engine, Layout, register } from "@/engine";
import { BoxRewardItem } from "@/game/rewards/chest/BoxRewardItem";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";

const SCROLLS_FROM = 5;
const WIDTH = 420;
const CELL = 66;
/** Free space at the edge of the screen. */
const MARGIN = 36;

/** What a stage may bring: the things in its boss's chest, or the plain reward of every stage. */
export class LevelRewardShow extends Component {
  static {
    register(LevelRewardShow, "LevelRewardShow");
  }
  /** Items of a stage without a chest. */
  plain = [1, 2];

  protected override onAwake(): void {
    engine.screen.events.on("resize", this.keepLeft, this);
  }

  protected override onClose(): void {
    engine.screen.events.offTarget(this);
  }

  updateReward(stageId: number): void {
    const { boxRewardManager, resManager } = GameManager;
    const groups = boxRewardManager.getCfg(stageId)?.groups;
    // A set, so that an item found in several groups is shown once and counted once for the width.
    const ids = new Set(groups?.map(({ id }) => id) ?? this.plain);
    this.LoadImage(this.node.get("title"), `texture/selectLevel/lbl_${groups ? "box" : "pass"}Reward`);
    this.resize(ids.size);
    const content = this.node.get("list/view/content");
    fillList(content, resManager.uiPool.getPool("boxRewardItem")!, [...ids], (item, id, i) => {
      item.need(BoxRewardItem).refresh(i, { id });
    });
  }

  private resize(count: number): void {
    const isLong = count >= SCROLLS_FROM;
    // Two items give 420 - 66 * 3 = 222, four give 354; from five on the width stays 420.
    const width = isLong ? WIDTH : WIDTH - CELL * (SCROLLS_FROM - count);
    const list = this.node.get("list");
    list.x = isLong ? -89 : -50;
    for (const path of ["", "view", "view/content"]) list.get(path).width = width;
    const content = list.get("view/content");
    content.x = -width / 2;
    // Centres a short row: two items leave (222 - 132) / 2 = 45 on the left. From seven on the
    // difference is negative and 12 holds.
    content.need(Layout).paddingLeft = Math.max(12, (width - CELL * count) / 2);
    const background = this.node.get("bg");
    background.width = width + 20;
    background.x = list.x;
    this.node.get("title").x = list.x;
    this.node.get("ribbon").x = list.x;
    this.keepLeft();
  }

  private keepLeft(): void {
    const { x, width } = this.node.get("bg");
    // Solved for the background's left edge: node.x + x - width / 2 comes out MARGIN to the right
    // of the screen's left edge, with 0 as the middle.
    this.node.x = MARGIN - engine.screen.width / 2 + width / 2 - x;
  }
}
