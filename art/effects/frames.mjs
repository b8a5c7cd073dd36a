// Pictures that play one after the other: drawing, box [width, height] around 0,0 (shared by an animation), scale of the finished picture.
import { at, ball, cloud, ell, flat, glow, halo, line, list, poly, ring, row, shine, smooth, solid, spark, star, turn } from "./src/bits.mjs";
import { figurePicture, heartShape } from "../icons/src/bits.mjs";
import { crack, flame, rocket } from "../figures/street/src/bits.mjs";
import { figure } from "../figures/street/src/kit.mjs";
import { each, viewBox, withView, within } from "../src/pictures.mjs";

// ---------- marks on the ground ----------
/** No wider than the blow, so that the ground between two of them shows as safe. */
const mark = (hue, [light, deep], step) => at(0, 0, [0.6, 0.27], 0, () => {
  // step must be 0, 1 or 2; another value leaves r undefined and the coordinates become NaN. The
  // rings shrink with it while the centre dot grows.
  const r = [54, 49, 44][step];
  // Lines of 11, 8.5 and 5 on one circle leave a deep edge of 1.25 and a white one of 1.75 on each
  // side. The arrowheads point inwards, at step 0 from y -62 to -35.64. The name of the glow
  // carries hue, so red and blue keep separate gradients.
  return flat(ell(0, 0, 60), glow(`warn-${hue}`, [[0, "#FFF", 0.6], [0.7, "#FFF", 0.3], [1, "#FFF", 0]])) + line(ell(0, 0, r), deep, 11) + line(ell(0, 0, r), "#FFF", 8.5) + line(ell(0, 0, r), light, 5) +
    line(ell(0, 0, r * 0.56), "#FFF", 7.5) + line(ell(0, 0, r * 0.56), light, 4.6) + flat(ell(0, 0, 11 + step * 2), "#FFF") + flat(ell(0, 0, 7.500 + step * 2), deep) +
    row(4, (i) => at(0, 0, 1, i * 90 + 45, () => { const d = poly([[-8, -r - 8], [8, -r - 8], [0, -r * 0.66]], 1.5); return line(d, "#FFF", 4) + flat(d, deep); }));
});
/**
 * The inner function puts the drawing off until frame calls it, so red(0) in the table draws
 * nothing yet.
 */
const red = (step) => () => mark("red", ["#FF5A4E", "#C41E3A"], step), blue = (step) => () => mark("blue", ["#3DB4FF", "#1450B4"], step);

const clod = (x, y, s, lean, hue) => at(x, y, s, lean, () => solid(poly([[-9, -6], [4, -8], [10, 2], [3, 8], [-8, 6]], 3), hue, 2));
/** Slabs of road that stand up around a hole; from > to draws the far or the near half. */
const slabs = (from, to) => row(14, (i) => { const a = i * 25.7 + 8, [x, y] = turn(1, a); if (-y * 100 < from || -y * 100 >= to) return ""; return at(x * 58, y * 16, 1, x * 34, () => solid(poly([[-13, 6], [-11, -9 - (i % 3) * 4], [4, -13 - (i % 2) * 5], [13, -6], [13, 7]], 3), i % 3 ? "smoke" : "steel", 3)); });
/**
 * The hole covers the feet of the far slabs, and the near ones stand in front of it. In slabs -y *
 * 100 runs from -100 to 100 and the upper bound is left out, so 101 takes in the furthest slab,
 * and one at 0 would fall in the far half only.
 */
const crater = () => flat(ell(0, 5, 80, 20), "#3A2A66", 0.24) + line("M-66 6L-82 3L-90 10M66 8L80 13L91 9M-40 20L-52 27M38 21L48 27", "#5A4A82", 3.4) + slabs(0, 101) + solid(ell(0, 2, 55, 15), "ink", 4, flat(ell(0, 10, 46, 10), glow("ember-pit", [[0, "#FFD740"], [0.5, "#FF6A2E", 0.85], [1, "#FF6A2E", 0]]))) + slabs(-101, 0);
/**
 * Dust first, then bricks, then beams, each over the one before. A brick row is x, y, scale, lean
 * and hue.
 */
