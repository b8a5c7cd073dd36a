/** One skin in the wardrobe's grid. */
export const GRID_CELL = { width: 168, height: 160 };
export const GRID_GAP = 8;
/** How much wider the frame is than the grid in it. */
export const FRAME = 52;
/** The grid's frame, from below its tabs to the foot of the screen. */
export const FRAME_HEIGHT = 562;
export const FRAME_Y = -70;
export const TABS_Y = 240;
