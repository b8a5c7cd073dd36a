/** The height in which the letter can be seen: from above the screen, at `TOP`, to the pocket's lower edge. */
export const INSIDE = 1320;
export const TOP = 1000;
/** How far an empty envelope sinks. */
export const SINK = 140;
/** The letter's upper edge down in the envelope and as it is read; `hidden` is what the pocket covers of its text. */
export const LETTER = { low: 160 - TOP, high: 341 - TOP, hidden: 170 };