const ruins = () => flat(ell(0, 15, 94, 15), "#4A3A70", 0.28) + [[-64, 6, 20, 0], [-34, -2, 25, 0], [4, -6, 29, 0], [40, 0, 25, 0], [68, 7, 18, 0]].map(([x, y, r]) => at(x, y, [1, 0.72], 0, () => ball(r, "dust", 7, 10))).join("") +
  [[-56, 9, 1.2, -12, "coral"], [-30, 13, 1.3, 8, "orange"], [-6, 8, 1.25, -16, "coral"], [22, 13, 1.3, 12, "peach"], [48, 10, 1.2, -8, "orange"], [-42, -8, 1, 24, "peach"], [10, -11, 1.05, -22, "coral"], [36, -6, 1, 26, "coral"], [70, 16, 0.9, 14, "coral"], [-76, 16, 0.9, -18, "orange"]].map(([x, y, s, a, hue]) => at(x, y, s, a, () => solid(poly([[-11, -6], [11, -6], [11, 6], [-11, 6]], 2), hue, 2))).join("") +
  at(-16, -20, 1, -28, () => solid(poly([[-4, -16], [4, -16], [4, 16], [-4, 16]], 1.5), "steel", 1.8)) + at(54, -17, 1, 34, () => solid(poly([[-3.5, -12], [3.5, -12], [3.5, 12], [-3.5, 12]], 1.5), "steel", 1.8));

// ---------- the flying saw ----------
const saw = () => figurePicture("projectiles/flycut", 0, 0);
/**
 * The clip cuts the saw off at y 20; the shadow around 21 and the clods are drawn after it and
 * cover the cut. Another clip in the same picture needs an id other than ground.
 */
const sawStuck = () => `<clipPath id="ground"><path d="M-60 -70L60 -70L60 20L-60 20Z"/></clipPath><g clip-path="url(#ground)">${figurePicture("projectiles/flycut", 0, -4, 1, -18)}</g>` + flat(ell(0, 21, 52, 8), "#2A1C52", 0.55) + row(6, (i) => clod(-45 + i * 18, 21 + (i % 2) * 5, 1 + (i % 3) * 0.2, i * 47, i % 2 ? "smoke" : "steel")) + clod(-54, 4, 0.7, 30, "smoke") + clod(55, 2, 0.7, 70, "smoke");

// ---------- shields ----------
const shieldShape = "M0 -44C13 -36 26 -33 40 -33C42 7 30 32 0 48C-30 32 -42 7 -40 -33C-26 -33 -13 -36 0 -44Z";
/**
 * The same outline at 0.78 in sky leaves a white rim. The cracks run past the edge, such as to
 * 0,50 where the shield ends at 48, so they are clipped to the outline.
 */
const shield = (hurt) => solid(shieldShape, "white", 4.4) + at(0, 0.8, 0.78, 0, () => solid(shieldShape, "sky", 5, flat("M-60 -60L0 -60L0 60L-60 60Z", "#FFF", 0.26))) + solid(star(15), "gold", 2.6) + shine(-25, -24, 6, 2.8, -12, 0.95) +
  (hurt ? `<clipPath id="plate"><path d="${shieldShape}"/></clipPath><g clip-path="url(#plate)">${crack([[8, -46], [-4, -25], [10, -11], [-7, 6], [9, 20], [0, 50]], 10)}${crack([[-2, -23], [-16, -18], [-22, -4], [-40, 0]], 8)}${crack([[8, 19], [21, 11], [26, -1], [42, -6]], 8)}</g>` : "");

// ---------- the whirlpool, seen from above; it spins clockwise ----------
const whirl = () => {
  // Goes in along the outer edge and back along the inner one to make a closed shape; the outer
  // radius falls from 78 to 10.8 over 248 degrees. With w 22 the arm is 22 wide at the rim and 7.7
  // at its inner end, which leaves 3.1; Math.max keeps a wider arm from crossing the middle.
  const arm = (w) => smooth([...list(9, (i) => turn(78 - i * 8.4, i * 31)), ...list(9, (i) => turn(Math.max(3, 78 - (8 - i) * 8.4 - w * (0.35 + (i / 8) * 0.65)), (8 - i) * 31))], true, 0.16);
  // The white arm of 11 lies on the blue one of 22 and shares its outer edge. The foam reaches 72
  // + 8.2 = 80.2, inside the 84 from the middle to the side of the box, so it has room when the
  // picture turns.
  return solid(cloud(70, 12, 1.18), "sky", 7) + flat(ell(0, 0, 66), glow("eddy", [[0, "#0B3C6F"], [0.35, "#1667B4", 0.9], [0.75, "#2784CC", 0.5], [1, "#2784CC", 0]])) + row(3, (i) => at(0, 0, 1, i * 120, () => flat(arm(22), "#8FDCFF", 0.75) + flat(arm(11), "#FFF", 0.95))) + solid(ell(0, 0, 10), "navy", 3) +
    row(9, (i) => { const [x, y] = turn(72, i * 40 + 12); return solid(ell(x, y, 5 + (i % 3) * 1.6), "white", 1.6); });
};

