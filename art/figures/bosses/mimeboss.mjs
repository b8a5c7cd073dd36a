// A mime on a spring: a jack-in-the-box on wheels, hands against a wall that is not there. Faces left, stands on y 0.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, soft, eye, lid, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait } from "./src/lib.mjs";

/**
 * Ten points 36 degrees apart, starting at the top (-90, since y grows downwards), alternate
 * between the full radius and 0.48 of it. With R = 29 the inner points lie at about 13.9. The
 * factor 0.01745 turns degrees into radians.
 */
const star = (x, y, R, fill) => flat(poly(Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * 0.01745, q = i % 2 ? R * 0.48 : R; return [x + q * Math.cos(a), y + q * Math.sin(a)]; }), R * 0.13), fill);

// The box.
const stripes = Array.from({ length: 5 }, (_, i) => flat(box(-124 + i * 54, -220, 27, 200, 0), "#F04B4B")).join("");
/**
 * The stripes go in as an argument of the panel, not as a layer after it, since they run from y
 * -220 to -20 and the panel only from -196 to -24. The gold rails come later and cover the panel's
 * top and bottom edges; the rivet rows at -192 and -34 are the rails' centre lines.
 */
const chest = solid(box(-122, -196, 244, 172, 20), M.white, 18, stripes) + solid(box(-132, -206, 264, 28, 12), M.gold, 8) + solid(box(-132, -48, 264, 28, 12), M.gold, 8) +
  rivets([[-116, -192], [-60, -192], [60, -192], [116, -192], [-116, -34], [-60, -34], [0, -34], [60, -34], [116, -34]], 4) +
  solid(oval(0, -114, 50), M.violet, 12) + solid(oval(0, -114, 39), M.plum, 9) + star(0, -114, 29, "#FFC533") + shine(-24, -146, 12, 5, -38, 0.6);
const lidBack = solid(poly([[92, -204], [136, -204], [186, -330], [142, -352]], 10), M.gold, 9) + solid(poly([[106, -220], [130, -216], [172, -320], [146, -334]], 7), M.red, 7) + star(140, -274, 17, "#FFC533");
const inside = flat(oval(0, -202, 116, 15), "#3A0A24");
/**
 * Drawn around its own centre so that it can be placed twice. The radius of 30 matches the placing
 * height of -30, which puts the rim on y 0. Four bars through the centre give eight spokes, and
 * the red hub hides their crossing.
 */
const wheel = solid(oval(0, 0, 30), M.dark, 8) + solid(oval(0, 0, 20), M.gold, 6) + [0, 45, 90, 135].map((a) => at(0, 0, flat(box(-19, -2.2, 38, 4.4, 2), "#B85E00"), a)).join("") + solid(oval(0, 0, 7), M.red, 3);
/**
 * The shaft starts at x 118, inside the panel's edge at 122, so no gap shows. Its centre line is y
 * -115, the height of the part's pivot.
 */
const crank = solid(box(118, -122, 26, 14, 5), M.steel, 5) + solid(box(138, -122, 13, 62, 6), M.steel, 5) + solid(box(134, -74, 46, 22, 11), M.red, 7);

// The neck: three lengths of bellows that lean towards the hero.
const bellows = (a, b, w, count) => Array.from({ length: count }, (_, i) => { const t = i / (count - 1), turn = Math.atan2(b[0] - a[0], a[1] - b[1]) * 57.3;
  // The angle is measured from straight up: from (-2, -254) to (-24, -290) it is about -31
  // degrees, a lean to the left. A count of 1 would divide zero by zero, so use at least 2. Folds
  // are 18 high, so keep their spacing below that or gaps open.
  return at(a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t, solid(box(-w / 2, -9, w, 18, 9), i % 2 ? M.white : M.dark, 6), turn); }).join("");
/**
 * The lengths narrow from 84 to 68 and lean further as they rise, about -9, -31 and -47 degrees.
 * Each is the parent of the next in the figure, and the last carries ruff and head.
 */
const neck1 = bellows([8, -204], [2, -242], 84, 4), neck2 = bellows([-2, -254], [-24, -290], 76, 4), neck3 = bellows([-32, -300], [-58, -324], 68, 3);

// The head: white face, black diamonds, red nose, beret.
const F = [-96, -366];
/**
 * The sine lowers the middle oval by 12 against the two ends, so the row sags before the whole
 * collar is tilted by -24.
 */
