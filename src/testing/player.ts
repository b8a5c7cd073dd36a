import type { Engine, Point } from "@/engine";
import type { ECSImpl } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { ChainComponent } from "@/game/monsters/components/ChainComponent";
import { CrabbossComponent } from "@/game/monsters/components/CrabbossComponent";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { SandwormComponent } from "@/game/monsters/components/SandwormComponent";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";
import { GameMode } from "@/game/services/gameData";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { vq } from "@/vq/scripts/vq";
import { impacts } from "./impacts";

const LEFT = 65;
const RIGHT = 68;
/** Frames between two decisions. */
const BEAT = 6;
/** Decisions in a row before another key is pressed; letting go comes in time. */
const REACTION = 3;
/** A tentacle that points this well at its target needs no turning, degrees. */
const AIM = 9;
/** On land, foes in the air within this distance come before houses, and those that lie in wait on the ground. */
const DANGER = 470;
const AMBUSH = 330;
/** The crab's feet let the octopus by when they are this high. */
const FOOT_LIFT = 60;
/** At sea a boss comes before lesser foes that are farther away than this. */
const CLOSE = 260;
/** A foe with more hit points is worth turning a tentacle to that takes so many at a bite. */
const TOUGH = 20;
const BITE = 20;
/** A pet is called against so many foes at once, or against a boss. */
const MANY = 4;
/** As far as foes can be seen, about. */
const SIGHT = 700;
const PET_BUTTONS = ["btn_skill_1", "btn_skill_2"];
/** Carriers fly past and do no harm; one of their drops is a heart. */
const HEART = 2;

interface Foe {
  monster: MonsterComponent;
  /** Its nearest part. */
  spot: Point;
  distance: number;
}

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
    const foes = this.foes(player);
    if (this.needsHelp(foes)) this.callPets(player);
    this.decide(this.mode === GameMode.SEA ? this.turn(player, foes) : this.travel(player, foes));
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

  /** All that can be seen, the nearest first. */
  private foes({ pos }: PlayerComponent): Foe[] {
    const isSeen = ({ hp, isDie, isArrested, isHide }: MonsterComponent) =>
      hp > 0 && !isDie && !isArrested && !isHide;
    return this.ecs.components
      .all(MonsterComponent)
      .filter(isSeen)
      .map((monster) => {
        // Chains and some bosses are where their parts are.
        const spots = monster.collides.length ? monster.collides.map((part) => part.pos) : [monster.pos];
        const [spot] = spots.sort((a, b) => vq.distance(a, pos) - vq.distance(b, pos));
        return { monster, spot, distance: vq.distance(spot, pos) };
      })
      .sort((a, b) => a.distance - b.distance);
  }

  private needsHelp(foes: Foe[]): boolean {
    const near = foes.filter(({ distance }) => distance < SIGHT);
    return near.length >= MANY || near.some(({ monster }) => monster.isBoos);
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
  private turn(player: PlayerComponent, foes: Foe[]): number {
    const boss = foes.find(({ monster }) => monster.isBoos);
    const foe = boss && foes[0].distance > CLOSE ? boss : worst(player, foes);
    return foe ? aim(player, foe) : 0;
  }

  /** On land it rolls to the next house or boss in its way and works on its wall; whoever comes close is dealt with first. */
  private travel(player: PlayerComponent, foes: Foe[]): number {
    const flight = this.dodge(player);
    if (flight !== null) return flight;
    const isNear = ({ monster, distance }: Foe) =>
      !monster.obstacles.length && !isWorm(monster) && distance < (monster.conf.isLand ? AMBUSH : DANGER);
    const crab = foes.find(({ monster }) => monster.getCompoent(CrabbossComponent)?.isActive)?.monster;
    if (crab) return creepUnder(player, crab);
    const foe = worst(player, foes.filter(isNear));
    if (foe) return aim(player, foe);
    const houses = foes.filter(({ monster }) => monster.obstacles.length).map(({ monster }) => monster.pos.x);
    return Math.min(...houses) < player.pos.x ? LEFT : RIGHT;
  }

  /** Leaves the spot on which something is about to fall, and waits beside it; null when there is none. */
  private dodge({ pos }: PlayerComponent): number | null {
    for (const { x, reach } of impacts(this.ecs)) {
      const gap = x - pos.x;
      if (Math.abs(gap) < reach) return gap > 0 ? LEFT : RIGHT;
      if (Math.abs(gap) < reach + 20) return 0;
    }
    return null;
  }
}

/** Worms take long to kill and are soon left behind: whoever stays for them is surrounded. */
const isWorm = (monster: MonsterComponent) =>
  !monster.isBoos && Boolean(monster.getCompoent(ChainComponent) ?? monster.getCompoent(SandwormComponent));

/** Between the feet of the crab it is safe from them, and its body is in reach. */
function creepUnder({ pos }: PlayerComponent, crab: MonsterComponent): number {
  const middle = crab.pos.x;
  const inward = pos.x < middle ? RIGHT : LEFT;
  const outward = LEFT + RIGHT - inward;
  const feet = crab.obstacles.map(({ targetObj }) => targetObj.pos);
  const barrier = feet.find(({ x }) => (x - pos.x) * (middle - x) > 0);
  if (!barrier || barrier.y > crab.pos.y + FOOT_LIFT) return inward;
  const gap = Math.abs(barrier.x - pos.x);
  return gap < 115 ? outward : gap < 150 ? 0 : inward;
}

/** The nearest that matters: carriers do only to those who need their heart. */
function worst({ hp, playerInfo }: PlayerComponent, foes: Foe[]): Foe | undefined {
  const isHurt = hp < playerInfo.maxHp;
  const matters = ({ monster: { conf } }: Foe) =>
    conf.type !== MonsterType.CARRIER || (isHurt && conf.drop.type === HEART);
  return foes.find(matters) ?? foes[0];
}

/** Which way to roll so that a tentacle points at a foe, a hard biter at a tough one; 0 when one does. */
function aim({ pos, claws }: PlayerComponent, { monster, spot }: Foe): number {
  const heading = vq.getAngle(pos, spot);
  const all = [...claws.values()];
  const biters = monster.hp > TOUGH ? all.filter(({ conf }) => !conf.bulletID && conf.atk >= BITE) : [];
  let least = 360;
  for (const { angle } of biters.length ? biters : all) {
    const turn = ((heading - angle + 1260) % 360) - 180;
    if (Math.abs(turn) < Math.abs(least)) least = turn;
  }
  if (Math.abs(least) < AIM) return 0;
  return least > 0 ? LEFT : RIGHT;
}
