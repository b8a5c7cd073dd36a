/** How a row of the store's gold and shells is paid. */
export const VIDEO = 1;
export const MONEY = 2;
export const SHELLS = 3;
