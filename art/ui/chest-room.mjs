/*
 * Draws the treasure room where the player opens chests, as one SVG that is built while the module
 * loads. The parts are appended to a single string, and later parts cover earlier ones, so the
 * hall comes first, then the round stage, its lamps, the chests and finally the title, loot,
 * counter and buttons. Stage, lamps and chests are all placed from the same centre, CX and CY, and
 * move together. The table in art/screens.mjs cuts pieces out by the group names "stage" and
 * "lamp-ring", so these names must stay.
 */
import * as L from "./src/lib.mjs";
import { beams, chest } from "./src/props.mjs";
const { g, at, rect, circle, ell, path, txt, emoji, lg, rg, button, roundBtn, HUES } = L;
// Has to run before the first shape is made, and L.doc after the last one.
L.begin();
const W = 1334, H = 750, CX = 667, CY = 396;
// ---- the hall: a round treasure room under the sea, lit by a ring of lamps
let s = g("hall", rect(0, 0, W, H, 0, lg("h-wall", [[0, "#1C3F86"], [0.5, "#2E6FB8"], [0.72, "#3E93CC"]])) + beams(CX, 330, 900, 18, "#BFEFFF", 0.3) +
  // windows to the deep
  [118, 1216].map((x) => g("", circle(0, 4, 92, "#0C2747", 'opacity=".4"') + circle(0, 0, 90, lg("w-rim", [[0, "#FFE9A8"], [0.5, "#F0B03C"], [1, "#B86A10"]])) + circle(0, 0, 76, "#9C5A10") + circle(0, 2, 74, lg("w-sea", [[0, "#7FE0F4"], [1, "#1B75B8"]])) + emoji(x < 500 ? "tropical-fish" : "blowfish", x < 500 ? -6 : 6, 8, 74) + path("M-58 -22A60 60 0 0 1 -20 -56", "none", 'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".7"') + [[30, 40, 7], [42, 18, 4.5], [28, -4, 5.5]].map(([a, b, r]) => circle(a, b, r, "#fff", 'opacity=".45"')).join(""), at(x, 210))).join("") +
  rect(0, 520, W, 230, 0, lg("h-floor", [[0, "#17477E"], [1, "#0D2A55"]])) + rect(0, 516, W, 8, 0, "#6FC4EE", 'opacity=".6"'));
/**
 * Half width and half height of the stage. The flat shape, about 3 to 1, makes a round table look
 * seen from low down, and the rim, plate and lamps are offsets from these two.
 */
