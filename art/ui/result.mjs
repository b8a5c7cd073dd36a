/*
 * Builds the victory screen as a single string of SVG markup and exports it under the key result.
 * Everything is appended to s, and since SVG paints later elements over earlier ones, the order of
 * the appends is the stacking order. The panel's contents are gathered first in body, in
 * coordinates that start at the panel's corner, and then handed to L.dialog. L.begin() runs before
 * the first drawing call and L.doc() after the last.
 */
import * as L from "./src/lib.mjs";
import { hero } from "./src/hero.mjs";
import { skyline } from "./src/world.mjs";
const { g, at, rect, circle, ell, path, txt, emoji, lg, rg, button, INK, R: n } = L;
L.begin();
const W = 1334, H = 750, SX = 300, SY = 400;
let rays = "";
// Sixteen wedges start 22.5 degrees apart and are each 0.19 radians wide, a little under half of
// that step. The radius of 1200 exceeds the 1109 or so from the centre to the farthest corner, so
// no wedge ends inside the picture.
for (let i = 0; i < 16; i++) { const a = i * Math.PI / 8 + 0.1, b = a + 0.19, r = 1200; rays += `M${SX} ${SY}L${n(SX + r * Math.cos(a))} ${n(SY + r * Math.sin(a))}L${n(SX + r * Math.cos(b))} ${n(SY + r * Math.sin(b))}Z`; }
/**
 * The replace changes the first exact match only. If skyline ever writes that opacity differently,
 * the ruins silently keep their stronger tint.
 */
