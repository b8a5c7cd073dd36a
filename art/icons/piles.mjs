// The store's goods: growing piles of gold (1 to 6) and of shells (7 to 12), all to one scale, 120 across.
import { at, ball, coin, coinFlat, coinLean, coinLean2, ell, flat, halo, line, pearl, poly, rect, row, shell, shellLeft, shellRight, smooth, solid, spark } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";
import { clasp } from "./src/tokens.mjs";

/**
 * Builds the store's piles as SVG markup from coins, shells, pearls and a few containers, and
 * exports them as a table of twelve. Piles are layered back to front: heap joins its rows in the
 * given order, so upper rows come first and lower ones overlap them, and a container painted
 * afterwards hides the foot of the heap. A stack grows upwards by 10.6 times its scale per coin,
 * shifted sideways by -1, 0, 1 in turn so that it does not look ruled.
 */
const stack = (x, y, count, s = 0.8) => row(count, (i) => coinFlat(x + ((i * 7) % 3) - 1, y - i * 10.6 * s, s));
/** A mound, back to front: rows of [how many, y, half its width]; things take turns. */
const heap = (rows, kinds, s) => rows.map(([count, y, half], r) => row(count, (i) => kinds[(i * 2 + r) % kinds.length](count > 1 ? -half + (2 * half * i) / (count - 1) : 0, y + ((i + r) % 2) * 3, s))).join("");
/**
 * The order matters, because heap picks by (i * 2 + r) % length. With the four coins, row 0 takes
 * numbers 0, 2, 0, 2 and row 1 takes 1, 3, 1, 3, so rows differ from each other; with the three
 * shells a row runs 0, 2, 1. Each kind must accept x, y and scale. A row of one thing is put at x
 * = 0, which also avoids a division by zero.
 */
const gold = [coin, coinLean, coinFlat, coinLean2], shells = [shellLeft, shell, shellRight];

/**
 * The coins come after the bag but before its collar, so they seem to look out of the opening.
 * Their row of three lands at x = -13, 0 and 13, with the middle one 3 lower. The red band then
 * covers the place where collar and bag meet.
 */
const sack = () => at(0, 0, 1, 0, () => solid(smooth([[-15, -26], [-30, -8], [-43, 20], [-36, 42], [0, 47], [36, 42], [43, 20], [30, -8], [15, -26]]), "sand", 6, line("M-12 -22C-20 -8 -24 4 -25 16M12 -22C20 -8 23 2 25 12", "#8A4A26", 3, 0.35))) +
  heap([[3, -40, 13]], [coinLean, coin, coinLean2], 0.62) + solid(smooth([[-23, -37], [-12, -31], [0, -34], [12, -31], [23, -37], [18, -22], [0, -19], [-18, -22]]), "sand", 3) + solid(rect(-20, -26, 40, 9, 4.5), "red", 2.4) + at(0, 16, 1, 0, () => solid(ell(0, 0, 18), "gold", 2.6)) + coin(0, 16, 0.8);

/**
 * Just the front of a chest, without a lid or an inside. Callers paint the heap first and this
 * over it; the other way round the goods would lie before the chest.
 */
const chestBody = (wood, stone) => solid(poly([[-48, 4], [48, 4], [43, 47], [-43, 47]], 8), wood, 5, line("M-60 18L60 18M-60 33L60 33", "#2E0820", 2.6, 0.25)) + [-31, 31].map((x) => solid(poly([[x - 6, 6], [x + 6, 6], [x * 0.94 + 6, 47], [x * 0.94 - 6, 47]], 2), "gold", 2)).join("") + solid(rect(-52, -2, 104, 11, 5.5), "gold", 2.6) + at(0, 8, 1, 0, clasp("gold", stone));

// A sand pail with a handle.
const pail = () => line("M-34 -6C-36 -50 36 -50 34 -6", "#B5262F", 6) + line("M-34.600 -7C-36 -50 35 -50 33.400 -7", "#FF8F7A", 2.6) + heap([[3, -20, 20], [4, -8, 25]], shells, 0.68) +
  solid(poly([[-39, -2], [39, -2], [30, 46], [-30, 46]], 7), "blue", 5.4, flat(smooth([[0, 10], [5, 18], [14, 19], [8, 26], [10, 35], [0, 31], [-10, 35], [-8, 26], [-14, 19], [-5, 18]], true, 0.1), "#FFE680")) + solid(rect(-43, -6, 86, 11, 5.5), "sky", 2.6);

// A giant clam that shows its pearls.
const clam = () => {
  // Both halves of the clam use these places, scaled differently at each end so that the ribs fan
  // out: for x = 34 the upper rib runs from 17 to 44.2, the lower one from 44.2 down to 10.2.
  const ribs = [-34, -18, 0, 18, 34];
  // The points mirror each other around x = 0; a change on one side needs its twin on the other.
  // The lower edge, down to 8, disappears behind the mouth.
  const upper = smooth([[-50, 0], [-54, -20], [-45, -35], [-36, -33], [-28, -46], [-17, -42], [-8, -52], [0, -48], [8, -52], [17, -42], [28, -46], [36, -33], [45, -35], [54, -20], [50, 0], [0, 8]], true, 0.17);
  const lower = smooth([[-54, 6], [-44, 12], [-36, 8], [-25, 15], [-13, 11], [0, 17], [13, 11], [25, 15], [36, 8], [44, 12], [54, 6], [48, 27], [26, 44], [0, 49], [-26, 44], [-48, 27]], true, 0.17);
  // Upper half, dark mouth, contents, lower half: painted in this order the shells and pearls lie
  // inside. The largest pearl comes last of the three and overlaps the others.
  return solid(upper, "berry", 5, ribs.map((x) => line(`M${x * 0.5} 6L${x * 1.3} -50`, "#FFB4D4", 4, 0.55)).join("")) + solid(ell(0, 4, 51, 13), "berry", 3, flat(ell(0, 4, 47, 11), "#5A1250", 0.7)) +
    shellLeft(-29, -4, 0.7) + shellRight(29, -4, 0.7) + pearl(-12, -2, 1.25) + pearl(13, -1, 1.2) + pearl(0, -12, 1.7) +
    solid(lower, "rose", 5.4, ribs.map((x) => line(`M${x * 1.3} 4C${x * 1.2} 24 ${x * 0.7} 38 ${x * 0.3} 50`, "#DE5690", 3, 0.6)).join("")) + spark(-38, -44, 10) + spark(42, -46, 8);
};

