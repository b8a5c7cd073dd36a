/*
 * Gathers what the engine needs from the browser into one object; the three arguments pass through
 * unchanged, the rest wraps the page's own calls.
 */
import type { AssetFetcher } from "../assets/Assets";
import type { KeyValueStore, Services } from "../core/services";
import type { SoundOutput } from "../sound/Audio";
import { editText } from "./editText";
import { request } from "./request";

/** What the engine takes from a web page. */
export function browserServices(fetcher: AssetFetcher, sound: SoundOutput, storage: KeyValueStore): Services {
  return {
    now: () => Date.now(),
    random: () => Math.random(),
    storage,
    http: request,
    fetcher,
    sound,
    language: navigator.language || "zh-CN",
    isOnline: () => navigator.onLine,
    vibrate: (ms) => {
      navigator.vibrate?.(ms);
    },
    copyText: (text) => {
      // Where the browser offers no clipboard the chain stops before `catch`; a refused write is
      // dropped, and the caller hears of neither.
      navigator.clipboard?.writeText(text).catch(() => {});
    },
    openPage: (url) => {
      // With `noopener` the new page gets no handle on the game's window.
      window.open(url, "_blank", "noopener");
    },
    // A page loads all from its own address.
    launch: { server: "", remoteBundles: [], bundleVersions: {} },
    restart: () => location.reload(),
    editText,
  };
}
