// The last boss: a giant eagle in a Sunday suit who settles everything with his gavel. Faces left, stands on y 0.
// Looks "left-broken" and "right-broken" swap an arm for its stump.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, joint, soft, eye, spiral, squint, crack, plaster, hole, soot, part, figure, portrait } from "./src/lib.mjs";

/**
 * Ten points 36 degrees apart alternate between R and 0.48 * R, and -90 puts the first tip at the
 * top. The factor 0.01745 changes degrees to radians. For R 12 the inner points lie at 5.76 and
 * the corners are rounded by 1.44.
 */
const star = (x, y, R, fill = "#FFF") => flat(poly(Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * 0.01745, q = i % 2 ? R * 0.48 : R; return [x + q * Math.cos(a), y + q * Math.sin(a)]; }), R * 0.12), fill);

// Legs: striped trousers, polished boots.
const thigh = solid(tube([[0, 0, 34], [-4, 62, 30]]), M.navy, 12);
/**
 * The knee is at the origin. The stripes are handed to solid as its inner drawing, start above the
 * cloth and end below it, and widen from 12 to 16 px because the trouser leg flares. The knee
 * joint comes last, to cover the seam with the thigh.
 */
const shin = solid(poly([[-32, 0], [30, 0], [38, 84], [-40, 84]], 12), M.white, 10, [-30, -8, 14, 36].map((x) => flat(poly([[x - 5, -4], [x + 7, -4], [x + 9, 90], [x - 7, 90]], 0), "#F04B4B")).join("")) + at(-2, 2, joint(20));
/**
 * The sole ends at y 0 and the toe points left. The gold cuff at the top overlaps the trouser leg.
 */
const boot = solid(blob([[-92, -4, 1], [-96, -26], [-78, -48], [-40, -56], [-28, -74], [38, -74], [46, -40], [46, -4, 1]]), M.dark, 12) + solid(box(-98, -14, 148, 14, 6), M.gold, 5) + shine(-66, -38, 13, 5, -22, 0.55) + solid(box(-34, -82, 78, 16, 7), M.gold, 5);
/**
 * Hip positions of the two legs, which share all their drawings. From -152 the thigh is drawn at y
 * -174 and reaches about -112; the shin starts at -128 and ends at -44, while the boot begins at
 * -82. These overlaps keep the leg closed when it bends.
 */
const K = { far: [-44, -152], near: [76, -152] };

// Torso.
const hips = solid(blob([[-78, -212], [92, -212], [98, -178], [66, -148], [-50, -148], [-84, -178]]), M.navy, 13);
/**
 * The shirt is an inner drawing of the jacket, and the two lapels lie over its edges and meet at
 * (-12, -270). Move that point in both lapels together.
 */
const chest = solid(blob([[-106, -396], [-72, -428], [10, -440], [100, -428], [140, -392], [134, -316], [100, -214, 1], [-78, -214, 1], [-108, -310]]), M.navy, 26,
  flat(poly([[-62, -446], [34, -446], [-14, -262]], 6), "#F6F3FF")) +
  solid(poly([[-76, -432], [-46, -440], [-12, -270], [-26, -256], [-90, -352], [-66, -362], [-88, -376]], 5), M.navy, 7) + solid(poly([[48, -440], [20, -442], [-12, -270], [-4, -256], [76, -352], [50, -362], [78, -378]], 5), M.navy, 7);
/**
 * Knot and blade share the edge at y -404. The two stripes are joined into one shape string, so
 * they get a single fill and opacity.
 */
const tie = solid(poly([[-27, -426], [1, -426], [-5, -404], [-21, -404]], 5), M.red, 5) + solid(poly([[-21, -404], [-5, -404], [8, -300], [-14, -274], [-34, -300]], 6), M.red, 7) + flat(poly([[-26, -350], [2, -370], [4, -356], [-28, -334]], 1) + poly([[-30, -318], [6, -342], [8, -328], [-32, -302]], 1), "#FFF", 'opacity=".85"');
/**
 * Buttons and medals are drawn after the tie and lapels, so they lie on top of the cloth.
 */
