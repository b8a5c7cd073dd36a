import type { Point } from "@/engine";
import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { Hurt } from "@/game/battle/objects";
import { ClawComponent, ClawPhase } from "@/game/player/components/ClawComponent";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";
import { ClawAtkType } from "@/game/services/rows/ClawAtkType";
import { PropComponent } from "../components/PropComponent";
import { FLIGHTS } from "../flights";
import { touchedBy } from "../octopuses";

/** Damage of a projectile that carries none of its own. */
const DAMAGE = 1;

/** Enemy projectiles: flight, hits on the octopus, guards. */
export class PropSystem extends ECSSystem {
  static readonly NAME = "PropSystem";
  readonly propList = new Set<PropComponent>();
  /** The player's own octopus. */
  target: PlayerComponent | null = null;
  private readonly propConf = GameManager.dataManager.getConf("gameProp");

  constructor() {
    super(PropSystem.NAME);
    this.on(ECSEvents.INIT_PART, () => {
      this.target = localPlayer(this.ecs);
    });
    this.on(ECSEvents.DELETE_PROP, this.deleteProp);
  }

  /** Creates a projectile; the firer then fills the record of its flight. */
  addProp(id: number, pos: Point): PropComponent {
    const row = this.propConf.get(id)!;
    const entity = this.ecs.entities.add();
    const prop = entity.addComponent(PropComponent);
    prop.init(row, pos);
    this.propList.add(prop);
    this.trigger(ECSEvents.RENDER_CREARTE_PROP, prop);
    const flight = FLIGHTS.find(({ type }) => type === row.type);
    if (flight) entity.addComponent(flight.component);
    return prop;
  }

  deleteProp(prop: PropComponent): void {
    if (!this.propList.delete(prop)) return;
    this.trigger(ECSEvents.RENDER_DEL_PROP, prop);
    this.ecs.entities.delete(prop.entity);
  }

  override update(dt: number): void {
    if (!this.propList.size) return;
    for (const { component, fly } of FLIGHTS) {
      this.ecs.components.each(component, (flight) => {
        fly(this, flight.entity.getComponent(PropComponent), flight, dt);
      });
    }
  }

  /** Removes a projectile; an octopus that it touches takes the hit. */
  burst(prop: PropComponent, hurt = new Hurt(prop.entityID, DAMAGE)): void {
    const octopus = touchedBy(this.ecs, prop.collide);
    this.deleteProp(prop);
    if (octopus) this.trigger(ECSEvents.ATK_PLAYER, octopus.entityID, hurt);
  }

  /** Bursts as soon as it touches an octopus. */
  burstOnTouch(prop: PropComponent): void {
    if (this.propList.has(prop) && touchedBy(this.ecs, prop.collide)) this.burst(prop);
  }

  /** What does not pierce is stopped by a shell, and by a snapper while it guards. */
  isDefense(prop: PropComponent): void {
    if (prop.conf.isPierce || !this.propList.has(prop)) return;
    const blocked = this.ecs.components.all(ClawComponent).some(({ conf, curAtkState, collide }) => {
      const guards =
        conf.atkType === ClawAtkType.SHELL ||
        (conf.atkType === ClawAtkType.SNAP && curAtkState === ClawPhase.guarding);
      return guards && collide.isCollide(prop.collide);
    });
    if (blocked) this.deleteProp(prop);
  }
}
