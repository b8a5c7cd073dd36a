/*
 * Loads a battle's assets and remembers them in two sets of `DataManager`: scene and effect
 * pictures in `skinConf`, enemies in `monsterConf`. `reloadScene` and `reloadMonsters` empty their
 * set before they load, while `loadEffects` only adds to `skinConf`, so it belongs after
 * `reloadScene`. No load rejects on failure: the player is offered a retry, and the promise stays
 * pending until an attempt succeeds.
 */
import { type Asset, engine, library } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { Table } from "./DataManager";
import { GameManager } from "./GameManager";
import { SelectGameMode } from "./gameData";
import type { MultiWaveRow } from "./rows/battleRows";

const BUNDLE = "gameRes";
/** The particles' pictures lie on the same pages as all effects. */
const EFFECTS = "particle";

/** Loads what a battle shows and keeps it in `DataManager`, so that the battle can give it back. */
export class LoadManager {
  get monsterConf(): Table<"monster"> {
    return GameManager.dataManager.getConf("monster");
  }

  loadBundle(): Promise<void> {
    return new Promise((resolve) => {
      const load = () =>
        engine.assets.loadBundle(BUNDLE, (error) => {
          if (error) vq.offerRetry("资源加载失败", load);
          else resolve();
        });
      load();
    });
  }

  /** The pictures of a level's look and, unless they may follow later, of what bursts and flies in all of them. */
  async reloadScene(skin: string, withEffects = true): Promise<Asset[]> {
    // Clearing only drops the references. Whatever still has to be given back must be read from
    // the set before this call.
    GameManager.dataManager.skinConf.clear();
    const folders = [`texture/scene/${skin}`, ...(withEffects ? [EFFECTS] : [])];
    return (await Promise.all(folders.map((folder) => this.loadForLevel(folder)))).flat();
  }

  /** For a level that has begun without them. */
  loadEffects(): Promise<Asset[]> {
    return this.loadForLevel(EFFECTS);
  }

  private async loadForLevel(folder: string): Promise<Asset[]> {
    const assets = await this.loadFolder(folder);
    for (const asset of assets) GameManager.dataManager.skinConf.add(asset);
    return assets;
  }

  /** Every enemy that the level's waves bring, once. */
  loadMonsterArr(levelId: number): number[] {
    // Co-operation takes one step more: its waves are ids, which `loadMultiWave` looks up, and an
    // unknown id adds no enemies. In the other modes the waves hold their monsters directly.
    const { customManager } = GameManager;
    const monsters =
      customManager.curSelectMode === SelectGameMode.COOPERATION
        ? customManager.multiLevelConf
            .get(levelId)
            ?.parts.flatMap((part) => part.waves.flatMap((waves) => waves.wave))
            .flatMap((wave) => this.loadMultiWave(wave)?.monsterLists ?? [])
        : customManager.levelConf
            .get(levelId)
            ?.parts.flatMap((part) => part.wave.flatMap((wave) => wave.monsters));
    // The order of first appearance is kept, so 3, 5, 3 gives 3, 5. An unknown level gives an
    // empty list.
    return [...new Set(monsters?.map((monster) => monster.id))];
  }

  loadMultiWave(waveId: number): MultiWaveRow | undefined {
    return GameManager.customManager.multiWavesConf.get(waveId);
  }

  async reloadMonsters(ids: number[]): Promise<void> {
    const { monsterConf } = GameManager.dataManager;
    monsterConf.clear();
    // All ids load side by side, but the set is filled only once every one has finished; a single
    // pending retry holds back the rest.
    const loads = ids.map((id) => new Promise<Asset[]>((resolve) => this.reloadMonster(id, resolve)));
    for (const assets of await Promise.all(loads)) for (const asset of assets) monsterConf.add(asset);
  }

  reloadMonster(id: number, done: (assets: Asset[]) => void): void {
    const row = this.monsterConf.get(id);
    if (!row) {
      // `done` must be called here too, or `reloadMonsters` would wait forever on an id without a
      // row.
      done([]);
      return;
    }
    const { res } = row;
    // Type 1 is a single picture, type 2 a skeleton in a folder of its own name (`res` 7 gives
    // `skeleton/monster/7/7`), and anything else a whole folder of pictures.
    if (row.resType === 1) this.loadOne(`texture/monster/${res}`, "picture").then(done);
    else if (row.resType === 2) this.loadOne(`skeleton/monster/${res}/${res}`, "skeleton").then(done);
    else this.loadFolder(`texture/monster/${res}`).then(done);
  }

  private loadOne(path: string, kind: "picture" | "skeleton"): Promise<Asset[]> {
    // The lookup needs the bundle name in front of the path, whereas `Load` takes the bundle as a
    // separate argument.
    if (!library.find(kind, `${BUNDLE}/${path}`)) {
      // A missing drawing is no reason to keep a stage closed.
      vq.log("资源不存在", path);
      return Promise.resolve([]);
    }
    return new Promise((resolve) => {
      const load = () =>
        vq.assetManager.Load(
          path,
          kind,
          (error, asset) => {
            // A missing asset counts as a failure even without an error. The retry runs the same
            // `load`, so its success resolves the original promise.
            if (asset && !error) resolve([asset as Asset]);
            else this.onFailure(path, error, load);
          },
          undefined,
          BUNDLE,
        );
      load();
    });
  }

  private loadFolder(path: string): Promise<Asset[]> {
    return new Promise((resolve) => {
      const load = () =>
        vq.assetManager.LoadDir(
          path,
          "picture",
          (error, assets) => {
            if (!error) resolve(assets as Asset[]);
            else this.onFailure(path, error, load);
          },
          undefined,
          BUNDLE,
        );
      load();
    });
  }

  private onFailure(path: string, error: unknown, again: () => void): void {
    vq.log("资源加载失败", path, error);
    vq.offerRetry("资源加载失败", again);
  }
}
