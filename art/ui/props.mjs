// The big props of the timed events.
// Each top-level group is one movable part with its pivot, as in the figures. 0,0 is the middle of the picture's stage.
import { HUES, at, down, ell, figurePicture, flat, glow, line, list, poly, rect, row, shine, smooth, solid, spark, star } from "../icons/src/bits.mjs";
import { dumpling } from "../icons/src/tokens.mjs";
import { figure, part } from "../figures/street/src/kit.mjs";
import { prune } from "./src/event-parts.mjs";
import * as L from "./src/lib.mjs";
import { tentacle as arm } from "./src/tentacle.mjs";
import { each, within, withView } from "../src/pictures.mjs";

// This changes the HUES object of the icon bits itself, so other modules that import it see the
// new names too. A hue is a list from light to dark. The drawings ask for these hues by name, so
// the line has to run before the export at the end draws them.
Object.assign(HUES, { racing: ["#FF9C7A", "#EC4436", "#C02336", "#7A1030"], jade: ["#B6F5D0", "#3CC79A", "#158A78", "#0A4C56"], moon: ["#FFFFFF", "#FFF3CC", "#F7CC7A", "#B8782A"], night: ["#7A86D8", "#3C4596", "#262A6B", "#12123F"], plumglass: ["#8F86E8", "#5A4BC0", "#3A2C94", "#1D1358"] });
/** Drawings of the interface's library, with the paints they need. */
const fromLib = (draw) => { L.begin(); const body = draw(); return L.doc(1, 1, body).replace(/^<svg[^>]*>\n/, "").replace(/<\/svg>\n$/, ""); };
/**
 * The art is scaled first, then turned, then moved, so x and y are in the units of the picture
 * whatever the scale. Art has to be drawn around 0,0 for the turn to keep it in place.
 */
const put = (x, y, s, r, art) => `<g transform="translate(${x} ${y}) rotate(${r}) scale(${s})">${art}</g>`;

// ---------- the capsule machine: the octopus hugs its globe ----------
// Both halves turn with the ball, its light stays at the upper left.
const half = (hue) => flat(ell(0, 0, 30), "#F8F5FF") + flat("M-30 0C-30 -40 30 -40 30 0Z", HUES[hue][1]) + flat(rect(-30, -2.5, 60, 5, 0), "#6E5FB8", 0.45);
/**
 * Shade and rim have a radius of 30.4 against the ball's 30, so they cover its edge and leave no
 * light seam. The first paint darkens towards the bottom, the second towards the rim, and the
 * highlight goes on last.
 */
const gloss = () => flat(ell(0, 0, 30.4), down("ball-shade", [[0, "#FFF", 0.3], [0.45, "#FFF", 0], [1, "#2C1A7A", 0.42]])) + flat(ell(0, 0, 30.4), glow("ball-rim", [[0.72, "#2C1A7A", 0], [1, "#2C1A7A", 0.34]])) + shine(-11, -14, 7.6, 4.6, -34, 0.95);
/**
 * Returns the definitions and then the movable parts, back to front. The balls are defined once
 * per hue and reused for the fifteen in the globe and the one in the tray, which keeps the picture
 * small.
 */
