/** Where the seller of the limited offers stands in his niche. */
export const sellerPlace = { x: -6, y: -168 };
