import { fixCurrency } from "@/game/services/fixCurrency";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { PropRow } from "@/game/services/rows/shopRows";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import type { RewardEntry } from "./rewards";

/** How the callers differ. */
export interface GrantSettings {
  /** "other" unless told otherwise. */
  source?: string;
  /** Completes the tag of gold and shells, after the stage id. */
  reason: string;
  /** Go by the catalogue row's type rather than the entry's. */
  byRowType?: boolean;
  /** A skin that is already owned becomes fragments. */
  ownedToFragments?: boolean;
  /** Grant hearts and helmets too. */
  extras?: boolean;
}

/** Grants a list of rewards and answers those that the reward pop-up shows. */
export function grantRewardList(
  entries: (RewardEntry | null | undefined)[],
  settings: GrantSettings,
): RewardEntry[] {
  return entries.filter((entry) => entry != null).filter((entry) => grant(entry, settings));
}

/** True when the entry was granted and is to be shown. */
function grant(entry: RewardEntry, settings: GrantSettings): boolean {
  const { bagMgr, skinManager, propManager } = GameManager;
  // Operators leave a single one uncounted; the purse would be lost with it.
  const { id, count = 1, lv } = entry;
  const row = propManager.getPropCfgById(id);
  const type = settings.byRowType ? row?.type : entry.type;
  if (fixCurrency(type, count, settings.source ?? "other", stageTag(settings.reason))) return true;
  switch (type) {
    case PROPTYPE.CLAWS:
    case PROPTYPE.PET:
      bagMgr.savePropInBag({ propId: id, propType: type, count }, lv);
      return true;
    case PROPTYPE.CLAW_SKIN:
    case PROPTYPE.HEAD_SKIN:
      if (!row) return false;
      if (row.use !== 1 && row.skinId) skinManager.setSkin(row.skinId, count * (row.count || 1));
      else grantSkin(row, entry, settings);
      return true;
    case PROPTYPE.CLAW_SKIN_FRAGMENT:
    case PROPTYPE.HEAD_SKIN_FRAGMENT:
      if (!row?.skinId) return false;
      skinManager.setSkin(row.skinId, 0, count);
      return true;
    case PROPTYPE.BLOOD:
      if (settings.extras) addLives(count);
      return false;
    case PROPTYPE.HELMET:
      if (settings.extras) bagMgr.savePropArrInBag([{ propId: id, propType: type, count }]);
      return false;
    default:
      vq.error("no way to grant an item of type", type, id);
      return false;
  }
}

/** A skin for good. */
function grantSkin(row: PropRow, { count, lv }: RewardEntry, settings: GrantSettings): void {
  const { skinManager } = GameManager;
  if (row.type === PROPTYPE.CLAW_SKIN) {
    const again = settings.ownedToFragments && skinManager.getIsOwnClawSkin(row.id);
    skinManager.setClawSkin(row.id, 0, again ? count : 0, true);
    return;
  }
  const { isOwn, level } = skinManager.getHeadSkinData(row.id);
  if (!isOwn) skinManager.setHeadSkin(row.id, 0, 0, true);
  else if (settings.ownedToFragments) {
    const worth = skinManager.nextLevelPrice(row.id)?.debris ?? 0;
    if (worth > 0) skinManager.setHeadSkin(row.id, 0, worth, true);
  }
  // A gift never takes back what was paid for.
  if (lv && lv > Math.max(1, level)) skinManager.upHeadSkinToLv(row.id, lv);
}

/** Lives up to one below the maximum hearts, lent ones included. */
function addLives(count: number): void {
  const { userManager } = GameManager;
  const { UserData } = userManager;
  const room = Math.max(0, UserData.maxHp - 1 - UserData.LifeCount - UserData.tempLife);
  const granted = Math.min(count, room);
  if (!granted) return;
  UserData.LifeCount += granted;
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
}
