/*
 * Runs a battle from opening to leaving. onInit wires the controls, the global events and the ECS
 * world; onShow adds fresh systems and starts the stage; update steps the world; clearScene
 * empties it on the way home. Global events either change the pause and end flags or pass through
 * triggerEcsEvent to the systems. The world outlives a single onShow, so clearScene must run
 * before the view is shown again, or the old systems would stay beside the new ones.
 */
import { engine, register } from "@/engine";
import { CameraControl } from "@/game/battle/camera/CameraControl";
import { createECS, ECSEvents, type ECSImpl, type PayloadOf } from "@/game/battle/ecs";
import { UIControl } from "@/game/battle/hud/UIControl";
import { MapControl } from "@/game/battle/map/MapControl";
import type { GameResultData, StageConf } from "@/game/battle/records";
import { isBuilding } from "@/game/monsters/isBuilding";
import { Monster } from "@/game/monsters/views/Monster";
import { PlayerControl } from "@/game/player/views/PlayerControl";
import { battleMusic } from "@/game/services/AudioMgr";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import type { Battle } from "./Battle";
import { battleSystems } from "./battleSystems";
import { localPlayerInfo, playerInfos } from "./playerInfos";
import { reportStart } from "./reportStart";
import { resumeUnlessHeld } from "./resumeUnlessHeld";
import { takeLife } from "./stage/unpaidStage";
import { stageConf } from "./stageConf";

/**
 * Played when the view is opened without a stage id.
 */
const TUTORIAL = 101;
/** The first stage on land explains houses. */
const FIRST_LAND_STAGE = 10104;

const savedRecords = [
  UPLOAD_INDEX.UPLOAD_INDEX_USERINFO,
  UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL,
  UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE,
  UPLOAD_INDEX.UPLOAD_INDEX_DAILY,
];

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    battle: [stageId?: number];
  }
}

/** The screen in which every stage is played. It steps the world and carries messages in and out of it. */
export class BattleView extends UIView<"battle"> implements Battle {
  static {
    register(BattleView, "BattleView");
  }
  /**
   * The world stands still while this is set.
   */
  isGamePause = false;
  isStageOver = false;
  /** The lesson about houses shows one. */
  private isHouseShown = false;
  /** What frames left over: half a step more or less. */
  private owedSteps = 0;
  ecs!: ECSImpl;
  mapControl!: MapControl;
  cameraControl!: CameraControl;
  uiControl!: UIControl;
  playerControl!: PlayerControl;
  levelConf!: StageConf;

  protected override onInit(): void {
    // The listeners are closures and methods that read the controls when an event comes, so they
    // may be bound before the controls are found.
    this.listen();
    this.mapControl = this.view.get("map").need(MapControl);
    this.cameraControl = this.view.get("cameraControl").need(CameraControl);
    this.uiControl = this.view.get("uiControl").need(UIControl);
    this.playerControl = this.view.get("uiControl").need(PlayerControl);
    this.uiControl.battleView = this;
    // Init hands over the map's Camera, which lateUpdate of the camera control reads each frame;
    // without it the first frame would fail.
    this.cameraControl.Init(this.mapControl);
    // Decided once, at init: finishing the lesson later in this view adds no ad place.
    if (GameManager.guideManager.isFinish("guidePlay")) {
      const place = { x: 467, y: -56, nodePath: ["view", "uiControl"], needSafe: true, delay: 500 };
      this.nativeExports = [
        { ...place, type: Native_Index.Native_Game, prefabPath: "prefab/ad/gameBtnNativeAd" },
      ];
    }
    this.ecs = createECS(true);
  }

