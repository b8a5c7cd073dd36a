import { perGame } from "@/engine";

type Callback = (...values: unknown[]) => void;

/** The way into a native app around the game. A page has none, so a call is only written down. */
export class Native {
  private static waiting = perGame(() => ({ last: 0, callbacks: new Map<string, Callback>() }));

  static getStr(type: string, method: string, ..._values: unknown[]): string | undefined {
    return Native.callClass(type, method) as undefined;
  }

  static callClass(type: string, method: string, ..._values: unknown[]): unknown {
    console.info("clazz:", type);
    console.info("method:", method);
    return undefined;
  }

  /** The id by which the native side answers, once. */
  static _newCB(callback: Callback): string {
    const waiting = Native.waiting();
    const id = String(++waiting.last);
    waiting.callbacks.set(id, callback);
    return id;
  }

  static callback(id: string, ...values: unknown[]): void {
    const { callbacks } = Native.waiting();
    const callback = callbacks.get(id);
    callbacks.delete(id);
    if (callback) callback(...values);
    else console.info(`no func ${id}`);
  }
}
