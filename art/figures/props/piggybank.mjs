// The great piggy bank: 0,0 lies between its feet. The porthole shows how much gold is in it.
import { Figure, figures, HUES, at, blob, box, ell, flat, line, shine } from "../heads/src/lib.mjs";

// Hues are looked up by name when a solid is drawn, so each entry must be set before the first
// call that uses it.
HUES.pig = ["#FFD9E4", "#FF9DBF", "#EC6699", "#A82E68"];
HUES.rosy = ["#FFEAF0", "#FFB4CC", "#F47CA6", "#B83A74"];
const fig = new Figure("piggybank", "Piggy bank");
/**
 * Rounds to one decimal to keep the paths short; the plus turns the text back into a number, so
 * 3.0 is written as 3.
 */
const n = (v) => +v.toFixed(1);

// ---------- a coin, drawn once ----------
const star = (r) => "M" + Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * Math.PI / 180, q = i % 2 ? r * 0.52 : r; return `${n(Math.cos(a) * q)} ${n(Math.sin(a) * q)}`; }).join("L") + "Z";
// The coin is defined once around 0,0 and each later coin only refers to its id, so a change here
// changes them all. The star is laid down twice, dark at 2.4 and light at 0.6, which makes it look
// raised. Its stroke in the same colour rounds the points and adds 1.7 all round.
fig.def("coin", `<g id="coin"><circle cy="2.6" r="22" fill="#B96A00"/><circle r="22" fill="${fig.linear("coin-o", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#F0990F"]])}"/><circle cy=".5" r="16.6" fill="${fig.linear("coin-i", [[0, "#D98200"], [1, "#FFD75E"]])}"/><circle cy="1.600" r="15.600" fill="${fig.linear("coin-f", [[0, "#FFB725"], [1, "#FFCE4D"]])}"/><path d="${star(9.5)}" transform="translate(0 2.400)" fill="#C97600" stroke="#C97600" stroke-width="3.400" stroke-linejoin="round"/><path d="${star(9.5)}" transform="translate(0 .6)" fill="#FFF6C4" stroke="#FFF6C4" stroke-width="3.400" stroke-linejoin="round"/><path d="M-17.500 -6A18.500 18.500 0 0 1 -5 -17.800" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".95"/></g>`);
/**
 * sx narrows the coin along its own width, before the turn, since the transform at the right end
 * works first. Multiplying by 100 before n and dividing afterwards keeps three decimals: 1.15 *
 * 0.92 gives 1.058, where n alone would give 1.1.
 */
const coin = (x, y, s = 1, turn = 0, sx = 1) => `<use href="#coin" transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${turn})` : ""} scale(${n(s * sx * 100) / 100} ${s})"/>`;

// ---------- what stands behind ----------
const beam = fig.linear("beam", [[0, "#FFF6C4", 0], [0.35, "#FFEFA0", 0.55], [1, "#FFE27A", 0.95]]);
// Parts name their parent by text, so the light can hang on the body although the body is added
// further down. It has to come earlier, because the beams rise from behind the back.
fig.part("light", { pivot: [-56, -284], parent: "body", look: "full" }, flat("M-86 -270L-190 -470L-128 -470ZM-74 -270L-104 -474L-34 -474L-38 -270ZM-26 -270L12 -474L70 -470Z", beam), flat(ell(-56, -292, 90, 62), fig.radial("slot-glow", [[0, "#FFFBE0", 1], [0.5, "#FFE27A", 0.6], [1, "#FFE27A", 0]])));
/**
 * s scales the width only, so a far leg at 0.9 is slimmer but still stands on 0 and reaches up to
 * -62. The hoof band is 80 wide against 64 for the widest leg and so covers it from edge to edge.
 */
