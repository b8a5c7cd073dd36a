import { buyPlainClaw, isCanAdd, plainClawPrice, replaceClaw } from "@/game/collections/assemble/clawTrade";
import { buyArmor } from "@/game/collections/assemble/helmets";
import { SLOT_ANGLE } from "@/game/collections/assemble/ringAngles";
import { buyRefresh } from "@/game/collections/shop/refreshPrice";
import { getClawAngleList } from "@/game/player/clawAngles";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";

/** Spends the gold as most players do: on a first pet, on tentacles, on weapons, and what is left on a helmet. */
export function shop(): void {
  GameManager.shopManager.refreshWeaponShop();
  browse();
  // One video a visit for new offers.
  buyRefresh();
  browse();
}

/** Whoever has lost once watches a video for gold before each battle. */
export function watchForGold(): void {
  const { userManager, ws } = GameManager;
  userManager.fixGold(ws.wsconf.freeGold.goldAward[0]);
}

function browse(): void {
  adoptPet();
  while (buyTentacle() || buyWeapon());
  buyHelmet();
}

const offers = (type: PROPTYPE): ShopCell[] =>
  GameManager.userManager.UserWelfare.weaponShop.filter((cell) => cell.type === type && cell.buyCount > 0);

function adoptPet(): void {
  const { petManager, userManager } = GameManager;
  if (userManager.UserLevel.curEquipPet[0]) return;
  const pet = offers(PROPTYPE.PET).find(({ id }) => petManager.isBuyPetByGold(id));
  if (pet) petManager.buyPet(pet.id);
}

function buyTentacle(): boolean {
  const { clawsID, coin } = GameManager.userManager.UserData;
  if (!isCanAdd() || coin < (plainClawPrice() ?? Number.POSITIVE_INFINITY)) return false;
  const angles = getClawAngleList(clawsID.length);
  return buyPlainClaw(angles, angles[angles.length - 1] + SLOT_ANGLE);
}

/** Half of the tentacles shall shoot far, the others bite hard. */
function buyWeapon(): boolean {
  const { shopManager, dataManager, userManager } = GameManager;
  const { clawsID, coin } = userManager.UserData;
  const row = (id: number) => shopManager.clawConf.get(id);
  const isShooter = (id: number) => Boolean(row(id)?.bulletID);
  const worth = (id: number) => {
    const { price = 0, atk = 0, atkSpeed = 0, bulletID = 0 } = row(id) ?? {};
    if (!atk || id === PLAIN_CLAW) return 0;
    const reach = dataManager.getConf("bullet").get(bulletID)?.distance;
    return reach ? reach * 100 + price : atk * atkSpeed;
  };
  const needsShooters = clawsID.filter(isShooter).length * 2 < clawsID.length;
  const wanted = offers(PROPTYPE.CLAWS)
    .filter(({ id }) => worth(id) && (row(id)?.price ?? 0) <= coin)
    .sort((a, b) => worth(b.id) - worth(a.id));
  return wanted.some((cell) => {
    const isNeeded = isShooter(cell.id) === needsShooters;
    const replaced = clawsID
      .filter((id) => id === PLAIN_CLAW || isShooter(id) === (isNeeded ? !needsShooters : isShooter(cell.id)))
      .sort((a, b) => worth(a) - worth(b))[0];
    const isBetter = isNeeded || worth(cell.id) > worth(replaced);
    return replaced !== undefined && isBetter && replaceClaw(clawsID.indexOf(replaced), cell);
  });
}

function buyHelmet(): void {
  const { propManager, userManager } = GameManager;
  if (userManager.UserData.helmetHp > 0) return;
  const price = ({ id }: ShopCell) => propManager.getPropCfgById(id)?.price ?? 0;
  const [helmet] = offers(PROPTYPE.HELMET)
    .filter((cell) => price(cell) <= userManager.UserData.coin)
    .sort((a, b) => price(b) - price(a));
  if (helmet) buyArmor(helmet, () => {});
}
