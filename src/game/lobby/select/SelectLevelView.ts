/*
 * Runs the map of one chapter: it shows which stages are won, lets the player choose one and walks
 * the octopus there. The choice lives in customManager.curLittleLevel, while curPosIndex follows
 * it one stage at a time. Rewards, power and the start label are read from the choice, so it has
 * to be set before they are refreshed. onShow prepares mode and chapter first, because the list of
 * stages depends on both. Starting a battle is left to a StageStart made for each showing.
 */
import { Label, register, type SceneNode, tween } from "@/engine";
import { keepOffMenu } from "@/game/lobby/buttons/keepOffMenu";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { CUSTOM_INDEX } from "@/platform/platformTypes";
import { shake, WHITE } from "@/ui";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { type NativeAdPlacement, type TemplateAdPlacement, UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { bossLevelInfo } from "./bossLevelInfo";
import { LevelRewardShow } from "./LevelRewardShow";
import { OctopusFigure } from "./OctopusFigure";
import { LOCKED, paintStage } from "./paintStage";
import { StageStart } from "./StageStart";

const MUSIC = 31;
/** How far above its stage the octopus stands. */
const ABOVE = 50;
/** Units a second. */
const SPEED = 800;
/** A kind of advertisements for `showAd`. */
const NATIVE_AD = 2;

export const mapPicture = (chapter: number): string => `texture/selectLevel/levelMap1_${chapter}`;

/** The map of one city, from which every battle of stage mode begins. */
export class SelectLevelView extends UIView {
  static {
    register(SelectLevelView, "SelectLevelView");
  }
  override exports: TemplateAdPlacement[] = [
    { type: CUSTOM_INDEX.CUSTOM_THREE_H, index: 1, x: -400, y: 220 },
  ];
  override nativeExports: NativeAdPlacement[] = [
    {
      x: -127,
      y: 120,
      type: Native_Index.Native_SelectLevel,
      prefabPath: "prefab/ad/selectLevelNative",
      nodePath: ["view", "bottomBtn"],
      needSafe: false,
      delay: 100,
    },
  ];
  /** The stage on which the octopus stands or to which it is walking. */
  curPosIndex = 0;
  /** Seconds in which the return button does nothing. */
  closeTime = 0;
  /**
   * Seconds for which the frame around the start button stays lit; at 0 or below it is off.
   */
  showTipTime = 0;
  private start!: StageStart;
  private octopus!: SceneNode;
  private tip!: SceneNode;

  protected override onInit(): void {
    this.octopus = this.view.get("map/octopusNode");
    this.tip = this.view.get("bottomBtn/btn_startGame/tipFrame");
    vq.event.add(vq.event.events.SelectLevel, this, this.clickLevelPos);
    this.view.get("map").on("touch-end", this.showTip, this);
    // The arrow function reads start at the click: onShow makes a new one each time, so a method
    // bound here would belong to none or to an old one.
    this.onClick(this.view.get("bottomBtn/btn_startGame"), () => this.start.clickStartGame(), this, false);
    this.onClick(this.view.get("btn_return"), this.returnHome);
    this.onClick(this.view.get("btn_moreGame"), this.openMoreGames, this, false);
  }

  // ---- progress and choice

  private get progress(): [chapter: number, stage: number] {
    // The chapter counts from 1 and the stage from 0, so [2, 0] is the first stage of the second
    // chapter. The stage may be unset until showHeader fills it in.
    return GameManager.userManager.UserLevel.curSectionData;
  }

  private get levels(): number[] {
    return GameManager.customManager.getCustomConfByLevel()?.levels ?? [];
  }

  /**
   * Id of the chosen stage, or 0 when the chapter has no stage at that index.
   */
  private get stageId(): number {
    return this.levels[GameManager.customManager.curLittleLevel] ?? 0;
  }

  private powerOf(stageId: number): number {
    return GameManager.customManager.levelConf.get(stageId)?.power ?? 0;
  }

  /**
   * Brings a chapter the player has not reached back to the furthest one: with progress in chapter
   * 3, a choice of 5 becomes 3 and a choice of 2 stays.
   */
  private clampChapter(): void {
    const { customManager } = GameManager;
    customManager.curCustomLevel = Math.min(customManager.curCustomLevel, this.progress[0]);
  }

  /** The map knows the stages of one mode only. Who opened it may already have chosen a chapter. */
  private enterStageMode(): void {
    const { customManager } = GameManager;
    if (customManager.curSelectMode === SelectGameMode.STAGEMODE) return;
    // Remembered across the switch and put back last, so that neither the new mode nor a listener
    // to its event can replace the choice.
    const chapter = customManager.curCustomLevel;
    customManager.curSelectMode = SelectGameMode.STAGEMODE;
    vq.event.trigger(vq.event.events.SelectGameMode, SelectGameMode.STAGEMODE);
    customManager.curCustomLevel = chapter;
  }

  // ---- showing

  protected override onShow(): void {
    const { AudioMgr, customManager, skinManager } = GameManager;
    this.closeTime = 1;
    this.start = new StageStart(this);
    this.tip.active = false;
    this.enterStageMode();
    AudioMgr.playBGM(MUSIC);
    // Has to come before the first use of levels, which are those of the current chapter.
    this.clampChapter();
    if (!customManager.showAd(this.levels[this.progress[1]], NATIVE_AD)) {
      this.exports = [];
      this.nativeExports = [];
    }
    skinManager.checkSkinsWearStatus();
    vq.adMgr.vorrelTrack("showSelectLevel");
    vq.adMgr.dotSendEvent("showView_", { selectLevel: "1" });
    this.showChapter();
    this.showHeader();
    this.showHostButtons();
    this.showStartLabel();
  }

  /**
   * Puts the octopus straight onto the player's current stage. The choice is set before
   * updateReward, which reads it through stageId, and a walk still under way is stopped, or it
   * would carry the octopus off again.
   */
  private showChapter(): void {
    const { customManager } = GameManager;
    customManager.curLittleLevel = this.progress[1] ?? 0;
    this.curPosIndex = customManager.curLittleLevel;
    this.octopus.stopActions();
    const place = this.placeOf(this.curPosIndex);
    this.octopus.setPosition(place.x, place.y);
    this.LoadImage(this.view.get("map/map"), mapPicture(customManager.curCustomLevel));
    this.updateReward();
    this.showStages();
  }

  private stage(index: number): SceneNode {
    return this.view.get(`map/mapLevelPos/map_level${index + 1}`);
  }

  /**
   * Where the octopus stands for a stage: the first one, at (-533, -103) in the layout, gives
   * (-533, -53).
   */
  private placeOf(index: number): { x: number; y: number } {
    const { x, y } = this.stage(index);
    return { x, y: y + ABOVE };
  }

  private updateReward(): void {
    this.view.get("rewardNode").need(LevelRewardShow).updateReward(this.stageId);
  }

  private showHostButtons(): void {
    const { isQQ } = vq.adMgr;
    const more = this.view.get("btn_moreGame");
    more.active = isQQ && vq.common.DynamicData.isShowAppBox;
    if (more.active) shake(more);
    keepOffMenu(this.view.get("btn_return"), { right: 244 });
  }

  private showStartLabel(): void {
    this.clampChapter();
    const { isUseSuper } = GameManager.customManager.isCanUserSuperStart(this.stageId);
    const label = this.view.get("bottomBtn/btn_startGame/lbl_startGame");
    this.LoadImage(label, `texture/homeUI/${isUseSuper ? "lbl_superStart" : "lbl_startGame"}`);
  }

  protected override onAniEnd(): void {
    const { guideManager } = GameManager;
    if (!guideManager.isFinish("guideStartGame")) guideManager.runGuid("guideStartGame");
  }

  private showHeader(): void {
    const { customManager, userManager } = GameManager;
    // Writes the missing stage into the player's own data, so the sums below and later clicks have
    // a number to work with.
    userManager.UserLevel.curSectionData[1] ??= 0;
    this.LoadImage(
      this.view.get("header/lbl_cityName"),
      `texture/homeUI/${customManager.getCustomConfByLevel()?.cityName}`,
    );
    this.setText("header/lbl_maxLevel", this.progress[1] + 1);
    this.setText("header/lbl_cityLevel", customManager.curCustomLevel);
    this.showPower(this.levels[this.progress[1]]);
    this.scheduleOnce(() => {
      this.octopus.need(OctopusFigure).showClaws();
      this.showBosses();
    }, 0);
  }

  private setText(path: string, value: string | number): void {
    this.view.get(path).need(Label).string = String(value);
  }

  private showPower(stageId: number): void {
    this.setText("bottomBtn/btn_startGame/lbl_needPower", this.powerOf(stageId));
  }

  /** How many stages of the shown chapter are won. */
  private get reached(): number {
    // With progress [3, 2], chapter 3 has 2 stages won, chapter 2 all of its stages and chapter 4
    // none.
    const [chapter, stage] = this.progress;
    const shown = GameManager.customManager.curCustomLevel;
    if (chapter === shown) return stage ?? 0;
    return chapter > shown ? this.levels.length : 0;
  }

  private showStages(): void {
    const { reached } = this;
    this.view.get("map/mapLevelPos").children.forEach((stage, i) => {
      paintStage(stage, i, reached);
    });
    // Line i leads from stage i to stage i + 1, so it lights once stage i is won: with 2 reached,
    // the first two lines are on and lead to the third stage.
    this.view.get("map/lines").children.forEach((line, i) => {
      line.color = i < reached ? WHITE : LOCKED;
      line.get("on").active = i < reached;
      line.get("off").active = i >= reached;
    });
  }

  /**
   * Called again at every step of a walk, since the hidden tip moves with curPosIndex. Chapters
   * count from 1, the boss table from 0; a chapter or stage without an entry just shows no tip.
   */
  private showBosses(): void {
    const chapter = bossLevelInfo[SelectGameMode.STAGEMODE]?.[GameManager.customManager.curCustomLevel - 1];
    this.view.get("map/mapLevelPos").children.forEach((stage, i) => {
      const boss = chapter?.[i];
      const tip = stage.get("bossTip");
      // The octopus would stand before the picture of its boss.
      tip.active = Boolean(boss) && i !== this.curPosIndex;
      if (boss) this.LoadImage(tip.get("img"), `texture/selectLevel/boss/${boss}`);
    });
  }

  // ---- walking

  /** Chooses a stage of the shown chapter, from 0, if the player has come that far. */
  clickLevelPos(index: number): void {
    GameManager.AudioMgr.addClickEffect();
    const [chapter, stage] = this.progress;
    const { customManager } = GameManager;
    // In an earlier chapter every stage is open; in the current one, those won and the one after
    // them.
    const last = customManager.curCustomLevel < chapter ? this.levels.length - 1 : stage;
    if (index < 0 || index > last) return;
    // Set first: the walk, the reward and the start label below all take their stage from it.
    customManager.curLittleLevel = index;
    this.walk();
    this.updateReward();
    this.showStartLabel();
  }

  /**
   * Walks one stage, then calls itself until the chosen one is reached: from 0 to 3 it passes 1
   * and 2. A click on the way only changes the target. If another step is needed, the old tween is
   * stopped together with its callback, so two walks never run at once.
   */
  private walk(): void {
    const target = GameManager.customManager.curLittleLevel;
    if (this.curPosIndex === target || target >= this.levels.length) return;
    this.curPosIndex += Math.sign(target - this.curPosIndex);
    const { octopus } = this;
    octopus.stopActions();
    // The power shown is that of the chosen stage, not of the one being passed.
    this.showPower(this.stageId);
    this.showBosses();
    const place = this.placeOf(this.curPosIndex);
    // Measured from where the octopus is now, which may be between two stages, so its speed stays
    // the same. From the first stage to the second it is about 216 units, or 0.27 seconds.
    const distance = Math.hypot(place.x - octopus.x, place.y - octopus.y);
    tween(octopus)
      .to(distance / SPEED, place)
      .call(() => this.walk())
      .start();
  }

  // ---- other buttons

  private returnHome(): void {
    if (this.closeTime > 0 || this.start.isPaid) return;
    const { ui } = vq;
    // When home has to be opened first, this view hides only in the callback, so it stays up until
    // then.
    if (ui.isShowing(ui.views.home)) this.hide();
    else ui.openUI(ui.views.home, () => this.hide());
  }

  private hide(): void {
    GameManager.AudioMgr.stopBGM();
    this.HideView();
  }

  private openMoreGames(): void {
    if (!vq.adMgr.isQQ) return;
    vq.adMgr.vorrelTrack("selectLvMoreGame");
    vq.adMgr.showAppBoxAd();
  }

  /**
   * Another touch during the 0.8 seconds starts them afresh.
   */
  private showTip(): void {
    this.showTipTime = 0.8;
    this.tip.active = true;
  }

  /**
   * closeTime runs on below 0, which does no harm as it is only compared with 0. The early return
   * leaves the frame alone once its time is up, so it is switched off once for each lighting.
   */
  override update(dt: number): void {
    this.closeTime -= dt;
    if (this.showTipTime <= 0) return;
    this.showTipTime -= dt;
    if (this.showTipTime <= 0) this.tip.active = false;
  }
}
