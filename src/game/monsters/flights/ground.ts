/** Height at which falling things meet the ground. */
export const GROUND = -180;
