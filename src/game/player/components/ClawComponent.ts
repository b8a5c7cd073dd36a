import { ECSComponent } from "@/game/battle/ecs";
import { Collide, type Placed } from "@/game/battle/objects";
import { ClawAtkType } from "@/game/services/rows/ClawAtkType";
import type { ClawRow } from "@/game/services/rows/heroRows";
import { Vec2 } from "@/vq/scripts/Vec2";
import { ClawState } from "./ClawState";
import type { Held } from "./Held";
import type { TongueComponent } from "./TongueComponent";

/** Distance from the head's centre at which a tentacle's box begins. */
const ROOT = 50;

/** What a tentacle's box is doing; see `curAtkState`. */
export enum ClawPhase {
  /** The fire tentacle waits for the octopus to stand still. */
  waiting = 0,
  ready = 1,
  guarding = 2,
  igniting = 3,
}

/**
 * One tentacle. Its place follows from the octopus: `angle` is where it points (0 to 720, not reduced)
 * and `pos` the middle of its reach. `pos` is one point that each read brings up to date: copy it to keep it.
 */
export class ClawComponent extends ECSComponent implements Placed {
  playerID!: string;
  /** Entity of the octopus. */
  bodyID!: string;
  /** Slot on the head. */
  index!: number;
  conf!: ClawRow;
  baseAngle!: number;
  bodyAngle!: number;
  bodypos!: Vec2;
  /** Degrees rolled since the last reset. */
  accumulation!: number;
  /** 0 standing, 1 rolling left, 2 rolling right */
  isRun!: number;
  atkSpeed!: number;
  atk!: number;
  atkTimer!: number;
  /** Seconds of wind-up left. */
  atking!: number;
  state!: ClawState;
  curAtkState!: ClawPhase;
  readyTotalTime!: number;
  readyTime!: number;
  defenseTime!: number;
  atkDuration!: number;
  /** Entities hit in the current pierce. */
  atkMonsters!: string[];
  devours!: Held[];
  devourTimer!: number;
  tongue!: TongueComponent | null;
  /** Moves the reach outwards. */
  offy!: number;
  height!: number;
  collide!: Collide;
  isSetNewSpeed!: boolean;
  private readonly reach = new Vec2();

  override onload(): void {
    this.bodyAngle = 0;
    this.bodypos = new Vec2();
    this.accumulation = 0;
    this.isRun = 0;
    this.atkTimer = this.atking = 0;
    this.state = ClawState.IDLE;
    this.readyTime = this.defenseTime = this.atkDuration = 0;
    this.atkMonsters = [];
    this.devours = [];
    this.devourTimer = 0;
    this.tongue = null;
    this.isSetNewSpeed = false;
  }

  init(playerID: string, bodyID: string, conf: ClawRow, baseAngle: number, index: number): void {
    this.playerID = playerID;
    this.bodyID = bodyID;
    this.conf = conf;
    this.baseAngle = baseAngle;
    this.index = index;
    this.atkSpeed = conf.atkSpeed;
    this.atk = conf.atk;
    this.atkTimer = 0;
    const isFire = conf.atkType === ClawAtkType.FIRE;
    const isShell = conf.atkType === ClawAtkType.SHELL;
    this.curAtkState = isShell ? ClawPhase.guarding : isFire ? ClawPhase.waiting : ClawPhase.ready;
    this.readyTotalTime = isFire ? 0.5 : 0;
    this.offy = conf.collide.offy;
    this.height = conf.collide.height;
    const { width, height } = conf.collide;
    this.collide = new Collide(this, { width, height, offx: 0, offy: 0, groupName: "" });
  }

  get angle(): number {
    return this.baseAngle + this.bodyAngle;
  }

  get pos(): Vec2 {
    return this.along(ROOT + this.offy + this.height / 2, this.reach);
  }

  /** The near end of the box. */
  get offYPos(): Vec2 {
    return this.along(ROOT + this.offy + this.height / 2 - this.collide.height / 2, new Vec2());
  }

  private along(distance: number, point: Vec2): Vec2 {
    const angle = (this.angle * Math.PI) / 180;
    point.x = this.bodypos.x - distance * Math.sin(angle);
    point.y = this.bodypos.y + distance * Math.cos(angle);
    return point;
  }

  /** A bonus in per cent; counts once. */
  setAtkSpeed(percent: number): void {
    if (this.isSetNewSpeed) return;
    this.isSetNewSpeed = true;
    this.atkSpeed += (this.atkSpeed * percent) / 100;
  }
}