const ruff = at(-62, -322, Array.from({ length: 7 }, (_, i) => at(-66 + i * 22, 4 + 12 * Math.sin((i / 6) * Math.PI), solid(oval(0, 0, 18, 21), i % 2 ? M.red : M.white, 7))).join(""), -24);
const skull = solid(blob([[-78, -4], [-70, -56], [-22, -86], [34, -80], [74, -44], [78, 8], [56, 52], [10, 74], [-40, 64], [-70, 34]]), M.white, 20, soft(oval(-54, 22, 20, 14), "#FF5C86", 6, 0.6) + soft(oval(48, 24, 18, 13), "#FF5C86", 6, 0.5));
/**
 * The side points and tips scale with s, but the corner value of 5 does not. The diamonds are
 * placed two units below the eye centres, so their tips show above and below the eyes.
 */
const paint = (x, y, s) => flat(poly([[x, y - 44 * s], [x + 17 * s, y], [x, y + 46 * s], [x - 17 * s, y]], 5), "#232346");
/**
 * Order matters: the tongue lies on the dark cavity, the teeth over both, and the red lip comes
 * last to cover the roots of the teeth.
 */
const mouth = flat(blob([[-66, 20, 1], [-30, 30], [20, 30], [52, 16, 1], [42, 46], [6, 62], [-34, 58], [-56, 42]]), "#3A0A24") + soft(oval(0, 56, 30, 10), "#F04B4B", 4, 0.8) + teeth([-58, 25], [46, 22], 7, 17) + line("M-72 16C-40 31 26 32 58 11", "#F04B4B", 7);
const nose = solid(oval(0, 0, 19, 17), M.red, 8) + shine(-6, -7, 5, 3.4, -28, 0.9);
const hat = solid(blob([[-70, -52], [-88, -72], [-74, -104], [-16, -126], [56, -112], [92, -74], [84, -44], [30, -66], [-20, -70]]), M.dark, 14) + solid(tube([[-66, -56, 8], [-14, -77, 9], [44, -68, 9], [76, -42, 8]]), M.red, 5) + solid(tube([[4, -120, 5], [12, -140, 5.5]]), M.dark, 3) + shine(-38, -100, 20, 6, -20, 0.4);
/**
 * Eye centres in figure coordinates, (-128, -386) and (-70, -388). They serve both as pivots and
 * as drawing positions, so art and pivot move together.
 */
const E1 = [F[0] - 32, F[1] - 20], E2 = [F[0] + 26, F[1] - 22];
/**
 * The joined pair of eyes is for the portrait; the figure builds its eyes as separate parts so
 * that a look can swap one alone.
 */
const eyes = at(...E1, eye(21, [-0.22, 0.14])) + at(...E2, eye(23, [-0.22, 0.14])), brow = (r) => lid(r, M.dark);
/**
 * Eyes, nose and beret are left out because they are parts of their own. Whoever uses this art
 * alone, as the portrait does, has to add them on top.
 */
const headArt = at(...F, skull + paint(-32, -18, 1) + paint(26, -20, 1.08) + mouth);

// Hands on lazy tongs, flat against the air.
const tongs = (a, b) => { const l = Math.hypot(b[0] - a[0], b[1] - a[1]), turn = Math.atan2(b[1] - a[1], b[0] - a[0]) * 57.3, cell = l / 3;
  // The tongs are drawn along the x axis in three equal cells and then turned towards b. The outer
  // cells close to a point at a and b, and only the middle one is a true X. Bars end at +15 and
  // -15 where the next cell starts, so the joints meet. From (-92, -150) to (-216, -146) the
  // length is about 124, a cell about 41 and the turn about 178 degrees.
  return at(...a, [0, 1, 2].map((i) => [[i ? -15 : 0, i < 2 ? 15 : 0], [i ? 15 : 0, i < 2 ? -15 : 0]].map(([p, q]) => solid(tube([[i * cell, p, 5], [(i + 0.5) * cell, i === 1 ? 0 : p / 2 + q / 2 + (i ? p : q) * 0.12, 5], [(i + 1) * cell, q, 5]]), M.steel, 3)).join("") + at((i + 0.5) * cell, 0, solid(oval(0, 0, 6), M.gold, 3))).join(""), turn); };
/**
 * The finger points up from its root and turns about it. The tube starts 6 below the root so that
 * the palm can cover its end.
 */
