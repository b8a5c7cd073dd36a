/** The column `atkType` of the table `claws`: how a tentacle strikes. */
export enum ClawAtkType {
  STRIKE = 1,
  SHOOT = 2,
  SHELL = 3,
  SNAP = 4,
  TONGUE = 5,
  LIGHT = 6,
  SAW = 7,
  SWALLOW = 8,
  TRUNK = 9,
  PIERCE = 10,
  FIRE = 11,
}