const capsuleMachine = () => {
  // The order matters: a hue's place becomes its id, so ball-0 is coral and ball-4 pink. The
  // heap's % 6 is the length of this list.
  const hues = ["coral", "gold", "violet", "green", "pink", "sky"];
  // Here hue is a number, the place in hues, and r turns the ball alone; the gloss is a second use
  // without the turn.
  const capsule = (x, y, r, hue, s = 1.04) => put(x, y, s, 0, `<use href="#ball-${hue}" transform="rotate(${r})"/><use href="#ball-gloss"/>`);
  // Listed in painting order, so a later ball lies over an earlier one. The points are lifted by
  // 38 when drawn: the first, at y 22, ends up at -16.
  const heap = [[-106, 22], [-58, 50], [-2, 60], [54, 50], [104, 20], [-84, -22], [-30, 2], [28, 4], [80, -24], [-118, -34], [118, -36], [-56, -62], [2, -50], [56, -70], [-8, -98]];
  // Turn and colour follow from the index, which looks mixed yet comes out the same on each run.
  // Ball 1 is turned by 67 degrees and is number 5, sky; ball 6 is turned by 402 - 360 = 42 and is
  // number 0 again.
  const globe = solid(ell(0, -60, 152), "plumglass", 10, flat(ell(0, -60, 152), glow("inner", [[0, "#A8E4FF", 0.75], [0.65, "#5FA0EA", 0.35], [1, "#5FA0EA", 0]])) + heap.map(([x, y], i) => capsule(x, y - 38, (i * 67) % 360, (i * 5) % 6)).join(""));
  // Points are written for the left side, where s is 1. With s = -1 the x values change sign, so
  // -40 becomes 40, and side changes with them, which makes the two arms true mirror images.
  const limbs = (s) => arm("", [[-40, -226], [-86, -212], [-128, -172], [-154, -108], [-156, -40], [-134, 14], [-104, 22], [-92, 0], [-106, -12]].map(([x, y]) => [x * s, y]), { root: 24, tip: 8, side: -s }) + arm("", [[-22, -206], [-34, -172], [-62, -150], [-90, -162], [-86, -184], [-72, -180]].map(([x, y]) => [x * s, y]), { root: 18, tip: 6, side: s });
  // The order hides the joints. The globe reaches down to y 92 and the body starts above that, at
  // 50. The capsule in the tray ends near 238 + 28 = 266, and the lip, from 254, covers its foot.
  // Arms and head come last, over the globe they hold.
  return [
    `<defs>${hues.map((h, i) => `<g id="ball-${i}">${half(h)}</g>`).join("")}<g id="ball-gloss">${gloss()}</g></defs>`,
    part("shadow", [0, 274], flat(ell(0, 276, 186, 18), "#081C3E", 0.4)),
    part("globe", [0, -60], globe + flat("M-112 -134C-96 -168 -60 -190 -18 -194C-58 -170 -86 -138 -94 -96C-100 -88 -118 -102 -112 -134Z", "#FFF", 0.5) + flat(ell(-108, -70, 6, 13), "#FFF", 0.5) + line("M124 -26C114 10 90 40 58 54", "#CFF2FF", 7, 0.45)),
    part("body", [0, 274], solid(poly([[-146, 66], [146, 66], [170, 270], [-170, 270]], 30), "gold", 10) + solid(rect(-178, 246, 356, 34, 17), "coral", 5) + solid(rect(-158, 50, 316, 38, 19), "coral", 6) + flat(rect(-138, 55, 276, 7, 3.5), "#FFF", 0.5) +
      row(7, (i) => { const x = -126 + i * 42; return flat(ell(x, 72, 6.5), "#9C2434", 0.5) + flat(ell(x, 70.5, 6), "#FFF3B8"); }) +
      solid(rect(-122, 102, 244, 132, 26), "cream", 5) + solid(rect(72, 118, 32, 50, 10), "steel", 3) + flat(rect(84.5, 126, 7, 34, 3.5), "#1A0F45") +
      solid(poly([[-70, 194], [70, 194], [78, 262], [-78, 262]], 18), "plum", 4, flat(ell(0, 276, 90, 40), "#0F0830", 0.6))),
    part("capsule", [0, 238], capsule(0, 238, -18, 4, 0.94)),
    part("lip", [0, 262], solid(rect(-94, 254, 188, 22, 11), "gold", 3.4)),
    part("knob", [0, 146], solid(ell(0, 146, 42), "coral", 6) + solid(ell(0, 146, 31.5), "white", 4) + at(0, 146, 1, -24, () => solid(rect(-34, -10, 68, 20, 10), "coral", 4) + flat(rect(-25, -6, 36, 4, 2), "#FFF", 0.6))),
    part("arms", [0, -230], fromLib(() => limbs(1) + limbs(-1))),
    part("head", [0, -210], figurePicture("heads/octohead", 0, -246, 0.98)),
  ];
};

// ---------- the dragon boat: the octopus beats the drum, a dumpling and the penguin row ----------
const scales = (x0, x1, y0, y1, step, colour, w = 3) => { let d = ""; for (let y = y0, i = 0; y < y1; y += step * 0.72, i++) for (let x = x0 + (i % 2 ? step / 2 : 0); x < x1; x += step) d += `M${x} ${y}C${x + step * 0.1} ${y + step * 0.62} ${x + step * 0.9} ${y + step * 0.62} ${x + step} ${y}`; return line(d, colour, w, 0.85); };
/**
 * Drawn upright around a point on the handle, then turned by r. Note that at comes from the icon
 * bits here and takes a function that draws, where put takes finished art and L.at in the screens
 * gives a transform.
 */
const paddle = (x, y, r) => at(x, y, 0.92, r, () => line("M0 -74L0 26", "#8A4E24", 9) + line("M-1.5 -74L-1.5 26", "#D99A5E", 4) + solid(poly([[-13, 16], [13, 16], [17, 66], [-17, 66]], 10), "gold", 3, flat(rect(-30, 34, 60, 12, 0), "#EC4436")));
/**
 * One outline, three times at a different size and turn, from the neck upwards; a higher lock
 * overlaps the one below.
 */
const mane = () => {
  const lock = (x, y, s, r) => at(x, y, s, r, () => solid(smooth([[-10, 22], [-40, 12], [-70, -14], [-36, -14], [-46, -42], [-12, -26], [10, -4]], true, 0.14), "jade", 4));
  return lock(-22, 60, 0.9, -22) + lock(-26, 18, 1.1, -4) + lock(-24, -22, 1.06, 18);
};
/**
 * Drawn around 0,0 and looking right; the boat sets it on the neck. The mouth, tongue and lower
 * jaw come first, so the skull covers their joint, and the eye goes on after the skull. Thin
 * curves are drawn twice, a dark 7 under a light 4, which gives them an edge.
 */