const finger = (x, y, a, l = 40) => at(x, y, solid(tube([[0, 6, 11], [0, -l, 11.5]]), M.white, 7), a);
const hand = finger(-24, -20, -24, 34) + finger(-8, -28, -8) + finger(10, -28, 8) + finger(26, -18, 24, 34) + finger(32, 8, 66, 26) + solid(blob([[-34, -20], [0, -34], [36, -20], [36, 16], [20, 36], [-20, 36], [-36, 14]]), M.white, 12) +
  line("M-12 2V18M2 0V20M16 2V18", "#8F83C8", 3.4) + solid(box(-27, 30, 54, 19, 9), M.red, 6);
/**
 * Each hand is placed so that its cuff lands near the end of its tongs. If you move one, change
 * the tongs' end point and the hand's pivot as well.
 */
const handLow = at(-232, -176, hand, -8), handHigh = at(-216, -420, hand, -12, 0.92);

/**
 * Art is given in figure coordinates and the pivot separately, so moving a piece usually means
 * changing both. Parents are found by name and may come later in the list, as "box" does. Parts
 * sharing a slot are alternatives: hit1 swaps only the right eye, hit2 both. The portrait stacks
 * the same pieces again without the box.
 */
export default {
  mimeboss: figure([-292, -516, 190, 10], [
    part("lid", [112, -200], lidBack, { parent: "box" }), part("crank", [126, -115], crank, { parent: "box" }),
    part("arm-far", [40, -196], tongs([-30, -236], [-196, -372]), { parent: "box" }), part("hand-far", [-206, -384], handHigh, { parent: "arm-far" }),
    part("inside", [0, -202], inside, { parent: "box" }),
    part("neck-1", [8, -200], neck1, { parent: "box" }), part("neck-2", [2, -246], neck2, { parent: "neck-1" }), part("neck-3", [-26, -294], neck3, { parent: "neck-2" }),
    part("box", [0, -110], chest), part("wheel-1", [-82, -30], at(-82, -30, wheel), { parent: "box" }), part("wheel-2", [82, -30], at(82, -30, wheel), { parent: "box" }),
    part("ruff", [-62, -322], ruff, { parent: "neck-3" }), part("head", [-66, -326], headArt, { parent: "neck-3" }),
    part("eye-left", E1, at(...E1, eye(21, [-0.22, 0.14])), { parent: "head", slot: "eye-left" }), part("eye-right", E2, at(...E2, eye(23, [-0.22, 0.14])), { parent: "head", slot: "eye-right" }),
    part("eye-left-hit2", E1, at(...E1, spiral(21)), { parent: "head", look: "hit2", slot: "eye-left" }), part("eye-right-hit1", E2, at(...E2, squint(23)), { parent: "head", look: "hit1", slot: "eye-right" }), part("eye-right-hit2", E2, at(...E2, spiral(23)), { parent: "head", look: "hit2", slot: "eye-right" }),
    part("brow-left", E1, at(...E1, brow(22), 16), { parent: "eye-left" }), part("brow-right", E2, at(...E2, brow(24), -16), { parent: "eye-right" }),
    part("nose", [F[0] - 6, F[1] + 4], at(F[0] - 6, F[1] + 4, nose), { parent: "head" }), part("beret", [F[0], F[1] - 70], at(...F, hat), { parent: "head" }),
    part("damage-hit1", F, at(F[0] + 54, F[1] - 8, plaster(0.9), 60), { parent: "head", look: "hit1", slot: "damage" }), part("box-damage-hit1", [0, -110], at(84, -140, crack(1.1)), { parent: "box", look: "hit1", slot: "box-damage" }),
    part("damage-hit2", F, at(F[0] + 54, F[1] - 8, plaster(0.9), 60) + at(F[0] - 60, F[1] + 4, crack(0.8)), { parent: "head", look: "hit2", slot: "damage" }),
    part("box-damage-hit2", [0, -110], at(78, -124, soot(40)) + at(80, -130, hole(1.1, "#D3CBF0")) + at(-88, -90, crack(1.1)), { parent: "box", look: "hit2", slot: "box-damage" }),
    part("arm", [-100, -150], tongs([-92, -150], [-216, -146]) + at(-92, -150, joint(15, M.red, M.white)), { parent: "box" }), part("hand", [-226, -146], handLow, { parent: "arm" }),
  ], 0.9),
  "portraits/mimeboss": portrait([F[0], F[1] - 16], 0.42, ["#D9CCFF", "#7C63E6"], ruff + headArt + eyes + at(...E1, brow(22), 16) + at(...E2, brow(24), -16) + at(F[0] - 6, F[1] + 4, nose) + at(...F, hat)),
};
