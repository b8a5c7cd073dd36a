import { ECSEvents, ECSSystem } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import type { Collide } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import { touchedBy, touchedWith } from "../octopuses";
import { MonsterSystem } from "./MonsterSystem";
import { PropSystem } from "./PropSystem";

/** The base of all that moves monsters: works once the octopus is ready and while monsters are not paused. */
export abstract class MonsterControlSystem extends ECSSystem {
  static readonly NAME: string = "MonsterControlSystem";
  /** The player's own octopus. */
  target: PlayerComponent | null = null;
  monsterSystem!: MonsterSystem;
  propSys!: PropSystem;
  /** Where the current map part ends. */
  loadLenght = 0;
  isStart = false;

  constructor() {
    super(new.target.NAME);
    this.on(ECSEvents.INIT_PART, this.onInitPart);
    this.on(ECSEvents.PLAYER_INIT, this.onGameStart);
  }

  onInitPart(_part: StagePart, segment: MapSegment, startX: number): void {
    this.target = localPlayer(this.ecs);
    this.monsterSystem = this.ecs.systems.get(MonsterSystem);
    this.propSys = this.ecs.systems.get(PropSystem);
    this.loadLenght = segment.length + startX;
  }

  onGameStart(): void {
    this.isStart = true;
  }

  override update(dt: number): void {
    if (this.isStart && this.target && this.monsterSystem?.active) this.onUpdate(dt, this.target);
  }

  protected abstract onUpdate(dt: number, target: PlayerComponent): void;

  /** The last octopus that touches a collider. */
  isCollideByCollide(collide: Collide): PlayerComponent | null {
    return touchedBy(this.ecs, collide);
  }

  /** Hurts an octopus that touches a collider; answers whether there was one. */
  hitWith(monster: MonsterComponent, collide: Collide): boolean {
    const octopus = this.isCollideByCollide(collide);
    if (octopus) this.monsterSystem.hitPlayer(monster, octopus);
    return octopus !== null;
  }

  /** The last octopus that one of the monster's colliders touches. */
  isCollideByMonster(monster: MonsterComponent): PlayerComponent | null {
    return touchedWith(this.ecs, monster.collides);
  }

  /** Most foes die of touching an octopus, and hurt it; some do it another harm before. */
  ram(monster: MonsterComponent, harm?: (octopus: PlayerComponent) => void): PlayerComponent | null {
    const octopus = this.isCollideByMonster(monster);
    if (!octopus) return null;
    // The record may serve another monster once this one is dead.
    const hurt = this.monsterSystem.getHurt(monster);
    this.monsterSystem.onDie(monster.entityID, 0, octopus.playerID);
    harm?.(octopus);
    this.monsterSystem.hurtPlayer(octopus, hurt);
    return octopus;
  }
}
