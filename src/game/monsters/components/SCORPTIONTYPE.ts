/**
 * Tells the scorpion variants apart; BASE is 0 and so falsy, unlike the other three.
 */
export enum SCORPTIONTYPE {
  BASE = 0,
  FIRE = 1,
  ICE = 2,
  VENOM = 3,
}
