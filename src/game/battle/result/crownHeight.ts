import { GameManager } from "@/game/services/GameManager";

/** Where the victor's crown sits above the middle of a head; on tall headdresses it floats over the tip. */
const HEIGHTS: Record<string, number> = {
  octohead: 86,
  doggie: 84,
  wukong: 106,
  mecha: 138,
  zongzi: 132,
  bigeye: 144,
  steelmecha: 98,
  pharaoh: 138,
  fullmoon: 86,
  // It wears one of its own.
  superadmin: 0,
};
const ON_HELMET = 146;

export function crownHeight(head: string): number {
  const isHelmetWorn = head === "octohead" && GameManager.userManager.UserData.helmetID !== 0;
  return isHelmetWorn ? ON_HELMET : (HEIGHTS[head] ?? ON_HELMET);
}
