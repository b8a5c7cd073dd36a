/**
 * Phases of the tank's hammer, numbered from 1, which leaves none of them falsy.
 */
export enum HammerState {
  ready = 1,
  casting = 2,
  atk = 3,
  atking = 4,
}
