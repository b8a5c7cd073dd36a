/*
 * Moves the pets, lets them cast and runs the whirlpools and fire lines. Each pet type has one
 * skill object, which serves all pets of its component kind. PLAYER_SET_SKILL starts a cast if the
 * pet is ready. Every frame a pet is first placed, cooled down and moved, then its skill is
 * stepped, and after all pets the effects have their turn. Two flags decide whether idle pets
 * follow the octopus and whether they stay where they arrive.
 */
import { engine, type Point } from "@/engine";
import type { Battle } from "@/game/battle/Battle";
import type { ComponentType } from "@/game/battle/ecs";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import type { Hurt } from "@/game/battle/objects";
import { isBuilding } from "@/game/monsters/isBuilding";
import { advance } from "@/game/monsters/motion";
import { GameManager } from "@/game/services/GameManager";
import type { GameMode } from "@/game/services/gameData";
import type { PetRow } from "@/game/services/rows/heroRows";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { vq } from "@/vq/scripts/vq";
import { FireRadiationComponent } from "../components/FireRadiationComponent";
import { type PetSkillComponent, PetState } from "../components/PetSkillComponent";
import { SeaUrchinComponent } from "../components/SeaUrchinComponent";
import { TornadoComponent } from "../components/TornadoComponent";
import { petSkills } from "../pets/petSkills";
import { SkillSystem } from "./SkillSystem";

const WHIRLPOOL = 10001;
const FIRE_LINE = 10002;
const FACES_LEFT = 1;
const FACES_RIGHT = 2;
/** Farther from the octopus a pet hurries after it. */
const STRAY = 400;
const WALK_SPEED = 120;
const WALK_RANGE = 600;
/** How far a whirlpool drags a monster in a frame, and how fast it spins it. */
const PULL = 5;
const SPIN = 300;
/** Monsters that a whirlpool doesn't move, besides bosses and buildings. */
const HEAVY = [1022, 1029, 1005];

/** Moves the pets and runs their skills. */
export class PetSkillSystem extends SkillSystem {
  static readonly NAME = "PetSkillSystem";
  readonly petsConf = GameManager.dataManager.getConf("pet");
  /** Pets follow the octopus. */
  isCallPet = true;
  /** A called pet stays where it was called to. */
  isMoveToPos = false;
  /**
   * Keyed by the type in the pet's row, not by its id, so rows of the same type share one skill
   * object.
   */
  private readonly skills = new Map(petSkills.map(([type, make]) => [type, make(this)]));

  constructor(battle: Battle) {
    super(PetSkillSystem.NAME, battle);
    this.on(ECSEvents.PLAYER_SET_SKILL, this.setSkill);
    this.on(ECSEvents.CALL_PET, this.callPet);
    this.on(ECSEvents.GAME_START, this.onGameStart);
  }

  /**
   * Until the guide is finished the pets don't follow; callPet lets them go.
   */
  onGameStart(mode: GameMode): void {
    this.isCallPet = GameManager.guideManager.isFinish("guidePlay");
    this.isMoveToPos = false;
    this.gameMode = mode;
  }

  override unload(): void {
    for (const skill of this.skills.values()) {
      for (const pet of this.ecs.components.all(skill.kind)) skill.dismiss(pet);
    }
  }

  override update(dt: number): void {
    const { components } = this.ecs;
    for (const skill of this.skills.values()) {
      components.each(skill.kind, (pet) => {
        this.updatePet(pet, dt);
        skill.step(pet, dt);
      });
    }
    components.each(TornadoComponent, (tornado) => this.checkTornado(tornado, dt));
    components.each(FireRadiationComponent, (line) => this.runLine(line, dt, true));
  }

  /** What a pet of that row keeps in battle. */
  recordOf({ type }: PetRow): ComponentType<PetSkillComponent> | undefined {
    // Undefined for a type without a skill; PlayerControlSystem then creates no pet for that row.
    return this.skills.get(type)?.kind;
  }

  // ---- casting

  setSkill(playerID: string, petID: number): void {
    const row = this.petsConf.get(petID);
    const skill = row && this.skills.get(row.type);
    if (!skill || !localPlayer(this.ecs)) return;
    const pet = this.ecs.components.all(skill.kind)[0];
    // A pet that is still cooling down ignores the request, and nothing about it changes.
    if (!pet?.skillState) return;
    const level = this.getPetLevel(petID);
    // Picks the value for the level, else the last one in the list, else 0: from [10, 20] level 1
    // gives 20, and so does level 4, while an empty list gives 0.
    const at = (list: number[] = []) => list[level] ?? list.at(-1) ?? 0;
    pet.playerID = playerID;
    // Marked as busy before the cast. The false flag starts the cooldown count in updatePet, and
    // the SKILL state stops the pet from following.
    pet.skillState = false;
    pet.state = PetState.SKILL;
    pet.atk = at(row.atk);
    pet.coolDown = at(row.coolDown);
    skill.cast(pet, row, at);
    this.trigger(ECSEvents.PLAYERUSESKILL);
  }

  /** Only a lent pet fights above the first level. */
  getPetLevel(petID: number): number {
    const lent = GameManager.variableManager.temporaryPet;
    return lent?.id === petID ? lent.level : 0;
  }

  /** 0 to 99. */
  percent(): number {
    return Math.floor(engine.random() * 100);
  }

  // ---- following