const dragonHead = () => {
  return solid(smooth([[-24, 44], [30, 52], [44, 62], [26, 70], [22, 88], [4, 78], [-6, 100], [-20, 76], [-38, 78], [-40, 50]], true, 0.15), "white", 4) +
    solid(smooth([[-8, 6], [88, 2], [82, 30], [40, 40], [-4, 34]]), "racing", 3, flat(rect(-40, -20, 160, 90, 0), "#6A0F33")) + solid(smooth([[20, 26], [52, 12], [82, 16], [74, 34], [30, 40]]), "pink", 3) +
    solid(smooth([[-40, 4], [-8, 22], [34, 32], [74, 26], [88, 36], [76, 54], [34, 60], [-10, 52], [-40, 36]], true, 0.15), "racing", 5) + flat("M62 29L69 15L76 29Z", "#FFF") +
    // horns
    solid("M-14 -54C-30 -70 -36 -92 -66 -104C-72 -106 -76 -98 -70 -94C-62 -88 -58 -80 -56 -72C-66 -76 -76 -76 -82 -70C-84 -66 -80 -62 -76 -62C-60 -62 -48 -50 -36 -40Z", "gold", 3.6) +
    solid(smooth([[-52, 20], [-56, -20], [-34, -52], [0, -62], [28, -52], [42, -32], [66, -38], [94, -30], [106, -8], [96, 10], [60, 10], [24, 6], [-8, 18], [-34, 34]], true, 0.16), "racing", 7) +
    solid(smooth([[40, -6], [60, 2], [92, 2], [102, 2], [96, 14], [62, 15], [26, 11]], true, 0.15), "gold", 2.4) + flat("M84 11L91 27L98 9ZM58 13L64 26L71 13ZM36 10L41 22L48 12Z", "#FFF") +
    solid(ell(88, -26, 15, 12), "gold", 3) + flat(ell(92, -25, 4.6, 3.8), "#8E3A06") +
    line("M92 -8C118 -10 132 -26 128 -48C126 -58 116 -58 114 -50", "#E08A00", 7) + line("M92 -9C117 -11 130 -27 126 -48C124 -56 117 -56 115 -50", "#FFD75E", 4) +
    flat(ell(10, -27, 20, 22), "#A8223A", 0.5) + flat(ell(10, -28, 19.5, 21.5), "#FFF") + flat(ell(15, -26, 12.5, 14.5), "#20204E") + flat(ell(11, -33, 5, 5.6), "#FFF") + flat(ell(20, -20, 2.6), "#8E8AE0") +
    solid(smooth([[-18, -46], [-6, -62], [16, -64], [38, -50], [30, -44], [12, -50], [-4, -44]], true, 0.14), "gold", 3) + flat(ell(-22, 4, 11, 7), "#FF5C86", 0.5) + shine(-30, -34, 9, 4.4, -48, 0.75);
};
const dragonBoat = () => {
  // One closed outline for boat and neck. The neck rises on the right to y -140, and the dragon's
  // head is set at 140,-136 to cover its open top; moving either one means moving the other, and
  // the mane at 140,-132 as well.
  const hull = smooth([[-214, -38], [-196, 12], [-120, 30], [-20, 34], [58, 26], [92, -8], [102, -60], [100, -112], [140, -140], [176, -112], [172, -56], [182, 0], [172, 56], [112, 106], [-20, 126], [-130, 112], [-196, 62], [-232, -2]], true, 0.16);
  // Flag, tail, crew, drum and mane come before the hull, so its side hides their lower ends. Head
  // and paddles lie in front of the hull, and the wave goes last to cover the keel and the tips of
  // the blades.
  return [
    part("flag", [-150, 30], line("M-166 40L-166 -214", "#8A4E24", 10) + line("M-168 40L-168 -214", "#E8B27A", 4) + solid(ell(-167, -220, 10), "gold", 2.4) + solid(smooth([[-162, -204], [-110, -192], [-52, -206], [-70, -176], [-56, -144], [-110, -136], [-162, -146]], true, 0.12), "jade", 5, flat(rect(-170, -160, 130, 12, 0), "#FFD75E", 0.9)) + solid(star(18), "gold", 2.8).replace("<g ", '<g transform="translate(-112 -174)" ')),
    part("tail", [-200, 0], solid("M-196 30C-232 10 -252 -30 -238 -72C-232 -94 -214 -104 -204 -96C-196 -88 -208 -80 -212 -68C-218 -40 -196 -18 -170 -6Z", "racing", 5) + solid("M-206 -92C-226 -96 -240 -112 -238 -140C-224 -130 -216 -132 -210 -146C-200 -134 -192 -132 -180 -138C-180 -116 -190 -98 -206 -92Z", "jade", 4)),
    part("zongzi", [-122, 30], figurePicture("heads/zongzi", -136, -20, 0.58)),
    part("drum", [56, 30], solid(poly([[16, -10], [92, -10], [82, 70], [26, 70]], 10), "gold", 5, flat(row(6, (i) => ell(24 + i * 12.2, 5, 3)), "#A8223A") + flat(rect(0, 36, 110, 9, 0), "#EC4436")) + solid(ell(54, -12, 42, 15), "cream", 3) + flat(ell(54, -12, 29, 8.6), "#FFF", 0.7)),
    part("stick", [2, 10], line("M10 -64L50 -26", "#8A4E24", 8) + line("M9 -65L48 -28", "#D99A5E", 3) + solid(ell(53, -22, 10), "coral", 2.4) + fromLib(() => arm("", [[-50, 10], [-10, 20], [20, 8], [30, -24], [14, -58]], { root: 16, tip: 9, side: -1 }))),
    part("hero", [-50, 30], figurePicture("heads/octohead", -50, -34, 0.76)),
    part("mane", [130, -100], at(140, -132, 1.06, 0, mane)),
    part("hull", [0, 60], solid(hull, "racing", 9, scales(-240, 200, -140, 130, 28, "#FFC05A", 3.4) + line("M175 -130C159 -50 191 10 159 70C141 96 95 110 31 124", "#B85E00", 38, 0.4) + line("M179 -130C163 -50 195 10 163 70C145 96 99 114 31 128", "#FFD75E", 36) + row(9, (i) => { const [x, y, r] = [[158, -92, 8], [158, -66, 2], [160, -40, -4], [164, -14, -6], [168, 12, -2], [164, 38, 14], [152, 62, 32], [132, 82, 48], [104, 98, 60]][i]; return at(x, y, 1, r, () => line("M-2 0L34 0", "#E08A00", 4)); })) + line("M-212 6C-190 46 -110 56 0 58C30 57 52 54 70 46", "#0A4C56", 18, 0.3) + line("M-212 0C-190 40 -110 50 0 52C30 51 52 48 70 40", "#3CC79A", 16) + line("M-206 -2C-184 34 -106 44 0 46C26 45 46 43 62 37", "#C8FFE4", 3.4, 0.8)),
    part("dragon", [130, -100], at(140, -136, 1.06, 0, dragonHead)),
    part("paddles", [0, 60], paddle(-148, 62, 26) + paddle(-76, 70, 24) + paddle(4, 72, 22)),
    part("wave", [0, 130], solid(smooth([[-262, 118], [-214, 96], [-168, 112], [-120, 94], [-70, 112], [-16, 94], [38, 112], [92, 92], [146, 110], [196, 92], [256, 118], [224, 140], [0, 150], [-224, 140]], true, 0.16), "sky", 5) + line("M-250 116C-214 90 -190 112 -168 112C-146 112 -140 92 -120 94C-96 96 -92 112 -70 112C-48 112 -40 92 -16 94C10 96 16 112 38 112C64 112 66 90 92 92C120 94 122 110 146 110C172 110 176 90 196 92C216 94 232 106 246 114", "#FFF", 7, 0.95)),
  ];
};

