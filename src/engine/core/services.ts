import type { AssetFetcher } from "../assets/Assets";
import type { SoundOutput } from "../sound/Audio";

/** Text by key. Writing may fail by throwing; the old text must then still be there. */
export interface KeyValueStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

export interface HttpRequest {
  method: "GET" | "POST";
  url: string;
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds; 0 for none. */
  timeout: number;
}

export interface HttpAnswer {
  status: number;
  text: string;
}

/** A text that the player is to edit. */
export interface TextEntry {
  text: string;
  maxLength: number;
  /** The field's place on the canvas now, in the page's pixels from its upper left corner, and the size of its letters. */
  frame(): { x: number; y: number; width: number; height: number; fontSize: number };
  changed(text: string): void;
  done(): void;
}

/** Where a game that is installed takes its bundles from. */
export interface LaunchSettings {
  /** The server's address; empty when everything came with the game. */
  server: string;
  remoteBundles: string[];
  bundleVersions: Record<string, string>;
}

/** Everything that the engine takes from outside. The page gives the real ones, headless runs give others. */
export interface Services {
  /** Milliseconds since 1970. */
  now(): number;
  /** 0 to 1, without 1. */
  random(): number;
  storage: KeyValueStore;
  /** Fails when no answer comes. */
  http(request: HttpRequest): Promise<HttpAnswer>;
  fetcher: AssetFetcher;
  sound: SoundOutput;
  /** The player's language, as "zh-CN". */
  language: string;
  /** As far as the platform can tell. */
  isOnline(): boolean;
  vibrate(ms: number): void;
  /** Copies a text for the player, as far as the platform lets us. */
  copyText(text: string): void;
  openPage(url: string): void;
  /** What the next start goes by. */
  launch: LaunchSettings;
  restart(): void;
  /** Lets the player type. Answers a function that ends it. Headless runs have none. */
  editText?(entry: TextEntry): () => void;
}
