/*
 * Puts chosen fields of the four save records back to their starting values. The defaults come
 * from newly made records, so they are written down nowhere else; allBut turns a list of fields to
 * keep into the list that renew takes.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { UserDaily } from "@/game/services/records/UserDaily";
import { UserData } from "@/game/services/records/UserData";
import { UserLevel } from "@/game/services/records/UserLevel";
import { UserWelfare } from "@/game/services/records/UserWelfare";

const records = {
  UserData: { make: () => new UserData(), index: UPLOAD_INDEX.UPLOAD_INDEX_USERINFO },
  UserLevel: { make: () => new UserLevel(), index: UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL },
  UserWelfare: { make: () => new UserWelfare(), index: UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE },
  UserDaily: { make: () => new UserDaily(), index: UPLOAD_INDEX.UPLOAD_INDEX_DAILY },
};
type RecordName = keyof typeof records;

/** Fields of the save by their records. */
export type Fields = { [R in RecordName]?: (keyof ReturnType<(typeof records)[R]["make"]>)[] };

/** Gives fields of the save the values of a new player. */
export function renew(fields: Fields, upload = true): void {
  for (const [name, { make, index }] of Object.entries(records)) {
    const names = fields[name as RecordName];
    if (!names) continue;
    // Only own fields of a new record count, so a listed name that the record doesn't have is
    // silently passed over.
    const fresh = Object.entries(make()).filter(([field]) => (names as string[]).includes(field));
    // Copies into the existing record, which leaves its other fields and references to it intact.
    Object.assign(GameManager.userManager[name as RecordName], Object.fromEntries(fresh));
    GameManager.userManager.saveUserInfo(index, upload);
  }
}

/** Everything of the save except these fields. */
export function allBut(kept: Required<Fields>): Fields {
  // Starts from the record's actual fields, so one that is added to a class later is renewed too
  // unless it is listed as kept.
  const others = (name: RecordName) =>
    Object.keys(records[name].make()).filter((field) => !(kept[name] as string[]).includes(field));
  return Object.fromEntries(Object.keys(records).map((name) => [name, others(name as RecordName)]));
}
