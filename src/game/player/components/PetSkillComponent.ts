import { GameObjComponent } from "@/game/battle/objects";
import type { PetRow } from "@/game/services/rows/heroRows";
import type { Vec2 } from "@/vq/scripts/Vec2";
import type { PlayerComponent } from "./PlayerComponent";

export enum PetState {
  /** Following the octopus. */
  IDLE = 0,
  /** Casting. */
  SKILL = 1,
}

/** A pet in battle; each kind adds what its skill needs. */
export class PetSkillComponent extends GameObjComponent {
  playerID!: string;
  bind!: PlayerComponent;
  conf!: PetRow;
  /** It has been placed beside the octopus. */
  isInit!: boolean;
  /** 1 faces left, 2 right */
  direction!: number;
  state!: PetState;
  moveTarget!: Vec2 | null;
  moveSpeed!: number;
  scale!: number;
  resetTime!: number;
  /** Ready to cast. */
  skillState!: boolean;
  /** Seconds since the cast. */
  skillTime!: number;
  coolDown!: number;
  atk!: number;

  override onload(): void {
    super.onload();
    this.isInit = false;
    this.direction = 2;
    this.state = PetState.IDLE;
    this.moveTarget = null;
    this.moveSpeed = 0;
    this.scale = 1;
    this.resetTime = 0;
    this.skillState = true;
    this.skillTime = 0;
    this.coolDown = 0;
    this.atk = 0;
  }

  init(playerID: string): void {
    this.playerID = playerID;
  }
}
