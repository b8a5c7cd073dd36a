import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserSave } from "./UserSave";

/** Fields of the records that are saved as soon as they are set, and nothing more. */
const FIELDS = {
  UserDaily: ["offlineTimes", "onlineTime", "limitSignInState", "exchangeGold"],
  UserWelfare: [
    "signCount",
    "lastTime",
    "isAddShortcut",
    "followDouyinAward",
    "isOpenGift",
    "limitSignInData",
  ],
  UserLevel: ["passMaxLv", "passMaxCustomLv", "maxCooperationLevel"],
} as const;

const INDEX = {
  UserDaily: UPLOAD_INDEX.UPLOAD_INDEX_DAILY,
  UserWelfare: UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE,
  UserLevel: UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL,
};

type RecordName = keyof typeof FIELDS;
type FieldsOf<R extends RecordName> = Pick<
  UserSave[R],
  Extract<keyof UserSave[R], (typeof FIELDS)[R][number]>
>;
type Fields = FieldsOf<"UserDaily"> & FieldsOf<"UserWelfare"> & FieldsOf<"UserLevel">;

abstract class Saving extends UserSave {}

for (const [record, names] of Object.entries(FIELDS) as [RecordName, readonly string[]][]) {
  for (const name of names)
    Object.defineProperty(Saving.prototype, name, {
      get(this: UserSave) {
        return (this[record] as unknown as Record<string, unknown>)[name];
      },
      set(this: UserSave, value: unknown) {
        Object.assign(this[record], { [name]: value });
        this.saveUserInfo(INDEX[record]);
      },
    });
}

/** The save records with those fields at hand. */
export const SavedFields = Saving as unknown as abstract new (
  ...args: ConstructorParameters<typeof UserSave>
) => UserSave & Fields;
