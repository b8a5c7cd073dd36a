import { ECSEvents, type ECSImpl } from "@/game/battle/ecs";
import { type Collide, Hurt } from "@/game/battle/objects";
import { ChainComponent } from "@/game/monsters/components/ChainComponent";
import { ElectricityComponent } from "@/game/monsters/components/ElectricityComponent";
import { SandwormComponent } from "@/game/monsters/components/SandwormComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import { towards } from "@/game/monsters/motion";
import { pushAway } from "@/game/monsters/pushAway";
import type { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { MonsterType } from "@/game/services/rows/MonsterType";
import type { ClawComponent } from "../components/ClawComponent";
import { Held } from "../components/Held";
import { breakShells } from "./breakShells";
import { isCatchable, isFree, isPushable, isSeen } from "./monsterKinds";
import { Touches } from "./Touches";

/** How far a tentacle blows a monster away. */
const PUSH = 100;

/** What tentacles do to monsters: strike, reveal, push, catch, and strike with what they have caught. */
export class ClawActions {
  private readonly touches: Touches;

  constructor(private readonly system: { ecs: ECSImpl; monsterSys: MonsterSystem }) {
    this.touches = new Touches(() => this.ecs);
  }

  private get ecs(): ECSImpl {
    return this.system.ecs;
  }

  private trigger(event: string, ...args: unknown[]): void {
    this.ecs.events.trigger(event, ...args);
  }

  /** Hits everything in reach; `once` spares those that the current pierce has hit already. */
  toHit(claw: ClawComponent, once = false): void {
    this.touches.visit(claw.collide, isFree, (monster, box) => {
      if (monster.isDie || (once && claw.atkMonsters.includes(monster.entityID))) return;
      if (once) claw.atkMonsters.push(monster.entityID);
      const hurt = new Hurt(claw.playerID, claw.atk);
      this.trigger(ECSEvents.ATK_MONSTER, monster.entityID, hurt, claw.pos.clone(), box);
    });
    breakShells(this.ecs, claw.collide);
  }

  /** Shows hidden monsters in reach. */
  onLight(claw: ClawComponent): void {
    this.touches.visit(
      claw.collide,
      (monster) => monster.isHide,
      (monster) => {
        monster.isHide = false;
      },
    );
  }

  /** Blows monsters away from the near end of the tentacle. */
  onPuffAway(claw: ClawComponent): void {
    this.touches.visit(claw.collide, isPushable, (monster) => {
      const from = claw.offYPos;
      pushAway(monster, from, PUSH);
      const jelly = monster.getCompoent(ElectricityComponent);
      if (jelly?.state === 1) {
        jelly.state = 2;
        jelly.targetPos = towards(monster.pos, from, -PUSH * jelly.flyVal);
        if (monster.conf.type === MonsterType.JELLYFISH && !monster.IsElectricMonster) {
          monster.IsElectricMonster = true;
          monster.dfMoveSpeedScale += 50;
        }
      }
    });
  }

  canCatch(box: Collide): boolean {
    return this.touches.some(box, isCatchable);
  }

  /** Takes hold of what a box touches: of everything, or of the first thing only. */
  onArrested(box: Collide, all: boolean): Held[] {
    const caught: Held[] = [];
    this.touches.visit(
      box,
      isCatchable,
      (monster, touched) => {
        const thing = this.system.monsterSys.arrested(monster, touched);
        if (!thing) return;
        const held = new Held(thing);
        // The kill report can open the next part of the stage, which may clear the field.
        if (held.isGone(this.ecs)) return;
        thing.isArrested = true;
        caught.push(held);
        return !all;
      },
      true,
    );
    return caught;
  }

  /** Strikes with a held thing; true when that has used it up. */
  spitAtk(held: Held, distance: number): boolean {
    const { thing, box } = held;
    const claw = thing.bindClaw;
    if (!box || !claw) return false;
    let isUsedUp = false;
    this.touches.visit(box, isSeen, (monster, touched) => {
      const hurt = new Hurt(claw.playerID, claw.atk);
      this.trigger(ECSEvents.ATK_MONSTER, monster.entityID, hurt, touched.pos, touched);
      if (held.isGone(this.ecs)) return (isUsedUp = true);
      thing.hp--;
      if (!monster.isBoos && !isBuilding(monster.conf) && monster.conf.noCatch !== 1) {
        pushAway(monster, thing.pos, distance);
      }
      if (!held.node) this.trigger(ECSEvents.RENDER_HP_MONSTER, held.id, thing.hp, held.monster.maxHp);
      return (isUsedUp = thing.hp <= 0);
    });
    return isUsedUp;
  }

  /** Removes a held thing from the battle. Its kill was reported when it was caught. */
  destroyArrested(held: Held): void {
    if (held.isGone(this.ecs)) return;
    const { monster, node } = held;
    const chain = node && (monster.getCompoent(ChainComponent) ?? monster.getCompoent(SandwormComponent));
    if (node && !chain) return;
    if (chain && chain.nodes.length > 1) {
      chain.deleteNode(node);
      this.trigger(ECSEvents.RENDER_CEN_PART, monster, node.pos);
    } else {
      this.system.monsterSys.destroy(monster);
    }
  }
}
