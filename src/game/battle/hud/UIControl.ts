import { engine, Label, type Point, ProgressBar, register, type SceneNode, tween } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import type { PlayerInfo } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { NativePay } from "@/platform/NativePay";
import { Component } from "@/vq/scripts/Component";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { vq } from "@/vq/scripts/vq";
import { ArrowHint } from "./ArrowHint";
import { breakShield } from "./breakShield";
import { flyIn } from "./flyIn";
import { RecorderButton } from "./RecorderButton";
import { SkillButton } from "./SkillButton";

/** How far the progress of a sea stage creeps each frame. */
const SEA_STEP = 0.002;

/** Everything drawn over the battle map. It only shows; the input panel on the same node takes the touches. */
export class UIControl extends Component {
  static {
    register(UIControl, "UIControl");
  }
  battleView!: BattleView;
  curPartIndex = 0;
  /** Progress of a sea stage, 0 to 1. */
  curPart = 0;
  /** The whole progress display; hidden in the tutorial. */
  progress!: SceneNode;

  private gameMode = GameMode.LAND;
  private hp!: Label;
  private armorCount!: Label;
  private coin!: ScrollNum;
  private progressBar!: ProgressBar;
  private marker!: SceneNode;
  private bossHpProgress!: SceneNode;
  private petButtons: SkillButton[] = [];
  private skinButtons: SkillButton[] = [];
  private waveWarning!: SceneNode;
  private bossWarning!: SceneNode;
  private hitEffect!: SceneNode;
  private arrow!: ArrowHint;
  private recorder!: RecorderButton;
  private readonly hideHit = () => {
    this.hitEffect.active = false;
  };
  private readonly checkNetwork = () => {
    vq.ui.UImodel.hideLoad();
    if (!NativePay.getInstance().checkNetworkState()) vq.event.trigger(vq.event.events.Game_Pause);
  };

  protected override onAwake(): void {
    this.findNodes();
    this.arrow = new ArrowHint(this.node.get("arrowSign"), this);
    this.updateCoin(0);
    for (const node of [this.hitEffect, this.waveWarning, this.bossWarning, this.node.get("tag")]) {
      node.active = false;
    }
    for (const node of [this.hitEffect, this.bossWarning]) blink(node.get("hit"));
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
    this.waveWarning = node.get("err1");
    this.bossWarning = node.get("err2");
    this.hitEffect = node.get("hitEffect");
    this.recorder = node.get("btn_recorder").need(RecorderButton);
    this.petButtons = [1, 2].map(
      (n) =>
        new SkillButton(node.get(`btn_skill_${n}`), {
          picture: `petImg${n}`,
          fill: `skillPro_${n}`,
          seconds: `skillTime_${n}`,
          glow: `skill_light${n}`,
          video: `video_sp_${n}`,
        }),
    );
    this.skinButtons = [1, 2, 3].map(
      (n) =>
        new SkillButton(node.get(`btn_skinSkill_${n}`), {
          picture: `skinSkillImg${n}`,
          fill: `skinSkillPro_${n}`,
          seconds: `skinSkillTime_${n}`,
        }),
    );
  }

  private listen(): void {
    const { events } = vq.event;
    vq.event.add(events.Game_Start, this, this.gameStart);
    vq.event.add(events.hitBuild, this, () => this.arrow.buildingHit());
    vq.event.add(events.ShowTemporaryPet, this, (petId: number) => {
      if (GameManager.guideManager.isFinish("guidePlay"))
        this.scheduleOnce(() => this.showTemporaryPet(petId));
    });
    vq.event.add(events.RefreshPetBtn, this, (petId: number) => {
      this.showPetSkill();
      this.showTemporaryPet(petId);
    });
    vq.event.add(events.OFF_LINE, this, () => {
      vq.ui.UImodel.showLoad();
      this.unschedule(this.checkNetwork);
      this.scheduleOnce(this.checkNetwork, 3);
    });
    vq.event.add(events.ON_LINE, this, () => {
      if (!vq.ui.isShowing(vq.ui.views.gameResult)) vq.event.trigger(events.Game_Resume);
    });
  }

  protected override onStart(): void {
    this.showPetSkill();
    this.arrow.forgetHouse();
  }

  Init(player: PlayerInfo): void {
    const { skinManager } = GameManager;
    const groups = skinManager.getHeadSkinIdArr(player.curWearHeadSkin) ?? [];
    this.skinButtons.forEach((button, i) => {
      const skill = groups[i]?.skillIds.length ? skinManager.headSkinHasActive(groups[i].skillIds) : -1;
      button.node.active = skill !== -1;
      if (skill !== -1) this.LoadImage(button.picture, `texture/gameUI/skillImg/${skill}`);
    });
  }

  setModel(mode: GameMode): void {
    this.gameMode = mode;
  }

  private gameStart(): void {
    this.resetPro();
    const { curSelectMode, curLittleLevel } = GameManager.customManager;
    const isCity = curSelectMode === SelectGameMode.STAGEMODE;
    this.progress.get("lbl_levelValue").need(Label).string = isCity ? curLittleLevel + 1 : curLittleLevel;
  }

  private pause(): void {
    if (this.battleView.isStageOver) return;
    vq.event.trigger(vq.event.events.Game_Pause);
    vq.ui.openUI(vq.ui.views.option);
  }

  override update(dt: number): void {
    if (this.gameMode === GameMode.LAND) this.arrow.update(dt);
  }

  get isNearBuild(): boolean {
    return this.arrow.nearBuild;
  }
  set isNearBuild(near: boolean) {
    this.arrow.nearBuild = near;
  }

