// The big white house has had enough and takes off, lawn, flamingo and all. Its columns are its teeth. Faces the viewer.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, joint, soft, eye, lid, spiral, squint, crack, plaster, hole, soot, part, figure, portrait, glow, down } from "./src/lib.mjs";

// Wings left and right, with two windows each.
const pane = (x, y) => at(x, y, flat(box(-11, -15, 22, 30, 5), "#B9AEE8") + flat(box(-8.5, -12.5, 17, 25, 3), down("#6FD3F7", "#1B6FC4")) + line("M0 -12V12M-8 0H8", "#F6F3FF", 2.4) + line("M-5 -8L-1 -11", "#FFF", 2.6));
/**
 * Of nine places for battlements, 3, 4 and 5 stay empty, since Math.abs(i - 4) is below 2 there;
 * that is the stretch where dome and gable stand. The others run from x -154 for i 0 to 134 for i
 * 8.
 */
const wings = solid(box(-158, -44, 316, 88, 12), M.white, 12) + solid(box(-166, -56, 332, 18, 8), M.white, 6) + [-136, -104, 104, 136].map((x) => pane(x, -6)).join("") +
  Array.from({ length: 9 }, (_, i) => (Math.abs(i - 4) < 2 ? "" : solid(box(-160 + i * 36 + 6, -68, 20, 14, 4), M.white, 3))).join("");

// Dome and flag.
const dome = solid(box(-58, -136, 116, 28, 8), M.white, 7) + [-42, -21, 0, 21, 42].map((x) => flat(box(x - 5, -130, 10, 18, 5), "#8F83C8", 'opacity=".75"')).join("") +
  solid(blob([[-50, -134, 1], [-46, -164], [-24, -186], [0, -192], [24, -186], [46, -164], [50, -134, 1]]), M.white, 14, line("M-24 -134C-26 -160 -14 -184 0 -194C14 -184 26 -160 24 -134", "#8F83C8", 3, 'opacity=".5"')) + shine(-22, -168, 10, 5, -44, 0.95) + solid(box(-11, -202, 22, 14, 5), M.gold, 4);
/**
 * The foot of the pole is at 0,0, so the flag can be set on the dome and swing from there.
 */
const flag = line("M0 0V-48", "#56649A", 5) + solid(oval(0, -50, 5), M.gold, 2) + solid(blob([[2, -46, 1], [18, -50], [34, -42], [52, -46, 1], [50, -18, 1], [34, -14], [18, -22], [2, -18, 1]]), M.red, 5, line("M0 -32C18 -38 34 -26 54 -32", "#FFF", 6));

// The front: a gable over two furious eyes; columns for teeth.
const front = solid(box(-80, -62, 160, 66, 8), M.white, 11) + flat(box(-74, 0, 148, 50, 4), "#3A0A24") + soft(oval(0, 44, 60, 12), "#F04B4B", 6, 0.7);
/**
 * The ten corners of the star step by 36 degrees from straight up, by turns 11 and 5.5 from its
 * centre at 0,-77, which gives five points; 0.01745 turns degrees into radians.
 */
const gable = solid(poly([[-98, -60], [0, -112, 14], [98, -60]], 10), M.white, 9) + solid(poly([[-60, -67, 4], [0, -97, 8], [60, -67, 4]], 4), M.navy, 5) + flat(poly(Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * 0.01745, q = i % 2 ? 5.5 : 11; return [q * Math.cos(a), -77 + q * Math.sin(a)]; }), 1.4), "#FFC533") + solid(box(-100, -66, 200, 15, 7), M.white, 5);
const column = (x) => solid(poly([[x - 9, 0], [x + 9, 0], [x + 7, 38, 6], [x - 7, 38, 6]], 3), M.white, 5, line(`M${x - 2} 4V34M${x + 4} 4V34`, "#8F83C8", 2, 'opacity=".5"')) + solid(box(x - 12, -4, 24, 10, 4), M.white, 3);
const topTeeth = [-60, -36, -12, 12, 36, 60].map(column).join("");
/**
 * The lower teeth stand halfway between the upper ones, such as -48 between -60 and -36, and their
 * tops at y 34 reach past the ends of the columns at 38. They are kept out of house, so the jaw
 * can move on its own.
 */
