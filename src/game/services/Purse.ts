import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { PROPTYPE } from "./gameData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { UserManager } from "./UserManager";

const CURRENCIES = {
  gold: { type: PROPTYPE.GOLD, field: "coin", cap: "maximumGold", event: "UPDATE_GOLD" },
  shell: { type: PROPTYPE.SHELL, field: "shell", cap: "maximumShell", event: "UPDATE_SHELL" },
  power: { type: PROPTYPE.POWER, field: "power", cap: "maximumPower", event: "UPDATE_POWER" },
  debris: {
    type: PROPTYPE.WANNENG_FRAGMENT,
    field: "debris",
    cap: "maximumDebris",
    event: "UPDATE_POWERFULLDEBRIS",
  },
} as const;

type Currency = keyof typeof CURRENCIES;

/** Gold, shells, stamina and fragments. Callers test the balance before they spend. */
export class Purse {
  constructor(private readonly user: Pick<UserManager, "UserData" | "saveUserInfo">) {}

  /** Adds an amount, or takes it when it is negative. With a source and a reason it is reported. */
  add(currency: Currency, amount: number, source?: string, reason?: string): void {
    const { field } = CURRENCIES[currency];
    if (amount) {
      let total = this.user.UserData[field] + amount;
      if (currency === "shell") total = Math.max(0, total);
      if (currency === "power") total = Math.floor(total);
      this.set(currency, total);
      if (currency !== "power") vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
    }
    this.applyCap(currency);
    if (!amount || !source || !reason) return;
    const event = `${field}_${amount > 0 ? "gain" : "spend"}`;
    vq.adMgr.trackApp(event, { [source]: `${reason}_${Math.abs(amount)}` });
  }

  applyCap(currency: Currency): void {
    const { field, cap } = CURRENCIES[currency];
    const most = wsconf()[cap];
    if (this.user.UserData[field] > most) this.set(currency, most);
  }

  /** Would nothing more of it be kept? Things that are no money always fit in. */
  isFull(type: PROPTYPE): boolean {
    const currency = Object.values(CURRENCIES).find((one) => one.type === type);
    return currency !== undefined && this.user.UserData[currency.field] >= wsconf()[currency.cap];
  }

  private set(currency: Currency, total: number): void {
    const { field, event } = CURRENCIES[currency];
    this.user.UserData[field] = total;
    vq.event.trigger(vq.event.events[event]);
    this.user.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }
}
