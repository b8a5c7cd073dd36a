// A tank that has swapped its gun for the biggest squeaky mallet in town. Faces left; the ground is at y 160.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, soft, eye, lid, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait, down } from "./src/lib.mjs";

/**
 * The six bolts sit on a circle of radius 28.5, halfway between the inner disc at 23 and the rim
 * at 34. Multiplying by 0.01745 turns degrees into radians, and the offset of 17 degrees puts the
 * first bolt near (27.3, 8.3). The ovals are joined into one string, so a single flat call fills
 * them together.
 */
const wheel = solid(oval(0, 0, 34), M.steel, 9) + flat(oval(0, 0, 23), "#2B3468", 'opacity=".5"') + solid(oval(0, 0, 14), M.gold, 5) +
  flat([0, 60, 120, 180, 240, 300].map((a) => oval(28.5 * Math.cos((a + 17) * 0.01745), 28.5 * Math.sin((a + 17) * 0.01745), 3)).join(""), "#FFF", 'opacity=".75"');

/**
 * Two rows of 23 links, 14.4 apart, from x -163 to about 162. They are taller than what shows: the
 * track's box covers y 66 to 157, so the upper row, starting at 63, sticks out by 3 and the lower
 * row, ending at 161, by 4.
 */
const treads = Array.from({ length: 23 }, (_, i) => box(-163 + i * 14.4, 152, 8, 9, 3)).join("") + Array.from({ length: 23 }, (_, i) => box(-163 + i * 14.4, 63, 8, 8, 3)).join("");
const track = flat(treads, "#232346") + solid(box(-194, 66, 388, 91, 45), M.dark, 13) + flat(box(-176, 80, 352, 64, 32), "#1A1A3A", 'opacity=".75"');

const hullShape = blob([[-186, 74, 1], [-196, 30], [-180, -34], [-128, -62], [-20, -66], [90, -62], [160, -44], [188, 6], [196, 74, 1]]);
const hull = solid(hullShape, M.plum, 22, soft(oval(-110, 70, 120, 40), "#1A0F45", 10, 0.4)) + shine(-30, -50, 52, 6, 0, 0.4) +
  rivets([[10, -38], [48, -38], [86, -36], [124, -28]], 4.5);
const badge = solid(oval(0, 0, 28), M.white, 7) + flat("M-15 -13L0 -2L15 -13V-3L0 8L-15 -3ZM-15 2L0 13L15 2V10L0 21L-15 10Z", "#F04B4B");
const vent = solid(box(-36, -22, 72, 44, 10), M.dark, 6) + [-11, 0, 11].map((y) => flat(box(-25, y - 3, 50, 6, 3), down("#FFD23C", "#FF7A2E"))).join("");
/**
 * The stripes are 24 wide and 46 apart, which leaves 22 of gold between them. They run from y 46
 * to 90, past the skirt's 54 to 84, so that their ends fall outside it.
 */
const stripes = Array.from({ length: 10 }, (_, i) => flat(poly([[-226 + i * 46, 46], [-202 + i * 46, 46], [-222 + i * 46, 90], [-246 + i * 46, 90]], 0), "#35246F")).join("");
const skirt = solid(box(-206, 54, 412, 30, 13), M.gold, 7, stripes);

// The lower jaw is a bulldozer scoop with an underbite.
const mouth = flat(blob([[-206, 22], [-190, 4], [-120, -4], [-40, 10], [-32, 40], [-60, 64], [-190, 62]]), "#3A0A24") + soft(oval(-120, 50, 60, 14), "#F04B4B", 5, 0.5) +
  teeth([-196, 6], [-44, 6], 7, 25);
/**
 * The teeth come before the scoop so that its red edge covers their roots.
 */
const jaw = teeth([-52, 44], [-216, 44], 6, 34, "#F4EFFF") +
  solid(blob([[-226, 30, 1], [-214, 46], [-120, 56], [-40, 38], [-22, 32, 1], [-22, 66], [-54, 96], [-140, 106], [-206, 96], [-232, 66]]), M.red, 14) + shine(-196, 62, 14, 6, 60, 0.6) +
  rivets([[-168, 78], [-128, 84], [-88, 80], [-52, 66]], 4.5);

const turret = solid(blob([[-62, -44, 1], [-52, -92], [-6, -124], [56, -128], [116, -106], [138, -44, 1]]), M.violet, 22) + shine(-12, -102, 30, 10, -24, 0.65) +
  solid(poly([[-74, -62], [148, -62], [152, -42], [-78, -42]], 9), M.red, 6) + rivets([[-50, -52], [-10, -52], [30, -52], [70, -52], [110, -52]], 3.8);
const pipe = solid(box(-9, -54, 18, 60, 5), M.steel, 5) + solid(box(-13, -64, 26, 15, 6), M.gold, 4) + flat(oval(0, -61, 9, 3.4), "#5B2A12");

