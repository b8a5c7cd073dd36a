/*
 * Shows the skins of the open tab as a grid of cells and redraws it when skins change. onAwake
 * looks up the nodes and subscribes to events; onStart then selects the head tab and places the
 * tabs before the first fill. The checked toggle decides which list getConf returns, while columns
 * and selectedId shape what Init draws from it, so a change to either is followed by another Init.
 */
import { register, type SceneNode, ScrollView, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { ClothesShopRow } from "@/game/services/rows/shopRows";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { vq } from "@/vq/scripts/vq";
import { FRAME, FRAME_HEIGHT, FRAME_Y, GRID_CELL, GRID_GAP, TABS_Y } from "./gridSizes";
import { ModelCommodity } from "./ModelCommodity";

const HEADS = 1;
const CLAWS = 2;

/** The wardrobe: head skins and tentacle skins under two tabs. */
export class ModelShop extends Component {
  static {
    register(ModelShop, "ModelShop");
  }
  private columns = 2;
  private selectedId = -1;
  private tabs!: SceneNode;
  private scroll!: SceneNode;

  protected override onAwake(): void {
    this.tabs = this.node.get("modelClothToggle");
    this.scroll = this.node.get("modelShopScrollView");
    this.onClick(this.tabs.get("toggle_head"), this.openHeadShop);
    this.onClick(this.tabs.get("toggle_claw"), this.openClawShop);
    const { event } = vq;
    const { events } = event;
    for (const name of [events.RefreshBuySkin, events.RefreshWearSkin, events.REFRESH_REDPOINT])
      event.add(name, this, this.checkPoint);
    // RefreshSkin rebuilds the cells as well, while the three events above only update the red
    // points.
    event.add(events.RefreshSkin, this, () => {
      this.Init();
      this.checkPoint();
    });
  }

  protected override onStart(): void {
    // Must precede Init, since getConf reads this toggle to choose the list.
    this.tabs.get("toggle_head").need(Toggle).isChecked = true;
    this.placeTabs();
    this.Init();
    this.checkPoint();
  }

  /** The menus of some hosts push the tabs down. The frame, which would cover them, shrinks from above. */
  private placeTabs(): void {
    const { isKS, isTT } = vq.adMgr;
    this.tabs.y = isKS ? 210 : isTT ? 180 : TABS_Y;
    const lost = TABS_Y - this.tabs.y;
    if (!lost) return;
    const height = FRAME_HEIGHT - lost;
    // The centre sinks by half of what is lost, so the lower edge stays put: tabs at 210 lose 30,
    // the height becomes 532, y becomes -85, and the edge is still at -351.
    const y = FRAME_Y - lost / 2;
    Object.assign(this.node.get("frame"), { y, height });
    this.scroll.y = y + 4;
    this.scroll.height = this.scroll.get("view").height = height - FRAME;
    this.scroll.need(ScrollView).scrollToTop();
  }

  /** Two columns leave room for the skills of the chosen head. */
  changeContentSize(width: number, columns: number, selectedId = -1): void {
    this.node.get("frame").width = width + FRAME;
    for (const path of ["", "view", "view/content"]) {
      const part = path ? this.scroll.get(path) : this.scroll;
      part.width = width;
    }
    // Compared before the field is overwritten. Only a new column count moves cells to other rows
    // and calls for scrolling.
    const isNew = columns !== this.columns;
    this.columns = columns;
    this.selectedId = selectedId;
    this.Init();
    if (isNew) this.showSelected();
  }

  /** The chosen cell has moved to another row. */
  private showSelected(): void {
    const index = this.getConf().findIndex(({ propId }) => propId === this.selectedId);
    const row = Math.max(0, Math.floor(index / this.columns));
    const rows = Math.ceil(this.getConf().length / this.columns);
    const length = rows * (GRID_CELL.height + GRID_GAP) - GRID_GAP;
    const end = Math.max(0, length - this.scroll.height);
    // Keeps the row above the chosen one in view, but stops at the end of the list. Index 7 in two
    // columns is row 3, so y is 2 * 168 = 336 if the list is long enough. A skin missing from the
    // list gives index -1 and ends up at the top.
    const y = Math.min(end, Math.max(0, row - 1) * (GRID_CELL.height + GRID_GAP));
    this.scroll.need(ScrollView).scrollToOffset({ x: 0, y });
  }

  Init(): void {
    const { uiPool } = GameManager.resManager;
    const { columns } = this;
    const list = this.getConf();
    // Five entries in two columns become rows of 2, 2 and 1.
    const rows = Array.from({ length: Math.ceil(list.length / columns) }, (_, r) =>
      list.slice(r * columns, (r + 1) * columns),
    );
    fillList(this.scroll.get("view/content"), uiPool.getPool("modelRow")!, rows, (row, entries, r) => {
      const content = row.get("content");
      content.width = columns * (GRID_CELL.width + GRID_GAP) - GRID_GAP;
      fillList(content, uiPool.getPool("modelCommodity")!, entries, (cell, entry, c) => {
        // Numbers run on across the rows from 1: with two columns, the second row starts at
        // modelCommodity3.
        cell.name = `modelCommodity${r * columns + c + 1}`;
        cell.need(ModelCommodity).Init(entry, this.selectedId);
      });
    });
  }

  getConf(): ClothesShopRow["content"] {
    const isHead = this.tabs.get("toggle_head").need(Toggle).isChecked;
    return GameManager.skinManager.getSkinConf(isHead ? HEADS : CLAWS)?.content ?? [];
  }

  checkPoint(): void {
    const { craftGuideMgr } = GameManager;
    this.tabs.get("toggle_head/headRedPoint").active = craftGuideMgr.checkAllHeadSkin();
    this.tabs.get("toggle_claw/clawRedPoint").active = craftGuideMgr.checkAllClawSkin();
  }

  openHeadShop(): void {
    this.openPage(0);
  }

  openClawShop(): void {
    this.openPage(1);
  }

  private openPage(page: number): void {
    GameManager.shopManager.clothesSelectPage = page;
    // Cleared before Init, which hands this id to the cells it fills.
    this.selectedId = -1;
    this.Init();
    this.scroll.need(ScrollView).scrollToTop();
    vq.event.trigger(vq.event.events.SwitchModelShopSign);
  }
}