// ---------- what hangs above the boat: dumplings and a lantern; each turns about the upper end of its string ----------
const string = (x, y) => line(`M${x} -330L${x} ${y}`, "#8E1238", 7) + line(`M${x - 1} -330L${x - 1} ${y}`, "#FF8F7A", 3);
/**
 * The middle of the body is 0,0. Cord and tassel come first, so the lower cap, from y 43 to 59,
 * covers the start of the cord at 56. Hung at -50, the lantern has its upper cap at -108, where
 * the string to -110 meets it.
 */
const lantern = (x, y) => at(x, y, 1, 0, () => line("M0 56L0 84", "#FFC533", 5) + line("M-8 66L-8 100M0 66L0 108M8 66L8 100", "#F04B4B", 5) + solid(ell(0, 0, 64, 50), "red", 7, line("M0 -60C-34 -30 -34 30 0 60M0 -60C34 -30 34 30 0 60M0 -60L0 60M-52 -40C-62 -14 -62 14 -52 40M52 -40C62 -14 62 14 52 40", "#FFB38A", 3, 0.55)) + solid(rect(-26, -58, 52, 16, 7), "gold", 3) + solid(rect(-26, 43, 52, 16, 7), "gold", 3) + shine(-34, -20, 7, 13, 28, 0.6));
/**
 * The -330 of the pivots is the height at which string starts its line, so the two have to change
 * together. The dumplings are references: the picture must also hold a definition with the id
 * dumpling, which the entry in PROPS puts before these parts.
 */
const hangings = () => [
  part("string-1", [-130, -330], string(-130, -130) + put(-130, -84, 1, -6, `<use href="#dumpling"/>`)),
  part("string-2", [0, -330], string(0, -110) + lantern(0, -50)),
  part("string-3", [130, -330], string(130, -200) + put(130, -156, 0.9, 8, `<use href="#dumpling"/>`)),
];

// ---------- a corner to watch videos in ----------
const POP = [[-52, 0], [-30, -14], [-6, -6], [18, -16], [44, -2], [-40, -30], [-14, -34], [12, -40], [36, -28], [-2, -58]];
/**
 * One kernel around 0,0. The bucket gives the kernels turns of 0, 77, 154 degrees and so on, so
 * ten copies of one outline do not look alike.
 */
const popcorn = (x, y, s, r) => at(x, y, s, r, () => solid(smooth([[-16, 2], [-18, -10], [-6, -12], [2, -20], [12, -12], [18, -2], [12, 10], [0, 8], [-8, 14]], true, 0.24), "moon", 3) + flat(ell(2, 2, 4, 3), "#E0A040", 0.6));
/**
 * The aerial's foot, from y -176 to -150, goes behind the case that starts at -160. The play
 * button at -34,-19 is the middle of the screen, which spans -148 to 80 and -124 to 86. The bucket
 * is drawn after its popcorn and hides the lowest kernels. Its stripes are fifths of its width,
 * 28.8 at the top and 20.8 at the foot, so they lean with the sides.
 */
