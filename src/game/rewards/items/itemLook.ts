import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { Rarity } from "@/ui";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { RewardEntry } from "./rewards";

export interface ItemLook {
  /** A path in "res". */
  icon: string;
  rarity: Rarity;
  /** Its name, with level or number where there is more to say; of money the number alone. */
  label: string;
  /** Only how many there are, or their level; nothing for a single thing. */
  number?: string;
  /** The name of money. */
  title?: string;
}

/** Money comes in piles. */
const piles: Partial<Record<PROPTYPE, string>> = {
  [PROPTYPE.GOLD]: "texture/getUI/goldImg",
  [PROPTYPE.SHELL]: "texture/getUI/shellImg",
  [PROPTYPE.POWER]: "texture/getUI/powerImg",
  [PROPTYPE.WANNENG_FRAGMENT]: "texture/getUI/debrisImg",
};

const rarities: Partial<Record<PROPTYPE, Rarity>> = {
  [PROPTYPE.GOLD]: "legend",
  [PROPTYPE.PET]: "legend",
  [PROPTYPE.HEAD_SKIN]: "legend",
  [PROPTYPE.CLAWS]: "epic",
  [PROPTYPE.CLAW_SKIN]: "epic",
  [PROPTYPE.WANNENG_FRAGMENT]: "epic",
  [PROPTYPE.SHELL]: "rare",
};

const isFragment = (type: PROPTYPE) =>
  type === PROPTYPE.HEAD_SKIN_FRAGMENT || type === PROPTYPE.CLAW_SKIN_FRAGMENT;

/** These are known by name; of the others the picture says it all. */
const isNamed = (type: PROPTYPE) =>
  isFragment(type) || [PROPTYPE.CLAWS, PROPTYPE.PET, PROPTYPE.HEAD_SKIN, PROPTYPE.CLAW_SKIN].includes(type);

/** How an item of any kind is shown. `sign` stands before its number. */
export function itemLook(
  { type, id, count = 1, lv = 1 }: Pick<RewardEntry, "type" | "id"> & Partial<RewardEntry>,
  sign = "x",
): ItemLook {
  const look = { icon: piles[type] ?? itemPicture({ type, id }), rarity: rarities[type] ?? "common" };
  const name = GameManager.propManager.getPropCfgById(id)?.name;
  const all = `${sign}${count}`;
  if (!name || !isNamed(type)) return { ...look, number: all, label: all, title: piles[type] && name };
  const number = lv > 1 ? `Lv${lv}` : count > 1 ? all : "";
  return { ...look, number, label: number ? joined(LanguageManager.instance.getText(name), number) : name };
}

/** The picture alone; a row of the catalogue will do. */
export function itemPicture({ type, id }: { type: PROPTYPE; id: number }): string {
  const { propManager } = GameManager;
  if (type === PROPTYPE.PET) return `texture/pet/${id}`;
  return isFragment(type) ? propManager.debrisImgPath(id) : propManager.propImgPath(id);
}
