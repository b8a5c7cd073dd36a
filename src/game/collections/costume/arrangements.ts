/** Where the parts of the costume screen stand while the player looks around, and for a chosen skin. */
export const arrangements = {
  browse: {
    modelCulturn: { x: -322, y: -36, scale: 1.24 },
    modelShop: { x: 343 },
  },
  claw: {
    modelCulturn: { x: -322, y: 90, scale: 0.84 },
    modelShop: { x: 343 },
    skinInfo: { x: -322, y: -194 },
    btnBox: { x: -322, y: -312 },
  },
  skills: {
    modelCulturn: { x: -438, y: -36, scale: 1 },
    modelShop: { x: -4 },
    skinInfo: { x: 430, y: -190 },
    btnBox: { x: 430, y: -308 },
  },
};
