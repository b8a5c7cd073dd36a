import { register, type SceneNode } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { Claw } from "@/game/player/views/Claw";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";

/** The living tentacles around a head: the player's own, or those of any list. */
export class OctopusClaws extends Component {
  static {
    register(OctopusClaws, "OctopusClaws");
  }
  /** Children that take the tentacles by turns, so that a head or a second movement comes between; none is this node. */
  layers: string[] = [];
  /** Plain ones stand in for those that are missing. */
  fewest = 0;
  private claws: readonly number[] | null = null;

  protected override onStart(): void {
    this.dress();
  }

  /** Shows these from now on; null is whatever the player owns. */
  show(claws: readonly number[] | null): void {
    this.claws = claws;
    this.dress();
  }

  dress(): void {
    const { dataManager, resManager, userManager } = GameManager;
    const pool = resManager.rolePools.getPool("claw");
    if (!pool) return;
    const own = this.claws ?? userManager.UserData.clawsID;
    const missing = Math.max(0, this.fewest - own.length);
    const claws = [...own, ...Array<number>(missing).fill(PLAIN_CLAW)];
    const angles = getClawAngleList(claws.length);
    const arms = claws.map((id, slot) => ({ id, slot }));
    this.holders.forEach((holder, turn, { length }) => {
      const part = arms.filter(({ slot }) => slot % length === turn);
      recycle(holder, part.length);
      fillList(holder, pool, part, (node, { id, slot }) => {
        const row = dataManager.getConf("claws").get(id);
        if (row) node.need(Claw).Init(row, angles[slot]);
        // Neighbours curl opposite ways.
        node.get("body").scaleX = slot % 2 ? 1 : -1;
      });
    });
  }

  /** The view of one tentacle, by its place in the list. */
  clawAt(slot: number): SceneNode | undefined {
    const { holders } = this;
    return holders[slot % holders.length].children[Math.floor(slot / holders.length)];
  }

  private get holders(): SceneNode[] {
    return this.layers.length ? this.layers.map((name) => this.node.get(name)) : [this.node];
  }

  /** The pool outlives this screen. */
  protected override onDisable(): void {
    for (const holder of this.holders) recycle(holder);
  }
}

/** Gives back all tentacles but the first ones. */
function recycle(holder: SceneNode, kept = 0): void {
  const pool = GameManager.resManager.rolePools.getPool("claw");
  for (const node of holder.children.slice(kept)) {
    node.need(Claw).onRecycle();
    pool?.put(node);
  }
}
