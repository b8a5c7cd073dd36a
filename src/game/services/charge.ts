import { GameManager } from "./GameManager";

/** How something is paid that costs no money. */
export enum PayBy {
  SHELLS = 1,
  GOLD = 2,
  VIDEO = 3,
}

/** What can be charged here. */
export type Money = PayBy.GOLD | PayBy.SHELLS;

/**
 * Is there enough of it? If not, the player is led to where there is more; `lack` tells the reports of missing
 * shells what they were for.
 */
export function canPay(payBy: Money, price: number, lack = ""): boolean {
  const { userManager, ErrMgr } = GameManager;
  const { coin, shell } = userManager.UserData;
  const isGold = payBy === PayBy.GOLD;
  if ((isGold ? coin : shell) >= price) return true;
  if (isGold) ErrMgr.noGoldTip();
  else ErrMgr.noShellTip(lack);
  return false;
}

/** Takes a price in gold or shells, if there is enough, and answers whether it was paid. */
export function charge(payBy: Money, price: number, reason: string, lack = ""): boolean {
  if (!canPay(payBy, price, lack)) return false;
  const { userManager } = GameManager;
  if (payBy === PayBy.GOLD) userManager.fixGold(-price, "other", reason);
  else userManager.fixShell(-price, "other", reason);
  return true;
}
