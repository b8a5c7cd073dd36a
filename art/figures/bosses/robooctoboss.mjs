// The rival: a wind-up octopus with a false moustache, sure that nobody can tell the difference.
// The hub, around which everything turns, lies at (0, -50). Look "form2" swaps the four arms for six drills.
import { M, blob, poly, box, oval, tube, solid, flat, line, at, shine, rivets, soft, eye, lid, spiral, squint, teeth, crack, plaster, hole, part, figure, portrait } from "./src/lib.mjs";

/**
 * Art for this helper takes the hub as its origin. A turn of 0 points up, 90 right, 180 down and
 * -90 left.
 */
const HUB = [0, -50], around = (turn, svg) => at(...HUB, svg, turn); // arms are drawn pointing up

// Long arm: a snaking tentacle in three links, with brass suckers along one side.
const spine = [[0, -40, 20], [13, -76, 19], [15, -112, 17], [3, -146, 16], [-11, -180, 15], [-13, -214, 13.5], [0, -246, 12], [12, -276, 11], [12, -304, 9.5], [-2, -326, 8], [-22, -328, 7], [-30, -314, 6], [-22, -305, 5]];
/**
 * The direction at a point comes from its two neighbours. The first point falls back on itself for
 * the missing one, but there is no such help at the end, so "to" may be 12 at most for these 13
 * points.
 */
const suckers = (from, to) => spine.slice(from, to).map(([x, y, w], i) => { const a = spine[from + i - 1] ?? spine[0], b = spine[from + i + 1], l = Math.hypot(b[0] - a[0], b[1] - a[1]);
  // Moves the sucker sideways from the spine by 0.72 of the width, to the right of an arm pointing
  // up. For the point (13, -76) with width 19 that is 13.7 units, which puts it at about (26.4,
  // -73.2).
  return at(x - ((b[1] - a[1]) / l) * w * 0.72, y + ((b[0] - a[0]) / l) * w * 0.72, solid(oval(0, 0, w * 0.5, w * 0.62), M.gold, w * 0.2) + flat(oval(0, 0, w * 0.2, w * 0.28), "#B85E00")); }).join("");
const band = (x, y, r, turn) => at(x, y, solid(box(-r, -6, 2 * r, 12, 5), M.red, 4), turn);
/**
 * Neighbouring links share a spine point, index 3 here and index 6 further out, so the tubes
 * overlap at the joint. The red band sits on that point and is wider than the tube.
 */
const link1 = solid(tube(spine.slice(0, 4)), M.blue, 9) + suckers(1, 4) + band(3, -146, 19, -20);
const link2 = solid(tube(spine.slice(3, 7)), M.blue, 8) + suckers(4, 6) + band(0, -246, 15, 22);
/**
 * The suckers skip index 6, where the band of the second link sits, and stop before the curled
 * tip.
 */
const link3 = solid(tube(spine.slice(6)), M.blue, 6) + suckers(7, 10);
// Little arms that only wave.
const curl4 = solid(tube([[0, -56, 17], [5, -84, 14], [2, -106, 11], [-14, -118, 8], [-28, -108, 6], [-22, -98, 5]]), M.blue, 7) + [[13, -82, 7], [11, -102, 5.5]].map(([x, y, r]) => at(x, y, solid(oval(0, 0, r * 0.8, r), M.gold, 2.5))).join("");

// Short arm: a horseshoe magnet.
const magnet = solid(tube([[0, -48, 17], [0, -92, 16]]), M.blue, 7) + solid(box(-18, -78, 36, 12, 5), M.gold, 4) +
  solid(poly([[-42, -164, 4], [-42, -112, 26], [-28, -84, 16], [28, -84, 16], [42, -112, 26], [42, -164, 4], [17, -164, 4], [17, -122, 14], [-17, -122, 14], [-17, -164, 4]], 12), M.red, 9, flat(box(-50, -172, 100, 27, 0), "#E9E3FF")) + shine(-30, -112, 4, 12, 14, 0.7);

