import { engine, Label, ProgressBar, register } from "@/engine";
import { stageConf } from "@/game/battle/stageConf";
import { laterMonsters } from "@/game/monsters/laterMonsters";
import { octopusRigs } from "@/game/player/views/rigs";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Turns of the head on its way along the bar. */
const ROLLS = 3;
/** What the bar gains each frame. */
const STEP = 0.008;
const PICTURES = 3;
/** The way of the head along the bar. */
const track = { start: -402, length: 700 };

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    loading: [stageId: number];
  }
}

/** Loads what a stage needs and opens the battle. */
export class LoadInGame extends UIView<"loading"> {
  static {
    register(LoadInGame, "LoadInGame");
  }
  /** How far the bar may go, 0 to 1. */
  private val = 0;
  private curPro = 0;
  private isReady = false;

  protected override onInit(): void {
    const k = Math.floor(engine.random() * PICTURES);
    this.LoadImage(this.view.get("logo"), "texture/logo_oppo");
    this.LoadImage(this.view.get("img"), `texture/loadinGame/img${k}`);
    this.LoadImage(this.view.get("lbl"), `texture/loadinGame/lbl${k}`);
  }

  protected override onShow(): void {
    this.val = 0;
    this.isReady = false;
    this.showProgress(0);
  }

  protected override onAniEnd(): void {
    this.prepare(this._data[0]);
  }

  private async prepare(stageId: number): Promise<void> {
    const { AudioMgr, loadManager, resManager } = GameManager;
    const { mapPools } = resManager;
    this.val = 0.1;
    // Held while this screen stands, so that the octopus is whole when it rolls in.
    this.LoadAsset(octopusRigs(), "skeleton");
    this.LoadAsset(petPictures(), "picture");
    this.LoadAsset([vq.ui.views.battle], "prefab");
    AudioMgr.prepareBattle(stageConf(stageId).mode);
    if (!mapPools.isInit) {
      await loadManager.loadBundle();
      await mapPools.LoadPoolConf("gameRes");
    }
    this.val = 0.5;
    await loadManager.reloadScene(stageConf(stageId).skin);
    this.val = 0.7;
    mapPools.getPool("build")?.autoHatch(15, 10);
    const monsters = loadManager.loadMonsterArr(stageId);
    await loadManager.reloadMonsters([...monsters, ...laterMonsters(stageConf(stageId), monsters)]);
    this.val = 1;
    this.isReady = true;
  }

  override update(): void {
    if (this.curPro > this.val || this.curPro >= 1) return;
    this.showProgress(this.curPro + STEP);
    if (this.curPro >= 1 && this.isReady) this.openBattle();
  }

  private showProgress(share: number): void {
    this.curPro = share;
    const progress = this.view.get("progress");
    const bar = progress.get("loadProgressBar").need(ProgressBar);
    bar.progress = Math.min(1, share);
    progress.get("loadValue").need(Label).string = `${Math.floor(100 * bar.progress)}%`;
    const runner = progress.get("img_airplane");
    runner.x = track.length * bar.progress + track.start;
    runner.angle = -ROLLS * 360 * bar.progress;
  }

  private openBattle(): void {
    const { event, ui } = vq;
    const start = () => event.trigger(event.events.Game_Start);
    ui.openUI(ui.views.battle, () => this.CloseView(start), undefined, this._data[0]);
  }
}

/** Of all pets: their buttons are there from the first moment on, also a lent one's. */
const petPictures = () => [...GameManager.dataManager.getConf("pet").keys()].map((id) => `texture/pet/${id}`);