  private listen(): void {
    const { event } = vq;
    const { events } = event;
    event.add(events.Game_Pause, this, () => (this.isGamePause = true));
    // A dialog that closes, or the network's return, must not set the battle going under the banner or the lesson.
    event.add(events.Game_Resume, this, () => (this.isGamePause = this.isStageOver || this.isHouseShown));
    // This does not pause by itself. It makes a later Game_Resume set the pause instead of lifting
    // it.
    event.add(events.Game_End, this, () => (this.isStageOver = true));
    event.add(events.Game_GameOver, this, this.onGameOver);
    event.add(events.Game_BackHome, this, this.clearScene);
    event.add(events.Game_Revive, this, this.gameRevive);
    event.add(events.guideBiuld1, this, this.guideBiuld1);
    event.add(events.guideBiuld2, this, this.guideBiuld2);
    const bridges: [string, string][] = [
      [events.Call_Monster, ECSEvents.CALL_MONSTER],
      [events.Pause_Monster, ECSEvents.Pause_MONSTER],
      [events.Resume_Monster, ECSEvents.Resume_MONSTER],
      [events.Game_Result, ECSEvents.Game_Result],
      [events.Call_Pet, ECSEvents.CALL_PET],
      [events.ADD_HP, ECSEvents.ADD_HP],
      [events.REFRESH_HELMET, ECSEvents.UPDATE_HELMET],
      [events.ADD_SPEED, ECSEvents.ADD_SPEED],
      [events.ShowTemporaryPet, ECSEvents.SHOW_TEMPORAYRPET],
    ];
    // Arguments pass through unchanged, and since the names are plain strings the compiler cannot
    // check that they fit the world's event.
    for (const [name, worldEvent] of bridges) {
      event.add(name, this, (...args: unknown[]) => this.triggerEcsEvent(worldEvent, ...args));
    }
  }

  triggerEcsEvent<Event extends string>(event: Event, ...args: PayloadOf<Event>): void {
    this.ecs.events.trigger(event, ...args);
  }

  protected override onShow(): void {
    const stageId = this._data[0] ?? TUTORIAL;
    reportStart(stageId);
    vq.common.isInBattle = true;
    const lentPet = this.choosePets();
    for (const system of battleSystems(this, playerInfos(stageId))) this.ecs.systems.add(system);
    this.ecs.start();
    this.isGamePause = this.isStageOver = false;
    const player = localPlayerInfo();
    this.playerControl.Init(player);
    // Needed before the camera has a target, because its goal reads the stage's mode from here on
    // every frame.
    this.levelConf = stageConf(stageId);
    this.uiControl.Init(player);
    this.mapControl.initMap(this.levelConf, this);
    // Sent after the systems are added and the HUD and map are set up, so that handlers find both
    // ready.
    this.triggerEcsEvent(ECSEvents.GAME_INIT, this.levelConf);
    // Takes the way over the global event, which listen forwards to the world. An id of 0 means
    // that no pet is lent.
    if (lentPet) vq.event.trigger(vq.event.events.ShowTemporaryPet, lentPet);
    GameManager.AudioMgr.playBGM(battleMusic[this.levelConf.mode]);
    this.startGuides(stageId);
  }

  /** Sets the pets of this battle; answers the id of one that is lent from the start. */
  private choosePets(): number {
    const { petManager, variableManager, userManager, ws } = GameManager;
    const equipped = userManager.UserLevel.curEquipPet;
    petManager.curGameEquipPet = equipped;
    variableManager.curIsShowSceondSkill = ws.wsconf.useSkillShowSecondPet === 0;
    variableManager.temporaryPet = null;
    // Nothing is lent when the config switch is not 0 or two pets are already equipped.
    if (!variableManager.curIsShowSceondSkill || petManager.getPetEquipCount() >= 2) return 0;
    const pet = petManager.getTemporatyPet();
    variableManager.temporaryPet = pet;
    const [first, second] = equipped;
    // The lent pet takes the empty place: with pet 9 lent, [5] becomes [5, 9] and [0, 7] becomes
    // [9, 7]. A new array is built, so the player's own equipment stays unchanged.
    petManager.curGameEquipPet = first ? [first, second || pet.id] : [pet.id, second];
    return pet.id;
  }

  private startGuides(stageId: number): void {
    const { guideManager, userManager } = GameManager;
    const isTaught = guideManager.isFinish("guidePlay");
    this.uiControl.progress.active = isTaught;
    if (!isTaught) {
      userManager.resetShop();
      guideManager.runGuid("guidePlay");
    } else if (stageId === FIRST_LAND_STAGE) {
      guideManager.runGuid("guideLand");
    }
  }

