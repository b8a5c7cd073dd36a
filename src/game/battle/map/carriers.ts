/*
 * Decides whether a stage gets a monster that carries a reward, and leaves its creation to the
 * caller through `call`. Both methods need stage mode and the finished guide step that `isOpen`
 * asks for. The coin plane also depends on a stored count and a daily limit, the chests on table
 * rows and two limits for each box.
 */
import { GameManager } from "@/game/services/GameManager";
import { GameMode, SelectGameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

type Call = (monster: number, isAd: boolean, boxId: number) => void;

const coinPlane = { [GameMode.LAND]: 1012, [GameMode.SEA]: 1002 };
const chestCarrier = { [GameMode.LAND]: 1075, [GameMode.SEA]: 1076 };
const STAGES_WITHOUT_COIN_PLANE = [10101, 10102, 10103];

const isOpen = () =>
  GameManager.customManager.curSelectMode === SelectGameMode.STAGEMODE &&
  GameManager.guideManager.isFinish("guideStartGame");

/** Visitors that bring rewards to some stages, rarely enough to stay a surprise. */
export const carriers = {
  callCoinPlane(stageId: number, mode: GameMode, call: Call): void {
    const { userManager, ws } = GameManager;
    const { dailyMax, games } = ws.wsconf.addGoldInGameStation;
    if (!isOpen() || STAGES_WITHOUT_COIN_PLANE.includes(stageId)) return;
    if (userManager.UserData.refreshGoldCount > 0 || userManager.UserDaily.gameGoldBoxTimes >= dailyMax)
      return;
    // The stored number blocks further planes until it is back at 0.
    const battles = vq.randomNum(games[0], games[1]);
    userManager.setRefreshGoldCount(battles);
    vq.log("下一次出现金币飞机: ", battles);
    call(coinPlane[mode], true, 0);
  },

  callChests(stageId: number, mode: GameMode, call: Call): void {
    if (!isOpen()) return;
    const { propManager, bagMgr, userManager, ws } = GameManager;
    for (const { id, boxId } of ws.wsconf.levelBox) {
      const row = propManager.getPropCfgById(boxId);
      const slot = propManager.getBoxIndex(boxId);
      // `slot` indexes the daily counts and both limit lists, so a box without one has to be
      // skipped.
      if (id !== stageId || !row || slot < 0) continue;
      const owned = bagMgr.getBagPropDataById(boxId, row.type)?.count ?? 0;
      const today = userManager.UserDaily.dailyBoxTimes[slot];
      if (today < ws.wsconf.dailyGetBoxCount[slot] && owned < ws.wsconf.totalBoxCount[slot]) {
        call(chestCarrier[mode], false, boxId);
      }
    }
  },
};
