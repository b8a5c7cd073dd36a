/*
 * Changes the player's own tentacles, either by buying a plain one into the ring or by swapping
 * one for a shop or bag item, and tells what the ring holds and what the next one costs.
 * Everything works on the clawsID list in the user data. Both trades check their conditions first
 * and return false with that list untouched if one fails.
 */
import { lentClaw } from "@/game/player/lentClaw";
import { charge, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { MOST_CLAWS, PLAIN_CLAW, PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";
import { placeFor } from "./ringAngles";

/**
 * Hands out the live array, so the splice and the index write below change the user data itself.
 */
const owned = () => GameManager.userManager.UserData.clawsID;

export const isCanAdd = (): boolean => owned().length < MOST_CLAWS;

/** The next plain tentacle's price; none when the ring is full. */
export const plainClawPrice = (): number | undefined =>
  GameManager.ws.wsconf.tentaclePrices[owned().length - 2];

/** The owned tentacles, and behind them the one on loan. */
export const ringClaws = (): number[] => [...owned(), ...lentClaw()];

/** Buys a plain tentacle and puts it in at a shifted angle. */
export function buyPlainClaw(angles: number[], angle: number): boolean {
  const { customManager } = GameManager;
  // The price depends on how many are owned, so it is read before the splice: with 4 owned it is
  // entry 2 of the table. A count outside the table gives undefined and ends the purchase.
  const price = plainClawPrice();
  if (price === undefined || !isCanAdd()) return false;
  if (!charge(PayBy.GOLD, price, stageTag("buyClaw"))) return false;
  // If the angles include the one on loan, placeFor can point behind it. The cap keeps the new one
  // among the owned: with 4 owned and 1 lent, place 5 becomes 4, which appends it.
  const place = Math.min(placeFor(angles, angle), owned().length);
  const isInserted = place < owned().length;
  owned().splice(place, 0, PLAIN_CLAW);
  // Counted after the splice, so going from 4 to 5 owned reports 3.
  const bought = owned().length - 2;
  vq.adMgr.dotSendEvent("buyclaws", { [bought]: "1" });
  if (isInserted) vq.adMgr.trackApp("buyclaws", { [`totalplayer_${customManager.curLevelId}`]: bought });
  vq.adMgr.vorrelTrack("buyClaw");
  return true;
}

/** Puts the tentacle of a shop or bag cell in the place of an owned one, which is lost. */
export function replaceClaw(target: number, cell: ShopCell | undefined): boolean {
  const { userManager, shopManager, bagMgr, ErrMgr } = GameManager;
  const row = cell && shopManager.clawConf.get(cell.id);
  if (!cell || !row || target < 0 || target >= owned().length) return false;
  const isBag = shopManager.curPage === ShopPage.Bag;
  if (isBag) {
    if (!bagMgr.getBagPropDataById(cell.id, PROPTYPE.CLAWS)?.count) return false;
  } else if (shopManager.curPage !== ShopPage.Weapon || cell.buyCount <= 0) return false;
  else if (userManager.UserData.coin < row.price) {
    ErrMgr.noGoldTip();
    return false;
  }
  // Comes before anything is taken, so a refused swap for the same kind costs neither coins nor
  // stock.
  if (owned()[target] === cell.id) {
    vq.ui.UImodel.showToast("不能替换相同类型的触手");
    return false;
  }
  // All checks have passed, and nothing below returns false. The old id is simply overwritten; it
  // does not go back to the bag.
  owned()[target] = cell.id;
  if (isBag) bagMgr.removeProp(cell.id, PROPTYPE.CLAWS, 1);
  else {
    cell.buyCount--;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
    userManager.fixGold(-row.price, "other", stageTag("buyWeapon"));
  }
  if (userManager.isNewDayUser) vq.adMgr.dotSendEvent("change", { [cell.id]: "1" });
  vq.adMgr.dotSendEvent("newchange", { [cell.id]: "1" });
  return true;
}
