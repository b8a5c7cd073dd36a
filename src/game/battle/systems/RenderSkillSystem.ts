/*
 * Shows skills that last for a while as frame effects, one for each skill entity. The type in the
 * skill's row selects a look, which says which component holds the position and how the effect is
 * drawn. Creation files the effect by entity id, update moves it by its component, and removal
 * recycles it. Whirlpools and missiles are placed every frame, lines and beams once.
 */
import type { Battle } from "@/game/battle/Battle";
import { type ComponentType, ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { EffectLayer } from "@/game/battle/effects/EffectLayer";
import type { FrameEffect } from "@/game/battle/effects/FrameEffect";
import { FireRadiationComponent } from "@/game/player/components/FireRadiationComponent";
import { LasingAtkComponent } from "@/game/player/components/LasingAtkComponent";
import type { SkillComponent } from "@/game/player/components/SkillComponent";
import { SkyDownComponent } from "@/game/player/components/SkyDownComponent";
import { TornadoComponent } from "@/game/player/components/TornadoComponent";
import { GameManager } from "@/game/services/GameManager";

/**
 * Ties a skill type to the component that create looks up for the position, and to the drawing
 * settings. Without an opacity the effect is fully opaque.
 */
interface Look {
  component: ComponentType<SkillComponent>;
  layer: EffectLayer;
  scale: number;
  opacity?: number;
}

/** By the `type` of the table `skill`. */
const looks: Record<number, Look> = {
  // Whirlpools come by the dozen: nobody may vanish behind them.
  1: { component: TornadoComponent, layer: EffectLayer.GROUND, scale: 1, opacity: 190 },
  2: { component: FireRadiationComponent, layer: EffectLayer.FLY, scale: 1 },
  3: { component: LasingAtkComponent, layer: EffectLayer.FLY, scale: 1 },
  4: { component: SkyDownComponent, layer: EffectLayer.MAIN, scale: 2 },
};

/** Degrees a second. */
const WHIRL = -1000;

/** Shows the lasting effects of skills. */
export class RenderSkillSystem extends ECSSystem {
  static readonly NAME = "RenderSkillSystem";

  /** By entity id. */
  readonly effects = new Map<string, FrameEffect>();
  private readonly skillConf = GameManager.dataManager.getConf("skill");

  constructor(private readonly battleView: Battle) {
    super(RenderSkillSystem.NAME);
    this.on(ECSEvents.RENDER_CREATE_SKILL, this.create);
    this.on(ECSEvents.RENDER_DEY_SKILL, this.remove);
  }

  private create(entityID: string, skillID: number): void {
    const row = this.skillConf.get(skillID);
    const look = row && looks[row.type];
    const skill = look && this.ecs.entities.getComponetByID(entityID, look.component);
    // A skill needs a row, a look for its type and the matching component. Type 3, for example,
    // needs a LasingAtkComponent on the entity; a type that looks does not list is not shown.
    if (!row || !look || !skill) return;
    const { effectControl } = this.battleView.mapControl;
    const effect = effectControl.addFrameEffect(row.effectRes, skill.pos, false, look.layer, look.scale);
    effect.node.opacity = look.opacity ?? 255;
    this.effects.set(entityID, effect);
  }

  private remove(entityID: string): void {
    // An id without an effect does nothing here, so a skill that was never shown can be removed
    // like the others.
    this.effects.get(entityID)?.Recycle();
    this.effects.delete(entityID);
  }

  override update(dt: number): void {
    const { components } = this.ecs;
    for (const { entityID, pos } of components.all(TornadoComponent)) {
      const node = this.effects.get(entityID)?.node;
      if (!node) continue;
      // Adds to the node's own angle, as the whirl is for show and does not come from the
      // component: a frame of 0.02 seconds turns it by -20 degrees.
      node.angle += WHIRL * dt;
      node.setPosition(pos.x, pos.y);
    }
    for (const line of components.all(FireRadiationComponent)) this.placeOnce(line);
    // Beams take the same path as fire lines: placed once, then left alone.
    for (const beam of components.all(LasingAtkComponent)) this.placeOnce(beam);
    for (const missile of components.all(SkyDownComponent)) this.place(missile);
  }

  /**
   * Returns the effect it moved, or undefined if there is none, so that placeOnce can tell whether
   * the placing took place.
   */
  private place({ entityID, angle, pos }: SkillComponent): FrameEffect | undefined {
    const effect = this.effects.get(entityID);
    if (effect) {
      effect.node.angle = angle;
      effect.node.setPosition(pos.x, pos.y);
    }
    return effect;
  }

  /** A line stays where it was drawn. */
  private placeOnce(line: FireRadiationComponent): void {
    if (line.isInitSet) return;
    const effect = this.place(line);
    // The flag below is set after this check, so a line whose effect does not exist yet is tried
    // again in the next frame.
    if (!effect) return;
    line.isInitSet = true;
    // The stretch goes to the inner body node, while place sets angle and position on the outer
    // one.
    effect.bodyAni.node.scaleX = line.scaleX;
    effect.bodyAni.node.scaleY = 1;
  }
}