  override update(dt: number): void {
    // Many rules count steps: a slow frame is several steps, not one long one.
    this.owedSteps += dt * 60;
    // At least one step is taken. With dt 0.04 and nothing owed, 2.4 gives 2 steps and leaves 0.4;
    // the next such frame owes 2.8, takes 3 and leaves -0.2. Paused frames are counted as taken
    // too, so no backlog bursts out on resuming.
    const steps = Math.max(1, Math.round(this.owedSteps));
    // Frames that come faster than steps run up no debt.
    this.owedSteps = Math.max(-0.5, this.owedSteps - steps);
    // The pause is checked before each step, so one raised during a step holds back the rest of
    // the frame.
    for (let i = 0; i < steps && !this.isGamePause; i++) this.ecs.update(dt / steps);
  }

  private onGameOver(result: GameResultData): void {
    const { ui } = vq;
    ui.hideUI(ui.views.option);
    // The life is taken in the callback handed to openUI, 0.2 seconds later, and for status 0
    // alone.
    ui.openUI(
      ui.views.gameResult,
      () => this.scheduleOnce(() => result.status === 0 && takeLife(), 0.2),
      undefined,
      result,
    );
  }

  private clearScene(): void {
    const { userManager, dataManager } = GameManager;
    vq.common.isInBattle = false;
    // The counts are reduced before the records are saved, so that the saved values include the
    // reduction.
    userManager.reduceHpCount();
    userManager.reduceGoldCount();
    userManager.reduiceSceondPetCount();
    // What the battle changed while saving was held would be lost with the page.
    for (const record of savedRecords) userManager.saveUserInfo(record);
    // The systems must hear this while they are still in the world; they are removed further down.
    this.triggerEcsEvent(ECSEvents.GAME_CLEAR);
    for (const asset of [...dataManager.monsterConf, ...dataManager.skinConf])
      vq.assetManager.DecCache(asset);
    // Emptied after the loop, so that the next clearScene does not release the same assets twice.
    dataManager.monsterConf.clear();
    dataManager.skinConf.clear();
    this.mapControl.recycle();
    this.mapControl.partControl.recyclAll();
    this.ecs.systems.clear();
    this.ecs.entities.clear();
    vq.adMgr.destroyoxPortalAd();
  }

  private gameRevive(): void {
    vq.ui.open(vq.ui.views.waitTime, 3, () => {
      // The systems are started again before they hear of the revival.
      this.ecs.start();
      this.triggerEcsEvent(ECSEvents.GAME_REVIVE);
    });
  }

  // ---- the lesson about houses

  private guideBiuld1(): void {
    const { uiControl, cameraControl, mapControl } = this;
    // The second flag keeps a Game_Resume from lifting the pause until guideBiuld2 clears it.
    this.isGamePause = this.isHouseShown = true;
    const house = mapControl.monsters2.children
      .map((node) => node.getComponent(Monster))
      .find((view) => view && isBuilding(view.conf));
    const body = house?.body;
    // The body lies relative to its node, hence the sum. Without a house the position and the size
    // of the tag fall back to 0.
    const x = house && body ? house.node.x + body.x : 0;
    const y = house && body ? house.node.y + body.y : 0;
    uiControl.node.get("tag").setSize(body?.width ?? 0, body?.height ?? 0);
    // Half a screen before the end of the loaded part: with a length of 3000 and a width of 1000
    // the camera's middle stops at 2500.
    const furthest = mapControl.partControl.loadLenght - engine.screen.width / 2;
    cameraControl.guideCamera({ x: Math.min(x, furthest), y: 0 }, () => {
      uiControl.showTag({ x: x - 20, y });
      vq.event.trigger("guideBiuld1_end");
    });
  }

  private guideBiuld2(): void {
    // Cleared before resuming, because the handler of Game_Resume keeps the pause as long as this
    // is set.
    this.isHouseShown = false;
    resumeUnlessHeld();
    this.uiControl.hideTag();
    const octopus = this.mapControl.players.children[0];
    this.cameraControl.guideCamera({ x: octopus?.x ?? 0, y: 0 }, () => {
      vq.event.trigger("guideBiuld2_end");
      // guideCamera leaves this set when it arrives; clearing it lets the camera follow the
      // octopus again.
      this.cameraControl.colCamera = false;
    });
  }
}
