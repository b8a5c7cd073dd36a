/** The first boss stage; its chests are opened under the tutor's eyes, and its road leads straight to the workshop. */
export const FIRST_BOSS = 10103;
