import type { Engine } from "@/engine";
import type { ECSImpl } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { MissilePropComponent } from "@/game/monsters/components/MissilePropComponent";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

const LEFT = 65;
const RIGHT = 68;
/** Frames between two decisions. */
const BEAT = 6;
/** Decisions in a row before another key is pressed; letting go comes in time. */
const REACTION = 3;
/** A tentacle that points this well at its target needs no turning, degrees. */
const AIM = 9;
/** Foes on land within this distance come before houses. */
const DANGER = 470;
/** Half the width of a marked spot, with the octopus's own. */
const MARK = 105;
/** A pet is called against so many foes at once, or against a boss. */
const MANY = 4;
/** As far as foes can be seen, about. */
const SIGHT = 700;
const PET_BUTTONS = ["btn_skill_1", "btn_skill_2"];
/** Carriers fly past and do no harm; one of their drops is a heart. */
const CARRIER = 3;
const HEART = 2;

/** A player made of a few simple rules: it steers with the keys A and D and sees what a person would. */
export class ScriptedPlayer {
  private held = 0;
  private frame = 0;
  private wish = 0;
  private wishedFor = 0;

  constructor(
    private readonly engine: Engine,
    private readonly ecs: ECSImpl,
    private readonly mode: GameMode,
  ) {}

  /** To be called each frame; decides as often as a person does. */
  act(): void {
    if (this.frame++ % BEAT) return;
    const player = localPlayer(this.ecs);
    if (!player?.isInit) return;
    if (this.needsHelp(player)) this.callPets(player);
    this.decide(this.mode === GameMode.SEA ? this.turn(player) : this.travel(player));
  }

  release(): void {
    this.hold(0);
  }

  private decide(key: number): void {
    this.wishedFor = key === this.wish ? this.wishedFor + 1 : 1;
    this.wish = key;
    const isSure = key === this.held || this.wishedFor >= REACTION;
    this.hold(isSure ? key : 0);
  }

  private hold(key: number): void {
    if (key === this.held) return;
    if (this.held) this.engine.input.keyUp(this.held);
    if (key) this.engine.input.keyDown(key);
    this.held = key;
  }

  private foes(): MonsterComponent[] {
    const { components } = this.ecs;
    return components
      .all(MonsterComponent)
      .filter(({ isDie, isArrested, isHide }) => !isDie && !isArrested && !isHide);
  }

  private needsHelp(player: PlayerComponent): boolean {
    const near = this.foes().filter(({ pos }) => vq.distance(pos, player.pos) < SIGHT);
    return near.length >= MANY || near.some(({ isBoos }) => isBoos);
  }

  /** Taps the pets' buttons as soon as they are ready; a lent pet would ask for a video. */
  private callPets({ pets }: PlayerComponent): void {
    const { input, scene } = this.engine;
    const lent = GameManager.variableManager.temporaryPet?.id;
    for (const [slot, { skillState, conf }] of pets) {
      const button = scene.find(`Canvas/Root/UIRoot/battle/view/uiControl/${PET_BUTTONS[slot]}`);
      if (!skillState || conf.id === lent || !button?.activeInHierarchy) continue;
      const { x, y } = button.worldPosition;
      input.touchStart(slot, x, y);
      input.touchEnd(slot, x, y);
    }
  }

  /** At sea the octopus stays and points its tentacles at the nearest foe. */
  private turn(player: PlayerComponent): number {
    const foe = this.nearest(player, () => true);
    return foe ? this.aim(player, foe) : 0;
  }

  /** On land it rolls to the next house or boss in its way and works on its wall; whoever comes close is dealt with first. */
  private travel(player: PlayerComponent): number {
    const flight = this.dodge(player);
    if (flight !== null) return flight;
    const foe = this.nearest(player, ({ obstacles }) => !obstacles.length);
    if (foe && vq.distance(foe.pos, player.pos) < DANGER) return this.aim(player, foe);
    const house = this.foes()
      .filter(({ obstacles }) => obstacles.length)
      .sort((a, b) => a.pos.x - b.pos.x)[0];
    return house && house.pos.x < player.pos.x ? LEFT : RIGHT;
  }

  /** Leaves the mark on which something is about to fall, and waits beside it; null when there is none. */
  private dodge({ pos }: PlayerComponent): number | null {
    for (const { state, target } of this.ecs.components.all(MissilePropComponent)) {
      const gap = state > 0 ? target.x - pos.x : Number.POSITIVE_INFINITY;
      if (Math.abs(gap) < MARK) return gap > 0 ? LEFT : RIGHT;
      if (Math.abs(gap) < MARK + 20) return 0;
    }
    return null;
  }

  private nearest(player: PlayerComponent, isWanted: (monster: MonsterComponent) => boolean) {
    const distance = ({ pos }: MonsterComponent) => vq.distance(pos, player.pos);
    const foes = this.foes()
      .filter(isWanted)
      .sort((a, b) => distance(a) - distance(b));
    const isHurt = player.hp < player.playerInfo.maxHp;
    const matters = ({ conf }: MonsterComponent) =>
      conf.type !== CARRIER || (isHurt && conf.drop.type === HEART);
    return foes.find(matters) ?? foes[0];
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
