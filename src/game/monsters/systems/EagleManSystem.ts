import { engine, type Point } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import { Collide, type Hurt } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { mathAbsBetweenNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { vq } from "@/vq/scripts/vq";
import type { Anchor } from "../components/Anchor";
import { EagleManComponent } from "../components/EagleManComponent";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { WhiteHouseBossComponent } from "../components/WhiteHouseBossComponent";
import { flyHouse } from "../flyHouse";
import { MonsterControlSystem } from "./MonsterControlSystem";

const FLYING_HOUSE = 1056;
const BALL = 10006;
const RED_MISSILE = 10007;
const BLUE_MISSILE = 10008;
const STEP = 45;
const LEFT_HAND = { width: 200, height: 160, offx: -180, offy: 360 };
const RAISED = { width: 100, height: 300 };

/** The eagle man, whose hands and body fight on their own, and the flying house that he calls. */
export class EagleManSystem extends MonsterControlSystem {
  static override readonly NAME = "EagleManSystem";
  private entrance = 0;

  constructor() {
    super();
    this.on(ECSEvents.KILL_MONSTER, this.onKill);
  }

  override onInitPart(part: StagePart, segment: MapSegment, startX: number): void {
    super.onInitPart(part, segment, startX);
    this.monsterSystem.eagleManSys = this;
  }

  override unload(): void {
    engine.clock.cancel(this.entrance);
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(EagleManComponent, (eagle) => {
      const monster = eagle.entity.getComponent(MonsterComponent);
      if (!eagle.isInit) this.eagleManInit(eagle, monster, target);
      else if (eagle.initTime > 0) this.enter(eagle, monster, dt);
      else this.checkAtk(eagle, monster, target, dt);
    });
    this.ecs.components.each(WhiteHouseBossComponent, (house) => flyHouse(this, house, target, dt));
  }

  private eagleManInit(eagle: EagleManComponent, monster: MonsterComponent, target: PlayerComponent): void {
    if (mathAbsBetweenNum(monster.pos.x, target.pos.x) > eagle.bornAtPosDir) {
      monster.state = MonsterState.still;
      return;
    }
    eagle.isInit = true;
    monster.state = MonsterState.in;
    eagle.leftHandCollide = new Collide(monster, LEFT_HAND);
    eagle.rightHandPos = { pos: new Vec2(), angle: 0 };
    eagle.rightHandCollide = new Collide(eagle.rightHandPos, RAISED);
    raise(eagle.rightHandPos, eagle.rightHandCollide, monster);
    monster.addCollide(eagle.leftHandCollide);
    monster.addCollide(eagle.rightHandCollide);
    monster.addObstacle(eagle.rightHandCollide);
    shakeScreen();
    vq.event.trigger(vq.event.events.Game_Pause);
    this.monsterSystem.cleanSceneMonster();
    const { entityID } = monster;
    this.entrance = engine.clock.after(eagle.initTime * 1000, () => this.endEntrance(entityID));
  }

  /** The battle goes on, unless the player has paused it meanwhile. */
  private endEntrance(entityID: string): void {
    const eagle = this.ecs.entities.getComponetByID(entityID, EagleManComponent);
    if (!eagle || eagle.initTime <= 0) return;
    eagle.initTime = 0;
    eagle.entity.getComponent(MonsterComponent).state = MonsterState.idle;
    if (!isHeldByPlayer()) vq.event.trigger(vq.event.events.Game_Resume);
  }

  private enter(eagle: EagleManComponent, monster: MonsterComponent, dt: number): void {
    eagle.initTime -= dt;
    if (eagle.initTime <= 0) monster.state = MonsterState.idle;
  }

  private checkAtk(
    eagle: EagleManComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    monster.direction = monster.pos.x <= target.pos.x ? 1 : 2;
    if (eagle.leftHandHp > 0) this.checkLeftHandStatus(eagle, monster, dt);
    if (eagle.rightHandHp > 0) this.checkRightHandStatus(eagle, monster, dt);
    if (!eagle.isShootMissile) this.checkBodyStatus(eagle, monster, target, dt);
    if (eagle.isShootMissile) this.checkShootMissile(eagle, monster, dt);
    this.walk(eagle, monster, target, dt);
  }

  /** Volleys of bouncing balls, the larger the more the hand is damaged. */
  private checkLeftHandStatus(eagle: EagleManComponent, monster: MonsterComponent, dt: number): void {
    if (!eagle.isShooting) {
      const ratio = eagle.leftHandRatio;
      if (ratio > 0) eagle.shootPinBallCount = ratio >= 9 ? 1 : ratio >= 5 ? 2 : 3;
      eagle.shootPinBallTime = eagle.shootPinBallTotalTime;
      eagle.pinballInterval = eagle.pinballTotalInterval;
      eagle.isShooting = true;
    }
    if (eagle.shootPinBallCount > 0) {
      eagle.pinballInterval -= dt;
      if (eagle.pinballInterval > 0) return;
      eagle.pinballInterval = 0.5;
      eagle.shootPinBallCount--;
      monster.state = MonsterState.shoot;
      this.propSys.addProp(BALL, new Vec2(monster.pos.x - 210, monster.pos.y + 430));
    } else {
      eagle.shootPinBallTime -= dt;
      if (eagle.shootPinBallTime <= 0) eagle.isShooting = false;
    }
  }

  /** The hammer: a long wind-up, then a sweep down to the road. */
  private checkRightHandStatus(eagle: EagleManComponent, monster: MonsterComponent, dt: number): void {
    const hand = eagle.rightHandPos!;
    const box = eagle.rightHandCollide!;
    if (!eagle.isClockAtk) {
      eagle.clockCDTime -= dt;
      if (eagle.clockCDTime > 0) return;
      eagle.clockCDTime = eagle.clockTotalCDTime;
      eagle.clockAtkTime = eagle.clockAtkTotalTime;
      eagle.clockHitTime = eagle.clockHitTotalTime;
      monster.state = MonsterState.zhong;
      eagle.clockAtking = false;
      eagle.isClockAtk = true;
    } else if (!eagle.clockAtking) {
      eagle.waitClockAtkTime -= dt;
      if (eagle.waitClockAtkTime > 0) return;
      eagle.waitClockAtkTime = eagle.waitClockAtkTotalTime;
      eagle.clockAtking = true;
      eagle.atkPlayer = false;
      raise(hand, box, monster);
    } else {
      this.swing(eagle, hand, box, monster, dt);
    }
  }

  private swing(
    eagle: EagleManComponent,
    hand: Anchor,
    box: Collide,
    monster: MonsterComponent,
    dt: number,
  ): void {
    if (box.width < 180) box.width += 128 * dt;
    if (box.height > 170) box.height -= 208 * dt;
    if (hand.pos.x > monster.pos.x - 180) hand.pos.x -= 230 * dt;
    if (hand.pos.y > monster.pos.y + 70) hand.pos.y -= 322 * dt;
    box.resetRect();
    const octopus = eagle.atkPlayer ? null : this.isCollideByCollide(box);
    if (octopus) {
      eagle.atkPlayer = true;
      this.monsterSystem.hitPlayer(monster, octopus);
    }
    if (eagle.clockHitTime > 0) {
      eagle.clockHitTime -= dt;
      if (eagle.clockHitTime <= 0) {
        eagle.atkPlayer = true;
        shakeScreen();
      }
    }
    eagle.clockAtkTime -= dt;
    if (eagle.clockAtkTime > 0) return;
    eagle.clockAtkTime = eagle.clockAtkTotalTime;
    raise(hand, box, monster);
    eagle.isClockAtk = false;
    monster.state = MonsterState.idle;
  }

  /** Begins a volley of missiles once the body is damaged. */
  private checkBodyStatus(
    eagle: EagleManComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    if (eagle.shootMissileCD > 0) eagle.shootMissileCD -= dt;
    if (eagle.shootMissileCD > 0) return;
    const ratio = eagle.bodyRatio;
    if (ratio > 0 && ratio < 9) {
      eagle.redMissileCount = 4;
      eagle.blueMissileCount = ratio >= 7 ? 0 : 4;
    }
    if (!eagle.redMissileCount) return;
    eagle.shootRedMissileTime = eagle.shootRedMissileTotalTime;
    eagle.shootBlueMissileTime = eagle.shootBlueMissileTotalTime;
    eagle.isShootRed = eagle.isShootBlue = false;
    monster.state = MonsterState.shoot2;
    eagle.missileTargetPos = target.pos.clone();
    eagle.isShootMissile = true;
  }

  private checkShootMissile(eagle: EagleManComponent, monster: MonsterComponent, dt: number): void {
    eagle.shootRedMissileTime -= dt;
    eagle.shootBlueMissileTime -= dt;
    if (!eagle.isShootRed && eagle.shootRedMissileTime <= 0) {
      eagle.isShootRed = true;
      this.shootMissiles(eagle, monster, RED_MISSILE, eagle.redMissileCount, 0);
    }
    if (!eagle.isShootBlue && eagle.shootBlueMissileTime <= 0) {
      eagle.isShootBlue = true;
      this.shootMissiles(eagle, monster, BLUE_MISSILE, eagle.blueMissileCount, 125);
    }
    if (!eagle.isShootRed || !eagle.isShootBlue) return;
    eagle.isShootMissile = false;
    eagle.shootMissileCD = eagle.shootMissileTotalCD;
    monster.state = MonsterState.idle;
  }

  private shootMissiles(
    eagle: EagleManComponent,
    monster: MonsterComponent,
    id: number,
    count: number,
    offset: number,
  ): void {
    const { x, y } = eagle.missileTargetPos!;
    for (let s = 0; s < count; s++) {
      const prop = this.propSys.addProp(id, new Vec2(monster.pos.x + 200, monster.pos.y + 320));
      const missile = prop.entity.getComponent(MissilePropComponent);
      missile.hurt = this.monsterSystem.getHurt(monster);
      missile.target = new Vec2(x - 250 * s - offset, y);
    }
  }

  /** Heavy steps to the right while the octopus is near. */
  private walk(
    eagle: EagleManComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    const isNear = Math.abs(target.pos.x - monster.pos.x) < eagle.walkDir;
    if (!eagle.isMoving && isNear && monster.pos.x < this.loadLenght) {
      if (eagle.walkCDTime > 0) eagle.walkCDTime -= dt;
      if (eagle.walkCDTime <= 0) {
        eagle.foot1InFloorTime = eagle.foot1InFloorTotalTime;
        eagle.isMoving = true;
        if (!eagle.isFirstMove) monster.pos.x += STEP;
        eagle.isFirstMove = false;
        eagle.walkTime = eagle.walkTotalTime;
        monster.state = MonsterState.walk;
      }
    }
    if (eagle.walkTime <= 0) return;
    eagle.walkTime -= dt;
    if (eagle.foot1InFloorTime > 0) {
      eagle.foot1InFloorTime -= dt;
      if (eagle.foot1InFloorTime <= 0) shakeScreen();
    }
    if (eagle.walkTime > 0) return;
    eagle.isMoving = false;
    eagle.walkCDTime = eagle.walkCDTotalTime;
    shakeScreen();
    monster.state = MonsterState.idle;
  }

  /** What a hit does to the part it strikes; the monster system takes it off the whole. */
  onHit(monster: MonsterComponent, { value }: Hurt, _position: Point, collide: Collide | null): void {
    const eagle = monster.getCompoent(EagleManComponent)!;
    if (!eagle.isInit || eagle.initTime > 0 || !collide) return;
    if (collide === eagle.leftHandCollide) {
      eagle.leftHandHp -= value;
      if (eagle.leftHandHp > 0 || eagle.leftHandIsBroke) return;
      eagle.leftHandIsBroke = true;
      monster.deleteCollide(collide);
      monster.state = MonsterState.idle;
    } else if (collide === eagle.rightHandCollide) {
      eagle.rightHandHp -= value;
      if (eagle.rightHandHp > 0 || eagle.rightHandIsBroke) return;
      eagle.rightHandIsBroke = true;
      monster.deleteCollide(collide);
      monster.deleteObstacle(collide);
      monster.state = MonsterState.idle;
    } else if (collide === monster.collides[0] && eagle.bodyHp > 0) {
      eagle.bodyHp -= value;
      if (eagle.bodyTotalHp - eagle.bodyHp >= eagle.separationHp) this.callWhiteHouse(eagle, monster);
    }
  }

  /** Whoever falls without his body being hit enough still leaves the house to fight. */
  private onKill(id: string): void {
    const eagle = this.ecs.entities.getComponetByID(id, EagleManComponent);
    if (eagle) this.callWhiteHouse(eagle, eagle.entity.getComponent(MonsterComponent));
  }

  private callWhiteHouse(eagle: EagleManComponent, monster: MonsterComponent): void {
    if (eagle.isCallHouse) return;
    eagle.isCallHouse = true;
    const place = new Vec2(monster.pos.x, monster.pos.y + 230);
    const house = this.monsterSystem.createMonster(FLYING_HOUSE, place);
    if (!house) return;
    house.getCompoent(WhiteHouseBossComponent)!.bindMonster = monster.entityID;
    house.isBoos = true;
  }
}

/** Has the player stopped the battle, for the pause menu or an offer? */
const isHeldByPlayer = (): boolean => {
  const { option, useTipView, waitTime } = vq.ui.views;
  return [option, useTipView, waitTime].some((view) => vq.ui.isShowing(view));
};

const shakeScreen = () => vq.event.trigger(vq.event.events.VibrationScreen, 2);

/** The hammer hand at rest. */
function raise(hand: Anchor, box: Collide, monster: MonsterComponent): void {
  hand.pos.x = monster.pos.x + 220;
  hand.pos.y = monster.pos.y + 230;
  box.width = RAISED.width;
  box.height = RAISED.height;
  box.resetRect();
}
