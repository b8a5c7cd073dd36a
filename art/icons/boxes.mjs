// Boxes and chests, closed and open. 0,0 is the middle; about 100 across.
import { at, ball, coin, coinFlat, coinLean, coinLean2, ell, flat, glow, halo, line, pearl, poly, rays, rect, rivets, row, shell, shellLeft, shine, solid, spark } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";
import { clasp } from "./src/tokens.mjs";

/**
 * Draws boxes and chests as SVG markup and hands a table of them to icons. Each entry pairs a
 * description with a function that passes hues, planks and a lock to chest, plus a treasure
 * function when the box stands open. Markup is painted in the order it is joined, so later parts
 * cover earlier ones. All outlines share one set of coordinates: lid and body overlap near y = 0,
 * where the rim hides the seam.
 */
const lidShape = "M-49 2C-51 -22 -42 -38 -22 -40L22 -40C42 -38 51 -22 49 2Z";
const bodyShape = poly([[-47, -4], [47, -4], [43, 42], [-43, 42]], 9);
const openLid = "M-47 0C-54 -30 -50 -50 -34 -52L34 -52C50 -50 54 -30 47 0Z";

/** wood, band, inside: hues; planks: lines on the wood; lock: drawn around 0,0; treasure: what looks out of the open box, lit by `light`. */
const chest = ({ wood, band, planks = "", lock, treasure, light = "#FFE680", inside = wood }) => {
  // Two bands mirrored at x = -31 and 31, slightly narrower at the bottom to follow the taper of
  // the body. The rivets keep 8 away from both ends: for a band from 2 to 42 they land at y = 10
  // and 34.
  const bands = (top, bottom) => [-31, 31].map((x) => solid(poly([[x - 6.5, top], [x + 6.5, top], [x * 0.95 + 6, bottom], [x * 0.95 - 6, bottom]], 2), band, 2.2) + flat(row(2, (i) => ell(x, top + 8 + i * (bottom - top - 16), 1.9)), "#FFF", 0.75)).join("");
  const body = solid(bodyShape, wood, 5, planks) + bands(2, 42);
  const rim = (y) => solid(rect(-50, y, 100, 10, 5), band, 2.4);
  // The test is for the function, not for what it draws, so a treasure that returns an empty
  // string still gives an open box. Planks are written for the body; the offset of -38 brings the
  // grain's long lines from 10 and 26 to -28 and -12 on the lid.
  if (!treasure) return body + solid(lidShape, wood, 5, at(0, -38, 1, 0, () => planks)) + bands(-39, 0) + rim(-5) + at(0, 3, 1, 0, lock) + shine(-39, -24, 3, 8, 24, 0.6);
  // Back to front: the lid, its darkened inside with the light, the treasure, then the body. The
  // body must follow the treasure, or the things would lie in front of the box instead of in it.
  return solid(openLid, wood, 4.4) + solid("M-40 -6C-45 -28 -42 -43 -31 -44L31 -44C42 -43 45 -28 40 -6Z", inside, 3, flat("M-60 -60L60 -60L60 0L-60 0Z", "#2A1030", 0.35) + halo(0, -6, 44, light, 1)) + treasure() + body + rim(-5) + at(0, 7, 0.9, 0, lock);
};
const keyhole = (hue) => () => solid(rect(-11, -11, 22, 24, 6), hue, 2.6) + flat(ell(0, -1.6, 3.6), "#2A1030", 0.8) + flat("M-1.700 0L1.700 0L2.800 7L-2.800 7Z", "#2A1030", 0.8);

const grain = line("M-60 10L60 10M-60 26L60 26", "#4E2614", 2.6, 0.45) + line("M-18 18L-4 18M12 34L24 34M-28 34L-20 34", "#4E2614", 2, 0.3);
const golden = () => coinFlat(-24, -8, 0.8) + coinFlat(24, -8, 0.8) + coinLean(-17, -17, 0.74) + coinLean2(18, -18, 0.74) + coin(0, -18, 0.9) + spark(-30, -34, 8) + spark(27, -38, 11);
const mixed = () => coinLean(-24, -12, 0.74) + coinLean2(25, -12, 0.74) + shellLeft(-9, -20, 0.74) + coin(12, -19, 0.82) + spark(-30, -34, 9) + spark(30, -38, 9);
const shards = () => ball(-25, -10, 10, "pink") + coinLean2(26, -12, 0.72) + at(-4, -22, 1, -10, () => solid(poly([[0, -20], [11, -8], [8, 18], [-8, 18], [-11, -8]], 2), "crystal", 2.6, flat("M0 -20L-11 -8L-2 -6Z", "#FFF", 0.6))) + at(14, -16, 0.8, 24, () => solid(poly([[0, -20], [11, -8], [8, 18], [-8, 18], [-11, -8]], 2), "glass", 2.6, flat("M0 -20L-11 -8L-2 -6Z", "#FFF", 0.6))) + coinFlat(-15, -6, 0.6) + spark(-32, -36, 9) + spark(30, -40, 11);

