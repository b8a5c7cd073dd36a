// A pill bug in knight's armour. Rolled up it turns out to be a bowling ball. Faces right.
// Look "shell": the ball alone.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, eye, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait } from "./src/lib.mjs";

const C = [-8, 34]; // middle of the armour's curve
/**
 * Degrees here run clockwise from the right because y grows downwards, so 270 is straight up:
 * ray(270, 114) gives (-8, -80).
 */
const ray = (a, r) => [C[0] + r * Math.cos(a * 0.01745), C[1] + r * Math.sin(a * 0.01745)];
/**
 * The two lists belong together index by index and run from the rear to the head. Six borders make
 * five plates, so an added border needs an entry in both lists.
 */
const arcs = [192, 214, 241, 268, 296, 326], feet = [-114, -74, -36, 2, 40, 78]; // where plates part: on the back (degrees) and at the hem (x)
/**
 * Three strokes on one path, widest and darkest first; in any other order the wide one would hide
 * the others.
 */
const trim = (d) => line(d, "#B85E00", 8) + line(d, "#FFC533", 6) + line(d, "#FFE680", 1.8);
/** A plate of the back; its golden rear edge overlaps the plate behind it. */
const plate = (i) => {
  // Both ends are widened past the shared border so that neighbours overlap and no gap opens when
  // they move. Plate 0 reaches 218 degrees and plate 1 starts at 210; at the hem they share x -79
  // to -68.
  const a = arcs[i] - 4, b = arcs[i + 1] + 4, m = (a + b) / 2, l = feet[i] - 5, r = feet[i + 1] + 6, [ax, ay] = ray(a, 114), [bx, by] = ray(b, 114);
  // Halfway between hem and back, pushed 9 to the rear. Outline and trim both use this point,
  // which keeps the gold on the edge.
  const rear = [(l + ax) / 2 - 9, (40 + ay) / 2];
  // The middle of the back lies at radius 123 against 114 at the corners, which gives each plate
  // its bulge. The rearmost plate has nothing behind it to overlap and so gets no trim.
  return solid(blob([[l, 36], rear, [ax, ay, 1], ray(m, 123), [bx, by, 1], [(r + bx) / 2 - 4, (40 + by) / 2], [r, 36], [(l + r) / 2, 56]]), M.berry, 13) + (i ? trim(blob([[l + 5, 42], [l + 1, 34], rear, [ax + 2, ay + 2]], false)) : "") +
    rivets([ray(m + 2, 100)], 4.2) + rivets([[(l + r) / 2 + 3, 34]], 4.2);
};
/**
 * The art points up, which is 270 degrees on the curve, hence the turn of a + 90. The base reaches
 * in to radius 110, and the plate drawn after it covers that end.
 */
const spike = (a, r = 120) => { const [x, y] = ray(a, r); return at(x, y, solid(poly([[-14, 10, 3], [14, 10, 3], [0, -26, 5]], 3), M.gold, 6), a + 90); };

/**
 * The creases run from y 6 to 70, past the belly's own edge, and are therefore handed to the shape
 * as its inner art.
 */
const belly = solid(blob([[-84, 22], [-40, 12], [50, 10], [94, 20], [86, 50], [30, 62], [-40, 62], [-78, 50]]), M.cream, 12, [-60, -28, 4, 36, 68].map((x) => line(`M${x} 6Q${x + 10} 36 ${x} 70`, "#D98A70", 3.5, 'opacity=".6"')).join(""));
/**
 * The hip is the origin, so placing the leg at its pivot makes it swing there. The joint comes
 * last and hides the top of the tube.
 */
const legArt = solid(tube([[0, 0, 9], [8, 20, 8], [3, 34, 7]]), M.steel, 5) + solid(tube([[3, 32, 7], [10, 44, 6], [20, 48, 4]]), M.gold, 4) + at(0, 0, joint(9, M.gold, M.red));
/**
 * One list serves both rows: the far legs are shifted by 12, raised by 10 and shrunk to 0.9.
 */
const legs = [-76, -46, -16, 14, 44, 72];

const H = [104, 10];
/**
 * The root sits at H plus dx. The parts' pivots repeat the same dx values, 20 and -2, so change
 * them together.
 */
const feeler = (dx, turn) => at(H[0] + dx, H[1] - 40, solid(tube([[0, 4, 6], [10, -22, 5], [30, -34, 4.5]]), M.steel, 4) + solid(oval(34, -35, 9), M.red, 4), turn);
const headArt = at(...H, solid(blob([[-34, -22], [-8, -46], [28, -40], [52, -12], [54, 18], [36, 40], [0, 44], [-30, 30]]), M.steel, 14) + flat(blob([[0, 12, 1], [26, 14], [54, 8, 1], [48, 28], [28, 36], [6, 30]]), "#3A0A24") + teeth([4, 12], [52, 10], 5, 13) + teeth([44, 30], [12, 31], 3, 10, "#E9E3FF"));
/**
 * The second eye is the far one and is drawn smaller, 15 against 18.
 */
