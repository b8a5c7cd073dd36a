import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { CapsuleToysMgr } from "./CapsuleToysMgr";
import { DragonBoatMgr } from "./DragonBoatMgr";

/** Holds the two lottery events. */
export class ActivityManager {
  readonly dragonBoatMgr = new DragonBoatMgr();
  readonly capsuleToysMgr = new CapsuleToysMgr();

  /** From when until when something runs; months count from 1. */
  getActDate(startMonth: number, startDay: number, endMonth: number, endDay: number): string {
    const text = (key: string) => LanguageManager.instance.getText(key);
    const days = [`${startMonth}月`, `${startDay}号`, `${endMonth}月`, `${endDay}号`];
    return format(text("活动时间：%s%s-%s%s"), ...days.map(text));
  }
}
