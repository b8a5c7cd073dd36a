// Birds. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, ell, poly, sym } from "./src/shape.mjs";
import { fill, group, line, mirror, shine } from "./src/paint.mjs";
import { beak, cheeks, feathers, henHead } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

/**
 * Draws five birds as SVG figures. Each function creates a Tentacle, gives it a root and neck, and
 * adds end pieces from back to front: combs go in before the head that hides their lower edge,
 * eyes after it. Pieces with an "at" option are drawn around their own zero, the others in place
 * on the head. The pelican's two jaws share one slot and differ by look.
 */
export default figures({
  chicken() {
    const f = new Tentacle("chicken", { scale: 0.92 });
    f.root().neck("white", { deco: feathers("#B9A9E0") });
    // The lower points go down to y = 6, below the comb's own zero, so that its foot disappears
    // behind the head added next.
    f.end("comb", [0, -66], f.puff(blob([[-15, 6], [-23, -10], [-15, -20], [-8, -15], [-6, -28], [4, -32], [11, -25], [10, -16], [19, -19], [24, -10], [14, 6]], 1), "red", 4) + shine(0, -23, 2.5, 4.5, 20, 0.5), { at: [0, -68] });
    f.end("end", [0, 0], f.puff(henHead, "white", 7) + cheeks(23, -23, 7, 4.6) + shine(-14, -62, 8, 3.4, -28, 0.95));
    f.end("eyes", [0, -43], f.eyes(14.5, -43, 0.54));
    // One lobe is drawn hanging from zero and placed twice. The turn is opposite to q, which
    // swings the lower ends apart: 16 units at 12 degrees move each tip about 3.3 outwards.
    f.end("wattles", [0, -20], mirror((q) => group(f.puff(blob([[0, -4], [6, 4], [5, 13], [0, 16], [-5, 13], [-6, 4]]), "red", 2.4), `translate(${q * 5} -17) rotate(${q * -12})`)));
    // The result is not used: beak() adds its pieces to f itself, so the place of this call among
    // the others counts.
    beak(f, [0, -27]);
    return f;
  },

  superchicken() {
    const f = new Tentacle("superchicken", { width: [26, 19], scale: 1.04 });
    // Added ahead of the root and neck, unlike the other end pieces, because the cape hangs behind
    // the whole bird.
    f.end("cape", [0, 4], f.puff(poly([[-16, -6], [16, -6], [40, 34], [50, 58], [26, 50], [10, 62], [-8, 50], [-26, 62], [-38, 48], [-54, 54], [-38, 26]], 7), "red", 6, { inner: line("M-10 0L-24 60M2 0L4 60M12 0L32 60", "#8E1238", 4, { opacity: 0.4, filter: f.blur(1.5) }) }));
    f.root().neck("white", { deco: feathers("#B9A9E0"), gem: "royal", studs: true });
    f.end("comb", [0, -64], f.puff(blob([[-19, 6], [-33, -8], [-38, -26], [-24, -22], [-24, -42], [-9, -32], [-2, -56], [11, -36], [25, -44], [25, -24], [40, -24], [33, -6], [18, 6]], 0.8), "red", 5, { inner: fill(blob([[-12, 8], [-18, -12], [-6, -16], [0, -34], [9, -18], [19, -12], [12, 8]]), "#FF9A4A", { opacity: 0.85, filter: f.blur(3) }) }), { at: [0, -64] });
    // The blue mask is part of the head piece and so moves with it. It spans about -62 to -27,
    // which leaves room for the eyes at -43.
    f.end("end", [0, 0], f.puff(blob(sym([[0, -76], [21, -72], [35, -54], [37, -30], [47, -14], [35, -8], [38, 6], [25, 4], [20, 15], [9, 8], [0, 16]])), "white", 7)
      + f.puff(blob(sym([[0, -50], [8, -56], [24, -62], [38, -57], [37, -38], [27, -27], [10, -30], [0, -36]])), "royal", 4) + shine(-14, -67, 8, 3, -24, 0.95));
    f.end("eyes", [0, -43], f.eyes(16, -43, 0.55, { turn: -4 }));
    f.end("brows", [0, -55], f.brows(17, -56, 16, "royal", { length: 14, width: 5.5, paint: "#143394" }));
    f.end("wattles", [0, -18], mirror((q) => group(f.puff(blob([[0, -4], [7, 4], [6, 16], [0, 20], [-6, 16], [-7, 4]]), "red", 2.6), `translate(${q * 6} -15) rotate(${q * -14})`)));
    beak(f, [0, -25], 1.3);
    return f;
  },

  penguin() {
    const f = new Tentacle("penguin", { scale: 0.92 });
    const flipper = blob([[0, -7], [14, -6], [29, 6], [36, 22], [24, 21], [8, 13], [-2, 8]]);
    // The white front is a strip from y = 20 up to -200, far longer than the neck, so that it has
    // no visible end at any height.
    f.root().neck("night", { gem: "glass", deco: fill("M-12 20L-8 -200H10L14 20Z", "#FFF", { filter: f.blur(1.5) }) });
    // The flipper is drawn once for the right side; scale(-1 1) mirrors it around its own joint
    // for the left.
    for (const [id, q] of [["flipper-left", -1], ["flipper-right", 1]]) f.end(id, [q * 14, 4], group(f.puff(flipper, "night", 4), `scale(${q} 1)`), { at: [q * 14, 4] });
    // The loose end is painted first, so the wrap around the neck covers the place where it is
    // fastened.
    f.end("scarf", [0, 4], f.puff(poly([[10, 2], [24, 0], [31, 24], [17, 29]], 4), "glass", 3, { inner: line("M14 20L32 15", "#FFF", 4, { opacity: 0.85 }) }) + f.puff(blob([[-22, -4], [22, -4], [25, 6], [20, 14], [0, 18], [-20, 14], [-25, 6]], 0.8), "glass", 3));
    f.end("end", [0, 0], f.puff(blob(sym([[0, -78], [22, -72], [36, -52], [37, -28], [28, -8], [14, 5], [0, 8]])), "night", 7, { inner: fill(blob(sym([[0, -50], [11, -60], [25, -55], [30, -38], [26, -19], [13, -5], [0, -2]])), "#FFF") }) + cheeks(20, -23) + shine(-15, -66, 9, 3.8, -28, 0.6));
    f.end("eyes", [0, -38], f.eyes(13.5, -38, 0.54, { kind: "bead" }));
    beak(f, [0, -25], 0.95, ["orange", "red"]);
    return f;
  },

  pelican() {
    const f = new Tentacle("pelican", { joints: [0, 36, 58, 76], width: [27, 19], scale: 1.04 });
    f.root().neck("white", { gem: "orange", studs: true, deco: feathers("#B9A9E0") });
    // The bulge b moves the outer points alone, in full at the middle and by 0.2 near the top; the
    // points at the hinge and the tip stay put. So both jaws fit the same beak. The widest point
    // is at 38 + 13 = 51 when empty and at 38 + 36 = 74 when full.
    const pouch = (b) => blob([[-4, -16], [14, -6], [30 + b, -22], [38 + b, -48], [33 + b * 0.8, -74], [22 + b * 0.2, -98], [12, -114], [2, -80]], 0.95);
    // Half of b goes to the control points, while the ends stay fixed, so a larger b bends the
    // ribs further without moving them off the beak. The value is passed separately from the
    // pouch's: 12 and 40 here against 13 and 36.
    const ribs = (b) => [0, 1, 2].map((i) => line(`M${6 + i * 8} ${-18 - i * 2}C${16 + i * 9 + b * 0.5} ${-36} ${16 + i * 8 + b * 0.5} -74 ${10 + i * 3} -100`, "#E0561A", 2.6, { opacity: 0.4 })).join("");
    f.end("jaw", [8, -20], f.puff(pouch(13), "orange", 7, { inner: ribs(12) }) + shine(41, -58, 3.4, 13, 4, 0.5), { slot: "jaw" });
    f.end("jaw-full", [8, -20], f.puff(pouch(36), "orange", 8, { inner: ribs(40) + fill(ell(48, -44, 16, 18), "#FFE9B8", { opacity: 0.7, filter: f.blur(4) }) }) + shine(58, -66, 4, 11, -18, 0.6), { slot: "jaw", look: "full" });
    f.end("tuft", [-26, -46], f.puff(blob([[-14, -54], [-30, -74], [-46, -76], [-37, -63], [-54, -57], [-41, -49], [-51, -36], [-26, -34]], 0.8), "white", 3.5));
    f.end("end", [0, 0], f.puff(blob([[-4, -68], [14, -60], [26, -38], [24, -14], [18, 8], [0, 13], [-18, 8], [-32, -12], [-36, -36], [-24, -60]]), "white", 8));
    f.end("beak", [0, -44], f.puff(blob([[-21, -50], [-9, -36], [7, -42], [12, -70], [14, -98], [23, -110], [22, -124], [8, -127], [-6, -110], [-15, -80]]), "sun", 5, { inner: fill(ell(16, -124, 14, 14), "#F04B4B", { filter: f.blur(2.5) }) }) + shine(-5, -86, 2.6, 15, 5, 0.75));
    // The head is seen from the side, so there is a single eye. It is drawn around zero and then
    // scaled and moved onto its orange patch, whose centre it shares.
    f.end("eyes", [-9, -32], fill(ell(-9, -31, 17, 18), "#FFB58A", { opacity: 0.7 }) + group(f.eye("round"), "translate(-9 -31) scale(.66)") + fill(ell(-18, -9, 7, 4.6), "#FF8FB8", { opacity: 0.65 }));
    return f;
  },
});
