/** The written part beside a large picture, and alone. */
export const COLUMN = { x: 295, width: 556 };
export const SHEET = { x: 0, width: 1120 };
/** The large picture, or the room for it. */
export const PICTURE = { x: -297, width: 548, height: 452 };
/** How far a small picture with its caption reaches. */
export const CELL = { above: 84, below: 124 };
