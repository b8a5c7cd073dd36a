// A laser crab that tramps through town on two sink plungers. Seen from the front, stands on y 0, feet 250 px left and right.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, eye, lid, spiral, squint, teeth, crack, plaster, hole, soot, part, figure, portrait, glow, mirrored } from "./src/lib.mjs";

const both = (svg) => svg + at(0, 0, svg, 0, -1, 1);
/**
 * The outline ends in two sharp corners at y -238, where the gold rim line of the shell starts and
 * stops.
 */
const shellShape = blob([[-146, -238, 1], [-138, -276], [-96, -318], [-40, -338], [40, -338], [96, -318], [138, -276], [146, -238, 1], [70, -226], [-70, -226]]);
const belly = solid(blob([[-136, -244], [0, -230], [136, -244], [118, -196], [64, -168], [-64, -168], [-118, -196]]), M.plum, 16);
/**
 * Only the seam goes through both. The highlight stays outside it, since a mirrored copy would
 * light the shell from two sides.
 */
const shell = solid(shellShape, M.teal, 22, both(line("M70 -332C58 -300 62 -260 84 -226", "#075A62", 4, 'opacity=".4"'))) + shine(-62, -314, 34, 9, -24, 0.7) +
  line("M-142 -241C-60 -224 60 -224 142 -241", "#FFC533", 9) + rivets([[-112, -262], [-92, -252], [92, -252], [112, -262]], 4.5);
/**
 * Each entry is x, y and outward turn for the right half, growing from 0 to 44 degrees as the
 * shell curves down. The shell is drawn after the spikes and hides their bases.
 */
const spikes = both([[26, -334, 0], [72, -322, 22], [112, -296, 44]].map(([x, y, a]) => at(x, y, solid(poly([[-13, 10, 3], [13, 10, 3], [0, -22, 5]], 3), M.gold, 5), a)).join(""));

const visor = solid(blob([[-86, -270], [-72, -300], [0, -306], [72, -300], [86, -270], [66, -246], [0, -240], [-66, -246]]), M.dark, 10) + shine(-44, -296, 18, 4, -10, 0.35);
/**
 * Eye centres serve as drawing positions and as pivots for eyes, hit looks and lids, so moving an
 * eye here moves all of them together.
 */
const E = [[-38, -272], [38, -272]];
const mouth = flat(blob([[-66, -232], [0, -226], [66, -232], [58, -200], [0, -192], [-58, -200]]), "#3A0A24") + teeth([-56, -228], [56, -228], 7, 18);
/**
 * The lower teeth belong to the jaw and the upper ones to the body, so the bite opens when the jaw
 * part moves. The gold piece is drawn after the teeth and covers their roots.
 */
const jaw = teeth([52, -198], [-52, -198], 6, 18, "#E9E3FF") + solid(blob([[-74, -212, 1], [-54, -198], [0, -192], [54, -198], [74, -212, 1], [66, -182], [30, -168], [-30, -168], [-66, -182]]), M.gold, 9) + rivets([[-44, -182], [0, -179], [44, -182]], 4);
// The laser hangs below the belly and looks down.
const laser = solid(poly([[-34, -176], [34, -176], [28, -146], [-28, -146]], 8), M.steel, 8) + solid(box(-32, -156, 64, 15, 7), M.red, 5) +
  `<ellipse cy="-136" rx="34" ry="22" fill="${glow([0, "#FFF3A0", 0.9], [0.5, "#FF5A2A", 0.45], [1, "#FF5A2A", 0])}"/>` + solid(blob([[-21, -143, 1], [21, -143, 1], [14, -129], [0, -124], [-14, -129]]), M.ember, 5);

/**
 * The list of six tube positions appears twice, once for the dark sockets of radius 9 and once for
 * the red tips of radius 6.5. Change both lists together.
 */
const pod = solid(box(-8, 6, 16, 34, 4), M.steel, 5) + solid(box(-38, -32, 76, 48, 12), M.plum, 8) + flat([[-20, -19], [0, -19], [20, -19], [-20, 2], [0, 2], [20, 2]].map(([x, y]) => oval(x, y, 9)).join(""), "#1A0F45") +
  [[-20, -19], [0, -19], [20, -19], [-20, 2], [0, 2], [20, 2]].map(([x, y]) => at(x, y, solid(oval(0, 0, 6.5), M.red, 3))).join("");

