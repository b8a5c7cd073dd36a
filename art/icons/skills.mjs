// The skills of the head costumes: round pictures that fill their button. The colour tells the kind:
// blue and teal protect, red and orange strike, violet falls from the sky, green is speed.
import { at, badge, down, ell, figurePicture, flat, glow, hero, line, poly, row, shine, smooth, solid, spark, star, turn } from "./src/bits.mjs";
import { icons } from "./src/icons.mjs";

/**
 * Returns a function, as icons calls the drawing later, and art too runs only then. The art is cut
 * at radius 48.6 and may therefore run past the disc, leaving the coloured rim whole. The gloss
 * and the shine come after it and lie over it like glass. The name of the face gradient holds
 * nothing but the hue, so one hue must keep one pair of colours.
 */
const medal = (hue, [light, dark], art) => () => solid(ell(0, 0, 56), hue, 5) + flat(ell(0, 0.6, 48.6), dark) + flat(ell(0, 1.4, 47.8), glow(`face-${hue}`, [[0, light], [1, dark]])) +
  `<clipPath id="disc"><path d="${ell(0, 0.6, 48.6)}"/></clipPath><g clip-path="url(#disc)">${art()}</g>` + flat("M-44 -10C-42 -36 -20 -47 0 -47C20 -47 42 -36 44 -10C24 -20 -24 -20 -44 -10Z", down("gloss", [[0, "#FFF", 0.42], [1, "#FFF", 0.02]])) + shine(-29, -37, 8, 3.4, -38, 0.95);
/**
 * The first colour is the middle of the face, the second its edge and the ground below it. The
 * keys are also handed to solid as the hue of the rim, so a new key has to be a hue that solid
 * knows.
 */
const tones = { blue: ["#9BE4FF", "#1667B4"], teal: ["#A8FFE6", "#0E7F80"], red: ["#FFC08A", "#B81F3C"], orange: ["#FFF0A0", "#E2671A"], violet: ["#D8C4FF", "#4A2BAE"], green: ["#F0FF9E", "#1F9148"], sky: ["#E4FBFF", "#2A86D2"], gold: ["#FFFAD0", "#EE9412"] };
/**
 * The pair is taken apart as soon as medal is called, so a hue without an entry in tones throws
 * when the module loads, not when the picture is drawn.
 */
const skill = (hue, art) => medal(hue, tones[hue], art);

/**
 * Kept apart because shield draws it twice, in two sizes. It is centred near 0,0, so scaling
 * shrinks it evenly towards the middle.
 */
const shieldShape = "M0 -31C9 -25 18 -23 28 -23C29 5 21 22 0 33C-21 22 -29 5 -28 -23C-18 -23 -9 -25 0 -31Z";
/**
 * The coloured shield at 0.78 leaves a white border: its side lies at 28 * 0.78 = 21.8, about 6
 * inside the white one. The pale half reaches out to -40, past the shape, and counts on solid to
 * keep it inside.
 */
const shield = (hue) => solid(shieldShape, "white", 3.4) + at(0, 0.6, 0.78, 0, () => solid(shieldShape, hue, 4, flat("M-40 -40L0 -40L0 40L-40 40Z", "#FFF", 0.26)));
/**
 * Clear in the middle and brightest at 94 percent of the radius, about 40 of 43, then weaker
 * again, so it looks like a thin skin and what lies behind stays visible.
 */
const bubble = () => flat(ell(0, 1, 43), glow("bubble", [[0, "#FFF", 0], [0.78, "#FFF", 0.12], [0.94, "#FFF", 0.7], [1, "#FFF", 0.15]]));
/**
 * The chevrons stand 13 apart, going down from the given point. Below each white line lies a wider
 * one, 2 lower, as a shadow; its dark green is fixed and suits the green medals that use it.
 */
const chevrons = (x, y, s, lean, count = 2) => at(x, y, s, lean, () => row(count, (i) => at(0, i * 13, 1, 0, () => line("M-14 5L0 -8L14 5", "#12703A", 10.5, 0.45) + line("M-14 3L0 -10L14 3", "#FFF", 7.6))));
/**
 * A mark is its left end and its length: [-47, -16, 22] becomes a stroke from -47 to -25 at y -16.
 * All marks go into one path and share width and opacity.
 */
const dashes = (marks, w = 4.6) => line(marks.map(([x, y, l]) => `M${x} ${y}L${x + l} ${y}`).join(""), "#FFF", w, 0.85);
/** Something that flies outwards in every direction. */
const ring = (count, r, draw, from = 0) => row(count, (i) => { const [x, y] = turn(r, from + (i * 360) / count); return draw(x, y, from + (i * 360) / count); });

