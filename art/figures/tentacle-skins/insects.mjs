// Bees as machines.
import { Machine, cog, seam } from "./src/machine.mjs";
import { cheeks } from "../tentacles/src/bits.mjs";
import { blob, ell, poly, sym, tube } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Builds two bee costumes on `Machine`, with striped or plain rings below and a head, tail, wings
 * and sting parts above. Each method draws a shape once per side or mirrors it through q, -1 for
 * left and 1 for right, and returns the finished figure. Sting parts name the tail as their
 * parent, although the tail is drawn by the following call. Wings, stings and crown are drawn
 * around their own anchors.
 */
export default costumes({ mechabee: "bee", mechaqueen: "queen_bee" }, {
  // A drone with rotors, position lights and a drill.
  mechabee() {
    const f = new Machine("mechabee", { scale: 0.84 });
    f.cup = ["gun", "#FFD84A"];
    // Both hoops are made once, and the ring callback reuses their strings on each call.
    const pair = [f.hoop("sun"), f.hoop("black")];
    // The black hoop sits 10 above the yellow one, half of the step of 20. Change the two together
    // to keep the bands even.
    f.root().rings(() => pair[0] + group(pair[1], "translate(0 -10) scale(.97)"), { gem: "spark", step: 20 });
    // The tinted disc and the dark ring use the same ellipse and must stay equal. The blades lie
    // between them, and the hub goes on top.
    const rotor = f.puff(tube([[-4, 2], [14, -6], [32, -10]], [6.5, 5.5, 5]), "gun", 2.2) + f.puff(blob([[26, -4], [27, -15], [41, -15], [42, -4], [34, 0]]), "sun", 2.2)
      + fill(ell(34, -17, 29, 10.5), "#C8F6FF", { opacity: 0.75 }) + f.puff(blob([[34, -17], [44, -25], [58, -22], [46, -17], [34, -17], [24, -9], [10, -12], [22, -17]]), "spark", 1.6) + line(ell(34, -17, 29, 10.5), "#343E6C", 4.6) + line("M6 -20C10 -25 20 -27 30 -28", "#A6B2DC", 1.8) + f.puff(ell(34, -18, 4.4, 3.6), "sun", 1.2);
    for (const [id, q] of [["wing-left", -1], ["wing-right", 1]]) f.end(id, [q * 20, -34], group(rotor, `scale(${q} 1)`), { at: [q * 24, -30] });
    // The base reaches 8 below the anchor, to y -94, so it overlaps the top of the tail at -102
    // and leaves no gap.
    f.end("sting", [0, -96], f.metal(poly([[-8, 8], [0, -19], [8, 8]], [2, 1, 2]), "chrome", 2, { inner: line("M-10 4L10 -1M-8 -3L8 -8M-6 -10L6 -14", "#37447E", 2.2) }), { at: [0, -102], parent: "tail" });
    // The light bars sit on the crest of the dark bands: a curve from -82 with control points at
    // -88 peaks at -86.5, and the lower one at -66.5.
    f.end("tail", [0, -44.4], f.metal(blob(sym([[0, -102], [15, -98], [27, -80], [29, -62], [22, -38], [0, -30]])), "sun", 6, { inner: line("M-40 -82C-14 -88 14 -88 40 -82M-40 -62C-14 -68 14 -68 40 -62", "#26264C", 9) + line("M-9 -86.500H9M-9 -66.500H9", "#8CF6FF", 3.5) }) + shine(-12, -94, 4, 2.6, -40, 0.9));
    // Each lamp covers the end of its stalk. The sign of q picks red for the left and green for
    // the right.
    f.end("antennae", [0, -46], mirror((q) => line(`M${q * 20} -44L${q * 30} -62`, "#56628F", 4) + f.lamp(q * 31, -65, 5.5, q < 0 ? "red" : "green", "")));
    f.end("end", [0, 0], f.metal(blob(sym([[0, -62], [22, -59], [37, -42], [37, -18], [24, 1], [0, 8]]), 0.9), "sun", 6, { inner: fill("M-60 -14C-20 -6 20 -6 60 -14V30H-60Z", "#32386A") + seam("M-50 -52C-14 -46 14 -46 50 -52", "#BC6408") }) + [-7, 0, 7].map((x) => line(`M${x} -5V1`, "#FFD84A", 3)).join("") + shine(-18, -53, 6, 2.6, -26, 0.9));
    f.end("eyes", [0, -30], f.lenses(16, -29, 0.56, { rim: "chrome" }));
    return f;
  },

  // Her majesty's musical clock.
  mechaqueen() {
    const f = new Machine("mechaqueen", { width: [26, 18], scale: 0.98 });
    f.cup = ["rose", "#D8B4FF"];
    f.root().rings(() => f.hoop("rose"), { gem: "violet", core: "violet" });
    // Two wing sizes times two sides give four parts, with ids such as `wing-low-left`.
    for (const [id, y, l, w, turn] of [["wing", -36, 60, 24, -34], ["wing-low", -18, 44, 17, 14]])
      for (const [side, q] of [["left", -1], ["right", 1]]) {
        // All points but the root scale with length and width, so one outline fits both sizes. For
        // 60 by 24 the top edge passes through (27, -24).
        const d = blob([[0, -4], [l * 0.45, -w], [l * 0.85, -w * 0.8], [l, 0], [l * 0.75, w * 0.6], [l * 0.3, w * 0.4]]);
        // The colour panes run out to 1.2 times the length, 72 for the large wing, and the clip
        // trims them to the outline. The violet base fills whatever they leave bare.
        const glass = f.clip(d, fill(d, "#B58CFF") + fill(`M0 0L${l * 0.5} ${-w * 1.4}L${l * 1.2} ${-w * 1.4}Z`, "#7FE0F7") + fill(`M0 0L${l * 1.2} ${-w * 1.2}V0Z`, "#FF9FC8") + fill(`M0 0H${l * 1.2}V${w}H${l * 0.5}Z`, "#FFD97A") + fill(ell(l * 0.4, -w * 0.5, l * 0.3, w * 0.3, -20), "#FFF", { opacity: 0.4, filter: f.blur(3) }));
        // Veins and rim are drawn outside the clip, so the rim keeps its full stroke. Turning
        // before flipping raises the upper pair by 34 degrees and lowers the other by 14 on both
        // sides.
        f.end(`${id}-${side}`, [q * 20, y], group(glass + line(`M0 0L${l * 0.52} ${-w}M0 0L${l * 0.9} ${-w * 0.7}M0 0L${l} 0`, "#DE7A72", 2.2) + line(d, "#F0957E", 3.4), `scale(${q} 1) rotate(${turn})`), { at: [q * 20, y] });
      }
    f.end("stings", [0, -104], mirror((q) => f.metal(poly([[q * 9 - 7, 8], [q * 12, -24], [q * 9 + 7, 8]], [2, 1, 2]), "gold", 2.2)), { at: [0, -112], parent: "tail" });
    // The pale ellipse comes last, as a reflection over the gears. Their centres are about 24.3
    // apart against sizes of 14 and 11, so they look meshed.
    f.end("tail", [0, -48.8], f.metal(ell(0, -74, 34, 42), "rose", 5) + f.puff(ell(0, -80, 26, 29), "night", 4) + f.metal(cog(-11, -92, 14, 9), "gold", 2.5) + fill(ell(-11, -92, 5), "#3C4596") + f.metal(cog(13, -88, 11, 8), "rose", 2.2) + fill(ell(13, -88, 3.6), "#3C4596") + fill(ell(-9, -94, 17, 8, -35), "#FFF", { opacity: 0.35 }));
    f.end("antennae", [0, -46], mirror((q) => line(`M${q * 26} -42C${q * 34} -58 ${q * 40} -64 ${q * 46} -62C${q * 52} -59 ${q * 48} -52 ${q * 44} -55`, "#F0957E", 4.2)));
    // Odd points lie on the full ellipse and even ones at 0.84 of it, giving 12 scallops: point 0
    // is at x 34.4 instead of 41. The count must stay even, or two short points would meet where
    // the outline closes.
    f.end("collar", [0, 6], f.metal(blob(Array.from({ length: 24 }, (_, i) => { const a = (i / 24) * 2 * Math.PI, r = i % 2 ? 1 : 0.84; return [Math.cos(a) * 41 * r, 4 + Math.sin(a) * 17 * r]; }), 0.6), "gold", 3));
    f.end("end", [0, 0], f.metal(blob(sym([[0, -62], [23, -58], [38, -40], [38, -18], [23, 2], [0, 8]])), "violet", 7, { inner: fill(blob(sym([[0, -44], [20, -50], [34, -34], [32, -12], [14, 4], [0, 6]])), "#FFF3EC") }) + cheeks(26, -13, 7, 4.6) + f.puff(blob([[-8, -10], [-3, -13], [0, -11], [3, -13], [8, -10], [0, -3]], 0.9), "red", 1.6));
    f.end("eyes", [0, -30], mirror((q) => line(`M${q * 25} -40L${q * 34} -47M${q * 27} -34L${q * 37} -38`, "#3A1A50", 3)) + f.eyes(15.5, -29, 0.57));
    // The end jewels sit on the crown's tips, so move them along with those points. The radius of
    // 16 at the lowest point rounds the base.
    f.end("crown", [0, -52], f.metal(poly([[-27, 8], [-33, -16], [-16, -5], [0, -26], [16, -5], [33, -16], [27, 8], [0, 13]], [4, 3, 3, 3, 3, 3, 4, 16]), "gold", 3) + f.puff(poly([[0, -8], [7, 1], [0, 10], [-7, 1]], 1.5), "glass", 1.7) + mirror((q) => f.puff(ell(q * 16, 2, 3.6), "violet", 1.2) + f.puff(ell(q * 33, -17, 4.4), "glass", 1.3)) + f.puff(ell(0, -27, 5.2), "glass", 1.5), { at: [0, -56] });
    return f;
  },
});
