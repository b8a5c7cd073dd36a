/*
 * Hands one chest item to the player. `fixCurrency` is asked first, and what it does not take goes
 * on to the switch, which sorts pets, skins and skin fragments to their managers; a type without a
 * case there has no further effect.
 */
import { fixCurrency } from "@/game/services/fixCurrency";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { PropRow } from "@/game/services/rows/shopRows";

/** Gives the player `count` of an item from a chest. `tag` names the reason of gold and shells. */
export function grantItem(item: PropRow, count: number, tag: string): void {
  const { userManager, skinManager } = GameManager;
  if (fixCurrency(item.type || PROPTYPE.GOLD, count, "other", tag)) return;
  switch (item.type) {
    case PROPTYPE.PET:
      userManager.pushPet(item.id);
      break;
    case PROPTYPE.HEAD_SKIN:
    case PROPTYPE.CLAW_SKIN:
      // With `use` 1 the row's own id is set and `count` plays no part; otherwise a `count` of 2
      // on a row that holds 3 passes 6.
      if (item.use === 1) skinManager.setSkin(item.id, 0, 0, true);
      else if (item.skinId) skinManager.setSkin(item.skinId, count * (item.count || 1));
      break;
    case PROPTYPE.HEAD_SKIN_FRAGMENT:
    case PROPTYPE.CLAW_SKIN_FRAGMENT:
      if (item.skinId) skinManager.setSkin(item.skinId, 0, count);
      break;
  }
}