const leg = (x, hue = "pig", s = 1) => fig.solid(blob([x - 31 * s, -62], [x - 32 * s, -12], [x - 22 * s, 0], [x + 22 * s, 0], [x + 32 * s, -12], [x + 31 * s, -62]), hue, { depth: 6, on: flat(box(x - 40, -15, 80, 30, 2), "#C9447F", 0.55) });
HUES.pigfar = ["#F7A5C0", "#E9749F", "#C9487F", "#8E2458"];
fig.part("legs-far", { pivot: [0, -60], parent: "body" }, leg(-72, "pigfar", 0.9), leg(84, "pigfar", 0.9));
const curl = "M-164 -150C-192 -138 -226 -150 -228 -178C-229 -204 -194 -208 -195 -184C-196 -166 -222 -164 -238 -176";
// The same curl is drawn twice: a darker, wider one 3 lower as the shaded side, then the pink one.
// A short light line on the bend finishes it.
fig.part("tail", { pivot: [-176, -160], parent: "body" }, at(0, 3, line(curl, "#B83A74", 13)), line(curl, "#FF9DBF", 11.5), at(-1, -2, line("M-223 -186C-221 -196 -211 -199 -204 -195", "#FFE0EA", 4)));
// Added after the far legs and before the body, so these overlap the far pair and the belly hides
// their upper ends.
fig.part("legs-near", { pivot: [0, -60], parent: "body" }, leg(-118), leg(52));
// ---------- the body ----------
const belly = blob([-192, -150], [-180, -214], [-128, -268], [-40, -288], [52, -276], [112, -220], [128, -150], [108, -84], [50, -42], [-40, -32], [-126, -46], [-178, -92]);
// The large round shade on the right is the shadow of the head. It fades to nothing at its rim, so
// no edge shows when the head moves a little.
fig.part("body", { pivot: [0, 0] }, fig.solid(belly, "pig", { depth: 17, on: flat(ell(-10, -30, 150, 44), "#D9508A", 0.3) + flat(ell(82, -150, 128, 116), fig.radial("under-head", [[0, "#A82E68", 0.9], [0.72, "#A82E68", 0.6], [1, "#A82E68", 0]])) }),
  shine(-132, -226, 34, 13, -38, 0.75), shine(-168, -186, 7, 12, 22, 0.6));
// the slot and the coin: whole while it falls, then the half that sticks out
const inSlot = { pivot: [-56, -290], parent: "body" };
/**
 * One drawing serves both parts, so the whole coin and the stuck one match exactly in place, size
 * and turn.
 */
const falling = coin(-56, -300, 1.35, 10);
fig.part("coin-falling", inSlot, falling);
// The clip box ends at y -283. The coin reaches from about -330 to -270, so its lowest 13 units
// vanish into the slot. Neither coin part has a look, so nothing here chooses between them.
fig.part("coin-in", inSlot, fig.clip(box(-100, -400, 90, 117, 2), falling));
// Has to follow the coin parts: the golden lip covers the straight cut of the clipped coin.
fig.part("slot", { pivot: [-56, -282], parent: "body" }, fig.solid(blob([-104, -276], [-80, -288], [-56, -293], [-32, -294], [-8, -288], [-12, -279], [-56, -282], [-96, -267]), "gold", { depth: 3 }), line("M-92 -278C-70 -286 -44 -289 -20 -285", "#7A2A50", 6));

// ---------- the porthole ----------
const PX = -92, PY = -146, PR = 68;
/**
 * top is the height of the gold, and a smaller y means more of it. The gold is a plain block
 * reaching 80 from the middle, further than the radius of 68, so the clip gives it its round edge.
 * Without a top, only the dark inside is drawn.
 */
const inside = (top, list) => fig.clip(ell(PX, PY, PR), flat(ell(PX, PY, PR), fig.linear("deep", [[0, "#6A1E52"], [1, "#B0406E"]])) + (top === undefined ? "" : `<g id="gold">${flat(`M${PX - 80} ${top}L${PX + 80} ${top}L${PX + 80} ${PY + 80}L${PX - 80} ${PY + 80}Z`, fig.linear("heap", [[0, "#FFC533"], [1, "#E08A00"]]))}${list}</g>`));
/**
 * Lays coins from the bottom row upwards, so each row overlaps the one beneath; odd rows shift by
 * half a step of 34. Since 76 is four steps of 19, a start at top + 76 ends exactly at top: for
 * -132 the rows are -56, -75, -94, -113 and -132. The remainders stand in for chance and give the
 * same picture on each run. They keep the sign of a negative x, so x = -72 in the first row is
 * turned by -47.
 */
const rows = (top) => { let s = ""; for (let y = Math.max(top + 76, PY + 74), k = 0; y > top - 8; y -= 19, k++) for (let x = -72 + (k % 2) * 17; x < 84; x += 34) s += coin(PX + x + ((k * 7) % 5) - 2, y + ((x * 3 + k * 5) % 7) - 3, 0.92, ((x + k * 37) % 50) - 25, 0.92); return s; };
/**
 * The pane is almost clear in the middle and turns milky at the rim. It is handed to each porthole
 * look after the gold, so the highlights lie over the coins.
 */
