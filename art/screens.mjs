export const SCREENS = {};
