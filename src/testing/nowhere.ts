import type { Services } from "@/engine";
import { MemoryStorage } from "./MemoryStorage";
import { seededRandom } from "./seededRandom";

/** What an engine gets where there is no page: nothing is heard, seen or sent, and all assets are there. */
export const nowhere = (now: () => number): Services => ({
  now,
  random: seededRandom(1),
  storage: new MemoryStorage(),
  http: () => Promise.reject(new Error("No network here")),
  fetcher: { openBundle: async () => {}, loadPictures: async () => {}, dropPictures: () => {} },
  sound: { play: () => ({ volume: 1, pitch: 1, pause() {}, resume() {}, stop() {} }) },
  language: "zh-CN",
  isOnline: () => false,
  vibrate: () => {},
  copyText: () => {},
  openPage: () => {},
  launch: { server: "", remoteBundles: [], bundleVersions: {} },
  restart: () => {},
});
