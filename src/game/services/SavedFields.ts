/*
 * Lets code treat chosen fields of the save records as properties of one object, where an
 * assignment also saves. A listed field's setter calls `change`, which writes into the record and
 * hands that record's index to `saveUserInfo`; outside a battle this goes on to mark and upload
 * it. The values stay in `records`, so the properties hold no copies. The accessors are put on the
 * prototype when the module loads, and the cast at the end makes them known to the type checker.
 */
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { CloudSave } from "./save/CloudSave";
import type { SaveRecords } from "./save/SaveRecords";

/** What `SaveRecords` holds is at hand here, too. */
const HELD = ["UserData", "UserLevel", "UserWelfare", "UserDaily", "LocalData", "isInGame"] as const;

/** Fields of the records that are saved as soon as they are set, and nothing more. */
const FIELDS = {
  UserData: [],
  UserLevel: ["passMaxLv", "passMaxCustomLv", "maxCooperationLevel"],
  UserWelfare: [
    "signCount",
    "lastTime",
    "isAddShortcut",
    "followDouyinAward",
    "isOpenGift",
    "limitSignInData",
  ],
  UserDaily: ["offlineTimes", "onlineTime", "limitSignInState", "exchangeGold"],
} as const;

const INDEX = {
  UserData: UPLOAD_INDEX.UPLOAD_INDEX_USERINFO,
  UserLevel: UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL,
  UserWelfare: UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE,
  UserDaily: UPLOAD_INDEX.UPLOAD_INDEX_DAILY,
};

type RecordName = keyof typeof FIELDS;
/**
 * A listed name that the record's type lacks drops out here without an error, though its accessor
 * is still made at run time.
 */
type FieldsOf<R extends RecordName> = Pick<
  SaveRecords[R],
  Extract<keyof SaveRecords[R], (typeof FIELDS)[R][number]>
>;
type Fields = FieldsOf<"UserDaily"> & FieldsOf<"UserWelfare"> & FieldsOf<"UserLevel">;

class Saving {
  constructor(
    readonly records: SaveRecords,
    readonly cloud: CloudSave,
  ) {}

  /**
   * While `isInGame` is set, this neither marks nor uploads: the new value sits in the record
   * until a later call saves that record.
   */
  saveUserInfo(index = UPLOAD_INDEX.UPLOAD_INDEX_NONE, upload = true): void {
    if (!this.records.isInGame) this.asyncFlushData(index, upload);
  }

  /** Saves in a battle, too. */
  asyncFlushData(index = UPLOAD_INDEX.UPLOAD_INDEX_NONE, upload = true): void {
    this.records.mark(index);
    if (upload) this.cloud.upload(index);
  }

  /** Sets fields of a record and saves it. */
  protected change<R extends RecordName>(record: R, values: Partial<SaveRecords[R]>): void {
    Object.assign(this.records[record], values);
    this.saveUserInfo(INDEX[record]);
  }
}

// Assigning one of these replaces the whole record or flag and saves nothing by itself.
for (const name of HELD)
  Object.defineProperty(Saving.prototype, name, {
    get(this: Saving) {
      return this.records[name];
    },
    set(this: Saving, value: never) {
      this.records[name] = value;
    },
  });

// With `signCount = 3` the setter runs `change("UserWelfare", { signCount: 3 })`, so one
// assignment is one save.
for (const [record, names] of Object.entries(FIELDS) as [RecordName, readonly string[]][]) {
  for (const name of names)
    Object.defineProperty(Saving.prototype, name, {
      get(this: Saving) {
        return (this.records[record] as unknown as Record<string, unknown>)[name];
      },
      set(this: Saving, value: unknown) {
        this.change(record, { [name]: value });
      },
    });
}

/** The save records, with all of this at hand. */
export const SavedFields = Saving as new (
  ...parts: ConstructorParameters<typeof Saving>
) => Saving & Pick<SaveRecords, (typeof HELD)[number]> & Fields;
