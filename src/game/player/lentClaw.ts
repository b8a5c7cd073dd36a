import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";

/** A tentacle lent for some battles, if there is one. */
export function lentClaw(): number[] {
  const [id, battlesLeft = 0] = GameManager.userManager.UserData.tempClaw;
  if (!id || battlesLeft <= 0) return [];
  return GameManager.propManager.getPropCfgById(id)?.type === PROPTYPE.CLAWS ? [id] : [];
}
