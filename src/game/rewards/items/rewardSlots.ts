import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { Rarity } from "@/ui";
import { itemLook } from "./itemLook";
import type { RewardData } from "./rewards";

interface Shown {
  label: string | number;
  /** Replaces the slot's own picture; a path in "res". */
  icon?: string;
}

export interface RewardSlot {
  name: string;
  rarity: Rarity;
  icon: string;
  title?: string;
  /** What the slot shows of a reward; nothing when it is empty. */
  show: (data: RewardData) => Shown | null;
}

const amount =
  (field: "goldCount" | "shellCount" | "powerCount" | "debrisCount" | "zongziCount" | "capsuleToysCoin") =>
  (data: RewardData): Shown | null =>
    (data[field] ?? 0) > 0 ? { label: data[field]! } : null;

/** The places of the currency pop-up, from the left. */
export const rewardSlots: RewardSlot[] = [
  { name: "gold", rarity: "legend", icon: "getUI/goldImg", title: "金币", show: amount("goldCount") },
  { name: "shell", rarity: "rare", icon: "getUI/shellImg", title: "贝壳", show: amount("shellCount") },
  { name: "power", rarity: "common", icon: "getUI/powerImg", title: "体力", show: amount("powerCount") },
  { name: "debris", rarity: "epic", icon: "getUI/debrisImg", title: "万能碎片", show: amount("debrisCount") },
  { name: "zongzi", rarity: "rare", icon: "getUI/zongzi", show: amount("zongziCount") },
  { name: "norDebris", rarity: "epic", icon: "", show: skin },
  { name: "capsuleToys", rarity: "rare", icon: "getUI/capsuleCoin", show: amount("capsuleToysCoin") },
  { name: "pet", rarity: "legend", icon: "pet/10000001", show: ({ petId }) => item(PROPTYPE.PET, petId) },
  {
    name: "claw",
    rarity: "epic",
    icon: "shopProp/award_tentacle",
    show: ({ clawId }) => item(PROPTYPE.CLAWS, clawId),
  },
  {
    name: "hp",
    rarity: "legend",
    icon: "commonUI/heart",
    show: ({ hp = 0 }) => (hp > 0 ? { label: "hp + ∞" } : null),
  },
];

/** Fragments of a skin, or a whole one. */
function skin({ norDebris, skinId }: RewardData): Shown | null {
  const { propManager } = GameManager;
  if (skinId) return item(PROPTYPE.HEAD_SKIN, skinId);
  if (!norDebris?.id || norDebris.count <= 0) return null;
  return { label: norDebris.count, icon: propManager.debrisImgPath(norDebris.id, true) };
}

const item = (type: PROPTYPE, id = 0): Shown | null => (id > 0 ? itemLook({ type, id }) : null);
