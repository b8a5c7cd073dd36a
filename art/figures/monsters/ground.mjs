// Ground monsters. Vehicles: 0,0 is the middle of the body, their wheels stand 50 below it. Walkers: 0,0 is the foot.
import { at, bend, ell, figures, flat, glow, limb, line, list, lit, part, poly, rect, rivets, row, shine, smooth, solid } from "../street/src/kit.mjs";
import { antenna, bolt, crack, dent, dizzyEye, flame, foeEye, foeLid, drip, hazard, hole, mouth, plaster, puff, rocket, soot, track, tyre, wheel } from "../street/src/bits.mjs";

/**
 * Numbers the wheels from 1 in the order of xs, so the ids stay the same as long as new ones are
 * added at the end. The result is a list that the tanks put into their parts as it is, without
 * spreading it, just as they do with eye. The parent is the track unless another is named.
 */
const wheels = (xs, y, s, parent = "track") => xs.map((x, i) => part(`wheel-${i + 1}`, [x, y], wheel(x, y, s), { parent }));
/** Damage painted over a part. */
const scars = (look, parent, pivot, art) => part(`scars-${look}`, pivot, art, { parent, slot: "scars", look });
/** The same part in another look. */
const variant = (id, look, pivot, art, parent) => part(`${id}-${look}`, pivot, art, { parent, slot: id, look });
/** An eye that goes dizzy in the look hit2. */
const eye = (x, y, s, turn, hue, parent, id = "") => [
  part(`eye${id}`, [x, y], foeEye(x, y, s), { parent, slot: `eye${id}` }),
  variant(`eye${id}`, "hit2", [x, y], dizzyEye(x, y, s), parent),
  part(`lid${id}`, [x, y - 4 * s], foeLid(x, y - 4 * s, s * 1.03, turn, hue), { parent }),
];

/** The fireball tank: a fat mortar that glows. Faces left. */
const tank = () => {
  // A function rather than finished art, because the barrel is needed twice: straight, and handed
  // uncalled to bend for the look hit2. Its own 0,0 is the joint at the turret and the muzzle lies
  // to the left, at about x -62; the bend formula below relies on that direction.
  const barrel = () => solid(poly([[6, -13], [-40, -12], [-40, 12], [6, 13]], 3), "lilac", 4) + solid(rect(-24, -15.5, 9, 31, 3), "gold", 2.5) +
    solid(poly([[-38, -14], [-64, -21], [-64, 21], [-38, 14]], 5), "red", 5) + flat(ell(-62.5, 0, 6, 17), "#3A1030") + flat(ell(-62, 1, 4.4, 13), glow("muzzle", [[0, "#FFF3A0"], [0.45, "#FF9433"], [1, "#C41E2E"]]));
  // The barrel is listed before the turret, which covers its root. For hit2 it droops: nothing
  // moves to the right of x -12, and beyond that y grows with the square of the distance. The
  // muzzle corner at -64,21 is 52 past that point, so it sinks by 52 * 52 * 0.009, about 24, and
  // moves 5.5 to the right. Barrel and barrel-hit2 share a slot and a pivot, so one can take the
  // place of the other.
  return [
    part("flame", [72, -20], flame(72, -20, 17, 26, 14), { parent: "hull" }),
    part("pipe", [68, -4], solid(poly([[60, 0], [62, -22], [76, -20], [74, 4]], 3), "steel", 3) + solid(rect(59.5, -25, 19, 8, 3.5), "gold", 2), { parent: "hull" }),
    part("barrel", [-6, -34], at(-6, -34, 1.04, 26, barrel), { parent: "turret", slot: "barrel" }),
    variant("barrel", "hit2", [-6, -34], at(-6, -34, 1.04, 22, () => bend(([x, y]) => [x + y * Math.max(0, -x - 20) * 0.006, y + Math.max(0, -x - 12) ** 2 * 0.009], barrel) + soot(-48, 10, 12, 8)), "turret"),
    part("turret", [8, -14], solid("M-36 -10C-34 -38 -16 -50 9 -50C34 -50 52 -36 54 -10C30 -4 -14 -4 -36 -10Z", "violet", 6) + solid("M-36.5 -16C-14 -11 32 -11 54.5 -16L55 -8C32 -2 -14 -2 -37 -8Z", "red", 2.5) + rivets([[-20, -9.5], [0, -7.5], [20, -7.5], [40, -9.5]], 1.7) + shine(-8, -38, 13, 5, -20, 0.7), { parent: "hull" }),
    part("track", [0, 31], track(0, 31, 152, 38)),
    wheels([-55, -18, 19, 56], 31, 1.02),
    part("hull", [0, 4], solid(poly([[-60, -16], [60, -12], [78, 2], [77, 18], [-80, 18], [-80, -2]], 10), "plum", 6) + shine(20, -8, 16, 2.4, 1, 0.4) + solid(rect(-83, 13, 164, 11, 5.5), "orange", 3)),
    part("mouth", [-50, 8], mouth(rect(-78, -1, 56, 17, 7), [[-70, -2, 12, 11], [-57, -2, 12, 11], [-44, -2, 12, 11], [-31, -2, 12, 11], [-63.5, 17, 10, -9], [-50.5, 17, 10, -9], [-37.5, 17, 10, -9]], 1.5), { parent: "hull" }),
    eye(-52, -9, 1, -18, "violet", "hull"),
    scars("hit1", "hull", [0, 0], crack([[20, -48], [26, -38], [20, -31], [28, -22]]) + dent(38, 2, 12, 6, -8) + plaster(6, -30, 0.75, -24)),
    scars("hit2", "hull", [0, 0], hole(26, -32, 12, 20) + crack([[0, -46], [-4, -36], [4, -28], [-2, -18]]) + hole(46, 3, 8, 70) + soot(4, 4, 14, 6) + puff([[34, -52, 9], [44, -60, 12], [36, -72, 9]]) + flame(25, -28, 13, 22, 4)),
  ];
};