// Arm and mallet.
const upper = solid(tube([[66, -104, 23], [124, -142, 18], [186, -180, 20]]), M.steel, 11) + line("M92 -122L160 -164", "#2B3468", 5, 'opacity=".35"') + at(66, -104, joint(27)) ;
/**
 * The elbow [186, -180] occurs four times: as the end of the arm's tube, the start of the handle,
 * the joint and the mallet part's point. All four must agree or the mallet comes away from the
 * arm.
 */
const handle = solid(tube([[186, -180, 11], [60, -196, 11], [-10, -206, 12]]), M.gold, 7) + at(186, -180, joint(24, M.red, M.white));
/**
 * A fold is 25 high but the four are set 23 apart, so neighbours overlap by 2. Together they run
 * from -52 to 42 and reach 2 under the gold caps, whose near edges are at -50 and 40.
 */
const fold = (y) => solid(box(-50, y, 100, 25, 12), M.red, 8);
/**
 * star is called here while the module loads, above its own line. That works because a function
 * declaration is hoisted; turned into a const it would throw.
 */
const mallet = at(-62, -214, fold(-52) + fold(-29) + fold(-6) + fold(17) +
  solid(poly([[-62, -92], [62, -92], [68, -50], [-68, -50]], 16), M.gold, 12) + solid(poly([[-68, 40], [68, 40], [62, 82], [-62, 82]], 16), M.gold, 12) +
  shine(-38, -80, 16, 5, 0, 0.7) + shine(-44, 52, 14, 4.5, 0, 0.7) + solid(oval(0, -5, 27), M.white, 7) +
  flat(star(0, -5, 19, 9), "#FFB31E"), -8, 1.18);
/**
 * Ten points 36 degrees apart, starting straight up, alternate between the outer and the inner
 * radius. For star(0, -5, 19, 9) the first is (0, -24) and the second about (5.3, -12.3).
 */
function star(x, y, R, r) { return poly(Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * 0.01745, q = i % 2 ? r : R; return [x + q * Math.cos(a), y + q * Math.sin(a)]; }), 2.5); }

/**
 * The eyes differ in size, 33 and 37, and their lids are one larger. The hit looks in the export
 * repeat 33 and 37 as plain numbers, so a new size has to be entered there as well.
 */
const L = [-142, -28], R = [-62, -36];
const eyes = { left: at(...L, eye(33, [-0.24, 0.12])), right: at(...R, eye(37, [-0.24, 0.12])) };
const lids = { left: at(L[0], L[1] - 2, lid(34, M.violet), 17), right: at(R[0], R[1] - 2, lid(38, M.violet), -15) };

/**
 * The five wheels are one nested array inside the list and not spread into it, so figure has to be
 * able to take that. Their spacing of 74 leaves 6 between wheels of radius 34. The hit1 look has a
 * drawing for the right eye but none for the left.
 */
export default {
  tankboss: figure([-245, -336, 232, 172], [
    part("pipe-back", [176, -30], at(180, -26, pipe, 12)), part("pipe-front", [146, -34], at(148, -30, pipe, 8)),
    part("track", [0, 114], track), [-148, -74, 0, 74, 148].map((x, i) => part(`wheel-${i + 1}`, [x, 111], at(x, 111, wheel), { parent: "track" })),
    part("turret", [40, -50], turret, { parent: "hull" }),
    part("hull", [0, 60], hull + at(28, 4, badge) + at(122, 10, vent) + skirt),
    part("mouth", [-120, 30], mouth, { parent: "hull" }), part("jaw", [-30, 50], jaw, { parent: "hull" }),
    part("eye-left", L, eyes.left, { parent: "hull", slot: "eye-left" }), part("eye-right", R, eyes.right, { parent: "hull", slot: "eye-right" }),
    part("eye-left-hit2", L, at(...L, spiral(33)), { parent: "hull", look: "hit2", slot: "eye-left" }),
    part("eye-right-hit1", R, at(...R, squint(37)), { parent: "hull", look: "hit1", slot: "eye-right" }),
    part("eye-right-hit2", R, at(...R, spiral(37)), { parent: "hull", look: "hit2", slot: "eye-right" }),
    part("lid-left", L, lids.left, { parent: "eye-left" }), part("lid-right", R, lids.right, { parent: "eye-right" }),
    part("damage-hit1", [0, 0], at(76, 24, crack(1.1)) + at(10, -52, plaster(1), -18), { parent: "hull", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, 0], at(90, 10, soot(80, 50)) + at(84, 8, hole(1.2, "#8B74D8")) + at(10, -52, plaster(1), -18) + at(160, 40, crack(1)) + at(-20, 36, crack(0.9), 40), { parent: "hull", look: "hit2", slot: "damage" }),
    part("arm", [66, -104], upper, { parent: "turret" }), part("mallet", [186, -180], handle + mallet, { parent: "arm" }),
  ]),
  "portraits/tankboss": portrait([-112, 6], 0.36, ["#FFE3B0", "#FF9A62"], turret + hull + mouth + jaw + eyes.left + eyes.right + lids.left + lids.right),
};
