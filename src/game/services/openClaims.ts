import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";

// An answer can be lost on its way, and then the service takes for delivered what nobody has got.
// What is asked for is noted on the device until it has been granted.

const list = () => GameManager.userManager.LocalData.openClaims;

export const isOpenClaim = (id: string): boolean => list().includes(id);

/** The numbers of all notes of one kind, the latest last: of "payment 8" and "mail 3" those of "payment" are [8]. */
export const openClaimsOf = (kind: string): number[] =>
  list()
    .filter((id) => id.startsWith(`${kind} `))
    .map((id) => Number(id.slice(kind.length + 1)));

export function noteOpenClaim(id: string, isOpen: boolean): void {
  const { userManager } = GameManager;
  userManager.LocalData.openClaims = [...list().filter((one) => one !== id), ...(isOpen ? [id] : [])];
  userManager.saveLocalData();
}

/**
 * Notes a claim before it is sent. What it answers is for a refusal: that takes the note back if it is the
 * service's first word on this claim. After a lost answer it may only mean that the goods are delivered.
 */
export function beginClaim(id: string): () => void {
  const wasOpen = isOpenClaim(id);
  noteOpenClaim(id, true);
  return () => {
    if (!wasOpen && !vq.vorrelSDK.isRepeated) noteOpenClaim(id, false);
  };
}

/**
 * Grants what was asked for, unless that has been done: an answer may come after the player has asked anew. The
 * note goes only when the save on the device holds the goods.
 */
export function settleClaim<T>(id: string, grant: () => T): T | null {
  if (!isOpenClaim(id)) return null;
  const granted = grant();
  GameManager.userManager.flushData();
  noteOpenClaim(id, false);
  return granted;
}