const glass = flat(ell(PX, PY, PR), fig.radial("glass", [[0, "#FFFFFF", 0], [0.75, "#FFFFFF", 0.04], [1, "#FFE9F2", 0.5]])) + line(`M${PX - 47} ${PY - 18}C${PX - 42} ${PY - 36} ${PX - 28} ${PY - 47} ${PX - 12} ${PY - 50}`, "#FFF", 11, 0.85) + shine(PX + 6, PY - 51, 5.6, 4.6, 10, 0.85);
const ring = (r, colour, width, dy = 0) => `<circle cx="${PX}" cy="${PY + dy}" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
/**
 * Stacked from the dark shadow to the bright gold. A ring ends in its only closing slash, so
 * replacing that once is enough to add an opacity. The golden ring spans radius 67.5 to 84.5 and
 * thus covers the edge of the pane at 68.
 */
const rim = ring(PR + 8, "#8E2458", 21, 4).replace("/>", ' opacity=".35"/>') + ring(PR + 8, "#B86400", 19, 1.5) + ring(PR + 8, fig.linear("rim", [[0, "#FFF0A0"], [0.45, "#FFC533"], [1, "#EE960C"]]), 17) + ring(PR + 13, "#FFF6C4", 2.5).replace("/>", ' opacity=".6"/>') + ring(PR - 1, "#9C4A00", 3).replace("/>", ' opacity=".55"/>');
/**
 * Eight bolts, 45 degrees apart. The extra 0.39 is about half a step, so none sits exactly at the
 * top or at the side.
 */
const bolts = Array.from({ length: 8 }, (_, i) => { const a = (i * Math.PI) / 4 + 0.39, x = PX + (PR + 7.4) * Math.cos(a), y = PY + (PR + 7.4) * Math.sin(a); return flat(ell(x, y + 1, 4.2), "#B06400") + flat(ell(x, y, 3.8), "#FFF0A0"); }).join("");
const hole = { pivot: [PX, PY], parent: "body", slot: "porthole" };
// The three fillings share one slot. Here the gold block starts 12 below the middle and the top
// row of coins 2 lower, so the coins break up its straight upper edge.
fig.part("porthole", hole, inside(PY + 12, rows(PY + 14)), glass);
// Only the lowest 10 units of the round pane hold gold. Most of the rows fall below the rim and
// are clipped away.
fig.part("porthole-empty", { ...hole, look: "empty" }, inside(PY + 58, rows(PY + 60)), glass);
// The gold starts 80 above the middle, outside the radius of 68, so no dark gap is left at the
// top.
fig.part("porthole-full", { ...hole, look: "full" }, inside(PY - 80, rows(PY - 70)), glass);
// Has no slot or look, so it stays whichever filling is shown, and it must come after them to hide
// their edges.
fig.part("porthole-rim", { pivot: [PX, PY], parent: "body" }, rim, bolts);

// ---------- the head ----------
const HX = 98, HY = -176;
const head = { parent: "head" };
/**
 * The ear is drawn around a point near its root, and the parts below put their pivots close to it.
 * Both ears are added before the head, which covers the roots.
 */
const ear = (x, y, turn, s, hue) => at(x, y, fig.solid(blob([-30, 8], [-34, -28], [-20, -62], [-2, -66], [20, -44], [34, -12], [30, 10]), hue, { depth: 6 }) + flat(blob([-15, 6], [-18, -22], [-9, -44], [2, -42], [14, -22], [17, 6]), "#E4608F", 0.6), turn, s, 1);
fig.part("ear-left", { pivot: [HX - 66, HY - 64], ...head }, ear(HX - 62, HY - 66, -26, 1, "pig"));
fig.part("ear-right", { pivot: [HX + 48, HY - 76], ...head }, ear(HX + 50, HY - 74, 24, 0.92, "pig"));
/**
 * The cheeks are passed to the head through `on`, so they belong to its surface and lie beneath
 * the shine, the eyes and the snout.
 */
const cheeks = [[-70, 34, 25, 17], [86, 28, 18, 15]].map(([x, y, a, b]) => flat(ell(HX + x, HY + y, a, b), fig.radial("blush", [[0, "#FF3F80", 0.8], [0.5, "#FF4F8B", 0.45], [1, "#FF4F8B", 0]]))).join("");
fig.part("head", { pivot: [HX - 20, HY + 20], parent: "body" }, fig.solid(blob([HX - 106, HY + 4], [HX - 84, HY - 66], [HX - 10, HY - 94], [HX + 66, HY - 72], [HX + 98, HY - 6], [HX + 82, HY + 62], [HX + 4, HY + 92], [HX - 82, HY + 66]), "pig", { depth: 12, on: cheeks }),
  shine(HX - 52, HY - 64, 20, 8, -32, 0.75));
// eyes: big, dark, with two lights
const eye = (x, y, a, b) => flat(ell(x, y, a, b), "#2A1240") + flat(ell(x, y + b * 0.42, a * 0.74, b * 0.48), fig.radial("iris", [[0, "#B566D8"], [1, "#B566D8", 0]])) + flat(ell(x - a * 0.3, y - b * 0.42, a * 0.42, b * 0.34), "#FFF") + flat(ell(x + a * 0.38, y + b * 0.34, a * 0.2, b * 0.16), "#FFF", 0.95);
// The right eye is narrower, 18 against 21, and sits further from the pivot of the head, which
// makes the head look slightly turned.
for (const [side, x, y, a, b] of [["left", -30, -16, 21, 27], ["right", 62, -16, 18, 26]]) {
  const o = { pivot: [HX + x, HY + y], ...head, slot: `eye-${side}` };
  fig.part(`eye-${side}`, o, eye(HX + x, HY + y, a, b));
  // A closed lid: the middle of the curve lies below its ends. In the full look it lies above
  // them, which reads as laughing.
  fig.part(`eye-${side}-blink`, { ...o, look: "blink" }, line(`M${HX + x - a} ${HY + y + 2}C${HX + x - a / 2} ${HY + y + 12} ${HX + x + a / 2} ${HY + y + 12} ${HX + x + a} ${HY + y + 2}`, "#2A1240", 6.5));
  fig.part(`eye-${side}-full`, { ...o, look: "full" }, line(`M${HX + x - a - 1} ${HY + y + 9}C${HX + x - a / 2} ${HY + y - 17} ${HX + x + a / 2} ${HY + y - 17} ${HX + x + a + 1} ${HY + y + 9}`, "#2A1240", 7.5));
  // The side decides which end is lower: the outer end sits 3 down and the inner end 3 up. Without
  // a slot, the brows stay for each look of the eyes.
  fig.part(`brow-${side}`, { pivot: [HX + x, HY + y - 37], ...head }, line(`M${HX + x - a * 0.7} ${HY + y - 37 + (side === "left" ? 3 : -3)}C${HX + x - 4} ${HY + y - 46} ${HX + x + 4} ${HY + y - 46} ${HX + x + a * 0.7} ${HY + y - 37 + (side === "left" ? -3 : 3)}`, "#C23E78", 6));
}
const m = { pivot: [HX + 20, HY + 54], ...head, slot: "mouth" };
fig.part("mouth", m, line(`M${HX - 14} ${HY + 48}C${HX - 4} ${HY + 66} ${HX + 40} ${HY + 68} ${HX + 52} ${HY + 48}`, "#8E2458", 6));
const grin = blob([HX - 18, HY + 46], [HX + 18, HY + 52], [HX + 56, HY + 46], [HX + 44, HY + 74], [HX + 18, HY + 82], [HX - 8, HY + 74]);
// The tongue reaches down to HY + 94 and the grin only to HY + 82, so it is clipped to the grin.
fig.part("mouth-full", { ...m, look: "full" }, flat(grin, "#7A1233") + fig.clip(grin, flat(ell(HX + 18, HY + 80, 24, 13), "#FF7FA8")));
// Follows both mouths, because its lower edge overlaps the upper edge of the grin.
fig.part("snout", { pivot: [HX + 19, HY + 22], ...head }, fig.solid(ell(HX + 19, HY + 24, 42, 30), "rosy", { depth: 6 }), [5, 34].map((x) => flat(ell(HX + x, HY + 24, 6.6, 10.5, 4), "#B8336E") + flat(ell(HX + x + 1, HY + 28, 4, 5), "#D9588F")).join(""), shine(HX + 4, HY + 4, 14, 4.5, -12, 0.85));

// ---------- bursting with gold ----------
const up = { parent: "body", look: "full" };
// Each entry holds the arguments of coin: x, y, scale and turn. The list begins with the coin
// nearest the slot; reversing it draws that one last, in front of the others.
fig.part("fountain", { pivot: [-46, -286], ...up }, [[-46, -318, 1.3, 8], [-92, -334, 1.05, -24], [-6, -344, 1.1, 22], [-52, -372, 1.15, -8], [-118, -384, 0.8, -34], [22, -392, 0.85, 30], [-74, -424, 0.75, -16], [-18, -432, 0.7, 14], [-150, -336, 0.7, -40], [56, -338, 0.72, 36]].reverse().map((c) => coin(...c)).join(""));
// The pile has no parent, unlike the fountain, so it stays on the ground when the body moves. As
// the last part it lies in front of the feet.
fig.part("heap", { pivot: [0, 0], look: "full" }, [[-196, -18, 1.1, -18], [-160, -10, 1.2, 12], [-84, -12, 1.15, 24], [-118, -2, 1.2, -8], [-30, -8, 1.1, -20], [0, 0, 1.2, 6], [96, -12, 1.15, 18], [140, -18, 1.05, -14], [122, 0, 1.2, 8], [166, -2, 1.1, 26], [-228, 0, 1, -30], [198, 4, 0.95, 20]].map((c) => coin(...c)).join(""));

export default figures([-250, -460, 490, 490], fig);
