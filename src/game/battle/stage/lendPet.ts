/*
 * Lends the player a temporary pet in the normal stage mode, once the play guide is finished and
 * while fewer than two pets are equipped. The loan is written to the shared managers and to the
 * player's battle record, then announced by an event.
 */
import type { PlayerInfo } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** After some uses of a pet's skill a second pet joins for the battle, if there is room for one. */
export function lendPet(playerInfo: PlayerInfo, skillsUsed: number): void {
  const { guideManager, customManager, variableManager, petManager, userManager, ws } = GameManager;
  if (!guideManager.isFinish("guidePlay") || customManager.curSelectMode !== SelectGameMode.STAGEMODE) return;
  if (variableManager.curIsShowSceondSkill || petManager.getPetEquipCount() >= 2) return;
  variableManager.curIsShowSceondSkill = true;
  if (skillsUsed < ws.wsconf.useSkillShowSecondPet || userManager.UserData.showSceondPetCount > 0) return;

  const [least, most] = ws.wsconf.addPetByAd;
  // As long as this count is above 0, the check above grants no new loan.
  userManager.UserData.showSceondPetCount = vq.randomNum(least, most);
  const pet = petManager.getTemporatyPet();
  variableManager.temporaryPet = pet;
  // An empty or 0 slot takes the lent pet and a filled one keeps its own: [7, 0] with pet 9
  // becomes [7, 9].
  const equipped = [0, 1].map((slot) => playerInfo.curEquipPet[slot] || pet.id);
  petManager.curGameEquipPet = equipped;
  playerInfo.curEquipPet = equipped;
  vq.event.trigger(vq.event.events.ShowTemporaryPet, pet.id);
}
