// Small signs of the interface, rewards of the sign-in and parts of the prize wheel.
import { HUES, at, bolt, coin, coinLean, coinLean2, down, ell, figurePicture, flat, glow, hero, line, poly, rays, rect, row, shell, shellLeft, shellRight, shine, solid, spark, star, turn } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";
import { universal } from "./src/tokens.mjs";

/**
 * The same triangle is drawn twice, first a dark one 2.5 lower and half transparent, then the
 * white one over it, which makes the sign look raised. Change the points in both, or the shadow no
 * longer fits.
 */
const video = () => solid(rect(-46, -34, 92, 68, 19), "violet", 5) + at(0, 2.5, 1, 0, () => flat(poly([[-14, -21], [22, 0], [-14, 21]], 6), "#2C1A7A", 0.55)) + solid(poly([[-14, -21], [22, 0], [-14, 21]], 6), "white", 2.6) + shine(-32, -26, 8, 3, -16, 0.9);
const share = () => solid("M4 -38C4 -44 9 -45 13 -42L46 -13C50 -9 50 -5 46 -1L13 28C9 31 4 30 4 24L4 12C-16 11 -30 18 -41 33C-44 37 -49 36 -48 30C-45 0 -26 -22 4 -25Z", "green", 5) + shine(13, -27, 3.4, 7, -46, 0.85);
/**
 * The outline mirrors itself across y 0, with the shaft at 17 and the head at 40 to both sides, so
 * a point moved above needs its twin moved below.
 */
const arrow = (hue) => solid(poly([[-46, -17], [4, -17, 4], [4, -40], [48, 0], [4, 40], [4, 17, 4], [-46, 17]], 9), hue, 5.4) + shine(-35, -9, 7, 2.8, 0, 0.9) + shine(14, -22, 3, 6, -48, 0.8);
/**
 * The inner star keeps the ratio 0.66 and the 11 points of the outer one and only shrinks from 50
 * to 37, so the orange stays visible as a border of the same shape.
 */
const strike = () => solid(star(50, 0.66, 11, 3), "orange", 4) + flat(star(37, 0.66, 11, 2), "#FFE14A") + figurePicture("tentacles/lobster", -22, 56, 0.62, 18);
/**
 * The wedge is drawn before the body, which covers its left end: the body reaches x 19, the wedge
 * starts at 14. The dot sits in the middle of the body at -14, 1, and sign is finished SVG text
 * laid on top, so it has to be drawn around that same point.
 */
const camera = (dot, sign = "", hue = "blue") => solid(poly([[14, -5], [46, -24], [46, 26], [14, 7]], 7), hue, 4) + solid(rect(-47, -27, 66, 56, 14), hue, 5) + solid(ell(-14, 1, 18), dot, 3.4) + shine(-20, -6, 5, 3, -34, 0.9) + sign;
/**
 * The shoulders reach down to y 67, far below the disc, so they are cut by a circle of radius 44,
 * which leaves the edge of the disc free. The head ends well inside and needs no clip.
 */
const person = () => solid(ell(0, 0, 48), "sky", 5) + `<clipPath id="round"><path d="${ell(0, 0, 44)}"/></clipPath><g clip-path="url(#round)">${solid(ell(0, 42, 32, 25), "paper", 4)}</g>` + solid(ell(0, -8, 19), "paper", 4);
/**
 * The two discs leave a golden ring 9 wide, from 41 to 50. The hero comes last and is not clipped,
 * so its scale decides whether it covers the ring.
 */
const portrait = () => solid(ell(0, 0, 50), "gold", 5) + solid(ell(0, 0, 41), "sky", 4) + hero(0, 1, 1.12);
/**
 * Three strokes of one tick, widest first. The dark one starts 1 lower and is pushed down another
 * 2.5, so it shows as a shadow 3.5 below the green; the thin pale one is shifted up and left as a
 * highlight.
 */
const check = () => at(0, 2.5, 1, 0, () => line("M-30 3L-9 23L32 -20", "#12703A", 21)) + line("M-30 2L-9 22L32 -21", "#3FB654", 20) + line("M-31 -1L-9.500 19.500L30 -23", "#A6F08A", 6);

// The wheel at its full size; sector 1 is at the top and the others follow clockwise.
const SECTORS = ["coral", "gold", "sky", "pink", "violet", "green", "orange", "blue"];
/**
 * The sectors end at 203 and the gold rim at 230, so the 24 bulbs at 217 run along the middle of
 * the rim. They stand 15 degrees apart from 7.5 on, which puts every third one, at 22.5, 67.5 and
 * so on, at the end of a dividing line.
 */
const disc = () => solid(ell(0, 0, 230), "gold", 13) + flat(ell(0, 0, 206), "#B85E00", 0.6) + SECTORS.map((hue, i) => {
  // Angle 0 points up, and half a sector is taken off to centre the first one there: i 0 covers
  // -22.5 to 22.5, i 1 covers 22.5 to 67.5. Each name in SECTORS must be a key of HUES, or taking
  // its two colours apart throws.
  const a = i * 45 - 22.5, [x, y] = turn(203, a), [u, v] = turn(203, a + 45), [l, face] = HUES[hue];
  // A wedge from the middle to the first corner, along the arc and back. The arc flags 0 1 mean
  // the short way, clockwise, which holds as long as a sector is under 180 degrees.
  return `<path d="M0 0L${x.toFixed(1)} ${y.toFixed(1)}A203 203 0 0 1 ${u.toFixed(1)} ${v.toFixed(1)}Z" fill="${down(`x${hue}`, [[0, l], [1, face]])}"/>`;
}).join("") + line(row(8, (i) => { const [x, y] = turn(203, i * 45 + 22.5); return `M0 0L${x} ${y}`; }), "#FFF8DC", 6) + `<circle r="203" fill="${glow("bowl", [[0, "#FFF", 0.35], [0.7, "#FFF", 0], [0.93, "#7A3A00", 0], [1, "#7A3A00", 0.35]])}"/>` +
  row(24, (i) => { const [x, y] = turn(217, i * 15 + 7.5); return flat(ell(x, y + 1.4, 7), "#B85E00", 0.7) + flat(ell(x, y, 6.4), i % 2 ? "#FFFFFF" : "#FF8F7A"); }) + at(0, 0, 1, 0, () => line("M-196 -108C-170 -156 -128 -192 -78 -210", "#FFF", 7, 0.85));
