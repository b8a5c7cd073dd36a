import { type RewardData, type RewardEntry, showMoney } from "@/game/rewards/items/rewards";
import { PROPTYPE } from "@/game/services/gameData";

const money: Partial<Record<PROPTYPE, keyof RewardData>> = {
  [PROPTYPE.GOLD]: "goldCount",
  [PROPTYPE.SHELL]: "shellCount",
  [PROPTYPE.POWER]: "powerCount",
  [PROPTYPE.WANNENG_FRAGMENT]: "debrisCount",
};

/** Celebrates a prize that was granted. */
export function showPrize({ type, id, count }: RewardEntry): void {
  const field = money[type];
  if (field) showMoney({ [field]: count });
  else if (type === PROPTYPE.HEAD_SKIN) showMoney({ skinId: id });
  else showMoney({ norDebris: { id, count } });
}
