// A boxing kangaroo on coil springs. The second boxer in the pouch is still in training. Faces right, stands on y 0.
import { M, blob, box, oval, tube, solid, flat, line, at, shine, rivets, joint, eye, lid, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait } from "./src/lib.mjs";

/**
 * A band 16 wide and 2 * r high, centred on the given point so that it can turn with the tail.
 */
const hoop = (x, y, r, turn) => at(x, y, solid(box(-8, -r, 16, 2 * r, 7), M.violet, 5), turn);
/**
 * The tail tapers over three pieces, and each next one starts a little inside the last. The pieces
 * are listed from tip to root, so the hoop at this end, 27 to either side, covers the start of the
 * second piece with its radius of 21.
 */
const tail1 = solid(tube([[-44, -92, 36], [-88, -66, 29], [-122, -46, 22]]), M.orange, 12) + hoop(-120, -47, 27, -30);
const tail2 = solid(tube([[-118, -48, 21], [-150, -34, 18], [-178, -30, 15]]), M.orange, 9) + hoop(-176, -30, 20, -8);
/**
 * The last piece ends in a red ball, slightly beyond the tube's final point so that it caps the
 * open end.
 */
const tail3 = solid(tube([[-172, -31, 14], [-202, -34, 12], [-228, -52, 10]]), M.orange, 7) + at(-232, -56, solid(oval(0, 0, 15), M.red, 5) + shine(-5, -5, 4, 3));

// Hips, bellows for a waist, barrel chest.
const hips = solid(blob([[-60, -92], [-42, -130], [10, -142], [56, -126], [70, -92], [46, -60], [-32, -60]]), M.orange, 14) + rivets([[-18, -124], [4, -130]], 4);
/**
 * Three slats 13 px apart and 16 high, so each overlaps the last by 3. They shift 3 px to the
 * right per step, from x 8 to 14, and the middle one is dark.
 */
const waist = [0, 1, 2].map((i) => at(8 + i * 3, -140 - i * 13, solid(box(-42, -8, 84, 16, 8), i % 2 ? M.dark : M.steel, 5), 5)).join("");
/**
 * The pale chest patch is handed to solid as its inner drawing, and the brown line follows the
 * patch's left edge. If one curve changes, the other has to follow.
 */
const ribs = solid(blob([[-38, -176], [-46, -210], [-20, -246], [28, -256], [68, -232], [80, -194], [66, -166], [14, -160]]), M.orange, 16, flat(blob([[34, -262], [22, -206], [30, -150], [100, -150], [100, -262]]), "#FFF1DC") + line("M34 -262C20 -230 20 -190 31 -150", "#C0561E", 4)) +
  shine(-18, -232, 16, 6, -40, 0.75) + rivets([[-26, -186], [-6, -176], [46, -180]], 4);
/**
 * The ribs come last and cover the top slat. All three form one part, so the waist does not bend
 * by itself.
 */
const torso = hips + waist + ribs;
/**
 * The dark opening, the joey and the front of the pouch are three parts in this order, which puts
 * the joey between the back and the front and lets it move there.
 */
const pouchIn = flat(oval(38, -128, 31, 10), "#5B2A12");
const joey = at(44, -138, solid(tube([[-12, -14, 5], [-17, -30, 5]]), M.orange, 3) + solid(tube([[8, -15, 5], [10, -32, 5]]), M.orange, 3) + solid(blob([[-20, 0], [-16, -18], [2, -22], [18, -12], [24, 0], [16, 14], [-12, 14]]), M.orange, 6) +
  line("M-20 -7L20 -5", "#5B2A12", 4) + at(-4, -5, solid(oval(0, 0, 8.5), M.gold, 3) + solid(oval(0, 0, 6), M.glass, 2)) + at(12, -4, solid(oval(0, 0, 8), M.gold, 3) + solid(oval(0, 0, 5.6), M.glass, 2)) + solid(oval(23, 4, 4, 3), M.dark, 2));
const pouch = solid(blob([[4, -130, 1], [20, -124], [54, -124], [72, -132, 1], [74, -104], [56, -78], [18, -78], [4, -100]]), M.cream, 9) + line("M8 -120C24 -114 52 -114 70 -121", "#D98A70", 3, 'stroke-dasharray="6 6"');

// Head: long snout, underbite, headband.
const H = [50, -266], BIG = 1.2; // the head is drawn small and enlarged
/**
 * The root is at the origin and the tip points up, so both ears can be set and turned from one
 * drawing: the far one at scale 1.02, the near one at 1.12.
 */
const ear = solid(blob([[-13, 4], [-20, -34], [-10, -70], [2, -84, 1], [13, -60], [14, -22], [11, 6]]), M.orange, 8) + solid(blob([[-6, -4], [-10, -34], [-1, -64], [6, -36], [5, -4]]), M.pink, 5);
const neck = solid(tube([[24, -214, 28], [44, -246, 24]]), M.steel, 9) + line("M2 -222L40 -206M10 -236L50 -222", "#2B3468", 4, 'opacity=".4"');
/**
 * Points are scaled around H, so the snout's end at local x 92 lands at 50 + 92 * 1.2 = 160.4. The
 * dark mouth is drawn first, under the snout. The order of the teeth's end points and the sign of
 * their length together decide which way they point.
 */
