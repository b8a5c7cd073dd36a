// Enemy projectiles. They point up; 0,0 is their middle. Warm fronts and flames say "danger" at once.
import { at, ell, figures, flat, glow, line, list, part, poly, rect, row, shine, smooth, solid } from "../street/src/kit.mjs";
import { flame, foeEye, mouth, rocket } from "../street/src/bits.mjs";

/** A flame that streams down behind a thing that flies up. */
const exhaust = (y, w, h) => part("flame", [0, y], at(0, y, 1, 180, () => flame(0, 0, w, h)), { parent: "body" });
/**
 * The mouth is 26 wide and 12 deep, times s, with its corners at height y. With y 6 and s 0.9 the
 * corners are at x -11.7 and 11.7 and the lowest point at 16.8. The three teeth hang from the same
 * y, 8 times s apart.
 */
const grin = (y, s) => mouth(`M${-13 * s} ${y}C${-6 * s} ${y + 3 * s} ${6 * s} ${y + 3 * s} ${13 * s} ${y}C${12 * s} ${y + 9 * s} ${6 * s} ${y + 12 * s} 0 ${y + 12 * s}C${-6 * s} ${y + 12 * s} ${-12 * s} ${y + 9 * s} ${-13 * s} ${y}Z`, [-8, 0, 8].map((x) => [x * s, y, 7 * s, 7 * s]), 1);

/**
 * Returns a builder rather than the parts, so calling it with colours fits beside the uncalled
 * builders in the export. The flame sits at 32, behind the rocket, because these figures point up.
 */
const missile = (body, nose, fins) => () => [
  exhaust(32, 22, 40),
  part("body", [0, 0], rocket(0, -4, 0.96, 0, body, nose, fins)),
  part("eye", [0, -8], foeEye(0, -8, 0.46), { parent: "body" }),
];

const boomerang = () => {
  // The outline is a mirror image about x 0, from the tip at 0,-31 to the notch at 0,9. Change
  // points in pairs, or the boomerang becomes lopsided.
  const d = smooth([[0, -31], [13, -25], [20, -10], [29, 8], [40, 24], [37, 36], [24, 33], [10, 16], [0, 9], [-10, 16], [-24, 33], [-37, 36], [-40, 24], [-29, 8], [-20, -10], [-13, -25]]);
  // The red stripes run out to x 46, past the arms' 40, so they go inside solid; the pale line is
  // appended and lies on top.
  return [part("body", [0, 0], solid(d, "gold", 4.5, line("M11 16L40 2M17 24L46 10M-11 16L-40 2M-17 24L-46 10", "#F04B4B", 5)) + line("M-26 10C-20 -4 -16 -20 0 -23C16 -20 20 -4 26 10", "#FFF3C0", 2.4, 0.9) + solid(ell(0, -9, 7), "red", 2) + shine(-2, -11, 2, 1.5, 0, 0.9))];
};

/**
 * The flame's tongues reach down to y 52 while the ball has radius 25, so they trail behind a ball
 * that flies up. The inner glow fades to nothing at its rim, which avoids a visible edge on the
 * fire colour.
 */
const fireBall = () => [
  part("flame", [0, 4], at(0, 0, 1, 0, () => solid(smooth([[-25, -2], [-27, 12], [-20, 30], [-21, 42], [-10, 33], [-4, 52], [4, 36], [14, 44], [15, 30], [26, 14], [25, -2], [0, -16]]), "orange", 4) + flat(smooth([[-16, 4], [-13, 24], [-5, 24], [0, 38], [6, 24], [13, 28], [16, 4]]), "#FFC533")), { parent: "body" }),
  part("body", [0, 0], solid(ell(0, 0, 25), "fire", 5, flat(ell(-3, -4, 18), glow("core", [[0, "#FFFBE0"], [0.5, "#FFE680", 0.9], [1, "#FFB52E", 0]])))),
  part("face", [0, 0], flat(poly([[-17, -11], [-4, -4], [-6, 2], [-13, 2]], 2.5) + poly([[17, -11], [4, -4], [6, 2], [13, 2]], 2.5), "#8E1238") + flat(ell(-9, -2, 2) + ell(9, -2, 2), "#FFF3A0") + grin(6, 0.9), { parent: "body" }),
];

