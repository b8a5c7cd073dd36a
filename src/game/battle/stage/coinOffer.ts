/*
 * Pauses the battle and lets the player choose between a large amount for a video and a small one
 * for refusing. Both amounts are drawn up front, and the caller's dropCoins pays whichever was
 * earned. Each way out of the dialog must also deal with the pause set here.
 */
import { getReady } from "@/game/battle/getReady";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** Stops the battle and offers a rain of coins for a video; a few come for a refusal. */
export function offerCoins(dropCoins: (amount: number) => void, isGoingOn: () => boolean): void {
  const { adMgr, event, ui, common } = vq;
  const { confirmNum, cancelNum } = GameManager.ws.wsconf.addGoldInGameStation;
  // Drawn once, before the dialog opens, so that the amount it shows is the amount paid later.
  const many = vq.randomNum(confirmNum[0], confirmNum[1]);
  const few = vq.randomNum(cancelNum[0], cancelNum[1]);
  const resume = () => event.trigger(event.events.Game_Resume);

  // Serves the cancel button and the close button alike, so closing the dialog also brings the few
  // coins.
  const refuse = () => {
    resume();
    dropCoins(few);
  };
  const watch = () => {
    // The last callback only resumes the battle: that way pays nothing, not even the few coins of
    // a refusal.
    adMgr.playRewardVideo(
      "gameRecoverGold",
      videoSuffix(),
      () => {
        GameManager.userManager.addGameGoldBoxTime();
        const pay = () => dropCoins(many);
        // The stage may have ended before a late video did.
        if (isGoingOn()) getReady(pay);
        else pay();
      },
      resume,
    );
  };

  // The pause comes before the dialog, so nothing moves on behind it.
  event.trigger(event.events.Game_Pause);
  adMgr.dotSendEvent("showView_", { FullGoldView: "1" });
  ui.open(ui.views.useTipView, {
    isShowConfirm: true,
    isShowClose: true,
    isShowCancel: common.DynamicData.isShowConfirm,
    cancelTip: "残忍拒绝",
    confirnTip: "立即获得",
    isShowAd: true,
    isShowNative: true,
    contents: [
      { type: 1, content: "是否获得" },
      { type: 2, content: "texture/commonUI/gold" },
      { type: 1, content: joined(String(many), LanguageManager.instance.getText("金币")) },
    ],
    confirmFunc: watch,
    cancelFunc: refuse,
    closeFunc: refuse,
  });
}
