import type { PROPTYPE } from "../gameData";

/** Item id, item type and count; a pet's entry ends with its level. */
export type BagEntry = [propId: number, type: PROPTYPE, count: number, petLevel?: number];

/** Which tutorials are done. */
export interface Guides {
  guidePlay?: boolean;
  guideStartGame?: boolean;
  guideAssemble?: boolean;
  guideLand?: boolean;
  guideOpenSkinBox?: boolean;
  guideOpenSkin?: boolean;
  guideUseSkin?: boolean;
  [tutorial: string]: boolean | undefined;
}

/** What a decided stage has not brought yet. */
export interface UnpaidStage {
  id: number;
  isWon: boolean;
  gold: number;
  shells: number;
  /** Chests that may still be opened for nothing. */
  chests: number;
  /** How often each group of the chests' contents was drawn. */
  drawn: number[];
  isLifeTaken?: boolean;
}

/** The main save record, in stored order. */
export class UserData {
  /** Upload bookkeeping of all four records. */
  dataUploadDate = {
    /** Whose save this is; 0 before the first log-in on this device. */
    userId: 0,
    uploaded: false,
    timecutDifference: 0,
    userInfoDate: 0,
    userWelfareDate: 0,
    userLevelDate: 0,
    userDailyDate: 0,
    /** When the save was last exchanged with the cloud, or a battle ended here. */
    knownDate: 0,
  };
  /** Gold; change it through `fixGold`. */
  coin = 0;
  /** Stamina; change it through `fixPower`. */
  power = 30;
  /** Change it through `fixShell`. */
  shell = 0;
  /** Universal skin fragments; change them through `fixDebris`. */
  debris = 0;
  /** When the running stamina recovery began. */
  powerTime = 0;
  parise = false;
  guides: Guides = {
    guidePlay: false,
    guideStartGame: false,
    guideAssemble: false,
    guideLand: false,
    guideOpenSkinBox: false,
    guideOpenSkin: false,
    guideUseSkin: false,
  };
  name = "章鱼";
  playerID = "player";
  /** Hearts carried into the next battle. */
  hp = 3;
  maxHp = 3;
  /** Lives left in the current run. */
  LifeCount = 2;
  /** The tentacle in each slot; 1001 is the plain one. */
  clawsID: number[] = [1001, 1001];
  /** Trial tentacle: its id and the battles left. */
  tempClaw: [] | [clawId: number, battles: number] = [];
  /** 0 for none. */
  helmetID = 0;
  helmetHp = 0;
  freeReviveCount = 0;
  noticeVersion = "";
  refreshHpCount = 0;
  /** Battles until the gold plane may come again. */
  refreshGoldCount = 3;
  /** Battles until a second pet may be lent again. */
  showSceondPetCount = 0;
  /** Levels whose boss chest has been opened. */
  boxRewardLevel: number[] = [];
  isShowSkinTip = true;
  /** Milliseconds as text; empty until the first start is over. */
  createTime = "";
  zongzi = 0;
  capsuleToysCoin = 0;
  lastLoginTime: number | string = 0;
  bagData: BagEntry[] = [];
  /** The player agreed to the privacy terms. */
  permission = false;
  /** Extra lives of the current run, used first. */
  tempLife = 0;
  isBuyTempLife = false;
  isBuyRemoveAd = false;
  totalLoginCount = 0;
  isReceiveFreeLife = false;
  /** Nothing while no stage waits to be paid. */
  unpaidStage: UnpaidStage | null = null;
}
