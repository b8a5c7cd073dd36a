/*
 * Works out the protection for the next battle and puts on helmets from a shop or bag cell. A
 * purchase goes from a check of stock and funds, through a question if a helmet with points left
 * would be replaced, to payment and then to the new id and points in the user data. The done
 * callback comes last, so it does not run after a refusal or a cancelled question.
 */
import { canPay, charge, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { ShopPage } from "../managers/ShopManager";

const SHIELD_SKILL = 101;

/** What protects the octopus in the next battle: the helmet, and the shields of the head skin. */
export function getArmorSkill(): number {
  const { userManager, skinManager } = GameManager;
  let shields = 0;
  const skin = skinManager.getCurWearHeadSkin();
  // A skin of -1 stands for none worn and gives an empty list, which leaves only the helmet's own
  // points.
  for (const { lv, skillIds } of skin === -1 ? [] : skinManager.getHeadSkinSkillIdsById(skin)) {
    if (skillIds !== SHIELD_SKILL) continue;
    // Levels count from 1 and the property list from 0, so lv 3 reads entry 2. A missing entry
    // counts as no shields.
    shields = skinManager.getHeadSkinDataConf(SHIELD_SKILL)?.property[lv - 1]?.shieldCount ?? 0;
  }
  return userManager.UserData.helmetHp + shields;
}

/** Puts on the helmet of a cell, after a question if one that still protects would be lost. */
export function buyArmor(cell: ShopCell, done: () => void): void {
  const { propManager, bagMgr, shopManager, userManager } = GameManager;
  const row = propManager.getPropCfgById(cell.id);
  if (!row) return;
  // A row that names no price or way of paying is treated as costing 0 gold.
  const { price = 0, buyType: payBy = PayBy.GOLD } = row;
  const isBag = shopManager.curPage === ShopPage.Bag;
  // A bag cell needs only a copy in the bag, while a shop cell needs both stock left and enough to
  // pay with.
  const canHave = () => {
    if (isBag) return Boolean(bagMgr.getBagPropDataById(cell.id, PROPTYPE.HELMET)?.count);
    return cell.buyCount > 0 && canPay(payBy, price, "shop");
  };
  // Asked again before paying: the question may have stood for a while.
  const buy = () => {
    if (!canHave()) return;
    if (isBag) {
      bagMgr.removeProp(cell.id, PROPTYPE.HELMET, 1);
      vq.ui.UImodel.showToast("使用成功");
    } else {
      charge(payBy, price, stageTag("buyArmor"));
      cell.buyCount--;
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
      vq.ui.UImodel.showToast("购买成功");
    }
    buyArmorSucc(cell.id);
    done();
  };
  // The same helmet can be renewed once it is damaged: with a defense of 5, 3 points left go on to
  // the purchase, while 5 points only show the toast.
  const { helmetID, helmetHp } = userManager.UserData;
  // Another one like it would change nothing.
  if (helmetID === cell.id && helmetHp >= defenseOf(cell.id)) {
    vq.ui.UImodel.showToast("穿戴中");
    return;
  }
  if (!canHave()) return;
  // With no helmet, or one worn down to 0, there is nothing to lose and the question is skipped.
  if (!helmetID || helmetHp <= 0) {
    buy();
    return;
  }
  vq.ui.UImodel.showModal({
    content: "购买会覆盖掉现有护具，是否确认",
    confirmText: "确定",
    showCancel: true,
    succeed: buy,
  });
}

const defenseOf = (id: number): number => GameManager.propManager.armorConf.get(id)?.defense ?? 0;

function buyArmorSucc(id: number): void {
  const { userManager, customManager } = GameManager;
  userManager.UserData.helmetID = id;
  // Points are set and not added: a helmet of defense 5 put on over one with 2 left gives 5, not
  // 7.
  userManager.UserData.helmetHp = defenseOf(id);
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  vq.adMgr.trackApp("buy", { [`totalplayer_${customManager.curLevelId}`]: id });
  vq.adMgr.dotSendEvent("newbuy", { [id]: 1 });
}