const head = at(...H, flat(blob([[20, 8], [70, 10], [66, 28], [28, 30]]), "#3A0A24") +
  solid(blob([[-38, -2], [-34, -34], [-4, -50], [28, -42], [50, -20], [84, -12], [92, 0], [82, 12], [40, 13], [10, 30], [-26, 26]]), M.orange, 13, flat(blob([[38, 4], [90, -2], [96, 20], [30, 20]]), "#FFE9D6", 'opacity=".9"')) +
  solid(blob([[74, -20], [92, -18], [98, -6], [84, -2], [74, -8]]), M.dark, 4) + shine(83, -15, 4, 2, 0, 0.7) + teeth([84, 11], [46, 12], 4, -10), 0, BIG);
const band = at(...H, solid(tube([[-39, -26, 7], [-4, -37, 7], [36, -42, 7]]), M.red, 4) + solid(blob([[-38, -30], [-56, -40], [-74, -36], [-62, -26], [-76, -14], [-54, -16], [-38, -20]]), M.red, 5), 0, BIG);
/**
 * Uses the same H and BIG as the head, otherwise the two rows of teeth would no longer meet. The
 * head is listed after the jaw and covers its hinge.
 */
const jaw = at(...H, teeth([40, 20], [78, 20], 4, -9, "#E9E3FF") + solid(blob([[4, 18], [40, 20], [80, 17, 1], [78, 32], [48, 42], [14, 38]]), M.orange, 8, flat(box(30, 14, 60, 40, 0), "#FFE9D6", 'opacity=".75"')), 0, BIG);
/**
 * Eyes are placed outside the enlarged drawing, so their offsets are multiplied here: E1 becomes
 * (74, -285.2). A new BIG moves the eyes along, but their radii of 23 and 17 need changing by
 * hand.
 */
const E1 = [H[0] + 20 * BIG, H[1] - 16 * BIG], E2 = [H[0] + 47 * BIG, H[1] - 21 * BIG];

// Legs on springs.
const coil = (x, y, l) => Array.from({ length: 6 }, (_, i) => solid(box(x - 21, y + (l / 6) * i, 42, l / 6 + 1, 6), M.steel, 4)).join("");
const thigh = solid(blob([[-60, -94], [-44, -134], [-6, -142], [30, -116], [32, -78], [4, -54], [-38, -56]]), M.violet, 16) + shine(-32, -118, 14, 6, -40, 0.65) + at(-14, -99, joint(18)) + rivets([[-40, -92], [-14, -126], [14, -96]], 3.6);
/**
 * The spring runs from y -90 to -23 and ends behind the foot, whose top is at -34. The gold collar
 * is drawn after it and hides its upper end.
 */
const shin = at(0, 0, coil(-20, -90, 66)) + solid(box(-46, -97, 52, 14, 6), M.gold, 4);
/**
 * Drawn straight in figure coordinates with the sole at y 0. It is placed with part and not with
 * up, so the lift does not raise it off the ground.
 */
const foot = solid(blob([[-52, -26], [-30, -34], [20, -28], [66, -24], [86, -12], [84, 0, 1], [-50, 0, 1], [-58, -12]]), M.red, 9) + solid(box(-54, -9, 140, 10, 5), M.white, 4) + shine(-10, -25, 16, 3.5, 5, 0.6);

/**
 * The end point (x + dx, y + dy) has to be the elbow at which fore begins. For the far arm that is
 * 62 + 56 and -206 + 6, or (118, -200).
 */
const upper = (x, y, dx, dy) => solid(tube([[x, y, 15], [x + dx, y + dy, 12]]), M.steel, 8) + at(x, y, solid(oval(0, 0, 22, 20), M.violet, 7) + shine(-7, -8, 6, 3, -30, 0.7) + solid(oval(2, 3, 7), M.gold, 3));
const mitt = solid(blob([[-24, 8], [-28, -14], [-12, -34], [20, -37], [40, -18], [40, 10], [22, 28], [-8, 26]]), M.red, 12) + solid(blob([[-22, -2], [-14, -20], [6, -18], [10, 0], [0, 10], [-16, 10]]), M.red, 6) + shine(14, -26, 11, 4.5, 14, 0.75);
/** Fore-arm with its glove: from the elbow, l long, turned by a. */
const fore = (x, y, l, a) => at(x, y, solid(tube([[0, 0, 12], [l, 0, 11]]), M.steel, 6) + solid(box(l - 10, -16, 18, 32, 7), M.white, 5) + joint(12, M.gold, M.red) + at(l + 30, 2, mitt), a);
/**
 * It must lie where the far glove ends up: 96 px along the fore-arm from (118, -200), turned by
 * -38 degrees, is about (195, -258). Changing that arm's length or turn means moving the boomerang
 * too.
 */
