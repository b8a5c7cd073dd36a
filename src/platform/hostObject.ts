import type { HostObject } from "./hostAds";

/** The first of these global objects that there is. Looked up at each call, since hosts bring them late. */
export function hostObject(...names: string[]): HostObject | undefined {
  return names.map((name) => (globalThis as HostObject)[name]).find(Boolean);
}

/** WeChat's or ByteDance's mini-game runtime; QQ has an object of that kind too. */
export const miniGame = (): HostObject | undefined => (hostObject("qq") ? undefined : hostObject("wx", "tt"));

/** Asks a host. Fails with what `explain` makes of its refusal, or by an error when it has no such function. */
export function askHost(
  host: HostObject,
  name: string,
  options: object = {},
  explain: (...reasons: HostObject[]) => unknown = (reason) => reason,
): Promise<HostObject> {
  return new Promise((success, refuse) => {
    host[name]({ ...options, success, fail: (...reasons: HostObject[]) => refuse(explain(...reasons)) });
  });
}
