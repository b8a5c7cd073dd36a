import type { Point } from "@/engine";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { Collide, type Hurt } from "@/game/battle/objects";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { advance } from "@/game/monsters/motion";
import { GameManager } from "@/game/services/GameManager";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { vq } from "@/vq/scripts/vq";
import { breakShells } from "../attacks/breakShells";
import { Touches } from "../attacks/Touches";
import { BulletComponent } from "../components/BulletComponent";
import { touchedBox } from "../mayTouch";

const HOMING = 2;
const BLAST = 2;
/** Side of the square that a blast hits. */
const BLAST_SIZE = 150;
/** A homing bullet flies straight at first. */
const HOMING_AFTER = 200;
const SIGHT = 500;
/** Share of the way to its target's bearing that a homing bullet turns in a frame. */
const TURN = 0.1;

/** Fires, moves and resolves the octopus's bullets. */
export class BulletSystem extends ECSSystem {
  static readonly NAME = "BulletSystem";
  private readonly bulletConf = GameManager.dataManager.getConf("bullet");
  private readonly touches = new Touches(() => this.ecs);
  private readonly blast = new Collide(
    { pos: new Vec2(), angle: 0 },
    { width: BLAST_SIZE, height: BLAST_SIZE },
  );
  private dt = 0;
  private readonly step = (bullet: BulletComponent) => {
    if (!this.onCollide(bullet)) this.move(bullet, this.dt);
  };

  constructor() {
    super(BulletSystem.NAME);
    this.on(ECSEvents.SHOOT_BULLET, this.shoot);
  }

  /** The fixed target is never used: homing bullets choose their own. */
  shoot(id: number, angle: number, hurt: Hurt, pos: Point, _target?: string, sourceID?: number): void {
    const conf = this.bulletConf.get(id);
    if (!conf) {
      vq.log("子弹未配置");
      return;
    }
    const bullet = this.ecs.entities.add().addComponent(BulletComponent);
    bullet.conf = conf;
    bullet.hurt = hurt;
    bullet.pos.x = pos.x;
    bullet.pos.y = pos.y;
    bullet.angle = angle;
    bullet.collide = new Collide(bullet, conf.collide);
    bullet.lightCollide = conf.light ? new Collide(bullet, conf.light) : null;
    this.trigger(ECSEvents.RENDER_CREATE_BULLET, bullet.entityID, id, sourceID);
  }

  override update(dt: number): void {
    this.dt = dt;
    this.ecs.components.each(BulletComponent, this.step);
  }

  /** True when the bullet has met something and is gone. */
  private onCollide(bullet: BulletComponent): boolean {
    breakShells(this.ecs, bullet.collide);
    const met = this.findContact(bullet);
    if (!met) return false;
    if (bullet.conf.atkType === BLAST) this.explode(bullet);
    else if (met.box) this.hit(bullet, met.monster, met.box);
    this.destroy(bullet);
    return true;
  }

  /** The first monster in the way; without a box it was only an obstacle of it. */
  private findContact(bullet: BulletComponent): { monster: MonsterComponent; box?: Collide } | null {
    for (const monster of this.ecs.components.all(MonsterComponent)) {
      if (monster.isHide && bullet.lightCollide && touchedBox(monster.collides, bullet.lightCollide)) {
        monster.isHide = false;
      }
      if (monster.isHide) continue;
      const box = touchedBox(monster.collides, bullet.collide);
      if (box || touchedBox(monster.obstacles, bullet.collide)) return { monster, box };
    }
    return null;
  }

  private explode(bullet: BulletComponent): void {
    this.blast.targetObj = bullet;
    this.touches.visit(
      this.blast,
      () => true,
      (monster, box) => {
        this.hit(bullet, monster, box);
      },
      true,
    );
  }

  private hit(bullet: BulletComponent, monster: MonsterComponent, box: Collide): void {
    const { conf, hurt, pos } = bullet;
    const id = monster.entityID;
    if (conf.buffID) this.trigger(ECSEvents.CREATE_BUFF, conf.buffID, id);
    this.trigger(ECSEvents.ATK_MONSTER, id, hurt, pos, box, conf.id);
  }

  private move(bullet: BulletComponent, dt: number): void {
    const { conf, pos } = bullet;
    if (conf.moveType === HOMING && bullet.distance > HOMING_AFTER) {
      const target = this.getTarget(bullet);
      // The numbers are blended as they are, so that it may turn the long way round.
      if (target) bullet.angle += (getAngle(pos, target.middle) - bullet.angle) * TURN;
    }
    if (conf.moveType !== 1 && conf.moveType !== HOMING) return;
    advance(pos, bullet.angle, conf.speed * dt);
    bullet.distance += conf.speed * dt;
    if (bullet.distance > conf.distance) this.destroy(bullet);
  }

  /** The newest visible monster in sight. */
  private getTarget(bullet: BulletComponent): MonsterComponent | undefined {
    return this.ecs.components
      .all(MonsterComponent)
      .findLast((monster) => !monster.isHide && distance(monster.middle, bullet.pos) < SIGHT);
  }

  private destroy(bullet: BulletComponent): void {
    const { entityID } = bullet;
    if (!this.ecs.entities.has(entityID)) return;
    this.ecs.entities.delete(entityID);
    this.trigger(ECSEvents.RENDER_DEY_BULLET, entityID);
  }
}
