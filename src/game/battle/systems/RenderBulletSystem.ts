/*
 * Keeps a pooled view on the map for bullets and tongues from the event that creates them to the
 * one that removes them. Both maps go by entity id, so a removal event finds its view from the id
 * alone. Creation takes a node from a pool and files its view; removal and GAME_CLEAR go through
 * recycle, which undoes both. In between, update copies the bullets' angle and position from their
 * components to the nodes.
 */
import type { Battle } from "@/game/battle/Battle";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { BulletComponent } from "@/game/player/components/BulletComponent";
import type { TongueComponent } from "@/game/player/components/TongueComponent";
import { Bullet } from "@/game/player/views/Bullet";
import { Tongue } from "@/game/player/views/Tongue";
import { GameManager } from "@/game/services/GameManager";
import type { NodePool } from "@/vq/scripts/NodePool";

/** Shows the octopus's bullets and tongues. */
export class RenderBulletSystem extends ECSSystem {
  static readonly NAME = "RenderBulletSystem";

  /** By entity id. */
  readonly bullets = new Map<string, Bullet>();
  readonly tongues = new Map<string, Tongue>();
  private readonly bulletConf = GameManager.dataManager.getConf("bullet");
  private readonly pool = GameManager.resManager.mapPools.getPool("bullet")!;
  private readonly tonguePool = GameManager.resManager.mapPools.getPool("tongue")!;

  constructor(private readonly battleView: Battle) {
    super(RenderBulletSystem.NAME);
    this.on(ECSEvents.RENDER_CREATE_BULLET, this.createBullet);
    this.on(ECSEvents.RENDER_CREATE_TONGUE, this.createTongue);
    this.on(ECSEvents.RENDER_DEY_BULLET, (id: string) => recycle(this.bullets, id, this.pool));
    this.on(ECSEvents.RENDER_DEY_TONGUE, (id: string) => recycle(this.tongues, id, this.tonguePool));
    this.on(ECSEvents.GAME_CLEAR, () => {
      // Recycling deletes the current key during the walk, which a Map iterator allows.
      for (const id of this.bullets.keys()) recycle(this.bullets, id, this.pool);
      for (const id of this.tongues.keys()) recycle(this.tongues, id, this.tonguePool);
    });
  }

  private createBullet(entityID: string, bulletID: number, clawID?: number): void {
    const conf = this.bulletConf.get(bulletID);
    const bullet = this.ecs.entities.getComponetByID(entityID, BulletComponent);
    // Checked before a node leaves the pool, so an unknown row or a bullet that is already gone
    // costs no node.
    if (!conf || !bullet) return;
    const node = this.pool.get();
    this.battleView.mapControl.bullets.addChild(node);
    const view = node.need(Bullet);
    view.init(conf, bullet.pos, clawID);
    this.bullets.set(entityID, view);
  }

  /** The view follows its tongue by itself. */
  private createTongue(tongue: TongueComponent): void {
    const node = this.tonguePool.get();
    this.battleView.mapControl.bullets2.addChild(node);
    const view = node.need(Tongue);
    view.init(tongue);
    this.tongues.set(tongue.entityID, view);
  }

  override update(): void {
    for (const { entityID, angle, pos } of this.ecs.components.all(BulletComponent)) {
      const node = this.bullets.get(entityID)?.node;
      // A component may have no view, for instance when createBullet gave up on it.
      if (!node) continue;
      node.angle = angle;
      node.setPosition(pos.x, pos.y);
    }
  }
}

/**
 * Drops the view from its map before the node goes back, so a second removal for the same id
 * returns early and cannot put one node into the pool twice. The pool must be the one the node was
 * taken from.
 */
function recycle(views: Map<string, Bullet | Tongue>, id: string, pool: NodePool): void {
  const view = views.get(id);
  if (!view) return;
  views.delete(id);
  view.onRecycle();
  pool.put(view.node);
}
