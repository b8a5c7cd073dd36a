/*
 * Runs segmented monsters in which a node without a `link` is a head and steers itself, while the
 * others are dragged behind the node they link to. An update hands the frame time to `step`
 * through the `dt` field; `step` sets a chain up once, moves the heads and lets them ram, then
 * pulls the followers. Hits come in through `onHit` and grabs through `arrested`; both find the
 * node by its collider and cut it out with `detach`, which makes the node behind it a new head.
 */
import { engine, type Point } from "@/engine";
import { ECSEvents } from "@/game/battle/ecs";
import type { ComponentType } from "@/game/battle/ecs/types";
import { Collide, Hurt } from "@/game/battle/objects";
import type { MapSegment, StagePart } from "@/game/battle/records";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { ChainComponent } from "../components/ChainComponent";
import { ChainNode } from "../components/ChainNode";
import { MonsterComponent } from "../components/MonsterComponent";
import { approach, putOnCircle, towards } from "../motion";
import { MonsterControlSystem } from "./MonsterControlSystem";

/**
 * Nodes of this type have their colliders on the monster from the start; `detach` gives the type
 * to a node that becomes a head.
 */
const JOINT = 1;
const DRIVE_SPEED = 150;
/** How far a head drives in or out when it turns, in segments. */
const DRIVE_LENGTH = 4;
/** Short chains are quicker. */
const SPEEDS: Readonly<Record<number, number>> = { 1: 2, 2: 1.8, 3: 1.5 };

/**
 * Scratch point shared by all heads: `keep` overwrites it, so its value must be used before the
 * next head moves.
 */
const before = { x: 0, y: 0 };

/** Centipedes: heads circle the octopus, the other segments follow, a broken chain becomes two. */
export class ChainControlSystem extends MonsterControlSystem {
  static override readonly NAME: string = "ChainControlSystem";
  protected readonly component: ComponentType<ChainComponent> = ChainComponent;
  private dt = 0;

  override onInitPart(part: StagePart, segment: MapSegment, startX: number): void {
    super.onInitPart(part, segment, startX);
    this.enter();
  }

  protected enter(): void {
    this.monsterSystem.chainSys = this;
  }

  protected override onUpdate(dt: number): void {
    this.dt = dt;
    this.ecs.components.each(this.component, this.step);
  }

  private readonly step = (chain: ChainComponent): void => {
    const target = this.target!;
    const monster = chain.entity.getComponent(MonsterComponent);
    // A shocked chain stands still as a whole, and one not yet set up waits with that too.
    if (monster.electricShock) return;
    if (!chain.isInit) this.initChain(chain, monster, target);
    // Breaking off segments speeds a chain up: three nodes give 1.5, one gives 2. For four or more
    // the table has no entry and the speed stays as it is.
    chain.speed = SPEEDS[chain.nodes.length] ?? chain.speed;
    // Walks over a copy, because ramming can delete the head from `chain.nodes` during the loop.
    for (const node of [...chain.nodes]) {
      if (node.link || node.isArrested) continue;
      this.moveHead(chain, node, target, this.dt);
      this.ramWith(monster, node);
      if (monster.isDestroy) return;
    }
    // Followers come after the heads and in list order, so a leader has already moved when the
    // node behind it is pulled.
    for (const node of chain.nodes) if (node.link) follow(node, node.link);
  };