const wood = { wood: "wood", band: "gold", planks: grain, lock: keyhole("gold") };
const plates = rivets([[-14, 8], [14, 8], [-14, 34], [14, 34]], 2.4) + line("M0 0L0 50", "#2B3468", 2.4, 0.4);
const iron = { wood: "steel", band: "dark", planks: plates, lock: clasp("orange", "red") };
const cuts = flat("M-60 -10L-14 -10L-34 50L-70 50Z", "#FFF", 0.34) + flat("M-14 -10L16 -10L2 18Z", "#FFF", 0.26) + flat("M16 -10L60 -10L40 50L2 18Z", "#40159A", 0.16) + line("M-14 -10L2 18L-34 50M2 18L16 -10M2 18L40 50", "#F6E6FF", 1.6, 0.55);
const crystal = { wood: "crystal", band: "gold", planks: cuts, lock: clasp("gold", "glass"), light: "#F0D0FF" };

// The sea's own chest: coral red, with a shell for a lock.
const waves = line("M-60 14C-52 8 -44 8 -36 14C-28 20 -20 20 -12 14C-4 8 4 8 12 14C20 20 28 20 36 14C44 8 52 8 60 14", "#FFD0B0", 3, 0.5) + line("M-60 29C-52 23 -44 23 -36 29C-28 35 -20 35 -12 29C-4 23 4 23 12 29C20 35 28 35 36 29C44 23 52 23 60 29", "#8E1238", 3, 0.25);
/**
 * The lock is wrapped in an arrow because chest needs a function and shell yields markup at once.
 */
const sea = { wood: "coral", band: "gold", planks: waves, lock: () => shell(0, 2, 0.66) };
const riches = () => shellLeft(-22, -13, 0.7) + coinLean2(24, -13, 0.76) + coin(0, -19, 0.92) + pearl(-12, -8, 0.9) + pearl(14, -7, 0.8) + spark(-30, -36, 9) + spark(29, -39, 11);
/**
 * The last stop has no opacity left, so the disc fades out without a visible edge.
 */
const beams = (r) => flat(ell(0, -6, r), glow("beams", [[0, "#FFF6C0", 1], [0.55, "#FFE27A", 0.6], [1, "#FFE27A", 0]]));
const shiningRays = () => at(0, -6, 1, 8, () => rays(74, 12, glow("rays", [[0, "#FFF3B0", 1], [0.5, "#FFE27A", 0.85], [1, "#FFD23C", 0]]), 0.5));

// All states of a box share their place and scale; the shining one needs more room.
const small = { frame: [0, -5, 112] }, large = { frame: [0, -5, 112], size: 160 }, shining = { frame: [0, -5, 161], size: 230 };
/**
 * The large and the shining chest keep one scale: 160 / 112 and 230 / 161 are both 10 / 7, so the
 * chest does not change size when it starts to shine. Change one pair and the other must follow.
 */
export default icons({
  box_wood: ["wooden box", () => chest(wood), small],
  box_wood_open: ["wooden box, open", () => chest({ ...wood, treasure: golden }), small],
  box_iron: ["iron box", () => chest(iron), small],
  box_iron_open: ["iron box, open", () => chest({ ...iron, treasure: mixed }), small],
  box_crystal: ["crystal box", () => chest(crystal), small],
  box_crystal_open: ["crystal box, open", () => chest({ ...crystal, treasure: shards }), small],
  chest: ["chest of the treasure room", () => chest(sea), large],
  box_open: ["the same, open and empty: the prize floats above it", () => chest({ ...sea, treasure: () => "" }), large],
  chest_full: ["the same, full", () => chest({ ...sea, treasure: riches }), large],
  chest_glow: ["the same, shining: may be chosen now", () => shiningRays() + beams(66) + chest(sea) + spark(-50, -34, 12) + spark(46, -44, 9) + spark(52, 30, 8), shining],
});
