/*
 * Chooses how to show a prize by its type: money by its field, skins by id, skin fragments by id
 * and count, and whatever remains in the reward view. It grants nothing itself.
 */
import { hasClaws, moneyFields, type RewardEntry, showMoney } from "@/game/rewards/items/rewards";
import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** Celebrates a prize that was granted. */
export function showPrize(prize: RewardEntry): void {
  const { type, id, count } = prize;
  const field = moneyFields[type];
  if (field) showMoney({ [field]: count });
  else if (type === PROPTYPE.HEAD_SKIN || type === PROPTYPE.CLAW_SKIN) showMoney({ skinId: id });
  else if (type === PROPTYPE.HEAD_SKIN_FRAGMENT || type === PROPTYPE.CLAW_SKIN_FRAGMENT)
    showMoney({ norDebris: { id, count } });
  else vq.ui.open(vq.ui.views.rewardView, prize, hasClaws([prize]));
}
