/*
 * Wipes the account and save, loads the tutorial battle and, after a pause, opens it in place of
 * the screens shown so far. A running battle is left first, the wipe comes before the tutorial's
 * load is awaited, and the loading screen stays up until the pause has passed.
 */
import { engine } from "@/engine";
import { fetchScene, loadTutorial, openTutorial } from "@/game/lobby/login/tutorialBattle";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { clearSave, deleteAccount } from "./clearSave";

/** Time for the changed save to reach the cloud. */
const PAUSE = 4000;

/** Forgets the player and begins the tutorial, as on a new device. */
export async function startAnew(): Promise<void> {
  const { event, ui } = vq;
  ui.UImodel.showLoad("数据删除中,准备进入新手关卡");
  if (ui.isShowing(ui.views.battle)) {
    event.trigger(event.events.Game_BackHome);
    ui.closeUI(ui.views.battle);
  }
  deleteAccount();
  clearSave();
  await loadTutorial(fetchScene(), () => {});
  ui.isFinishGuide = GameManager.guideManager.isFinish("guideStartGame");
  engine.clock.after(PAUSE, () => {
    const { userManager, confMgr, skinManager } = GameManager;
    ui.UImodel.hideLoad();
    userManager.LocalData.inGameTime = engine.now();
    confMgr.getAdOnlineParam();
    skinManager.isNewSkinData();
    // The names are noted before the tutorial opens, so its callback closes just these and not a
    // screen that came later.
    const before = ui.viewList.map((view) => view.viewName);
    openTutorial(() => {
      for (const path of before) ui.closeUI(path);
    });
  });
}
