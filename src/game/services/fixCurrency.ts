import { GameManager } from "./GameManager";
import { PROPTYPE } from "./gameData";

/** Pays out an item that is money of some kind; answers whether it was. */
export function fixCurrency(
  type: PROPTYPE | undefined,
  count: number,
  source: string,
  reason: string,
): boolean {
  const { userManager } = GameManager;
  if (type === PROPTYPE.GOLD) userManager.fixGold(count, source, reason);
  else if (type === PROPTYPE.SHELL) userManager.fixShell(count, source, reason);
  else if (type === PROPTYPE.POWER) userManager.fixPower(count);
  else if (type === PROPTYPE.WANNENG_FRAGMENT) userManager.fixDebris(count);
  else return false;
  return true;
}
