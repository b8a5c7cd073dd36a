import { engine, Label, register, type SceneNode, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { vq } from "@/vq/scripts/vq";
import { CustomPass } from "./CustomPass";

/** The wheel lies far below the screen; only the card on top shows. */
const RADIUS = 2934;
const DEPTH = 3300;
const STEP = 10;
const MOST_CARDS = 6;

/**
 * The city that the player is up to, on a wheel with all cities of the mode. Each showing of the home screen
 * also makes that city the chosen one, so that the maps open on it.
 */
export class SwitchMap extends Component {
  static {
    register(SwitchMap, "SwitchMap");
  }
  /** From 0. */
  curSelectLevel = 0;
  curMode = SelectGameMode.STAGEMODE;
  private wheel!: SceneNode;

  private get cards(): CustomPass[] {
    return this.wheel.children.map((card) => card.need(CustomPass));
  }

  protected override onAwake(): void {
    this.wheel = this.node.get("cityPage");
    this.curMode = GameManager.customManager.curSelectMode;
    this.createCards();
    vq.event.add(vq.event.events.SelectGameMode, this, this.onSelectMode);
    vq.event.add(vq.event.events.UPLOAD_DATA_FINIFH, this, this.followSave);
    engine.events.on("vqChangeLanguage", this.showHomeLevel, this);
  }

  protected override onStart(): void {
    // The mode may have changed while the home screen was hidden.
    this.onSelectMode(GameManager.customManager.curSelectMode);
  }

  /** The save may come from another device, which got further. A map that is open above keeps its city. */
  private followSave(): void {
    const { customManager } = GameManager;
    const chapter = customManager.curCustomLevel;
    this.onStart();
    customManager.curCustomLevel = chapter;
  }

  protected override onClose(): void {
    engine.events.offTarget(this);
  }

  private onSelectMode(mode: SelectGameMode): void {
    this.switchModel(mode, mode !== this.curMode);
    this.turnToSelected();
    this.showSelected();
  }

  private createCards(): void {
    const { customManager, resManager } = GameManager;
    this.wheel.stopActions();
    this.wheel.angle = 0;
    const chapters = customManager.customs.slice(0, MOST_CARDS);
    fillList(this.wheel, resManager.uiPool.getPool("customPass")!, chapters, (card, _chapter, i) => {
      const place = this.place(i);
      card.setPosition(place.x, place.y);
      card.angle = -STEP * i;
      card.need(CustomPass).init(i);
    });
  }

  /** Where a card stands on the wheel; the wheel's own middle is that of this node. */
  private place(index: number): { x: number; y: number } {
    const angle = (STEP * index * Math.PI) / 180;
    return {
      x: Math.round(Math.floor(RADIUS * Math.sin(angle)) - this.wheel.x),
      y: Math.round(Math.floor(RADIUS * Math.cos(angle) - DEPTH) - this.wheel.y),
    };
  }

  /** Makes the mode's progress the chosen chapter. */
  private switchModel(mode: SelectGameMode, rebuild: boolean): void {
    const { customManager, userManager } = GameManager;
    if (mode !== SelectGameMode.ENDLESSMODE) {
      customManager.curCustomLevel =
        mode === SelectGameMode.STAGEMODE
          ? userManager.UserLevel.curSectionData[0]
          : userManager.maxCooperationLevel;
      this.curSelectLevel = customManager.curCustomLevel - 1;
    }
    this.showHomeLevel();
    if (rebuild) this.createCards();
    this.curMode = mode;
  }

  private turnToSelected(): void {
    this.wheel.stopActions();
    this.wheel.angle = STEP * this.curSelectLevel;
  }

  private showSelected(): void {
    for (const card of this.cards) {
      const isSelected = card.curIndex === this.curSelectLevel;
      card.setSelect(isSelected);
      card.node.opacity = isSelected ? 255 : 0;
    }
    const top = this.cards[this.curSelectLevel]?.node;
    // A small hop, so that a change of city is seen.
    const picture = top?.get("img_customsPass");
    if (!picture) return;
    picture.stopActions();
    picture.scale = 0.7;
    tween(picture).to(0.35, { scale: 1 }, "backOut").start();
  }

  private showHomeLevel(): void {
    const { customManager, userManager } = GameManager;
    const isShared = customManager.curSelectMode === SelectGameMode.COOPERATION;
    const { curSectionData, minCoopeartionLevel } = userManager.UserLevel;
    const next = isShared ? (minCoopeartionLevel[this.curSelectLevel] ?? 1) : curSectionData[1] + 1;
    const info = this.node.get("pageInfo");
    info.get("curLvLayout/lbl_curLevel").need(Label).string = String(next);
    info.get("levelLayout/lbl_mapLevel").need(Label).string = String(customManager.curCustomLevel);
    const city = customManager.customs[this.curSelectLevel]?.cityName;
    if (city) this.LoadImage(info.get("levelLayout/lbl_worldName"), `texture/homeUI/${city}`);
    this.LoadImage(info.get("curLvLayout/lbl_maxLevel"), "texture/homeUI/lbl_maxLevel");
  }
}
