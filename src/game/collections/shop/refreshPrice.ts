import { videoSuffix } from "@/game/rewards/videoSuffix";
import { charge, PayBy } from "@/game/services/charge";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { onItsDay } from "@/game/services/sameDay";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";

export enum RefreshPay {
  Gold = 1,
  Shells = 2,
  Video = 3,
  Share = 4,
}

/** What the next new grid costs. The last price stays once the list is through; without any it is a video. */
export function refreshPrice(): { type: RefreshPay; count: number } {
  const prices = GameManager.ws.wsconf.refreshShop;
  return (
    prices[GameManager.userManager.UserDaily.curShopRefreshCount] ??
    prices.at(-1) ?? { type: RefreshPay.Video, count: 0 }
  );
}

/** Pays for a new grid and draws it. */
export function buyRefresh(): void {
  const { type, count } = refreshPrice();
  const pay = (money: PayBy.GOLD | PayBy.SHELLS) =>
    charge(money, count, stageTag("refreshShop"), "refreshClaw");
  if (type === RefreshPay.Gold) {
    if (!pay(PayBy.GOLD)) return;
    refresh();
    vq.ui.UImodel.showToast("刷新成功");
  } else if (type === RefreshPay.Shells) {
    if (pay(PayBy.SHELLS)) refresh();
  } else if (type === RefreshPay.Share) refresh();
  else {
    vq.adMgr.vorrelTrack("clickRefreshShop");
    const watched = onItsDay(() => {
      GameManager.AudioMgr.resumeBGM();
      refresh();
      vq.adMgr.vorrelTrack("refreshShopSuccess");
    });
    vq.adMgr.playRewardVideo("shopView", videoSuffix(), watched);
  }
}

function refresh(): void {
  const { userManager, shopManager } = GameManager;
  userManager.UserDaily.curShopRefreshCount++;
  shopManager.videoRefreshWeapon();
  // What was paid for must survive a restart.
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE);
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
}