/** The missile tank carries one rocket on a ramp. Faces left. */
const missiletank = () => {
  // The four slots start at -32, -15, 2 and 19, each 8 wide with 9 between them. The tall gold
  // stop at the right end stands behind the rocket. Like the tank's barrel this is a function, so
  // that bend can draw it a second time out of shape.
  const ramp = () => solid(poly([[-42, 4], [34, 4], [38, 10], [30, 16], [-38, 16]], 3), "steel", 3) + row(4, (i) => flat(rect(-32 + i * 17, 6.5, 8, 5, 2), "#2B3468", 0.6)) + solid(rect(-46, 3, 10, 12, 3), "gold", 2.2) + solid(rect(28, -6, 9, 20, 3), "gold", 2.5);
  // The missile hangs on the barrel and follows it. Its turn of -66 is the ramp's 24 less 90, and
  // its face uses 24 again, so the three numbers must change together. For hit2 the ramp buckles:
  // a wave from the sine plus a sag with the square of x. At x 0 nothing moves, while the left end
  // at -42 drops by about 9.6. Hull, turret and track are stacked so that each hides the joint of
  // the one before.
  return [
    part("antenna", [52, -18], antenna(52, -18, 28, 6), { parent: "turret" }),
    part("missile", [2, -44], rocket(-12, -54, 1.42, -66, "white", "red", "violet") + at(-12, -54, 1.3, 24, () => foeEye(-22, -4, 0.42) + mouth("M-38 3C-32 6 -22 8 -15 7L-16 12C-24 13 -32 10 -38 3Z", [[-30, 4, 5, 4], [-24, 6, 5, 4], [-19, 7, 4, 4]], 0.8)), { parent: "barrel" }),
    part("barrel", [20, -26], at(4, -40, 1.06, 24, ramp), { parent: "turret", slot: "barrel" }),
    variant("barrel", "hit2", [20, -26], at(4, -40, 1.06, 24, () => bend(([x, y]) => [x, y + Math.sin(x / 9) * 2.5 + x * x * 0.004], ramp)), "turret"),
    part("turret", [10, -12], solid("M-30 -8C-30 -26 -14 -32 10 -32C34 -32 48 -26 50 -8C30 -3 -10 -3 -30 -8Z", "violet", 5) + shine(-10, -23, 10, 3.5, -16, 0.7), { parent: "hull" }),
    part("track", [0, 31], track(0, 31, 150, 38)),
    wheels([-54, -18, 18, 54], 31, 1.02),
    part("hull", [0, 4], solid(poly([[-58, -14], [58, -12], [76, 2], [75, 22], [-79, 22], [-78, -2]], 9), "lilac", 6, flat(rect(-100, 11, 200, 22, 0), "#7C63E6")) + rivets([[-12, -3], [8, -3], [28, -3], [48, -3]], 2) + shine(-20, -10, 14, 2, 0, 0.9)),
    part("badge", [40, 6], solid(ell(40, 5, 10), "red", 2.5) + flat(poly([[33.5, 1], [40, 5.5], [46.5, 1], [46.5, 5], [40, 9.5], [33.5, 5]], 1), "#FFF"), { parent: "hull" }),
    part("mouth", [-52, 14], mouth(rect(-77, 9, 46, 13, 6), [[-70, 8, 10, 8], [-59, 8, 10, 8], [-48, 8, 10, 8], [-37, 8, 10, 8], [-64.5, 22, 9, -7], [-53.5, 22, 9, -7], [-42.5, 22, 9, -7]], 1.3), { parent: "hull" }),
    eye(-50, -5, 1, -18, "violet", "hull"),
    scars("hit1", "hull", [0, 0], crack([[4, -12], [10, -3], [4, 3], [12, 12]]) + dent(-14, 6, 10, 5, 6) + plaster(24, -20, 0.7, 16)),
    scars("hit2", "hull", [0, 0], hole(8, 3, 10, 30) + crack([[56, -8], [62, 2], [56, 9], [64, 18]]) + soot(-16, 6, 12, 8) + hole(24, -20, 7, 80) + puff([[40, -30, 8], [50, -38, 11], [43, -50, 8]]) + flame(9, 8, 11, 19, -4)),
  ];
};

