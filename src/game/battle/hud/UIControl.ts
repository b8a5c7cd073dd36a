/*
 * Draws the battle's HUD and keeps it in step with the fight. Other code pushes values in through
 * the public methods, events switch whole groups of controls, and update looks at the foes each
 * frame to thin out displays and time the arrow. The arrow, skill buttons, warnings and
 * see-through displays are helpers created in onAwake, so nothing may call the methods that use
 * them earlier. Init needs battleView to be set, as it reads the stage's parts from it. Whatever
 * flies from the map to the HUD has its start converted by getMapPosToUI.
 */
import { engine, Label, type Point, ProgressBar, register, type SceneNode, tween } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import type { Collide } from "@/game/battle/objects";
import type { PlayerCol, PlayerInfo } from "@/game/battle/records";
import { resumeUnlessHeld } from "@/game/battle/resumeUnlessHeld";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { headName, PLAIN_HEAD } from "@/game/player/views/rigs";
import { GameManager } from "@/game/services/GameManager";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { NativePay } from "@/platform/NativePay";
import { Component } from "@/vq/scripts/Component";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { vq } from "@/vq/scripts/vq";
import { ArrowHint } from "./ArrowHint";
import { breakShield } from "./breakShield";
import { RecorderButton } from "./RecorderButton";
import { SeeThrough } from "./SeeThrough";
import { SkillButtons } from "./SkillButtons";
import { throwPictures } from "./throwPictures";
import { Warnings } from "./Warnings";

/** How far the progress of a sea stage creeps each frame. */
const SEA_STEP = 0.002;
/** Opacity of a roll mark that nobody touches. */
export const RESTING_MARK = 175;

/** Everything drawn over the battle map. It only shows; the input panel on the same node takes the touches. */
export class UIControl extends Component {
  static {
    register(UIControl, "UIControl");
  }
  battleView!: Battle;
  curPartIndex = 0;
  /** Progress of a sea stage, 0 to 1. */
  private curPart = 0;
  /** The whole progress display. */
  progress!: SceneNode;

  private hp!: Label;
  private armorCount!: Label;
  private coin!: ScrollNum;
  private progressBar!: ProgressBar;
  private marker!: SceneNode;
  private bossHpProgress!: SceneNode;
  /** Id of the boss whose portrait stands beside the bar. */
  private bossShown = 0;
  private skills!: SkillButtons;
  private warnings!: Warnings;
  private arrow!: ArrowHint;
  private seeThrough!: SeeThrough;
  private recorder!: RecorderButton;
  /**
   * Kept as one function object, because unschedule has to be given the same function that was
   * scheduled. It takes the loading sign away in either case, and pauses the battle if there is
   * still no network.
   */
  private readonly checkNetwork = () => {
    vq.ui.UImodel.hideLoad();
    if (!NativePay.getInstance().checkNetworkState()) vq.event.trigger(vq.event.events.Game_Pause);
  };

  protected override onAwake(): void {
    // Has to come first: the coin counter and the see-through displays below use the nodes it
    // finds.
    this.findNodes();
    this.arrow = new ArrowHint(this.node.get("arrowSign"), this);
    this.updateCoin(0);
    this.skills = new SkillButtons(this);
    const pets = this.skills.pets.map((button) => button.node);
    // The present opacity of each node is remembered as its full one, so none of them may be faded
    // at this moment.
    this.seeThrough = new SeeThrough([
      this.node.get("leftNode"),
      this.progress,
      this.bossHpProgress,
      ...pets,
    ]);
    this.warnings = new Warnings(this);
    this.hideTag();
    this.node.get("btn_pause").on("touch-end", this.pause, this);
    this.listen();
    if (GameManager.guideManager.isFinish("guidePlay")) vq.adMgr.createBoxPortalAd();
  }