/**
 * Twenty-four points alternate between radius 50 and 36, which gives twelve teeth. Tips are turned
 * 9 degrees on: the first is at 9, its valleys at -15 and 15, so each tooth rises over 24 degrees
 * and drops over 6 like a saw blade. Dividing by 57.3 turns degrees into radians.
 */
const flycut = () => [part("body", [0, 0], solid(poly(list(24, (i) => { const r = i % 2 ? 36 : 50, a = (i * 15 + (i % 2 ? 0 : 9)) / 57.3; return [Math.sin(a) * r, -Math.cos(a) * r]; }), 1.5), "steel", 3.5) +
  solid(ell(0, 0, 33), "red", 4) + solid(ell(0, 0, 23), "orange", 3.5) + row(6, (i) => at(0, 0, 1, i * 60, () => flat(ell(0, -28, 2.6), "#FFE680"))) + row(3, (i) => at(0, 0, 1, i * 120 + 20, () => flat(smooth([[-7, -13], [0, -19], [9, -15], [5, -11], [0, -13]]), "#8E1238", 0.75))) + solid(ell(0, 0, 9), "gold", 2.2) + flat(ell(0, 0, 3.4), "#8A4A0A", 0.6) + shine(-15, -24, 7, 2.6, -34, 0.7))];

/** A rubber ball with knobs; it is pressed flat when it bounces. */
const pinball = () => [
  part("body", [0, 0], row(10, (i) => { const a = (i * 36) / 57.3; return solid(ell(Math.sin(a) * 31, -Math.cos(a) * 31, 7.5), "orange", 2.2); }) +
    solid(ell(0, 0, 32), "red", 6, [20, 92, 164, 236, 308].map((a) => at(-7, -8, 1, a, () => flat("M0 0C8 -16 8 -34 -2 -52L26 -48C26 -28 16 -10 0 0Z", "#FFD23C"))).join("")) + solid(ell(-7, -8, 8), "white", 2) + shine(-17, -21, 7, 3, -34, 0.8)),
];

/**
 * The ring is two strokes, a narrow bright one slightly offset over a wider dark one, so both
 * circles must move together. The neck ends at y -20, 3 units below the top of the body at -23,
 * which closes the join.
 */
const grenade = () => [
  part("ring", [9, -26], line(ell(17, -27, 6.5), "#B85E00", 4) + line(ell(16.6, -27.4, 6.5), "#FFD23C", 2.4), { parent: "body" }),
  part("lever", [0, -28], solid(rect(-7, -33, 14, 13, 3), "steel", 2) + solid(smooth([[-6, -35], [6, -36], [-8, -33], [-20, -18], [-24, -2], [-28, -4], [-24, -22], [-14, -34]]), "gold", 2), { parent: "body" }),
  part("body", [0, 6], solid(smooth([[0, -23], [15, -17], [21, 2], [16, 22], [0, 31], [-16, 22], [-21, 2], [-15, -17]]), "red", 5) + line("M-20 -3C-8 2 8 2 20 -3M-18 14C-7 19 7 19 18 14M-7 -21C-10 -6 -10 14 -6 28M7 -21C10 -6 10 14 6 28", "#8E1238", 2.6, 0.7) + shine(-10, -11, 3, 6, 24, 0.7)),
  part("glow", [0, 5], solid(ell(0, 5, 7.5), "gold", 1.8) + flat(ell(0, 5, 3.6), "#FFFBE0"), { parent: "body" }),
];

/**
 * The shaft starts at y -36, exactly at the notch of the tip, so the two must move together. The
 * flame is turned by 180 degrees to stream back from the tip. The feathers are one shape mirrored
 * by s being -1 or 1.
 */
const arrow = () => [
  part("feathers", [0, 38], [-1, 1].map((s) => solid(poly([[0, 24], [s * 13, 34], [s * 13, 54], [0, 44]], 2), "red", 2.2)).join("") + line("M-3 36L-10 42M3 36L10 42M-3 43L-10 49M3 43L10 49", "#FFF", 1.6, 0.6), { parent: "body" }),
  part("body", [0, 0], solid(rect(-3.2, -36, 6.4, 88, 3), "wood", 1.8) + solid(rect(-5.5, -30, 11, 7, 2), "gold", 1.6)),
  part("flame", [0, -26], at(0, -32, 1, 180, () => flame(0, 0, 27, 34)), { parent: "body" }),
  part("tip", [0, -32], solid(poly([[0, -60, 1], [13, -30, 2], [0, -36, 1], [-13, -30, 2]]), "orange", 2.8) + line("M-1 -54L-8 -36", "#FFF", 1.8, 0.7), { parent: "body" }),
];

