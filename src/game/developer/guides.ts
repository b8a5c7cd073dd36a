/*
 * Marks tutorials by name in the user's data and saves them without an upload. The costume
 * tutorials form a list of their own, which the full list includes.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";

export const COSTUME_GUIDES = ["guideUseSkin", "guideOpenSkinBox", "guideOpenSkin"];
export const ALL_GUIDES = [...COSTUME_GUIDES, "guidePlay", "guideLand", "guideAssemble", "guideStartGame"];

/** Lets tutorials count as done, or has them shown again. */
export function setGuides(names: string[], isDone: boolean): void {
  const { userManager } = GameManager;
  for (const name of names) userManager.UserData.guides[name] = isDone;
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO, false);
}