// The limbs of one side: walking leg (hip, high knee, plunger), two idle legs, raised arm with claw.
const limbs = (side) => {
  // All limbs are drawn in figure coordinates for the right side, even when side is -1; side only
  // moves highlights. The thigh runs from the hip (112, -216) to the knee (226, -290), the same
  // points that serve as pivots below.
  const thigh = solid(tube([[112, -216, 20], [176, -256, 22], [226, -290, 21]]), M.teal, 12) + line("M150 -262L166 -226", "#FFC533", 8) + shine(170, -268, 20, 5, -32, 0.65);
  const shin = solid(tube([[226, -290, 17], [246, -190, 15], [250, -84, 12]]), M.steel, 9) + solid(tube([[229, -250, 21], [238, -206, 20]]), M.teal, 8) + at(226, -290, joint(28)) ;
  // The sole ends at -16 + 16 = 0, on the ground. The highlight is at local x -34 for the right
  // foot and 34 for the left, which mirroring turns into -34 again, so both feet are lit from the
  // left.
  const plunger = solid(tube([[250, -112, 10], [250, -62, 10]]), M.wood, 6) + solid(box(230, -76, 40, 18, 8), M.red, 6) +
    solid(blob([[222, -66, 0], [250, -70], [278, -66], [298, -38], [308, -8, 1], [192, -8, 1], [202, -38]]), M.red, 14) + solid(box(186, -16, 128, 16, 8), M.red, 5) + at(250, -42, shine(-34 * side, 0, 6, 17, 26 * side, 0.7));
  // With k 1 the hip moves inwards from 84 to 58 and the knee from 136 to 96. The hip values must
  // match the pivots given for small-leg and small-leg-back.
  const small = (k) => solid(tube([[84 - k * 26, -196, 10], [118 - k * 34, -178, 10], [136 - k * 40, -150, 9]]), M.teal, 6) + solid(tube([[136 - k * 40, -150, 8], [134 - k * 40, -120, 5], [126 - k * 40, -98, 2]]), M.steel, 4) + at(136 - k * 40, -150, joint(9));

  const armUp = solid(tube([[92, -292, 17], [132, -330, 16], [150, -368, 15]]), M.steel, 9) + at(96, -294, joint(18, M.teal, M.gold));
  // Drawn around its wrist at the origin, then set at (152, -372), which is also the part's pivot.
  // The two sides get different highlights because the left claw is flipped afterwards.
  const claw = at(152, -372, solid(blob([[-24, 4], [-38, -34], [-34, -84], [2, -124], [44, -132, 1], [26, -104], [30, -92, 1], [14, -84], [20, -70, 1], [8, -58], [20, -34], [30, -8], [8, 14]]), M.teal, 15) + line("M-32 -22C-14 -8 12 -10 26 -24", "#FFC533", 7) + (side > 0 ? shine(-22, -70, 5, 17, 12, 0.65) : shine(8, -112, 12, 4, -12, 0.6)) + rivets([[-12, -34], [8, -38]], 4), 14);
  const thumb = at(176, -388, solid(blob([[-10, 4], [-4, -24], [4, -44, 0], [14, -58, 0], [22, -88, 1], [40, -56], [36, -16], [16, 10]]), M.teal, 10) + (side > 0 ? "" : shine(28, -50, 3.5, 11, 6, 0.6)) + joint(12), 22);
  // These keys are looked up by pair through the part id, so a renamed key needs the same change
  // in the figure list.
  return { thigh, shin, plunger, "small-leg": small(0), "small-leg-back": small(1), arm: armUp, claw, thumb };
};
/**
 * The left side is passed as a function, so that limbs runs inside mirrored. Its coordinates still
 * have positive x at that point.
 */
const right = limbs(1), left = mirrored(() => limbs(-1));
/**
 * Makes both sides of a limb from its right-hand pivot. The claw at (152, -372) with parent arm
 * becomes claw-left at x -152 under arm-left and claw-right at 152 under arm-right; without a
 * parent both hang on the body.
 */
const pair = (id, [x, y], parent) => [part(`${id}-left`, [-x, y], left[id], { parent: parent ? `${parent}-left` : "body" }), part(`${id}-right`, [x, y], right[id], { parent: parent ? `${parent}-right` : "body" })];
/**
 * The joined lids are for the portrait. The figure repeats the same sizes and turns as separate
 * parts, so keep the two in step.
 */