  private findNodes(): void {
    const { node } = this;
    this.hp = node.get("leftNode/head/hp").need(Label);
    this.armorCount = node.get("leftNode/armor/armorCount").need(Label);
    this.coin = node.get("leftNode/coinBar/coin").need(ScrollNum);
    this.progress = node.get("progress");
    this.progressBar = this.progress.get("curProgressBar").need(ProgressBar);
    this.marker = this.progress.get("sign_octopus");
    this.bossHpProgress = node.get("bossHpProgress");
    // The key signs are for players with a keyboard and stay hidden on touch screens.
    for (const name of ["btn_left", "btn_right"]) node.get(name).get("key").active = !engine.input.hasTouch;
    this.recorder = node.get("btn_recorder").need(RecorderButton);
  }

  private listen(): void {
    const { events } = vq.event;
    vq.event.add(events.Game_Start, this, this.gameStart);
    vq.event.add(events.Player_Col, this, this.showRolling);
    vq.event.add(events.Game_End, this, (isWon?: boolean) => {
      this.arrow.hide();
      this.hideControls();
      // A lost stage leaves the bar where it stood.
      if (isWon) this.fillPro();
    });
    vq.event.add(events.hitBuild, this, () => this.arrow.targetHit());
    vq.event.add(events.ShowTemporaryPet, this, (petId: number) => {
      if (GameManager.guideManager.isFinish("guidePlay"))
        this.scheduleOnce(() => this.skills.showLentPet(petId));
    });
    vq.event.add(events.RefreshPetBtn, this, (petId: number) => {
      // showPets hides the buttons of empty places, so the lent pet must come after it or its
      // button would vanish again.
      this.skills.showPets();
      this.skills.showLentPet(petId);
    });
    vq.event.add(events.OFF_LINE, this, () => {
      vq.ui.UImodel.showLoad();
      // A repeated loss of the network starts the three seconds anew and leaves one check waiting.
      this.unschedule(this.checkNetwork);
      this.scheduleOnce(this.checkNetwork, 3);
    });
    vq.event.add(events.ON_LINE, this, () => {
      // Without this, a connection that came back within three seconds would still be checked.
      this.unschedule(this.checkNetwork);
      resumeUnlessHeld();
    });
  }

  protected override onStart(): void {
    this.skills.showPets();
    this.arrow.forgetHouse();
  }

  Init(player: PlayerInfo): void {
    this.skills.showSkins(player);
    this.showHead(headName(player.curWearHeadSkin));
    this.showStageNumber();
    // Its portrait is at hand when the boss is announced.
    const boss = this.battleView.levelConf.parts.find(({ boosId }) => boosId);
    if (boss) this.showBossFace(boss.boosId);
  }

  /** The octopus as it is dressed. */
  private showHead(name: string): void {
    const picture = name === PLAIN_HEAD ? "texture/gameUI/head" : `texture/shopProp/award_${name}`;
    for (const path of ["leftNode/head/icon", "progress/sign_octopus"])
      this.LoadImage(this.node.get(path), picture);
  }

  private gameStart(): void {
    this.resetPro();
    this.showStageNumber();
  }

  private showStageNumber(): void {
    const { curSelectMode, curLittleLevel } = GameManager.customManager;
    const isCity = curSelectMode === SelectGameMode.STAGEMODE;
    // A curLittleLevel of 4 reads 5 in stage mode and 4 in the others.
    this.progress.get("lbl_levelValue").need(Label).string = isCity ? curLittleLevel + 1 : curLittleLevel;
  }

  /** The mark of the side to which the octopus rolls lights up. */
  private showRolling({ rotateState }: PlayerCol): void {
    ["btn_left", "btn_right"].forEach((name, i) => {
      // State 1 lights the left mark and 2 the right one; with other values both rest at 175.
      this.node.get(name).opacity = rotateState === i + 1 ? 255 : RESTING_MARK;
    });
  }

  private pause(): void {
    vq.event.trigger(vq.event.events.Game_Pause);
    vq.ui.openUI(vq.ui.views.option);
  }

