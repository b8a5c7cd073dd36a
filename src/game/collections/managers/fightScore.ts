import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";

/** From the seventh bought slot on only a part of its price counts. */
const SLOT_SHARES = [1, 1, 1, 1, 1, 1, 0.3, 0.15];

/** The number that the rankings compare; 0 for scores that can't be fair. */
export function fightScore(): number {
  const { userManager, shopManager, skinManager, petManager, ws } = GameManager;
  const { rank, tentaclePrices } = ws.wsconf;
  const claws = userManager.UserData.clawsID;
  if (claws.length >= rank.filter) return 0;
  let score = 0;
  for (const id of claws) if (id !== PLAIN_CLAW) score += shopManager.clawConf.get(id)?.price ?? 0;

  const skinId = skinManager.getCurWearHeadSkin();
  if (skinId !== -1) {
    const steps = skinManager.getHeadSkinConf().get(skinId)?.comsume ?? [];
    const { level } = skinManager.getHeadSkinData(skinId);
    for (const step of steps.slice(0, Math.max(0, level - 1))) score += step.gold ?? 0;
  }
  for (const id of userManager.UserLevel.curEquipPet) score += petManager.getPetCfg(id)?.unlock.gold ?? 0;

  const slots = Math.min(claws.length - 2, SLOT_SHARES.length);
  for (let slot = 0; slot < slots; slot++)
    score += Math.floor((tentaclePrices[slot] ?? 0) * SLOT_SHARES[slot]);
  return score >= rank.value ? 0 : score;
}