const e = (look) => eye(24, look), lids = at(E[0][0], E[0][1], lid(25, M.teal), 17) + at(E[1][0], E[1][1], lid(25, M.teal), -17);
const face = visor + mouth + jaw;

// The light that burns the road between the feet: as wide as it hurts, soft at its upper edge.
const burning = (id, ...stops) => `<linearGradient id="${id}" x2="0" y2="1">${stops.map(([offset, colour, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join("")}</linearGradient>`;
/**
 * The gradient runs from top to bottom, clear at y -196 and nearly solid at -8, while the beam
 * widens from 192 to 300 px. The id burn has to stay unique in the SVG document that holds it,
 * because the fill finds it by name.
 */
const field = `<defs>${burning("burn", [0, "#FF5A2A", 0], [0.35, "#FF5A2A", 0.45], [0.8, "#FF9A3A", 0.7], [1, "#FFE27A", 0.95])}</defs>` +
  `<path d="M-96 -196L96 -196L150 -8L-150 -8Z" fill="url(#burn)"/><ellipse cy="-6" rx="150" ry="13" fill="#FFF3A0"/><ellipse cy="-6" rx="118" ry="7" fill="#FFF"/>`;
/**
 * One ring serves both wave parts. Its centre at y -140 equals their pivot, so scaling a wave
 * keeps it in place.
 */
const wave = `<ellipse cy="-140" rx="118" ry="9" fill="none" stroke="#FFF3A0" stroke-width="5"/>`;

/**
 * List order decides what covers what, and parent decides what moves along. The thumb therefore
 * comes before the claw that carries it and has its root hidden, while the shin comes after the
 * thigh so that the knee joint lies on top. The hit2 damage repeats the plaster of hit1, as both
 * share one slot.
 */
export default {
  crabboss: figure([-322, -530, 322, 10], [
    part("field", [0, 0], field, { look: "beam" }), part("wave-1", [0, -140], wave, { look: "beam", parent: "field" }), part("wave-2", [0, -140], wave, { look: "beam", parent: "field" }),
    part("pod-left", [-64, -318], at(-74, -350, pod, -16), { parent: "body" }), part("pod-right", [64, -318], at(74, -350, pod, 16), { parent: "body" }),
    part("laser", [0, -172], laser, { parent: "body" }), pair("small-leg-back", [58, -196]), pair("small-leg", [84, -196]),
    pair("arm", [96, -294]), pair("thumb", [176, -388], "claw"), pair("claw", [152, -372], "arm"),
    pair("thigh", [112, -216]), pair("plunger", [250, -100], "shin"), pair("shin", [226, -290], "thigh"),
    part("body", [0, -250], belly + spikes + shell + visor + mouth), part("jaw", [0, -210], jaw, { parent: "body" }),
    part("eye-left", E[0], at(...E[0], e([0.1, 0.16])), { parent: "body", slot: "eye-left" }), part("eye-right", E[1], at(...E[1], e([-0.1, 0.16])), { parent: "body", slot: "eye-right" }),
    part("eye-left-hit2", E[0], at(...E[0], spiral(24)), { parent: "body", look: "hit2", slot: "eye-left" }), part("eye-right-hit1", E[1], at(...E[1], squint(24, -1)), { parent: "body", look: "hit1", slot: "eye-right" }), part("eye-right-hit2", E[1], at(...E[1], spiral(24)), { parent: "body", look: "hit2", slot: "eye-right" }),
    part("lid-left", E[0], at(...E[0], lid(25, M.teal), 17), { parent: "eye-left" }), part("lid-right", E[1], at(...E[1], lid(25, M.teal), -17), { parent: "eye-right" }),
    part("damage-hit1", [0, -250], at(-100, -290, plaster(1), -40) + at(104, -272, crack(1)), { parent: "body", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, -250], at(-100, -290, plaster(1), -40) + at(102, -278, soot(46)) + at(102, -276, hole(1, "#8CF0D0")) + at(-112, -256, crack(0.8)), { parent: "body", look: "hit2", slot: "damage" }),
  ]),
  "portraits/crabboss": portrait([0, -256], 0.38, ["#FFE3B0", "#FF9A62"], belly + spikes + shell + face + at(...E[0], e([0.1, 0.16])) + at(...E[1], e([-0.1, 0.16])) + lids),
};