const videoCorner = () => [
  part("shadow", [0, 180], flat(ell(0, 176, 200, 20), "#081C3E", 0.4)),
  part("aerial", [0, -170], line("M-10 -160L-76 -236M10 -160L64 -244", "#56649A", 9) + line("M-12 -162L-77 -236M8 -162L62 -244", "#C9D6F2", 3.6) + solid(ell(-78, -240, 12), "coral", 3) + solid(ell(66, -248, 12), "coral", 3) + solid(rect(-38, -176, 76, 26, 12), "plum", 3)),
  part("tv", [0, 170], [-1, 1].map((s) => solid(poly([[s * 92, 104], [s * 126, 104], [s * 142, 176], [s * 118, 176]], 7), "wood", 4)).join("") + solid(rect(-184, -160, 368, 282, 54), "violet", 11) + solid(rect(-162, -138, 256, 238, 44), "lilac", 5) +
    solid(rect(-148, -124, 228, 210, 36), "night", 6, flat(ell(-34, -19, 150, 140), glow("tv-light", [[0, "#8CF0FF"], [0.6, "#3FA9F0", 0.8], [1, "#1E4FB8", 0]]))) + flat("M-134 -60C-134 -100 -116 -112 -84 -112L-20 -112C-70 -92 -104 -50 -118 10C-130 6 -134 -30 -134 -60Z", "#FFF", 0.2) +
    solid(ell(139, -84, 25), "gold", 4) + line("M139 -100L139 -84", "#B85E00", 6) + solid(ell(139, -22, 19), "coral", 3.4) + line("M139 -34L139 -22", "#8E1238", 5) + flat(row(4, (i) => rect(120, 22 + i * 16, 38, 7, 3.5)), "#2C1A7A", 0.55)),
  part("play", [-34, -19], solid(ell(-34, -19, 56), "coral", 6) + flat(poly([[-52, -50], [-52, 12], [0, -19]], 9), "#8E1238", 0.45) + flat(poly([[-53, -53], [-53, 9], [0, -22]], 9), "#FFF")),
  part("popcorn", [-150, 176], POP.map(([x, y], i) => popcorn(-140 + x, 66 + y, 1.1, i * 77)).join("") + solid(poly([[-212, 62], [-68, 62], [-88, 176], [-192, 176]], 10), "white", 6, flat([0, 2, 4].map((i) => poly([[-212 + i * 28.8, 50], [-212 + (i + 1) * 28.8, 50], [-192 + (i + 1) * 20.8, 190], [-192 + i * 20.8, 190]], 0)).join(""), "#F04B4B")) + solid(rect(-218, 54, 156, 15, 7), "gold", 3)),
  part("tutor", [120, 178], figurePicture("heads/tutor", 118, 180, 1.08, 0, "happy")),
];

// ---------- the pharaoh's gate: the prize stands in it, a lock hangs before it ----------
const flame = (x, y, s) => put(x, y, s, 0, `<use href="#flame"/>`);
/**
 * Drawn once into the gate's definitions and used by both braziers, so flame works just in a
 * picture that carries that definition. The glow lies under the flame, the pale core on top.
 */
const fire = () => flat(ell(0, -26, 64), glow("fire-light", [[0, "#FFE27A", 0.7], [1, "#FF9433", 0]])) + solid(smooth([[0, 8], [-22, -2], [-26, -26], [-14, -44], [-10, -30], [2, -70], [14, -46], [20, -52], [26, -22], [20, 0]], true, 0.15), "fire", 4) + flat(smooth([[0, 6], [-10, -4], [-8, -20], [2, -36], [10, -18], [10, -2]]), "#FFF9C8", 0.9);
/**
 * The fire goes first so that the bowl covers its foot: the flame ends at about y 123, and the
 * bowl starts at 112.
 */
const brazier = (x) => flame(x, 116, 0.9) + solid(poly([[x - 34, 112], [x + 34, 112], [x + 20, 146], [x - 20, 146]], 8), "gold", 4) + solid(poly([[x - 8, 142], [x + 8, 142], [x + 18, 208], [x - 18, 208]], 5), "copper", 3);
/**
 * The middle stays free, as the prize is put in by the screen that uses the gate. The hall spans
 * -134 to 134 and the pillars begin at 128 on either side, so they cover its edges.
 */
