import type { GameResultData } from "@/game/battle/records";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { UnpaidStage } from "@/game/services/records/UserData";
import { vq } from "@/vq/scripts/vq";

// A stage is decided long before its result is taken. Until then the save says what the stage owes:
// whoever goes on is paid by the result screen, whoever closes the page by the next start.

const save = () => GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);

/** `coins` were collected on the map and not paid yet. */
export function owe(result: GameResultData, coins = 0): void {
  const { userManager, boxRewardManager } = GameManager;
  const isWon = result.status === 1;
  userManager.UserData.unpaidStage = {
    id: result.curLevel,
    isWon,
    gold: result.goldCount + coins,
    shells: result.shellCount,
    chests: (isWon && boxRewardManager.getCfg(result.curLevel)?.freetimes) || 0,
    drawn: [],
  };
  save();
}

/** Pays a stage, its gold several times after a video. Nothing is owed any more. */
export function payStage(gold: number, shells: number, source: string, reason: string): void {
  const { userManager } = GameManager;
  userManager.UserData.unpaidStage = null;
  userManager.fixGold(gold, source, reason);
  userManager.fixShell(shells, source, reason);
  save();
}

/** A lost stage costs a life, or one of those lent for a while. */
export function takeLife(): void {
  const user = GameManager.userManager.UserData;
  if (user.unpaidStage) user.unpaidStage.isLifeTaken = true;
  if (user.LifeCount >= 0) user.LifeCount--;
  else if (user.tempLife > 0) user.tempLife--;
  save();
  vq.event.trigger(vq.event.events.FixLifeTime);
}

/** Makes up for a page that was closed before its stage was paid, and answers what that brought. */
export function settleStage(): RewardEntry[] {
  const { userManager, customManager } = GameManager;
  const stage = userManager.UserData.unpaidStage;
  if (!stage) return [];
  const rewards = openChests(stage);
  if (stage.isWon) customManager.addWonStage(stage.id);
  else if (!stage.isLifeTaken) takeLife();
  payStage(stage.gold, stage.shells, "level", `${stage.id}_gameResult`);
  const money = [
    { type: PROPTYPE.GOLD, id: PROPTYPE.GOLD, count: stage.gold },
    { type: PROPTYPE.SHELL, id: PROPTYPE.SHELL, count: stage.shells },
  ];
  return [...money.filter(({ count }) => count > 0), ...rewards];
}

function openChests({ id, isWon, chests, drawn }: UnpaidStage): RewardEntry[] {
  const { boxRewardManager, userManager } = GameManager;
  if (!isWon || !boxRewardManager.getCfg(id)) return [];
  boxRewardManager.goOn(id, chests, drawn);
  const rewards = boxRewardManager.openRest();
  userManager.pushBoxRewardLevel(id);
  return rewards;
}
