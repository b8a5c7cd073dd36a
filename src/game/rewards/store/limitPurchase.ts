import type { LimitOffer } from "@/game/collections/managers/ShopManager";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { vq } from "@/vq/scripts/vq";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_USERLEVEL, UPLOAD_INDEX_USERWELFARE } = UPLOAD_INDEX;

const purchaseOf = (id: number) =>
  GameManager.userManager.UserLevel.buyLimit.find((purchase) => purchase.propId === id);

/** Each purchase makes the next one dearer, up to the last step. */
export function limitPrice({ propId, basePrice, upPrice }: LimitOffer): number {
  const count = purchaseOf(propId)?.count ?? 0;
  return basePrice + (upPrice[count] ?? upPrice.at(-1) ?? 0);
}

/** What is bought here stays for good; every purchase also fills up the lives. */
export function recordLimitPurchase(propId: number): void {
  const { userManager, propManager } = GameManager;
  const { UserData, UserLevel } = userManager;
  const known = purchaseOf(propId);
  if (known) known.count++;
  else UserLevel.buyLimit.push({ propId, count: 1 });
  const kind = propManager.getPropCfgById(propManager.getPropCfgById(propId)?.unLock ?? 0)?.type;
  if (kind === PROPTYPE.BLOOD) UserData.hp++;
  else if (kind === PROPTYPE.SHOPGRID) UserLevel.shopGridCount++;
  GameManager.shopManager.fillFreePlace();
  // The maxima count the purchase that has just been recorded. Codes may have brought more lives than that.
  UserData.LifeCount = Math.max(UserData.LifeCount, userManager.curMaxLife);
  UserData.maxHp = userManager.curMaxHP;
  userManager.saveUserInfo(UPLOAD_INDEX_USERINFO);
  userManager.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  userManager.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  vq.event.trigger(vq.event.events.UPDATE_HEART);
}