const gate = () => {
  // Everything is measured from the pillar's middle x. A yellow band starts 20 below its blue one,
  // which is 16 high, so 4 of stone show between them. The stripes of the head stand 15 apart at
  // the foot and 21 at the top and so spread with it.
  const pillar = (x) => solid(rect(x - 30, -170, 60, 372, 8), "sand", 6, flat([-150, -28, 94].map((y) => rect(x - 40, y, 80, 16, 0)).join(""), "#2784CC") + flat([-130, -8, 114].map((y) => rect(x - 40, y, 80, 8, 0)).join(""), "#FFC533") + row(3, (i) => at(x, -78 + i * 122, 1, 0, () => flat(ell(0, 0, 15, 9), "#8A4A26", 0.8) + flat(ell(0, 0, 6), "#FFE9BC")))) +
    solid(poly([[x - 46, -214], [x + 46, -214], [x + 30, -168], [x - 30, -168]], 9), "jade", 4, flat([-2, 0, 2].map((i) => poly([[x + i * 15 - 6, -168], [x + i * 21 - 9, -218], [x + i * 21 + 9, -218], [x + i * 15 + 6, -168]], 0)).join(""), "#FFD75E", 0.8));
  // Drawn for the right side; s = -1 as the horizontal scale mirrors it. The wings start 18 from
  // the middle, and the disc of radius 35, drawn after them, covers both inner ends.
  const wing = (s) => at(0, -252, [s, 1], 0, () => solid(smooth([[18, -16], [70, -28], [140, -18], [168, -2], [120, 8], [100, 20], [60, 16], [18, 16]], true, 0.14), "sky", 4, line("M40 -30L40 30M64 -34L60 30M90 -34L82 30M118 -34L106 30", "#FFD75E", 5)));
  // The definitions must be in the same picture as the braziers that refer to them. The steps
  // follow the frame because they start at y 194 and hide the feet of the pillars, which end at
  // 202.
  return [
    `<defs><g id="flame">${fire()}</g></defs>`,
    part("sand", [0, 230], solid(smooth([[-250, 246], [-190, 206], [-90, 216], [20, 198], [130, 214], [204, 204], [252, 246], [160, 270], [-160, 270]], true, 0.16), "sand", 6)),
    part("hall", [0, 0], solid(rect(-134, -226, 268, 430, 10), "night", 6, flat(ell(0, 20, 190), glow("hall-light", [[0, "#FFE27A", 0.85], [0.5, "#E08A3A", 0.4], [1, "#3C4596", 0]])) + [[-96, -150, 7], [-60, -110, 5], [84, -146, 8], [104, -90, 5], [-106, -70, 5], [46, -168, 5]].map(([x, y, r]) => spark(x, y, r * 1.5, "#FFE9A8")).join(""))),
    part("frame", [0, 0], pillar(-158) + pillar(158) + solid(rect(-216, -284, 432, 74, 16), "sand", 7, flat(rect(-230, -222, 460, 8, 0), "#FFC533")) + wing(1) + wing(-1) + solid(ell(0, -254, 35), "gold", 5) + solid(ell(0, -254, 23), "coral", 4)),
    part("steps", [0, 230], solid(rect(-206, 194, 412, 30, 9), "sand", 5) + solid(rect(-234, 218, 468, 32, 10), "sand", 5)),
    part("fires", [0, 200], brazier(-210) + brazier(210)),
  ];
};

// ---------- a star's stage: curtains, lamps, a round podium ----------
const stage = () => {
  // The curtain is drawn for the left and mirrored by s = -1. Its inner edge is pulled back
  // furthest at y 40, and the gold tie from 28 to 48 sits on that waist.
  const drape = (s) => at(0, 0, [s, 1], 0, () => solid(smooth([[-226, -230], [-96, -230], [-112, -120], [-150, -20], [-176, 40], [-164, 110], [-150, 214], [-232, 214]], true, 0.1), "red", 8, line("M-200 -240C-196 -100 -206 0 -198 60C-206 120 -204 180 -206 230M-168 -240C-166 -120 -184 -20 -190 50M-134 -240C-134 -140 -162 -40 -182 40M-184 60C-176 120 -178 180 -176 230", "#8E1238", 8, 0.4)) + solid(rect(-234, 28, 66, 20, 10), "gold", 3));
  // Eleven places from -200 to 200. Both rows of discs below use this list, so a lamp and its
  // darker lower edge stay together.
  const lamps = list(11, (i) => -200 + i * 40);
  // The right beam asks for the paint called spot with an empty list and relies on the stops given
  // by the left beam, so the left one has to be drawn first. The valance follows the drapes and
  // covers their upper ends. The podium's nine lights stand 17 degrees apart, from -68 to 68, so
  // they crowd together towards the sides as on a round edge.
  return [
    part("wall", [0, 0], solid(rect(-216, -236, 432, 440, 30), "plum", 8, flat(ell(0, 40, 230), glow("stage-light", [[0, "#FFC4F0", 0.85], [0.5, "#B06AF0", 0.5], [1, "#513C9E", 0]])))),
    part("beam-left", [-150, -230], flat("M-160 -226L-136 -226L110 190L-70 200Z", down("spot", [[0, "#FFFBE0", 0.65], [1, "#FFFBE0", 0.06]]))),
    part("beam-right", [150, -230], flat("M160 -226L136 -226L-110 190L70 200Z", down("spot", []))),
    part("drapes", [0, -230], drape(1) + drape(-1)),
    part("valance", [0, -240], row(6, (i) => { const x = -228 + i * 76; return solid(`M${x} -250L${x + 76} -250L${x + 76} -204C${x + 76} -166 ${x} -166 ${x} -204Z`, "red", 5, line(`M${x - 4} -202C${x} -170 ${x + 76} -170 ${x + 80} -202`, "#FFC533", 12)); }) + solid(rect(-238, -272, 476, 34, 17), "gold", 5)),
    part("lamps", [0, -254], flat(lamps.map((x) => ell(x, -253, 7.5)).join(""), "#B85E00", 0.6) + flat(lamps.map((x) => ell(x, -255, 7)).join(""), "#FFFBE0")),
    part("star", [0, -280], at(0, -286, 1, 0, () => solid(star(62), "gold", 7) + solid(star(38), "coral", 4))),
    part("podium", [0, 210], flat(ell(0, 244, 206, 20), "#081C3E", 0.4) + solid("M-184 178C-184 136 184 136 184 178L184 214C184 258 -184 258 -184 214Z", "violet", 7, line("M-190 216C-180 252 180 252 190 216", "#FFC533", 9)) + solid(ell(0, 178, 184, 37), "gold", 4) + solid(ell(0, 175, 166, 30), "pink", 4) + flat(list(9, (i) => { const a = ((i - 4) * 17 * Math.PI) / 180; return ell(Math.sin(a) * 176, 184 + Math.cos(a) * 36 + 4, 7); }).join(""), "#FFFBE0")),
  ];
};

