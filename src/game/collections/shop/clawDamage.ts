import type { ClawRow } from "@/game/services/rows/heroRows";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";

/** Tentacles that kill with one hit. */
const DEADLY = [1017, 1020];

/** A tentacle's damage as players see it. */
export function clawDamage({ id, atk, atkSpeed }: ClawRow): string {
  // The products of the table's fractions fall a hair short of whole numbers.
  return DEADLY.includes(id) ? "秒杀" : String(Math.floor(Number((atk * atkSpeed * 10).toFixed(6))));
}

export function describe(des: string): string {
  const { instance } = LanguageManager;
  return joined(instance.getText("描述："), instance.getText(des));
}
