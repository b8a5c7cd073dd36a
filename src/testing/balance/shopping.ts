import {
  buyPlainClaw,
  isCanAdd,
  PLAIN_CLAW,
  plainClawPrice,
  replaceClaw,
} from "@/game/collections/assemble/clawTrade";
import { SLOT_ANGLE } from "@/game/collections/assemble/ringAngles";
import { getClawAngleList } from "@/game/player/clawAngles";
import { GameManager } from "@/game/services/GameManager";
import type { ShopCell } from "@/game/services/records/UserWelfare";

/** Spends the gold as most players do: first another tentacle, then the dearest weapon in the shop's grid. */
export function shop(): void {
  GameManager.shopManager.refreshWeaponShop();
  while (buyTentacle() || buyWeapon());
}

function buyTentacle(): boolean {
  const { clawsID, coin } = GameManager.userManager.UserData;
  if (!isCanAdd() || coin < (plainClawPrice() ?? Number.POSITIVE_INFINITY)) return false;
  const angles = getClawAngleList(clawsID.length);
  return buyPlainClaw(angles, angles[angles.length - 1] + SLOT_ANGLE);
}

/** In the place of a plain tentacle, or of the cheapest one if the new one is worth more. */
function buyWeapon(): boolean {
  const { shopManager, customManager, userManager } = GameManager;
  const { clawsID, coin } = userManager.UserData;
  const price = ({ id }: ShopCell) => shopManager.clawConf.get(id)?.price ?? 0;
  const wanted = userManager.UserWelfare.weaponShop
    .filter((cell) => cell.buyCount > 0 && shopManager.clawConf.get(cell.id)?.atk && price(cell) <= coin)
    .sort((a, b) => price(b) - price(a));
  return wanted.some((cell) => {
    const { clawIndex, isCanRep } = customManager.findRepClaw(cell.id, clawsID);
    return (isCanRep || clawsID[clawIndex] === PLAIN_CLAW) && replaceClaw(clawIndex, cell);
  });
}