// ---------- the painted egg: whole, cracked, open; all three share place and size ----------
const EGG = [[0, -108], [-34, -94], [-62, -50], [-76, 4], [-68, 54], [-36, 88], [0, 96], [36, 88], [68, 54], [76, 4], [62, -50], [34, -94]], egg = smooth(EGG);
/**
 * Returns a function of x. It gives y at -80 and 80 and y + sag in the middle: bow(10) is 10 at
 * the sides and 26 at 0. Bands, dots and zigzag share it, so they bend alike.
 */
const bow = (y, sag = 16) => (x) => y + sag * (1 - (x / 80) ** 2); // a line around the egg
/**
 * Follows the upper edge from left to right and the lower one back. The reverse changes xs itself,
 * which works because the upper edge has been read by then; swapping the two would cross the
 * outline.
 */
const band = (y, h, colour) => { const a = bow(y), b = bow(y + h), xs = list(17, (i) => -80 + i * 10); return flat("M" + [...xs.map((x) => `${x} ${a(x).toFixed(1)}`), ...xs.reverse().map((x) => `${x} ${b(x).toFixed(1)}`)].join("L") + "Z", colour); };
/**
 * Even points lie amp above the bent line and odd ones amp below. With a step of 14 there are 13
 * points, and for y 10 and amp 9 the first is at 8.36 - 9, about -0.6.
 */
const zigzag = (y, amp, step, colour, w) => { const f = bow(y); let d = ""; for (let x = -84, i = 0; x <= 84; x += step, i++) d += `${i ? "L" : "M"}${x} ${(f(x) + (i % 2 ? amp : -amp)).toFixed(1)}`; return line(d, colour, w); };
/**
 * Dots narrow towards the sides as if they lay on a round shell, while their height stays r. A
 * step of 25 gives seven dots from -75 to 75; at the ends a radius of 6 becomes about 4.2 across.
 */
const dots = (y, step, r, colour) => { const f = bow(y); return flat(list(Math.floor(150 / step) + 1, (i) => { const x = -75 + i * step; return ell(x, f(x), r * (1 - 0.35 * (x / 80) ** 2), r); }).join(""), colour); };
/**
 * The pattern is fixed to the egg's own coordinates, so the whole, cracked and open eggs show the
 * same one. Gold lines are typed to match the bands: the one through -46, -29, -46 lies on the
 * lower edge of the second band, which runs from -44 at the sides to -28 in the middle.
 */
const paint = () => band(-140, 58, "#9A63EE") + line(smooth([[-80, -98], [0, -81], [80, -98]], false), "#FFC533", 6) + band(-74, 30, "#FF7A59") + dots(-59, 25, 6, "#FFF3B8") + line(smooth([[-80, -46], [0, -29], [80, -46]], false), "#FFC533", 6) + band(-10, 40, "#2DBFA0") + zigzag(10, 9, 14, "#FFF6DC", 7) + line(smooth([[-80, -14], [0, 4], [80, -14]], false) + smooth([[-80, 31], [0, 48], [80, 31]], false), "#FFC533", 6) + band(54, 60, "#9A63EE") + dots(66, 25, 6, "#FFD3F0") +
  [[-44, -24, 9], [0, -14, 11], [44, -24, 9]].map(([x, y, r]) => at(x, y + 1, 1, 0, () => flat(star(r), "#F04B4B"))).join("");
/**
 * Kept apart from paint because the two halves of the open egg set their own highlights.
 */
const shade = () => shine(-38, -50, 10, 22, 28, 0.75) + shine(-54, -14, 5, 8, 16, 0.6);
const ground = () => flat(ell(0, 92, 62, 11), "#0B2A4A", 0.28);
/**
 * The main crack from left to right. It ends at -72 and 72, within the shell's widest reach of 76.
 */
const CRACK = [[-72, -18], [-50, -30], [-38, -8], [-16, -26], [0, -2], [20, -24], [36, -4], [52, -26], [72, -14]];
/**
 * Leaves the path open: it can be stroked as it is, or be continued with curves and closed.
 */
