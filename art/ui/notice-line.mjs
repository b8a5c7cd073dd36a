// The running announcement: a toy plane tows a banner over the home screen, the text runs along the cloth.
import * as L from "./src/lib.mjs";
import { backdrop, plane } from "./src/props.mjs";
import { line, shine } from "./src/props-social.mjs";
const { g, at, rect, path, lg, INK } = L;
L.begin();
/**
 * HALF is half the width of the text window, and cloth, ropes and plane are placed from it: 2 *
 * 200 + 72 makes the cloth 472 wide.
 */
const W = 1334, H = 750, CX = 700, CY = 122, HALF = 200;
let s = backdrop("ui/home", "h");
const tail = `M0 -31H64L40 0L64 31H0Z`, soft = 'stroke-width="6" stroke-linejoin="round"';
/**
 * The box starts at -238 and is 524 wide, so it ends at 286, just past the tail, whose tip lies at
 * 218 + 64 = 282 plus half of its 6 wide stroke. It has to grow when the tail does.
 */
const cloth = g("banner", rect(-HALF - 34, -25, 2 * HALF + 70, 60, 13, "#0B2A4A", 'opacity=".2"') + path(tail, "#B5262F", `transform="${at(HALF + 18, 5)}" stroke="#B5262F" ${soft}`) + path("M0 0L22 10V-22Z", "#7E1526", `transform="${at(HALF + 16, 30)}"`) +
  rect(-HALF - 36, -30, 2 * HALF + 72, 60, 13, "#C93A40") + rect(-HALF - 36, -31, 2 * HALF + 72, 57, 13, lg("bn", [[0, "#FFA58A"], [0.5, "#F8694F"], [1, "#E04A45"]])) + rect(-HALF - 26, -23, 2 * HALF + 52, 41, 9, "#B5363A") + rect(-HALF - 26, -21, 2 * HALF + 52, 39, 9, lg("bn2", [[0, "#FFFDF4"], [1, "#FFEFD0"]])) + shine(-HALF - 14, -27, 9, 2.2, 0, 0.8), "", `data-box="${-HALF - 38} -32 ${2 * HALF + 124} 72" data-slice="0 92 0 20"`);
/**
 * The clip is set on the group around the text, so moving the text itself leaves the window from
 * -200 to 200 where it is.
 */
const clip = L.def("run", `<clipPath id="run"><rect x="${-HALF}" y="-24" width="${2 * HALF}" height="46"/></clipPath>`);
s += g("notice-tips", line(`M${-HALF - 92} 0L${-HALF - 34} -20M${-HALF - 92} 0L${-HALF - 34} 18`, "#FFFFFF", 4) + line(`M${-HALF - 92} 0L${-HALF - 34} -20M${-HALF - 92} 0L${-HALF - 34} 18`, "#A9764A", 2) + cloth +
  `<g clip-path="${clip}"><text id="content" x="-146" y="8" font-family="ZCOOL KuaiLe" font-size="26"><tspan fill="${INK}">欢迎来到大海！</tspan><tspan fill="#E0453F">机甲触手</tspan><tspan fill="${INK}">今天上线，快去看看</tspan></text></g>` +
  g("tow-plane", `<g transform="scale(-1 1)">${plane(0, 0, 1.06, "", 0)}</g>`, at(-HALF - 150, 2, 1, 0)), at(CX + 40, CY));
export default { "notice-line": L.doc(W, H, s) };
