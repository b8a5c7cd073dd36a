// A pot-bellied stove that learned to swim. Somebody is frying an egg on its back. Faces right.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, soft, eye, lid, spiral, squint, teeth, crack, plaster, hole, part, figure, portrait, down } from "./src/lib.mjs";

/**
 * Drawn around its own origin so that the caller can place it. In this library the fourth argument
 * of at is the turn and the fifth the scale, so the 0 has to stay for s to act as the scale. The
 * pale inner flame is joined last and therefore painted on top of the orange one.
 */
const fire = (s = 1) => at(0, 0, flat(blob([[-26, 6], [-24, -14, 0], [-17, -26, 1], [-12, -12], [-4, -36, 1], [5, -14], [14, -28, 1], [18, -12], [27, -18, 1], [26, 6], [0, 14]]), down("#FFB02E", "#FF5A2A")) +
  flat(blob([[-15, 7], [-13, -7, 1], [-6, 0], [-1, -17, 1], [6, 0], [13, -8, 1], [15, 7], [0, 11]]), "#FFF3A0"), 0, s);

/**
 * The outline folds in at [56, 0], between [104, -14] and [98, 30], to leave the mouth open.
 * Throat, upper lip and jaw are drawn to fit this notch in the same coordinates, so moving it
 * means moving them too.
 */
const bodyShape = blob([[-98, 0], [-90, -44], [-52, -76], [4, -86], [60, -72], [94, -40], [104, -14, 1], [56, 0], [98, 30, 1], [78, 62], [30, 84], [-24, 84], [-74, 58]]);
/**
 * The red band runs from x -110 to 110, wider than the outline's -98 to 104, so it reaches both
 * sides. The rivets at y 54 lie midway between its edges at 48 and 60.
 */
const body = solid(bodyShape, M.coal, 22, soft(oval(96, 6, 60, 34), "#FF5A2A", 12, 0.75) + flat(poly([[-110, 48], [110, 48], [110, 60], [-110, 60]], 0), "#F04B4B")) +
  shine(-18, -66, 42, 8, -12, 0.45) + rivets([[-64, 54], [-36, 54], [-8, 54], [20, 54], [48, 54]], 3.6);
const belt = solid(tube([[-44, -80, 7], [-56, -40, 7], [-58, 0, 7], [-54, 42, 7], [-42, 80, 7]]), M.gold, 5);

const throat = flat(blob([[34, 2], [66, -14], [110, -22], [108, 34], [62, 24]]), "#8E1238") + soft(oval(78, 6, 32, 18), "#FFB02E", 7, 0.95) + soft(oval(64, 4, 16, 9), "#FFF3A0", 4, 0.9);
/**
 * In the figure this is joined to the body's string, so it holds still while the jaw, a part of
 * its own, can move. It is a separate constant because the portrait uses it without the belt.
 */
const upper = teeth([106, -15], [54, 0], 4, -19, "#E9E3FF") + solid(tube([[48, -3, 7], [78, -12, 9], [108, -21, 12]]), M.red, 6) + shine(98, -25, 8, 2.6, -17, 0.75);
/**
 * The joint is drawn at (40, 44), the same point the export gives the jaw part, so change both
 * together.
 */
const jaw = solid(blob([[30, 14], [56, 8], [92, 24], [116, 32], [108, 62], [70, 84], [34, 76], [22, 42]]), M.coal, 13, soft(oval(90, 20, 40, 16), "#FF5A2A", 8, 0.7)) +
  teeth([52, 10], [112, 32], 4, -20, "#E9E3FF") + solid(tube([[46, 12, 7], [80, 24, 9], [114, 36, 12]]), M.red, 6) + shine(104, 33, 8, 2.6, 18, 0.75) + at(40, 44, joint(11));

// The stove door with its grate.
const door = solid(box(-36, -30, 72, 60, 18), M.gold, 8) + flat(box(-27, -21, 54, 42, 11), "#5A0F24") + soft(oval(0, 18, 28, 16), "#FF5A2A", 6, 0.9);
/**
 * Bars 7 wide at -15, 0 and 15 leave gaps of 8, and their height of 46 overlaps the 42 high
 * opening by 2 at both ends. They are kept apart from the door so that the fire can go between the
 * two.
 */
