// The mother fish: a yellow steel whale of a fish whose babies press their noses to the washing-machine door in her belly. Faces right.
import { M, blob, box, oval, tube, solid, flat, line, at, shine, rivets, joint, soft, eye, goggle, lid, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait, glow } from "./src/lib.mjs";

const bodyShape = blob([[-104, -6], [-96, -40], [-62, -74], [-8, -92], [50, -84], [92, -56], [112, -22], [96, -4], [60, 8], [92, 22], [84, 50], [44, 78], [-14, 88], [-66, 70], [-98, 34]]);
/**
 * The cream belly runs past the body on both sides and down to y 110, below the outline's 88, so
 * that it fills the body right to its edge. The jaw repeats the same colour and opacity to carry
 * the belly on across the mouth.
 */
const body = solid(bodyShape, M.gold, 22, flat(blob([[-120, 30], [-60, 40], [0, 52], [70, 40], [130, 20], [130, 110], [-120, 110]]), "#FFF3C9", 'opacity=".85"') +
  line("M-44 -90C-66 -50 -66 40 -44 90M-72 -90C-90 -50 -90 40 -72 90", "#D97A00", 4, 'opacity=".55"')) +
  shine(-8, -74, 40, 8, -6, 0.7) + rivets([[-56, -44], [-58, -22], [-58, 0], [-56, 22], [-50, 44]], 4);
const mouthIn = flat(blob([[30, 0], [70, -14], [116, -24], [112, 10], [94, 34], [56, 24]]), "#3A0A24") + soft(oval(66, 14, 22, 10), "#F04B4B", 5, 0.7);

const upperLip = teeth([114, -16], [52, 0], 5, -18) + solid(tube([[46, -4, 8], [76, -12, 10], [112, -26, 12]]), M.pink, 6) + shine(104, -30, 7, 2.6, -18, 0.8);
const jaw = solid(blob([[34, 22], [56, 16], [100, 22], [120, 32], [114, 56], [84, 76], [50, 78], [32, 54]]), M.gold, 12, flat(blob([[20, 50], [70, 50], [120, 40], [120, 90], [20, 90]]), "#FFF3C9", 'opacity=".85"')) +
  teeth([50, 20], [116, 26], 5, -18) + solid(tube([[46, 20, 8], [82, 24, 10], [116, 32, 12]]), M.pink, 6) + shine(106, 28, 7, 2.6, 12, 0.8);

/**
 * Faces right around its own origin, and turn tilts it. The tail comes first so that the body's
 * oval, which reaches x -19, covers the tail's front end at -12.
 */
const baby = (turn = 0) => at(0, 0, solid(blob([[-20, -11], [-12, 0], [-20, 11], [-30, 12], [-26, 0], [-30, -12]]), M.violet, 4) + solid(oval(0, 0, 19, 15), M.violet, 6) + at(6, -3, goggle(6.5, [0.3, 0])) + line("M8 8Q12 6 15 7", "#1A0F45", 2.2), turn);
const door = solid(oval(0, 0, 43), M.white, 9) + solid(oval(0, 0, 34), M.blue, 9, soft(oval(0, 30, 40, 16), "#0B3C80", 6, 0.6));
/**
 * Placed in the door's coordinates. The 0 fills the turn argument of at, since the tilt is already
 * applied inside baby, and the last number is the scale.
 */
const babies = at(-10, 8, baby(-14), 0, 0.86) + at(11, -8, baby(10), 0, 0.9);
/**
 * The pane's radius is 33 against the window's 34, so it stays within the rim. The red latch at x
 * 34 to 46 crosses the white rim, which runs from 34 to 43, and belongs to this string so that it
 * goes with the glass.
 */
const glass = flat(oval(0, 0, 33), "#BFF1FF", 'opacity=".22"') + line("M-22 -10A25 25 0 0 1 -6 -24", "#FFF", 6, 'opacity=".85"') + flat(oval(-24, 2, 3), "#FFF", 'opacity=".8"') +
  at(40, 0, solid(box(-6, -11, 12, 22, 5), M.red, 4));