const steps = [-48, -24, 0, 24, 48].map((x) => solid(poly([[x - 8, 52], [x + 8, 52], [x + 5, 34, 5], [x - 5, 34, 5]], 3), M.white, 4)).join("") + solid(box(-86, 48, 172, 14, 6), M.white, 5) + solid(box(-98, 58, 196, 14, 6), M.white, 5) + solid(box(-110, 68, 220, 14, 6), M.white, 5);
/**
 * Centres of the eyes. Drawings, lids, hit looks and the points of their parts all use them, so an
 * eye is moved by a change here alone.
 */
const E = [[-34, -28], [34, -28]];

// What came along: a slab of lawn with its soil.
const lawn = solid(blob([[-186, 58], [-150, 46], [150, 46], [186, 58], [172, 84], [124, 96], [96, 122], [52, 112], [20, 130], [-30, 114], [-72, 126], [-110, 100], [-164, 86]]), M.wood, 14, [[-120, 84], [-70, 100], [78, 98], [130, 76], [26, 108]].map(([x, y]) => flat(oval(x, y, 8, 5), "#E8B27A", 'opacity=".7"')).join("")) +
  solid(blob([[-192, 58], [-170, 42], [170, 42], [192, 58], [176, 76], [150, 68], [124, 78], [96, 70], [60, 80], [20, 72], [-20, 80], [-60, 70], [-100, 80], [-130, 68], [-166, 78]]), M.green, 9);
const hedge = (x) => at(x, 44, [[-22, 0, 15], [0, -7, 18], [22, 0, 15]].map(([a, b, r]) => solid(oval(a, b, r), M.green, 6)).join(""));
const flamingo = line("M0 30V6M7 30V8", "#A82A66", 3) + solid(blob([[-14, 0], [-4, -12], [14, -9], [26, -12, 1], [18, 6], [2, 11]]), M.pink, 5) + line("M-10 -3C-24 -14 -2 -26 -12 -36", "#FF8FB8", 6) + solid(oval(-13, -37, 7, 6), M.pink, 3) + solid(blob([[-18, -40], [-28, -34], [-27, -27, 1], [-18, -33]]), M.dark, 2) + flat(oval(-14, -39, 1.5), "#1A0F45");

/**
 * Shares its 0,0 with flame, which starts at y 24, right at the jet's mouth at 25, so set both at
 * the same place.
 */
const jet = solid(box(-20, -22, 40, 34, 10), M.steel, 8) + solid(poly([[-22, 8], [22, 8], [28, 26], [-28, 26]], 5), M.red, 6) + flat(oval(0, 25, 21, 5), "#3A0A24");
const flame = flat(blob([[-19, 24], [-22, 44], [-9, 62], [0, 92, 1], [9, 62], [22, 44], [19, 24]]), down("#FFB02E", "#FF5A2A")) + flat(blob([[-10, 24], [-12, 40], [0, 68, 1], [12, 40], [10, 24]]), "#FFF3A0");
/**
 * Points left from a pivot at 0,0, where the joint comes last and covers the end of the barrel.
 * The right cannon is this one mirrored by -1 in x.
 */
const cannon = solid(tube([[0, 0, 13], [-46, -10, 11]]), M.steel, 6) + solid(tube([[-40, -9, 15], [-54, -12, 15]]), M.red, 5) + flat(oval(-68, -15, 3.5, 9), "#3A0A24") + joint(18, M.navy, M.gold);
/**
 * Already in the coordinates of the figure, so it is used without at. The ellipse has no cx, which
 * SVG takes as 0.
 */
