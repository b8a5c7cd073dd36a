import { engine, type Services } from "@/engine";
import type { MailRecord } from "@/game/rewards/mail/mails";
import { type OrderRecord, OrderStatus } from "@/game/rewards/orders/claimOrder";
import type { Answer } from "@/platform/AccountClient";
import { VorrelSDK } from "@/platform/VorrelSDK";
import { vq } from "@/vq/scripts/vq";

// biome-ignore lint/suspicious/noExplicitAny: each request has its own members
type Body = Record<string, any>;

interface Player {
  userId: number;
  openId: string;
  nickName: string;
  avatarUrl: string;
}

interface Letter {
  title: string;
  content?: string;
  sender?: string;
  createDate?: string;
  rewards?: object[];
  /** The least client that may claim the rewards, as yyyymmdd. */
  version?: number;
}

class Refused extends Error {}

/**
 * An account service that lives in memory. All games that log in at the same one share it, as devices do:
 *
 *     const service = new FakeAccounts();
 *     service.sendMail("Anna", { title: "Hello", rewards: [{ type: 2, id: 0, count: 100 }] });
 *     const game = await startGame({ storage: savedGame(), ...service.player("Anna") });
 *
 * A game that already runs, also one in a page, logs in by `await service.enter("Anna")`.
 */
export class FakeAccounts {
  /** What was asked, in order. */
  readonly requests: { path: string; body: Body }[] = [];
  /** Paths that answer with that error number, until they are removed. */
  readonly failing = new Map<string, number>();
  /** Paths whose answer is that, whatever was asked. */
  readonly answers = new Map<string, unknown>();
  /** Paths whose requests take so many milliseconds to arrive. */
  readonly delays = new Map<string, number>();
  /** Remote parameters by their whole key, as "notice_1112". */
  readonly parameters: Record<string, unknown> = {};
  /** Cloud saves by user id and key, as "1001 userInfo". */
  readonly saves = new Map<string, { data: string; timestamp: number }>();
  readonly players: Player[] = [];
  readonly mails = new Map<number, MailRecord[]>();
  readonly orders = new Map<number, OrderRecord[]>();
  /** By how many milliseconds the clock of the running device is ahead of the service's. */
  deviceAhead = 0;
  /** The entries of each board by its type; the service sorts them. */
  readonly boards = new Map<number, Body[]>();
  readonly shares = new Map<string, { name: string; userId: number; users: Player[] }>();
  readonly subscriptions = new Set<string>();
  private lastId = 1000;

  /** What `startGame` needs to begin with this player logged in. */
  player(nickName: string): { http: Services["http"]; account: VorrelSDK } {
    return { http: this.http, account: new FakeClient(this, nickName) };
  }

  /** Logs a player in at the game that runs. */
  enter(nickName: string): Promise<void> {
    engine.services.http = this.http;
    const client = vq.vorrelSDK;
    if (client instanceof FakeClient && client.service === this) client.nickName = nickName;
    else vq.vorrelSDK = new FakeClient(this, nickName);
    return new Promise((done) => vq.vorrelSDK.init(vq.adMgr.curAppID, () => done()));
  }

  /** The account of that name, made at first use. */
  account(nickName: string): Player {
    let player = this.players.find((one) => one.nickName === nickName);
    if (!player) {
      const userId = ++this.lastId;
      player = { userId, openId: `open${userId}`, nickName, avatarUrl: "" };
      this.players.push(player);
    }
    return player;
  }

  sendMail(nickName: string, { title, content = "", sender = "Kelvask", ...letter }: Letter): MailRecord {
    const { createDate = "2026-03-01 10:20:30", rewards = [], version } = letter;
    const mail: MailRecord = {
      id: ++this.lastId,
      title,
      content,
      senderName: btoa(String.fromCharCode(...new TextEncoder().encode(sender))),
      createDate,
      status: 0,
      attachment: JSON.stringify({ version, rewards }),
      attachmentStatus: 0,
    };
    listOf(this.mails, this.account(nickName).userId).push(mail);
    return mail;
  }

  /** Puts a player on a board, with the score and the data that the game would send. */
  rank(nickName: string, rankType: number, rankIndex: number, data: object | string): void {
    const { userId: userID, openId: openid, avatarUrl } = this.account(nickName);
    const others = listOf(this.boards, rankType).filter((entry) => entry.userID !== userID);
    const entry = {
      id: userID,
      userID,
      openid,
      nickName,
      avatarUrl,
      rankIndex,
      data,
      timestame: engine.now(),
    };
    this.boards.set(
      rankType,
      [...others, entry].sort((a, b) => b.rankIndex - a.rankIndex),
    );
  }

  /** A friend follows an invitation. */
  accept(shareId: string, nickName: string): void {
    this.shares.get(shareId)?.users.push(this.account(nickName));
  }

  /** The service as the engine's network. */
  readonly http: Services["http"] = async ({ url, body: text = "{}" }) => {
    const path = url.split("/api/v1/")[1];
    if (!path) throw new Error(`Nothing answers at ${url}`);
    const body = JSON.parse(text) as Body;
    const delay = this.delays.get(path);
    if (delay) await new Promise<void>((arrive) => engine.clock.after(delay, arrive));
    this.requests.push({ path, body });
    return { status: 200, text: JSON.stringify(this.answer(path, body)) };
  };

