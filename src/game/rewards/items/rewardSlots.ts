/*
 * Describes the currency pop-up as an ordered table, in which a slot turns the shared `RewardData`
 * into a look, or into null when it has nothing to show. Money and items get their look from
 * `itemLook`, while tokens and hearts build theirs on the spot. The layout makes one card per slot
 * under the same name, so names and order here also decide the cards.
 */
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { type ItemLook, itemLook } from "./itemLook";
import { moneyFields, type RewardData } from "./rewards";

export interface RewardSlot {
  name: string;
  type?: PROPTYPE;
  /** What the slot shows of a reward; nothing when it is empty. */
  show: (data: RewardData) => ItemLook | null;
}

const money = (name: string, type: keyof typeof moneyFields): RewardSlot => ({
  name,
  type,
  show: (data) => {
    const count = data[moneyFields[type]!];
    // The pile's picture hangs on the type, so a kind without a catalogue row still shows, with id
    // 0.
    const id = GameManager.propManager.getPropCfg(type)?.id ?? 0;
    return count > 0 ? itemLook({ type, id, count }, "") : null;
  },
});

/** Tokens of an event, which are no items. */
const tokens = (name: string, field: "zongziCount" | "capsuleToysCoin", icon: string): RewardSlot => ({
  name,
  show: ({ [field]: count = 0 }) =>
    count > 0 ? { label: String(count), icon: `texture/getUI/${icon}`, rarity: "rare" } : null,
});

/** The places of the currency pop-up, from the left. */
export const rewardSlots: RewardSlot[] = [
  money("gold", PROPTYPE.GOLD),
  money("shell", PROPTYPE.SHELL),
  money("power", PROPTYPE.POWER),
  money("debris", PROPTYPE.WANNENG_FRAGMENT),
  tokens("zongzi", "zongziCount", "zongzi"),
  { name: "norDebris", show: skin },
  tokens("capsuleToys", "capsuleToysCoin", "capsuleCoin"),
  { name: "pet", show: ({ petId }) => item(PROPTYPE.PET, petId) },
  { name: "claw", show: ({ clawId }) => item(PROPTYPE.CLAWS, clawId) },
  {
    name: "hp",
    show: ({ hp = 0 }) =>
      hp > 0 ? { label: "hp + ∞", icon: "texture/commonUI/heart", rarity: "legend" } : null,
  },
];

/** Fragments of a skin, or a whole one. */
function skin({ norDebris, skinId }: RewardData): ItemLook | null {
  // A whole skin wins: with `skinId` set, `norDebris` is not looked at.
  if (skinId) return item(PROPTYPE.HEAD_SKIN, skinId);
  if (!norDebris?.id || norDebris.count <= 0) return null;
  return itemLook({ type: PROPTYPE.HEAD_SKIN_FRAGMENT, ...norDebris });
}

/**
 * A missing id becomes 0 and gives null, which is how an unset `petId` or `clawId` leaves its slot
 * empty.
 */
const item = (type: PROPTYPE, id = 0): ItemLook | null => (id > 0 ? itemLook({ type, id }) : null);
