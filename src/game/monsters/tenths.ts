/** What is left in tenths, rounded down: 10 when whole, 0 below a tenth. */
export const tenths = (hp: number, whole: number): number => Math.floor((hp * 10) / whole);