let s = g("backdrop", rect(0, 0, W, H, 0, lg("rs", [[0, "#0B3C6F"], [0.6, "#1C7FB8"], [1, "#2FA0D4"]])) + path(rays, rg("rr", [[0, "#FFE9A8", 0.55], [0.5, "#8CE0FF", 0.22], [1, "#8CE0FF", 0]], [0.5, 0.5, 0.5])) +
  circle(SX, SY, 330, rg("rg", [[0, "#FFF3C4", 0.95], [0.5, "#FFD36B", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) + skyline(W, 750, 23, "#0E4A7F", "ruins", 110, "#1667A3").replace('opacity=".55"', 'opacity=".22"'));
/**
 * A seeded multiplicative generator stands in for Math.random, so every build yields the same
 * confetti. The products stay below 2^53 and are therefore exact, and k never reaches zero because
 * the modulus is prime.
 */
const cols = ["#FF7A59", "#FFC533", "#4CC35B", "#FF8FB8", "#8CE0FF", "#B57BF2"]; let k = 9; const r = () => (k = (k * 16807) % 2147483647) / 2147483647;
// Each piece takes five numbers in a fixed order: width, height, x, y, angle. One more call to r()
// would move every piece after it.
s += g("confetti", Array.from({ length: 46 }, (_, i) => `<rect x="-6" y="-4" width="${n(8 + r() * 8)}" height="${n(6 + r() * 5)}" rx="2" fill="${cols[i % 6]}" transform="translate(${n(r() * W)} ${n(r() * 700)}) rotate(${n(r() * 180)})"/>`).join(""));
// ---- the hero on the rubble
s += g("podium", ell(SX, 652, 210, 30, "#0B2A4A", 'opacity=".3"') + ell(SX, 640, 200, 34, "#B96A00") + ell(SX, 630, 200, 34, lg("pod", [[0, "#FFF0A0"], [1, "#F0A01C"]])) + ell(SX, 627, 176, 27, lg("pod2", [[0, "#FFC533"], [1, "#FFE28A"]])));
s += hero(SX, SY + 24, 226, { off: 2 });
s += g("crown", emoji("crown", 0, 0, 96), at(SX + 6, SY - 76, 1, 6));

// ---- panel
const X = 560, Y = 106, PW = 720;
/**
 * Ten points, 36 degrees apart and starting straight up, alternate between radius 30 and 15: the
 * first is (0, -30), the second about (8.8, -12.1).
 */
const star = (x, y, sz, on) => { const p = Array.from({ length: 10 }, (_, i) => { const a = (i * 36 - 90) * Math.PI / 180, q = i % 2 ? 0.5 : 1; return `${i ? "L" : "M"}${n(Math.cos(a) * q * 30)} ${n(Math.sin(a) * q * 30)}`; }).join("") + "Z";
  return g("", path(p, on ? "#B96A00" : "#0C2747", `transform="translate(0 5)" stroke="${on ? "#B96A00" : "#0C2747"}" stroke-width="15" stroke-linejoin="round"`) + path(p, on ? lg("star", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FF9F1C"]]) : "#5B83AC", `stroke="${on ? "#FFCB45" : "#5B83AC"}" stroke-width="11" stroke-linejoin="round"`) + (on ? ell(-9, -12, 8, 5, "#fff", 'opacity=".85" transform="rotate(-35 -9 -12)"') : ""), at(x, y, sz)); };
const reward = (x, kind, v, label) => g(`reward-${kind}`, rect(0, 0, 318, 96, 24, "#BFD6EA") + rect(0, 3, 318, 93, 23, lg(`rw-${kind}`, kind === "gold" ? [[0, "#FFF6D6"], [1, "#FFE39A"]] : [[0, "#FFEAF2"], [1, "#FFC3D8"]])) + L.ICON[kind](56, 48, 84) + txt(116, 30, label, 22, { anchor: "start", fill: kind === "gold" ? "#A86A10" : "#B5487A" }) + txt(116, 62, v, 44, { anchor: "start", stroke: kind === "gold" ? "#9C5200" : "#9A2F61", sw: 6, drop: true }), at(x, 72));
/**
 * The fifth entry is drawn as the boss by its position, so its count is not printed.
 */
const kills = [["police-car", 14], ["helicopter", 6], ["sailboat", 9], ["department-store", 21], ["shark", 1]];
let body = reward(34, "gold", "+680", "金币") + reward(368, "shells", "+24", "贝壳");
body += g("kill-list", txt(38, 196, "战果", 25, { fill: INK, anchor: "start" }) + txt(682, 196, "摧毁 86%", 20, { fill: "#5B7FA3", anchor: "end", body: 1 }) + L.well(34, 216, 652, 122, 22) +
  kills.map(([e, c], i) => g(`kill-${i}`, (i === 4 ? rect(0, 0, 116, 104, 18, lg("bossc", [[0, "#FFB0A0"], [1, "#F26458"]])) : rect(0, 0, 116, 104, 18, "#fff")) + emoji(e, 58, 42, 70) + txt(58, 86, i === 4 ? "首领" : `×${c}`, 25, i === 4 ? { stroke: "#861620", sw: 4 } : { fill: INK }), at(47 + i * 127, 225))).join(""));
body += g("lives-row", txt(38, 376, "剩余生命", 25, { fill: INK, anchor: "start" }) + [0, 1, 2, 3, 4].map((i) => L.heart(186 + i * 50, 376, 46, i < 3 ? "full" : "empty")).join("") + rect(470, 356, 216, 40, 20, "#DDF3D6") + txt(578, 376, "生命奖励 +60%", 20, { fill: "#2B7E3C", body: 1 }));
s += L.dialog(X, Y, PW, 436, undefined, { id: "result-panel", close: false, body });
s += L.ribbon(X + PW / 2, Y - 46, 400, "关卡胜利", { id: "result-title", h: 88, size: 56, name: "coral", tail: 54 });
s += g("stars", star(-112, 14, 1.1, true) + star(0, -8, 1.45, true) + star(112, 14, 1.1, false), at(SX, 112));
s += button(X + 40, 592, 270, 104, "blue", { id: "btn-claim", label: "领取", size: 46, r: 38 });
// Eight higher and twelve taller than its neighbour, which gives the doubled claim more weight.
// The badge follows as a separate append so that it lies over this button's upper right corner.
s += button(X + 336, 584, 344, 116, "yellow", { id: "btn-claim-double", label: "双倍领取", size: 50, r: 42, extra: "" }) ;
s += L.videoBadge(X + 336 + 326, 594, 62, "double-video");
export default { result: L.doc(W, H, s) };
