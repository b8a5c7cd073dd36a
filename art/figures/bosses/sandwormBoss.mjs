// The pharaoh of worms, in a striped head cloth. Seen from above, heading up; a chain with 40 px between pivots.
import { M, blob, poly, oval, tube, solid, flat, line, at, shine, soft, eye, lid, spiral, squint, crack, plaster, part, figure, portrait } from "./src/lib.mjs";

/**
 * About 78 tall while pivots are 40 apart, so neighbouring segments overlap by nearly half and the
 * body stays closed when it bends.
 */
const ring = blob([[-62, 2], [-54, -26], [-28, -38], [0, -41], [28, -38], [54, -26], [62, 2], [48, 26], [0, 37], [-48, 26]]);
const spike = solid(blob([[50, -14, 1], [82, 2], [90, 20, 1], [68, 20], [50, 18, 1]]), M.gold, 6);
/**
 * Adds a copy mirrored in x, so pass only the right half. Highlights are kept out of it because
 * they belong on one side.
 */
const both = (svg) => svg + at(0, 0, svg, 0, -1, 1);
/**
 * Sags 15 units in the middle and runs to x 66 on both sides, just past the ring's 62, so that the
 * stripe reaches the edge.
 */
const band = (y, colour, w) => line(`M-66 ${y}C-30 ${y + 20} 30 ${y + 20} 66 ${y}`, colour, w);
/**
 * The spikes come first because their roots start at x 50, inside the ring, which then covers
 * them.
 */
const wrap = both(spike) + solid(ring, M.sand, 14, band(-4, "#2F5DB8", 10) + band(9, "#FFF3C9", 4)) + shine(-32, -12, 12, 4, -22, 0.6);
const scarab = both(spike) + solid(ring, M.navy, 13, band(13, "#FFC533", 5)) +
  solid(blob([[0, -16], [22, -10], [30, 6], [20, 22], [0, 28], [-20, 22], [-30, 6], [-22, -10]]), M.gold, 6) + solid(oval(0, 6, 18, 15), M.teal, 6) + line("M0 -8V20M-17 2H17", "#075A62", 2.4, 'opacity=".5"') + shine(-7, -1, 5, 3, -25, 0.95);

// The head cloth frames a maw full of teeth.
const clothShape = blob([[0, -92], [-40, -84], [-64, -54], [-76, 0], [-92, 46, 1], [-50, 60, 1], [-30, 40], [30, 40], [50, 60, 1], [92, 46, 1], [76, 0], [64, -54], [40, -84]]);
const stripes = [0, 1, 2, 3, 4, 5].map((i) => both(line(`M${34 + i * 3} ${-52 + i * 17}C${54 + i * 3} ${-60 + i * 17} ${80 + i * 3} ${-50 + i * 17} 110 ${-34 + i * 17}`, "#1D3C86", 8))).join("");
const cloth = solid(clothShape, M.gold, 9, stripes + line("M0 -96V-60M-18 -96L-14 -60M18 -96L14 -60", "#1D3C86", 7));
/**
 * Angles are in radians. The factors 1.16 and 0.86 squash the circle of fangs to suit the oval
 * mouth: a root at radius 31 lies up to 36 across and 26.7 down, just outside the dark opening of
 * 33 by 25, and the tips point inwards.
 */
const fang = (a, r1, r2) => { const c = (q, b) => [q * 1.16 * Math.cos(b), q * 0.86 * Math.sin(b)]; return poly([[...c(r1, a - 0.19), 1], [...c(r1, a + 0.19), 1], [...c(r2, a), 3]], 1); };
/**
 * Twelve fangs, 30 degrees apart and starting at about 15, leave a small gap between neighbours.
 */
const maw = at(0, 16, solid(oval(0, 0, 43, 33), M.pink, 8) + flat(oval(0, 0, 33, 25), "#5A0F3A") + soft(oval(0, 3, 16, 12), "#E85590", 5, 0.8) +
  flat(Array.from({ length: 12 }, (_, i) => fang(i * 0.5236 + 0.26, 31, 17)).join(""), "#FFF"));
const cobra = solid(blob([[-11, 10], [-17, -10], [-8, -26], [0, -30], [8, -26], [17, -10], [11, 10], [0, 16]]), M.gold, 5) + solid(oval(0, -6, 7, 9), M.red, 3) + flat(oval(-4, -22, 2.2) + oval(4, -22, 2.2), "#1A0F45");
const E = [[-25, -31], [25, -31]];
const kohl = (s) => line(`M${s * 40} -26L${s * 54} -18`, "#1A0F45", 6);
const face = solid(blob([[-56, -44, 1], [-30, -60], [0, -63], [30, -60], [56, -44, 1], [56, 4], [36, 40], [0, 50], [-36, 40], [-56, 4]]), M.sand, 12);
const beard = solid(blob([[-10, 44], [10, 44], [13, 66], [0, 74], [-13, 66]]), M.navy, 5, line("M-16 52H16M-16 61H16", "#FFC533", 4));
/**
 * The order is back to front. The maw hides the top of the beard, the lids lie over whichever eyes
 * are passed in, the cobra covers the middle of the gold band, and extra damage goes on top.
 */
const head = (left, right, more = "") => cloth + face + beard + maw + kohl(-1) + kohl(1) + at(...E[0], left) + at(...E[1], right) +
  at(E[0][0], E[0][1] - 1, lid(21, M.navy), 17) + at(E[1][0], E[1][1] - 1, lid(21, M.navy), -17) +
  solid(tube([[-52, -57, 5], [0, -68, 6], [52, -57, 5]]), M.gold, 4) + at(0, -78, cobra) + more;
const e = eye(20, [0, 0.12]), healthy = head(e, e);

/**
 * Tail first, so that the head overlaps the segments behind it. A hit look replaces the whole head
 * drawing through the slot "body1"; the two other segments have no hit versions.
 */
export default {
  sandwormBoss: figure([-100, -120, 100, 126], [
    part("body3", [0, 80], at(0, 80, wrap)), part("body2", [0, 40], at(0, 40, scarab)),
    part("body1", [0, 0], healthy, { slot: "body1" }),
    part("body1-hit1", [0, 0], head(squint(20), e, at(-46, 6, plaster(0.75), 60)), { look: "hit1", slot: "body1" }),
    part("body1-hit2", [0, 0], head(spiral(20), spiral(20), at(-46, 6, plaster(0.75), 60) + at(52, 10, crack(0.8))), { look: "hit2", slot: "body1" }),
  ]),
  "portraits/sandwormBoss": portrait([0, -18], 0.54, ["#BFF1FF", "#2E9FD6"], healthy),
};
