import { perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";

export type Answer = (err: number, msg: string, data: unknown) => void;

const REFUSAL = "VorrelSDK -> 请先初始化SDK！";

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
}

/**
 * The game's account service. Nobody can log in, so every request that needs an account is refused at once,
 * and nothing is ever sent.
 */
export class VorrelSDK {
  static getInstance = perGame(() => new VorrelSDK());

  AppID = "";
  OpenID = "";
  readonly userInfo = new UserInfo();
  readonly isLogin: boolean = false;

  get UserID(): number {
    return this.userInfo.userId;
  }

  get isAuthorized(): boolean {
    return Boolean(this.userInfo.avatarUrl || this.userInfo.nickName);
  }

  /** Answers only once the player is logged in, which doesn't happen. */
  init(appId: string, done?: Answer): boolean {
    if (!appId) {
      done?.(-1, "sdk init fail, appid is null.", {});
      vq.error("VorrelSDK->init appid error.");
      return false;
    }
    this.AppID = appId;
    this.login();
    return true;
  }

  login(..._args: unknown[]): void {}

  loginWithUserInfo(_info: unknown, _done?: Answer): boolean {
    return true;
  }

  /** Remote parameters never arrive; the built-in ones rule. */
  getOnlineParam(_appId: string, _key: string, _done?: Answer): boolean {
    return true;
  }

  private refuse(done?: Answer): boolean {
    done?.(-1, REFUSAL, {});
    return false;
  }

  isInitialize(done?: Answer): boolean {
    return this.refuse(done);
  }

  getTimestamp(done?: Answer): boolean {
    return this.refuse(done);
  }

  getUserData(done: Answer, _key: string, _userId?: number): boolean {
    return this.refuse(done);
  }

  setUserData(_key: string, _data: object): boolean {
    return this.refuse();
  }

  resetData(done?: Answer): boolean {
    return this.refuse(done);
  }

  share(
    _name: string,
    _limit: number,
    _limitShareCount: number,
    _seconds: number,
    _data: object,
    done?: Answer,
  ): boolean {
    return this.refuse(done);
  }

  getShareInfo(_shareId: string, done?: Answer): boolean {
    return this.refuse(done);
  }

  shareBind(_shareId: string, _seconds: number, _data: unknown, done?: Answer, _userId?: number): boolean {
    return this.refuse(done);
  }

  setRankData(_type: number, _score: number, _data: object, done?: Answer): boolean {
    return this.refuse(done);
  }

  getRankData(_type: number, _count: number, done?: Answer): boolean {
    return this.refuse(done);
  }

  createVideo(_video: { videoId: string }, done?: Answer): boolean {
    return this.refuse(done);
  }

  getMailList(done?: Answer): boolean {
    return this.refuse(done);
  }

  readMail(_ids: number[], done?: Answer): boolean {
    return this.refuse(done);
  }

  getMailRewards(_ids: number[], done?: Answer): boolean {
    return this.refuse(done);
  }

  delMail(_ids: number[], done?: Answer): boolean {
    return this.refuse(done);
  }

  createPayOrder(_price: number, _itemId: string, _count: number, _name: string, done?: Answer): boolean {
    return this.refuse(done);
  }

  getOrderStatus(_orderId: string, done?: Answer): boolean {
    return this.refuse(done);
  }

  getOrderReward(_orderId: string, done?: Answer): boolean {
    return this.refuse(done);
  }

  getMidashiBalance(done?: Answer): boolean {
    return this.refuse(done);
  }

  getOrderList(done?: Answer): boolean {
    return this.refuse(done);
  }
}