const fin = solid(blob([[-60, -66, 1], [-66, -104], [-88, -124, 1], [-40, -122], [6, -104], [36, -78, 1], [-10, -80]]), M.violet, 12, line("M-72 -122L-44 -76M-46 -124L-20 -76M-14 -116L4 -76", "#35246F", 4, 'opacity=".5"'));
const flipper = solid(blob([[-14, 44], [8, 40], [18, 58], [2, 84], [-30, 106], [-44, 98], [-34, 70]]), M.violet, 10, line("M-2 54L-26 92M-12 52L-38 84", "#35246F", 3.5, 'opacity=".5"'));
const tail1 = solid(blob([[-84, -34], [-112, -22], [-136, -12], [-136, 14], [-112, 22], [-84, 32], [-76, 0]]), M.gold, 12, line("M-112 -30V30", "#D97A00", 4, 'opacity=".6"'));
const tail2 = solid(blob([[-124, -12], [-142, -34], [-176, -64], [-184, -52], [-168, 0], [-184, 50], [-176, 62], [-142, 32], [-124, 12]]), M.violet, 12, line("M-134 -8L-172 -46M-136 0L-160 0M-134 8L-172 46", "#35246F", 4, 'opacity=".5"')) + at(-130, 0, joint(12, M.red, M.white));
/**
 * Both strokes follow nearly the same curve: the wide dark one first, then a thin light one
 * shifted slightly up and left as a highlight. Halo and bulb share the centre (114, -100), and the
 * halo is joined first so that the bulb lies on it.
 */
const lure = line("M52 -82C56 -130 96 -134 112 -112", "#56649A", 7) + line("M51 -84C55 -131 95 -135 111 -114", "#C9D6F2", 2.5) + `<circle cx="114" cy="-100" r="30" fill="${glow([0, "#FFF3A0", 0.9], [0.5, "#FFD23C", 0.35], [1, "#FFD23C", 0])}"/>` + at(114, -100, solid(oval(0, 0, 13), M.ember, 5) + shine(-4, -5, 3.5, 2.5));

/**
 * Moving D also means changing the glass part's literal point [-59, 16] in the export: its x is
 * D[0] - 43, the left edge of the door's ring, opposite the latch.
 */
const E1 = [62, -44], D = [-16, 16];
const e = at(...E1, eye(25, [0.26, 0.1]));
const l = at(E1[0], E1[1] - 1, lid(26, M.violet), 16);
/**
 * These strokes are in body coordinates and not relative to E1, so they do not follow when the eye
 * is moved. The export joins them to the lid's part, so they go where the lid goes.
 */
const lash = line("M40 -64L30 -74M48 -72L42 -84", "#35246F", 5);

/**
 * The order door, babies, glass puts the babies between window and pane, and both name the door as
 * parent. The hit2 damage repeats the plaster of hit1 at the same place and turn, so it does not
 * jump from one look to the next.
 */
export default {
  spawnerminiboss: figure([-196, -146, 150, 116], [
    part("tail-fin", [-130, 0], tail2, { parent: "tail" }), part("tail", [-84, 0], tail1, { parent: "body" }),
    part("back-fin", [-10, -78], fin, { parent: "body" }), part("lure", [52, -82], lure, { parent: "body" }),
    part("mouth", [60, 8], mouthIn, { parent: "body" }), part("body", [0, 0], body + upperLip), part("jaw", [40, 42], jaw, { parent: "body" }),
    part("door", D, at(...D, door), { parent: "body" }), part("babies", D, at(...D, babies), { parent: "door" }), part("glass", [-59, 16], at(...D, glass), { parent: "door" }),
    part("eye", E1, e, { parent: "body", slot: "eye" }), part("eye-hit1", E1, at(...E1, squint(25, -1)), { parent: "body", look: "hit1", slot: "eye" }), part("eye-hit2", E1, at(...E1, spiral(25)), { parent: "body", look: "hit2", slot: "eye" }),
    part("lid", E1, lash + l, { parent: "eye" }),
    part("damage-hit1", [0, 0], at(12, -58, plaster(0.9), -14) + at(-30, -50, crack(0.9)), { parent: "body", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, 0], at(-34, -46, soot(44, 34)) + at(-30, -46, hole(0.85, "#FFE680")) + at(12, -58, plaster(0.9), -14) + at(-66, 40, crack(0.9)), { parent: "body", look: "hit2", slot: "damage" }),
    part("flipper", [2, 48], flipper, { parent: "body" }),
  ]),
  "portraits/spawnerminiboss": portrait([66, -14], 0.58, ["#B9F0FF", "#2E9FD6"], fin + lure + mouthIn + body + upperLip + jaw + e + lash + l),
};
