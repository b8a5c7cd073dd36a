/** The enemy of the first battle. */
export const SUBMARINE = 1016;

/** Where each call lets enemies come in: x from the middle of the sea, y above (1) or below (-1) the picture. */
export const monsterCalls: Record<string, { x: number; y: 1 | -1 }[]> = {
  callMonster1: [{ x: 400, y: 1 }],
  callMonster2: [{ x: -400, y: 1 }],
  callMonster3: [
    { x: 400, y: 1 },
    { x: -400, y: 1 },
    { x: 800, y: -1 },
    { x: -800, y: -1 },
  ],
};
