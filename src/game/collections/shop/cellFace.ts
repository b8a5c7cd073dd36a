/*
 * Turns a cell's id and type into what ShopItem shows, with one function for tentacles, one for
 * pets and one for the rest. The table row gives the name and picture, the bag gives the counts,
 * and the purse decides whether the price can be paid. Nothing is stored, so a face holds good
 * only until the purse or bag changes.
 */
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { ShopCell } from "@/game/services/records/UserWelfare";
import { clawDamage } from "./clawDamage";

/** What one cell of the shop or the bag shows. */
export interface CellFace {
  name: string;
  des: string;
  /** Under the weapon shop's root folder of pictures. */
  image: string;
  damage?: string;
  /** A price, or how many the bag holds; nothing for what is owned or paid otherwise. */
  amount?: string;
  /** The sign before the price. */
  currency?: string;
  /** Has the player as much as it costs? */
  isPayable?: boolean;
  /**
   * False for an owned pet in the bag, where the label isn't wanted.
   */
  isOwned?: boolean;
}

/**
 * These are buyType numbers of the property table. RefreshPay has them the other way round, with 1
 * for gold and 2 for shells, so the two mustn't be mixed.
 */
const GOLD = 2;
const SHELLS = 1;
const icon = (res: string) => `texture/shopProp/award_${res}`;

/**
 * Any buyType but SHELLS is checked against the coins, a missing one too. Having exactly the price
 * is enough.
 */
const has = (price: number, buyType?: number) => {
  const { coin, shell } = GameManager.userManager.UserData;
  return (buyType === SHELLS ? shell : coin) >= price;
};

export function cellFace(cell: ShopCell, isBag: boolean): CellFace | null {
  // Null from any of these means that the id has no row in its table.
  if (cell.type === PROPTYPE.CLAWS) return clawFace(cell, isBag);
  if (cell.type === PROPTYPE.PET) return petFace(cell, isBag);
  return itemFace(cell, isBag);
}

function currencyOf(id: number): string | undefined {
  const { propManager } = GameManager;
  const buyType = propManager.getPropCfgById(id)?.buyType;
  // Other ways to pay have no sign here and yield undefined.
  return buyType === GOLD || buyType === SHELLS ? propManager.getPropTypeImg(buyType) : undefined;
}

function clawFace({ id, type }: ShopCell, isBag: boolean): CellFace | null {
  const row = GameManager.shopManager.clawConf.get(id);
  if (!row) return null;
  const held = GameManager.bagMgr.getBagPropDataById(id, type)?.count ?? 0;
  return {
    name: row.name,
    des: row.des,
    image: icon(row.res),
    damage: row.atk && row.atkSpeed ? clawDamage(row) : undefined,
    amount: isBag ? `x${held}` : String(row.price ?? 0),
    // Tentacles always cost gold; few rows say so.
    currency: isBag ? undefined : (currencyOf(id) ?? GameManager.propManager.getPropTypeImg(GOLD)),
    isPayable: isBag || has(row.price ?? 0),
  };
}

function itemFace({ id, type }: ShopCell, isBag: boolean): CellFace | null {
  const { propManager, bagMgr } = GameManager;
  const row = propManager.getPropCfgById(id);
  if (!row) return null;
  // Stays undefined if the bag has no entry, because the fallbacks below differ: the bag shows
  // "x1", a box in the shop shows 0.
  const held = bagMgr.getBagPropDataById(id, type)?.count;
  const isBox = type === PROPTYPE.GAMEBOX;
  return {
    name: row.name,
    des: row.des ?? "",
    image: propManager.propImgPath(id),
    amount: isBag ? `x${held ?? 1}` : String(isBox ? (held ?? 0) : (row.price ?? 0)),
    currency: isBag || isBox ? undefined : currencyOf(id),
    isPayable: isBag || isBox || has(row.price ?? 0, row.buyType),
  };
}

function petFace({ id }: ShopCell, isBag: boolean): CellFace | null {
  const { petManager, propManager } = GameManager;
  const row = petManager.petConf.get(id);
  if (!row) return null;
  const face: CellFace = { name: row.name, des: row.des, image: icon(row.res) };
  // Any result from 0 up means owned. The price is skipped then, in the shop as in the bag.
  if (petManager.petIsOwn(id) >= 0) return { ...face, isOwned: !isBag };
  const { gold, shell, videoAd } = row.unlock;
  // Gold goes before shells, and 0 counts as no price: gold 0 with shell 30 costs 30 shells. A
  // video is considered only if both are missing or 0.
  const price = gold || shell;
  if (price) {
    face.currency = propManager.getPropTypeImg(gold ? GOLD : SHELLS);
    if (!isBag) face.amount = String(price);
    face.isPayable = isBag || has(price, gold ? GOLD : SHELLS);
  } else if (videoAd) face.currency = "texture/assembleUI/icon_video";
  return face;
}
