/*
 * Takes effect nodes from named pools, hangs them in a layer of the map and hands their components
 * to the caller. The add methods go through take, which notes the effect and its pool in out;
 * giveBack needs that note to return the node to the pool it came from. The effects' own recycle
 * methods lead to giveBack as well, so an early end, a natural end and the return home share one
 * path.
 */
import { engine, type Point, register, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { EffectLayer } from "./EffectLayer";
import { ExplosionEffect } from "./ExplosionEffect";
import { FrameEffect } from "./FrameEffect";
import { LimitShieldEffect } from "./LimitShieldEffect";
import { ParticleEffect } from "./ParticleEffect";

type Effect = ExplosionEffect | FrameEffect | ParticleEffect | LimitShieldEffect;

/** Lends out the effects of the battle map. Holders may end theirs early; home-going ends them all. */
export class EffectControl extends Component {
  static {
    register(EffectControl, "EffectControl");
  }
  effectRoot!: SceneNode;
  private layers!: Record<EffectLayer, SceneNode>;
  /** Everything that is out, with the pool it belongs to. */
  private readonly out = new Map<Effect, string>();

  protected override onAwake(): void {
    vq.event.add(vq.event.events.Game_BackHome, this, this.recyclAllEffect);
    const map = this.node.parent!;
    this.effectRoot = this.node.get("effectRoot");
    // The main layer lies under this node, the other three are looked up from its parent, so this
    // node must already hang in the map when it wakes.
    this.layers = {
      [EffectLayer.MAIN]: this.effectRoot,
      [EffectLayer.GROUND]: map.get("groundEffect"),
      [EffectLayer.FLY]: map.get("flyEffect"),
      [EffectLayer.WRECK]: map.get("wreckEffect"),
    };
  }

  /** `jitter` moves it a little, up to `range` each way. */
  addExplosionEffect(
    id: number,
    position: Point,
    recycle = true,
    jitter = true,
    range: Point = { x: 50, y: 50 },
    layer = EffectLayer.MAIN,
  ): ExplosionEffect {
    const effect = this.take("explosion", this.layers[layer], ExplosionEffect);
    effect.initEffect(id, recycle);
    // With a range of 50, a random value of 0.75 shifts by (1.5 - 1) * 50 = 25 and 0.25 shifts by
    // -25.
    const shift = (most: number) => (jitter ? (engine.random() * 2 - 1) * most : 0);
    effect.node.setPosition(position.x + shift(range.x), position.y + shift(range.y));
    return effect;
  }

  addFrameEffect(
    id: number,
    position: Point,
    recycle = true,
    layer = EffectLayer.MAIN,
    scale = 1,
  ): FrameEffect {
    const effect = this.take("frameEffect", this.layers[layer], FrameEffect);
    effect.InitEffect(id, recycle);
    // InitEffect sets the scale back to 1, so the caller's scale has to be applied after it.
    effect.node.scale = scale;
    effect.node.setPosition(position.x, position.y);
    return effect;
  }

  /** `picture` replaces the particles' own. */
  addParticEffect(id: number, position: Point, recycle = true, picture = ""): ParticleEffect {
    const conf = GameManager.dataManager.getConf("effect").get(id)!;
    // The url of the row serves as the name of the pool.
    const effect = this.take(conf.url, this.effectRoot, ParticleEffect);
    effect.initEffect(position, recycle, picture);
    return effect;
  }

  addShieldEffect(position: Point): LimitShieldEffect {
    const effect = this.take("limitShieldEffect", this.effectRoot, LimitShieldEffect);
    effect.node.setPosition(position.x, position.y);
    return effect;
  }

  private take<T extends Effect>(pool: string, layer: SceneNode, type: new () => T): T {
    const node = GameManager.resManager.effectPool.getPool(pool)!.get();
    layer.addChild(node);
    const effect = node.need(type);
    effect.effectControl = this;
    this.out.set(effect, pool);
    return effect;
  }

  /** A second recycle of the same effect does nothing. */
  giveBack(effect: Effect): void {
    const pool = this.out.get(effect);
    if (!pool) return;
    // Forgotten before the clean-up starts, so a recycle called from within it finds no pool and
    // the node can't be put back twice.
    this.out.delete(effect);
    effect.unscheduleAllCallbacks();
    effect.onRecycle();
    GameManager.resManager.effectPool.getPool(pool)!.put(effect.node);
  }

  recyclAllEffect(): void {
    // Walks a copy of the keys, because giveBack removes entries from the map meanwhile.
    for (const effect of [...this.out.keys()]) this.giveBack(effect);
  }
}
