import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { showMainRecord } from "@/game/services/save/showMainRecord";
import { vq } from "@/vq/scripts/vq";
import { allBut, renew } from "./renew";

/** What outlives the save: purchases, co-operation, and what belongs to the device or to a running season. */
const FIELDS = allBut({
  UserData: [
    "dataUploadDate",
    "name",
    "playerID",
    "tempClaw",
    "refreshGoldCount",
    "lastLoginTime",
    "isBuyTempLife",
    "isBuyRemoveAd",
    "totalLoginCount",
    "isReceiveFreeLife",
  ],
  UserLevel: [
    "maxCooperationLevel",
    "minCoopeartionLevel",
    "passCoopeartionLevel",
    "headSkins",
    "clawSkins",
    "passMaxSection",
    "curBuyHpCount",
    "curFailCount",
  ],
  UserWelfare: [
    "capsuleToysSumReward",
    "capsuleToysSumCount",
    "capsuleToysDrawInfo",
    "lastOnlineTime",
    "capsuleTopsStage",
    "redeemCodeData",
    "claimed",
  ],
  UserDaily: [
    "onlineRewardGetInfo",
    "freeRotaryCount",
    "loocVideoCount",
    "totalDraw",
    "rotaryIndex",
    "rotaryAwardIndex",
  ],
});

/** Begins the save anew. */
export function clearSave(): void {
  const { userManager, customManager, AudioMgr } = GameManager;
  // The purchases that allow more lives are about to go.
  const LifeCount = userManager.curMaxLife;
  AudioMgr.volumeBGM = 0.5;
  AudioMgr.volume = 1;
  renew(FIELDS);
  userManager.UserData.LifeCount = LifeCount;
  const now = engine.now();
  Object.assign(userManager.UserData.dataUploadDate, {
    userInfoDate: now,
    userLevelDate: now,
    userWelfareDate: now,
    userDailyDate: now,
  });
  showMainRecord();
  if (!userManager.isInGame) customManager.checkLevel();
  vq.ui.UImodel.showToast("清除成功");
}

/** Does the same to the copies in the cloud, and has the account service forget the player. */
export function deleteAccount(): void {
  clearSave();
  GameManager.userManager.clearUserAllData();
  vq.vorrelSDK.resetData((err) => err === 0 && vq.ui.UImodel.showToast("清除账号成功"));
}