  private initChain(chain: ChainComponent, monster: MonsterComponent, target: PlayerComponent): void {
    chain.isInit = true;
    const side = monster.pos.x < target.pos.x ? -1 : 1;
    // It comes in from beyond the side of the picture, the head first.
    const start = engine.screen.width / 2 + 100;
    const { collide: box, hp } = monster.conf;
    chain.nodeConf.forEach((type, k) => {
      // With a half width of 500 and an interval of 50, the head starts 600 beyond the monster's
      // own x and the third node 700.
      const place = new Vec2(monster.pos.x + (start + chain.interval * k) * side, monster.pos.y);
      const node = this.createNode(monster, type, hp, place);
      node.interval = chain.interval;
      // For the first node the index is -1, which gives null and so makes it the head.
      node.link = chain.nodes[k - 1] ?? null;
      node.r = getAngle(place, target.pos);
      node.dis = distance(place, target.pos);
      // The head takes over the collider that the monster already has; the others get their own,
      // and those that are not joints stay off the monster until `detach` adds them.
      if (k === 0) {
        node.collide = monster.collides[0]!;
        node.collide.targetObj = node;
      } else {
        node.collide = new Collide(node, box);
        if (type === JOINT) monster.addCollide(node.collide);
      }
      chain.nodes.push(node);
    });
    // The monster holds the sum of its nodes: five nodes of 20 make 100. `onHit` and `arrested`
    // take the same amounts off both sides of that sum.
    monster.hp = monster.maxHp = hp * chain.nodes.length;
  }

  protected createNode(monster: MonsterComponent, type: number, hp: number, place: Vec2): ChainNode {
    return new ChainNode(monster, type, hp, place);
  }

  /** A quarter turn around the octopus, a drive towards it, and back the other way. */
  protected moveHead(chain: ChainComponent, head: ChainNode, target: PlayerComponent, dt: number): void {
    // While a goal is set, the head drives and does not circle. On arrival the radius is measured
    // anew, since the drive has changed the distance to the octopus.
    if (head.around) {
      const place = this.drive(head, head.around, dt);
      if (place) head.dis = distance(place, target.pos);
      return;
    }
    // `rval` adds up the degrees turned since the last drive. Past 90 a goal four intervals ahead
    // is set, 200 units for an interval of 50, and the direction flips; this frame still makes one
    // turning step, and the drive starts with the next.
    if (head.rval > 90) {
      head.around = towards(head.pos, target.pos, DRIVE_LENGTH * head.interval);
      head.d = -head.d;
      head.rval = 0;
    }
    // In degrees: a move speed of 30, a frame of 0.1 s and a chain speed of 2 turn the head by 6.
    const turn = head.bind.moveSpeed * dt * chain.speed;
    if (turn <= 0) return;
    head.r += turn * head.d;
    head.rval += turn;
    this.keep(head.pos);
    putOnCircle(head.pos, target.pos, head.r, head.dis);
    head.angle = -getAngle(before, head.pos);
  }

  /** Drives to a point; on arrival answers where the head stood and lets it go on. */
  protected drive(head: ChainNode, goal: Point, dt: number): Point | null {
    this.keep(head.pos);
    // Measured before the step, so the arriving frame still covers the last few units; `approach`
    // does not overshoot.
    const arrived = distance(head.pos, goal) < 5;
    head.angle = -approach(head.pos, goal, DRIVE_SPEED * dt);
    if (!arrived) return null;
    head.around = null;
    return before;
  }

  private keep({ x, y }: Point): void {
    before.x = x;
    before.y = y;
  }

  private ramWith(monster: MonsterComponent, head: ChainNode): void {
    const octopus = this.isCollideByCollide(head.collide);
    if (!octopus) return;
    // Taken before `onHit`, which can bring the whole monster down.
    const hurt = this.monsterSystem.getHurt(monster);
    // The blow is as strong as the head's remaining hit points, so a ramming head uses itself up
    // and breaks off.
    this.onHit(monster, new Hurt(this.rammedBy(octopus), head.hp), head.pos, head.collide);
    this.monsterSystem.hurtPlayer(octopus, hurt);
  }

  protected rammedBy(octopus: PlayerComponent): string {
    return octopus.entityID;
  }

  /**
   * Skips arrested nodes, so a segment already held can be neither hit nor grabbed again.
   */
  private nodeOf(chain: ChainComponent, collide: Collide | null): ChainNode | undefined {
    return chain.nodes.find((node) => node.collide === collide && !node.isArrested);
  }

