import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

const TUTORIAL = 101;

export function reportLoad(event: string, moment: "LoadStart" | "LoadEnd"): void {
  vq.adMgr.dotSendEvent(event, { [moment]: "1" });
  vq.adMgr.trackApp(event, { [moment]: 1 });
}

const stage = () => GameManager.dataManager.getConf("level").get(TUTORIAL)!;

/** Fetches the first battle's scene and figures, while the login screen still loads other things. */
export async function fetchScene(): Promise<void> {
  const { loadManager, resManager } = GameManager;
  if (!engine.assets.hasBundle("gameRes")) await loadManager.loadBundle();
  const { mapPools } = resManager;
  await Promise.all([
    mapPools.isInit || mapPools.LoadPoolConf("gameRes"),
    loadManager.reloadScene(stage().skin, false),
  ]);
}

/** Loads what the first battle shows. */
export async function loadTutorial(scene: Promise<void>, advance: (progress: number) => void): Promise<void> {
  const { AudioMgr, loadManager } = GameManager;
  advance(0.7);
  await AudioMgr.reloadAudio();
  AudioMgr.prepareBattle(stage().mode);
  reportLoad("newuserLoadRes", "LoadStart");
  advance(0.8);
  await scene;
  advance(0.9);
  await loadManager.reloadMonsters(loadManager.loadMonsterArr(TUTORIAL));
  reportLoad("newuserLoadRes", "LoadEnd");
}

/** Begins the first battle. */
export function openTutorial(begun: () => void): void {
  const { adMgr, event, ui } = vq;
  GameManager.customManager.isGuideLevel = true;
  const begin = () => {
    event.trigger(event.events.Game_Start);
    adMgr.dotSendEvent("newuser", { InToGuide: "1" });
    adMgr.trackApp("newuser", { InToGuide: "InToGuide" });
    begun();
    // Explosions are the largest pictures, and nothing bursts before the player has been shown how to steer.
    GameManager.loadManager.loadEffects().then(() => engine.assets.bringPictures());
  };
  ui.openUI(ui.views.battle, begin, undefined, TUTORIAL);
}
