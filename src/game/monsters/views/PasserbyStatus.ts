export enum PasserbyStatus {
  NONE = 0,
  /** Falling out of a building. */
  Jump = 1,
  Run = 2,
  Stand = 3,
}