/**
 * The nose ends at y -6 and the casing begins at -9; the dark ring from -9 to -2 covers that seam.
 * The exhaust starts at 24, within the lower ring, which spans 20 to 28.
 */
const shell = () => [
  exhaust(24, 20, 26),
  part("body", [0, 0], solid("M-16 -6C-15 -24 -6 -36 0 -38C6 -36 15 -24 16 -6Z", "red", 4.5) + solid(rect(-16, -9, 32, 34, 5), "gold", 4.5) + solid(rect(-18, -9, 36, 7, 3), "dark", 2) + solid(rect(-18, 20, 36, 8, 3.5), "orange", 2.4) + shine(-6, -22, 2.6, 7, 18, 0.8) + shine(-10, 8, 1.8, 8, 0, 0.7)),
];

/**
 * Points come every 20 degrees. Odd ones sit at radius 31, just under the body's 32, so the
 * valleys are covered; even ones reach 45 or 48 and lean about 8 degrees onwards, so the flames
 * seem to swirl. The cracks are one path drawn twice, wide orange under narrow yellow, and both
 * copies have to be edited alike.
 */
const scorpionFire = () => [
  part("flame", [0, 0], solid(smooth(list(18, (i) => { const a = (i * 20) / 57.3, r = i % 2 ? 31 : 45 + (i % 4) * 1.5, b = a + (i % 2 ? 0 : 0.14); return [Math.sin(b) * r, -Math.cos(b) * r]; }), true, 0.13), "fire", 4), { parent: "body" }),
  part("body", [0, 0], solid(ell(0, 0, 32), "lava", 6) + line("M-30 -8L-18 -12L-12 -2L-22 10L-14 26M-12 -2L2 -8L8 -28M2 -8L14 4L30 2M14 4L8 18L14 28", "#FF5A24", 6.5) + line("M-30 -8L-18 -12L-12 -2L-22 10L-14 26M-12 -2L2 -8L8 -28M2 -8L14 4L30 2M14 4L8 18L14 28", "#FFE24A", 3.2) + shine(-13, -21, 8, 3.2, -32, 0.5)),
];

/**
 * Nine spikes stand 40 degrees apart, long and short in turn. As nine is odd, the first and last
 * are neighbours and both long. Their bases at 24 lie inside the body's radius of 31.
 */
const scorpionIce = () => [
  part("spikes", [0, 0], row(9, (i) => at(0, 0, 1, i * 40 + 8, () => solid(poly([[-10, -24], [0, i % 2 ? -42 : -49], [10, -24]], 1.5), "ice", 3))), { parent: "body" }),
  part("body", [0, 0], solid(ell(0, 0, 31), "ice", 6) + flat(poly([[-20, -14], [-4, -24], [4, -8], [-12, 2]], 2), "#FFF", 0.55) + flat(poly([[8, -4], [22, -10], [24, 8], [12, 14]], 2), "#FFF", 0.3) + flat(poly([[-14, 10], [0, 6], [4, 22], [-8, 24]], 2), "#FFF", 0.25)),
  part("heart", [0, 2], solid(ell(0, 2, 11), "red", 2.5) + flat(ell(0, 2, 6), glow("core", [[0, "#FFFBE0"], [1, "#FFB52E"]])), { parent: "body" }),
];

/**
 * The two side drops begin above the body's lower edge at y 35, so they seem to run out of it,
 * while the round one starts at 37.5 and hangs free.
 */
