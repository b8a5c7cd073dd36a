import { isSameKind, isValid } from "@/vq/scripts/helpers/records";
import { MOST_CLAWS } from "../gameData";

/** Fields that earlier versions kept in another form. */
const OLD_FORMS = ["petCircle", "lastLoginTime"];

/** What these lists consist of: most are empty at first and can't tell. */
const ENTRIES: Record<string, object> = {
  bagData: [],
  headSkinsArr: [],
  clawSkinsArr: [],
  headSkins: {},
  clawSkins: {},
  buyLimit: {},
  weaponShop: {},
  giftBuyList: {},
  videoBuyInfo: {},
};

/** Progress can't go further than this, chapter by chapter or stage by stage; the maps have no place beyond. */
const ENDS: Record<string, number[]> = {
  curSectionData: [5, 5],
  passMaxSection: [5, 5],
  minCoopeartionLevel: [11],
};

/** The part of a stored value that the game can work with; nothing when it is of another kind than its own. */
export function fitting(field: string, value: unknown, own: unknown): unknown {
  if (!isValid(value) || OLD_FORMS.includes(field)) return value;
  if (!Array.isArray(value)) return isSameKind(value, own) ? value : undefined;
  const entry = ENTRIES[field];
  if (entry && Array.isArray(own)) return value.filter((one) => isSameKind(one, entry));
  // Other lists may have gaps.
  if (!isSameKind(value.filter(isValid), own)) return undefined;
  if (field === "clawsID") return value.slice(0, MOST_CLAWS);
  const ends = ENDS[field];
  return ends ? value.map((number, i) => Math.min(number, ends[i] ?? number)) : value;
}

/** Lays the source's valid fields over the target. One of another kind than the target's is left out. */
export function layOver(source: object, target: object): void {
  const record = target as Record<string, unknown>;
  for (const [field, value] of Object.entries(source)) {
    const sound = fitting(field, value, record[field]);
    if (isValid(sound) && field !== "__proto__") record[field] = sound;
  }
}