// Second form: a drill.
const drillShape = poly([[-27, -92, 6], [27, -92, 6], [4, -176, 5], [-4, -176, 5]], 5);
/**
 * The threads run from x -32 to 32, wider than the cone's 27, and so are passed as its inner art.
 * They step up by 22 each. The red collar comes last and covers the seam between arm and cone.
 */
const drill = solid(tube([[0, -44, 17], [0, -84, 16]]), M.blue, 7) + solid(drillShape, M.gold, 9, [0, 1, 2, 3].map((i) => line(`M-32 ${-96 - i * 22}Q0 ${-94 - i * 22} 32 ${-114 - i * 22}`, "#B85E00", 5, 'opacity=".6"')).join("")) + solid(box(-31, -100, 62, 18, 8), M.red, 6);

// Head.
const ball = solid(oval(0, 0, 80), M.blue, 22, soft(oval(-48, 22, 18, 12), "#B9A6FF", 6, 0.6) + soft(oval(48, 22, 18, 12), "#B9A6FF", 6, 0.6)) + shine(-34, -58, 20, 8, -32, 0.75) + shine(-60, -28, 5, 10, 28, 0.55) +
  rivets([[-66, 30], [66, 30], [-50, 52], [50, 52], [0, -66]], 4.5);
/**
 * Drawn upright. The figure turns it by 32 to line up with the key, while the portrait shows it
 * straight and without the key.
 */
const cap = solid(poly([[-15, -72, 4], [15, -72, 4], [10, -90], [-10, -90]], 5), M.gold, 5);
const key = solid(tube([[0, -84, 5], [0, -104, 5]]), M.steel, 3) + solid(blob([[0, -102], [-14, -96], [-32, -104], [-34, -124], [-18, -132], [0, -120], [18, -132], [34, -124], [32, -104], [14, -96]]), M.gold, 6) + flat(oval(-19, -114, 7) + oval(19, -114, 7), "#B85E00");
const E = [[-27, -14], [27, -14]];
const mouth = flat(blob([[-34, 34, 1], [0, 38], [34, 34, 1], [24, 56], [0, 62], [-24, 56]]), "#3A0A24") + teeth([-27, 37], [27, 37], 5, 13);
/**
 * s is 1 or -1 and multiplies only the x values, so the halves mirror each other and meet at x 0.
 */
const curl = (s) => `M0 24C${s * 10} 14 ${s * 26} 16 ${s * 36} 26C${s * 46} 36 ${s * 60} 34 ${s * 60} 22C${s * 60} 12 ${s * 48} 12 ${s * 49} 20C${s * 40} 40 ${s * 16} 44 0 32Z`;
const moustache = solid(curl(-1) + curl(1), M.dark, 5);
/**
 * The ring is centred on the right eye. The lighter circle is thinner and shifted slightly up and
 * left, which leaves the darker one showing as a shaded rim. The cord comes first so that the ring
 * covers its upper end.
 */
const monocle = line(`M49 -2C62 12 54 26 66 40`, "#FFC533", 2.6) + `<circle cx="27" cy="-14" r="27" fill="none" stroke="#B85E00" stroke-width="6"/><circle cx="26.6" cy="-14.8" r="27" fill="none" stroke="#FFC533" stroke-width="4.6"/>` + line("M13 -26A19 19 0 0 1 24 -33", "#FFF", 4, 'opacity=".85"');
/**
 * Turns head coordinates into figure coordinates, for pivots: p(50, 0) is (45, -50). It must keep
 * the same 0.9 as "on" below, which does this for art; otherwise parts would turn about points
 * beside their drawing.
 */
const p = (x, y) => [HUB[0] + x * 0.9, HUB[1] + y * 0.9];
const on = (svg) => at(...HUB, svg, 0, 0.9);
/**
 * Only the portrait uses this joined pair; the figure has separate eyes that looks can replace.
 */
const face = on(at(...E[0], eye(23, [0.14, 0.12])) + at(...E[1], eye(23, [-0.1, 0.12])));
const lids = [on(at(E[0][0], E[0][1], lid(24, M.navy), 17)), on(at(E[1][0], E[1][1] - 3, lid(24, M.navy), -14))];

