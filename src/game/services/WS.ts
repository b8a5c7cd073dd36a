/*
 * Keeps one settings record that its readers share, and turns remote parameters from JSON text
 * into values. `Init` merges an answer into that record in place. `initWsConfig` leaves it alone
 * and builds a result from the defaults and stored values it is given.
 */
import { engine } from "@/engine";
import { addObj, fittingFields } from "@/vq/scripts/helpers/records";
import { vq } from "@/vq/scripts/vq";
import { type WsConf, wsconf } from "@/vq/scripts/wsconf";

/** Holds the operators' settings and fetches their remote parameters. */
export class WS {
  /** The record itself, not a copy: every reader sees a merge. */
  wsconf: WsConf = wsconf();

  /**
   * `done` gets null when the answer has no text or the text can't be parsed, so a caller needs a
   * fallback.
   */
  getOnlineParam(key: string, done?: (value: unknown) => void): void {
    vq.vorrelSDK.getOnlineParam(vq.adMgr.curAppID, key, (_err, _msg, data) => {
      const text = (data as { value?: unknown } | null)?.value;
      let value: unknown = null;
      try {
        if (typeof text === "string") value = JSON.parse(text);
      } catch (error) {
        vq.error("loadErr", { name: key, error });
      }
      done?.(value);
    });
  }

  Init(settings: object): void {
    const { wsconf } = this;
    const fields = fittingFields(settings, wsconf);
    // Of a nested record, what the answer leaves out stays.
    for (const [name, own] of Object.entries(wsconf))
      if (name in fields && typeof own === "object" && !Array.isArray(own))
        fields[name] = { ...own, ...(fields[name] as object) };
    addObj(wsconf, fields);
  }

  initWsConfig<T extends object>(defaults: T, stored: Partial<T> | undefined): T {
    if (!stored) return defaults;
    // A stored 0 or false stays; null and undefined give way to the default, and keys that the
    // defaults lack are dropped.
    const entries = Object.entries(defaults).map(([key, value]) => [key, stored[key as keyof T] ?? value]);
    return Object.fromEntries(entries) as T;
  }

  getRandomShare(): unknown {
    // An empty list gives index 0 and so undefined.
    return this.wsconf.share_list[Math.floor(engine.random() * this.wsconf.share_list.length)];
  }

  getAdGoldWaitTime(): number {
    return this.wsconf.adWaitTime;
  }
}