  /** The stage is over: nothing answers them any more. */
  private hideControls(): void {
    const { pets, skins } = this.skills;
    // Passive skins and empty pet places are hidden already, so all buttons can be switched off
    // without asking.
    for (const { node } of [...pets, ...skins]) node.active = false;
    for (const name of ["btn_pause", "btn_left", "btn_right"]) this.node.get(name).active = false;
  }

  override update(dt: number): void {
    const { ecs, isStageOver, cameraControl, levelConf } = this.battleView;
    // Beaten, hidden and arrested foes and buildings are left out, for the displays as well as for
    // the arrow.
    const foes = ecs.components.all(MonsterComponent).filter(isFree);
    const bodies = foes.flatMap(({ collides }) => collides);
    this.seeThrough.update(dt, bodies, (position) => cameraControl.toScreen(position));
    // The arrow speaks of walking on and striking houses, so it runs on land only and stops once
    // the stage is over.
    if (levelConf.mode === GameMode.LAND && !isStageOver) this.arrow.update(dt, foes.some(this.isToFight));
  }

  /** In sight, and more than a carrier that passes by. */
  private readonly isToFight = ({ conf, collides }: MonsterComponent): boolean => {
    const middle = this.battleView.cameraControl.x;
    // Half the foe's width counts too, so one edge on the screen is enough: with a screen of 720
    // and a foe of 100, it is seen at less than 410 from the middle.
    const isSeen = ({ pos, width }: Collide) => Math.abs(pos.x - middle) < (engine.screen.width + width) / 2;
    return conf.type !== MonsterType.CARRIER && collides.some(isSeen);
  };

  get isNearBuild(): boolean {
    return this.arrow.nearBuild;
  }
  /**
   * A change of this value also hides the arrow, and the next update shows the sign that fits.
   */
  set isNearBuild(near: boolean) {
    this.arrow.nearBuild = near;
  }

  // ---- values

  updateHp(hp: number): void {
    // A last blow may take more than is left, so the display stops at x0.
    this.hp.string = `x${Math.max(0, hp)}`;
  }

  updateArmor(hp: number): void {
    this.armorCount.string = `x${hp}`;
  }

  private updateCoin(total: number): void {
    this.coin.setScrollNum(Math.max(0, Math.floor(total)), "x");
  }

  updatePro(value: number, total: number): void {
    // Values beyond either end are held at 0 or 1, which keeps the marker on the bar.
    const share = Math.min(1, Math.max(0, value / total));
    const length = this.progressBar.node.width;
    this.progressBar.progress = share;
    // The marker's x counts from the bar's middle: on a bar of 400, a share of 0.25 puts it at 100
    // - 200 = -100.
    this.marker.x = length * share - length / 2;
  }

  /** The stage is won: the rest of the way is done in a moment. */
  private fillPro(): void {
    // Read once before the tween, because updatePro overwrites it at every step. From 0.6, half
    // the time gives 0.6 + 0.4 * 0.5 = 0.8.
    const from = this.progressBar.progress;
    tween(this.progress)
      .each(0.6, (share) => this.updatePro(from + (1 - from) * share, 1))
      .start();
  }

  /** Creeps towards the middle of the open part's share. */
  updateSeaPro(parts: number): void {
    // With 4 parts, half is 0.125, so part 1 has its goal at 0.125 * 3 = 0.375, the middle between
    // 0.25 and 0.5. In part 0 the bar doesn't move. The last step may pass the goal by less than
    // SEA_STEP.
    const half = 1 / parts / 2;
    if (this.curPartIndex > 0 && this.curPart < half * (2 * this.curPartIndex + 1)) this.curPart += SEA_STEP;
    this.updatePro(this.curPart, 1);
  }

  showBoosHp(bossId: number): void {
    this.showBossFace(bossId);
    this.bossHpProgress.active = true;
    this.progress.active = false;
  }

  private showBossFace(bossId: number): void {
    // Called with every change of the boss's life, so the picture is loaded only when the boss is
    // another one.
    if (bossId === this.bossShown) return;
    this.bossShown = bossId;
    this.LoadImage(this.bossHpProgress.get("portrait"), `texture/selectLevel/boss/${bossId}`);
  }

