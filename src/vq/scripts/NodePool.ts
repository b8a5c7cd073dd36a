import { Asset, copyNode, engine, SceneNode } from "@/engine";
import { requests } from "./requests";
import { vq } from "./vq";

/** Ready copies of one template. Whoever takes one puts it back instead of destroying it. */
export class NodePool {
  /** The idle ones, inactive and without a parent; the one that has waited longest comes first. */
  private pool: SceneNode[] = [];
  private idle = new Set<SceneNode>();
  /** How many this pool has ever made. */
  historiCount = 0;

  constructor(
    private _prefab: Asset<"prefab"> | SceneNode,
    public theoryCount = 0,
  ) {}

  get length(): number {
    return this.pool.length;
  }

  /** An active node that has no parent yet. */
  get(): SceneNode {
    const first = this.pool.shift();
    if (first) this.idle.delete(first);
    // One that its former user still shows is his; it leaves the pool.
    const node = first?.isValid && !first.activeInHierarchy ? first : this.make();
    node.active = true;
    return node;
  }

  put(node: SceneNode | null | undefined): void {
    if (!node || this.idle.has(node)) return;
    requests.drop(node);
    node.active = false;
    node.removeFromParent();
    this.idle.add(node);
    this.pool.push(node);
  }

  creatNode(): void {
    this.put(this.make());
  }

  private make(): SceneNode {
    this.historiCount++;
    return this._prefab instanceof SceneNode ? copyNode(this._prefab) : this._prefab.data();
  }

  /** Makes nodes in the background, one each time, until the pool has made that many. */
  autoHatch(count: number, ms: number): void {
    this.theoryCount = count;
    const timer = engine.clock.every(ms, () => {
      if (this.historiCount < this.theoryCount) {
        this.creatNode();
        return;
      }
      engine.clock.cancel(timer);
      vq.log("孵化完成", this._prefab.name);
    });
  }

  destroy(): void {
    this.theoryCount = 0;
    for (const node of this.pool) node.destroy();
    this.pool = [];
    this.idle.clear();
    if (this._prefab instanceof Asset) vq.assetManager.DecCache(this._prefab);
  }
}
