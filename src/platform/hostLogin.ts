import type { HostObject } from "./hostAds";
import { askHost, hostObject } from "./hostObject";

/** What the account service takes as proof of who plays. */
export interface Credentials {
  code: unknown;
  anonymousCode?: unknown;
  userInfo?: unknown;
}

/** How a host's failure reaches the caller. */
export type Refusal = [err: number, msg: string];

const HUAWEI_WITH_LOGIN = 1070;
/** Kuaishou has nobody to log in, though the account service may know the player from before. */
const NOBODY = -20016;

const byCode = ({ errCode, errMsg }: HostObject): Refusal => [errCode, errMsg];

/** In the order in which they are looked for: some hosts imitate those further down. */
const LOGINS: [
  globals: string[],
  logIn: (host: HostObject, appid: string, cachedId?: number) => Promise<Credentials | null>,
][] = [
  [
    ["hbs"],
    async (host, appid) => {
      const { platformVersionCode } = host.getSystemInfoSync();
      if (!(platformVersionCode >= HUAWEI_WITH_LOGIN)) throw [-1, "not support login"];
      const player = await askHost(host, "gameLoginWithReal", { forceLogin: 1, appid }, (error, code) => [
        code,
        JSON.stringify(error),
      ]);
      const userInfo = { nickName: player.displayName, avatarUrl: player.imageUri };
      return { code: player.playerId, userInfo };
    },
  ],
  [
    ["kwaigame", "KSGameGlobal"],
    async (host, _appid, cachedId) => {
      try {
        return { code: (await askHost(host, "login")).gameUserId };
      } catch (reason) {
        if ((reason as HostObject).code !== NOBODY) throw byCode(reason as HostObject);
        return cachedId ? { code: cachedId } : null;
      }
    },
  ],
  [["qg"], async (host) => ({ code: (await askHost(host, "login", {}, byCode)).data.token })],
  [
    ["wx", "qq", "tt"],
    async (host) => {
      const options = { force: false, timeout: 5000 };
      const { code, anonymousCode } = await askHost(host, "login", options, ({ errMsg }) => [1000, errMsg]);
      return { code, anonymousCode };
    },
  ],
];

/** Logs in at the host that runs the game; nothing when none does. Null stands for a host without a player. */
export function hostLogin(appid: string, cachedId?: number): Promise<Credentials | null> | undefined {
  for (const [globals, logIn] of LOGINS) {
    const host = hostObject(...globals);
    if (host) return logIn(host, appid, cachedId);
  }
  return undefined;
}

/** A host that grants and still refuses would be asked for ever. */
export const ATTEMPTS = 3;

/** The player's name and picture, after asking for leave again when the player has given it in the host's settings. */
export async function authorise(host: HostObject): Promise<[isGranted: boolean, answer?: unknown]> {
  const scope = "scope.userInfo";
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    try {
      await askHost(host, "login", { force: true });
    } catch {
      return [false];
    }
    let granted: unknown;
    try {
      granted = await askHost(host, "authorize", { scope });
      return [true, (await askHost(host, "getUserInfo", { withCredentials: true })).userInfo];
    } catch {
      try {
        const settings = await askHost(host, "openSetting");
        if (!settings.authSetting?.[scope]) return [false, granted && settings];
      } catch {
        return [false, granted];
      }
    }
  }
  return [false];
}
