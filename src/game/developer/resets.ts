/*
 * Resets parts of the save by numeric codes. The text typed in the panel is split by resetByCode,
 * looked up in RESETS and carried out by run, which combines the parts a row may have: earlier
 * codes, renewed fields, tutorials, an extra step, a setter and events. Most rows are plain data;
 * those that take a value use one of the setter functions, which check the words and answer the
 * message to show.
 */
import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { EventConfig } from "@/vq/scripts/EventConfig";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { ALL_GUIDES, COSTUME_GUIDES, setGuides } from "./guides";
import { type Fields, renew } from "./renew";

/** What a code does. The fields that it names begin anew. */
interface Reset extends Fields {
  /**
   * Serves as the key in RESETS, so it must be unique: of two rows with one code only the later
   * would remain.
   */
  code: number;
  label: string;
  /** Codes that go before it, each with its own message. */
  first?: number[];
  /** Tutorials that are shown again. */
  guides?: string[];
  /** Only the device keeps the change for now. */
  isLocal?: boolean;
  /**
   * Runs after the fields are renewed and before the message.
   */
  also?: () => void;
  /**
   * Triggered last, so that listeners find the new values.
   */
  events?: (keyof EventConfig)[];
  /** Takes the words after the code, and answers the message. */
  set?: (value: string | undefined, extra: string | undefined) => string;
  /**
   * Left out, it means INITIALISED; an empty string means no message. It has no effect beside set,
   * whose answer takes its place.
   */
  toast?: string;
}

const INITIALISED = "初始化成功";
const CLEARED = "清除成功";
const CHANGED = "修改成功";
const WRONG_NUMBER = "请输入正确的数值";

/**
 * Empties a balance by its own amount: with 120 coins fixGold gets -120. The change goes through
 * the manager's method and not through renew.
 */
const spend = (what: "coin" | "shell" | "power", fix: "fixGold" | "fixShell" | "fixPower") => () => {
  const { userManager } = GameManager;
  userManager[fix](-userManager.UserData[what]);
};

/** In the order of the panel's list. */
const rows: Reset[] = [
  { code: 101, label: "宠物", UserLevel: ["curEquipPet", "extraPetTime", "petVideoTime"] },
  { code: 201, label: "触手", UserData: ["clawsID"], isLocal: true },
  { code: 202, label: "头盔", UserData: ["helmetID", "helmetHp"] },
  { code: 301, label: "时装", UserData: ["debris"], UserLevel: ["headSkinsArr", "clawSkinsArr"] },
  { code: 401, label: "宝箱奖励", UserData: ["boxRewardLevel"], isLocal: true },
  { code: 501, label: "时装引导", first: [301, 401], guides: COSTUME_GUIDES },
  { code: 502, label: "引导(所有)", first: [301, 201, 202, 401, 1302], guides: ALL_GUIDES },
  { code: 601, label: "金币", also: spend("coin", "fixGold") },
  { code: 602, label: "贝壳", also: spend("shell", "fixShell") },
  { code: 603, label: "体力", also: spend("power", "fixPower") },
  { code: 604, label: "粽子", UserData: ["zongzi"], events: ["UPDATE_ZONGZI"] },
  { code: 701, label: "签到", UserDaily: ["todayStatusState"], isLocal: true },
  {
    code: 801,
    label: "彩蛋",
    UserWelfare: ["homeEggFirIds", "homeEggSecIds"],
    UserDaily: ["homeEggFirGetCount", "homeEggSecGetCount"],
    toast: CLEARED,
  },
  {
    code: 901,
    label: "扭蛋活动",
    UserWelfare: ["capsuleToysSumReward", "capsuleToysSumCount", "capsuleToysDrawInfo"],
  },
  { code: 1001, label: "扭蛋活动每日任务", UserDaily: ["capsuleToysTask"] },
  { code: 1101, label: "超级开局数据", UserWelfare: ["superStartGet"] },
  { code: 1102, label: "超级管理数据", UserWelfare: ["superModelTask"] },
  { code: 1103, label: "清除商城购买", UserWelfare: ["storeBuyInfo"], UserDaily: ["videoBuyInfo"] },
  {
    code: 1104,
    label: "礼包购买状态",
    UserWelfare: ["giftBuyList", "isOpenGift"],
    UserDaily: ["videoBuyInfo"],
    events: ["CHANGE_GIFT_STATE"],
  },
  {
    code: 1105,
    label: "在线奖励",
    UserDaily: ["onlineTime", "onlineRewardState", "onlineRewardGetInfo"],
    // The running time is also held in variableManager, which is no save record and so is out of
    // renew's reach.
    also: () => {
      GameManager.variableManager.onlineTime = 0;
    },
    events: ["UPDATE_ONLINE_INFO", "ON_ONLINE_INTERVAL"],
  },
  {
    code: 1106,
    label: "埃及法老",
    UserWelfare: ["pharaohTask", "pharaohInfo", "isRecPharaohReward"],
    events: ["UPDATE_PHARAOH_SCHEDULE"],
  },
  {
    code: 1202,
    label: "合作关卡",
    UserLevel: ["maxCooperationLevel", "minCoopeartionLevel"],
    also: () => GameManager.userManager.setPassCooperationLevel(1, 0),
  },
  { code: 1301, label: "限时商店已购买", UserLevel: ["buyLimit"] },
  { code: 1302, label: "清除商店", UserWelfare: ["weaponShop"] },
  { code: 1401, label: "清除背包", UserData: ["bagData"] },
  { code: 1601, label: "设置游戏生命(1601 1)", set: setLives },
  {
    code: 1701,
    label: "免广告(0:关,1:开)",
    // Only 1 switches it on. Any other word, or none, switches it off, since a missing value
    // becomes NaN.
    set: (value) => {
      GameManager.userManager.fixBuyRemoveAd(Number(value) === 1);
      return CHANGED;
    },
  },
  {
    code: 1801,
    label: "清除每日临时生命次数",
    UserDaily: ["tempLeftCount", "isUseAdTempLeft"],
    toast: CLEARED,
  },
  { code: 1802, label: "清除每日视频购买次数", UserDaily: ["videoBuyInfo"], toast: CLEARED },
  {
    code: 1803,
    label: "清除每日免费金币贝壳次数",
    UserDaily: ["adGoldTimes", "adShellTimes", "adPowerTime"],
    toast: CLEARED,
  },
  { code: 1804, label: "清除每日购买体力次数", UserDaily: ["buyPowerTimes"], toast: "" },
  { code: 1901, label: "设置创建时间(1901 ,时间戳(不填为当前))", set: setCreateTime },
  { code: 2001, label: "清除临时触手", UserData: ["tempClaw"], toast: "" },
  { code: 2002, label: "添加临时触手(2002 触手Id 次数(默认0))", set: lendClaw },
  { code: 2101, label: "修改宝箱类怪物方向 (2101 1)", set: turnBoxes },
  {
    code: 2102,
    label: "清除转盘数据",
    UserDaily: ["loocVideoCount", "freeRotaryCount", "totalDraw", "rotaryIndex"],
    toast: CLEARED,
  },
  { code: 2103, label: "清除不清除进度接口", UserData: ["isReceiveFreeLife"], toast: "" },
];

