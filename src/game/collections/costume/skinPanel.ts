/*
 * Works out what the costume screen shows for a chosen skin: buttons, costs, tip, trial and
 * captions. skinPanel starts from an empty panel and passes it through helpers that change it in
 * place. An owned skin gets the price of its next level; one that is neither owned nor worn gets
 * the needs of its recipe. Nothing is drawn or paid here; SkinInfo shows the costs, the tip and
 * the missing fragments.
 */
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE, SkinNeed } from "@/game/services/gameData";
import type { CraftGuideRow } from "@/game/services/rows/heroRows";
import type { PropRow } from "@/game/services/rows/shopRows";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { SKIN_PACK } from "./skinStatus";

export type SkinButton =
  | "btn_compound"
  | "btn_wear"
  | "btn_unfix"
  | "btn_seeVideo"
  | "btn_superModel"
  | "btn_openGet"
  | "btn_upSkin";

export interface SkinCost {
  /**
   * SkinInfo looks up its cells by these names.
   */
  kind: "debris" | "gold" | "shell";
  held: number;
  need: number;
  /** The fragment's own picture. */
  picture?: string;
}

/** All that the costume screen says about a chosen skin. */
export interface SkinPanel {
  buttons: Set<SkinButton>;
  costs: SkinCost[];
  /** Fragments that only universal ones can replace. */
  missing: number;
  /** How it is obtained, when not by paying. */
  tip: string;
  /** What is left of a trial. */
  trial: string;
  wearCaption: "lbl_wear" | "lbl_tryout";
  goCaption: "lab_goto" | "lbl_Immediately";
  /** It can be composed or raised now. */
  isReady: boolean;
}

/**
 * A function rather than a constant, because the helpers fill the set and the list of the panel
 * they are given.
 */
const emptyPanel = (): SkinPanel => ({
  buttons: new Set(),
  costs: [],
  missing: 0,
  tip: "",
  trial: "",
  wearCaption: "lbl_wear",
  goCaption: "lab_goto",
  isReady: false,
});

const say = (text: string, count: number) => format(LanguageManager.instance.getText(text), count);
const trialLeft = (count: number) => say("还可以试用%s局", count);

export function skinPanel(row: PropRow | null): SkinPanel {
  const panel = emptyPanel();
  const needs = row && GameManager.craftGuideMgr.CradGuideConf.get(row.id)?.needs;
  // No chosen skin, or a skin without a recipe, leaves the panel empty.
  if (!needs) return panel;
  const { isOwn, isWear, times } = GameManager.skinManager.getSkin(row.id);
  panel.isReady = GameManager.craftGuideMgr.isPropFullDebris(row);
  if (isOwn) addNextLevel(panel, row.id);
  // Wearing comes first, so a worn skin offers only taking off, even when it is owned or on trial.
  if (isWear) panel.buttons.add("btn_unfix");
  else if (isOwn || times > 0) panel.buttons.add("btn_wear");
  if (!isOwn && times > 0) panel.trial = trialLeft(times);
  // A skin worn on trial stops here too and shows no needs. Past this point the skin is not owned,
  // so wearing it can only be a tryout.
  if (isOwn || isWear) return panel;
  panel.wearCaption = "lbl_tryout";
  for (const need of needs) addNeed(panel, row.id, need);
  return panel;
}

function addNextLevel(panel: SkinPanel, id: number): void {
  // Without a price for a next level there is neither an upgrade button nor a cost.
  const price = GameManager.skinManager.nextLevelPrice(id);
  if (!price) return;
  panel.buttons.add("btn_upSkin");
  const { coin, shell } = GameManager.userManager.UserData;
  if (price.debris) addFragments(panel, id, price.debris);
  if (price.gold) panel.costs.push({ kind: "gold", held: coin, need: price.gold });
  if (price.shell) panel.costs.push({ kind: "shell", held: shell, need: price.shell });
}

function addFragments(panel: SkinPanel, id: number, need: number): void {
  const held = GameManager.skinManager.getSkin(id).debrisCount;
  panel.costs.push({ kind: "debris", held, need, picture: GameManager.propManager.debrisImgPath(id) });
  // Holding 12 of 30 leaves 18 missing; holding 40 leaves 0, not a negative number.
  panel.missing = Math.max(0, need - held);
}

/**
 * Called once per need. Buttons and costs add up over the needs, while a later tip replaces an
 * earlier one.
 */
function addNeed(panel: SkinPanel, id: number, need: CraftGuideRow["needs"][number]): void {
  const { giftMgr, activityMgr, superModelManager, pharaohManager } = GameManager;
  // The tip is written even while the offer is closed; only the button depends on it being open.
  const offer = (isOpen: boolean, tip: string) => {
    if (isOpen) panel.buttons.add("btn_superModel");
    panel.tip = tip;
  };
  switch (need.type) {
    case SkinNeed.VIDEOS:
    case SkinNeed.FEATURED:
      panel.tip = say("观看%s次视频获得", need.count ?? 0);
      panel.buttons.add(need.type === SkinNeed.VIDEOS ? "btn_seeVideo" : "btn_openGet");
      break;
    case SkinNeed.COST:
      panel.buttons.add("btn_compound");
      addCost(panel, id, need.id ?? 0, need.count ?? 0);
      break;
    case SkinNeed.SUPER_MODE:
      offer(superModelManager.isInActivites(), "超级模式获得");
      break;
    case SkinNeed.DRAGON_BOAT:
      offer(activityMgr.dragonBoatMgr.activitySwitch, "活动获得");
      break;
    case SkinNeed.PACK: {
      const hasSkin = giftMgr.hasSkin(SKIN_PACK);
      panel.goCaption = "lbl_Immediately";
      // The button needs gifts to be showable, the pack to hold the skin and its purchase limit
      // not to be reached. The tip appears only if the pack lacks the skin.
      offer(
        giftMgr.canShowGift() && hasSkin && !giftMgr.isBuyLimitGift(SKIN_PACK),
        hasSkin ? "" : "限时获得",
      );
      break;
    }
    case SkinNeed.PHARAOH:
      offer(pharaohManager.isInActivites(), "活动获得");
      break;
  }
}

function addCost(panel: SkinPanel, skinId: number, itemId: number, need: number): void {
  const { coin, shell } = GameManager.userManager.UserData;
  const type = GameManager.propManager.getPropCfgById(itemId)?.type;
  if (type === PROPTYPE.GOLD) panel.costs.push({ kind: "gold", held: coin, need });
  else if (type === PROPTYPE.SHELL) panel.costs.push({ kind: "shell", held: shell, need });
  else addFragments(panel, skinId, need);
}