// ---------- a line of fire, from left to right ----------
const blazeLine = (step) => () => {
  // Narrow tongues on a thin line: the game stretches the picture to three times its length.
  const tongues = (low, high, phase) => { const n = 44, edge = (s) => list(n + 1, (i) => [-128 + (i * 256) / n, s * (i === 0 || i === n ? low * 0.5 : i % 2 ? high * (0.62 + 0.38 * Math.sin(i * 2.3 + s * phase + step * 1.571)) : low)]); return smooth([...edge(-1), ...edge(1).reverse()], true, 0.12); };
  // Each layer is lower than the one behind it, and its own phase puts the peaks elsewhere. step
  // moves the wave by 1.571, about a quarter turn, so after dai4 the wave of the first follows on.
  // A spark reaches at most 47 + 8 + 4 = 59, just inside the 60 of the box.
  return at(0, 0, [2.1, 0.8], 0, () => halo(0, 0, 60, "#FFB04A", 0.7)) + flat(tongues(11, 44, 0.6), "#FF6A2B") + flat(tongues(8, 30, 1.4), "#FFB02E") + flat(tongues(5, 15, 2.2), "#FFE56B") + flat(tongues(3, 5, 0), "#FFFDF0") +
    list(4, (i) => { const x = -100 + i * 58 + step * 8, up = i % 2 ? -1 : 1; return flat(ell(x, up * (47 + ((i + step) % 3) * 4), 1.8, 4), "#FFD45E"); }).join("");
};

// ---------- a white burst ----------
const white = [
  () => halo(0, 0, 46, "#FFF3C0", 1) + flat(star(40, 0.3, 8, 1), "#FFF") + ball(17, "core", 7),
  () => halo(0, 0, 66, "#FFE27A", 1) + solid(star(57, 0.56, 11, 2), "core", 5) + ball(33, "white", 8),
  () => ring(65, "#A793DA", 5) + row(8, (i) => { const [x, y] = turn(39, i * 45 + 10); return at(x, y, 1, 0, () => ball(17 + (i % 3) * 2, "puff", 6, i * 20)); }) + ball(27, "white", 8),
  () => row(8, (i) => { const [x, y] = turn(52, i * 45 + 14); return at(x, y, 1, 0, () => ball(8 + (i % 3) * 2, "puff", 6, i * 20)); }) + row(4, (i) => { const [x, y] = turn(30, i * 90 + 30); return spark(x, y, 8); }),
];

const skyDownMissile = () => at(0, 36, 1, 180, () => flame(0, 0, 24, 36)) + rocket(0, -3, 1, 0, "white", "coral", "coral") + at(0, 0, 0.34, 0, () => solid(heartShape, "red", 4));

/**
 * Frames of one animation take the same array, so they can't differ in size and jump.
 */
const tip = [130, 56], line4 = [256, 120], burst = [134, 134];
/** The pictures of one animation share their size and their middle; `box` is what they show, `scale` how large. */
const frame = ([draw, box, scale = 1]) => {
  // With a box the view is centred on 0,0: tip gives -65, -28, 130, 56. Without one it is taken
  // from the finished drawing, which suits single pictures, as frames could then differ in size.
  const svg = figure(() => [draw()]), view = box ? [-box[0] / 2, -box[1] / 2, ...box] : viewBox(svg);
  // scale changes the finished size but not the view, so drawings keep their own units: burst at
  // 0.7 gives 93.8, rounded to 94.
  return withView(svg, view, Math.round(view[2] * scale), Math.round(view[3] * scale));
};
/**
 * A row is drawing, box and scale; undefined keeps the place of the box when only a scale is
 * given. The drawing must be a function, so shield, which returns a finished drawing, needs a
 * wrapper that red(0) doesn't.
 */
export default within("frames", each({
  tankboss_bullseye_01: [red(0), tip], tankboss_bullseye_02: [red(1), tip], tankboss_bullseye_03: [red(2), tip],
  mechforce_bullseye_blue_1: [blue(0), tip], mechforce_bullseye_blue_2: [blue(1), tip], mechforce_bullseye_blue_3: [blue(2), tip],
  tankboss_hatchet_01: [saw, [104, 104], 0.5], tankboss_hatchet_02: [sawStuck, undefined, 0.5],
  tankboss_crater: [crater, undefined, 0.7], building_crater: [ruins],
  shield_full: [() => shield(false), [96, 104]], shield_crack: [() => shield(true), [96, 104]],
  nautilusbuddy: [whirl, [168, 168]],
  dai: [blazeLine(0), line4], dai2: [blazeLine(1), line4], dai3: [blazeLine(2), line4], dai4: [blazeLine(3), line4],
  bao1: [white[0], burst, 0.7], bao2: [white[1], burst, 0.7], bao3: [white[2], burst, 0.7], bao4: [white[3], burst, 0.7],
  skyDownMissile: [skyDownMissile, undefined, 0.5],
}, frame));
