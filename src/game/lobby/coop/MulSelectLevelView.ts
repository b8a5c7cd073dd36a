/*
 * Shows the co-operation map, keeps the chosen stage and opens the search for a partner. The
 * choice lives in customManager as curCustomLevel and curLittleLevel, which the reward strip, the
 * head, the octopus and the matching view's start go by. Touched stages report through the
 * SELECT_MAPLEVEL event; a stage that is open becomes the new choice. Progress comes from
 * userManager.minCooperationLevel, the furthest stage that may be played.
 */
import { engine, register, type SceneNode, ScrollView } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { clampNumber } from "@/vq/scripts/helpers/numbers";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { LevelRewardShow } from "../select/LevelRewardShow";
import { OctopusFigure } from "../select/OctopusFigure";
import { paintStage } from "../select/paintStage";
import { MapInfoTip } from "./MapInfoTip";

const MUSIC = 31;
/** How far above its stage the octopus stands. */
const ABOVE = 62;

/** The map of the stages that are played with a partner. */
export class MulSelectLevelView extends UIView {
  static {
    register(MulSelectLevelView, "MulSelectLevelView");
  }
  /** Seconds in which the return button does nothing. */
  private closeTime = 1;
  /**
   * Its children are stages and paths by turns, and both stage() and showStages() count on that
   * order.
   */
  private places!: SceneNode;

  protected override onInit(): void {
    this.places = this.view.get("mapScrollView/view/content/mapLevelPos");
    vq.event.add(vq.event.events.SELECT_MAPLEVEL, this, this.selectMapLevel);
    this.onClick(this.view.get("btn_startGame"), this.clickStartGame);
    this.onClick(this.view.get("btn_role"), this.clickRole);
    this.onClick(this.view.get("btn_return"), this.returnHome, this, false);
    engine.screen.events.on("resize", () => this.scheduleOnce(this.scrollToChoice, 0), this);
  }

  protected override onClose(): void {
    // The screen outlives this view, so its listener, registered with this view as target, has to
    // be taken off.
    engine.screen.events.offTarget(this);
  }

  private get stageId(): number {
    const { customManager } = GameManager;
    return customManager.multiSwitchByMaxMin(customManager.curCustomLevel, customManager.curLittleLevel);
  }

  /** Paths lie between the stages. */
  private stage(number: number): SceneNode {
    // Stage 1 is child 0 and stage 3 is child 4. A number beyond the map gives undefined, which
    // the callers test for.
    return this.places.children[2 * (number - 1)];
  }

  protected override onShow(): void {
    const { AudioMgr, customManager, userManager } = GameManager;
    AudioMgr.playBGM(MUSIC);
    // Showing the map resets the choice to the furthest stage, whatever was chosen before.
    customManager.curCustomLevel = userManager.maxCooperationLevel;
    customManager.curLittleLevel = userManager.minCooperationLevel;
    this.showChoice();
    this.showStages();
    // The map has its size only when the window has given it one.
    this.scheduleOnce(() => {
      this.scrollToChoice();
      this.view.get("octopusNode").need(OctopusFigure).showClaws();
    }, 0);
  }

  /** The chosen stage comes to the middle, as far as the map goes. */
  private scrollToChoice(): void {
    const scroll = this.view.get("mapScrollView").need(ScrollView);
    const stage = this.stage(GameManager.customManager.curLittleLevel);
    if (!stage) return;
    // In a window 1334 wide at scale 1, a stage at x 1102 gives 667 - 1102 = -435. The first one,
    // at 190, gives 477, which is clamped to 0 so that the map's left edge stays at the window's.
    const middle = scroll.node.width / 2 - stage.x * scroll.content.scaleX;
    scroll.scrollToOffset({ x: clampNumber(middle, scroll.farOffset.x, 0), y: 0 }, 0.3);
  }

  private showChoice(): void {
    this.view.get("rewardNode").need(LevelRewardShow).updateReward(this.stageId);
    this.view.get("mapInfo").need(MapInfoTip).updateInfo(GameManager.customManager.curCustomLevel);
  }

  /** The map moves under the octopus, and takes another size with the window. */
  override lateUpdate(): void {
    const stage = this.stage(GameManager.customManager.curLittleLevel);
    if (!stage) return;
    // The octopus hangs on the view and not on the map, so the stage's place is converted through
    // world coordinates in each frame.
    const place = this.view.toLocal(stage.worldPosition);
    this.view.get("octopusNode").setPosition(place.x, place.y + ABOVE);
  }

  private showStages(): void {
    // With minCooperationLevel 4 three stages are won. Child 5, the path from stage 3 to stage 4,
    // has (5 - 1) / 2 = 2, below 3, and is lit; child 7 has 3 and stays off.
    const won = GameManager.userManager.minCooperationLevel - 1;
    this.places.children.forEach((node, i) => {
      if (i % 2 === 0) {
        paintStage(node, i / 2, won);
        return;
      }
      const isOpen = (i - 1) / 2 < won;
      node.get("on").active = isOpen;
      node.get("off").active = !isOpen;
    });
  }

  private selectMapLevel(mode: SelectGameMode, number: number, chapter = 1): void {
    // Stages of other modes send the same event, so theirs are passed over.
    if (mode !== SelectGameMode.COOPERATION) return;
    GameManager.customManager.curCustomLevel = chapter;
    if (number > 0) this.clickLevelPos(number);
    else vq.ui.UImodel.showToast("敬请期待");
  }

  clickLevelPos(number: number): void {
    // The furthest stage itself may be chosen; only those after it are refused.
    if (number > GameManager.userManager.minCooperationLevel) {
      vq.ui.UImodel.showToast("需要通关前面的关卡");
      return;
    }
    GameManager.customManager.curLittleLevel = number;
    this.showChoice();
  }

  clickStartGame(): void {
    const { customManager, ErrMgr, userManager } = GameManager;
    const row = customManager.multiLevelConf.get(this.stageId);
    if (!row) vq.ui.UImodel.showToast("关卡不存在");
    else if (userManager.UserData.power >= row.power) vq.ui.openUI(vq.ui.views.matching);
    else ErrMgr.noPowerTip();
  }

  clickRole(): void {
    vq.ui.openUI(vq.ui.views.assemble, () => this.end());
  }

  returnHome(): void {
    if (this.closeTime > 0) return;
    GameManager.AudioMgr.addClickEffect();
    const { ui } = vq;
    // If home is showing already this view just ends; otherwise it ends from the callback given to
    // openUI.
    if (ui.isShowing(ui.views.home)) this.end();
    else ui.openUI(ui.views.home, () => this.end());
  }

  private end(): void {
    GameManager.AudioMgr.stopBGM();
    this.CloseView();
  }

  override update(dt: number): void {
    this.closeTime -= dt;
  }
}
