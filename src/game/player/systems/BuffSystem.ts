/*
 * Puts timed effects on monsters and takes them off again. CREATE_BUFF gives the monster a buff
 * entity and enters it in the monster's buffs under the buff's id. From then on each frame counts
 * it down and, unless it acts only once, fires it at intervals. When its time is up, its sum is
 * undone, the entry cleared and the entity deleted.
 */
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { GameManager } from "@/game/services/GameManager";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { BuffComponent } from "../components/BuffComponent";

/**
 * As a triggerTime, this means that the effect is applied once, on creation, and not repeated.
 */
const ONCE = -1;
const SLOWING = 1;

/** Runs the passing effects on monsters. */
export class BuffSystem extends ECSSystem {
  static readonly NAME = "BuffSystem";
  private readonly buffConf = GameManager.dataManager.getConf("buff");
  private dt = 0;
  private readonly step = (buff: BuffComponent) => this.run(buff, this.dt);

  constructor() {
    super(BuffSystem.NAME);
    this.on(ECSEvents.CREATE_BUFF, this.createBuff);
    this.on(ECSEvents.DEY_BUFF, this.destroy);
  }

  /**
   * A monster holds one buff of an id at most: a second cast only refills the running timer and
   * adds no further slowing. Unknown targets or ids, buildings and batteries are passed over.
   */
  createBuff(id: number, targetID: string): void {
    const monster = this.ecs.entities.getComponetByID(targetID, MonsterComponent);
    const conf = this.buffConf.get(id);
    if (!monster || !conf || isBuilding(monster.conf) || monster.conf.type === MonsterType.BATTERY) return;
    const running = monster.buffs.get(id);
    if (running) {
      running.timer = conf.time;
      this.trigger(ECSEvents.RENDER_UPDATE_BUFF, running.entityID);
      return;
    }
    const buff = this.ecs.entities.add().addComponent(BuffComponent);
    buff.init(conf, targetID);
    monster.buffs.set(id, buff);
    this.trigger(ECSEvents.RENDER_CREATE_BUFF, buff.entityID);
    if (conf.triggerTime === ONCE) this.triggerEffect(buff);
  }

  override update(dt: number): void {
    this.dt = dt;
    this.ecs.components.each(BuffComponent, this.step);
  }

  private run(buff: BuffComponent, dt: number): void {
    if (buff.timer <= 0) {
      this.unEffect(buff);
      return;
    }
    buff.timer -= dt;
    if (buff.conf.triggerTime === ONCE) return;
    buff.triggerTime -= dt;
    if (buff.triggerTime > 0) return;
    // The count restarts from the full interval, dropping the overshoot. With an interval of 0.5
    // and frames of 0.2 it fires on the third frame, at 0.6.
    buff.triggerTime = buff.conf.triggerTime;
    this.triggerEffect(buff);
  }

  private triggerEffect(buff: BuffComponent): void {
    const monster = this.bearer(buff);
    if (!monster) {
      this.destroy(buff.entityID);
      return;
    }
    // Counted so that unEffect can take back exactly what was added: three triggers of 10 add 30,
    // and 10 * 3 comes off at the end.
    buff.applied++;
    if (buff.conf.type === SLOWING) monster.dfMoveSpeedScale += buff.conf.value;
  }

  private unEffect(buff: BuffComponent): void {
    const monster = this.bearer(buff);
    if (monster) {
      if (buff.conf.type === SLOWING) monster.dfMoveSpeedScale -= buff.conf.value * buff.applied;
      monster.buffs.delete(buff.conf.id);
    }
    this.destroy(buff.entityID);
  }

  /**
   * Null when the monster is gone or its entry for this id is another buff, so that a stale buff
   * can't change it.
   */
  private bearer(buff: BuffComponent): MonsterComponent | null {
    const monster = this.ecs.entities.getComponetByID(buff.targetID, MonsterComponent);
    return monster?.buffs.get(buff.conf.id) === buff ? monster : null;
  }

  destroy(id: string): void {
    if (!this.ecs.entities.has(id)) return;
    // Told first: the views still read whom it was on.
    this.trigger(ECSEvents.RENDER_DEY_BUFF, id);
    this.ecs.entities.delete(id);
  }
}