/** Three launch tubes on a fortress. Faces left; its body reaches from -80 to 120. */
const gigatank = () => {
  // Local 0,0 is the joint. The tube reaches 14 to the right of it, where the turret is painted
  // over it, and its opening is at x -56. The three barrels share this drawing, straight and bent.
  const tube = () => solid(rect(-52, -13, 66, 26, 5), "lilac", 4.5) + solid(rect(-16, -15, 9, 30, 3), "gold", 2.5) + solid(rect(-58, -16.5, 17, 33, 5), "red", 4) + flat(ell(-56, 0, 5, 13), "#3A1030");
  // Drawn in the tube's own coordinates: the cone starts at the opening, x -56, and sticks out to
  // -75. It therefore fits when placed with the same position, size and turn as its tube, and as a
  // part of its own it can be exchanged without touching the tube.
  const tip = () => solid("M-56 -9C-66 -9 -73 -4 -75 0C-73 4 -66 9 -56 9C-53 6 -53 -6 -56 -9Z", "gold", 3) + shine(-62, -4, 5, 1.6, -20, 0.7);
  // The number i makes the ids and also splays the wrecked tubes. For hit2 the turns 46, 48 and 50
  // become 37, 48 and 59. The bend is scaled by i - 2.4, so the openings shift by about -19, -5.5
  // and 8 across the tube; with 2 in place of 2.4 the middle one would stay straight. The hit2
  // version of the missile is two balls of smoke in the place of the cone.
  const barrel = (i, x, y, turn) => [
    part(`barrel-${i}`, [x, y], at(x, y, 0.94, turn, tube), { parent: "turret", slot: `barrel-${i}` }),
    part(`missile-${i}`, [x, y], at(x, y, 0.94, turn, tip), { parent: `barrel-${i}`, slot: `missile-${i}` }),
    variant(`missile-${i}`, "hit2", [x, y], at(x, y, 0.94, turn, () => flat(ell(-70, 2, 7), lit("smoke")) + flat(ell(-80, -3, 5), lit("smoke"))), `barrel-${i}`),
    variant(`barrel-${i}`, "hit2", [x, y], at(x, y, 0.94, turn + (i - 2) * 9, () => bend(([u, v]) => [u, v + Math.max(0, -u - 8) ** 2 * 0.006 * (i - 2.4)], tube)), "turret"),
  ];
  // Barrels are listed 3, 2, 1, so the leftmost lies on top, and the turret then covers their
  // roots. The middle of this vehicle is x 20, not 0: track, hull pivot and the five wheels from
  // -56 to 96 are centred there. The rivets follow the curve of the red band, at y -9.75 at the
  // ends and -8.35 near the middle. The lower teeth are shifted by 6.8, half the upper spacing of
  // 13.6, to bite into the gaps.
  return [
    part("antenna", [92, -30], antenna(92, -30, 34, 8), { parent: "turret" }),
    barrel(3, 72, -44, 50), barrel(2, 42, -47, 48), barrel(1, 12, -40, 46),
    part("turret", [36, -16], solid("M-20 -10C-20 -46 4 -62 38 -62C72 -62 96 -46 98 -10C70 -3 10 -3 -20 -10Z", "violet", 7) + solid("M-20.5 -17C10 -11 68 -11 98.5 -17L99 -8C68 -1 10 -1 -21 -8Z", "red", 2.5) + rivets(list(6, (i) => [i * 19 - 8, -8 - Math.abs(i - 2.5) * 0.7]), 1.8) + shine(14, -48, 16, 6, -20, 0.65), { parent: "hull" }),
    part("track", [20, 30], track(20, 30, 198, 41)),
    wheels([-56, -18, 20, 58, 96], 30, 1.1),
    part("hull", [20, 2], solid(poly([[-58, -20], [98, -16], [120, 0], [119, 18], [-82, 18], [-80, -6]], 11), "plum", 7) + shine(60, -11, 20, 2.6, 1, 0.4) + solid(rect(-86, 10, 208, 14, 6), "gold", 3, hazard(-86, 10, 208, 14, 17))),
    part("vent", [86, -1], solid(rect(68, -9, 36, 16, 5), "dark", 2.5) + [-5, -1, 3].map((y) => flat(rect(73, y, 26, 2.2, 1), "#FFB52E")).join(""), { parent: "hull" }),
    part("mouth", [-34, 4], solid(rect(-82, -7, 92, 24, 9), "red", 3) + mouth(rect(-77, -3, 82, 16, 6), list(6, (i) => -70 + i * 13.6).flatMap((x) => [[x, -4, 13, 11], [x + 6.8, 14, 11, -9]]), 1.5), { parent: "hull" }),
    eye(-58, -17, 1, 18, "violet", "hull", "-1"), eye(-23, -19, 1.2, -18, "violet", "hull", "-2"),
    scars("hit1", "hull", [20, 0], crack([[56, -60], [62, -48], [55, -40], [64, -28]]) + dent(46, 0, 12, 6, -4) + plaster(26, -34, 0.85, -20) + crack([[26, -16], [32, -6], [27, 0]], 0.8)),
    scars("hit2", "hull", [20, 0], hole(62, -38, 14, 20) + hole(38, -2, 10, 60) + crack([[14, -56], [10, -44], [19, -36], [12, -24]]) + soot(56, 2, 16, 8) + puff([[72, -64, 10], [84, -72, 14], [74, -86, 10]]) + flame(61, -32, 15, 27, 4) + flame(38, 2, 10, 17, -6)),
  ];
};

