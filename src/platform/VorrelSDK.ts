import { engine, perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { AccountClient, type Answer, type UserInfo } from "./AccountClient";
import { withOperations } from "./accountOperations";
import { CloudQueue } from "./CloudQueue";
import type { HostObject } from "./hostAds";
import { authorise, type Credentials, hostLogin, type Refusal } from "./hostLogin";
import { askHost, hostObject, miniGame } from "./hostObject";

export type { Answer, UserInfo } from "./AccountClient";

const ID_KEY = "vorrelsdkUserId";
const TRIGGER_SPACING = 3000;

/**
 * The game's account service. Hosts log their players in through the authorising button. Nobody else has an
 * account, so what needs one is refused at once, and nothing is sent.
 */
export class VorrelSDK extends withOperations(AccountClient) {
  static getInstance = perGame(() => new VorrelSDK());

  private readonly triggers = new Map<string, { count: number; sentAt: number }>();
  private readonly queue = new CloudQueue((upload, done) => {
    const answer: Answer = (err, msg) => {
      if (err !== 0) vq.error("上传用户数据失败:", msg, err);
      done(err === 0);
    };
    // The queue itself tries again, by then perhaps with a newer record.
    this.Post("setUserData", { appid: this.AppID, ...upload }, answer, 0);
  });

  private get player(): { appid: string; userId: number } {
    return { appid: this.AppID, userId: this.requestId };
  }

  // ---- log-in

  /** Answers once the player is logged in. */
  init(appId: string, done?: Answer): boolean {
    if (!appId) {
      done?.(-1, "sdk init fail, appid is null.", {});
      vq.error("VorrelSDK->init appid error.");
      return false;
    }
    vq.log("vorrel init success");
    this.AppID = appId;
    this.login(done);
    return true;
  }

  /** The game never logs a player in by itself. */
  login(..._args: unknown[]): void {}

  /** Logs in through the host, with what the player lets it tell. */
  loginWithUserInfo(userInfo: unknown, done?: Answer): boolean {
    const userId = this.getCacheUserId();
    const credentials = hostLogin(this.AppID, userId);
    if (credentials) this.enterAs(credentials, userInfo, done);
    else if (!vq.adMgr.isNativeApp) this.askToEnter("loginD", {}, () => {}, done);
    return true;
  }

  private async enterAs(proof: Promise<Credentials | null>, userInfo: unknown, done?: Answer): Promise<void> {
    let credentials: Credentials | null;
    try {
      credentials = await proof;
    } catch (reason) {
      const [err, msg] = Array.isArray(reason) ? (reason as Refusal) : [-1, String(reason)];
      done?.(err, msg, {});
      return;
    }
    if (!credentials) return;
    // Only this kind of host gives an anonymous code, and only its codes are good for orders.
    if ("anonymousCode" in credentials) this.loginCode = String(credentials.code);
    this.enter({ userInfo, ...credentials }, done);
  }

  /** Shows the account service who plays, and takes over what it knows. */
  protected enter(credentials: Credentials, done?: Answer): void {
    const enter = (user: UserInfo) => {
      const timestamp = Number((user as { timestamp?: number }).timestamp);
      if (timestamp) this.clockDifference = timestamp - engine.now();
      this.OpenID = user.openId ?? "";
      this.setLoginUserInfo(user);
      vq.event.trigger(vq.event.events.VORREL_LOGIN);
    };
    this.askToEnter("loginWithUserInfo", credentials, enter, done);
  }

  private askToEnter(path: string, proof: object, enter: (user: UserInfo) => void, done?: Answer): void {
    const body = { appid: this.AppID, ...proof, userId: this.getCacheUserId(), version: vq.sys.VERSIONS };
    this.Post(path, body, (err, msg, data) => {
      const user = data as UserInfo | null;
      const id = Number(user?.userId) || 0;
      if (err !== 0) done?.(err, msg, data);
      else if (!user || !id) done?.(-1, "The answer names no player", {});
      else {
        this.UserID = id;
        enter(user);
        this.setCacheUserId(id);
        done?.(err, msg, data);
      }
    });
  }

  setLoginUserInfo(data: Partial<UserInfo>): true {
    this.userInfo.setData(data);
    return true;
  }

  /** The id of the last log-in on this device, by which the service finds the account again. */
  getCacheUserId(): number | undefined {
    return Number.parseInt(engine.storage.getItem(ID_KEY) ?? "", 10) || undefined;
  }

  setCacheUserId(id: number): void {
    try {
      engine.storage.setItem(ID_KEY, String(id));
    } catch (error) {
      vq.log(ID_KEY, error);
    }
  }

  ttLogin(done: (isGranted: boolean, answer?: unknown) => void): void {
    const host = hostObject("wx");
    if (host?.login && host.getUserInfo && host.authorize) authorise(host).then((answer) => done(...answer));
    else vq.log("VorrelSDK -> ttLogin", "no host");
  }

  // ---- the player's data

  getUserInfo(done?: Answer, userId = this.requestId): boolean {
    if (this.isLogin) return this.Post("getUserInfo", { appid: this.AppID, userId }, done);
    vq.error("VorrelSDK -> getUserInfo 请先初始化SDK。");
    return false;
  }

  setUserInfo(info: object, done?: Answer): boolean {
    return this.isInitialize(done) && this.Post("setUserInfo", Object.assign(info, this.player), done);
  }

  getUserData(done: Answer, key: string, userId = this.requestId): boolean {
    return this.isInitialize(done) && this.Post("getUserData", { appid: this.AppID, key, userId }, done);
  }

  getUserDataAll(done: Answer, userId = this.requestId): boolean {
    return this.isInitialize(done) && this.Post("getUserDataAll", { appid: this.AppID, userId }, done);
  }

  /** Queues a save record for the cloud, under the name of who plays now. */
  setUserData(key: string, data: object | undefined): boolean {
    if (!this.isInitialize() || !data) return false;
    this.queue.add({ userId: this.requestId, key, data });
    return true;
  }

  /** Sends the queued records at once. */
  sendQueue(): void {
    this.queue.flush();
  }

  /** Deletes the account, if the host vouches for the player once more. */
  resetData(done?: Answer): boolean {
    if (!this.isInitialize(done)) return false;
    const reset = (code: unknown) => this.Post("resetData", { appid: this.AppID, code }, done);
    const game = miniGame();
    const quickGame = hostObject("qg");
    if (game) {
      askHost(game, "login").then(
        ({ code }) => {
          this.loginCode = code;
          reset(code);
        },
        (reason) => vq.log("VorrelSDK -> resetData", reason),
      );
    } else if (quickGame) {
      askHost(quickGame, "login").then(
        ({ data }) => reset(data.token),
        ({ data }: HostObject) => done?.(data?.errCode, data?.errMsg, {}),
      );
    } else {
      vq.error("VorrelSDK -> resetData 请在微信或者开发工具运行。");
      return false;
    }
    return true;
  }

  // ---- others that do more than pass on

  shareBind(
    shareId: string,
    timestamp: number,
    data: unknown,
    done?: Answer,
    userId = this.requestId,
  ): boolean {
    const body = { appid: this.AppID, shareId, data, userId, timestamp };
    return this.isInitialize(done) && this.Post("shareBind", body, done);
  }

  createVideo(video: { videoId: string }, done?: Answer): boolean {
    return this.isInitialize(done) && this.Post("createVideo", Object.assign(video, this.player), done);
  }

  /** Counts an event. The service hears of it at most every three seconds, with the count since then. */
  triggerEvent(eventName: string, done?: Answer): boolean {
    if (!this.isInitialize(done)) return false;
    const trigger = this.triggers.get(eventName) ?? { count: 0, sentAt: Number.NEGATIVE_INFINITY };
    this.triggers.set(eventName, trigger);
    trigger.count++;
    const { elapsed } = engine.clock;
    if (elapsed - trigger.sentAt >= TRIGGER_SPACING) {
      this.Post("trigger", { ...this.player, eventName, triggerCount: trigger.count }, done);
      Object.assign(trigger, { count: 0, sentAt: elapsed });
    }
    return true;
  }

  /** Remote parameters never arrive; the built-in ones rule. */
  getOnlineParam(_appId: string, _key: string, _done?: Answer): boolean {
    return true;
  }
}
