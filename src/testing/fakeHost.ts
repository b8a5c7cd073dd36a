import { engine } from "@/engine";
import { type HostName, hostNames } from "@/platform/agents/hostNames";
import { editions, installAgent } from "@/platform/agents/installAgent";
import type { HostObject } from "@/platform/hostAds";
import { MEDIATION_TYPE } from "@/platform/platformTypes";
import { hostIds } from "@/platform/settings";
import type { PlatformFactories } from "@/vq/scripts/PlatformServices";

export interface FakeHost extends HostObject {
  /** What was asked of it, as [function, ...arguments]. */
  readonly calls: [name: string, ...args: unknown[]][];
  /** The arguments of each call of that function. */
  asked(call: string): unknown[][];
  /** The latest advertisement or button that such a call has made. */
  made(call: string): FakeHost;
  /** Raises a notice: "close" reaches those who called `onClose`. */
  fire(notice: string, value?: unknown): void;
}

/** A host of the newest kind, whose window is the game's. */
function systemInfo(): object {
  const { frameWidth, frameHeight } = engine.screen;
  return {
    SDKVersion: "99.0.0",
    platformVersionCode: 9999,
    screenWidth: frameWidth,
    screenHeight: frameHeight,
    windowWidth: frameWidth,
    windowHeight: frameHeight,
  };
}

/**
 * Stands for a host's global object: takes every call, writes it down and does nothing. Own members go first;
 * one that is undefined stands for a host without that function.
 */
export function fakeHost(own: HostObject = {}): FakeHost {
  return recorder({
    getSystemInfoSync: systemInfo,
    getLaunchOptionsSync: () => ({ query: {} }),
    getUpdateManager: () => recorder(),
    uma: recorder(),
    ...own,
  });
}

const globals = globalThis as HostObject;
let installed: string | undefined;

/** Takes away the host on which the last game ran. */
export function removeHost(): void {
  if (installed) delete globals[installed];
  installed = undefined;
}

/** A video that is watched to its end as soon as it is shown. */
function watchedVideo(): FakeHost {
  const ad = fakeAd();
  ad.show = async () => {
    engine.clock.later(() => {
      // One host tells of the reward apart from the end.
      ad.fire("reward");
      ad.fire("close", { isEnded: true });
    });
  };
  return ad;
}

/** The messages of the app around the game; its videos are watched to the end too. */
function nativeApp(): HostObject {
  const tell = (message: string) => () =>
    engine.clock.later(() => globals.AdAgentGoogle.listenJavaEvent(message));
  return {
    createMaxRewardAd: tell("onSplashLoadFailed"),
    showRewardedVideo: tell(`rewardAdSuccess,${hostIds.google[MEDIATION_TYPE.MAX].video}`),
    pay: () => engine.clock.later(() => globals.nativePay.onResult(3, 0, "USD")),
  };
}

/** A host to play on: it does by itself what the player of a real one would see and do. */
const playableHost = (host: HostName): FakeHost =>
  fakeHost(host === "google" ? nativeApp() : { createRewardedVideoAd: watchedVideo });

/** Puts a fake in the place of a host's object, and answers the platform layer of that host's edition. */
export async function playOn<Factories extends PlatformFactories>(
  host: HostName,
  platform: Factories,
  object = playableHost(host),
): Promise<Factories> {
  if (!hostNames.includes(host)) throw new Error(`No host "${host}"; there are ${hostNames.join(", ")}`);
  installed = editions[host].object;
  globals[installed] = object;
  return installAgent(host, platform);
}

function recorder(own: HostObject = {}): FakeHost {
  const calls: FakeHost["calls"] = [];
  const things = new Map<string, FakeHost>();
  const listeners = new Map<string, Set<(value?: unknown) => void>>();
  const hear = (notice: string) => {
    const key = notice.toLowerCase();
    if (!listeners.has(key)) listeners.set(key, new Set());
    return listeners.get(key)!;
  };
  const fire = (notice: string, value?: unknown) => {
    for (const listener of [...hear(notice)]) listener(value);
  };
  const made = (call: string) => things.get(call);
  const asked = (call: string) => calls.flatMap(([name, ...args]) => (name === call ? [args] : []));
  const tools: unknown[] = [asked, made, fire];
  const members: HostObject = { calls, asked, made, fire, ...own };
  const act = (name: string, args: unknown[]): unknown => {
    const [, way, notice] = /^(on|off)([A-Z].*)$/.exec(name) ?? [];
    const [listener] = args as [() => void];
    if (way && typeof listener === "function") {
      if (way === "on") hear(notice).add(listener);
      else hear(notice).delete(listener);
    } else if (/^create/.test(name)) {
      const thing = fakeAd();
      things.set(name, thing);
      return thing;
    }
    return undefined;
  };
  return new Proxy(members, {
    get(_target, name) {
      if (typeof name === "symbol" || name === "then") return undefined;
      const member = members[name];
      if (name in members && (typeof member !== "function" || tools.includes(member))) return member;
      return (...args: unknown[]) => {
        calls.push([name, ...args]);
        return member ? member(...args) : act(name, args);
      };
    },
  }) as FakeHost;
}

/** What native advertisements hold. */
const offer = {
  adId: "1",
  source: "Sweet Games",
  title: "Cake Tower",
  desc: "One more slice, and one more…",
  icon: "/docs/screenshot.webp",
};

/** An advertisement that loads and shows at once. */
export function fakeAd(own: HostObject = {}): FakeHost {
  const ad = recorder({
    style: {},
    load: async () => ad.fire("load", { adList: [offer] }),
    show: async () => {},
    ...own,
  });
  return ad;
}
