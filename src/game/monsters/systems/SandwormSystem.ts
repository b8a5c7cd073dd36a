/*
 * Steers the heads of the worms and leaves the rest of the chain to the base class. A head that
 * has something to go around is driven by the base class; otherwise it swings from side to side
 * about a remembered point while its height follows a sine wave. At each crossing of the middle
 * line that point is set anew to where the octopus is.
 */
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { getAngle } from "@/vq/scripts/helpers/geometry";
import type { Vec2 } from "@/vq/scripts/Vec2";
import type { ChainComponent } from "../components/ChainComponent";
import type { ChainNode } from "../components/ChainNode";
import type { MonsterComponent } from "../components/MonsterComponent";
import { SandwormComponent } from "../components/SandwormComponent";
import { SandwormNode } from "../components/SandwormNode";
import { ChainControlSystem } from "./ChainControlSystem";

const PATROL = 600;
const WAVE_HEIGHT = 300;
/** Degrees a second. */
const WAVE_SPEED = 40;

/**
 * Scratch point for the position before the step. It is filled and read within one call of weave,
 * so the worms can share it.
 */
const before = { x: 0, y: 0 };

/** Sand worms: chains whose heads weave to and fro past the octopus. */
export class SandwormSystem extends ChainControlSystem {
  static override readonly NAME: string = "SandwormSystem";
  protected override readonly component = SandwormComponent;

  protected override enter(): void {
    this.monsterSystem.sandSys = this;
  }

  protected override createNode(monster: MonsterComponent, type: number, hp: number, place: Vec2): ChainNode {
    return new SandwormNode(monster, type, hp, place);
  }

  protected override moveHead(
    chain: ChainComponent,
    head: ChainNode,
    target: PlayerComponent,
    dt: number,
  ): void {
    if (head.around) this.drive(head, head.around, dt);
    else this.weave(chain as SandwormComponent, head as SandwormNode, target, dt);
  }

  private weave(worm: SandwormComponent, head: SandwormNode, target: PlayerComponent, dt: number): void {
    head.targetPos ??= target.pos.clone();
    const { pos } = head;
    if (pos.x > head.targetPos.x + PATROL) head.dir = -1;
    else if (pos.x < head.targetPos.x - PATROL) head.dir = 1;
    // n is in degrees: at 40 a second a full wave takes 9 seconds, and the sign changes every 4.5.
    const wave = Math.sin((worm.n * Math.PI) / 180);
    worm.n += WAVE_SPEED * dt;
    before.x = pos.x;
    before.y = pos.y;
    pos.x += dt * head.bind.moveSpeed * worm.speed * head.dir;
    pos.y = WAVE_HEIGHT * wave;
    head.angle = -getAngle(before, pos);
    const sign = wave > 0 ? 1 : -1;
    if (sign !== head.turnAround) {
      // Cloned, so that the patrol of 600 to either side stays centred on this spot while the
      // octopus swims on.
      head.targetPos = target.pos.clone();
      head.angle = -getAngle(pos, target.pos);
    }
    head.turnAround = sign;
  }

  protected override rammedBy(): string {
    return this.target!.entityID;
  }

  protected override turnOutward(node: ChainNode, octopus: Vec2): void {
    super.turnOutward(node, octopus);
    // Otherwise the head would later patrol around the point it remembered before the turn.
    (node as SandwormNode).targetPos = octopus.clone();
  }
}