/**
 * The star is drawn around 0,0 and has to move up to the gold disc at 0,-12. The replace does this
 * by adding a transform to the first group tag of the star's own text, so it depends on solid
 * returning a group with attributes.
 */
const pointer = () => at(0, 0, 1, 0, () => solid("M-4 47C-12 30 -35 17 -35 -11C-35 -31 -19 -46 0 -46C19 -46 35 -31 35 -11C35 17 12 30 4 47C3 50 -3 50 -4 47Z", "red", 6) + solid(ell(0, -12, 17), "gold", 3.4) + solid(star(10), "white", 2).replace("<g ", '<g transform="translate(0 -12)" ') + shine(-21, -27, 4, 7, 40, 0.85));

/**
 * Halo and rays share the radius 126 and both fade to opacity 0 at their end, so no edge shows
 * while the picture turns.
 */
const light = () => flat(ell(0, 0, 126), glow("sun", [[0, "#FFF6C0", 1], [0.35, "#FFE680", 0.75], [1, "#FFE680", 0]])) + rays(126, 12, glow("beam", [[0, "#FFF", 1], [0.5, "#FFF3B0", 0.7], [1, "#FFE680", 0]]), 0.5);

// Words on a ribbon, in the game's languages.
const word = (hue, text, deep) => () => { const w = Math.max(84, [...text].reduce((s, c) => s + (c > "\u2000" ? 33 : 17), 26)); return solid(rect(-w / 2, -22, w, 44, 14), hue, 4) + shine(-w / 2 + 15, -15, 7, 2.4, 0, 0.9) + `<text x="0" y="11" text-anchor="middle" font-family="ZCOOL KuaiLe" font-size="31" fill="#FFF" stroke="${deep}" stroke-width="5.5" stroke-linejoin="round" paint-order="stroke">${text}</text>`; };

// A skin's grade as a letter on a disc.
const grade = (hue, letter, deep) => () => solid(ell(0, 0, 40), hue, 5) + `<text x="0" y="19" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="62" fill="#FFF" stroke="${deep}" stroke-width="10" stroke-linejoin="round" paint-order="stroke">${letter}</text>`;

/**
 * Labels differ in width with their text: by the sum in word, 永久 gives 26 + 2 * 33 = 92 and Para
 * sempre 26 + 11 * 17 = 213. With tight, icon returns the drawing before it makes a square, so
 * they keep their own proportions.
 */
const tight = { tight: true };
export default icons({
  img_video: ["watch a video", video],
  img_share: ["share", share],
  guide_go: ["go on", () => arrow("green")],
  guide_attack: ["strike here", strike],
  start_recorder: ["record", () => camera("red")],
  recording: ["recording", () => camera("white", flat(rect(-21, -6, 14, 14, 3), "#E03A41"), "red")],
  recorderSucc: ["recorded", () => camera("green", line("M-22 1L-16 7L-6 -5", "#FFF", 5))],
  game_Icon: ["portrait of who has none", portrait],
  inviteHead: ["a friend without a portrait", person],
  add: ["room for a friend", () => solid(ell(0, 0, 48), "paper", 5) + line("M0 -19L0 19M-19 0L19 0", "#5FA4DC", 11)],
  goldImg: ["gold as a reward", () => coinLean(-22, 8, 1) + coinLean2(22, 10, 1) + coin(0, -8, 1.16) + spark(30, -26, 9)],
  shellImg: ["shells as a reward", () => shellLeft(-22, 8, 0.98) + shellRight(22, 10, 0.98) + shell(0, -4, 1.16) + spark(31, -26, 9)],
  powerImg: ["stamina as a reward", () => bolt(-24, 4, 0.9, -14) + bolt(26, 6, 0.9, 18) + bolt(0, -1, 1.22, 3) + spark(34, -28, 9)],
  debrisImg: ["universal shards as a reward", () => at(-36, 6, 0.56, -18, () => universal(false)) + at(38, 8, 0.56, 24, () => universal(false)) + at(-2, -2, 0.86, 0, () => universal(false)) + spark(42, -34, 11)],
  got: ["won or claimed", check],
  light: ["turns behind a great prize", light, { size: 256 }],
  wheel: ["disc of the prize wheel", disc, { size: 460 }],
  wheel_pointer: ["pointer of the prize wheel", pointer],
  grade_b: ["a good skin", grade("blue", "B", "#0E4A7B"), { size: 48 }],
  grade_s: ["one of the best skins", grade("red", "S", "#861620"), { size: 48 }],
  yongjiu: ["“for good”", word("gold", "永久", "#9C5200"), tight], yongjiu_en: ["the same in English", word("gold", "Forever", "#9C5200"), tight], yongjiu_pt: ["the same in Portuguese", word("gold", "Para sempre", "#9C5200"), tight],
  tiyan: ["“trial”", word("blue", "体验", "#0E4A7B"), tight], tiyan_en: ["the same in English", word("blue", "Trial", "#0E4A7B"), tight], tiyan_pt: ["the same in Portuguese", word("blue", "Teste", "#0E4A7B"), tight],
});