/** A lorry with a glass drum of green slime. Faces right. */
const nuclear_tanker = () => {
  // The drum runs from x -74 to 22, so its middle is -26, which the hatch, the sign and the pivots
  // use as well. The slime inside is drawn wider, from -84 to 34, with a wavy surface between y
  // -23 and -29; it is passed to solid as inner art and not added afterwards.
  const drum = smooth([[-74, -20], [-68, -42], [-48, -48], [-20, -48], [4, -48], [18, -40], [22, -20], [18, -2], [4, 6], [-20, 6], [-48, 6], [-68, 0]]);
  // One wedge is drawn three times, at 0, 120 and 240 degrees, around a dot. The wedge begins 4.5
  // from the middle and the dot has a radius of 2.8, which leaves a gold gap of 1.7. The radius of
  // 15 grows with s, so at 1.12 the sign is 16.8.
  const sign = (x, y, s) => at(x, y, s, 0, () => solid(ell(0, 0, 15), "gold", 3) + [0, 120, 240].map((a) => at(0, 0, 1, a, () => flat("M-1.600 -4.5L-5.600 -11.300C-2 -13 2 -13 5.600 -11.300L1.600 -4.5Z", "#2A1C52"))).join("") + flat(ell(0, 0, 2.8), "#2A1C52"));
  // The chassis is the root; drum, cab, pipe and wheels hang on it, and lamp, mouth and eye on the
  // cab. The scars belong to the drum and move with it. The wheels are made here, because the
  // helper above uses another drawing, but their ids follow the same pattern. The lid turns by 18
  // where the tanks that face left use -18: the lower end of the lid points forward, so the sign
  // goes with the direction the figure faces.
  return [
    part("lamp", [40, -40], solid("M33 -38C33 -52 49 -52 49 -38Z", "red", 2.5) + solid(rect(30, -40, 22, 5, 2), "gold", 1.5), { parent: "cab" }),
    part("chassis", [0, 18], solid(rect(-80, 6, 152, 17, 6), "plum", 3.5, hazard(-80, 6, 92, 9, 15)) + solid(rect(-84, 10, 9, 12, 3), "red", 2)),
    part("drum", [-26, 4], solid(drum, "glass", 6, flat(smooth([[-84, -24], [-60, -29], [-40, -23], [-16, -29], [6, -24], [30, -28], [34, 20], [-84, 20]]), lit("venom"))) +
      flat(ell(-56, -18, 3.5) + ell(-12, -16, 2.6) + ell(2, -6, 4) + ell(-50, -4, 2.4), "#F4FFC0", 0.75) +
      [-66, 6].map((x) => solid(rect(x, -49, 9, 56, 4), "violet", 2.5)).join("") + shine(-36, -41, 22, 3.4, 0, 0.85), { parent: "chassis" }),
    part("hatch", [-26, -48], solid(rect(-38, -55, 24, 9, 4), "gold", 2.2) + solid(ell(-26, -57, 4.5, 3.5), "red", 1.3), { parent: "drum" }),
    part("sign", [-25, -15], sign(-26, -15, 1.12), { parent: "drum" }),
    part("cab", [46, 10], solid(poly([[24, -36], [50, -38], [64, -18], [79, -8], [80, 22], [23, 22]], 8), "violet", 6) + solid(rect(20, 15, 63, 9, 4), "red", 2.2) + shine(35, -31, 8, 2.6, 0, 0.6), { parent: "chassis" }),
    part("mouth", [68, 6], mouth("M48 3C58 7 70 5 80 0L80 10C74 16 56 17 48 12Z", [[54, 3, 8, 7], [63, 4, 8, 7], [72, 2, 8, 8], [58, 17, 7, -6], [67, 17, 7, -6], [75, 15, 7, -6]], 1.3), { parent: "cab" }),
    eye(52, -12, 1, 18, "violet", "cab"),
    part("pipe", [24, -20], solid(rect(20, -52, 8, 46, 3), "steel", 2) + solid(rect(18, -55, 12, 7, 3), "gold", 1.8), { parent: "chassis" }),
    [-60, -26, 50].map((x, i) => part(`wheel-${i + 1}`, [x, 30], tyre(x, 30, 20, "gold"), { parent: "chassis" })),
    scars("hit1", "drum", [-26, -20], crack([[-50, -47], [-46, -36], [-54, -30], [-47, -20]]) + drip(-6, 3, 18, 6) + plaster(-2, -36, 0.65, 30)),
    scars("hit2", "drum", [-26, -20], hole(-52, -30, 10, 20) + crack([[-12, -48], [-8, -38], [-16, -32], [-6, -26]]) + crack([[2, -20], [-6, -10], [3, -3]], 0.8) + drip(-51, -26, 46, 6) + drip(-6, 2, 24, 7) + drip(8, 3, 14, 5) + puff([[-50, -54, 8], [-60, -62, 10], [-48, -70, 7]], "venom")),
  ];
};

