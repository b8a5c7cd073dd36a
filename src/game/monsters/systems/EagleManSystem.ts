/*
 * Leads a boss through three stages: it waits until the octopus is near, makes an entrance during
 * which the battle is paused, and then fights. In the fight the hands, the body and the walk are
 * handled by helper functions that share one `Fight` object per update. `onHit` keeps separate hit
 * points for each hand and the body, and a broken hand drops out of the fight. Enough damage to
 * the body, or the death of the boss, calls the flying house once; houses are then moved in a loop
 * of their own.
 */
import { engine, type Point } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import { Collide, type Hurt } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import { resumeUnlessHeld } from "@/game/battle/resumeUnlessHeld";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { Vec2 } from "@/vq/scripts/Vec2";
import { vq } from "@/vq/scripts/vq";
import { EagleManComponent } from "../components/EagleManComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { WhiteHouseBossComponent } from "../components/WhiteHouseBossComponent";
import type { Fight } from "../eagleMan/Fight";
import { flyHouse } from "../eagleMan/flyHouse";
import { checkLeftHandStatus } from "../eagleMan/leftHand";
import { checkBodyStatus, checkShootMissile } from "../eagleMan/missiles";
import { checkRightHandStatus, RAISED, raiseHand } from "../eagleMan/rightHand";
import { shakeScreen } from "../eagleMan/shakeScreen";
import { walk } from "../eagleMan/walk";
import { MonsterControlSystem } from "./MonsterControlSystem";

const FLYING_HOUSE = 1056;
const LEFT_HAND = { width: 200, height: 160, offx: -180, offy: 360 };

/** The eagle man, whose hands and body fight on their own, and the flying house that he calls. */
export class EagleManSystem extends MonsterControlSystem {
  static override readonly NAME = "EagleManSystem";
  /**
   * Handle of the timer that ends the entrance, kept so that `unload` can cancel it.
   */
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
    // Otherwise the timer could still fire after unloading and resume the battle.
    engine.clock.cancel(this.entrance);
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(EagleManComponent, (eagle) => {
      const monster = eagle.entity.getComponent(MonsterComponent);
      if (!eagle.isInit) this.eagleManInit(eagle, monster, target);
      else if (eagle.initTime > 0) this.enter(eagle, monster, dt);
      else this.checkAtk({ system: this, eagle, monster, target, dt });
    });
    this.ecs.components.each(WhiteHouseBossComponent, (house) => flyHouse(this, house, target, dt));
  }

  private eagleManInit(eagle: EagleManComponent, monster: MonsterComponent, target: PlayerComponent): void {
    // Tried again in each update until the octopus is within `bornAtPosDir`; until then the boss
    // stands still and has no hand colliders.
    if (Math.abs(monster.pos.x - target.pos.x) > eagle.bornAtPosDir) {
      monster.state = MonsterState.still;
      return;
    }
    eagle.isInit = true;
    monster.state = MonsterState.in;
    eagle.leftHandCollide = new Collide(monster, LEFT_HAND);
    // The right hand has a position of its own, while the left one is fixed to the monster by an
    // offset.
    eagle.rightHandPos = { pos: new Vec2(), angle: 0 };
    eagle.rightHandCollide = new Collide(eagle.rightHandPos, RAISED);
    raiseHand(eagle, monster);
    monster.addCollide(eagle.leftHandCollide);
    monster.addCollide(eagle.rightHandCollide);
    // The right hand is also an obstacle, so breaking it has to remove it from both lists.
    monster.addObstacle(eagle.rightHandCollide);
    shakeScreen();
    vq.event.trigger(vq.event.events.Game_Pause);
    this.monsterSystem.cleanSceneMonster();
    const { entityID } = monster;
    // The engine's clock times the entrance in case updates stop during the pause; an `initTime`
    // of 2.5 gives 2500 ms. The id is kept instead of the component, as the boss may be gone by
    // then.
    this.entrance = engine.clock.after(eagle.initTime * 1000, () => this.endEntrance(entityID));
  }

  /** The battle goes on, unless the player has paused it meanwhile. */
  private endEntrance(entityID: string): void {
    const eagle = this.ecs.entities.getComponetByID(entityID, EagleManComponent);
    // Does nothing if the boss has vanished or `enter` has already counted the time down.
    if (!eagle || eagle.initTime <= 0) return;
    eagle.initTime = 0;
    eagle.entity.getComponent(MonsterComponent).state = MonsterState.idle;
    resumeUnlessHeld();
  }

  /**
   * Counts the same time down if updates do run during the entrance; whichever gets to zero first
   * ends it.
   */
  private enter(eagle: EagleManComponent, monster: MonsterComponent, dt: number): void {
    eagle.initTime -= dt;
    if (eagle.initTime <= 0) monster.state = MonsterState.idle;
  }

  private checkAtk(fight: Fight): void {
    const { eagle, monster, target } = fight;
    // Here 1 means that the octopus is to the right or level, whereas in `CrabbossSystem` 1 leads
    // to the left.
    monster.direction = monster.pos.x <= target.pos.x ? 1 : 2;
    if (eagle.leftHandHp > 0) checkLeftHandStatus(fight);
    if (eagle.rightHandHp > 0) checkRightHandStatus(fight);
    if (!eagle.isShootMissile) checkBodyStatus(fight);
    // Not an else: if the check above starts the missiles, they are handled in the same update.
    if (eagle.isShootMissile) checkShootMissile(fight);
    walk(fight);
  }

  /** What a hit does to the part it strikes; the monster system takes it off the whole. */
  onHit(monster: MonsterComponent, { value }: Hurt, _position: Point, collide: Collide | null): void {
    const eagle = monster.getCompoent(EagleManComponent)!;
    // Hits before the fight begins, or without a collider, cost no part anything.
    if (!eagle.isInit || eagle.initTime > 0 || !collide) return;
    if (collide === eagle.leftHandCollide) {
      eagle.leftHandHp -= value;
      if (eagle.leftHandHp > 0 || eagle.leftHandIsBroke) return;
      eagle.leftHandIsBroke = true;
      monster.deleteCollide(collide);
      // With the hand's points used up, `checkAtk` no longer runs its check, so the state is set
      // back here.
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
      // With a total of 1000 and a `separationHp` of 300, the house comes once the body is down to
      // 700.
      if (eagle.bodyTotalHp - eagle.bodyHp >= eagle.separationHp) this.callWhiteHouse(eagle, monster);
    }
  }

  /** Whoever falls without his body being hit enough still leaves the house to fight. */
  private onKill(id: string): void {
    const eagle = this.ecs.entities.getComponetByID(id, EagleManComponent);
    // The event comes for other monsters too; those without this component are passed over.
    if (eagle) this.callWhiteHouse(eagle, eagle.entity.getComponent(MonsterComponent));
  }

  private callWhiteHouse(eagle: EagleManComponent, monster: MonsterComponent): void {
    if (eagle.isCallHouse) return;
    // Set before the house is created, so neither a later hit nor the death that follows can call
    // a second one.
    eagle.isCallHouse = true;
    const place = new Vec2(monster.pos.x, monster.pos.y + 230);
    const house = this.monsterSystem.createMonster(FLYING_HOUSE, place);
    if (!house) return;
    house.getCompoent(WhiteHouseBossComponent)!.bindMonster = monster.entityID;
    house.isBoos = true;
    this.trigger(ECSEvents.RENDER_CALL_BOSS, FLYING_HOUSE);
  }
}
