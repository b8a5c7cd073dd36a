import { PROPTYPE } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

/** One item to grant or to show. */
export interface RewardEntry {
  type: PROPTYPE;
  id: number;
  count: number;
  /** Level of a pet or head skin. */
  lv?: number;
}

/** Totals that the currency pop-up `getReward` shows. It grants nothing. */
export interface RewardData {
  goldCount: number;
  shellCount: number;
  powerCount: number;
  debrisCount: number;
  zongziCount?: number;
  capsuleToysCoin?: number;
  norDebris?: { id: number; count: number };
  skinId?: number;
  petId?: number;
  clawId?: number;
  hp?: number;
  /** Runs once, when the pop-up is confirmed or closed. */
  confirm?: () => void;
  showAgain?: boolean;
  againFunc?: () => void;
}

/** The start of a `RewardData` that shows one thing only. */
export const NO_MONEY = { goldCount: 0, shellCount: 0, powerCount: 0, debrisCount: 0 };

/** Where each kind of money is shown. */
export const moneyFields: Partial<Record<PROPTYPE, keyof typeof NO_MONEY>> = {
  [PROPTYPE.GOLD]: "goldCount",
  [PROPTYPE.SHELL]: "shellCount",
  [PROPTYPE.POWER]: "powerCount",
  [PROPTYPE.WANNENG_FRAGMENT]: "debrisCount",
};

/** Celebrates what has been granted already: `showMoney({ goldCount: 100 })`. */
export function showMoney(granted: Partial<RewardData>): void {
  const shown: RewardData = { ...NO_MONEY, ...granted };
  vq.ui.open(vq.ui.views.getReward, shown);
}

/** What `savePropInBag` receives. */
export interface PropGrant {
  propId: number;
  propType: PROPTYPE;
  count: number;
}

/** Tentacles wait in the bag, which the pop-up then tells. */
export const hasClaws = (granted: RewardEntry[]): boolean =>
  granted.some(({ type }) => type === PROPTYPE.CLAWS);