/** A robot kangaroo child with boxing gloves and a bomb in its pouch. Faces right, stands on 0,0. */
const minihopper = () => {
  // The root is at the bottom, near 0,0, and the tip 42 above it, so the turn swings the ear about
  // its root. The back ear gets 20 and the front one -14, which spreads them apart.
  const ear = (x, y, turn) => at(x, y, 1, turn, () => solid(smooth([[-6, 4], [-10, -14], [-7, -32], [0, -42], [7, -32], [10, -14], [6, 4]]), "copper", 3) + solid(smooth([[-2.5, 0], [-5, -14], [-3, -27], [0, -33], [3, -27], [5, -14], [2.5, 0]]), "violet", 2));
  // The fist points right and the cuff is on the left, painted last so that it overlaps the hand.
  // Place the glove a little beyond the end of the arm: the back one at x 64 with size 0.95 starts
  // its cuff at about 50.7, just before the arm's last point at 52.
  const glove = (x, y, s, turn) => at(x, y, s, turn, () => solid(smooth([[-8, -10], [4, -15], [16, -9], [18, 3], [8, 13], [-6, 11]]), "red", 3.5) + solid(smooth([[-4, -12], [5, -16], [11, -10], [5, -4], [-3, -5]]), "red", 2.2) + solid(rect(-14, -9, 8, 19, 3), "lilac", 2));
  // The edge setting is a quarter of the radius and the dark pin 0.36 of it, so big and small
  // joints look alike: a radius of 8 gives 2, and 6 gives 1.5.
  const joint = (x, y, r) => solid(ell(x, y, r), "gold", r / 4) + flat(ell(x, y, r * 0.36), "#8A4A0A", 0.6);
  // The foot is a child of the leg but is listed first, so the leg is painted over the ankle. All
  // points are counted from x, and the sole is at y 0, the ground on which the figure stands. The
  // id tells the back pair from the front one in both part names.
  const legs = (x, hue, id) => [
    part(`foot-${id}`, [x - 12, -9], solid(smooth([[x - 22, -9], [x - 12, -17], [x + 6, -14], [x + 30, -13], [x + 42, -7], [x + 40, 0], [x + 10, 0], [x - 18, 0]]), hue, 3.5) + [26, 34].map((u) => line(`M${x + u} -11C${x + u + 4} -8 ${x + u + 4} -4 ${x + u + 2} -2`, "#7E2E28", 1.8, 0.5)).join(""), { parent: `leg-${id}` }),
    part(`leg-${id}`, [x - 4, -38], solid(smooth([[x - 22, -34], [x - 10, -52], [x + 10, -50], [x + 18, -34], [x + 8, -20], [x - 8, -10], [x - 20, -14]]), hue, 5) + joint(x - 3, -35, 6), { parent: "body" }),
  ];
  // List order gives the depth. The back arm and leg come before the body and the front ones after
  // it. The bomb comes before the pouch, which covers its lower part: the ball reaches down to y
  // -37, and the pouch begins at about -45. The tail is a chain, tail-2 on tail-1 on the body,
  // with the outer piece starting 4 inside the end of the inner one so that a bend opens no gap.
  return [
    part("key", [-30, -66], solid(limb([[-28, -64, 3], [-46, -74, 3]]), "steel", 1.2) + [[-47, -86, -62], [-57, -70, -62]].map(([x, y, t]) => at(x, y, 1, t, () => solid(ell(0, 0, 11, 8.5), "gold", 2.4) + flat(ell(0, 0, 4.6, 3.2), "#8A4A0A", 0.7))).join(""), { parent: "body" }),
    part("tail-2", [-62, -14], solid(limb([[-58, -16, 8.5], [-76, -9, 7], [-92, -14, 5]]), "copper", 3) + solid(ell(-93, -15, 8), "red", 2.5), { parent: "tail-1" }),
    part("tail-1", [-28, -34], solid(limb([[-20, -40, 15], [-42, -27, 12.5], [-62, -14, 9.5]]), "copper", 4) + [[-34, -32, 14], [-51, -21, 12]].map(([x, y, r]) => solid(limb([[x - 1.5, y - r * 0.9, 3.2], [x + 4, y, 3.6], [x + 7, y + r * 0.9, 3.2]]), "steel", 1.5)).join(""), { parent: "body" }),
    part("arm-back", [18, -70], solid(limb([[14, -70, 6], [36, -62, 5.5], [52, -62, 5]]), "steel", 2) + glove(64, -62, 0.95, 0), { parent: "body" }),
    legs(10, "sand", "back"),
    part("body", [-6, -46], solid(smooth([[2, -92], [22, -82], [32, -58], [28, -34], [10, -20], [-16, -18], [-36, -30], [-38, -52], [-22, -74]]), "copper", 7, flat(smooth([[20, -86], [8, -64], [6, -40], [14, -14], [50, -20], [50, -70]]), lit("cream"))) + line("M-31 -60C-22 -70 -12 -76 -2 -92", "#7E2E28", 1.8, 0.5) + rivets([[-23, -60], [-13, -69], [-5, -79]], 2)),
    part("bomb", [18, -46], line("M25 -61C28 -66 33 -66 36 -61", "#E8D8C0", 3) + solid(ell(20, -50, 13), "dark", 3.5) + shine(15, -56, 4, 2, -40, 0.6) + flat(ell(36, -61, 4.5), "#FF7A2E") + flat(ell(36, -61, 2.2), "#FFF3A0"), { parent: "body" }),
    part("pouch", [18, -36], solid(smooth([[2, -45], [18, -40], [35, -45], [33, -32], [22, -23], [9, -25]]), "gold", 3), { parent: "body" }),
    legs(-10, "copper", "front"),
    part("ear-back", [22, -118], ear(24, -116, 20), { parent: "head" }),
    part("jaw", [32, -90], solid(smooth([[26, -96], [60, -94], [68, -88], [54, -78], [34, -79]]), "steel", 3), { parent: "head" }),
    part("head", [14, -92], solid(smooth([[-2, -102], [6, -122], [26, -128], [44, -118], [60, -108], [74, -102], [76, -92], [62, -87], [36, -85], [10, -86]]), "copper", 6, flat(smooth([[48, -106], [80, -112], [90, -84], [50, -78], [44, -92]]), lit("cream"), 0.9)) + flat(poly([[47, -89], [56, -88.5], [52, -82]], 1) + poly([[59, -88.5], [68, -89], [64, -82]], 1), "#FFF") + solid(ell(75, -101, 5.5, 5), "ink", 1.8) + shine(16, -118, 8, 3, -22, 0.6) + joint(6, -98, 4.5), { parent: "body" }),
    part("ear-front", [14, -118], ear(12, -117, -14), { parent: "head" }),
    eye(36, -106, 0.92, 18, "copper", "head"),
    part("arm-front", [2, -70], joint(2, -71, 8) + solid(limb([[4, -71, 6.5], [18, -67, 6], [31, -74, 5.5]]), "steel", 2.4) + glove(42, -77, 1.02, -24), { parent: "body" }),
    scars("hit1", "body", [0, -50], crack([[-28, -64], [-20, -56], [-26, -50], [-18, -42]]) + plaster(12, -118, 0.6, -20)),
    scars("hit2", "body", [0, -50], hole(-22, -54, 9, 10) + crack([[12, -126], [16, -117], [9, -112], [14, -104]]) + plaster(56, -98, 0.5, 24) + puff([[-34, -74, 7], [-44, -80, 9], [-36, -90, 6]]) + bolt(-16, -74, 0.8, 20)),
  ];
};

