// The television that will not stop shouting advertisements: 0,0 lies under its feet. Its mouth is plastered; look `loud`: it shouts.
import { Figure, figures, at, blob, box, ell, flat, line, shine, twin } from "../heads/src/lib.mjs";

const fig = new Figure("adtv", "Television full of advertisements");
const body = { parent: "body" };
// Arcs mirrored by s, three on each side. Each next i stands further out, taller, thinner and
// fainter: i = 0 starts at x 136 with width 10 and opacity 0.95, i = 2 at x 184 with width 6.8 and
// opacity 0.45.
fig.part("waves", { pivot: [0, -120], look: "loud" }, [[-1], [1]].map(([s]) => [0, 1, 2].map((i) => line(`M${s * (136 + i * 24)} ${-166 - i * 13}C${s * (152 + i * 27)} -140 ${s * (152 + i * 27)} -100 ${s * (136 + i * 24)} ${-74 + i * 13}`, "#FFE27A", 10 - i * 1.6, 0.95 - i * 0.25)).join("")).join(""));
// x and y are the tip of each antenna, while s mirrors only the foot and the bend, so the tips may
// differ in height. The light stroke lies on the wide dark one and gives it a bright edge.
for (const [side, s, x, y] of [["left", -1, -64, -262], ["right", 1, 78, -250]])
  fig.part(`antenna-${side}`, { pivot: [s * 16, -212], ...body }, line(`M${s * 14} -206C${s * 26} -228 ${x - s * 18} ${y + 24} ${x} ${y}`, "#56649A", 9), line(`M${s * 14} -208C${s * 26} -230 ${x - s * 18} ${y + 22} ${x} ${y - 1}`, "#C9D6F2", 4), fig.solid(ell(x, y, 12), "red", { depth: 3 }), shine(x - 4, y - 5, 3.6, 2.6, -30, 0.9));
fig.part("feet", { pivot: [0, -20], ...body }, [-1, 1].map((s) => fig.solid(blob([s * 50, -34], [s * 92, -34], [s * 98, -6], [s * 84, 0], [s * 54, 0], [s * 46, -8]), "orange", { depth: 4 })).join(""));
fig.part("body", { pivot: [0, -10] }, fig.solid(ell(0, -206, 34, 20), "steel", { depth: 4 }), fig.solid(twin([0, -214], [-96, -210], [-124, -188], [-130, -112], [-122, -38], [-96, -18], [0, -14]), "violet", { depth: 10 }), shine(-92, -194, 22, 7, -18, 0.7), shine(-118, -166, 4, 10, 6, 0.5),
  [[108, -168], [108, -132]].map(([x, y]) => fig.solid(ell(x, y, 11), "gold", { depth: 2.6 }) + line(`M${x} ${y - 6}L${x} ${y + 1}`, "#9C5200", 3.4)).join(""), [-98, -86, -74].map((y) => line(`M99 ${y}L117 ${y}`, "#2E1C7A", 5, 0.6)).join(""));
/**
 * The tube and the inner pane share the centre -12,-114, which is also the pivot of the screen.
 * The pane is inset by 10 on all four sides, so move or resize the two together.
 */
const tube = box(-107, -191, 190, 154, 42);
const glow = fig.radial("tube", [[0, "#C9F6FF"], [0.5, "#6FD0F5"], [1, "#2484CC"]], 0.42, 0.32, 0.75);
const inner = box(-97, -181, 170, 134, 33);
// The stripes run from x -110 to 90 and the slanted band starts above the pane; both overshoot it
// on purpose and are clipped to its rounded outline.
fig.part("screen", { pivot: [-12, -114], ...body }, flat(tube, "#2A1866"), flat(inner, glow), fig.clip(inner, Array.from({ length: 11 }, (_, i) => line(`M-110 ${-182 + i * 13}L90 ${-182 + i * 13}`, "#FFF", 3, 0.12)).join("") + flat("M-90 -190L-30 -190L-74 -40L-134 -40Z", "#FFF", 0.16)), shine(-72, -168, 15, 5.5, -24, 0.85));
const face = { parent: "screen" };
// The eyes stand 36 to either side of the screen's centre at x -12. Subtracting s * 4 shifts each
// pupil towards the other eye.
for (const [side, s, x] of [["left", -1, -48], ["right", 1, 24]]) {
  const o = { pivot: [x, -128], ...face, slot: `eye-${side}` };
  fig.part(`eye-${side}`, o, flat(ell(x, -126, 19, 20), "#FFF"), flat(ell(x - s * 4, -123, 10, 12), "#1E2350"), shine(x - s * 4 - 3, -128, 3.8, 4, 0, 1));
  fig.part(`brow-${side}`, { pivot: [x, -148], ...face }, flat(s < 0 ? blob([-74, -160], [-68, -165], [-30, -149], [-27, -138], [-34, -138], [-72, -150]) : blob([50, -160], [44, -165], [6, -149], [3, -138], [10, -138], [48, -150]), "#2A1866"));
}
const shout = blob([-46, -94], [-12, -100], [24, -94], [20, -66], [-12, -56], [-42, -66]);
// Shares the slot with the plastered mouth below, so the two are alternatives. Tongue and teeth
// reach past the outline and are cut by the same shape that is filled.
fig.part("mouth-loud", { pivot: [-12, -80], ...face, slot: "mouth", look: "loud" }, flat(shout, "#7A1233"), fig.clip(shout, flat(ell(-10, -56, 24, 14), "#FF6F8E") + flat(box(-44, -104, 66, 15, 4), "#FFF")));
/**
 * A strip is built around its own 0,0 with its shadow 2 lower, then placed and turned as one
 * piece. The strips at -19 and 17 cross, and the pad drawn last hides the crossing.
 */
const strip = (turn) => at(-12, -78, flat(box(-46, -11, 92, 26, 11), "#8A4A20", 0.35) + fig.solid(box(-46, -13, 92, 25, 11), "skin", { depth: 3 }) + [-34, -24, 24, 34].map((x) => flat(ell(x, -5, 2.2) + ell(x, 4, 2.2), "#C98A50")).join(""), turn);
fig.part("mouth", { pivot: [-12, -78], ...face, slot: "mouth" }, strip(-19), strip(17), at(-12, -79, flat(box(-13, -10, 26, 20, 5), "#FFF0D4"), -1));
export default figures([-215, -290, 430, 300], fig);
