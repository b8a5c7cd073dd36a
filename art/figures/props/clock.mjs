// The alarm clock that counts the time played: 0,0 lies between its feet.
import { Figure, figures, at, blob, ell, flat, line, shine } from "../heads/src/lib.mjs";
/**
 * CY is the middle of the dial and R the measure for its circles: the case has radius 114, so it
 * spans y from -248 to -20, and the face has radius 88.
 */
const fig = new Figure("clock", "Alarm clock"), CY = -134, R = 100;
const body = { parent: "body" };
fig.part("waves", { pivot: [0, -250], look: "ring" }, [-1, 1].map((s) => [0, 1].map((i) => line(`M${s * (118 + i * 22)} ${-262 - i * 8}C${s * (134 + i * 24)} -246 ${s * (140 + i * 24)} -226 ${s * (138 + i * 23)} ${-204 + i * 6}`, "#FFE27A", 9 - i * 2, 0.95 - i * 0.3)).join("")).join(""));
for (const [side, s] of [["left", -1], ["right", 1]]) {
  fig.part(`foot-${side}`, { pivot: [s * 52, -36], ...body }, fig.solid(blob([s * 36, -52], [s * 66, -46], [s * 84, -12], [s * 72, 0], [s * 48, -4], [s * 34, -28]), "gold", { depth: 4 }));
  // The bell is drawn upright around its own 0,0 and then tilted outwards by s * 34. Its shine is
  // not mirrored, so the light stays on the left half of both bells.
  fig.part(`bell-${side}`, { pivot: [s * 58, -222], ...body }, line(`M${s * 46} -214L${s * 62} -240`, "#B85E00", 13), at(s * 66, -244, fig.solid(blob([-46, 16], [-40, -16], [0, -36], [40, -16], [46, 16], [0, 22]), "gold", { depth: 6 }) + fig.solid(ell(0, -37, 8), "red", { depth: 2 }) + shine(-17, -12, 11, 5, -32, 0.9), s * 34));
}
fig.part("hammer", { pivot: [0, -232], ...body }, line("M0 -226L0 -262", "#56649A", 8), fig.solid(ell(0, -270, 13), "steel", { depth: 3 }));
// The dots go clockwise from the top, because x takes the sine and y the negative cosine: i = 3
// gives x 73 at the height of CY. Each third dot is bigger but sits at 73 instead of 76, so the
// outer edges of all twelve nearly line up.
fig.part("body", { pivot: [0, 0] }, fig.solid(ell(0, CY, R + 14), "coral", { depth: 10 }), shine(-70, CY - 76, 20, 8, -42, 0.8), flat(ell(0, CY + 2, R - 8), "#97262C", 0.5), flat(ell(0, CY, R - 12), fig.radial("face", [[0, "#FFFFFF"], [0.75, "#FFF8EA"], [1, "#F0D4B8"]], 0.42, 0.36, 0.68)),
  Array.from({ length: 12 }, (_, i) => { const a = (i * Math.PI) / 6, r = i % 3 ? 76 : 73; return flat(ell(r * Math.sin(a), CY - r * Math.cos(a), i % 3 ? 3.4 : 6), i % 3 ? "#E9B48C" : "#F0743C"); }).join(""));
for (const [side, s] of [["left", -1], ["right", 1]]) {
  // The three drawings of an eye spread this same object, so they share pivot, parent and slot and
  // differ only in look. In ring the line arches upwards, in blink it sags.
  const o = { pivot: [s * 30, CY + 6], ...body, slot: `eye-${side}` }, x = s * 31, y = CY + 4;
  fig.part(`eye-${side}`, o, flat(ell(x, y, 12, 16), "#1E2350"), shine(x - 4, y - 6, 4.8, 5.6, 0, 1), shine(x + 4, y + 7, 2.6, 2.8, 0, 0.85));
  fig.part(`eye-${side}-ring`, { ...o, look: "ring" }, line(`M${x - 12} ${y + 6}C${x - 7} ${y - 11} ${x + 7} ${y - 11} ${x + 12} ${y + 6}`, "#1E2350", 6));
  fig.part(`eye-${side}-blink`, { ...o, look: "blink" }, line(`M${x - 12} ${y}C${x - 7} ${y + 8} ${x + 7} ${y + 8} ${x + 12} ${y}`, "#1E2350", 5.5));
}
fig.part("cheeks", { pivot: [0, CY + 28], ...body }, [-52, 52].map((x) => flat(ell(x, CY + 28, 14, 10), fig.radial("blush", [[0, "#FF4F7E", 0.7], [0.5, "#FF5C86", 0.4], [1, "#FF5C86", 0]]))).join(""));
/**
 * The outline serves as both fill and clip: the tongue reaches down to CY + 62, the mouth only to
 * CY + 53.
 */
const m = blob([-20, CY + 30], [0, CY + 34], [20, CY + 30], [14, CY + 48], [0, CY + 53], [-14, CY + 48]);
fig.part("mouth", { pivot: [0, CY + 40], ...body }, flat(m, "#7A1233"), fig.clip(m, flat(ell(0, CY + 54, 12, 8), "#FF7FA8")));
// hands: both point up
fig.part("hand-hour", { pivot: [0, CY - 24], ...body }, at(0, CY - 24, line("M0 0L0 -24", "#20578E", 9), 52));
// The hand is drawn upwards from its own 0,0, then set on the pivot and tilted by -28, the hour
// hand by 52. A turn of the part adds to that tilt. The pivot lies 24 above the middle of the
// dial.
fig.part("hand-minute", { pivot: [0, CY - 24], ...body }, at(0, CY - 24, line("M0 0L0 -40", "#2F8FD6", 7.5), -28));
// Added after the hands so that it covers the ends where they meet; it must keep their pivot.
fig.part("hub", { pivot: [0, CY - 24], ...body }, fig.solid(ell(0, CY - 24, 9), "red", { depth: 2 }));
export default figures([-190, -300, 380, 310], fig);
