import type { Point } from "@/engine";
import { ShopPage } from "../managers/ShopManager";

const left: Point = { x: -160, y: -270 };
const right: Point = { x: 160, y: -270 };
const middle: Point = { x: 0, y: -270 };
/** Beside the panel's head, where advertisements cover nothing. */
const aside: Point = { x: -457, y: 275 };
const bottom: Point = { x: 0, y: -300 };

/** Where the panel's buttons stand. */
export interface ButtonPlaces {
  fight: Point;
  native?: Point;
  refresh?: Point;
}

/** The weapon page's buttons. The switch `assembleBtnDir` may have them change places now and then. */
export function weaponButtons(direction: number, chance: boolean): ButtonPlaces {
  const isSwapped = direction === 5 && chance;
  return { native: aside, refresh: isSwapped ? right : left, fight: isSwapped ? left : right };
}

export const bagButtons = (isWide: boolean): ButtonPlaces => ({
  native: aside,
  fight: isWide ? middle : bottom,
});

/** Before the player has learnt to start a stage there is one thing to do. */
export const firstButtons: ButtonPlaces = { fight: right };

/** After the cells were built anew. */
export const usualButtons: Record<ShopPage, ButtonPlaces> = {
  [ShopPage.Weapon]: { refresh: left, fight: right },
  [ShopPage.Armor]: { fight: middle },
  [ShopPage.Pet]: { fight: right },
  [ShopPage.Bag]: { fight: bottom },
};