const suit = [[68, -300], [60, -264]].map(([x, y]) => at(x, y, solid(oval(0, 0, 9), M.gold, 4))).join("") + star(98, -352, 12, "#FFC533") + star(112, -318, 8) + star(84, -330, 7);

// Rocket pack behind the shoulder.
const rocket = (x, y, mat) => at(x, y, solid(blob([[-12, 34], [-12, -6], [0, -30], [12, -6], [12, 34]]), mat, 5) + solid(box(-13, 8, 26, 9, 2), M.white, 3), 12);
/**
 * The rockets come first and the steel case hides their lower ends. They step 28 px right and 6 px
 * down, which follows the slope of the case, about 12 degrees.
 */
const pack = rocket(126, -452, M.red) + rocket(154, -446, M.blue) + rocket(182, -440, M.red) + solid(poly([[98, -436], [206, -414], [196, -300], [92, -310]], 14), M.steel, 11) + solid(poly([[98, -440], [210, -417], [206, -396], [94, -418]], 8), M.gold, 6) + rivets([[186, -372], [183, -342], [180, -316]], 4);

// Eagle's head.
const H = [-14, -478];
/**
 * The ragged lower edge falls over the collar, as the neck is listed after the chest. It is drawn
 * in figure coordinates, so a change of H does not move it.
 */
const neck = solid(blob([[-58, -452], [-40, -476], [36, -476], [66, -446], [58, -418, 1], [40, -432], [24, -410, 1], [4, -428], [-14, -408, 1], [-28, -428], [-50, -412, 1]]), M.white, 10);
const skull = at(...H, solid(blob([[-56, 4], [-56, -44], [-26, -80], [22, -92], [62, -86], [98, -102, 1], [86, -72], [112, -66, 1], [88, -44], [108, -28, 1], [82, -18], [92, 8, 1], [60, 10], [20, 30], [-30, 26]]), M.white, 18, soft(oval(20, 30, 60, 20), "#8F83C8", 8, 0.5)) + shine(-4, -76, 22, 6, -14, 0.9));
/**
 * Kept apart from the skull but joined to it in the head part, so the upper beak cannot move
 * alone; only the jaw opens.
 */
const beak = at(...H, solid(blob([[-40, -38], [-74, -38], [-108, -20], [-122, 10], [-116, 42, 1], [-100, 22], [-74, 12], [-36, 10], [-24, -12]]), M.gold, 12) + flat(oval(-72, -18, 7, 4), "#B85E00") + shine(-92, -18, 10, 4, -42, 0.8));
/**
 * The red inside of the mouth belongs to the jaw and moves with it. The head is listed later, so
 * skull and upper beak cover the hinge.
 */
const jaw = at(...H, flat(blob([[-98, 16], [-60, 6], [-26, 4], [-30, 26], [-62, 30]]), "#8E1238") + solid(blob([[-92, 26, 1], [-64, 26], [-24, 8], [-12, 22], [-34, 42], [-68, 44]]), M.gold, 8));
/**
 * The near eye lands at (-26, -510) and the far one at (-58, -516). Eyes, brows and hit looks all
 * start from these points.
 */
const E1 = [H[0] - 12, H[1] - 32], E2 = [H[0] - 44, H[1] - 38];
/**
 * Each brow is drawn around its eye's centre and has its pivot there, so turning it changes the
 * expression without leaving the eye. They take the place of lids, which this figure does not
 * have.
 */
const brow = at(...E1, solid(blob([[-30, 2], [-28, -12], [0, -26], [34, -38], [52, -34, 1], [36, -18], [8, -8], [-20, 6]]), M.dark, 7)), brow2 = at(...E2, solid(blob([[-14, -10], [-2, -20], [14, -8], [16, 2], [4, 0]]), M.dark, 4));

// Left arm: a gumball cannon.
const armL = solid(tube([[-98, -392, 26], [-130, -350, 24], [-150, -336, 24]]), M.navy, 11) + at(-98, -396, solid(oval(0, 0, 42, 38), M.gold, 13) + shine(-14, -18, 12, 5, -28, 0.8) + star(4, 4, 15, "#F04B4B"));
/**
 * Listed from the bottom row to the top, so upper balls lie over lower ones. The outermost edge is
 * at 22 + 12 = 34, inside the globe's radius of 39.
 */
