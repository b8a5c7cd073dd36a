/** Two rows on the round table; the far one is smaller. */
export const chestPlaces = [
  ...[-372, -186, 0, 186, 372].map((x) => ({ x, y: 58 - Math.abs(x) * 0.06, scale: 0.9 })),
  ...[-306, -102, 102, 306].map((x) => ({ x, y: -86, scale: 1.04 })),
];
