import type { ECSImpl } from "@/game/battle/ecs";
import type { Collide } from "@/game/battle/objects";
import { ChainNode } from "@/game/monsters/components/ChainNode";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";

/**
 * What a tentacle holds: a monster, or one joint of a chain or worm. Records serve one monster after another,
 * so the id tells whether this one is still there.
 */
export class Held {
  readonly monster: MonsterComponent;
  readonly id: string;

  constructor(readonly thing: MonsterComponent | ChainNode) {
    this.monster = thing instanceof ChainNode ? thing.bind : thing;
    this.id = this.monster.entityID;
  }

  isGone(ecs: ECSImpl): boolean {
    return !ecs.entities.has(this.id) || this.monster.isDestroy;
  }

  /** The joint, when it is not the whole monster. */
  get node(): ChainNode | null {
    return this.thing instanceof ChainNode ? this.thing : null;
  }

  /** The box that it strikes with. */
  get box(): Collide | undefined {
    return this.node ? this.node.collide : this.monster.collides[0];
  }

  moveTo(x: number, y: number): void {
    this.thing.pos.x = x;
    this.thing.pos.y = y;
  }
}