const bars = [-15, 0, 15].map((x) => solid(box(x - 3.5, -23, 7, 46, 3), M.dark, 3)).join("") + at(42, 0, solid(oval(0, 0, 6), M.red, 3));

const chimney = solid(poly([[-62, -64], [-56, -122], [-28, -122], [-24, -74]], 4), M.coal, 9, flat(box(-70, -106, 60, 9, 0), "#F04B4B")) +
  solid(box(-66, -134, 48, 17, 7), M.gold, 5) + flat(oval(-42, -130, 16, 4), "#5B2A12");
const pan = solid(tube([[40, -88, 5], [78, -104, 5], [92, -112, 6]]), M.wood, 4) + solid(poly([[-14, -100], [56, -94], [48, -78], [-6, -84]], 9), M.dark, 6) +
  solid(blob([[-10, -101], [-2, -108], [12, -106], [24, -111], [38, -103], [52, -100], [48, -92], [20, -92], [-2, -95]]), M.white, 4) + solid(oval(21, -106, 12, 8), M.gold, 4) + shine(17, -109, 3.5, 2, -10, 0.9);

const flipper = solid(blob([[-32, 30], [-10, 32], [-8, 56], [-30, 84], [-62, 96], [-66, 84], [-50, 56]]), M.red, 10, line("M-22 48L-56 84M-34 42L-62 74", "#8E1238", 3.5, 'opacity=".6"'));
const tail = solid(blob([[-82, -28], [-112, -16], [-130, -12], [-130, 12], [-112, 16], [-82, 28]]), M.coal, 10) + solid(box(-118, -19, 12, 38, 5), M.gold, 4);
const fan = solid(blob([[-126, -10], [-146, -36], [-176, -68], [-182, -40], [-174, -22], [-186, 0], [-174, 22], [-182, 40], [-176, 68], [-146, 36], [-126, 10]]), M.red, 12, line("M-136 -8L-170 -44M-138 0L-172 0M-136 8L-170 44", "#8E1238", 4, 'opacity=".55"')) + at(-132, 0, joint(12, M.gold, M.red));

/**
 * Shared centres: E1 for the eye, its two hit looks and the lid, D for the door, fire and grate.
 * Those drawings are made around (0, 0), so changing a centre moves its whole group.
 */
const E1 = [56, -42], D = [-14, 12];
const e = at(...E1, eye(24, [0.26, 0.12])), l = at(E1[0], E1[1] - 1, lid(26, M.red), 19);

/**
 * Parents are linked by name and not by list order: tail-fin names tail, which comes after it. The
 * grate's point, D[0] - 34 = -48, lies near the door's left edge, opposite the knob on the right.
 */
export default {
  shooterminiboss: figure([-196, -150, 134, 106], [
    part("tail-fin", [-130, 0], fan, { parent: "tail" }), part("tail", [-84, 0], tail, { parent: "body" }),
    part("chimney", [-42, -70], chimney, { parent: "body" }), part("pan", [20, -82], pan, { parent: "body" }),
    part("throat", [60, 6], throat, { parent: "body" }), part("body", [0, 0], body + belt + upper), part("jaw", [40, 44], jaw, { parent: "body" }),
    part("door", D, at(...D, door), { parent: "body" }), part("fire", [D[0], D[1] + 18], at(D[0], D[1] + 12, fire(0.9)), { parent: "door" }), part("grate", [D[0] - 34, D[1]], at(...D, bars), { parent: "door" }),
    part("eye", E1, e, { parent: "body", slot: "eye" }), part("eye-hit1", E1, at(...E1, squint(24, -1)), { parent: "body", look: "hit1", slot: "eye" }), part("eye-hit2", E1, at(...E1, spiral(24)), { parent: "body", look: "hit2", slot: "eye" }),
    part("lid", E1, l, { parent: "eye" }),
    part("damage-hit1", [0, 0], at(10, -58, plaster(0.9), -8) + at(-24, -48, crack(0.9)), { parent: "body", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, 0], at(-26, -44, hole(0.9, "#8A7AA8")) + at(10, -58, plaster(0.9), -8) + at(-74, 4, crack(0.9)), { parent: "body", look: "hit2", slot: "damage" }),
    part("flipper", [-22, 36], flipper, { parent: "body" }),
  ]),
  "portraits/shooterminiboss": portrait([62, -12], 0.6, ["#FFE3B0", "#F0781E"], pan + throat + body + upper + jaw + e + l),
};
