// The three pictures of the loading screen, 420 x 320: each shows what its line of advice says.
import { hero } from "./src/hero.mjs";
import * as L from "./src/lib.mjs";
import { beams, chest, figure, star } from "./src/props.mjs";
import { cloud, foam, skyline } from "./src/world.mjs";
const { g, at, rect, circle, ell, path, lg, rg } = L;

const W = 420, H = 320;
/**
 * Eighteen points 20 degrees apart alternate between r and 0.62 r, which makes nine spikes; for r
 * = 66 the notches lie at about 41.
 */
const burst = (x, y, r) => path(Array.from({ length: 18 }, (_, i) => { const a = (i * Math.PI) / 9, q = i % 2 ? r * 0.62 : r; return `${i ? "L" : "M"}${L.R(x + Math.cos(a) * q)} ${L.R(y + Math.sin(a) * q)}`; }).join("") + "Z", rg("burst", [[0, "#FFFBE0"], [0.5, "#FFD14A"], [1, "#FF8A3C"]], [0.5, 0.5, 0.5]), 'stroke="#FFB22E" stroke-width="6" stroke-linejoin="round"');
const day = () => rect(0, 0, W, H, 0, lg("tip-sky", [[0, "#5CC6F5"], [0.6, "#E3F1EE"], [1, "#FFE0AE"]])) + cloud(90, 84, 0.6, 0.9) + cloud(330, 66, 0.5, 0.9);
/**
 * The road starts 4 above the skyline's 262 and runs to 328, past the lower edge at 320, so no gap
 * shows.
 */
const street = () => skyline(W, 262, 11, "#D9A9B8", "skyline", 120) + rect(0, 258, W, 70, 0, lg("tip-road", [[0, "#F4E4D0"], [0.12, "#9FA8C9"], [1, "#7D86B0"]]));

/**
 * The scenes are functions because their helpers must run after tip() has called L.begin(). In the
 * second, the mirroring is written after the placement, so the plane flips about its own origin
 * and stays at 284, 108.
 */
const TIPS = [
  () => day() + street() + burst(292, 206, 66) + figure("street/car1", 312, 262, 0.95, 14) + hero(166, 172, 132, { count: 12 }) + star(352, 118, 12) + star(258, 128, 9),
  () => day() + foam(W, H, 244, "sea", 7, 120, 30) + g("", figure("monsters/heavyplane", 0, 0, 1.15), `${at(284, 108)} scale(-1 1)`) + circle(203, 118, 46, "none", 'stroke="#F04B4B" stroke-width="9" stroke-dasharray="22 12" stroke-linecap="round"') + hero(110, 236, 94),
  () => rect(0, 0, W, H, 0, lg("tip-night", [[0, "#123F82"], [1, "#3E93CC"]])) + beams(210, 190, 330, 16, "#FFE9A8", 0.5) + ell(210, 278, 170, 24, "#0B2350", 'opacity=".5"') + figure("bosses/tankboss", 98, 222, 0.36) + chest(262, 268, 1.25, { open: true }) + star(140, 50, 16) + star(210, 34, 22) + star(280, 50, 16),
];

/**
 * L.begin(), draw() and L.doc() must keep this order for each picture. The clip is inset by 6,
 * which leaves the white card visible as a border.
 */
function tip(draw) {
  L.begin();
  const body = draw();
  const frame = `<clipPath id="frame"><rect x="6" y="6" width="${W - 12}" height="${H - 12}" rx="34"/></clipPath>`;
  return L.doc(W, H, rect(0, 0, W, H, 40, "#fff") + frame + `<g clip-path="url(#frame)">${body}</g>`);
}

/**
 * The position in TIPS becomes the file key, from tips/img0 to tips/img2, so reordering the scenes
 * also swaps their names.
 */
export default Object.fromEntries(TIPS.map((draw, i) => [`tips/img${i}`, tip(draw)]));