const gum = [[-22, 6, M.red], [0, 10, M.blue], [22, 6, M.green], [-11, -10, M.gold], [12, -10, M.pink], [0, -24, M.orange]].map(([x, y, m]) => at(x, y, solid(oval(0, 0, 12), m, 4))).join("");
/**
 * The glass is drawn in two layers, a tinted fill behind the gumballs and an outline with a glint
 * in front, so the balls seem to be inside. The red housing follows and hides the globe's
 * underside. All of it turns by 14 and grows by 1.22 around the joint at (-146, -340).
 */
const cannon = at(-146, -340, at(-20, -44, flat(oval(0, -6, 39, 38), "#BFF1FF", 'opacity=".75"') + gum + `<ellipse cy="-6" rx="39" ry="38" fill="none" stroke="#FFF" stroke-width="3" opacity=".8"/>` + line("M-27 -14A30 30 0 0 1 -12 -32", "#FFF", 6, 'opacity=".9"')) +
  solid(poly([[24, -30], [24, 32], [-62, 28], [-62, -26]], 14), M.red, 12) + solid(poly([[-56, -21], [-56, 23], [-92, 25], [-92, -23]], 6), M.white, 9) + solid(box(-112, -32, 26, 66, 9), M.gold, 8) + flat(oval(-110, 1, 8, 25), "#3A0A24") + at(0, 0, joint(20, M.gold, M.steel)), 14, 1.22);

// Right arm: leaning on the gavel.
const armR = solid(tube([[136, -388, 30], [184, -336, 27], [208, -300, 25]]), M.navy, 12) + at(136, -394, solid(oval(0, 0, 46, 42), M.gold, 14) + shine(-16, -20, 13, 6, -28, 0.8) + star(4, 4, 17, "#F04B4B"));
/**
 * The gavel hangs on the fist, and its pivot at (216, -214) is the centre of the hand. It is
 * listed before the fist, so the hand closes over the handle.
 */
const gavel = solid(tube([[214, -262, 10], [220, -100, 12]]), M.wood, 7) + at(222, -66, solid(box(-66, -36, 132, 74, 16), M.wood, 14) + solid(box(-50, -40, 20, 82, 6), M.gold, 6) + solid(box(30, -40, 20, 82, 6), M.gold, 6) + shine(-8, -24, 20, 5, 0, 0.5), -3);
/**
 * Reaches from the elbow joint at (208, -302) down to the hand, and the cuff hides where sleeve
 * and hand meet.
 */
const fore = solid(tube([[208, -300, 25], [216, -248, 27]]), M.navy, 10) + solid(box(184, -262, 64, 24, 9), M.white, 7) + at(208, -302, joint(20)) + at(216, -214, solid(blob([[-36, -16], [-20, -32], [20, -32], [38, -14], [36, 18], [16, 32], [-20, 32], [-36, 14]]), M.white, 12) + line("M-32 -2H2M-32 12H0M-28 -14H4", "#8F83C8", 4));
/**
 * A torn sleeve with three loose wires, drawn upright and then turned to follow the shoulder. The
 * gold shoulder cap is added by the caller after it, since the two shoulders differ in size, and
 * covers the stump's upper end.
 */
const stump = (x, y, turn) => at(x, y, solid(tube([[0, -18, 26], [0, 14, 24]]), M.steel, 10) + flat(poly([[-24, 8], [-12, 20], [-6, 10], [4, 24], [10, 10], [22, 16], [24, 2], [-24, 0]], 2), "#1A0F45") + line("M-8 14C-14 34 4 32 -4 50", "#F04B4B", 4.5) + line("M8 14C16 28 4 38 14 48", "#FFC533", 4.5) + line("M0 16V36", "#3FA9F0", 4.5), turn);

/**
 * Covers the seam where the jacket ends at y -214 and the hips begin at -212. It is joined to the
 * chest, so it moves with the upper body.
 */
const belt = solid(box(-82, -222, 180, 26, 10), M.gold, 7) + solid(box(-38, -228, 48, 38, 9), M.white, 7) + star(-14, -209, 13, "#F04B4B");
/**
 * Held apart from the belt because the portrait needs the suit alone.
 */