/**
 * Drawn around 0,0 so that the hoards can place and tilt it. The balls on the tips repeat the
 * tips' x, so they must move along with the outline.
 */
const crown = (x, y, s, lean) => at(x, y, s, lean, () => solid(poly([[-20, 14], [-25, -12], [-11, -1], [0, -19], [11, -1], [25, -12], [20, 14]], 3), "gold", 3) + ball(0, 6, 4, "red", 1) + ball(-12, 7, 3, "glass", 1) + ball(12, 7, 3, "glass", 1) + [[-25, -13], [0, -20], [25, -13]].map(([a, b]) => ball(a, b, 3.8, "pink", 1)).join(""));

/**
 * One object for all twelve entries, so that a small pile stays small beside a large one; a value
 * of its own for a single icon would break that comparison.
 */
const frame = { least: 122 };
/**
 * In the hoards the order is heap, crown, chest, then the loose things in front. The crown must
 * come before the chest but after the heap, so that it rests on top of the goods. Sparks are
 * joined last and are not covered by anything.
 */
export default icons({
  icon1: ["a little gold", () => coinFlat(-18, 16, 1) + coinFlat(18, 20, 1) + coinLean(-1, -4, 1.05) + spark(24, -20, 9), frame],
  icon2: ["stacks of gold", () => stack(-26, 20, 4, 0.9) + stack(22, 18, 6, 0.9) + stack(-3, 32, 3, 0.9) + coinLean2(32, 30, 0.8) + spark(-34, -30, 9), frame],
  icon3: ["a sack of gold", () => sack() + coinFlat(-36, 42, 0.72) + coinLean2(37, 38, 0.72) + spark(34, -26, 9), frame],
  icon4: ["a heap of gold", () => halo(0, 0, 60) + heap([[1, -36, 0], [2, -25, 13], [3, -12, 26], [4, 3, 37], [5, 18, 44], [5, 33, 46]], gold, 0.84) + spark(-34, -32, 11) + spark(36, -24, 9), frame],
  icon5: ["a chest of gold", () => halo(0, -12, 60) + heap([[2, -40, 9], [3, -30, 21], [4, -17, 32], [5, -4, 38]], gold, 0.76) + chestBody("berry", "glass") + coinFlat(-44, 47, 0.66) + coinLean2(45, 42, 0.66) + spark(-38, -38, 10) + spark(38, -42, 12), frame],
  icon6: ["a king's hoard", () => halo(0, -6, 64) + heap([[2, -30, 12], [3, -20, 26], [4, -9, 36]], gold, 0.74) + crown(0, -41, 1, -6) + at(0, 2, 0.9, 0, () => chestBody("crystal", "red")) + heap([[3, 38, 50]], [coinLean, () => "", coinLean2], 0.8) + stack(-44, 50, 3, 0.74) + stack(45, 50, 4, 0.74) + heap([[4, 51, 25]], gold, 0.6) + spark(-44, -34, 12) + spark(44, -38, 12), frame],
  icon7: ["a few shells", () => shellLeft(-19, 10, 0.96) + shellRight(20, 12, 0.96) + shell(0, -4, 1.1), frame],
  icon8: ["a heap of shells", () => heap([[1, -26, 0], [2, -10, 17], [3, 8, 30], [4, 26, 38]], shells, 0.92) + spark(32, -26, 10), frame],
  icon9: ["a pail of shells", () => pail() + shellLeft(-40, 42, 0.62) + shellRight(41, 40, 0.7), frame],
  icon10: ["a clam full of pearls", clam, frame],
  icon11: ["a chest of shells", () => halo(0, -12, 60, "#FFC8E0") + heap([[2, -40, 10], [3, -28, 24], [4, -12, 34], [4, 0, 36]], shells, 0.8) + pearl(-12, -16, 0.9) + pearl(18, -26, 0.9) + chestBody("blue", "pink") + pearl(-45, 46, 0.9) + shellRight(46, 42, 0.64) + spark(-38, -40, 10) + spark(38, -44, 12), frame],
  icon12: ["the sea king's hoard", () => halo(0, -6, 64, "#FFC8E0") + heap([[2, -30, 14], [3, -18, 28], [4, -6, 36]], shells, 0.8) + crown(0, -42, 1, 6) + at(0, 2, 0.9, 0, () => chestBody("teal", "pink")) + shellLeft(-46, 34, 0.84) + shellRight(46, 34, 0.84) + heap([[4, 48, 34]], shells, 0.66) + pearl(-23, 52, 0.9) + pearl(1, 52, 1) + pearl(25, 52, 0.9) + spark(-44, -34, 12) + spark(44, -38, 12), frame],
});
