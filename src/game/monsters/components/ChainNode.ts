import type { Collide } from "@/game/battle/objects";
import type { ClawComponent } from "@/game/player/components/ClawComponent";
import type { Vec2 } from "@/vq/scripts/Vec2";
import type { MonsterComponent } from "./MonsterComponent";

/** One segment of a chain monster. */
export class ChainNode {
  angle = 0;
  interval = 40;
  /** The segment it follows; none for a free head. */
  link: ChainNode | null = null;
  collide!: Collide;
  /** Place on the circle around the octopus (degrees), its radius, its sense and the degrees since the last turn. */
  r = 0;
  dis = 0;
  d = 1;
  rval = 0;
  /** Where a turning head drives. */
  around: Vec2 | null = null;
  /** Set by the tentacle that holds it. */
  isArrested = false;
  bindClaw: ClawComponent | null = null;
  distance = 0;

  constructor(
    readonly bind: MonsterComponent,
    /** 1 joint: can be hit; 2 armour */
    public type: number,
    public hp: number,
    public pos: Vec2,
  ) {}
}