const suitArt = chest + tie + suit;
/**
 * The left arm is listed before the chest and the right one after it, so one is behind the body
 * and the other in front. In a broken look the stump takes the arm's slot, but cannon, fist and
 * gavel have no slot and must be left out through without, or they would hang in the air. Damage
 * of hit2 repeats the large hole from hit1, because one replaces the other.
 */
export default {
  jiqiren: figure([-300, -594, 300, 12], [
    part("pack", [140, -360], pack, { parent: "chest" }),
    part("arm-left", [-98, -396], armL, { parent: "chest", slot: "arm-left" }), part("cannon", [-146, -340], cannon, { parent: "arm-left", without: "left-broken" }),
    part("arm-left-broken", [-98, -396], stump(-116, -366, 40) + at(-98, -396, solid(oval(0, 0, 42, 38), M.gold, 13)), { parent: "chest", look: "left-broken", slot: "arm-left" }),
    part("thigh-far", [K.far[0], K.far[1] - 24], at(K.far[0], K.far[1] - 22, thigh), { parent: "hips" }), part("shin-far", [K.far[0], -128], at(K.far[0] - 2, -128, shin), { parent: "thigh-far" }), part("boot-far", [K.far[0], -48], at(K.far[0], 0, boot), { parent: "shin-far" }),
    part("thigh", [K.near[0], K.near[1] - 24], at(K.near[0], K.near[1] - 22, thigh), { parent: "hips" }), part("shin", [K.near[0], -128], at(K.near[0] - 2, -128, shin), { parent: "thigh" }), part("boot", [K.near[0], -48], at(K.near[0], 0, boot), { parent: "shin" }),
    part("hips", [8, -180], hips), part("chest", [8, -220], suitArt + belt, { parent: "hips" }),
    part("neck", [4, -430], neck, { parent: "chest" }), part("jaw", [H[0] - 24, H[1] + 16], jaw, { parent: "head" }), part("head", [4, -456], skull + at(0, 0, beak), { parent: "neck" }),
    part("eye-far", E2, at(...E2, eye(11, [-0.2, 0.1])), { parent: "head" }),
    part("eye", E1, at(...E1, eye(19, [-0.26, 0.1])), { parent: "head", slot: "eye" }), part("eye-hit1", E1, at(...E1, squint(19)), { parent: "head", look: "hit1", slot: "eye" }), part("eye-hit2", E1, at(...E1, spiral(19)), { parent: "head", look: "hit2", slot: "eye" }),
    part("brow", E1, brow, { parent: "head" }), part("brow-far", E2, brow2, { parent: "head" }),
    part("damage-hit1", [8, -300], at(50, -330, soot(46)) + at(46, -330, hole(1.2, "#6C9CE8")) + at(-70, -320, crack(1.2)), { parent: "chest", look: "hit1", slot: "damage" }),
    part("damage-hit2", [8, -300], at(50, -330, soot(46)) + at(46, -330, hole(1.3, "#6C9CE8")) + at(-66, -290, soot(36)) + at(-66, -290, hole(1, "#6C9CE8")) + at(98, -270, crack(1.3)) + at(H[0] + 42, H[1] - 54, plaster(1.1), 24), { parent: "chest", look: "hit2", slot: "damage" }),
    part("arm-right", [136, -394], armR, { parent: "chest", slot: "arm-right" }), part("gavel", [216, -214], gavel, { parent: "fist", without: "right-broken" }), part("fist", [208, -302], fore, { parent: "arm-right", without: "right-broken" }),
    part("arm-right-broken", [136, -394], stump(158, -358, -38) + at(136, -394, solid(oval(0, 0, 46, 42), M.gold, 14)), { parent: "chest", look: "right-broken", slot: "arm-right" }),
  ]),
  "portraits/jiqiren": portrait([H[0] - 14, H[1] - 26], 0.42, ["#9FD8FF", "#2F5DB8"], suitArt + neck + jaw + skull + beak + at(...E2, eye(11, [-0.2, 0.1])) + at(...E1, eye(19, [-0.26, 0.1])) + brow + brow2),
};
