// How to keep the game among the host's favourites, in three pictures.
import * as L from "./src/lib.mjs";
import { hand } from "./src/figures.mjs";
import { beams, star } from "./src/props.mjs";
import { box, figureIn, icon, solid, sparkle } from "./src/props-social.mjs";
import { behind } from "./src/room.mjs";
const { g, at, rect, circle, path, txt, lg, HUES, INK } = L;
L.begin();
/**
 * Three cards and two gaps fill the dialog: 3 × 290 + 2 × 25 = 920, and a margin of 40 on both
 * sides makes up PW = 1000. X centres it: (1334 - 1000) / 2 = 167.
 */
const W = 1334, H = 750, X = 167, Y = 116, PW = 1000, PH = 540, SW = 290;
let s = behind(W, H) + beams(667, 380, 820, 20, "#E8F8FF", 0.3) + L.dialog(X, Y, PW, PH, "收藏有礼", { id: "collection-gift", rw: 360 });

/**
 * Drawn round its own 0,0. The screen goes on last and nothing clips it, so what is passed in has
 * to keep within x -78 to 78 and y -118 to 124 by itself.
 */
const phone = (screen) => solid(box(-88, -128, 176, 262, 28), "night", { depth: 5 }) + rect(-78, -118, 156, 242, 20, lg("cg-sky", [[0, "#6CCBF4"], [0.6, "#CDEFFB"], [1, "#FFE9C2"]])) + screen;
/**
 * The offset doubles as the test: 0 is falsy, so the middle dot gets the larger radius.
 */
const dots = (x, y, c = INK) => [-9, 0, 9].map((d) => circle(x + d, y, d ? 3.2 : 4.6, c)).join("");
const capsule = rect(4, -108, 66, 30, 15, "#fff") + dots(23, -93) + path("M40 -102V-84", "none", 'stroke="#C9DDF2" stroke-width="2.500"') + circle(55, -93, 6.5, "none", `stroke="${INK}" stroke-width="3"`);
const steps = [
  ["点右上角的 ···", phone(figureIn("heads/octohead", "plain", 0, 20, 0.72) + capsule + rect(-1, -113, 42, 40, 18, "none", 'stroke="#FFC533" stroke-width="6"')) + hand(28, -72, 0.62, -28, "finger")],
  ["选“收藏”", phone(figureIn("heads/octohead", "plain", 0, -46, 0.5) + rect(-78, 14, 156, 110, 20, "#fff") + [-46, 0, 46].map((x, i) => rect(x - 19, 34, 38, 38, 12, i === 1 ? "#FFF0C0" : "#E6EFF7") + rect(x - 15, 82, 30, 8, 4, "#C9DDF2")).join("") + rect(-24, 29, 48, 48, 15, "none", 'stroke="#FFC533" stroke-width="6"') + star(0, 52, 13)) + hand(8, 66, 0.62, -28, "finger")],
  ["从收藏里打开，拿礼物", phone(rect(-66, -98, 132, 58, 16, "#fff") + icon("game_Icon", -38, -69, 46) + rect(-8, -82, 62, 10, 5, "#9CC0E2") + rect(-8, -64, 42, 8, 4, "#C9DDF2") + circle(0, 46, 74, L.rg("cg-glow", [[0, "#FFFBE0", 1], [0.5, "#FFF0A8", 0.8], [1, "#FFF0A8", 0]], [0.5, 0.5, 0.5]))) + icon("collectGift", 0, 44, 138, 0, "gift") + sparkle(-62, -8, 13) + sparkle(66, 12, 10)],
];
// The arrows are added after the cards because at size 62 they are wider than the gap of 25 and
// overlap both neighbours. The 13 is about half that gap: the first arrow lies at 167 + 40 + 290 +
// 13 = 510, between card edges at 497 and 522.
s += steps.map(([label, pic], i) => g(`step-${i + 1}`, rect(0, 0, SW, 414, 30, lg("cg-card", [[0, "#D6ECFB"], [1, "#EFF7FE"]])) + g("", pic, at(SW / 2, 188, 1.1)) + circle(40, 42, 25, HUES.yellow[3]) + circle(40, 40, 25, lg("cg-n", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#FFAE1C"]])) + txt(40, 41, i + 1, 32, { stroke: HUES.yellow[4], sw: 5 }) + txt(SW / 2, 368, label, 26, { fill: INK, id: "desc" }), at(X + 40 + i * (SW + 25), Y + 72))).join("") +
  [0, 1].map((i) => g("arrow", L.glyph("next", X + 40 + SW + 13 + i * (SW + 25), Y + 250, 62, HUES.yellow[4], "#FFC533"))).join("");
export default { "collection-gift": L.doc(W, H, s) };
