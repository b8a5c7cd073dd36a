/** What a tentacle is doing. The values name the animations of its rig. */
export enum ClawState {
  LEFT = "left",
  RIGHT = "right",
  IDLE = "idle",
  ATTACK = "attack",
  /** Swallowing; for the fire tentacle: burning. */
  EAT = "attack2",
  EAT2 = "attack3",
  SPIT = "attack4",
  DEFENSE = "defense",
  OPEN = "open",
  CLOSE = "close",
}