  private updatePet(pet: PetSkillComponent, dt: number): void {
    // Placed here and not on creation, so that it starts from where the octopus is at its first
    // frame. With the octopus at x 500 the pet appears at 400 and heads for somewhere between 600
    // and 700.
    if (!pet.isInit) {
      pet.isInit = true;
      pet.pos.x = pet.bind.pos.x - 100;
      pet.pos.y = pet.bind.pos.y + 150;
      this.setMoveTarget(pet);
    }
    if (!pet.skillState) {
      // Counts up to coolDown, which setSkill sets from the row, and runs during the cast too.
      pet.skillTime += dt;
      if (pet.skillTime >= pet.coolDown) {
        pet.skillTime = 0;
        pet.skillState = true;
        this.trigger(ECSEvents.PET_CDEND, pet.playerID, pet.entityID);
      }
    }
    if (pet.state === PetState.IDLE && this.isCallPet && pet.moveTarget) this.follow(pet, pet.moveTarget, dt);
  }

  private follow(pet: PetSkillComponent, target: Vec2, dt: number): void {
    const step = pet.moveSpeed * dt;
    // The octopus's x at the pet's own height, so that hurrying after it doesn't change the pet's
    // height.
    const home = { x: pet.bind.pos.x, y: pet.pos.y };
    // Measured from the target, not from the pet: what matters is whether the octopus has left the
    // place the pet is heading for.
    const strayed = distance(target, home);
    if (strayed > STRAY) {
      // Changes the pet's own target in place. With the octopus at 900 and the target at 400, the
      // target jumps to 900 and the speed becomes 500. The new speed counts from the next frame,
      // as this frame's step is already worked out.
      target.x = home.x;
      target.y = home.y;
      pet.moveSpeed = strayed;
    }
    // The rest of the way is no longer than one step, so it counts as arrived and can't overshoot.
    // A called pet loses its target and therefore stands still; others turn back past the octopus.
    if (distance(pet.pos, target) > step) this.move(pet, target, step);
    else if (this.isMoveToPos) pet.moveTarget = null;
    else this.setMoveTarget(pet);
  }

  private move(pet: PetSkillComponent, target: Vec2, step: number): void {
    pet.direction = target.x > pet.pos.x ? FACES_RIGHT : FACES_LEFT;
    advance(pet.pos, getAngle(pet.pos, target), step);
  }

  /** Past the octopus to its other side. */
  private setMoveTarget(pet: PetSkillComponent): void {
    const octopus = pet.bind.pos;
    const isLeft = octopus.x > pet.pos.x;
    pet.direction = isLeft ? FACES_RIGHT : FACES_LEFT;
    const past = vq.randomNum(100, 200);
    pet.moveTarget = new Vec2(octopus.x + (isLeft ? past : -past), pet.pos.y);
    const way = distance(pet.pos, pet.moveTarget);
    // Far targets are reached in about a second, because the speed equals the distance: 700 pixels
    // give 700 a second, whereas 250 are walked at 120.
    pet.moveSpeed = way < WALK_RANGE ? WALK_SPEED : way;
  }

  /** The tutorial calls the sea urchin above the octopus. */
  callPet(): void {
    this.isCallPet = true;
    const urchin = this.ecs.components.all(SeaUrchinComponent)[0];
    if (!urchin) return;
    const { x, y } = urchin.bind.pos;
    urchin.moveTarget = new Vec2(x, y + 150);
    // Taken from the distance to the octopus itself, so the pet needs about a second whatever the
    // distance.
    urchin.moveSpeed = distance(urchin.pos, urchin.bind.pos);
    this.isMoveToPos = true;
  }

  // ---- fire lines and whirlpools

  createFireLine(from: Point, to: Point, hurt: Hurt, lifetime: number): void {
    const line = this.addEffect(FireRadiationComponent, FIRE_LINE, hurt, lifetime);
    // The line is placed by its middle and turned a quarter from the bearing between its ends:
    // from (0, 0) to (200, 0) it lies at (100, 0).
    line.pos.x = (from.x + to.x) / 2;
    line.pos.y = (from.y + to.y) / 2;
    line.angle = getAngle(from, to) + 90;
    line.scaleX = from.y === to.y ? 2.8 : 2.45;
    this.trigger(ECSEvents.RENDER_CREATE_SKILL, line.entityID, FIRE_LINE);
  }

  createTornado(pos: Point, angle: number, hurt: Hurt, lifetime: number): void {
    const tornado = this.addEffect(TornadoComponent, WHIRLPOOL, hurt, lifetime);
    tornado.pos.x = pos.x;
    tornado.pos.y = pos.y;
    tornado.angle = angle;
    this.trigger(ECSEvents.RENDER_CREATE_SKILL, tornado.entityID, WHIRLPOOL);
  }

  private checkTornado(tornado: TornadoComponent, dt: number): void {
    // The distance ends only its travel. Afterwards it stands and goes on dragging until
    // continueTime has run out.
    if (tornado.distance < tornado.maxDistance) {
      advance(tornado.pos, tornado.angle, tornado.moveSpeed * dt);
      tornado.distance += tornado.moveSpeed * dt;
    }
    const { pos } = tornado;
    this.sweep(tornado, dt, true, (monster) => {
      if (monster.isBoos || isBuilding(monster.conf) || HEAVY.includes(monster.conf.id)) return;
      // A fixed step per frame, independent of dt. With the whirlpool at 100, a monster at 110
      // goes to 105, then 100, and from there swings between 105 and 100.
      monster.pos.x += monster.pos.x > pos.x ? -PULL : PULL;
      // Whoever stands on the street would not come down again, nor turn back.
      if (!monster.conf.isLand) monster.pos.y += monster.pos.y > pos.y ? -PULL : PULL;
      if (monster.conf.isRotate) monster.angle += SPIN * dt;
    });
    if (tornado.continueTime <= 0) this.endEffect(tornado);
  }
}