const boomerang = at(222, -286, solid(blob([[-14, 14], [-18, -16], [-8, -64], [6, -74], [16, -62], [14, -20], [20, -6], [60, 6], [70, 20], [58, 30], [12, 28]]), M.gold, 9, line("M-16 -42L20 -36M34 -8L28 34", "#F04B4B", 9)) + shine(-2, -44, 3.5, 12, 10, 0.7), 32);

// Everything above the springs is drawn around a hip at -70 and lifted.
const LIFT = 24, up = (id, [x, y], svg, more) => part(id, [x, y - LIFT], at(0, -LIFT, svg), more);

/**
 * Tail, far leg and far arm come before the body, the near leg and arm after it. Damage is listed
 * before the near arm, which can pass in front of it. A first hit changes only the near eye, a
 * second one both. The portrait uses the unlifted drawings, so its centre is given in unlifted
 * coordinates too.
 */
export default {
  hopperboss: figure([-262, -432, 300, 12], [
    up("ear-far", [44, -300], at(58, -310, ear, 20, 1.02), { parent: "head" }),
    part("leg-far-shin", [36, -92], at(56, -2, shin, 0, 0.94), { parent: "leg-far-thigh" }), part("leg-far-foot", [36, -26], at(58, 0, foot, 0, 0.94), { parent: "leg-far-shin" }), up("leg-far-thigh", [30, -96], at(44, -2, thigh, 0, 0.94), { parent: "body" }),
    up("arm-far", [62, -206], upper(62, -206, 56, 6), { parent: "body" }), up("boomerang", [204, -262], boomerang, { parent: "glove-far" }), up("glove-far", [118, -200], fore(118, -200, 66, -38), { parent: "arm-far" }),
    up("tail-3", [-174, -27], tail3, { parent: "tail-2" }), up("tail-2", [-120, -46], tail2, { parent: "tail-1" }), up("tail-1", [-56, -86], tail1, { parent: "body" }),
    up("neck", [24, -214], neck, { parent: "body" }), up("body", [0, -110], torso),
    up("pouch-inside", [38, -128], pouchIn, { parent: "body" }), up("joey", [40, -124], joey, { parent: "body" }), up("pouch", [38, -80], pouch, { parent: "body" }),
    up("jaw", [58, -238], jaw, { parent: "head" }), up("head", [44, -246], head, { parent: "neck" }),
    up("eye-far", E2, at(...E2, eye(17, [0.26, 0.1])), { parent: "head", slot: "eye-far" }), up("eye-far-hit2", E2, at(...E2, spiral(17)), { parent: "head", look: "hit2", slot: "eye-far" }),
    up("eye", E1, at(...E1, eye(23, [0.26, 0.1])), { parent: "head", slot: "eye" }), up("eye-hit1", E1, at(...E1, squint(23, -1)), { parent: "head", look: "hit1", slot: "eye" }), up("eye-hit2", E1, at(...E1, spiral(23)), { parent: "head", look: "hit2", slot: "eye" }),
    up("lid-far", E2, at(...E2, lid(17.5, M.orange), -4), { parent: "eye-far" }), up("lid", E1, at(...E1, lid(24, M.orange), 18), { parent: "eye" }),
    up("headband", [H[0] - 36, H[1] - 26], band, { parent: "head" }),
    up("ear", [34, -300], at(28, -310, ear, -10, 1.12), { parent: "head" }),
    part("leg-shin", [-20, -92], shin, { parent: "leg-thigh" }), part("leg-foot", [-20, -26], foot, { parent: "leg-shin" }), up("leg-thigh", [-14, -96], thigh, { parent: "body" }),
    up("damage-hit1", [0, 0], at(-8, -212, plaster(0.9), -40) + at(-24, -186, crack(0.8)), { parent: "body", look: "hit1", slot: "damage" }),
    up("damage-hit2", [0, 0], at(-12, -200, soot(34)) + at(-12, -202, hole(0.8, "#FFD08A")) + at(-30, -110, crack(0.9)), { parent: "body", look: "hit2", slot: "damage" }),
    up("arm", [26, -192], upper(26, -194, 46, 18), { parent: "body" }), up("glove", [72, -176], fore(72, -176, 44, -4), { parent: "arm" }),
  ], 0.84),
  "portraits/hopperboss": portrait([72, -272], 0.46, ["#FFE3B0", "#FFC533"], at(58, -310, ear, 20, 1.02) + neck + jaw + head + at(...E2, eye(17, [0.26, 0.1])) + at(...E1, eye(23, [0.26, 0.1])) + at(...E2, lid(17.5, M.orange), -4) + at(...E1, lid(24, M.orange), 18) + band + at(28, -310, ear, -10, 1.12)),
};
