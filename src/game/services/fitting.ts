import { isSameKind, isValid } from "@/vq/scripts/helpers/records";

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

/** The part of a stored value that the game can work with; nothing when it is of another kind than its own. */
export function fitting(field: string, value: unknown, own: unknown): unknown {
  if (!isValid(value) || OLD_FORMS.includes(field)) return value;
  if (!Array.isArray(value)) return isSameKind(value, own) ? value : undefined;
  const entry = ENTRIES[field];
  if (entry && Array.isArray(own)) return value.filter((one) => isSameKind(one, entry));
  // Other lists may have gaps.
  return isSameKind(value.filter(isValid), own) ? value : undefined;
}