/** Faces right, stands on 0,0. */
const munaiyi = () => {
  const wrap = (list) => list.map(([a, b, c, d, e, f]) => line(`M${a} ${b}C${a + (e - a) * 0.3} ${d} ${a + (e - a) * 0.7} ${d} ${e} ${f}`, "#A5844F", 1.8, 0.6) + line(`M${a} ${b + 2}C${a + (e - a) * 0.3} ${d + 2} ${a + (e - a) * 0.7} ${d + 2} ${e} ${f + 2}`, "#FFF", 1.4, 0.7)).join("");
  // The arm is drawn level from the shoulder at 0,0 to the right, with the fingertips at 60, so x
  // and y say where the shoulder goes. The green hand is painted after the sleeve and covers its
  // end. The three folds lean to the right by 6 over their height.
  const arm = (x, y) => at(x, y, 1, 0, () => solid(limb([[-4, 0, 9.5], [22, 2, 8.5], [44, -3, 8]]), "linen", 3.5, [6, 18, 30].map((u) => line(`M${u} -14L${u + 6} 14`, "#A5844F", 1.8, 0.6)).join("")) +
    solid(smooth([[42, -12], [54, -12], [60, -4], [60, 6], [57, 14], [53, 6], [50, 15], [46, 6], [42, 8], [38, -2]]), "venom", 2.5));
  // The leg begins at y -36 and the body ends at about -24, so they overlap by 12; both legs are
  // listed before the body, which hides the hips. The toe points right, the way the figure faces,
  // and the sole is at 0.
  const leg = (x, id) => part(`leg-${id}`, [x, -32], solid(smooth([[x - 11, -36], [x + 10, -36], [x + 11, -14], [x + 21, -8], [x + 20, 0], [x - 2, 0], [x - 11, -2]]), "linen", 4, wrap([[x - 16, -26, 0, -22, x + 16, -28], [x - 16, -14, 0, -12, x + 18, -18]])), { parent: "body" });
  // A loose end of bandage. Each point is x, y and a thickness; the callers let the last value
  // shrink so that the strip tapers.
  const loose = (points) => solid(limb(points), "linen", 2);
  // The strip at the head is listed before the head and the one at the arm after it, so one comes
  // out from behind and the other hangs in front. The beads of the collar take their heights from
  // a second list by position, because the collar is curved: a new bead needs an entry in both.
  // The dark opening in the head must be painted before the two eyes that look out of it.
  return [
    part("strip-head", [-24, -118], loose([[-20, -118, 5], [-38, -114, 5], [-50, -122, 4.5], [-62, -117, 4]]), { parent: "head" }),
    part("arm-back", [10, -74], arm(12, -80), { parent: "body" }),
    leg(12, "back"), leg(-12, "front"),
    part("body", [0, -34], solid(smooth([[-20, -88], [4, -92], [24, -84], [28, -56], [24, -30], [2, -24], [-24, -30], [-28, -56]]), "linen", 6, wrap([[-34, -70, 0, -60, 34, -74], [-34, -54, 0, -50, 34, -64], [-34, -44, 0, -36, 34, -46], [-34, -32, 0, -26, 34, -38]]))),
    part("collar", [0, -82], solid("M-27 -86C-14 -72 18 -72 29 -84L31 -74C18 -58 -18 -58 -31 -76Z", "gold", 2.8) + [-19, -6, 8, 20].map((x, i) => solid(ell(x, [-73.5, -69.5, -69, -72][i], 3.800), i % 2 ? "red" : "teal", 1.2)).join(""), { parent: "body" }),
    part("head", [0, -84], solid(smooth([[-34, -112], [-28, -136], [-4, -149], [22, -144], [37, -124], [36, -100], [20, -84], [-6, -80], [-28, -90]]), "linen", 7,
      wrap([[-44, -126, 0, -148, 40, -146], [-44, -112, 0, -136, 44, -136], [-44, -98, 0, -86, 44, -98], [-40, -86, 0, -76, 44, -88]]) + flat(smooth([[-12, -118], [8, -125], [44, -126], [50, -104], [28, -99], [4, -101], [-12, -107]]), "#2A1240")) + shine(-14, -136, 9, 3.5, -32, 0.8), { parent: "body" }),
    eye(2, -112, 0.78, 16, "linen", "head", "-1"), eye(27, -113, 0.92, -16, "linen", "head", "-2"),
    part("mouth", [16, -92], mouth("M4 -95C14 -92 24 -92 32 -96L30 -88C22 -84 12 -85 6 -89Z", [[11, -95, 6, 6], [24, -95, 6, 6]], 1), { parent: "head" }),
    part("arm-front", [-8, -68], arm(-8, -66), { parent: "body" }),
    part("strip-arm", [14, -60], loose([[16, -60, 4.5], [13, -46, 4.5], [19, -34, 4], [14, -24, 3.5]]), { parent: "arm-front" }),
    scars("hit1", "body", [0, -50], flat(smooth([[-22, -52], [-10, -50], [2, -53], [4, -43], [-8, -40], [-22, -42]]), "#3A2A6A") + flat(ell(-8, -46, 4, 3), "#8FDC3C") + plaster(-16, -128, 0.65, -38)),
    scars("hit2", "body", [0, -50], flat(smooth([[-24, -56], [-10, -54], [8, -58], [18, -48], [4, -38], [-10, -36], [-24, -40]]) + smooth([[-26, -132], [-12, -140], [-6, -132], [-16, -124], [-28, -122]]), "#3A2A6A") + [-52, -44].map((y) => line(`M-16 ${y}C-8 ${y + 4} 2 ${y + 3} 8 ${y - 1}`, "#FFF3DC", 4)).join("") + loose([[-24, -42, 4], [-34, -36, 4.5], [-32, -24, 4], [-40, -16, 3.5]])),
  ];
};

