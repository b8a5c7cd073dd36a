/*
 * Answers whether certain offers on the home screen apply, from the host, the online settings and
 * what the player already has.
 */
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

/** The follower's gift is offered inside two apps only. */
export function canFollow(): boolean {
  return wsconf().showFollowDouyin && (vq.adMgr.isKS || vq.ttRecorder.isDouYin);
}

/**
 * Goes away once `isAddShortcut` is set, whatever the setting says.
 */
export function canAddShortcut(): boolean {
  const { isTT, isQQ, isAddShortcut } = vq.adMgr;
  return (isTT || isQQ) && wsconf().showAddShortcut && !isAddShortcut;
}

export function isPetTaken(petId: number): boolean {
  const { petManager, userManager } = GameManager;
  // Either no such pet or no video count leaves this undefined, and the next line then answers
  // false. With a count of 3, the third video makes the pet taken even if it is not owned yet.
  const videos = petManager.petConf.get(petId)?.unlock?.videoAd;
  if (!petId || !videos) return false;
  return petManager.petIsOwn(petId) !== -1 || userManager.getPetVideoTime(petId) >= videos;
}
