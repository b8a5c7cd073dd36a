import { buyPlainClaw, isCanAdd, plainClawPrice, replaceClaw } from "@/game/collections/assemble/clawTrade";
import { buyArmor } from "@/game/collections/assemble/helmets";
import { SLOT_ANGLE } from "@/game/collections/assemble/ringAngles";
import type { LimitOffer } from "@/game/collections/managers/ShopManager";
import { buyRefresh } from "@/game/collections/shop/refreshPrice";
import { getClawAngleList } from "@/game/player/clawAngles";
import { limitPrice, recordLimitPurchase } from "@/game/rewards/store/limitPurchase";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";

const HEART = 100001;
const DOG = 10002;

const isHeart = ({ propId }: LimitOffer) => propId === HEART;

/** Spends what there is as most players do: shells on hearts, gold on a first pet, on tentacles, on weapons, and what is left on a helmet. */
export function shop(): void {
  buyHeart();
  GameManager.shopManager.refreshWeaponShop();
  browse();
  // One video a visit for new offers.
  buyRefresh();
  browse();
}

/** Whoever has lost once watches a video before each battle: for shells while a heart is too dear, or for gold. */
export function watchForMoney(): void {
  const { shopManager, userManager, ws } = GameManager;
  const heart = shopManager.getLimitShopData().find(isHeart);
  if (heart && limitPrice(heart) > userManager.UserData.shell)
    userManager.fixShell(ws.wsconf.freeShell.shellAward[0]);
  else userManager.fixGold(ws.wsconf.freeGold.goldAward[0]);
}

/** The costume that comes for a video after the first boss; a lesson shows how to put it on. */
export function wearFirstCostume(): void {
  const { skinManager } = GameManager;
  skinManager.setHeadSkin(DOG, 0, 0, true);
  skinManager.wearHeadSkinById(DOG, true);
}

/** Looks once a visit whether the store happens to have a heart. */
function buyHeart(): void {
  const { shopManager, userManager } = GameManager;
  const heart = shopManager.getCurLimitShop().flat().find(isHeart);
  if (!heart || limitPrice(heart) > userManager.UserData.shell) return;
  userManager.fixShell(-limitPrice(heart));
  recordLimitPurchase(HEART);
}

function browse(): void {
  const { hp, maxHp } = GameManager.userManager.UserData;
  // The hearts lost in the last battle are still missing in the next.
  if (hp < maxHp) buyHelmet();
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
