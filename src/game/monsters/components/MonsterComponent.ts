import { Collide, GameObjComponent } from "@/game/battle/objects";
import type { BuffComponent } from "@/game/player/components/BuffComponent";
import type { ClawComponent } from "@/game/player/components/ClawComponent";
import type { MonsterRow } from "@/game/services/rows/battleRows";
import { Vec2 } from "@/vq/scripts/Vec2";
import { tenths } from "../tenths";
import { refresh } from "./FreshComponent";
import { MonsterState } from "./MonsterState";

/** Every enemy, from a small plane to a building or boss. `pos` is one point for life: change it in place. */
export class MonsterComponent extends GameObjComponent {
  /** By buff id. */
  buffs = new Map<number, BuffComponent>();
  /** Slowing in per cent. */
  dfMoveSpeedScale = 0;
  /** Where it can be hit. */
  collides: Collide[] = [];
  /** What blocks the octopus and its bullets. */
  obstacles: Collide[] = [];
  /** 1 mirrors the picture; anything else shows it as drawn. */
  direction = 2;
  isDie = false;
  state = MonsterState.idle;
  isBoos = false;
  isDestroy = false;
  /** Held by a tentacle: hits and behaviours leave it alone. */
  isArrested = false;
  isHide = false;
  /** Where a knock-back carries it. */
  repelPos: Vec2 | null = null;
  monsterMaxHp = 0;
  electricShock = false;
  electricShockTimer = 0;
  /** Carries an offer of a reward. */
  isAd = false;
  isInvincible = false;
  IsElectricMonster = false;
  /** Seconds from death to destruction. */
  liveTime = 0;
  /** Chest that it carries, 0 for none. */
  gameBoxId = 0;
  isNeedDestory = false;
  isFinishDestory = false;
  conf!: MonsterRow;
  hp = 0;
  atk = 0;
  _moveSpeed = 0;
  startPos = new Vec2();
  maxHp = 0;
  /** The tentacle whose tongue holds it or that spat it. */
  bindClaw: ClawComponent | null = null;
  /** Pixels flown since it was spat. */
  distance = 0;

  override onload(): void {
    refresh(this);
  }

  init(position: { x: number; y: number }, row: MonsterRow, hp: number): void {
    this.conf = row;
    this.monsterMaxHp = this.hp = hp;
    this.atk = row.atk;
    this._moveSpeed = row.moveSpeed;
    this.pos = new Vec2(position.x, position.y);
    this.startPos = this.pos.clone();
    this.angle = 0;
    this.maxHp = row.hp;
    this.addCollide(new Collide(this, row.collide));
  }

  get moveSpeed(): number {
    return (this._moveSpeed * (100 - Math.min(Math.max(this.dfMoveSpeedScale, 0), 100))) / 100;
  }

  /** The middle of what can be hit, as a new point. Of a chain, `pos` stays where it came in. */
  get middle(): Vec2 {
    return this.collides[0]?.pos ?? this.pos.clone();
  }

  /** What is left of the hit points at spawn, in tenths. */
  get hpRatio(): number {
    return tenths(this.hp, this.monsterMaxHp);
  }

  addCollide(collide: Collide): void {
    this.collides.push(collide);
  }

  deleteCollide(collide: Collide): void {
    remove(this.collides, collide);
  }

  addObstacle(collide: Collide): void {
    this.obstacles.push(collide);
  }

  deleteObstacle(collide: Collide): void {
    remove(this.obstacles, collide);
  }
}

function remove(list: Collide[], collide: Collide): void {
  const index = list.indexOf(collide);
  if (index >= 0) list.splice(index, 1);
}
