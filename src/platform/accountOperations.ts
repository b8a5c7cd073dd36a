/*
 * Builds client methods from a table of requests. Each entry has a function that shapes the
 * caller's arguments, says whether the game and player ids go along, and may rename the request or
 * free it from needing an account. withOperations() turns every entry into a method of a subclass,
 * which checks the client's state, merges the body and posts it. AccountOperations derives the
 * types of these methods from the same table, so a new entry needs no further declaration.
 */
import type { AccountClient } from "./AccountClient";

interface Operation<A extends unknown[]> {
  /** The request's own members, from the caller's arguments. */
  members(this: AccountClient, ...args: A): object;
  /** What it carries besides: the game, or the game and the player. */
  carries: "nothing" | "game" | "player";
  /** It needs no account. */
  isOpen?: true;
  /** The service's name for it, where that differs. */
  path?: string;
}

type Members<A extends unknown[]> = Operation<A>["members"];
const none = () => ({});

/**
 * `path` stays undefined when it isn't given, which lets withOperations() fall back on the entry's
 * name.
 */
const ofPlayer = <A extends unknown[]>(members: Members<A>, path?: string): Operation<A> => ({
  members,
  carries: "player",
  path,
});
const ofGame = <A extends unknown[]>(members: Members<A>): Operation<A> => ({ members, carries: "game" });
const open = (carries: "nothing" | "game"): Operation<[]> => ({ members: none, carries, isOpen: true });

/** Requests that only pass their arguments on. The answer's listener follows the arguments. */
export const accountOperations = {
  // Invitations
  share: ofPlayer(
    (name: string, limit: number, limitShareCount: number, timestamp: number, data: object | null) => ({
      name,
      limit,
      limitShareCount,
      timestamp,
      data: data ?? {},
    }),
  ),
  getShareInfo: ofGame((shareId: string) => ({ shareId })),
  shareUnbind: ofGame((shareId: string, userId: number) => ({ shareId, userId })),
  setShareData: ofGame((shareId: string, data: object) => ({ shareId, data })),
  setShareBindUserData: ofGame((shareId: string, userId: number, status: number, data: object) => ({
    shareId,
    userId,
    status,
    data,
  })),
  shareRemove: ofPlayer((share: number | string) =>
    typeof share === "number" ? { shareId: share } : { shareName: share },
  ),
  getShareList: ofPlayer(none, "shareGetList"),

  // Rankings and contests
  setRankData: ofPlayer((rankType: number, rankIndex: number, data: object) => ({
    rankType,
    rankIndex,
    data,
  })),
  getRankData: ofPlayer((rankType: number, rankCount: number) => ({ rankType, rankCount })),
  getPvpInfo: ofPlayer((activityId: number) => ({ activityId })),
  createPvpRoom: ofPlayer((activityId: number, roomId: number) => ({ activityId, roomId })),
  dismissPvpRoom: ofPlayer((activityId: number, rankList: unknown[]) => ({ activityId, rankList })),
  getMatchRanking: ofPlayer(none),
  getMatchHistory: ofGame((matchId: number) => ({ matchId })),
  matchSettlement: ofPlayer((settlementStatus: number) => ({ settlementStatus })),
  matchRinkDigg: ofPlayer((diggUserId: number) => ({ diggUserId })),
  getMatchInfo: ofPlayer(none),

  // Mail
  getMailList: ofPlayer(none),
  readMail: ofPlayer((mailId: (number | string)[]) => ({ mailId })),
  getMailRewards: ofPlayer((mailId: (number | string)[]) => ({ mailId })),
  delMail: ofPlayer((mailId: (number | string)[]) => ({ mailId })),

  // Orders
  createPayOrder: ofPlayer(function (price: number, itemId: string, itemCount: number, itemName: string) {
    // A plain function, since an arrow would not get the client as `this`. Both values are read at
    // the time of the call.
    return { openid: this.OpenID, price, itemId, itemCount, itemName, code: this.loginCode };
  }, "createOrder"),
  getOrderStatus: ofPlayer(function (orderId: string | number) {
    return { orderId, code: this.loginCode };
  }),
  getOrderReward: ofPlayer((orderId: string | number) => ({ orderId })),
  getMidashiBalance: ofPlayer(function () {
    return { openid: this.OpenID };
  }),
  getOrderList: ofPlayer(none),

  // Subscriptions and videos
  subscribe: ofPlayer(function (subscribeId: string) {
    return { openId: this.OpenID, subscribeId };
  }),
  checkSubscribe: ofPlayer((subscribeId: string) => ({ subscribeId })),
  checkVideoReward: ofPlayer(none),
  applyVideoReward: ofPlayer(none),
  getVideoRank: open("game"),
  getAwardWinningUsers: open("game"),

  // For everybody
  getOnlineParamAll: open("game"),
  getTimestamp: { ...open("nothing"), path: "timestamp" },
  getRegionInfo: open("nothing"),
};

type Operations = typeof accountOperations;
type Answer = Parameters<AccountClient["Post"]>[2];

export type AccountOperations = {
  /**
   * Infers an entry's arguments and adds the optional listener: getShareInfo becomes (shareId,
   * done?).
   */
  [N in keyof Operations]: Operations[N] extends Operation<infer A>
    ? (...args: [...A, done?: Answer]) => boolean
    : never;
};

/** Gives a client all operations of the table. */
export function withOperations(Client: typeof AccountClient): new () => AccountClient & AccountOperations {
  // A subclass of its own, so that the prototype of Client itself gains nothing.
  const Full = class extends Client {};
  for (const [name, operation] of Object.entries(accountOperations) as [string, Operation<unknown[]>][]) {
    const { members, carries, isOpen, path = name } = operation;
    const send = function (this: AccountClient, ...args: unknown[]): boolean {
      // The count of declared parameters is the listener's place: shareUnbind declares two, so its
      // listener is args[2]. A default value or a rest parameter would lower that count, so
      // `members` must do without them, and callers must fill every argument before the listener.
      const done = args[members.length] as Answer;
      if (!isOpen && !this.isInitialize(done)) return false;
      // Spreading false adds nothing, so an id that isn't carried is left out entirely. The
      // entry's own members come last and would win over an id of the same name.
      const body = {
        ...(carries !== "nothing" && { appid: this.AppID }),
        ...(carries === "player" && { userId: this.requestId }),
        ...members.apply(this, args),
      };
      return this.Post(path, body, done);
    };
    // Not enumerable, like a method written in a class body. Without `writable`, assigning to the
    // name on an instance would throw.
    Object.defineProperty(Full.prototype, name, { value: send, writable: true });
  }
  // The cast is needed because the type checker can't see methods that are added in a loop.
  return Full as ReturnType<typeof withOperations>;
}