const RX = 566, RY = 188;
// Thickness comes from stacking: shadow, side and lower rim lie 44, 34 and 18 below the centre,
// and each next ellipse covers all but the lower edge of the one before. The gold rim reaches from
// 544 to 584 across, which leaves the band on which the lamps sit.
s += g("stage", ell(CX, CY + 44, RX + 26, RY + 10, "#081C3E", 'opacity=".55"') + ell(CX, CY + 34, RX + 18, RY, "#8A4A08") + ell(CX, CY + 18, RX + 18, RY, lg("rim-low", [[0, "#C9780C"], [1, "#A85F06"]])) + ell(CX, CY, RX + 18, RY, lg("rim-top", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E8920E"]])) +
  ell(CX, CY + 2, RX - 22, RY - 24, "#0F3A70") + ell(CX, CY + 8, RX - 24, RY - 28, rg("plate", [[0, "#7FD8FF"], [0.5, "#3A97DA"], [1, "#1B5FA6"]], [0.5, 0.45, 0.6])) + ell(CX, CY + 8, RX - 130, RY - 66, "none", 'stroke="#BFEFFF" stroke-width="4" opacity=".35"'));
/**
 * The number must stay even, or two lit lamps would meet where the ring closes.
 */
let lamps = ""; const count = 40;
// Lamps start at the right and go clockwise. The factor k makes near ones larger: lamp 10, at the
// front, has y 573 and k 1.05, while lamp 30, at the back, has y 221 and k 0.45. Even numbers are
// lit.
for (let i = 0; i < count; i++) { const a = (i / count) * 2 * Math.PI, x = CX + (RX - 2) * Math.cos(a), y = CY + 1 + (RY - 12) * Math.sin(a), k = 0.75 + 0.3 * Math.sin(a), on = i % 2 === 0;
  // The halo goes under the lamp and only lit lamps get one; all sizes are multiplied by k so that
  // they shrink together.
  lamps += (on ? circle(x, y, 31 * k, rg("halo", [[0, "#FFF8D0", 0.95], [0.4, "#FFE27A", 0.5], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) : "") + circle(x, y + 2, 11.4 * k, "#9C5A10") + circle(x, y, 11 * k, on ? rg("lamp-on", [[0, "#FFFFFF"], [0.6, "#FFF3A8"], [1, "#FFD14A"]]) : rg("lamp-off", [[0, "#FFD9A0"], [0.6, "#F08A4A"], [1, "#C9542E"]])); }
s += g("lamp-ring", lamps, "", `data-pivot="${CX} ${CY}"`);

// ---- nine chests: five behind, four before
const spots = [[0, -66], [1, -84], [2, -92], [3, -84], [4, -66]].map(([i, y]) => [CX + (i - 2) * 186, CY + y + 52, 0.92]).concat([0, 1, 2, 3].map((i) => [CX + (i - 1.5) * 204, CY + 124, 1.06]));
/**
 * Keys are places in `spots`, counted from 0 with the back row first: 1 is the second chest
 * behind, and 6 is the second of the four in front.
 */
const prize = { 1: ["shells", "3"], 6: ["gold", "86"] };
// A chest with an entry in `prize` is open and shows its prize; the others stay closed and get the
// light. The group names count from 1, so entry 6 belongs to box-item-7 and prize-7.
s += g("item-layout", spots.map(([x, y, k], i) => { const p = prize[i];
  // The prize hangs above its chest at a height scaled with it: for entry 1, y is 364 - 116 ×
  // 0.92, about 257. The first item of the entry must be a key of L.ICON, or the call fails.
  return chest(x, y, k, { id: `box-item-${i + 1}`, open: !!p, light: !p }) + (p ? g(`prize-${i + 1}`, circle(0, 0, 50, rg("pz", [[0, "#FFFBE0", 0.95], [0.6, "#FFE27A", 0.4], [1, "#FFC533", 0]], [0.5, 0.5, 0.5])) + L.ICON[p[0]](0, -4, 66) + txt(0, 36, `×${p[1]}`, 30, { stroke: "#7A3E12", sw: 6, drop: true }), at(x, y - 116 * k)) : ""); }).join(""));

// ---- title, close, openings left
s += L.ribbon(CX, 26, 360, "首领宝箱", { id: "title", h: 78, size: 50, name: "coral", tail: 48 });
s += roundBtn(1282, 50, 32, "red", { id: "btn-close", icon: "close" });
// ---- what may be inside
const loot = [["epic", () => L.shard(36, 35, 50), "碎片"], ["legend", () => L.coin(36, 35, 50), "金币"], ["rare", () => L.shell(36, 35, 50), "贝壳"], ["epic", () => emoji("lobster", 36, 34, 52), "试用"], ["common", () => emoji("frog", 36, 34, 50), "碎片"]];
// Five cells of 74 at steps of 92 fill the panel: the last starts at 394 and ends at 468 of 500. A
// sixth would need a wider panel or smaller steps.
s += g("reward-icons", L.panelNavy(0, 0, 500, 118, { r: 28 }) + L.ribbon(116, -20, 164, "可能获得", { h: 40, size: 25, name: "yellow", tail: 14 }) + loot.map(([r, f], i) => L.cell(26 + i * 92, 30, 74, r, { inner: f() })).join(""), at(28, 618));
s += g("openings", g("openings-bg", circle(0, 4, 62, "#0C2747", 'opacity=".4"') + circle(0, 0, 60, lg("op", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(0, 0, 49, lg("op2", [[0, "#23568C"], [1, "#123558"]]))) + txt(0, -10, "1", 58, { stroke: "#9C5200", sw: 9, drop: true, fill: "#FFF3B8" }) + L.ribbon(0, 34, 118, "剩余次数", { h: 34, size: 21, name: "blue", tail: 10 }), at(CX, 664));
s += button(860, 620, 380, 108, "purple", { id: "btn-video", r: 40, extra: L.videoBadge(64, 48, 74) + txt(216, 38, "再开 ×3", 44, { stroke: HUES.purple[4], sw: 8, drop: true }) + txt(216, 78, "看视频，多开三个", 20, { body: 1, fill: "#F3E4FF" }) });
// Comes after the video button because it overlaps that button's upper right corner, near 1240,
// 620. If the button moves, this has to move with it.
s += g("gold-badge", rect(-62, -20, 124, 42, 21, "#9C5200") + rect(-62, -22, 124, 41, 20.5, lg("btn-yellow-normal", [[0, HUES.yellow[0]], [0.42, HUES.yellow[1]], [1, HUES.yellow[2]]])) + L.coin(-38, -2, 40) + txt(16, -1, "+80", 27, { stroke: "#9C5200", sw: 5 }), at(1206, 620, 1, 4));
export default { "chest-room": L.doc(W, H, s) };