  /** A hit takes what the segment has left, no more. */
  onHit(monster: MonsterComponent, hurt: Hurt, position: Point, collide: Collide | null): void {
    const chain = monster.getCompoent(this.component)!;
    const node = this.nodeOf(chain, collide);
    if (!node) return;
    const { entityID } = monster;
    // A hit of 30 on a node with 12 left takes 12 from the node and 12 from the monster, so the
    // surplus does not reach the other segments.
    const damage = Math.min(hurt.value, node.hp);
    node.hp -= damage;
    monster.hp = Math.max(0, monster.hp - damage);
    this.trigger(ECSEvents.RENDER_HIT_MONSTER, entityID, hurt, position, collide);
    this.trigger(ECSEvents.RENDER_HP_MONSTER, entityID, monster.hp, monster.maxHp);
    if (monster.hp <= 0) this.monsterSystem.onDie(entityID, 0, hurt.orgin);
    if (node.hp > 0) return;
    // Must come before `deleteNode`: `detach` finds the node behind by index, and for a node
    // already removed the index would be -1 and the first node would be cut loose instead.
    this.detach(monster, chain, node);
    chain.deleteNode(node);
    this.trigger(ECSEvents.RENDER_CEN_PART, monster, node.pos);
  }

  /** Breaks a segment off for the tentacle that grabs it. It stays in the list until it is disposed of. */
  arrested(monster: MonsterComponent, collide: Collide): ChainNode | null {
    const chain = monster.getCompoent(this.component)!;
    const node = this.nodeOf(chain, collide);
    if (!node) return null;
    // The monster loses what the segment still had, while the segment keeps its own hit points.
    monster.hp = Math.max(0, monster.hp - node.hp);
    if (monster.hp <= 0) this.trigger(ECSEvents.KILL_MONSTER, monster.entityID, 0, "");
    this.detach(monster, chain, node);
    this.trigger(ECSEvents.RENDER_CEN_PART, monster, node.pos);
    return node;
  }

  /** The segment lets go of its leader, and the one behind it becomes a head. */
  private detach(monster: MonsterComponent, chain: ChainComponent, node: ChainNode): void {
    if (monster.isDestroy) return;
    monster.deleteCollide(node.collide);
    this.free(monster, node);
    const next = chain.nodes[chain.nodes.indexOf(node) + 1];
    if (!next) return;
    this.free(monster, next);
    // Joints have had their collider on the monster since `initChain`, so the type has to be
    // checked before it is overwritten below.
    if (next.type !== JOINT) monster.addCollide(next.collide);
    next.type = JOINT;
  }

  /** The new heads of a boss back off before they come again; others circle from where they are. */
  private free(monster: MonsterComponent, node: ChainNode): void {
    // A node without a leader is a head already and keeps its course.
    if (!node.link || !this.target) return;
    const octopus = this.target.pos;
    node.link = null;
    // Angle and radius are taken from the present place, so circling goes on without a jump: an
    // octopus straight above gives 0 degrees, which `putOnCircle` puts below the centre, where the
    // node is.
    node.r = getAngle(node.pos, octopus);
    node.dis = distance(node.pos, octopus);
    if (monster.isBoos) this.turnOutward(node, octopus);
  }

  protected turnOutward(node: ChainNode, octopus: Vec2): void {
    // The negative length sets the goal on the side away from the octopus.
    node.around = towards(node.pos, octopus, -DRIVE_LENGTH * node.interval);
    node.rval = 0;
  }
}

/** Pulled along by its leader, at a fixed distance. */
function follow(node: ChainNode, leader: ChainNode): void {
  node.angle = -getAngle(node.pos, leader.pos);
  const dx = node.pos.x - leader.pos.x;
  const dy = node.pos.y - leader.pos.y;
  // Pulls in or pushes out to the exact interval: at a gap of 80 and an interval of 50 the share
  // is 0.625. The 1 avoids a division by zero when both stand on the same spot.
  const share = node.interval / (Math.hypot(dx, dy) || 1);
  node.pos.x = leader.pos.x + dx * share;
  node.pos.y = leader.pos.y + dy * share;
}
