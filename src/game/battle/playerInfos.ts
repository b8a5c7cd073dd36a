/*
 * Builds the records with which the octopuses enter a battle. The player's record is put together
 * from the saved user data, the partner's is fixed except for its claws, which depend on the
 * stage. Only co-operation mode has a partner.
 */
import type { PlayerInfo } from "@/game/battle/records";
import { lentClaw } from "@/game/player/lentClaw";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";

/** An id without a pet: the partner fights alone. */
const NO_PET = 1001;

export function localPlayerInfo(): PlayerInfo {
  const { userManager, skinManager } = GameManager;
  const { name, playerID, hp, maxHp, clawsID, helmetID, helmetHp } = userManager.UserData;
  // The claws go into a new array with the lent ones behind the player's own, so the saved list
  // isn't changed.
  return {
    name,
    playerID,
    hp,
    maxHp,
    clawsID: [...clawsID, ...lentClaw()],
    helmetID,
    helmetHp,
    curEquipPet: userManager.UserLevel.curEquipPet,
    curWearHeadSkin: skinManager.getCurWearHeadSkin(),
    isP1: true,
    isAI: false,
  };
}

function partnerInfo(stageId: number): PlayerInfo {
  return {
    name: "人机",
    playerID: "player2ID",
    hp: 5,
    maxHp: 5,
    clawsID: GameManager.aiPlayerMgr.getMultiClaw(stageId),
    helmetID: 0,
    helmetHp: 0,
    curEquipPet: [NO_PET],
    curWearHeadSkin: -1,
    isP1: false,
    isAI: true,
  };
}

/** Who fights; the partner comes first. */
export function playerInfos(stageId: number): PlayerInfo[] {
  const isShared = GameManager.customManager.curSelectMode === SelectGameMode.COOPERATION;
  return isShared ? [partnerInfo(stageId), localPlayerInfo()] : [localPlayerInfo()];
}
