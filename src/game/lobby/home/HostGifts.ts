import { engine } from "@/engine";
import { showMoney } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

const SHORTCUT_GOLD = 1000;
const COLLECTION_GOLD = 1000;

/** Answers of a host that was asked for a shortcut. */
const ADDED = 1;
const ALREADY_THERE = 3;

function payGold(gold: number, reason: string): void {
  GameManager.userManager.fixGold(gold, "other", stageTag(reason));
  showMoney({ goldCount: gold });
}

/** Gold that is paid once for helping the game on its host: a shortcut, a place among favourites. */
export class HostGifts {
  onShortcut(result: number): void {
    const { adMgr, ui } = vq;
    const { userManager } = GameManager;
    adMgr.isAddShortcut = result === ADDED || result === ALREADY_THERE;
    if (!adMgr.isAddShortcut) {
      ui.UImodel.showToast("快捷桌面添加失败");
      return;
    }
    adMgr.vorrelTrack("addShortcut_done");
    if (userManager.isAddShortcut) return;
    userManager.isAddShortcut = true;
    ui.UImodel.showToast("领取成功");
    payGold(SHORTCUT_GOLD, "addDesktop");
  }

  checkCollection(): void {
    const { adMgr, ui } = vq;
    const { userManager } = GameManager;
    adMgr.checkMiniGameScene(() => {
      if (userManager.FollowAward || !wsconf().showCollectGift) return;
      engine.clock.after(500, () => {
        // The event that asks for this may come twice within the wait.
        if (userManager.FollowAward) return;
        userManager.FollowAward = 1;
        ui.UImodel.showToast("领取成功");
        adMgr.dotSendEvent("add_done", { state: "miniPro" });
        adMgr.vorrelTrack("getInviteGoldSuccess");
        payGold(COLLECTION_GOLD, "Collect");
        ui.UImodel.showToast("恭喜完成收藏有礼任务");
      });
    });
  }
}
