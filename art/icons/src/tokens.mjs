// Things that icons of several sets show.
import { at, ball, ell, flat, line, poly, shine, smooth, solid, spark, star } from "./bits.mjs";

/** A jigsaw piece, 0,0 in the middle. Sides from the top, clockwise: 1 a knob, -1 a socket, 0 straight. */
export const jigsaw = (r = 40, [top, right, low, left] = [1, 1, -1, -1]) => {
  const k = r / 40, p = (x, y) => `${(x * k).toFixed(1)} ${(y * k).toFixed(1)}`, side = (a, out) => {
    // One side from corner to corner with a knob (out 1) or a socket (out -1) in its middle.
    // Sockets are smaller than knobs: they would hide too much of a picture.
    const z = out < 0 ? 0.74 : 1, [c, s] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)], q = (x, y) => p(x * c - y * s, x * s + y * c), y = -40, h = out;
    const r = (x, d) => q(x * z, y - d * h * z);
    return `${out ? `L${r(-9, 0)}C${r(-4, 0)} ${r(-5, 5)} ${r(-8, 8)}C${r(-16, 17)} ${r(-9, 25)} ${r(0, 25)}C${r(9, 25)} ${r(16, 17)} ${r(8, 8)}C${r(5, 5)} ${r(4, 0)} ${r(9, 0)}` : ""}L${q(32, y)}C${q(37, y)} ${q(40, y + 3)} ${q(40, y + 8)}`;
  };
  return `M${p(-32, -40)}${side(0, top)}${side(90, right)}${side(180, low)}${side(270, left)}Z`;
};

export const universal = (glints = true) => {
  const facets = flat("M-60 -80L-8 -6L-60 60Z", "#FFF", 0.34) + flat("M-60 -80L60 -50L-8 -6Z", "#FFF", 0.2) + flat("M-8 -6L80 20L20 80L-60 60Z", "#40159A", 0.2) + flat("M-8 -6L80 -50L80 20Z", "#F0D4FF", 0.16) + line("M-8 -6L-60 60M-8 -6L80 20M-8 -6L60 -50M-8 -6L-60 -80M-8 -6L20 80", "#F6E6FF", 1.6, 0.5);
  return at(0, 0, 1, -8, () => solid(jigsaw(), "crystal", 5, facets) + at(0, 3, 1, 8, () => flat(star(21, 0.52), "#5A22B8", 0.8)) + at(0, 0, 1, 8, () => solid(star(21, 0.52), "gold", 3)) + shine(-30, -30, 7, 3.4, -42, 0.95)) + (glints ? spark(44, -44, 13) + spark(-46, 36, 8) : "");
};

/** The lock of a fine box. */
export const clasp = (hue, stone) => () => solid(poly([[-11, -11], [11, -11], [11, 7], [0, 15], [-11, 7]], 5), hue, 2.6) + ball(0, -0.6, 5.2, stone, 1.4);
/** A dumpling in its leaf, tied with a red string; 0,0 is its middle, about 110 wide. */
export const dumpling = () => solid(smooth([[0, -48], [-12, -42], [-34, -4], [-56, 30], [-50, 42], [0, 47], [50, 42], [56, 30], [34, -4], [12, -42]], true, 0.15), "cream", 5, flat(ell(0, -20, 40, 50), "#FFF", 0.75) + line("M-8 -34L-3 -32M5 -26L9 -29M-14 -20L-9 -19M0 -14L5 -13M12 -14L15 -10M-4 -4L0 -6", "#D9BFA0", 2.6, 0.8)) + solid(ell(0, -42, 10, 8.5), "orange", 2) +
  solid(smooth([[-56, 30], [-38, 0], [-22, -12], [0, 10], [22, -12], [38, 0], [56, 30], [50, 43], [0, 48], [-50, 43]], true, 0.13), "green", 5, line("M-44 8C-20 22 -8 36 -2 50M44 8C20 22 8 36 2 50M-30 -6C-16 10 -4 28 0 50M30 -6C16 10 4 28 0 50", "#12603E", 2.4, 0.45)) +
  line("M-50 22C-24 32 24 32 50 22", "#8E1238", 8) + line("M-50 20.500C-24 30.500 24 30.500 50 20.500", "#F04B4B", 5) +
  [-1, 1].map((s) => solid(smooth([[0, 27], [s * 10, 16], [s * 22, 18], [s * 20, 31], [s * 8, 32]]), "red", 2)).join("") + solid(ell(0, 27, 5.5), "red", 1.6) + shine(-12, -24, 3.4, 8, 30, 0.9);
