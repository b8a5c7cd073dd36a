import type { Asset } from "@/engine";
import { NodePool } from "./NodePool";
import { vq } from "./vq";

/** A group of pools, one for each prefab of a table; they are found by the prefab's file name. */
export class PoolManage {
  private pools = new Map<string, NodePool>();
  private poolList: NodePool[] = [];
  isInit = false;

  constructor(readonly conf: Record<string, string>) {}

  addPool(prefab: Asset<"prefab">, theoryCount?: number): void {
    const pool = new NodePool(prefab, theoryCount);
    this.pools.set(prefab.name, pool);
    this.poolList.push(pool);
  }

  getPool(name: string): NodePool | undefined {
    return this.pools.get(name);
  }

  /** Loads the prefabs. After a failure the player can have it tried again, until it works. */
  LoadPoolConf(bundle = "res"): Promise<Asset<"prefab">[]> {
    const paths = Object.values(this.conf);
    return new Promise((resolve) => {
      const load = () =>
        vq.assetManager.Load(
          paths,
          "prefab",
          (error, prefabs) => {
            if (error) {
              vq.log(error, paths);
              vq.offerRetry("资源加载失败", load);
              return;
            }
            for (const prefab of prefabs) this.addPool(prefab);
            this.isInit = true;
            resolve(prefabs);
          },
          undefined,
          bundle,
        );
      load();
    });
  }

  destroy(): void {
    this.clearPool();
  }

  clearPool(): void {
    for (const pool of this.poolList) pool.destroy();
    this.pools.clear();
    this.poolList = [];
  }
}
