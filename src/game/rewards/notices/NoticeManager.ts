/*
 * Queues texts for the banner and records which announcement version was seen. An open banner
 * takes later texts from the same queue, so it is opened only when not showing.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { vq } from "@/vq/scripts/vq";

/** Scrolling notices that wait to be shown, and the last announcement seen. */
export class NoticeManager {
  private noticeList: string[] = [];

  constructor() {
    vq.event.add(vq.event.events.finishSysData, this, this.compareVersion);
  }

  pushContent(text: string): void {
    this.noticeList.push(text);
    if (!vq.ui.isShowing(vq.ui.views.noticeTips)) vq.ui.openUI(vq.ui.views.noticeTips);
  }

  /**
   * Hands out the array itself, not a copy: NoticeTips empties the queue by shifting texts off it.
   */
  getNoticeList(): string[] {
    return this.noticeList;
  }

  compareVersion(): void {
    const notice = vq.common.noticeData;
    const { userManager } = GameManager;
    // Without `isDirectShow`, a version already recorded needs no further save.
    if (!notice || (!notice.isDirectShow && notice.version === userManager.UserData.noticeVersion)) return;
    userManager.UserData.noticeVersion = notice.version ?? "";
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }
}