const laser = solid(poly([[-32, 112], [32, 112], [26, 136], [-26, 136]], 7), M.steel, 7) + solid(box(-30, 128, 60, 13, 6), M.red, 4) + `<ellipse cy="148" rx="32" ry="18" fill="${glow([0, "#FFF3A0", 0.9], [0.5, "#FF5A2A", 0.45], [1, "#FF5A2A", 0])}"/>` + solid(blob([[-19, 140, 1], [19, 140, 1], [12, 152], [0, 157], [-12, 152]]), M.ember, 5);

/**
 * The lids are 26 to the eyes' 25, so they cover the edge. Leaning 19 and -19 degrees, they drop
 * at their inner ends, which makes the look furious. The portrait uses the same drawings.
 */
const e = [at(...E[0], eye(25, [0.12, 0.16])), at(...E[1], eye(25, [-0.12, 0.16]))], lids = [at(...E[0], lid(26, M.navy), 19), at(...E[1], lid(26, M.navy), -19)];
/**
 * Wings, front and upper teeth move as one. The gable stays out because it has to come after the
 * eyes and lids.
 */
const house = wings + front + topTeeth;
/**
 * The order of the parts is the depth, and parent says what a part moves with, so a child can come
 * before its parent: flame-left, jet-left, lawn, house. hit1 changes the left eye only, and damage
 * has no drawing for the plain look. Here at takes x, y, drawing, lean and scales, unlike in the
 * effects, where the drawing comes last. The portrait stacks its pieces in the same order as the
 * figure, so keep both in step.
 */
export default {
  baigong: figure([-228, -226, 228, 196], [
    part("flame-left", [-150, 96], at(-150, 78, flame), { parent: "jet-left" }), part("flame-right", [150, 96], at(150, 78, flame), { parent: "jet-right" }),
    part("jet-left", [-150, 74], at(-150, 78, jet), { parent: "lawn" }), part("jet-right", [150, 74], at(150, 78, jet), { parent: "lawn" }), part("laser", [0, 112], laser, { parent: "lawn" }),
    part("flag", [0, -164], at(0, -164, flag), { parent: "dome" }), part("dome", [0, -74], at(0, 34, dome), { parent: "house" }),
    part("cannon-left", [-134, -72], at(-134, -74, cannon, 8), { parent: "house" }), part("cannon-right", [134, -72], at(134, -74, cannon, -8, -1, 1), { parent: "house" }),
    part("lawn", [0, 80], lawn, { parent: "house" }), part("house", [0, 0], house), part("steps", [0, 66], steps, { parent: "house" }),
    part("eye-left", E[0], e[0], { parent: "house", slot: "eye-left" }), part("eye-right", E[1], e[1], { parent: "house", slot: "eye-right" }),
    part("eye-left-hit1", E[0], at(...E[0], squint(25)), { parent: "house", look: "hit1", slot: "eye-left" }), part("eye-left-hit2", E[0], at(...E[0], spiral(25)), { parent: "house", look: "hit2", slot: "eye-left" }), part("eye-right-hit2", E[1], at(...E[1], spiral(25)), { parent: "house", look: "hit2", slot: "eye-right" }),
    part("lid-left", E[0], lids[0], { parent: "eye-left" }), part("lid-right", E[1], lids[1], { parent: "eye-right" }), part("gable", [0, -58], gable, { parent: "house" }),
    part("hedges", [0, 50], hedge(-140) + hedge(128), { parent: "lawn" }), part("flamingo", [172, 62], at(172, 34, flamingo), { parent: "lawn" }),
    part("damage-hit1", [0, 0], at(120, 20, crack(1)) + at(-118, -44, plaster(1), -16), { parent: "house", look: "hit1", slot: "damage" }),
    part("damage-hit2", [0, 0], at(122, 4, soot(44)) + at(122, 4, hole(1.05, "#D3CBF0")) + at(-118, -44, plaster(1), -16) + at(-120, 16, crack(1)) + at(20, -130, crack(0.9)), { parent: "house", look: "hit2", slot: "damage" }),
  ], 0.84),
  "portraits/baigong": portrait([0, -30], 0.4, ["#BFF1FF", "#2E9FD6"], at(0, 34, dome) + house + steps + e.join("") + lids.join("") + gable),
};
