import { perGame } from "@/engine";
import { hostObject } from "./hostObject";
import { settings } from "./settings";

type Callback = (...values: unknown[]) => void;

/** Types as the native side writes them in the signatures of its methods. */
export enum AndrodSign {
  Void = "V",
  String = "Ljava/lang/String;",
  Boolean = "Z",
  Float = "F",
  Double = "D",
  Int = "I",
}

/**
 * The way into a native app around the game. The app offers its methods in the global object "nativeApp"; a page
 * has none, so a call is only written down.
 */
export class Native {
  static readonly defaultClass = "AppActivity";
  static readonly defaultPackage = settings.defaultPackage;
  private static waiting = perGame(() => ({ last: 0, callbacks: new Map<string, Callback>() }));

  static getStr(type: string, method: string, ...values: unknown[]): string | undefined {
    return Native.callWithReturnType(type, method, AndrodSign.String, ...values) as string | undefined;
  }

  static call(method: string, ...values: unknown[]): void {
    Native.callClass(Native.defaultClass, method, ...values);
  }

  static callMethod(method: string, returns: AndrodSign, ...values: unknown[]): unknown {
    return Native.callWithReturnType(Native.defaultClass, method, returns, ...values);
  }

  static callClass(type: string, method: string, ...values: unknown[]): unknown {
    return Native.callWithReturnType(type, method, AndrodSign.Void, ...values);
  }

  static callWithReturnType(
    type: string,
    method: string,
    returns: AndrodSign,
    ...values: unknown[]
  ): unknown {
    return Native.callWithPackage(Native.defaultPackage, type, method, returns, ...values);
  }

  static callWithPackage(
    _package: string,
    type: string,
    method: string,
    _returns: AndrodSign,
    ...values: unknown[]
  ): unknown {
    console.info("clazz:", type);
    console.info("method:", method);
    try {
      return hostObject("nativeApp")?.[method]?.(...values);
    } catch (error) {
      // Whoever asked waits no longer than for an app that says nothing.
      console.info(`${method} failed`, error);
      return undefined;
    }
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
