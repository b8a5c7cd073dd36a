import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { UserManager } from "../UserManager";
import { LAST_STAGE } from "./CloudSave";

/** What follows in the lobby when the save has been compared with the cloud's. */
export function announceSave(user: UserManager, done: () => void): void {
  vq.event.trigger(vq.event.events.finishSysData);
  user.dataSyncStatus = true;
  done();
  const { todayShareNum, todayVideoNum } = user.UserDaily;
  const { isBuyRemoveAd, guides } = user.UserData;
  Object.assign(vq.common, { todayShareNum, todayVideoNum, isBuyRemoveAd });
  vq.log("同步是否已经购买免广告： ", isBuyRemoveAd);
  user.lastOnlineTime = engine.now();
  vq.event.trigger(vq.event.events.UPLOAD_DATA_FINIFH);
  vq.ui.isFinishGuide = Boolean(guides.guideStartGame);
  vq.log("======同步完数据查看已通过的最大章节", user.passMaxCustomLv);
  if (!user.passMaxCustomLv) rankByPosition(user);
}

/** Saves from before the rankings have no best stage; it is the one before the current one. */
function rankByPosition(user: UserManager): void {
  const [chapter, stage] = user.UserLevel.curSectionData;
  const isNewChapter = !stage && chapter > 1;
  user.passMaxCustomLv = isNewChapter ? chapter - 1 : chapter || 1;
  user.passMaxLv = isNewChapter ? LAST_STAGE : (stage || 0) - 1;
}
