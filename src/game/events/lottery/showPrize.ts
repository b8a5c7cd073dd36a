import { moneyFields, type RewardEntry, showMoney } from "@/game/rewards/items/rewards";
import { PROPTYPE } from "@/game/services/gameData";

/** Celebrates a prize that was granted. */
export function showPrize({ type, id, count }: RewardEntry): void {
  const field = moneyFields[type];
  if (field) showMoney({ [field]: count });
  else if (type === PROPTYPE.HEAD_SKIN) showMoney({ skinId: id });
  else showMoney({ norDebris: { id, count } });
}
