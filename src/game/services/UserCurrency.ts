/*
 * Changes the player's four balances in `UserData` and keeps them within the limits from the
 * configuration. Each `fix` method adds a signed amount and then applies the cap, and both steps
 * write through `set`, which stores the total, triggers the currency's event and saves. The table
 * below ties each currency to its field, cap and event, so the shared steps need no branch for
 * them. Gold and shells are also reported to tracking.
 */
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { PROPTYPE } from "./gameData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { SavedFields } from "./SavedFields";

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
export abstract class UserCurrency extends SavedFields {
  /**
   * Left to the subclass; `fixPower` counts spent stamina through it.
   */
  abstract usePower: number;

  fixGold(amount: number, source?: string, reason?: string): void {
    if (this.add("gold", amount)) vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
    this.checkMaxGold();
    this.report("coin", amount, source, reason);
  }

  fixShell(amount: number, source?: string, reason?: string): void {
    if (this.add("shell", amount)) vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
    this.checkMaxShell();
    this.report("shell", amount, source, reason);
  }

  fixPower(amount: number): void {
    // Subtracting a negative amount raises the total: spending 5 with `amount` -5 takes `usePower`
    // from 10 to 15. Stamina gained isn't counted.
    if (amount < 0) this.usePower -= amount;
    this.add("power", amount);
    this.checkMaxPower();
  }

  fixDebris(amount: number): void {
    if (this.add("debris", amount)) vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
    this.checkMaxDebris();
  }

  checkMaxGold(): void {
    this.applyCap("gold");
  }

  checkMaxShell(): void {
    this.applyCap("shell");
  }

  checkMaxPower(): void {
    this.applyCap("power");
  }

  checkMaxDebris(): void {
    this.applyCap("debris");
  }

  /** Would nothing more of it be kept? Things that are no money always fit in. */
  isFull(type: PROPTYPE): boolean {
    const currency = Object.values(CURRENCIES).find((one) => one.type === type);
    return currency !== undefined && this.UserData[currency.field] >= wsconf()[currency.cap];
  }

  private add(currency: Currency, amount: number): boolean {
    if (!amount) return false;
    // The sum may pass the cap for a moment. With a cap of 100, adding 20 to 90 stores 110, and
    // `applyCap` then sets 100, so the event and the save happen twice.
    let total = this.UserData[CURRENCIES[currency].field] + amount;
    if (currency === "shell") total = Math.max(0, total);
    // Stamina is kept whole by rounding down: 7.5 becomes 7.
    if (currency === "power") total = Math.floor(total);
    this.set(currency, total);
    return true;
  }

  private applyCap(currency: Currency): void {
    const { field, cap } = CURRENCIES[currency];
    const most = wsconf()[cap];
    // A balance at or below the cap is left alone, with no event and no save.
    if (this.UserData[field] > most) this.set(currency, most);
  }

  private set(currency: Currency, total: number): void {
    const { field, event } = CURRENCIES[currency];
    this.UserData[field] = total;
    vq.event.trigger(vq.event.events[event]);
    this.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }

  private report(name: string, amount: number, source?: string, reason?: string): void {
    // Callers that give no source or reason aren't tracked. What is reported is the amount asked
    // for, even if the cap cut it: a `fixGold(-50, "shop", "hat")` sends `coin_spend` with `shop:
    // "hat_50"`.
    if (!amount || !source || !reason) return;
    const event = `${name}_${amount > 0 ? "gain" : "spend"}`;
    vq.adMgr.trackApp(event, { [source]: `${reason}_${Math.abs(amount)}` });
  }
}
