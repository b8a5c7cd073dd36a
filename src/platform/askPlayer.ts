import { vq } from "@/vq/scripts/vq";
import type { HostObject } from "./hostAds";
import { ATTEMPTS, authorise } from "./hostLogin";
import { askHost, hostObject } from "./hostObject";
import { miniHost } from "./hostScopes";
import { PLATFORMS_TYPE } from "./platformTypes";

const USER_INFO = "scope.userInfo";
/** Kuaishou has nobody to log in; the player may still tell a name. */
const NOBODY = -20016;
const VIVO_WITH_USERS = 1063;

/** Logs the player in; some hosts' players count as known even when the account service failed. */
export const enterWith = (userInfo?: unknown, inAnyCase = false): Promise<boolean> =>
  new Promise((done) => {
    const { vorrelSDK } = vq;
    vorrelSDK.loginWithUserInfo(userInfo, (err) => done((inAnyCase || err === 0) && vorrelSDK.isAuthorized));
  });

async function askByteDance(): Promise<boolean> {
  const host = miniHost();
  if (!host?.login || !host.getUserInfo || !host.authorize) return false;
  const [isGranted, userInfo] = await authorise(host);
  return isGranted && enterWith(userInfo, true);
}

async function askKuaishou(): Promise<boolean> {
  const host = hostObject("kwaigame", "KSGameGlobal");
  if (!host?.login || !host.getUserInfo || !host.authorize) return false;
  const player = { openId: 0, nickName: "", avatarUrl: "", gender: 1 };
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    try {
      player.openId = (await askHost(host, "login")).gameUserId;
    } catch (reason) {
      if ((reason as HostObject)?.code !== NOBODY) return false;
    }
    let isAuthorised = false;
    try {
      await askHost(host, "authorize", { scope: USER_INFO });
      isAuthorised = true;
      const { userName, userHead, gender } = await askHost(host, "getUserInfo");
      Object.assign(player, { nickName: userName, avatarUrl: userHead, gender });
      return enterWith(player, true);
    } catch {
      const settings = await askHost(host, "getSetting");
      if (!(isAuthorised ? settings.authSetting : settings)?.[USER_INFO]) return false;
    }
  }
  return false;
}

/** Nothing where the host can't tell. */
async function askVivo(): Promise<boolean | undefined> {
  const host = hostObject("qg");
  if (!(host?.getSystemInfoSync().platformVersionCode >= VIVO_WITH_USERS)) return undefined;
  const { data } = await askHost(host!, "getUserInfo");
  if (!data) return undefined;
  const { openId, nickName, smallAvatar: avatarUrl, gender } = data;
  return enterWith({ openId, nickName, avatarUrl, gender });
}

/** Here nobody tells who plays, and the game goes on without knowing. */
export const namelessPlatforms = [
  PLATFORMS_TYPE.PLATFORMS_TYPE_PC,
  PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO,
  PLATFORMS_TYPE.PLATFORMS_TYPE_APP,
  PLATFORMS_TYPE.PLATFORMS_TYPE_GOOGLE,
];

/** Where one is missing here too, the host's own button over the game's takes the tap. */
const waysToAsk: Partial<Record<PLATFORMS_TYPE, () => Promise<boolean | undefined>>> = {
  [PLATFORMS_TYPE.PLATFORMS_TYPE_TT]: askByteDance,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_KWAI]: askKuaishou,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_VIVO]: askVivo,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_HW]: () => enterWith(),
};

/** Has the host ask who plays. Answers whether the player let it tell, or nothing when there is no answer. */
export async function askPlayer(): Promise<boolean | undefined> {
  try {
    return await waysToAsk[vq.adMgr.platformType]?.();
  } catch (reason) {
    vq.log("askPlayer", reason);
    return false;
  }
}