const scorpionVenom = () => [
  part("drops", [0, 30], solid(smooth([[-18, 22], [-10, 30], [-11, 42], [-17, 46], [-23, 41], [-24, 30]]), "venom", 2.4) + solid(smooth([[14, 24], [20, 30], [20, 39], [15, 43], [10, 38], [9, 30]]), "venom", 2.2) + solid(ell(0, 42, 4.5), "venom", 1.4), { parent: "body" }),
  part("body", [0, 0], solid(smooth([[-4, -37], [18, -33], [33, -18], [36, 4], [28, 25], [8, 35], [-16, 33], [-33, 20], [-37, -2], [-28, -25]]), "venom", 7) + flat(ell(-18, 12, 4) + ell(22, -16, 5) + ell(24, 12, 3) + ell(-8, 26, 2.6), "#F4FFC0", 0.6) + shine(-16, -24, 9, 4, -34, 0.8)),
  part("skull", [0, 2], solid(smooth([[0, -20], [16, -14], [20, 0], [13, 9], [10, 19], [-10, 19], [-13, 9], [-20, 0], [-16, -14]]), "orange", 3.5) + flat(ell(-7.5, -1, 5, 6) + ell(7.5, -1, 5, 6) + poly([[0, 5], [3, 10], [-3, 10]], 0.8), "#3A1030") + line("M-4 14L-4 18M0 14L0 18M4 14L4 18", "#3A1030", 1.8), { parent: "body" }),
];

/** A burst out of the ground, 100 x 150, for fire, ice and venom. */
const jet = () => {
  // The side flames come first, so the tallest one in the middle lies over them.
  const blaze = () => flame(-27, 74, 46, 96, -12) + flame(28, 74, 44, 88, 12) + flame(1, 76, 72, 150);
  const slime = () => solid(smooth([[-32, 76], [-19, 40], [-18, 2], [-24, -16], [-34, -20], [-36, -6], [-44, 0], [-52, -8], [-51, -34], [-34, -52], [-18, -50], [-8, -70], [12, -72], [22, -50], [42, -48], [54, -28], [54, 2], [46, 10], [37, 3], [36, -16], [27, -16], [20, 2], [19, 40], [32, 76]], true, 0.17), "venom", 6) +
    flat(smooth([[-8, 70], [-6, 20], [-9, -30], [-3, -50], [3, -30], [2, 20], [6, 70]]), "#F4FFC0", 0.6) + solid(ell(-47, 26, 6, 8), "venom", 2) + solid(ell(46, 28, 5, 7), "venom", 2) + solid(ell(-22, -74, 6), "venom", 2) + solid(ell(34, -70, 4.5), "venom", 1.5);
  // Each entry is x, width, height and tilt. A shard is drawn upwards from its own foot and set on
  // y 74, so the middle one, 146 high, reaches -72. It stands last to overlap the others.
  const shards = () => [[-34, 20, 58, -24], [34, 20, 62, 22], [-18, 26, 104, -10], [20, 26, 96, 11], [0, 28, 146, 0]].map(([x, w, h, t]) => at(x, 74, 1, t, () => solid(poly([[-w / 2, 0], [-w / 2, -h * 0.72], [0, -h], [w / 2, -h * 0.66], [w / 2, 0]], 2), "ice", 4) + flat(poly([[-w * 0.34, -6], [-w * 0.34, -h * 0.68], [-w * 0.04, -h * 0.86], [-w * 0.08, -6]], 2), "#FFF", 0.6))).join("");
  // Five mounds around the ground line, flattened to 0.8 of their width; the hue alone tells the
  // three looks apart.
  const base = (hue) => [[-36, 66, 13], [36, 67, 12], [-18, 70, 12], [18, 70, 13], [0, 68, 14]].map(([x, y, r]) => solid(ell(x, y, r, r * 0.8), hue, 3)).join("");
  const foot = [0, 74];
  // Burst and base are separate slots, and fire is the state without a look. A new kind needs a
  // part in both slots with the same look name, or its burst would stand on a base of another
  // kind.
  return [
    part("burst", foot, blaze(), { slot: "burst" }), part("base", foot, base("lava"), { slot: "base" }),
    part("burst-ice", foot, shards(), { slot: "burst", look: "ice" }), part("base-ice", foot, base("ice"), { slot: "base", look: "ice" }),
    part("burst-venom", foot, slime(), { slot: "burst", look: "venom" }), part("base-venom", foot, base("venom"), { slot: "base", look: "venom" }),
  ];
};

/**
 * The keys are the names figures receives. The three rocket tanks are one drawing in different
 * colours of body, nose and fins, in that order.
 */
export default figures({
  boomerang, rockettank: missile("white", "red", "violet"), redRockettank: missile("red", "gold", "red"), blueRockettank: missile("sky", "red", "navy"),
  fireBall, flycut, pinball, grenade, arrow, shell, scorpionFire, scorpionIce, scorpionVenom, jet,
});
