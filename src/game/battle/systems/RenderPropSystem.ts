/*
 * Shows enemy projectiles and the marks that heavy blows leave or announce on the ground.
 * Projectile views come from pools, are kept by entity id and follow their components in update.
 * Marks have no entity: they live in a set of their own, and update counts their seconds down.
 * Warnings are marks too, but they grow clearer with time and also end when the game does.
 */
import type { Point } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { EffectLayer } from "@/game/battle/effects/EffectLayer";
import type { FrameEffect } from "@/game/battle/effects/FrameEffect";
import { PropComponent } from "@/game/monsters/components/PropComponent";
import { Prop } from "@/game/monsters/views/Prop";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** The thrown hatchet sticks in the ground for a while. */
const HATCHET = 10004;
const STUCK_HATCHET = 10003;
const TARGET_MARK = 10001;
/** Opacity of a mark whose blow is still far off. */
const EARLY = 120;
const CRATER = 10004;
const DEBRIS = 20001;
const LIGHT_SHAKE = 2;
/** The boom of a bursting machine, from further away. */
const SLAM = { sound: 20, loudness: 0.7 };

/** Something on the ground that stays for some seconds of the battle: a pause must not use them up. */
interface Mark {
  effect: FrameEffect;
  /**
   * Seconds still to go, lowered by update; the mark ends at 0 or below.
   */
  left: number;
  /**
   * The full time, kept unchanged because the opacity of a warning depends on the share that is
   * left.
   */
  seconds: number;
  /** Of a blow that is still to come. */
  isWarning: boolean;
}

/** Shows enemy projectiles, and the marks and craters of heavy blows. */
export class RenderPropSystem extends ECSSystem {
  static readonly NAME = "RenderPropSystem";

  /** By entity id. */
  readonly props = new Map<string, Prop>();
  private readonly marks = new Set<Mark>();

  constructor(private readonly battleView: Battle) {
    super(RenderPropSystem.NAME);
    this.on(ECSEvents.GAME_CLEAR, () => {
      for (const id of this.props.keys()) this.recycle(id);
    });
    this.on(ECSEvents.RENDER_CREARTE_PROP, this.create);
    this.on(ECSEvents.RENDER_DEL_PROP, this.remove);
    this.on(ECSEvents.RENDER_TAG_MAP, this.warn);
    // This listener sits on the global event bus and not among the battle's own events, so unload
    // has to take it off.
    vq.event.add(vq.event.events.Game_End, this, this.endWarnings);
    this.on(ECSEvents.RENDER_DES_ROAD, (position: Point, seconds: number) => {
      this.effects.addParticEffect(DEBRIS, position, true, "particle/tankboss_crater_particle1");
      this.mark(CRATER, position, seconds, 2.5);
      battleView.cameraControl.VibrationScreen(LIGHT_SHAKE);
      GameManager.AudioMgr.playQuietly(SLAM.sound, SLAM.loudness);
    });
    const { effectControl } = battleView.mapControl;
    this.on(ECSEvents.RENDER_PROP_EFFECT, effectControl.addExplosionEffect, effectControl);
  }

  override unload(): void {
    vq.event.removeAll(this);
  }

  private get effects() {
    return this.battleView.mapControl.effectControl;
  }

  private create(prop: PropComponent): void {
    // The row names the pool; recycle reads the same name from the view's row, so the node returns
    // where it came from.
    const node = GameManager.resManager.mapPools.getPool(prop.conf.res)!.get();
    node.setPosition(prop.pos.x, prop.pos.y);
    this.effects.effectRoot.addChild(node);
    const view = node.need(Prop);
    view.Init(prop.conf);
    this.props.set(prop.entityID, view);
  }

  private recycle(entityID: string): void {
    const view = this.props.get(entityID);
    // An id whose view is already gone is ignored, which keeps a node from being returned twice.
    if (!view) return;
    this.props.delete(entityID);
    GameManager.resManager.mapPools.getPool(view.conf.res)!.put(view.node);
  }

  private remove({ entityID, conf, pos }: PropComponent): void {
    this.recycle(entityID);
    // A row without dieEffect leaves nothing behind, and this comes before the hatchet is
    // considered.
    if (!conf.dieEffect) return;
    if (conf.id === HATCHET) this.mark(STUCK_HATCHET, pos, 2, 2);
    else this.effects.addExplosionEffect(conf.dieEffect, pos);
  }

  /** Under everybody's feet. */
  private mark(id: number, position: Point, seconds: number, scale: number, isWarning = false): void {
    const effect = this.effects.addFrameEffect(id, position, false, EffectLayer.GROUND, scale);
    // Set at once, so the mark does not show at full strength until the next update.
    if (isWarning) effect.node.opacity = EARLY;
    this.marks.add({ effect, left: seconds, seconds, isWarning });
  }

  /** The clearer the sooner the blow falls. */
  private warn(position: Point, seconds: number, id = TARGET_MARK): void {
    this.mark(id, position, seconds, 2, true);
  }

  private endWarnings(): void {
    // endMark deletes from the set during the walk, which a Set allows.
    for (const mark of this.marks) if (mark.isWarning) this.endMark(mark);
  }

  private endMark(mark: Mark): void {
    this.marks.delete(mark);
    mark.effect.Recycle();
  }

  override update(dt: number): void {
    for (const mark of this.marks) {
      mark.left -= dt;
      // Rises evenly from 120 to 255. For a warning of 2 seconds with 1 left it is 255 - 135 * 1 /
      // 2 = 187.5. A mark of 0 seconds has ended in the branch above, so the division never sees a
      // zero.
      if (mark.left <= 0) this.endMark(mark);
      else if (mark.isWarning) mark.effect.node.opacity = 255 - ((255 - EARLY) * mark.left) / mark.seconds;
    }
    for (const { entityID, angle, pos, scaleX, scaleY } of this.ecs.components.all(PropComponent)) {
      const view = this.props.get(entityID);
      if (!view) continue;
      view.node.angle = angle;
      view.node.setPosition(pos.x, pos.y);
      // Multiplies the view's own scale, not the node's present one, which would grow or shrink
      // further with each frame.
      view.node.scaleX = view.scaleX * scaleX;
      view.node.scaleY = view.scaleY * scaleY;
    }
  }
}
