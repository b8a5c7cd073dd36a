import { vq } from "@/vq/scripts/vq";
import { UserDaily } from "../records/UserDaily";
import { UserData } from "../records/UserData";
import { UserLevel } from "../records/UserLevel";
import { UserWelfare } from "../records/UserWelfare";

type Key = "userInfo" | "userLevel" | "userWelfare" | "userDaily";

export interface Copy {
  /** The record's name in the cloud; its date is kept under that name with "Date". */
  key: Key;
  Record: new () => object;
  unread: string;
  /** The run itself, with its lives and its place, stays on the device. */
  ownToDevice: string[];
}

/** A copy as the cloud holds it. */
export interface Stored {
  /** When the record last changed; 0 for an empty copy. */
  updateDate: number;
  /** In the main copy: the other ones, so that one request brings a save that fits together. */
  others?: Stored[];
}

const copy = (key: Key, Record: Copy["Record"], unread: string, ...ownToDevice: string[]) => ({
  key,
  Record,
  unread,
  ownToDevice,
});

/** What of each record goes to the cloud, in the order of `UPLOAD_INDEX` from 1. */
export const COPIES: Copy[] = [
  copy("userInfo", UserData, "UserInfo parse failed", "dataUploadDate", "LifeCount", "lastLoginTime"),
  copy(
    "userLevel",
    UserLevel,
    "UserInfo parse failed",
    "passMaxSection",
    "curSectionData",
    "curBuyHpCount",
    "curFailCount",
  ),
  copy("userWelfare", UserWelfare, "userWelfare parse failed"),
  copy("userDaily", UserDaily, "userDaily parse failed"),
];

/** Fields that have another name in the cloud. */
const CLOUD_NAMES: Record<string, string> = { bugContent: "buyContent" };
const FORMAT = 100;
/** The latest that a clock can show. */
const LAST_DATE = 8.64e15;

/** The record's shared fields as it has them at first. */
export function freshFields({ Record, ownToDevice }: Copy): object {
  return Object.fromEntries(Object.entries(new Record()).filter(([field]) => !ownToDevice.includes(field)));
}

/** The record as it will be when it leaves: a purchase saves its price before it brings the goods. */
export function cloudCopy(copy: Copy, record: object, updateDate: number): { toJSON(): object } {
  const shared = freshFields(copy);
  const toJSON = () => {
    const values = Object.entries(record)
      .filter(([field]) => field in shared)
      .map(([field, value]) => [CLOUD_NAMES[field] ?? field, value]);
    return { updateDate, verson: FORMAT, ...Object.fromEntries(values) };
  };
  return { toJSON };
}

/** Reads the service's answer: a copy's text, and when it was saved. Nothing when it is no copy. */
export function readCopy(copy: Copy, answer: unknown): Stored | null {
  const { data = "", timestamp = 0 } = (answer ?? {}) as { data?: string; timestamp?: number };
  try {
    return checkCopy(copy, JSON.parse(data), timestamp);
  } catch (error) {
    vq.adMgr.dotSendEvent("readRemoteDataFail");
    vq.log(copy.unread, JSON.stringify(data), error);
    return null;
  }
}

/** Fails for what no game has written: it would take the place of the player's save. */
function checkCopy(copy: Copy, stored: Stored, timestamp = 0): Stored {
  const known = { updateDate: 0, ...freshFields(copy) };
  const fields = Object.keys(stored);
  const updateDate = stored.updateDate || (fields.length ? timestamp : 0);
  const isCopy = typeof stored === "object" && (!fields.length || fields.some((field) => field in known));
  if (!isCopy || !(updateDate <= LAST_DATE)) throw new Error("not a record");
  const { others } = stored;
  return {
    ...stored,
    updateDate,
    others: others && COPIES.slice(1).map((other, i) => checkCopy(other, others[i]!)),
  };
}
