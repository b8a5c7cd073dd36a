import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserDaily } from "./records/UserDaily";
import { UserData } from "./records/UserData";
import { UserLevel } from "./records/UserLevel";
import { UserWelfare } from "./records/UserWelfare";

const {
  UPLOAD_INDEX_USERINFO: INFO,
  UPLOAD_INDEX_USERLEVEL: LEVEL,
  UPLOAD_INDEX_USERWELFARE: WELFARE,
  UPLOAD_INDEX_DAILY: DAILY,
} = UPLOAD_INDEX;

type Key = "userInfo" | "userLevel" | "userWelfare" | "userDaily";

export interface Copy {
  /** The record's name in the cloud; its date is kept under that name with "Date". */
  key: Key;
  fields: string[];
  unread: string;
}

const copy = (key: Key, record: object, unread: string, ...ownToDevice: string[]): Copy => ({
  key,
  fields: Object.keys(record).filter((field) => !ownToDevice.includes(field)),
  unread,
});

/** What of each record goes to the cloud. The run itself, with its lives and its place, stays on the device. */
export const COPIES: Partial<Record<UPLOAD_INDEX, Copy>> = {
  [INFO]: copy(
    "userInfo",
    new UserData(),
    "UserInfo parse failed",
    "dataUploadDate",
    "LifeCount",
    "lastLoginTime",
  ),
  [LEVEL]: copy(
    "userLevel",
    new UserLevel(),
    "UserInfo parse failed",
    "passMaxSection",
    "curSectionData",
    "curBuyHpCount",
    "curFailCount",
  ),
  [WELFARE]: copy("userWelfare", new UserWelfare(), "userWelfare parse failed"),
  [DAILY]: copy("userDaily", new UserDaily(), "userDaily parse failed"),
};

/** Fields that have another name in the cloud. */
const CLOUD_NAMES: Record<string, string> = { bugContent: "buyContent" };
const FORMAT = 100;

/** The record as it is now: it waits in a queue while the game goes on. */
export function cloudCopy({ fields }: Copy, record: object, updateDate: number): object {
  const values = Object.entries(record)
    .filter(([field]) => fields.includes(field))
    .map(([field, value]) => [CLOUD_NAMES[field] ?? field, value]);
  return structuredClone({ updateDate, verson: FORMAT, ...Object.fromEntries(values) });
}
