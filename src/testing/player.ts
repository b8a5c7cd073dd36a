import type { Engine } from "@/engine";
import type { ECSImpl } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { isBuilding } from "@/game/monsters/isBuilding";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

const LEFT = 65;
const RIGHT = 68;
/** A tentacle that points this well at its target needs no turning, degrees. */
const AIM = 4;
/** Foes on land within this distance come before houses. */
const DANGER = 330;
/** Carriers and the like flee by themselves. */
const FLEEING = 3;

/** A player made of a few simple rules: it steers with the keys A and D and sees what a person would. */
export class ScriptedPlayer {
  private held = 0;

  constructor(
    private readonly engine: Engine,
    private readonly ecs: ECSImpl,
    private readonly mode: GameMode,
  ) {}

  /** Decides what to hold during the next frame. */
  act(): void {
    const player = localPlayer(this.ecs);
    if (!player?.isInit) return;
    this.hold(this.mode === GameMode.SEA ? this.turn(player) : this.travel(player));
  }

  release(): void {
    this.hold(0);
  }

  private hold(key: number): void {
    if (key === this.held) return;
    if (this.held) this.engine.input.keyUp(this.held);
    if (key) this.engine.input.keyDown(key);
    this.held = key;
  }

  private foes(): MonsterComponent[] {
    const { components } = this.ecs;
    return components.all(MonsterComponent).filter((monster) => !monster.isDie && !monster.isArrested);
  }

  /** At sea the octopus stays and points its tentacles at the nearest foe. */
  private turn(player: PlayerComponent): number {
    const foe = this.nearest(player, () => true);
    return foe ? this.aim(player, foe) : 0;
  }

  /** On land it rolls to the next house and works on its wall; whoever comes close is dealt with first. */
  private travel(player: PlayerComponent): number {
    const foe = this.nearest(player, ({ conf }) => !isBuilding(conf));
    if (foe && vq.distance(foe.pos, player.pos) < DANGER) return this.aim(player, foe) || this.held;
    const house = this.foes()
      .filter(({ conf }) => isBuilding(conf))
      .sort((a, b) => a.pos.x - b.pos.x)[0];
    return house && house.pos.x < player.pos.x ? LEFT : RIGHT;
  }

  private nearest(player: PlayerComponent, isWanted: (monster: MonsterComponent) => boolean) {
    const distance = ({ pos }: MonsterComponent) => vq.distance(pos, player.pos);
    const foes = this.foes()
      .filter(isWanted)
      .sort((a, b) => distance(a) - distance(b));
    return foes.find(({ conf }) => conf.type !== FLEEING) ?? foes[0];
  }

  /** Which way to roll so that the best tentacle points at a foe; 0 when one does. */
  private aim(player: PlayerComponent, foe: MonsterComponent): number {
    const heading = vq.getAngle(player.pos, foe.pos);
    let least = 360;
    for (const claw of player.claws.values()) {
      const turn = ((heading - claw.angle + 1260) % 360) - 180;
      if (Math.abs(turn) < Math.abs(least)) least = turn;
    }
    if (Math.abs(least) < AIM) return 0;
    return least > 0 ? LEFT : RIGHT;
  }
}
