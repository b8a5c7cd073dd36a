export enum EffectLayer {
  MAIN = 1,
  /** Marks and craters, below everybody's feet. */
  GROUND = 2,
  /** Skills. */
  FLY = 3,
  /** Blasts and dust of bosses and buildings: they hide the wreck, but nobody who still fights. */
  WRECK = 4,
}
