import capsuleToys from "@assets/records/CapsuleToysConf.json";
import dragonBoat from "@assets/records/DragonBoatConf.json";
import rotary from "@assets/records/RotaryConf.json";

/** Each of these records lives as long as the game; a server copy replaces its top-level members. */

export class ActivitySwitchConf {
  gameVersion = 1034;
  openDragonBoat = 0;
  openPaintedEggshell = 0;
  openCapsuleToys = 0;
  isTest = false;
  openLimitSignIn = 0;
}

export interface LotteryReward {
  type: number;
  id: number;
  /** At least one, and by default no more than the least. */
  min?: number;
  max?: number;
  /** How often it can be won during the event. */
  num: number;
  weight: number;
}

export interface LotterySumReward {
  id: number;
  /** The draws needed. */
  num: number;
  group: { type: number; id: number; count: number };
}

export interface LotteryTask {
  id: number;
  type: number;
  /** Tokens. */
  reward: number;
  /** What must be reached, for some tasks by chapter; one by default. */
  func?: number[];
}

/** The two token lotteries are built alike. */
export abstract class LotteryConf {
  isOpenActivity = 1;
  drawCount = 5;
  /** Start and end as "2021/06/11,00:00:00"; without it the lottery has a window of its own. */
  activityTime?: string[];
  rewards: LotteryReward[];
  sumrewards: LotterySumReward[];
  tasks: LotteryTask[];

  constructor(conf: Pick<LotteryConf, "rewards" | "sumrewards" | "tasks">) {
    const own = structuredClone(conf);
    this.rewards = own.rewards;
    this.sumrewards = own.sumrewards;
    this.tasks = own.tasks;
  }
}

export class DragonBoatConf extends LotteryConf {
  constructor() {
    super(dragonBoat);
  }
}

export class CapsuleToysConf extends LotteryConf {
  constructor() {
    super(capsuleToys);
  }
}

export interface RotarySector {
  id: number;
  /** One for each day's column. */
  rewardId: number[];
  rewardCount: number[];
  rewardWeight: number;
}

export class RotaryConf {
  rewards: RotarySector[] = structuredClone(rotary.rewards);
}

export interface OnlineRewardStep {
  id: number;
  type: number;
  count: number;
  /** Granted after a rewarded video. */
  adCount: number;
  /** Minutes online. */
  min: number;
}

export class OnlineRewardConf {
  rewards: OnlineRewardStep[] = [
    { id: 2, type: 2, count: 50, adCount: 100, min: 2 },
    { id: 2, type: 2, count: 100, adCount: 200, min: 4 },
    { id: 1, type: 1, count: 8, adCount: 16, min: 6 },
    { id: 2, type: 2, count: 200, adCount: 400, min: 8 },
    { id: 10001, type: 12, count: 2, adCount: 4, min: 10 },
  ];
}

/** One reward of a painted egg. */
export interface PaintedEggReward {
  /** Of its own among those of its track. */
  id: number;
  propId: number;
  count: number;
  /** The track, 1 or 2. */
  type: number;
  /** 0 free, 1 for a rewarded video. */
  way: number;
}

export interface PaintedEggPosConf {
  /** The screen on which the egg lies. */
  pos: string;
  /** Taps that break it, one by default; a negative number keeps it shut. */
  clickCount?: number;
  firstReward: PaintedEggReward[];
  secReward: PaintedEggReward[];
}

/** Filled by the server only, like the three below. */
export class PaintedEggshellConf {
  rewardConf?: PaintedEggPosConf[];
}

export interface RedeemCodeEntry {
  id: number | string;
  /** The digits that players type. */
  str: string;
  reward: unknown;
  /** 1: used for good, else counted by the day; nothing: without a limit. */
  triggerType?: number;
  /** How often it may be used; -1 or nothing: for ever. */
  tirggerTimes?: number;
  isOverDue?: boolean | number | string;
  /** A rewarded video comes first. */
  lookVideo?: boolean | number;
}

export class RedeemCodeConf {
  reward?: RedeemCodeEntry[];
}

/** A picture of an announcement; the places are those in the page's picture area. */
export interface NoticeIcon {
  icon: string;
  posX: number;
  posY: number;
  desc: string;
}

/** The large picture of an announcement, and the button on it. */
export interface NoticePicture {
  icon: string;
  /** The key of the screen to which the button leads; without it there is no button. */
  sceneName?: string;
  /** The button's own picture. */
  btnPath?: string;
  btndesc?: string;
}

export interface NoticePage {
  title?: string;
  content?: string;
  iconList?: NoticeIcon[];
  bigIcon?: NoticePicture;
}

/** The announcements: one page for each tab, 1 to 4. */
export interface NoticeConf extends Partial<Record<number, NoticePage>> {
  isDirectShow?: boolean;
  version?: string;
}

export interface LimitSignInDay {
  /** From 1. */
  day: number;
  /** Rewarded videos to watch that day; none by default. */
  adCount?: number;
  reward: { type: number; id: number; count: number; lv?: number }[];
}

export class LimitSignInConf {
  isOpenActivity?: number;
  activityTime?: string[];
  signIn?: LimitSignInDay[];
}

export interface PharaohTaskConf {
  id: number;
  /** A `PharaohTask`. */
  type: number | string;
  /** The progress to be reached: a number of games, or the number of a stage. */
  name: number | string;
  des: string;
  rewards: { type: number; id: number; num: number }[];
}

export class PharaohConf {
  isOpenActivity?: number;
  activityTime?: string[];
  tasks?: PharaohTaskConf[];
}

const eggReward: PaintedEggReward = { id: 0, propId: 0, count: 0, type: 0, way: 0 };
const window = { isOpenActivity: 0, activityTime: [""] };

/** One entry of each list that only the server fills, to compare its answers with. */
export const shapes = {
  paintedEgg: {
    rewardConf: [{ pos: "", clickCount: 0, firstReward: [eggReward], secReward: [eggReward] }],
  } satisfies PaintedEggshellConf,
  limitSignIn: {
    ...window,
    signIn: [{ day: 0, adCount: 0, reward: [{ type: 0, id: 0, count: 0, lv: 0 }] }],
  } satisfies LimitSignInConf,
  pharaoh: {
    ...window,
    tasks: [{ id: 0, type: 0, name: 0, des: "", rewards: [{ type: 0, id: 0, num: 0 }] }],
  } satisfies PharaohConf,
};

/** Accounts with developer rights, by their open id. */
export class GMUserID {
  userAdmin: string[] = [];
  freeAd: string[] = [];
}

export interface NativeAdItem {
  adId: string;
  title: string;
  desc: string;
  icon: string;
  isShow: boolean;
  isClick: boolean;
}

export class NativeAdData {
  /** By slot; null while one reloads. */
  adData: (NativeAdItem | null)[] = [];
}