  // ---- values

  updateHp(hp: number): void {
    this.hp.string = `x${Math.max(0, hp)}`;
  }

  updateArmor(hp: number): void {
    this.armorCount.string = `x${hp}`;
  }

  private updateCoin(total: number): void {
    this.coin.setScrollNum(Math.max(0, Math.floor(total)), "x");
  }

  updatePro(value: number, total: number): void {
    const share = Math.min(1, value / total);
    const length = this.progressBar.node.width;
    this.progressBar.progress = share;
    this.marker.x = length * share - length / 2;
  }

  /** Creeps towards the middle of the open part's share. */
  updateSeaPro(parts: number): void {
    const half = 1 / parts / 2;
    if (this.curPartIndex > 0 && this.curPart < half * (2 * this.curPartIndex + 1)) this.curPart += SEA_STEP;
    this.updatePro(this.curPart, 1);
  }

  showBoosHp(): void {
    this.bossHpProgress.active = true;
    this.progress.active = false;
  }

  updateBossHp(hp: number, maxHp: number): void {
    const bar = this.bossHpProgress.get("bar").need(ProgressBar);
    const from = bar.progress;
    const to = Math.max(0, hp / maxHp);
    this.bossHpProgress.stopActions();
    tween(this.bossHpProgress)
      .each(0.2, (share) => {
        bar.progress = from + (to - from) * share;
      })
      .start();
  }

  resetPro(): void {
    this.bossHpProgress.active = false;
    this.progress.active = GameManager.guideManager.isFinish("guidePlay");
  }

  // ---- skills

  private showPetSkill(): void {
    this.petButtons.forEach((button, slot) => {
      const petId = GameManager.petManager.curGameEquipPet[slot];
      if (petId) this.showPet(button, petId);
      else button.node.active = false;
    });
  }

  private showPet(button: SkillButton, petId: number): void {
    button.show(needsVideo(petId));
    this.LoadImage(button.picture, `texture/pet/${petId}`);
  }

  /** A lent pet takes the first empty place. */
  private showTemporaryPet(petId: number): void {
    const slot = GameManager.userManager.UserLevel.curEquipPet.slice(0, 2).findIndex((id) => !id);
    if (petId) this.showPet(this.petButtons[Math.max(0, slot)], petId);
  }

  updateSkillState(ready: boolean, coolDown: number, elapsed: number): void {
    this.petButtons[0].update(ready, coolDown, elapsed);
  }

  updateSkill2State(ready: boolean, coolDown: number, elapsed: number): void {
    this.petButtons[1].update(ready, coolDown, elapsed);
  }

  updateSkinSkillState(button: number, ready: boolean, total: number, elapsed: number): void {
    this.skinButtons[button]?.update(ready, total, elapsed);
  }

  // ---- warnings

  monsterTips(): void {
    const { waveWarning } = this;
    waveWarning.stopActions();
    waveWarning.active = true;
    this.recorder.startByItself();
    const pulse = tween(waveWarning).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 });
    tween(waveWarning)
      .repeat(2, pulse)
      .delay(2)
      .call(() => (waveWarning.active = false))
      .start();
  }

  boosFrom(): void {
    const { bossWarning } = this;
    const strip = bossWarning.get("txt2");
    bossWarning.active = true;
    this.recorder.startByItself();
    strip.stopActions();
    strip.x = 1600;
    tween(strip)
      .to(1, { x: 0 }, "cubicOut")
      .delay(2)
      .call(() => (bossWarning.active = false))
      .start();
  }

  onHit(): void {
    this.hitEffect.active = true;
    this.unschedule(this.hideHit);
    this.scheduleOnce(this.hideHit, 0.5);
  }

  showTag(position: Point): void {
    const tag = this.node.get("tag");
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
    this.throwPictures("coin", position, count, icon, () => this.updateCoin(total));
  }

  addHp(position: Point, count: number): void {
    this.throwPictures("hp", position, count, this.node.get("leftNode/head/icon"));
  }

  private throwPictures(
    name: string,
    from: Point,
    count: number,
    goal: SceneNode,
    counted?: () => void,
  ): void {
    const pool = GameManager.resManager.effectPool.getPool(name)!;
    const start = this.getMapPosToUI(from);
    const target = this.node.toLocal(goal.worldPosition);
    for (let i = 0; i < count; i++) {
      const node = pool.get();
      const side = engine.random() < 0.5 ? -1 : 1;
      node.setPosition(start.x + side * vq.randomNum(0, 50), start.y + vq.randomNum(-50, 50));
      this.node.addChild(node);
      flyIn(node, target, () => {
        pool.put(node);
        bump(goal);
        counted?.();
      });
    }
  }

  brokenShield(position: Point): void {
    const { x, y } = this.getMapPosToUI(position);
    breakShield(this, { x, y: y + 100 });
  }
}

/** Only some hosts ask for a video before a lent pet helps. */
function needsVideo(petId: number): boolean {
  const { temporaryPet, isUseTempAd } = GameManager.variableManager;
  return (vq.adMgr.isQQ || vq.adMgr.isWX) && !isUseTempAd && temporaryPet?.id === petId;
}

function blink(node: SceneNode): void {
  tween(node).to(0.6, { opacity: 255 }).to(0.5, { opacity: 0 }).forever().start();
}

/** The counter answers each thing that reaches it. */
function bump(node: SceneNode): void {
  node.stopActions();
  node.scale = 1.25;
  tween(node).to(0.15, { scale: 1 }, "backOut").start();
}
