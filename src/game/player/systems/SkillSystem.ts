import type { Battle } from "@/game/battle/Battle";
import { type ComponentType, ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { Collide, Hurt } from "@/game/battle/objects";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { MonsterType } from "@/game/services/rows/MonsterType";
import type { FireRadiationComponent } from "../components/FireRadiationComponent";
import type { SkillComponent } from "../components/SkillComponent";
import { touchedBox } from "../mayTouch";

/** What the skills of pets and head skins have in common. */
export abstract class SkillSystem extends ECSSystem {
  readonly skillConf = GameManager.dataManager.getConf("skill");
  gameMode: GameMode = GameMode.SEA;

  constructor(
    name: string,
    readonly battle: Battle,
  ) {
    super(name);
  }

  /** A new area effect with the box of its table row. */
  addEffect<T extends SkillComponent>(type: ComponentType<T>, row: number, hurt: Hurt, lifetime: number): T {
    const effect = this.ecs.entities.add().addComponent(type);
    const { width, height } = this.skillConf.get(row)!.collide;
    effect.collider = new Collide(effect, { width, height });
    effect.hurt = hurt;
    effect.continueTime = lifetime;
    return effect;
  }

  endEffect({ entityID }: SkillComponent): void {
    this.ecs.entities.delete(entityID);
    this.trigger(ECSEvents.RENDER_DEY_SKILL, entityID);
  }

  /**
   * Reveals every monster in an area and strikes the newest of them, when a strike is due.
   * Carriers of coins and hearts may be passed over.
   */
  sweep(
    area: SkillComponent & { totalAtkTime: number },
    dt: number,
    sparesEscapers: boolean,
    each?: (monster: MonsterComponent) => void,
  ): void {
    area.continueTime -= dt;
    area.atkTime -= dt;
    const monsters = this.ecs.components.all(MonsterComponent);
    let struck: MonsterComponent | null = null;
    let struckBox: Collide | undefined;
    for (let i = monsters.length - 1; i >= 0; i--) {
      const monster = monsters[i];
      if (monster.isDie || monster.isArrested) continue;
      if (sparesEscapers && monster.conf.type === MonsterType.CARRIER) continue;
      const box = touchedBox(monster.collides, area.collider);
      if (!box) continue;
      each?.(monster);
      monster.isHide = false;
      if (struck || area.atkTime > 0) continue;
      struck = monster;
      struckBox = box;
    }
    if (!struck) return;
    area.atkTime = area.totalAtkTime;
    this.strike(struck, area.hurt, struckBox);
  }

  /** A line of fire or a beam: it burns whoever touches it, until it goes out. */
  protected runLine(line: FireRadiationComponent, dt: number, sparesEscapers: boolean): void {
    if (line.continueTime > 0) this.sweep(line, dt, sparesEscapers);
    else this.endEffect(line);
  }

  strike(monster: MonsterComponent, hurt: Hurt, box?: Collide): void {
    const place = box?.pos ?? monster.middle;
    this.trigger(ECSEvents.ATK_MONSTER, monster.entityID, hurt, place, box ?? null);
  }

  /** Visits the monsters from the newest to the oldest; those that are gone by then are left out. */
  eachMonster(visit: (monster: MonsterComponent) => void): void {
    const monsters = [...this.ecs.components.all(MonsterComponent)].reverse();
    const ids = monsters.map((monster) => monster.entityID);
    monsters.forEach((monster, i) => {
      if (this.ecs.entities.has(ids[i])) visit(monster);
    });
  }

  shoot(
    bulletID: number,
    angle: number,
    playerID: string,
    atk: number,
    from: { x: number; y: number },
  ): void {
    this.trigger(ECSEvents.SHOOT_BULLET, bulletID, angle, new Hurt(playerID, atk), from);
  }
}
