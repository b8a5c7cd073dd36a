import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

interface HostInfo {
  getSystemInfoSync?(): { appName?: string };
}

/** The follower's gift is offered inside two apps only. */
function canFollow(): boolean {
  const { isKS, isTT, curAdAgent } = vq.adMgr;
  if (!wsconf().showFollowDouyin) return false;
  if (isKS) return true;
  return isTT && (curAdAgent?.handler as HostInfo | undefined)?.getSystemInfoSync?.().appName === "Douyin";
}

export function canAddShortcut(): boolean {
  const { isTT, isQQ, isAddShortcut } = vq.adMgr;
  return (isTT || isQQ) && wsconf().showAddShortcut && !isAddShortcut;
}

/** Buttons that the operators' settings and the host decide about. */
export const homeSwitches: Record<string, () => boolean> = {
  btn_rank: () => wsconf().isShowRank,
  btn_invite: () => (vq.adMgr.isWX || vq.adMgr.isQQ) && wsconf().showInvite,
  btn_collectGift: () => vq.adMgr.isWX && wsconf().showCollectGift,
  btn_systemMsg: () => vq.adMgr.isQQ && !vq.common.isSubscribe && wsconf().showSubscribe,
  btn_piggyRank: () => wsconf().isShowPiggyRank,
  btn_email: () => wsconf().showEmail,
  btn_redeemCode: () => false,
  btn_followDouyin: canFollow,
  btn_addShortcut: canAddShortcut,
};

/** Buttons whose state may also have changed while another screen lay over the home screen. */
export const homeOffers: Record<string, () => boolean> = {
  btn_superModel: () => GameManager.superModelManager.isInActivites,
  btn_pharaoh: () => GameManager.pharaohManager.isInActivites,
  btn_removeAd: () => wsconf().isOpenNoAdBtn && !GameManager.userManager.UserData.isBuyRemoveAd,
  btn_headSkin: () => GameManager.skinManager.showSuperClothes(),
  btn_superPet: () => wsconf().isShowHomePetBtn && !isPetTaken(wsconf().homePetId),
};

function isPetTaken(petId: number): boolean {
  const { petManager, userManager } = GameManager;
  const videos = petManager.petConf?.get(petId)?.unlock?.videoAd;
  if (!petId || !videos) return false;
  return petManager.petIsOwn(petId) !== -1 || userManager.getPetVideoTime(petId) >= videos;
}
