// A clockwork centipede that spent everything on sneakers. Seen from above, heading up; a chain with 40 px between pivots.
import { M, blob, poly, oval, tube, solid, flat, line, at, shine, rivets, eye, lid, spiral, squint, teeth, crack, plaster, part, figure, portrait } from "./src/lib.mjs";

// A shoe from above, toe to the right.
const shoe = solid(blob([[-15, -8], [2, -11], [20, -11], [29, 0], [20, 11], [2, 11], [-15, 8], [-19, 0]]), M.white, 4) + solid(blob([[-15, -8], [2, -10], [13, -10], [16, 0], [13, 10], [2, 10], [-15, 8], [-19, 0]]), M.blue, 4) +
  flat(oval(-9, 0, 5, 4), "#0B3C80") + line("M1 -5V5M7 -5V5", "#FFF", 2.6);
/**
 * The shoe is placed inside the leg's own drawing, so the turn swings it about the hip at (40, 6).
 * Unturned, the toe reaches x 40 + 52 + 29 = 121, just inside the figure's 126.
 */
const leg = (turn) => at(40, 6, solid(tube([[0, 0, 7], [24, -3, 6], [38, 2, 5]]), M.steel, 4) + solid(tube([[30, 0, 6], [40, 3, 6.5]]), M.white, 3) + at(52, 4, shoe), turn);
/**
 * The left leg is a mirror image, so its turn is mirrored too: equal values give a symmetrical
 * pair, while opposite ones such as -8 and 8 put one foot forward and the other back.
 */
const legs = (a, b = a) => leg(a) + at(0, 0, leg(b), 0, -1, 1);

/**
 * Both rear segments share this outline. It is 72 px long against a 40 px pivot step, so
 * neighbours overlap by 32 px and the chain shows no gaps when it bends.
 */
const plate = blob([[-54, 4], [-50, -22], [-26, -36], [0, -39], [26, -36], [50, -22], [54, 4], [40, 24], [0, 33], [-40, 24]]);
const armour = legs(-8, 8) + solid(plate, M.red, 13, line("M0 -40V40", "#8E1238", 3, 'opacity=".35"')) + line("M-40 17C-16 25 16 25 40 17", "#FFC533", 5) + shine(-26, -2, 12, 4, -24, 0.6) + rivets([[-36, 8], [36, 8]], 3.6);
const core = legs(8, -8) + solid(plate, M.dark, 12) + solid(oval(0, 8, 27, 22), M.gold, 7) + solid(oval(0, 8, 20, 16), M.ember, 6) + shine(-7, 1, 6, 3, -25, 0.9) +
  solid(oval(-42, 6, 7), M.gold, 3) + solid(oval(42, 6, 7), M.gold, 3);

const jawShape = blob([[10, -52], [34, -62], [44, -88], [32, -114, 1], [30, -92], [20, -80], [12, -72]]);
const jaw = solid(jawShape, M.gold, 8) + flat(poly([[31, -92], [24, -84], [19, -94]], 2), "#FFE680");
const feeler = line("M34 -44C58 -66 66 -92 92 -98", "#8E1238", 7) + line("M34 -46C58 -68 66 -94 92 -100", "#F04B4B", 3) + solid(oval(94, -99, 9), M.gold, 4);
const both = (svg) => svg + at(0, 0, svg, 0, -1, 1);
const skull = blob([[-60, -8], [-56, -44], [-28, -68], [0, -72], [28, -68], [56, -44], [60, -8], [44, 24], [0, 36], [-44, 24]]);
const E = [[-27, -30], [27, -30]];
/**
 * Upper teeth run left to right and lower ones right to left, which makes the two rows point at
 * each other.
 */
const grin = flat(blob([[-40, -2, 1], [-20, 6], [20, 6], [40, -2, 1], [34, 18], [0, 30], [-34, 18]]), "#3A0A24") + teeth([-34, 1], [34, 1], 6, 13) + teeth([24, 23], [-24, 23], 4, 11, "#E9E3FF");
/**
 * Drawn from back to front: the skull hides the roots of feelers, jaws and legs, and the lids
 * cover the tops of the eyes. Extras such as plasters come last to stay visible.
 */
const head = (left, right, more = "") => both(feeler) + both(jaw) + legs(6, -6) + solid(skull, M.red, 17) + shine(-30, -58, 14, 5, -20, 0.6) + grin +
  at(...E[0], left) + at(...E[1], right) + at(E[0][0], E[0][1] - 1, lid(23, M.red), 18) + at(E[1][0], E[1][1] - 1, lid(23, M.red), -18) +
  solid(poly([[-7, -70], [7, -70], [5, -48], [-5, -48]], 4), M.gold, 4) + more;
const e = eye(22, [0, 0.1]);
const healthy = head(e, e);

/**
 * The tail end comes first, so each segment lies over the one behind it. A hit look replaces the
 * whole head, because the eyes are not parts of their own.
 */
export default {
  centipedeBoss: figure([-126, -126, 126, 124], [
    part("body3", [0, 80], at(0, 80, armour)), part("body2", [0, 40], at(0, 40, core)),
    part("body1", [0, 0], healthy, { slot: "body1" }),
    part("body1-hit1", [0, 0], head(squint(22), e, at(40, -62, plaster(0.8), 30)), { look: "hit1", slot: "body1" }),
    part("body1-hit2", [0, 0], head(spiral(22), spiral(22), at(40, -62, plaster(0.8), 30) + at(-48, 0, crack(0.8))), { look: "hit2", slot: "body1" }),
  ]),
  "portraits/centipedeBoss": portrait([0, -32], 0.58, ["#D8F7A0", "#3FA65A"], healthy),
};
