import { type Asset, engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { TableName, TableRows } from "./rows/TableRows";

/** The positions of the record keys; the same numbers as `UPLOAD_INDEX`. */
export enum KEY_INDEX {
  DATA_KEY_NONE = 0,
  DATA_KEY_USER = 1,
  DATA_KEY_LEVLE = 2,
  DATA_KEY_WELFARE = 3,
  DATA_KEY_DAILY = 4,
  DATA_KEY_MAX = 5,
}

export const DATA_KEY = [
  "DATA_KEY_NONE",
  "DATA_KEY_USER",
  "DATA_KEY_LEVLE",
  "DATA_KEY_WELFARE",
  "DATA_KEY_DAILY",
];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Where an earlier version kept everything in one record. */
const LEGACY_KEY = "userinfo";

export type Table<N extends TableName> = Map<TableRows[N]["id"], TableRows[N]>;

/** Device storage of the save records, and the configuration tables. */
export class DataManager {
  confs = new Map<string, Map<number | string, unknown>>();
  /** Pictures of the level being played; the battle gives them back. */
  skinConf = new Set<Asset>();
  /** What the level's enemies need, likewise. */
  monsterConf = new Set<Asset>();
  /** The save was found in the record keys rather than under the legacy key. */
  readMewData = false;
  dataCache = new Map<string, unknown>();

  constructor() {
    this.init();
  }

  /** The storage key of a record, 1 to 4. */
  recordKey(index: number): string {
    return vq.adMgr.curAppID + DATA_KEY[index];
  }

  init(): boolean {
    vq.log("DataManager -> init()");
    const legacy = this.read(LEGACY_KEY);
    if (isRecord(legacy)) {
      this.dataCache.set(LEGACY_KEY, legacy);
      // A carrying-over that broke off has left newer records beside the legacy one.
    } else if (legacy !== undefined) {
      engine.storage.removeItem(LEGACY_KEY);
    }
    for (let index = 1; index < KEY_INDEX.DATA_KEY_MAX; index++) {
      const key = this.recordKey(index);
      const value = this.read(key);
      if (value !== undefined) this.dataCache.set(key, value);
    }
    this.readMewData = !this.dataCache.has(LEGACY_KEY);
    return true;
  }

  /** The decoded value, or nothing when there is none; what doesn't decode is removed. */
  private read(key: string): unknown {
    const text = engine.storage.getItem(key);
    if (!text) return undefined;
    try {
      return JSON.parse(text);
    } catch (error) {
      vq.log(`DataManager -> init(${key}) error.`, error);
      engine.storage.removeItem(key);
      return undefined;
    }
  }

  isReadNew(): boolean {
    return this.readMewData;
  }

  readData(key: string): unknown {
    return this.dataCache.get(key) ?? "{}";
  }

  /** False when the device refused it; the old stored text is then still there. */
  writeData(key: string, value: unknown): boolean {
    this.dataCache.set(key, value);
    try {
      engine.storage.setItem(key, JSON.stringify(value));
      return true;
    } catch (error) {
      vq.log(`DataManager -> writeData(${key}) error.`, error);
      engine.events.emit("WRITE_DATA_ERR", error);
      return false;
    }
  }

  get legacyData(): Record<string, unknown> {
    return (this.dataCache.get(LEGACY_KEY) ?? {}) as Record<string, unknown>;
  }

  cleanOldData(): void {
    this.cleanKeyData(LEGACY_KEY);
  }

  cleanKeyData(key: string): void {
    this.dataCache.set(key, {});
    engine.storage.removeItem(key);
  }

  /** Keeps a second copy of the records under the name of whose they are. */
  putAside(owner: number | "guest"): void {
    for (let index = 1; index < KEY_INDEX.DATA_KEY_MAX; index++) {
      const key = this.recordKey(index);
      try {
        engine.storage.setItem(`${key}_${owner}`, engine.storage.getItem(key) ?? "");
      } catch (error) {
        vq.log(`DataManager -> putAside(${key}) error.`, error);
      }
    }
  }

  /** The records that were put aside for a player are the ones to read now; without any he begins anew. */
  takeOut(owner: number): void {
    for (let index = 1; index < KEY_INDEX.DATA_KEY_MAX; index++) {
      const key = this.recordKey(index);
      this.dataCache.set(key, this.read(`${key}_${owner}`) ?? "{}");
      engine.storage.removeItem(`${key}_${owner}`);
    }
  }

  cleanData(): void {
    this.dataCache.clear();
    for (let index = 1; index < KEY_INDEX.DATA_KEY_MAX; index++)
      engine.storage.removeItem(this.recordKey(index));
  }

  /** Loads every configuration table; a failure asks the player to try again. */
  loadConf(): Promise<Asset<"json">[]> {
    return new Promise((resolve) => {
      const load = () =>
        vq.assetManager.LoadDir("json", "json", (error, assets) => {
          if (error) {
            vq.offerRetry("资源加载失败", load);
            return;
          }
          for (const asset of assets) {
            vq.assetManager.DecCache(asset);
            const rows = asset.data as { id: number | string }[];
            this.confs.set(asset.name, new Map(rows.map((row) => [row.id, row])));
          }
          resolve(assets);
        });
      load();
    });
  }

  /** The rows of a table by id, in table order; nothing before the tables are loaded. */
  getConf<N extends TableName>(name: N): Table<N> {
    const conf = this.confs.get(name);
    if (!conf) vq.log("改配置不存在", name);
    return (conf ?? new Map()) as Table<N>;
  }
}