/**
 * A Map keeps the order of insertion, so the panel lists the codes in the order of the rows.
 */
export const RESETS: ReadonlyMap<number, Reset> = new Map(rows.map((row) => [row.code, row]));

/** Lives are whole and can't be missing. */
function setLives(value = ""): string {
  // parseInt drops what follows the whole number: "3.7" gives 3, while an empty text gives NaN.
  const lives = Number.parseInt(value, 10);
  // Written as a negation so that NaN is refused too; lives < 1 would let it through.
  if (!(lives >= 1)) return WRONG_NUMBER;
  const { userManager } = GameManager;
  // LifeCount is stored as one less than the typed number, so 1 is stored as 0.
  userManager.UserData.LifeCount = lives - 1;
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  return CHANGED;
}

function setCreateTime(value?: string): string {
  // A missing, zero or unreadable value falls back to the present time. The field holds text,
  // hence String.
  GameManager.userManager.UserData.createTime = String(Number(value) || engine.now());
  return CHANGED;
}

function lendClaw(value?: string, extra?: string): string {
  const { propManager, userManager } = GameManager;
  const claw = propManager.getPropCfgById(Number(value));
  // Covers an unknown id as well as an item of another type, because claw is then undefined.
  if (claw?.type !== PROPTYPE.CLAWS) return "需要输入正确的触手id";
  // Without a third word the claw is lent for 1 battle. A third word that is no number is refused
  // below.
  const battles = Number.parseInt(extra ?? "1", 10);
  if (!(battles >= 1)) return WRONG_NUMBER;
  // Replaces the claw lent before, if any; its battles are not added up.
  userManager.UserData.tempClaw = [claw.id, battles];
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  return CHANGED;
}

/** For this run of the game. */
function turnBoxes(value?: string): string {
  // Zero, a missing word and text that is no number all end in an empty answer, which run shows as
  // no message, and the direction stays.
  const direction = Number(value);
  if (!direction) return "";
  wsconf().boxMonsterDir = direction;
  return CHANGED;
}

/** Runs what was typed: the code and up to two more words. */
export function resetByCode(text: string): void {
  // "2002 15 3" gives the code 2002, the value "15" and the extra "3"; further words are dropped.
  // Two spaces in a row produce an empty word, which shifts the others.
  const [word = "", value, extra] = text.split(" ");
  const code = Number.parseInt(word, 10);
  // Catches NaN and 0 alike, so 0 can't be used as a code.
  if (!code) vq.ui.UImodel.showToast(WRONG_NUMBER);
  else if (!RESETS.has(code)) vq.ui.UImodel.showToast("暂时没有对应的Id");
  else run(RESETS.get(code)!, value, extra);
}

/**
 * Carries out one row. The order matters: earlier codes, fields, tutorials, the extra step, the
 * setter and its message, then the events.
 */
function run(reset: Reset, value?: string, extra?: string): void {
  const { first = [], guides, isLocal, also, events = [], set, toast = INITIALISED } = reset;
  // Code 501 runs 301 and 401 in full before its own part, so three messages appear. These codes
  // must exist and must not lead back to the row, or the calls would never end.
  for (const code of first) run(RESETS.get(code)!);
  // The row itself serves as the list of fields: renew looks only at the four record names and
  // ignores the rest. A row that names none saves nothing here.
  renew(reset, !isLocal);
  if (guides) setGuides(guides, false);
  also?.();
  const message = set ? set(value, extra) : toast;
  if (message) vq.ui.UImodel.showToast(message);
  for (const event of events) vq.event.trigger(vq.event.events[event]);
}
