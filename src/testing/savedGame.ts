/*
 * Builds a storage content from fresh records, lays the caller's changes over them and turns each
 * into text under its key. Lobby tests start from it, and a device without a save can be filled
 * with it.
 */
import { LocalData } from "@/game/services/records/LocalData";
import { UserDaily } from "@/game/services/records/UserDaily";
import { UserData } from "@/game/services/records/UserData";
import { UserLevel } from "@/game/services/records/UserLevel";
import { UserWelfare } from "@/game/services/records/UserWelfare";

/**
 * Changes replace whole fields: whoever passes `guides` must list the finished tutorials again.
 */
interface Changes {
  UserData?: Partial<UserData>;
  UserLevel?: Partial<UserLevel>;
  UserWelfare?: Partial<UserWelfare>;
  UserDaily?: Partial<UserDaily>;
}

/** The stored texts of a player who has all tutorials behind, with some fields changed. */
export function savedGame(changes: Changes = {}): Record<string, string> {
  const data = new UserData();
  for (const name of Object.keys(data.guides)) data.guides[name] = true;
  data.createTime = "1";
  // Records are encoded twice, so the stored text is a JSON string that holds JSON; `localData`
  // below is encoded once.
  const text = (record: object, own: object = {}) => JSON.stringify(JSON.stringify({ ...record, ...own }));
  return {
    "999DATA_KEY_USER": text(data, changes.UserData),
    "999DATA_KEY_LEVLE": text(new UserLevel(), changes.UserLevel),
    "999DATA_KEY_WELFARE": text(new UserWelfare(), changes.UserWelfare),
    "999DATA_KEY_DAILY": text(new UserDaily(), changes.UserDaily),
    localData: JSON.stringify(new LocalData()),
  };
}
