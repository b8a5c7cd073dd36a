import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { CardProvider, ShareCard } from "./AdAgentBase";
import { LONGEST_SILENCE } from "./agents/hostCalls";
import { HostReports } from "./HostReports";
import { ShareTasks } from "./ShareTasks";
import { settings } from "./settings";

/** Has the player share the game with friends, where the host offers that. */
export class HostSharing extends HostReports {
  protected readonly shares = new ShareTasks();
  /** By the engine's clock: until then a share may be in progress. */
  protected sharingUntil = 0;

  protected shareCard(): ShareCard {
    const titles = vq.common.DynamicData.shareTitle;
    const index = Math.floor(engine.random() * titles.length);
    return { title: titles[index], imageUrl: settings.ShareImageUrl[index] ?? "" };
  }

  /** Answers when the player is back: success takes some seconds away from the game. */
  share(
    position: string,
    callback: (shared: boolean) => void,
    checkTime = true,
    query = "",
    countShare = false,
  ): void {
    if ((!this.isQQ && !this.isWX && !this.isTT) || engine.clock.elapsed < this.sharingUntil) return;
    const { title, imageUrl } = this.shareCard();
    this.sharingUntil = engine.clock.elapsed + LONGEST_SILENCE;
    // One that the host has ignored isn't paid with this one.
    this.shares.clear();
    this.shareAppMessageFromUrl(title, imageUrl, query, (away) => {
      this.sharingUntil = 0;
      if (!checkTime || Number(away) > 1000 * (2 * engine.random() + 3)) {
        this.dotSendEvent("share_done", { ads_pos: position });
        callback(true);
        vq.log("分享成功");
        if (countShare) vq.event.trigger(vq.event.events.UPDATE_SHARE_NUM);
        return;
      }
      this.shareFailTips((again) => {
        if (again) this.share(position, callback, checkTime, query, countShare);
        else {
          callback(false);
          vq.log("分享失败");
        }
      });
    });
  }

  /** On a host the callback gets the milliseconds that the player was away. */
  shareAppMessageFromUrl(
    title: string,
    imageUrl: string,
    query: string,
    callback?: (result: true | number) => void,
  ): boolean {
    if (!this.curAdAgent) {
      callback?.(true);
      return false;
    }
    // The host may hide the game within the call.
    const forget = this.shares.add(engine.clock.elapsed, callback);
    if (this.curAdAgent.shareAppMessageFromUrl(title, imageUrl, query)) return true;
    forget();
    callback?.(0);
    return false;
  }

  onShareAppMessage(provider: CardProvider): void {
    if (this.curAdAgent) this.curAdAgent.onShareAppMessage(provider);
    else provider(true);
  }

  onShareTimeline(provider: CardProvider): boolean {
    if (this.isWX) this.curAdAgent?.onShareTimeline(provider);
    return false;
  }

  shareFailTips(onAnswer: (again: boolean) => void): void {
    if (this.curAdAgent) this.curAdAgent.shareFailTips(onAnswer);
    else onAnswer(true);
  }

  /** The sign on a rewarded button. On two hosts the operators' switches can have it invite to share instead. */
  getVideoPath(): string {
    const { videoNum, shareNumber, allVideoChangeToShare } = vq.common.DynamicData;
    const canShare = (this.isQQ || this.isWX) && vq.common.todayShareNum < shareNumber;
    const shares = canShare && (allVideoChangeToShare || vq.common.todayVideoNum >= Number(videoNum));
    return `texture/commonUI/img_${shares ? "share" : "video"}`;
  }
}
