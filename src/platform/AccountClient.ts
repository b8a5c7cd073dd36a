import { engine } from "@/engine";
import { Request, type RequestError } from "@/vq/scripts/Request";
import { vq } from "@/vq/scripts/vq";
import { settings } from "./settings";

export type Answer = (err: number, msg: string, data: unknown) => void;
type Reply = Parameters<Answer>;

const OTHER_PLAYER: Reply = [-1, "another player has logged in", {}];
const REFUSAL = "VorrelSDK -> 请先初始化SDK！";
const TIMEOUT = 30000;
const RETRIES = 3;
const PAUSE = 1000;
const FORBIDDEN = 403;

/** What the account service knows of the player. */
export class UserInfo {
  avatarUrl = "";
  city = "Guangzhou";
  country = "";
  gender = 2;
  language = "";
  nickName = "";
  province = "";
  openId = "";
  userId = 0;

  /** Takes over a log-in's answer; what it lacks becomes empty. */
  setData(data: Partial<UserInfo>): void {
    const numbers = { gender: Number(data.gender) || 0, userId: Number(data.userId) || 0 };
    for (const field of Object.keys(this) as (keyof UserInfo)[])
      Object.assign(this, { [field]: data[field] ?? "" });
    Object.assign(this, numbers);
  }
}

/** Who plays, and how the account service is asked. */
export class AccountClient {
  AppID = "";
  OpenID = "";
  /** The last code that the host gave for the player; orders carry it. */
  loginCode: string | undefined;
  readonly userInfo = new UserInfo();
  /** The service's clock less the device's, at the last log-in. */
  clockDifference = 0;
  /** Had the request that is being answered to be sent again? The service may have acted on it before. */
  isRepeated = false;
  private _userid = 0;

  /** The player's id as the record shows it. */
  get UserID(): number {
    return this.userInfo.userId;
  }

  /** The id that requests carry. */
  set UserID(id: number) {
    this._userid = id;
  }

  get requestId(): number {
    return this._userid;
  }

  get isLogin(): boolean {
    return this._userid !== 0;
  }

  get isAuthorized(): boolean {
    return Boolean(this.userInfo.avatarUrl || this.userInfo.nickName);
  }

  get apiUrl(): string {
    return vq.adMgr.isGOOGLE ? settings.apiUrlGooglePlay : settings.apiUrl;
  }

  /** Lets only a player with an account pass. */
  isInitialize(done?: Answer): boolean {
    if (this.isLogin) return true;
    done?.(-1, REFUSAL, {});
    vq.error("VorrelSDK -> 请先初始化SDK。");
    return false;
  }

  /** Sends a request, and again when it fails; whatever the caller does with the answer never repeats it. */
  Post(path: string, body: object, done?: Answer, retries = RETRIES): boolean {
    const player = this.requestId;
    exchange(this.apiUrl + path, body, retries).then(({ reply, isRepeated }) => {
      // What one player gets must not reach another's save.
      const isTheirs = player !== 0 && player !== this.requestId;
      this.isRepeated = isRepeated || isTheirs;
      done?.(...(isTheirs ? OTHER_PLAYER : reply));
    });
    return true;
  }
}

async function exchange(
  url: string,
  body: object,
  retries: number,
): Promise<{ reply: Reply; isRepeated: boolean }> {
  const request = new Request();
  request.setHeader("Content-Type", "application/json");
  let attempt = request.post(url, body, TIMEOUT);
  for (let left = retries; ; left--) {
    try {
      return { reply: read(await attempt), isRepeated: left < retries };
    } catch (error) {
      const { err, msg, data } = error as RequestError;
      if (err === FORBIDDEN) return { reply: [err, msg, data], isRepeated: left < retries };
      if (left <= 0) return { reply: [-1, "request timeout", {}], isRepeated: true };
    }
    await new Promise<void>((go) => engine.clock.after(PAUSE, go));
    attempt = request.retry();
  }
}

/** The service sends some data as text within the text. */
function read(text: string): Reply {
  const { err, msg, data } = JSON.parse(text);
  return [err, msg, typeof data === "object" ? data : JSON.parse(String(data))];
}
