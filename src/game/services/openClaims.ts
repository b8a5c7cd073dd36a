import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";

// An answer can be lost on its way, and then the service takes for delivered what nobody has got.
// What is asked for is noted on the device until it has been granted. Orders stay noted, and mails as long as the
// service has them: their save tells whether it holds them, and another device's may take its place.

const list = () => GameManager.userManager.LocalData.openClaims;

export const isOpenClaim = (id: string): boolean =>
  list().includes(id) && !GameManager.userManager.UserWelfare.claimed.includes(id);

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
 * Grants what was asked for, unless that has been done: an answer may come after the player has asked anew. The
 * note goes only when the save on the device holds the goods.
 */
export function settleClaim(id: string, grant: () => void): void {
  if (!isOpenClaim(id)) return;
  grant();
  GameManager.userManager.flushData();
  noteOpenClaim(id, false);
}

// ---- mails and orders

interface Claim {
  id: string;
  ask: (receive: () => void, refuse: (message?: string) => void) => void;
  /** Not called when the save holds the goods already. */
  grant: () => void;
  done: () => void;
}

/** Mails and orders whose claim the service has not answered yet. */
const claiming = new WeakSet<object>();

export const isClaiming = (item: object): boolean => claiming.has(item);

/** Claims what the service gives once to a player, on whichever device. */
export function claimOnce(item: object, { id, ask, grant, done }: Claim): void {
  if (claiming.has(item)) return;
  claiming.add(item);
  const { userManager } = GameManager;
  const receive = () => {
    claiming.delete(item);
    if (isOpenClaim(id)) {
      grant();
      userManager.UserWelfare.claimed.push(id);
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
      userManager.flushData();
    }
    done();
  };
  const fail = (message?: string) => {
    claiming.delete(item);
    if (message) vq.ui.UImodel.showToast(message);
  };
  const begin = () => {
    const wasOpen = isOpenClaim(id);
    noteOpenClaim(id, true);
    ask(receive, (message) => {
      // After a lost answer a refusal may only mean that the goods are delivered.
      if (!wasOpen && !vq.vorrelSDK.isRepeated) noteOpenClaim(id, false);
      fail(message);
    });
  };
  // A save that is still to come from the cloud would take the place of the goods.
  if (userManager.cloud.isCurrent || !vq.vorrelSDK.isLogin) begin();
  else userManager.cloud.synchronise().then((isNewest) => (isNewest ? begin() : fail("网络异常，领取失败")));
}

/** Drops the notes of what nobody can claim again. They travel with every upload of the save. */
export function forgetClaims(ids: string[]): void {
  if (!ids.length) return;
  const { userManager } = GameManager;
  for (const id of ids) noteOpenClaim(id, false);
  const { UserWelfare } = userManager;
  UserWelfare.claimed = UserWelfare.claimed.filter((id) => !ids.includes(id));
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
}