/**
 * q gives a pivot at distance r from the hub along the arm: at turn 0, q(146) is (0, -196). The
 * radii 146 and 246 are the heights of the shared spine points, so moving those points means
 * changing these too.
 */
const long = (id, turn) => { const q = (r) => [HUB[0] + r * Math.sin(turn * 0.01745), HUB[1] - r * Math.cos(turn * 0.01745)];
  // The outermost link is listed first and the inner ones after it, so each band follows the link
  // whose start it covers. The parents run the other way, from tip to head.
  return [part(`${id}-3`, q(246), around(turn, link3), { parent: `${id}-2`, without: "form2" }), part(`${id}-2`, q(146), around(turn, link2), { parent: `${id}-1`, without: "form2" }), part(`${id}-1`, q(50), around(turn, link1), { parent: "head", without: "form2" })]; };

/**
 * The arms and curls are marked "without" form2, and the six drills appear only in it. A drill's
 * pivot lies 50 head units from the hub: for 60 degrees that is about (39, -72.5). At hit2 the
 * moustache is swapped for the same art, slipped down by 10 and tilted by 24.
 */
export default {
  robooctoboss: figure([-180, -404, 180, 304], [
    long("arm-up", 0), long("arm-down", 180),
    part("arm-left", p(-50, 0), around(-90, magnet), { parent: "head", without: "form2" }), part("arm-right", p(50, 0), around(90, magnet), { parent: "head", without: "form2" }),
    [0, 60, 120, 180, 240, 300].map((a, i) => part(`drill-${i + 1}`, p(50 * Math.sin(a * 0.01745), -50 * Math.cos(a * 0.01745)), around(a, drill), { parent: "head", look: "form2", slot: `drill-${i + 1}` })),
    part("curls", HUB, [45, 135, 225, 315].map((a) => around(a, curl4)).join(""), { parent: "head", without: "form2" }),
    part("key", p(44, -72), around(32, at(0, 0, key, 0, 0.95)), { parent: "head" }), part("head", HUB, on(at(0, 0, cap, 32) + ball + mouth)),
    part("eye-left", p(...E[0]), on(at(...E[0], eye(23, [0.14, 0.12]))), { parent: "head", slot: "eye-left" }), part("eye-right", p(...E[1]), on(at(...E[1], eye(23, [-0.1, 0.12]))), { parent: "head", slot: "eye-right" }),
    part("eye-left-hit1", p(...E[0]), on(at(...E[0], squint(23))), { parent: "head", look: "hit1", slot: "eye-left" }), part("eye-left-hit2", p(...E[0]), on(at(...E[0], spiral(23))), { parent: "head", look: "hit2", slot: "eye-left" }), part("eye-right-hit2", p(...E[1]), on(at(...E[1], spiral(23))), { parent: "head", look: "hit2", slot: "eye-right" }),
    part("lid-left", p(...E[0]), lids[0], { parent: "eye-left" }), part("monocle", p(...E[1]), on(monocle), { parent: "head" }), part("lid-right", p(...E[1]), lids[1], { parent: "eye-right" }),
    part("moustache", p(0, 26), on(moustache), { parent: "head", slot: "moustache" }), part("moustache-hit2", p(0, 26), on(at(0, 10, moustache, 24)), { parent: "head", look: "hit2", slot: "moustache" }),
    part("damage-hit1", HUB, on(at(-40, -48, plaster(0.9), -34) + at(52, 14, crack(0.8))), { parent: "head", look: "hit1", slot: "damage" }),
    part("damage-hit2", HUB, on(at(-40, -48, plaster(0.9), -34) + at(36, -54, hole(0.7, "#A8E4FF")) + at(-58, 8, crack(0.8))), { parent: "head", look: "hit2", slot: "damage" }),
  ]),
  "portraits/robooctoboss": portrait(p(0, -8), 0.5, ["#FFE3B0", "#FF9A62"], on(cap + ball + mouth) + face + lids[0] + on(monocle) + lids[1] + on(moustache)),
};
