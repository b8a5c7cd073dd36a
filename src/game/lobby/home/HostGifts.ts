import { engine } from "@/engine";
import { showMoney } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

const SHORTCUT_GOLD = 1000;
const COLLECTION_GOLD = 1000;
const FOLLOW_GOLD = 888;

/** Answers of a host that was asked for a shortcut. */
const ADDED = 1;
const ALREADY_THERE = 3;
/** The host's answer to a player who follows the game's account. */
const FOLLOWED = 0;
/** The super-model event's task for followers. */
const FOLLOW_TASK = 3;

function payGold(gold: number, reason: string): void {
  GameManager.userManager.fixGold(gold, "other", stageTag(reason));
  showMoney({ goldCount: gold });
}

/** Gold that is paid once for helping the game on its host: a shortcut, a place among favourites, a follower. */
export class HostGifts {
  private fllowState = -1;
  /** When the player went to the account's page; 0 while nobody is away. */
  private beganTouchTime = 0;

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

  private track(moment: "click" | "success"): void {
    vq.adMgr.dotSendEvent(`ad_${vq.adMgr.isKS ? "ks" : "douyin"}_${moment}`);
  }

  follow(): void {
    this.track("click");
    this.beganTouchTime = engine.now();
    vq.adMgr.openAwemeUserProfile((state: number) => {
      this.fllowState = state;
    });
  }

  /** Back from the account's page: who stayed there for a while has followed it. */
  onReturn(): void {
    if (!this.beganTouchTime) return;
    const isLong = engine.now() - this.beganTouchTime > wsconf().fllowTime * 1000;
    if (this.fllowState === FOLLOWED && isLong) this.payFollower();
    else {
      vq.ui.UImodel.showToast("关注失败");
      if (!vq.vorrelSDK.isLogin) vq.vorrelSDK.login(() => {});
    }
    this.fllowState = -1;
    this.beganTouchTime = 0;
  }

  private payFollower(): void {
    const { userManager, superModelManager } = GameManager;
    this.track("success");
    if (userManager.followDouyinAward) vq.ui.UImodel.showToast("关注成功，奖励已领取");
    else {
      userManager.followDouyinAward = 1;
      vq.ui.UImodel.showToast("领取成功");
      vq.adMgr.vorrelTrack("followDouyinSucc");
      payGold(FOLLOW_GOLD, "douyin");
    }
    if (superModelManager.isInActivites) superModelManager.changeSchedule(FOLLOW_TASK, 1);
  }
}