const E1 = [H[0] + 14, H[1] - 12], E2 = [H[0] + 41, H[1] - 11];
// The visor is lifted like a grumpy brow; a plume on top.
const visor = at(...H, solid(blob([[-42, -8, 1], [-40, -38], [-10, -60], [30, -54], [62, -24], [68, -10, 1], [40, -22], [10, -24], [-16, -14]]), M.berry, 10) + line("M-34 -14C-10 -30 30 -32 60 -14", "#FFC533", 5) + [6, 20, 34].map((x) => flat(box(x, -45 + (x - 20) * 0.12, 5, 13, 2.5), "#1A0F45", 'opacity=".6"')).join("") + shine(-16, -44, 10, 4, -30, 0.7));
/**
 * Drawn before the visor in both the figure and the portrait, so that the visor covers its root.
 * It also has the visor as parent.
 */
const plume = at(H[0] + 6, H[1] - 52, solid(blob([[8, 6], [12, -24], [-4, -56], [-40, -72], [-78, -60, 1], [-56, -48], [-66, -30, 1], [-42, -28], [-42, -10, 1], [-12, 8]]), M.red, 9, line("M2 2C4 -30 -20 -52 -56 -58", "#8E1238", 3.5, 'opacity=".5"')));

// The bowling ball.
const ball = solid(oval(0, 0, 116), M.berry, 30, line("M-124 -26C-60 26 60 26 124 -26M-112 36C-50 84 50 84 112 36M-112 -74C-50 -34 50 -34 112 -74", "#5C1250", 7, 'opacity=".45"') + line("M-124 -20C-60 32 60 32 124 -20", "#FFC533", 8)) +
  [[18, -62, 15], [54, -46, 15], [26, -22, 17]].map(([x, y, r]) => flat(oval(x, y + 2, r + 3), "#FFA6D6", 'opacity=".6"') + flat(oval(x, y, r + 1), "#3A0A34") + flat(oval(x + 1, y + 4, r * 0.72), "#5C1250")).join("") +
  shine(-50, -76, 30, 13, -36, 0.75) + shine(-84, -36, 7, 15, 26, 0.55) + rivets([[-84, 24], [-46, 38], [0, 43], [46, 38], [84, 24]], 5);

/**
 * Spread into the options of the parts that belong to the unrolled bug. A new part without it
 * would not be marked as absent from the ball look.
 */
const open = { without: "shell" };
/**
 * Single parts and arrays of parts are mixed in the list. For the plates, feet.slice(1) keeps i
 * between 0 and 4, so that i + 1 still has a border. Their pivot, x - 20, is about the middle of
 * the hem: -94 for the first. The first plate hangs on the belly and the others on the one before;
 * damage sits on the middle plate.
 */
export default {
  pillbugboss: figure([-166, -146, 180, 132], [
    legs.map((x, i) => part(`leg-far-${i + 1}`, [x + 12, 46], at(x + 12, 46, legArt, -8, 0.9), { parent: "belly", ...open })),
    part("feeler-far", [H[0] + 20, H[1] - 38], feeler(20, 16), { parent: "head", ...open }),
    part("belly", [0, 36], belly, open), legs.map((x, i) => part(`leg-${i + 1}`, [x, 56], at(x, 56, legArt, 4), { parent: "belly", ...open })),
    part("head", [74, 16], headArt, { parent: "belly", ...open }),
    part("eye-far", E2, at(...E2, eye(15, [0.24, 0.1])), { parent: "head", slot: "eye-far", ...open }), part("eye", E1, at(...E1, eye(18, [0.24, 0.1])), { parent: "head", slot: "eye", ...open }),
    part("eye-hit1", E1, at(...E1, squint(18, -1)), { parent: "head", look: "hit1", slot: "eye" }), part("eye-hit2", E1, at(...E1, spiral(18)), { parent: "head", look: "hit2", slot: "eye" }), part("eye-far-hit2", E2, at(...E2, spiral(15)), { parent: "head", look: "hit2", slot: "eye-far" }),
    part("plume", [H[0] - 4, H[1] - 50], plume, { parent: "visor", ...open }), part("visor", [H[0] - 30, H[1] - 14], visor, { parent: "head", ...open }), part("feeler", [H[0] - 2, H[1] - 38], feeler(-2, -14), { parent: "head", ...open }),
    feet.slice(1).map((x, i) => part(`plate-${i + 1}`, [x - 20, 34], spike((arcs[i] + arcs[i + 1]) / 2) + plate(i), { parent: i ? `plate-${i}` : "belly", ...open })),
    part("damage-hit1", [0, 0], at(-44, -36, crack(1.1)) + at(36, -48, plaster(1), 30), { parent: "plate-3", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, 0], at(-40, -34, soot(50)) + at(-40, -34, hole(1, "#FFA6D6")) + at(36, -48, plaster(1), 30) + at(66, 0, crack(0.9)), { parent: "plate-3", look: "hit2", slot: "damage" }),
    part("ball", [0, 0], ball, { look: "shell", slot: "ball" }),
  ]),
  "portraits/pillbugboss": portrait([H[0] + 6, H[1] - 12], 0.56, ["#C8F58A", "#2FBFA0"], feeler(20, 16) + headArt + at(...E2, eye(15, [0.24, 0.1])) + at(...E1, eye(18, [0.24, 0.1])) + plume + visor + feeler(-2, -14)),
};
