import type { Point } from "@/engine";
import { ShopPage } from "../managers/ShopManager";

const left: Point = { x: -160, y: -270 };
const right: Point = { x: 160, y: -270 };
const middle: Point = { x: 0, y: -270 };
const below: Point = { x: 0, y: -376 };
const bottom: Point = { x: 0, y: -300 };

/** Where the panel's buttons stand. */
export interface ButtonPlaces {
  fight: Point;
  native?: Point;
  refresh?: Point;
}

/** The weapon page's buttons, by the switch `assembleBtnDir`. */
export function weaponButtons(
  direction: number,
  hasAd: boolean,
  flag: boolean,
  chance: boolean,
): ButtonPlaces {
  const way = direction === 4 ? (flag ? 1 : 2) : direction;
  if (way === 5) return chance ? { refresh: left, fight: right } : { refresh: right, fight: left };
  if (!hasAd) return { refresh: left, fight: right };
  if (way === 2) return { native: below, refresh: left, fight: right };
  if (way === 3) return { refresh: below, native: left, fight: right };
  return { fight: below, native: right, refresh: left };
}

export function bagButtons(direction: number, hasAd: boolean, isWide: boolean): ButtonPlaces {
  if (!hasAd) return { fight: isWide ? middle : bottom };
  if (direction === 1 || direction === 2) return { native: right, fight: left };
  return { native: left, fight: right };
}

/** Before the player has learnt to start a stage there is one thing to do. */
export const firstButtons: ButtonPlaces = { fight: right };

/** After the cells were built anew. */
export const usualButtons: Record<ShopPage, ButtonPlaces> = {
  [ShopPage.Weapon]: { refresh: left, fight: right },
  [ShopPage.Armor]: { fight: middle },
  [ShopPage.Pet]: { fight: right },
  [ShopPage.Bag]: { fight: bottom },
};