/** A torn-out pole with an angry transformer. 0,0 is its middle. */
const electricpole = () => {
  // The point given is near the foot: the pin runs from 5 above it to 4 below, so at y -86 it
  // reaches into the beam that starts at -87. The two discs come last and lie over the bell. On
  // the lower beam the whole piece is shrunk to 0.85.
  const bell = (x, y, s = 1) => at(x, y, s, 0, () => solid(rect(-2.5, -5, 5, 9, 1), "steel", 1) + solid(rect(-6, -19, 12, 14, 6), "sky", 2) + solid(rect(-9, -8, 18, 5, 2.5), "sky", 1.6) + solid(rect(-8, -14.5, 16, 4.5, 2.2), "sky", 1.6));
  // The wire is drawn dark along its whole length, then its last two points are painted again in a
  // copper colour and slightly thinner, as the bare end. It needs at least two points for that.
  // The bolt and its three sparks are placed by x and y and do not follow the points; the callers
  // set them about 15 below the end, so move both together.
  const wire = (points, x, y) => line(smooth(points, false), "#2A1C52", 4) + line(smooth(points.slice(-2), false), "#F29A4A", 3.4) + bolt(x, y, 0.85, 12) + flat(ell(x - 12, y - 2, 1.800) + ell(x + 11, y + 5, 2.200) + ell(x + 2, y + 17, 1.600), "#FFE24A");
  // The pole is the root, with both beams and the box on it; wires hang on the upper beam and the
  // face on the box. The wires are listed first, so their starts at y -90 disappear under the
  // insulators at x -60 and 60. The box comes after the pole and hides its middle. The lids turn
  // 18 and -18, with their inner ends down, for an angry look.
  return [
    part("wire-left", [-60, -86], wire([[-60, -90], [-74, -70], [-68, -48], [-54, -40], [-56, -26]], -57, -12), { parent: "arm-top" }),
    part("wire-right", [60, -86], wire([[60, -90], [72, -64], [60, -40], [66, -22], [60, -10]], 62, 5), { parent: "arm-top" }),
    part("pole", [0, 80], solid(poly([[-9, -104], [9, -104], [12, 92], [-12, 92]], 4), "wood", 4.5) + line("M-3 -40L-3.5 -10M3 34L3.5 62M-4.5 50L-5 78", "#4E2614", 1.8, 0.4)),
    part("ground", [0, 90], [[-24, 100, 11], [-4, 103, 12], [17, 101, 12]].map(([x, y, r]) => solid(ell(x, y, r, r * 0.8), "wood", 3)).join("") + solid(poly([[-23, 74], [23, 74], [40, 99], [-40, 99]], 6), "smoke", 4.5) + solid(rect(-26, 71, 52, 9, 4), "gold", 2.5), { parent: "pole" }),
    part("arm-low", [0, -52], solid(rect(-48, -57, 96, 10, 4), "wood", 3) + bell(-38, -55, 0.85) + bell(38, -55, 0.85), { parent: "pole" }),
    part("arm-top", [0, -82], solid(rect(-70, -87, 140, 12, 5), "wood", 3.5) + bell(-60, -86) + bell(-30, -86) + bell(30, -86) + bell(60, -86) + solid(rect(-13, -89, 26, 16, 4), "steel", 2.5), { parent: "pole" }),
    part("box", [0, -10], solid(rect(-10, -48, 6, 14, 2), "steel", 1.5) + solid(rect(8, -48, 6, 14, 2), "steel", 1.5) + solid(rect(-38, -38, 76, 82, 16), "violet", 7) + solid(rect(-41, -40, 82, 12, 5), "plum", 3) + solid(rect(-41, 31, 82, 12, 5), "gold", 2.5, hazard(-41, 31, 82, 12, 15)) + shine(-22, -20, 9, 3, -18, 0.6), { parent: "pole" }),
    part("mouth", [0, 16], mouth("M-25 11C-12 16 12 16 25 11C27 20 20 27 0 27C-20 27 -27 20 -25 11Z", [[-16, 11, 10, 9], [-5, 13, 10, 9], [6, 13, 10, 9], [17, 11, 10, 9]], 1.5), { parent: "box" }),
    eye(-16, -4, 1, 18, "violet", "box", "-1"), eye(16, -4, 1, -18, "violet", "box", "-2"),
    scars("hit1", "box", [0, 0], crack([[30, -28], [24, -18], [32, -12], [26, -2]]) + crack([[-8, 44], [-2, 52], [-7, 60], [0, 70]]) + plaster(-24, 22, 0.6, -28)),
    scars("hit2", "box", [0, 0], hole(28, 18, 10, 10) + crack([[-34, -26], [-28, -18], [-35, -10], [-28, -2]]) + crack([[-10, 44], [-2, 52], [-8, 62], [2, 74]], 7) + crack([[6, -70], [1, -62], [7, -54], [0, -46]]) + puff([[30, -44, 8], [42, -52, 11], [34, -66, 9]]) + flame(28, 22, 13, 24)),
  ];
};

/** A pill bug: chained plates of one dome behind a helmet. Faces right, 0,0 is its middle. */
const minipillbug = () => {
  // Gives the y of the shell's outline at x. The dome is 70 high over a base at y 26, with its
  // peak at x -2: there the result is -44, at x 31 about -32, and at -64 and 60 it is back to 26.
  // Outside that span the root would be taken of a negative number, and Math.max turns this into
  // 0, so the line stays at 26 and no NaN gets into a path.
  const top = (x) => 26 - 70 * Math.sqrt(Math.max(0, 1 - ((x + 2) / 62) ** 2)) ** 1.1;
  // One shell plate from a on the left to b on the right. The calls overlap on purpose: each plate
  // begins 3 to the left of where the one behind it ends, as with -33 after -30, so the shell
  // stays closed when the segments move.
  const plate = (a, b) => {
    // Five points along the dome, both ends included because i / 4 runs from 0 to 1: for 13 to 31
    // they are 13, 17.5, 22, 26.5 and 31.
    const up = list(5, (i) => a + ((b - a) * i) / 4).map((x) => [x, top(x)]), mid = (a + b) / 2;
    // The outline goes along the dome, down the right side and back along the belly. The right
    // side bulges to b + 5 at half height, which laps over the neighbour. The gleam is tilted
    // along the slope between the two upper corners, where 57 turns radians roughly into degrees:
    // for 13 to 31 the drop of 9.4 over 18 gives about 27.
    return solid(smooth([...up, [b + 5, (top(b) + 26) / 2], [b + 3, 26], [mid + 2, 35], [a - 1, 28], [a - 3, (top(a) + 26) / 2]]), "berry", 4.5) +
      line(smooth([[a + 2, 25.5], [mid + 1, 30.5], [b, 24]], false), "#FFC533", 3) + shine(mid - 1, top(mid) + 9, (b - a) * 0.27, 2.6, Math.atan2(top(b) - top(a), b - a) * 57, 0.55);
  };
  // Here i counts from 1 and picks the segment that carries the leg: 1 is on seg-4, 2 on seg-3, 3
  // and 4 on seg-2, and 5 on seg-1. A sixth leg needs an entry in that list, or its parent would
  // be undefined.
  const leg = (x, i) => part(`leg-${i}`, [x, 26], solid(limb([[x, 24, 5], [x + 4, 34, 4.5], [x + 2, 43, 3.5]]), "orange", 1.8), { parent: ["seg-4", "seg-3", "seg-2", "seg-2", "seg-1"][i - 1] });
  // The front plate, seg-1, is the root, and each segment behind it hangs on the one before it, so
  // a movement runs from head to tail. The painting order is the opposite: the legs first, then
  // seg-4 up to seg-1, so each plate covers the edge of the one behind it. The head comes after
  // the shell, with one feeler before it in the list and one after, which puts them on either
  // side.
  return [
    [-42, -25, -8, 9, 26].map((x, i) => leg(x, i + 1)),
    part("seg-4", [-36, 6], solid(smooth([[-63, 22], [-58, 4], [-46, -18], [-34, -14], [-34, 24], [-46, 33], [-58, 30]]), "berry", 4) + line(smooth([[-58, 25], [-47, 28.5], [-38, 26]], false), "#FFC533", 3), { parent: "seg-3" }),
    part("seg-3", [-18, 2], plate(-46, -30) + plate(-33, -15), { parent: "seg-2" }),
    part("seg-2", [12, 0], plate(-18, 1) + plate(-2, 16), { parent: "seg-1" }),
    part("seg-1", [24, 0], plate(13, 31)),
    part("feeler-back", [50, -14], line("M48 -12C54 -28 64 -32 72 -28", "#EC6420", 3.6) + solid(ell(72, -28, 4), "gold", 1.2), { parent: "head" }),
    part("head", [30, 6], solid(smooth([[30, -26], [42, -24], [55, -12], [62, 4], [59, 21], [46, 30], [33, 27], [28, 0]]), "plum", 5) + solid(smooth([[27, -33], [40, -31], [54, -18], [61, -4], [52, -8], [40, -16], [28, -16]]), "gold", 3), { parent: "seg-1" }),
    part("feeler-front", [44, -24], line("M44 -24C48 -40 58 -46 68 -43", "#FF9433", 3.8) + solid(ell(68, -43, 4.5), "gold", 1.3), { parent: "head" }),
    part("mouth", [50, 16], mouth("M37 14C45 17 55 15 61 11C61 20 53 27 45 26C40 25 37 20 37 14Z", [[43, 14, 7, 7], [52, 13, 7, 7]], 1), { parent: "head" }),
    eye(46, 0, 0.86, 18, "berry", "head"),
    scars("hit1", "seg-1", [0, 0], crack([[6, -42], [11, -30], [4, -22], [10, -10]]) + plaster(-26, -8, 0.6, -30)),
    scars("hit2", "seg-1", [0, 0], hole(-4, -20, 10, 10) + crack([[18, -38], [23, -27], [16, -19], [23, -8], [18, 2]], 6) + crack([[-34, -26], [-28, -16], [-34, -8], [-28, 4]]) + plaster(-20, 14, 0.6, 24) + puff([[-8, -48, 7], [2, -56, 9], [-10, -64, 6]])),
  ];
};

