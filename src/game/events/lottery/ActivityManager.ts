import { CapsuleToysMgr } from "./CapsuleToysMgr";
import { DragonBoatMgr } from "./DragonBoatMgr";

/** Holds the two lottery events. */
export class ActivityManager {
  readonly dragonBoatMgr = new DragonBoatMgr();
  readonly capsuleToysMgr = new CapsuleToysMgr();
}