  /** Of two bosses that fight side by side, the next one's life shows once the first has fallen. */
  updateBossHp(hp: number, maxHp: number, bossId: number): void {
    this.showBossFace(bossId);
    // A hit on the boss counts like one on a house and puts off the advice to go on.
    this.arrow.targetHit();
    const bar = this.bossHpProgress.get("bar").need(ProgressBar);
    // Starts from what the bar shows now, not from the last goal, so quick hits run on without a
    // jump. From 0.8 to 0.5, half the time shows 0.65.
    const from = bar.progress;
    const to = Math.max(0, hp / maxHp);
    // Ends the tween of the previous hit, or both would write to the bar at once.
    this.bossHpProgress.stopActions();
    tween(this.bossHpProgress)
      .each(0.2, (share) => {
        bar.progress = from + (to - from) * share;
      })
      .start();
  }

  resetPro(): void {
    // The boss's life and the stage's progress take turns: showBoosHp switches one way, this the
    // other.
    this.bossHpProgress.active = false;
    this.progress.active = true;
  }

  // ---- skills

  updateSkillState(ready: boolean, coolDown: number, elapsed: number): void {
    this.skills.pets[0].update(ready, coolDown, elapsed);
  }

  updateSkill2State(ready: boolean, coolDown: number, elapsed: number): void {
    this.skills.pets[1].update(ready, coolDown, elapsed);
  }

  updateSkinSkillState(button: number, ready: boolean, total: number, elapsed: number): void {
    // Counts buttons from 0; a number without a button is ignored.
    this.skills.skins[button]?.update(ready, total, elapsed);
  }

  // ---- warnings

  monsterTips(): void {
    this.warnings.showWave();
    // A wave is worth filming, as is the coming of a boss; startByItself decides whether a film
    // can begin.
    this.recorder.startByItself();
  }

  boosFrom(bossId: number): void {
    this.warnings.showBoss(bossId);
    this.recorder.startByItself();
  }

  onHit(): void {
    this.warnings.showHit();
  }

  showTag(position: Point): void {
    const tag = this.node.get("tag");
    // Converted once, at the call, so the tag doesn't follow the map when the camera moves on.
    const { x, y } = this.getMapPosToUI(position);
    tag.setPosition(x, y);
    tag.active = true;
  }

  hideTag(): void {
    this.node.get("tag").active = false;
  }

  // ---- what flies from the map

  /** Where a point of the map is seen on the HUD. */
  getMapPosToUI(position: Point): Point {
    return this.battleView.cameraControl.toScreen(position);
  }

  addCoin(position: Point, total: number, count: number): void {
    const icon = this.node.get("leftNode/coinBar/icon");
    const start = this.getMapPosToUI(position);
    // The total is the new sum, not the gain, and the counter takes it only when throwPictures
    // calls back.
    throwPictures(this.node, "coin", start, count, icon, () => this.updateCoin(total));
  }

  /** Part of a feast; they count for nothing. */
  rainCoins(position: Point): void {
    // Three coins and no callback, so the counter keeps its value.
    throwPictures(this.node, "coin", this.getMapPosToUI(position), 3, this.node.get("leftNode/coinBar/icon"));
  }

  addHp(position: Point, count: number): void {
    throwPictures(this.node, "hp", this.getMapPosToUI(position), count, this.node.get("leftNode/head/icon"));
  }

  brokenShield(position: Point): void {
    const { x, y } = this.getMapPosToUI(position);
    // Breaks 100 above the given point.
    breakShield(this, { x, y: y + 100 });
  }
}

/** Hidden foes must not betray themselves, and held ones are as good as beaten. */
const isFree = ({ hp, conf, isHide, isArrested }: MonsterComponent): boolean =>
  hp > 0 && !isBuilding(conf) && !isHide && !isArrested;