/** A living battery in jester's colours. Stands on 0,0. */
const bullets_mimeboss = () => {
  // The distance of the two small dots grows with s, but their own radius stays the same, and turn
  // affects the bolt alone.
  const spark = (x, y, s, turn) => bolt(x, y, s, turn) + flat(ell(x + 9 * s, y - 10 * s, 1.800) + ell(x - 10 * s, y + 8 * s, 2), "#FFE24A");
  // The sparks, feet and pole are listed before the body, which overlaps them: the pole shows 10
  // of its 18 above the top at -94, and the feet start 5 above the body's lower edge and end on
  // the ground at 0. The upper corners of the gold collar use the same rounding of 13 as the body,
  // so change both or the edge will not match. The red shape around the mouth is the lips, drawn
  // slightly larger than the mouth itself.
  return [
    part("spark-left", [-36, -66], spark(-39, -68, 1, -24), { parent: "body" }),
    part("spark-right", [36, -40], spark(40, -44, 1.1, 28), { parent: "body" }),
    part("foot-left", [-13, -4], solid(rect(-27, -10, 24, 10, 5), "red", 2.5), { parent: "body" }),
    part("foot-right", [13, -4], solid(rect(3, -10, 24, 10, 5), "red", 2.5), { parent: "body" }),
    part("pole", [0, -92], solid(rect(-11, -104, 22, 18, 5), "steel", 3), { parent: "body" }),
    part("body", [0, -6], solid(rect(-30, -94, 60, 89, 13), "violet", 6) + solid(poly([[-31, -95, 13], [31, -95, 13], [31, -66, 2], [20.5, -57, 2], [10, -68, 2], [0, -57, 2], [-10, -68, 2], [-20.5, -57, 2], [-31, -66, 2]]), "gold", 4) + shine(-14, -88, 9, 3, -6, 0.8) + shine(-23.5, -40, 2.400, 13, 2, 0.4) + flat(rect(12, -84, 12, 4, 1) + rect(16, -88, 4, 12, 1), "#B3162E")),
    part("mouth", [0, -20], solid("M-24 -29C-12 -21 12 -21 24 -29C25 -14 14 -8 0 -8C-14 -8 -25 -14 -24 -29Z", "red", 2) + mouth("M-19 -25C-10 -19 10 -19 19 -25C18 -15 10 -12 0 -12C-10 -12 -18 -15 -19 -25Z", [[-11, -24, 8, 8], [-3.5, -22, 8, 8], [4, -22, 8, 8], [11.5, -24, 8, 8]], 1), { parent: "body" }),
    eye(-13, -47, 0.86, 18, "white", "body", "-1"), eye(13, -47, 0.86, -18, "white", "body", "-2"),
    part("nose", [0, -34], solid(ell(0, -34, 6.5), "red", 2) + flat(ell(-2, -36.5, 1.8, 1.400), "#FFF", 0.85), { parent: "body" }),
    scars("hit1", "body", [0, -50], crack([[20, -92], [14, -84], [21, -78], [16, -68]]) + plaster(-17, -74, 0.6, -24)),
    scars("hit2", "body", [0, -50], hole(18, -76, 9, 10) + crack([[-20, -94], [-14, -84], [-21, -76], [-15, -64]], 6) + drip(-16, -12, 14, 4) + drip(22, -30, 20, 4) + puff([[16, -100, 7], [26, -108, 9], [16, -118, 6]])),
  ];
};

/**
 * The names listed here become the keys of the figures, so they have to stay as the rest of the
 * program knows them. The order in this list differs from the order above and has no bearing on
 * the drawing of a single figure.
 */
export default figures({ nuclear_tanker, missiletank, tank, gigatank, minihopper, munaiyi, electricpole, minipillbug, bullets_mimeboss });