/**
 * Three stars with 11 points, drawn from large to small so that none hides the next. For r 46 the
 * radii are 46, 34 and 22.
 */
const boom = (r) => solid(star(r, 0.62, 11, 2), "orange", 3) + flat(star(r * 0.74, 0.62, 11, 2), "#FFE14A") + flat(star(r * 0.48, 0.64, 11, 1), "#FFFBE0");
/**
 * The far end lies about 77 from the middle, well outside the disc, so the clip of the medal cuts
 * the beam at the rim. Skill 103 stacks three of these from wide and faint to narrow and white,
 * then covers the near end with the head.
 */
const beam = (w, fill, o = 1) => line("M-14 18L60 -48", fill, w, o);

/**
 * No entry gives a place, so icon uses its defaults: a square of 128 fitted around the drawing. In
 * 102 and 105 ring passes the angle on to at, which turns each piece to point outwards.
 */
export default icons({
  101: ["shield that always stands", skill("blue", () => at(0, 1, 1.08, 0, () => shield("sky") + flat(star(13), "#0E4488", 0.5).replace("<path", '<path transform="translate(0 2)"') + solid(star(13), "gold", 2.4)))],
  102: ["throws enemies back", skill("orange", () => ring(8, 36, (x, y, a) => at(x, y, 1, a, () => solid(poly([[0, -13], [12, 2], [5, 2], [5, 12], [-5, 12], [-5, 2], [-12, 2]], 2.5), "white", 2.4))) + at(0, 0, 1, 0, () => line(ell(0, 0, 25), "#FFF", 4, 0.8)) + hero(0, 0, 0.72))],
  103: ["laser", skill("red", () => beam(34, "#FFD24A", 0.5) + beam(23, "#FFF3A0", 0.9) + beam(12, "#FFF") + figurePicture("heads/mecha", -15, 17, 0.3) + spark(32, 14, 10) + spark(-8, -30, 8))],
  104: ["darts that slow", skill("sky", () => [[-24, 12], [22, 22], [0, -12]].map(([x, y], i) => figurePicture("bullets/bullet1008", x, y, [0.95, 0.95, 1.35][i], 35)).join("") + dashes([]) + spark(-26, -22, 10) + spark(32, -8, 7))],
  105: ["shots to all sides", skill("gold", () => ring(12, 33, (x, y, a) => at(x, y, 1, a, () => solid(ell(0, 0, 4.6, 10.5), "orange", 1.8) + flat(ell(-0.6, -1, 1.7, 6.5), "#FFF6C4"))) + hero(0, 0, 0.68))],
  106: ["faster striking tentacles", skill("green", () => figurePicture("tentacles/lobster", -12, 42, 0.52, 8) + chevrons(24, -10, 0.92, 0, 3))],
  107: ["homing shells", skill("violet", () => line("M-46 34C-20 40 -6 30 2 14M-44 6C-28 12 -20 4 -16 -6M4 48C20 44 26 34 28 22", "#FFF", 7, 0.5) + figurePicture("bullets/bullet1010", 8, -4, 1.35, 24) + figurePicture("bullets/bullet1010", -14, -22, 0.78, 24) + figurePicture("bullets/bullet1010", 30, 10, 0.78, 14))],
  108: ["faster shooting tentacles", skill("green", () => figurePicture("tentacles/bee", -13, 38, 0.56, 4) + chevrons(24, -10, 0.92, 0, 3))],
  109: ["faster rolling", skill("green", () => dashes([[-47, -16, 22], [-50, 2, 20], [-46, 20, 22]], 6) + row(6, (i) => at(9, 1, 1, i * 60, () => solid(smooth([[-8, -20], [-9, -33], [-2, -41], [8, -40], [10, -33], [4, -34], [5, -28], [8, -20]]), "coral", 2.4))) + at(9, 1, 0.86, 14, () => hero(0, 0, 1)))],
  110: ["shield for a while", skill("teal", () => bubble() + at(-4, -1, 0.9, 0, () => shield("teal")) + badge(23, 23, 14, "orange", () => flat(ell(0, 0, 11), "#FFF") + line("M0 -6.400L0 0L5 2.800", "#B3451A", 3.4)))],
  111: ["fury: every hit taken strikes back", skill("red", () => at(0, 1, 1, 6, () => boom(46)) + figurePicture("heads/steelmecha", 0, 5, 0.34))],
  112: ["missiles from the sky", skill("violet", () => line("M-20 -50L-20 -16M22 -50L22 -22M2 -50L2 0", "#FFF", 9, 0.4) + figurePicture("projectiles/redRockettank", -21, -10, 0.52, 180) + figurePicture("projectiles/redRockettank", 23, -14, 0.52, 180) + figurePicture("projectiles/redRockettank", 2, 8, 0.74, 180))],
});
