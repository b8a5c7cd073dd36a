/*
 * Changes what the player holds by a signed count. addItem finds the catalogue row by its id and
 * hands it to the adder for the row's type, which alters the save through the managers and reports
 * the outcome with say. addEverything sends the whole catalogue down the same path with fixed
 * counts per type.
 */
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE, SkinNeed } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { PropRow } from "@/game/services/rows/shopRows";
import { say } from "./say";

type Add = (row: PropRow, count: number) => void;

const UNKNOWN = "输入有误,不存在改物品";
/**
 * A minus comes with the number, so only gains need a sign: 5 gives "+5", -3 gives "-3" and 0
 * stays "0".
 */
const signed = (count: number) => (count > 0 ? `+${count}` : String(count));

/** Takes away no more than there is. */
const money =
  (
    field: "coin" | "shell" | "power" | "debris",
    fix: "fixGold" | "fixShell" | "fixPower" | "fixDebris",
  ): Add =>
  ({ name }, count) => {
    const { userManager } = GameManager;
    // With 30 held, a count of -50 becomes max(-50, -30) = -30, which leaves 0 and not a debt.
    userManager[fix](Math.max(count, -userManager.UserData[field]));
    say(name, signed(count));
  };

/** The row of the skin that a trial card or a fragment is for. */
const skinOf = ({ skinId = 0 }: PropRow) => GameManager.craftGuideMgr.CradGuideConf.get(skinId);

const addSkin: Add = (row, count) => {
  const { skinManager } = GameManager;
  // A row with use 1 is the skin itself and goes in by its own id. Other rows are trial cards,
  // which lead to their skin through skinId.
  if (row.use === 1) {
    skinManager.setSkin(row.id, 0, 0, true);
    say(row.name, "皮肤添加成功");
    return;
  }
  const skin = skinOf(row);
  if (!skin) {
    say(UNKNOWN);
    return;
  }
  const isClaw = row.type === PROPTYPE.CLAW_SKIN;
  // Claw and head skins keep separate trial counts, so the row's type decides which one limits a
  // removal.
  const held = isClaw ? skinManager.getClawSkinTryCount(skin.id) : skinManager.getHeadSkinTryCount(skin.id);
  if (count < 0 && held < 1) {
    say("不存在该体验卡");
    return;
  }
  // With 2 cards held, -5 is cut to -2. Having none at all was answered above.
  skinManager.setSkin(skin.id, Math.max(count, -held));
  say(skin.name, "体验卡数量", signed(count));
};

const addFragments: Add = (row, count) => {
  const skin = skinOf(row);
  // Fragments make sense only for a skin that has a COST among its needs. The optional chaining
  // lets a missing skin end in the same message.
  if (!skin?.needs.some(({ type }) => type === SkinNeed.COST)) {
    say(UNKNOWN);
    return;
  }
  // The result tells three cases apart: 1 means the count was applied as asked, another truthy
  // value that only the remainder was removed, and a falsy one that there was nothing.
  GameManager.skinManager.fixDebrisCount(skin.id, count, (result) => {
    if (result === 1) say(skin.name, "碎片", signed(count));
    else say(result ? "移除剩余" : "不存在", skin.name, "碎片");
  });
};

/**
 * A type without an entry here is reported by addItem as not supported.
 */
const adders: Partial<Record<number, Add>> = {
  [PROPTYPE.GOLD]: money("coin", "fixGold"),
  [PROPTYPE.SHELL]: money("shell", "fixShell"),
  [PROPTYPE.POWER]: money("power", "fixPower"),
  [PROPTYPE.WANNENG_FRAGMENT]: money("debris", "fixDebris"),
  [PROPTYPE.HEAD_SKIN]: addSkin,
  [PROPTYPE.CLAW_SKIN]: addSkin,
  [PROPTYPE.HEAD_SKIN_FRAGMENT]: addFragments,
  [PROPTYPE.CLAW_SKIN_FRAGMENT]: addFragments,
  // removeProp takes the amount as a positive number, so -3 is passed on as 3.
  [PROPTYPE.CLAWS]: ({ id, type, name }, count) => {
    const { bagMgr } = GameManager;
    if (count > 0) bagMgr.savePropInBag({ propId: id, propType: type, count });
    else bagMgr.removeProp(id, type, -count);
    say("添加", name, "成功");
  },
  [PROPTYPE.PET]: ({ id, type }) => {
    const { bagMgr, userManager } = GameManager;
    // Bag entries are triples of id, type and count. A pet is held once, so the typed count plays
    // no part and a second one is refused.
    const isOwned = userManager.UserData.bagData.some(([known]) => known === id);
    if (!isOwned) {
      userManager.UserData.bagData.push([id, type, 1]);
      bagMgr.saveBagData();
    }
    say(isOwned ? "宠物已拥有,无须再添加" : "宠物添加成功");
  },
  // The count is stored with the new buyLimit entry. An id that is already there keeps its old
  // count, and nothing is saved.
  [PROPTYPE.UNLOCK_PROP]: ({ id }, count) => {
    const { userManager } = GameManager;
    const { buyLimit } = userManager.UserLevel;
    const isOpen = buyLimit.some(({ propId }) => propId === id);
    if (!isOpen) {
      buyLimit.push({ propId: id, count });
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
    }
    say(isOpen ? "道具已解锁,无须重复解锁" : "解锁成功");
  },
};

/** Adds items of the catalogue; a negative count takes them away. */
export function addItem(id: number, count: number): void {
  const row = GameManager.propManager.getPropCfgById(id);
  if (!row) say(UNKNOWN);
  else if (adders[row.type]) adders[row.type]!(row, count);
  else say("暂不支持添加", row.name);
}

/** How many of each kind a full purse and wardrobe hold. */
const plenty: Partial<Record<number, number>> = {
  [PROPTYPE.POWER]: 99,
  [PROPTYPE.CLAWS]: 99,
  [PROPTYPE.HELMET]: 99,
  [PROPTYPE.HEAD_SKIN_FRAGMENT]: 99,
  [PROPTYPE.CLAW_SKIN_FRAGMENT]: 99,
  [PROPTYPE.PET]: 1,
  [PROPTYPE.HEAD_SKIN]: 1,
  [PROPTYPE.CLAW_SKIN]: 1,
  [PROPTYPE.SHELL]: 999999,
  [PROPTYPE.GOLD]: 999999,
  [PROPTYPE.WANNENG_FRAGMENT]: 999999,
};

/**
 * The counts are added to what is there, not set as totals. Types that plenty doesn't list are
 * passed over.
 */
export function addEverything(): void {
  for (const { id, type } of GameManager.propManager.getAllPropData()) {
    const count = plenty[type];
    if (count) addItem(id, count);
  }
}
