/** One skin in the wardrobe's grid. */
export const GRID_CELL = { width: 168, height: 160 };
export const GRID_GAP = 8;
/** How much wider the frame is than the grid in it. */
export const FRAME = 52;