const way = (points) => "M" + points.map((p) => p.join(" ")).join("L");
/** A gap along points, widest in its middle. */
const split = (points, w, across) => { const m = points.length - 1, side = (k) => points.map(([x, y], i) => { const h = k * (i === 0 || i === m ? 0.4 : w * (0.55 + 0.45 * Math.sin((Math.PI * i) / m))); return across ? `${x + h} ${y}` : `${x} ${y + h}`; }); return `M${[...side(1), ...side(-1).reverse()].join("L")}Z`; };
/**
 * An entry is half the width of the gap, then 0 to open it up and down or 1 to open it sideways,
 * then its points. The main crack's 4.4 makes 8.8 in the middle and 0.8 at the ends. The side
 * cracks start close to a point of the main one, so they seem to branch off it.
 */
const SPLITS = [[4.4, 0, ...CRACK], [3.4, 1, [0, -4], [-9, 18], [7, 34], [-3, 60]], [2.6, 1, [-38, -10], [-30, 10], [-46, 28]], [2.8, 1, [36, -6], [48, 14], [38, 36]], [3, 1, [20, -22], [12, -46], [26, -58], [18, -80]]];
const eggWhole = () => [part("shadow", [0, 92], ground()), part("egg", [0, 92], solid(egg, "cream", 8, paint()) + shade())];
/**
 * The cracks are filled twice: first dark with 3.2 more on either side, then light at their own
 * width, so a dark edge stays around the light. In the middle of the main crack that is 7.6 under
 * 4.4.
 */
const eggCracked = () => [
  part("glow", [0, 0], flat(ell(0, -6, 130), glow("egg-glow", [[0, "#FFF3A0", 0.95], [0.55, "#FFE27A", 0.5], [1, "#FFC533", 0]]))),
  part("shadow", [0, 92], ground()),
  part("egg", [0, 92], solid(egg, "cream", 8, paint()) + shade() + [["#9C5200", 3.2], ["#FFF6B8", 0]].map(([c, more]) => flat(SPLITS.map(([w, across, ...p]) => split(p, w + more, across)).join(""), c)).join("")),
];
/**
 * The broken edge of the lower half. It serves both as the top of that shell and as the pale line
 * along it, so the two cannot drift apart.
 */
const RIM = [[-75, -6], [-58, -24], [-42, 2], [-22, -16], [-4, 10], [18, -12], [38, 6], [56, -20], [75, -6]];
const eggOpen = () => {
  // Goes along the rim from -75,-6 to 75,-6 and then round the bottom back to the first point.
  const low = `${way(RIM)}C78 30 72 70 36 88C20 97 -20 97 -36 88C-72 70 -78 30 -75 -6Z`;
  // The lid is drawn where it sat on the egg, with its top at -108, and is painted there before it
  // is turned and laid aside, so the pattern goes with it.
  const top = `M-72 -20L-52 0L-36 -22L-16 0L4 -20L24 2L42 -18L56 0L72 -20C66 -60 40 -108 0 -108C-40 -108 -66 -60 -72 -20Z`;
  // The inside comes before the lower shell. Its jagged back edge rises to y -38 and shows above
  // the rim, while the shell in front hides the rest.
  return [
    part("shadow", [0, 92], ground()),
    part("lid", [-76, 10], `<g transform="translate(-100 34) rotate(-64) scale(.92)">${solid(top, "cream", 8, paint()) + shine(-34, -58, 8, 16, 30, 0.75)}</g>`),
    part("inside", [0, 0], solid(poly([[-75, -4], [-60, -30], [-44, -14], [-26, -36], [-6, -16], [16, -38], [34, -14], [54, -32], [75, -4], [40, 26], [-40, 26]], 2), "sand", 5) + flat(ell(0, 0, 68, 20), glow("egg-light", [[0, "#FFFFFF"], [0.5, "#FFF3A0"], [1, "#FFC533"]]))),
    part("egg", [0, 92], solid(low, "cream", 8, paint()) + line(way(RIM), "#FFF9EC", 5) + shine(-52, 22, 6, 14, 10, 0.7)),
  ];
};

/**
 * One view for the three eggs, so that changing from one to the next does not make the egg jump.
 * It reaches further left, to -186, than right, to 130, because the lid of the open egg lies on
 * the left.
 */
const EGG_BOX = [-186, -140, 316, 256];
/**
 * The keys name the pictures, and a key that begins with egg also gets the view above. The values
 * are functions, so nothing is drawn until the export calls them.
 */
const PROPS = { "capsule-machine": capsuleMachine, "dragon-boat": dragonBoat, hangings: () => [`<defs><g id="dumpling">${dumpling()}</g></defs>`, ...hangings()], "video-corner": videoCorner, "pharaoh-gate": gate, "star-stage": stage, egg: eggWhole, egg_cracked: eggCracked, egg_open: eggOpen };
/**
 * A drawer gives a list of parts, figure makes one picture of it, and prune works on that whole
 * picture before the view is set.
 */
export default within("props", each(PROPS, (draw, name) => {
  const svg = prune(figure(draw));
  return name.startsWith("egg") ? withView(svg, EGG_BOX) : svg;
}));
