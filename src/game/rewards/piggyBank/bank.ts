import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";
import { wsconf } from "@/vq/scripts/wsconf";

/** Today's spent stamina, as gold. */
export const savedGold = (): number => Math.max(GameManager.userManager.usePower * wsconf().exchangeGold, 0);

/** What may still leave the bank today. */
export const goldQuota = (): number =>
  Math.max(wsconf().maxExchangeGold - GameManager.userManager.exchangeGold, 0);

/** Empties the bank and pays a multiple of its gold, as far as the quota goes; answers how much. */
export function emptyBank(times: number, gold: number): number {
  const { userManager } = GameManager;
  const amount = Math.min(goldQuota(), gold * times);
  if (!amount) return 0;
  userManager.usePower = 0;
  userManager.exchangeGold += amount;
  userManager.fixGold(amount, "other", stageTag("piggyRank"));
  return amount;
}
