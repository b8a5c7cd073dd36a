import { GameManager } from "./GameManager";

/** How something is paid that costs no money. */
export enum PayBy {
  SHELLS = 1,
  GOLD = 2,
  VIDEO = 3,
}

/**
 * Takes a price in gold or shells and answers whether it was paid. Without enough of it the player is led to
 * where there is more. `lack` tells the reports of missing shells what they were for.
 */
export function charge(payBy: PayBy.GOLD | PayBy.SHELLS, price: number, reason: string, lack = ""): boolean {
  const { userManager, ErrMgr } = GameManager;
  const { coin, shell } = userManager.UserData;
  const isGold = payBy === PayBy.GOLD;
  const isPaid = (isGold ? coin : shell) >= price;
  if (isPaid && isGold) userManager.fixGold(-price, "other", reason);
  else if (isPaid) userManager.fixShell(-price, "other", reason);
  else if (isGold) ErrMgr.noGoldTip();
  else ErrMgr.noShellTip(lack);
  return isPaid;
}
