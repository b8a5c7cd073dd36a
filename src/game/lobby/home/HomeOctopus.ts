/*
 * Fills the octopus's two layers with claw nodes from a shared pool and makes it hop when touched.
 * It dresses on start and again whenever the tentacles are refreshed; on disabling, the claws go
 * back to the pool.
 */
import { register, tween } from "@/engine";
import { getClawAngleList } from "@/game/player/clawAngles";
import { Claw } from "@/game/player/views/Claw";
import { GameManager } from "@/game/services/GameManager";
import { PLAIN_CLAW } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { fillList } from "@/vq/scripts/fillList";
import { vq } from "@/vq/scripts/vq";

/** A young octopus shows as many arms as any other; those that it lacks are plain. */
const FULL = 8;

/** Dresses the big octopus with the player's own tentacles, by turns in its two layers. */
export class HomeOctopus extends Component {
  static {
    register(HomeOctopus, "HomeOctopus");
  }

  private isHopping = false;

  protected override onAwake(): void {
    this.node.on("touch-end", this.hop, this);
    vq.event.add(vq.event.events.refreshTentacle, this, this.dress);
  }

  protected override onStart(): void {
    this.dress();
  }

  /** It is glad about a touch. */
  private hop(): void {
    if (this.isHopping) return;
    this.isHopping = true;
    const { node } = this;
    // Read at rest, since the flag lets no second hop begin before the first has ended. Otherwise
    // a squashed pose would be taken for the one to return to.
    const { scale, y } = node;
    GameManager.AudioMgr.playTick();
    tween(node)
      .to(0.09, { scaleX: 1.1 * scale, scaleY: 0.88 * scale, y: y - 10 }, "quadOut")
      .to(0.16, { scaleX: 0.95 * scale, scaleY: 1.07 * scale, y: y + 34 }, "quadOut")
      .to(0.16, { scaleX: 1.06 * scale, scaleY: 0.94 * scale, y: y - 4 }, "quadIn")
      .to(0.2, { scaleX: scale, scaleY: scale, y }, "backOut")
      .call(() => {
        this.isHopping = false;
      })
      .start();
  }

  dress(): void {
    const { dataManager, resManager, userManager } = GameManager;
    const pool = resManager.rolePools.getPool("claw");
    if (!pool) return;
    const own = userManager.UserData.clawsID;
    // Three owned claws are followed by five plain ones. With more than eight nothing is added,
    // and the angles are made for the longer list.
    const missing = Math.max(0, FULL - own.length);
    const claws = [...own, ...Array<number>(missing).fill(PLAIN_CLAW)];
    const angles = getClawAngleList(claws.length);
    const arms = claws.map((id, slot) => ({ id, slot }));
    ["Tentacle", "Tentacle2"].forEach((layer, turn) => {
      // Even slots go to the first layer, odd ones to the second. Each arm keeps its slot in the
      // whole list, so its angle still fits after the split.
      const part = arms.filter(({ slot }) => slot % 2 === turn);
      fillList(this.node.get(layer), pool, part, (node, { id, slot }) => {
        const row = dataManager.getConf("claws").get(id);
        if (row) node.need(Claw).Init(row, angles[slot]);
      });
    });
  }

  /** The pool outlives this screen. */
  protected override onDisable(): void {
    const pool = GameManager.resManager.rolePools.getPool("claw");
    for (const layer of ["Tentacle", "Tentacle2"]) {
      // Looping over a copy keeps the walk complete even if the pool takes nodes out of the layer.
      for (const node of [...this.node.get(layer).children]) {
        node.need(Claw).onRecycle();
        pool?.put(node);
      }
    }
  }
}
