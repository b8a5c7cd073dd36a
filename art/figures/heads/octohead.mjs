// The octopus's own head.
import { Figure, figures, ell, flat, at } from "./src/lib.mjs";
import { HEAD_VIEW, ball, light, cheeks, pupil, lid, squint, swirl, BROW, mouths, plaster, eyes } from "./src/face.mjs";

const fig = new Figure("octohead", "Octopus head");
const spots = flat(ell(4, -62, 10.5, 6.6), "#FFC7A0", 0.8) + flat(ell(25.5, -56, 6.4, 4.4, 22), "#FFC7A0", 0.8) + flat(ell(-15.5, -59, 5.8, 4.2, -15), "#FFC7A0", 0.8);
fig.part("head", { slot: "head" }, ball(fig, "coral", spots + cheeks(fig), [[0, "#FFA07A"], [0.5, "#FF8059"], [0.82, "#FC6A4E"], [0.96, "#E95049"], [1, "#DC4345"]]));
/**
 * Shared by the dead head and by `plaster-hit2`, so moving a plaster here moves it in both looks.
 */
const hurt = at(-48, 27, plaster(fig), 38, 1.05) + at(13, -62, plaster(fig), 12, 1.05);
// The plasters are built into this head because the plaster slot gets parts for hit1 and hit2
// only, none for dead.
fig.part("head-dead", { slot: "head", look: "dead" }, ball(fig, "ghost", "", [[0, "#CDBBDA"], [0.55, "#B5A1CA"], [0.85, "#A18BBD"], [1, "#8470A6"]]), hurt);
light(fig, "coral");

const X = 26.5, Y = -10, left = [-X, Y], right = [X, Y];
/**
 * The id is slot and look joined, as in `mouth-hit1`. Pupils pass their eye as parent instead of
 * the default head.
 */
const on = (slot, look, pivot, markup, parent = "head") => fig.part(`${slot}-${look}`, { pivot, parent, slot, look }, markup);
eyes(fig, { dead: "ghost" });
on("pupil-left", "hit1", left, at(-X + 1, Y + 3, pupil(fig, 12, 14)), "eye-left");
on("eye-right", "hit1", right, at(X, Y, lid(fig, "coral", 22, 23)));
on("pupil-right", "hit1", right, at(X, Y, squint(1)), "eye-right");
// The violet tint uses the lid's own radii, 22 and 23, so that it covers the same area.
on("eye-left", "hit2", left, at(-X, Y, lid(fig, "coral", 22, 23) + flat(ell(0, 0, 22, 23), "#7A1F88", 0.42)));
on("pupil-left", "hit2", left, at(-X, Y, squint(-1)), "eye-left");
on("pupil-right", "hit2", right, at(X, Y, swirl, 0, 1.1), "eye-right");

/**
 * One brow shape serves both sides: the right one gets a negative x scale and the opposite turn. A
 * turn of 13 becomes -13 on the right and 13 on the left.
 */
const brow = (hue, side, x, y, turn) => at(side * x, y, fig.solid(BROW, hue, { depth: 2.2, shade: 0.5, light: 0.4, paint: hue === "coral" ? "#B62A3D" : "#6E5492" }), -side * turn, -side * 1.12, 1.12);
/**
 * Each look lists left, then right. x is positive for both; the side's sign is applied later.
 */
const brows = { perfect: [[28, -43, 13], [28, -43, 13]], hit1: [[28, -45, -16], [29, -37, 14]], hit2: [[29, -39, -12], [28, -46, -16]], dead: [[28, -41, -20], [28, -41, -20]] };
for (const [look, both] of Object.entries(brows)) both.forEach(([x, y, turn], i) => {
  const slot = i ? "brow-right" : "brow-left", pivot = [i ? x : -x, y], hue = look === "dead" ? "ghost" : "coral";
  // The perfect brow is the base part, so it takes the bare slot as id and has no look.
  if (look === "perfect") fig.part(slot, { pivot, parent: "head", slot }, brow(hue, i ? 1 : -1, x, y, turn));
  else on(slot, look, pivot, brow(hue, i ? 1 : -1, x, y, turn));
});
const M = [0, 27];
fig.part("mouth", { pivot: M, parent: "head", slot: "mouth" }, at(0, 25, mouths.laugh(fig), 0, 1.06));
on("mouth", "hit1", M, at(0, 31, mouths.wobble(fig), 0, 1.06));
on("mouth", "hit2", M, at(0, 33, mouths.grit(fig), 0, 1.06));
on("mouth", "dead", M, at(0, 29, mouths.dead(fig), 0, 1.06));
fig.part("plaster-hit1", { parent: "head", slot: "plaster", look: "hit1" }, at(43, 26, plaster(fig), -32, 1.05));
fig.part("plaster-hit2", { parent: "head", slot: "plaster", look: "hit2" }, hurt);
export default figures(HEAD_VIEW, fig);
