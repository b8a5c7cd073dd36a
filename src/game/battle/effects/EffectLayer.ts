export enum EffectLayer {
  MAIN = 1,
  /** Marks and craters, below everybody's feet. */
  GROUND = 2,
  /** Skills. */
  FLY = 3,
}