  private get now(): number {
    return engine.now() - this.deviceAhead;
  }

  private answer(path: string, body: Body): { err: number; msg: string; data: unknown } {
    const err = this.failing.get(path);
    if (err) return { err, msg: `${path} fails`, data: {} };
    if (this.answers.has(path)) return { err: 0, msg: "", data: this.answers.get(path) };
    try {
      return { err: 0, msg: "", data: this.operations[path]?.(body) ?? {} };
    } catch (error) {
      if (!(error instanceof Refused)) throw error;
      return { err: 1, msg: error.message, data: {} };
    }
  }

  private readonly operations: Record<string, (body: Body) => unknown> = {
    loginWithUserInfo: ({ code }) => {
      const newuser = !this.players.some((player) => player.nickName === code);
      return { ...this.account(code), timestamp: this.now, newuser };
    },
    timestamp: () => ({ timestamp: this.now }),

    getUserData: ({ userId, key }) => this.saves.get(`${userId} ${key}`) ?? { data: "{}", timestamp: 0 },
    setUserData: ({ userId, key, data }) => {
      this.saves.set(`${userId} ${key}`, { data: JSON.stringify(data), timestamp: this.now });
    },

    getMailList: ({ userId }) => listOf(this.mails, userId),
    readMail: (body) => {
      for (const mail of this.mailsOf(body)) mail.status = 1;
    },
    getMailRewards: (body) => {
      const unclaimed = this.mailsOf(body).filter((mail) => !mail.attachmentStatus);
      for (const mail of unclaimed) Object.assign(mail, { status: 1, attachmentStatus: 1 });
      return unclaimed.map((mail) => mail.attachment);
    },
    delMail: (body) => {
      const gone = this.mailsOf(body);
      const kept = listOf(this.mails, body.userId).filter((mail) => !gone.includes(mail));
      this.mails.set(body.userId, kept);
    },

    setRankData: ({ userId, rankType, rankIndex, data }) => {
      this.rank(this.byId(userId).nickName, rankType, rankIndex, data);
    },
    getRankData: ({ userId, rankType, rankCount }) => {
      const places = listOf(this.boards, rankType).map((entry, index) => ({ ...entry, level: index + 1 }));
      const myRankData = places.find((entry) => (entry as Body).userID === userId);
      return { rankList: places.slice(0, rankCount), myRankData };
    },

    createOrder: ({ userId, itemName, price }) => {
      const order = { orderId: String(++this.lastId), itemName, price, status: OrderStatus.PAID };
      listOf(this.orders, userId).push(order);
      return { orderId: order.orderId };
    },
    getOrderList: ({ userId }) => listOf(this.orders, userId),
    getOrderStatus: (body) => ({ status: this.orderOf(body).status }),
    getOrderReward: (body) => {
      const order = this.orderOf(body);
      if (order.status !== OrderStatus.PAID) throw new Refused("This order can't be claimed");
      order.status = OrderStatus.CLAIMED;
    },
    getMidashiBalance: () => ({ balance: 0 }),

    share: ({ userId, name }) => {
      const shareId = String(++this.lastId);
      this.shares.set(shareId, { name, userId, users: [] });
      return { shareId, name };
    },
    shareGetList: ({ userId }) =>
      [...this.shares]
        .filter(([, share]) => share.userId === userId)
        .map(([shareId, share]) => ({ shareId, ...share })),
    getShareInfo: ({ shareId }) => {
      const share = this.shares.get(shareId);
      if (!share) throw new Refused("No such invitation");
      return { shareId, ...share };
    },
    shareBind: ({ shareId, userId }) => {
      this.accept(shareId, this.byId(userId).nickName);
      return { shareId };
    },

    subscribe: ({ userId, subscribeId }) => {
      this.subscriptions.add(`${userId} ${subscribeId}`);
    },
    checkSubscribe: ({ userId, subscribeId }) => ({
      isSubscribe: this.subscriptions.has(`${userId} ${subscribeId}`),
    }),
  };

  private byId(userId: number): Player {
    const player = this.players.find((one) => one.userId === userId);
    if (!player) throw new Refused("No such player");
    return player;
  }

  private mailsOf({ userId, mailId }: Body): MailRecord[] {
    return listOf(this.mails, userId).filter((mail) => mailId.includes(mail.id));
  }

  private orderOf({ userId, orderId }: Body): OrderRecord {
    const order = listOf(this.orders, userId).find((one) => one.orderId === String(orderId));
    if (!order) throw new Refused("No such order");
    return order;
  }
}

/** Logs in by name, and hears remote parameters. */
class FakeClient extends VorrelSDK {
  constructor(
    readonly service: FakeAccounts,
    public nickName: string,
  ) {
    super();
  }

  override login(done?: unknown): void {
    this.enter({ code: this.nickName }, typeof done === "function" ? (done as Answer) : undefined);
  }

  override getOnlineParam(_appId: string, key: string, done?: Answer): boolean {
    const value = JSON.stringify(this.service.parameters[key]);
    engine.clock.later(() => done?.(0, "", value && { value }));
    return true;
  }
}

function listOf<T>(lists: Map<number, T[]>, key: number): T[] {
  const list = lists.get(key) ?? [];
  lists.set(key, list);
  return list;
}
