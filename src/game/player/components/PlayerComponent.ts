import { engine } from "@/engine";
import { Collide, CollideGroup, GameObjComponent } from "@/game/battle/objects";
import type { PlayerInfo } from "@/game/battle/records";
import { Vec2 } from "@/vq/scripts/Vec2";
import type { ClawComponent } from "./ClawComponent";
import type { PetSkillComponent } from "./PetSkillComponent";
import type { SkinSkillComponent } from "./SkinSkillComponent";

/** How far the picture may go back beyond what the screen shows when the octopus is at its furthest. */
const ROOM_BEHIND = 1000;

/** An octopus: `pos` is the centre of its head, `angle` the head's turn, 0 to 360. */
export class PlayerComponent extends GameObjComponent {
  playerID!: string;
  playerInfo!: PlayerInfo;
  hp!: number;
  helmetID!: number;
  helmetHp!: number;
  /** -1: plain head */
  curWearSkinId!: number;
  isP1!: boolean;
  isAI!: boolean;
  /** Key 1 holds the rolling request: 0 none, 1 left, 2 right. */
  input!: Map<number, number>;
  collide!: Collide;
  /** Pixels a second. */
  moveSpeed!: number;
  /** Degrees a second. */
  rotateSpeed!: number;
  /** What the speeds return to when a slowing ends. */
  originSpeed!: number;
  originRotate!: number;
  isSetNewSpeed!: boolean;
  /** Seconds of slowing left. */
  cutSpeedTime!: number;
  /** Furthest x reached; at sea the distance travelled. */
  maxLenght!: number;
  /** The run onto the field is over; it obeys the player. */
  isInit!: boolean;
  electricShock!: boolean;
  electricShockTimer!: number;
  invincibleTimer!: number;
  /** Hit points on their way. */
  w_hp!: number;
  hp_timer!: number;
  /** Tentacles by slot. */
  claws!: Map<number, ClawComponent>;
  /** Pets by slot. */
  pets!: Map<number, PetSkillComponent>;
  /** Head-skin skills by button. */
  headSkins!: Map<number, SkinSkillComponent>;
  /** All of them, in the order of the skin's list. */
  skills!: SkinSkillComponent[];
  AIMoveTargetPos!: Vec2;
  AIStandTime!: number;
  isCanSetNewPos!: boolean;

  override onload(): void {
    super.onload();
    this.input = new Map([[1, 0]]);
    this.moveSpeed = this.originSpeed = 200;
    this.rotateSpeed = this.originRotate = 140;
    this.isSetNewSpeed = false;
    this.cutSpeedTime = 0;
    this.maxLenght = 0;
    this.isInit = false;
    this.electricShock = false;
    this.electricShockTimer = this.invincibleTimer = 0;
    this.w_hp = this.hp_timer = 0;
    this.claws = new Map();
    this.pets = new Map();
    this.headSkins = new Map();
    this.skills = [];
    this.AIMoveTargetPos = new Vec2();
    this.AIStandTime = 0;
    this.isCanSetNewPos = true;
  }

  init(info: PlayerInfo): void {
    this.playerInfo = info;
    this.playerID = info.playerID;
    this.hp = info.hp;
    this.helmetID = info.helmetID;
    this.helmetHp = info.helmetHp;
    this.curWearSkinId = info.curWearHeadSkin;
    this.isP1 = info.isP1;
    this.isAI = info.isAI;
    this.input.set(1, 0);
    const box = { width: 80, height: 80, offx: 0, offy: 0, groupName: CollideGroup.player };
    this.collide = new Collide(this, box);
  }

  /** The head skin's bonus; counts once. */
  setMoveSpeed(percent: number): void {
    if (this.isSetNewSpeed) return;
    this.isSetNewSpeed = true;
    this.addMoveSpeed(percent);
  }

  addMoveSpeed(percent: number): void {
    this.moveSpeed += (this.moveSpeed * percent) / 100;
    this.rotateSpeed += (this.rotateSpeed * 2 * percent) / 100;
    this.originSpeed = this.moveSpeed;
    this.originRotate = this.rotateSpeed;
  }

  cutMoveSpeed(travel: number, rolling: number): void {
    this.moveSpeed = travel;
    this.rotateSpeed = rolling;
  }

  resetSpeed(): void {
    this.moveSpeed = this.originSpeed;
    this.rotateSpeed = this.originRotate;
  }

  /** Where the picture ends to the left, however far the octopus rolls back. */
  getBoundary(): number {
    return Math.max(0, this.maxLenght - engine.screen.width / 2 - ROOM_BEHIND);
  }
}
