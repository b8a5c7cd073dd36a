// Animals of the land, and the dragon. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, ell, poly, sym, tube } from "./src/shape.mjs";
import { fill, group, line, mirror, shine } from "./src/paint.mjs";
import { cheeks, rows, teeth } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

/**
 * Each method builds one Tentacle and returns it. figures() calls it without arguments, takes the
 * markup from body() and writes the method's name into the SVG title, so renaming a method changes
 * its picture.
 */
export default figures({
  porcupine() {
    const f = new Tentacle("porcupine", { scale: 0.96 });
    f.root().neck("tan", { gem: "orange", deco: fill("M-30 20L-30 -200H-5L-6 20Z", "#9C5C38", { opacity: 0.75, filter: f.blur(2) }) });
    // The tip stands at -l and w is half the width. The cream band starts at 58% of the length and
    // ends 4 past the tip: for the tall quill (50, 11) it covers y -29 to -54 and is 44 wide, more
    // than the quill itself.
    const quill = (l, w) => f.shared(f.puff(blob([[-w * 0.7, 10], [-w, -l * 0.25], [0, -l], [w, -l * 0.25], [w * 0.7, 10]], 0.62), "brown", 3, { inner: fill(`M${-w * 2} ${-l * 0.58}H${w * 2}V${-l - 4}H${-w * 2}Z`, "#FFE9BE", { filter: f.blur(2) }) }));
    const low = quill(31, 9.5), tall = quill(50, 11);
    // Transforms apply from right to left: the quill moves up by r, turns by t, then moves to the
    // centre 0 -30, which leaves it on a circle pointing outward. With r 30 and t 90 its origin
    // lands on 30 -30.
    const set = (one, turns, r) => turns.map((t) => group(one, `translate(0 -30) rotate(${t}) translate(0 ${-r})`)).join("");
    f.end("quills", [0, -20], set(low, [-136, 136, -112, 112, -88, 88, -64, 64], 30));
    // The joint works out in numbers what set() does with transforms, so the centre -30 and the
    // radius 28 must agree in both. For t 33 it is about 15.2 -53.5. Ids follow the list order, so
    // the middle quill is spike-3.
    [-33, 33, 0].forEach((t, i) => f.end(`spike-${i + 1}`, [Math.sin((t * Math.PI) / 180) * 28, -30 - Math.cos((t * Math.PI) / 180) * 28], set(tall, [t], 28)));
    f.end("end", [0, 0], f.puff(blob(sym([[0, -68], [24, -62], [40, -42], [39, -18], [24, 4], [0, 11]])), "brown", 6) + mirror((q) => f.puff(ell(q * 25, -50, 9.5, 10), "tan", 3) + fill(ell(q * 25, -49, 5, 6), "#FF9FB4"))
      + f.puff(blob(sym([[0, -42], [12, -53], [27, -45], [33, -27], [26, -6], [12, 6], [0, 8]])), "tan", 6, { inner: fill(ell(0, 0, 22, 17), "#FFF8E4", { filter: f.blur(3) }) }) + cheeks(25, -12) + line("M-6 -4C-2 1 2 1 6 -4", "#7A3A1C", 2.8));
    f.end("eyes", [0, -28], f.eyes(15, -29, 0.53));
    f.end("nose", [0, -14], f.puff(ell(0, -14, 7.5, 6), "dark", 2) + shine(-2, -17, 2.6, 1.5, -20, 0.85));
    return f;
  },

  trex() {
    const f = new Tentacle("trex", { joints: [0, 34, 56, 76], width: [29, 22], scale: 0.92 });
    const bands = (list) => list.map(([x, y, l, t]) => group(fill(poly([[0, -7], [l, 0], [0, 7]], 2.5), "#0B5260", { opacity: 0.55 }), `translate(${x} ${y}) rotate(${t})`)).join("");
    f.root().neck("jade", { gem: "orange", studs: true, deco: fill("M7 20L6 -200H40V20Z", "#FFF3C8", { opacity: 0.85, filter: f.blur(2) }) + bands([[-30, -48, 22, 4], [-30, -64, 22, 4]]) });
    // The arm is drawn for the right side and flipped by scale(q 1). Its offset stands in the
    // joint and again in the transform, so change both together. The claws come first, so the arm
    // paints over them where they meet.
    for (const [id, q] of [["arm-left", -1], ["arm-right", 1]]) f.part(id, [q * 20, -58], group(teeth([[25, 4, 7, 9, 118], [27, -2, 7, 9, 92]], "#FFF3D0") + f.puff(tube([[-4, 0], [10, 5], [17, 1], [24, -1]], [7, 6.5, 5.5, 5]), "jade", 2.6), `translate(${q * 20} -58) scale(${q} 1)`), { parent: "neck-2" });
    // The tip points up at turn 0. Turns of 84 to 98 point it right, out of the skull, and -80 to
    // -88 point it left, out of the jaw.
    const tooth = (x, y, turn, size = 1) => group(f.puff(poly([[-6, 3], [0, -13], [6, 3]], [2, 1.5, 2]), "cream", 1.6, { light: 0.9, shade: 0.45 }), `translate(${x} ${y}) rotate(${turn}) scale(${size})`);
    const mouth = blob([[0, -10], [-10, -50], [-8, -92], [8, -104], [30, -96], [34, -60], [28, -20]]);
    // The head is in profile with its snout up. The dark mouth and the tongue belong to the jaw
    // and move with it, and the jade shape comes last to cover the roots of the teeth.
    f.end("jaw", [18, -22], fill(mouth, "#8A1238") + f.puff(blob([[12, -24], [8, -48], [10, -74], [19, -84], [26, -64], [26, -34]]), "pink", 4) + tooth(26, -82, -80, 1.15) + tooth(24, -67, -84, 1.1) + tooth(24, -53, -88, 0.95)
      + f.puff(blob([[4, 4], [16, -20], [22, -48], [22, -80], [30, -97], [42, -92], [47, -66], [45, -36], [36, -8], [18, 10]]), "jade", 6, { inner: fill(blob([[36, -120], [60, -100], [60, 10], [24, 20], [37, -40]]), "#FFF3C8", { filter: f.blur(3) }) }), { turn: 9 });
    f.end("end", [0, 0], tooth(4, -100, 84, 1.4) + tooth(2, -84, 88, 1.35) + tooth(2, -69, 92, 1.2) + tooth(4, -55, 98, 1)
      + f.puff(blob([[-20, 12], [-34, -8], [-42, -32], [-49, -50], [-42, -64], [-43, -88], [-35, -108], [-17, -117], [0, -113], [7, -100], [3, -82], [3, -60], [10, -42], [27, -26], [28, -2], [14, 12], [0, 15]]), "jade", 8, { inner: bands([[-46, -6, 26, -14], [-50, -28, 24, 0], [-50, -74, 20, 6], [-46, -92, 17, 14]]) })
      + fill(ell(-21, -106, 2.8, 4, 24), "#0B5260") + shine(-33, -84, 3, 8, 10, 0.5));
    f.end("eyes", [-18, -48], group(f.eye("fire"), "translate(-18 -47) rotate(10) scale(.6)") + group(f.puff(blob([[-20, 3], [-12, -9], [6, -9], [20, 5], [4, 1]]), "jade", 2.4, { paint: "#126A68" }), "translate(-19 -59) rotate(18)"));
    return f;
  },

  elephant() {
    const f = new Tentacle("elephant", { joints: [0, 34, 46, 58], width: [27, 21], scale: 1 });
    f.root().neck("grey", { gem: "royal", studs: true });
    const ear = blob([[-6, -26], [12, -42], [38, -40], [52, -16], [46, 12], [28, 24], [8, 18], [-4, 8]]), pink = blob([[3, -18], [15, -31], [34, -30], [43, -13], [37, 8], [24, 15], [8, 10]]);
    // The ear is drawn around 0 0 and placed through `at`, so the transform holds just the flip,
    // unlike the arms of the trex, which carry their offset in the drawing.
    for (const [id, q] of [["ear-left", -1], ["ear-right", 1]]) f.end(id, [q * 34, -36], group(f.puff(ear, "grey", 6) + f.puff(pink, "pink", 4, { shade: 0.4 }), `scale(${q} 1)`), { at: [q * 32, -36] });
    f.end("end", [0, 0], mirror((q) => f.puff(tube([[q * 17, -4], [q * 26, 8], [q * 38, 8], [q * 46, -5]], [7, 7, 5, 1.6]), "cream", 2.4)) + f.puff(blob(sym([[0, -76], [26, -73], [44, -54], [46, -28], [33, -2], [14, 9], [0, 10]])), "grey", 8) + cheeks(34, -13, 7, 5) + shine(-29, -61, 8, 4, -36, 0.75)
      + fill(ell(2, -26, 24, 22), "#424E8C", { opacity: 0.4, filter: f.blur(4) }));
    f.end("eyes", [0, -36], f.eyes(29, -36, 0.56));
    // The trunk is a chain of its own, drawn in one piece and cut at its joints.
    const joints = [76, 112, 144, 172], half = (y) => 19 - (y - 76) * 0.07, top = 224;
    // half() gives the half widths at the joints: 16.48 at 112, 14.24 at 144 and 12.28 at 172.
    // Beyond the last joint the tube flares to 18 at its tip.
    const d = tube([[0, -60], [0, -76], [0, -112], [0, -144], [0, -172], [0, -198], [0, -214], [0, -top]], [17, 19, half(112), half(144), half(172), 12, 15.5, 18]);
    const art = f.shared(f.puff(d, "grey", 6, { paint: f.vertical("trunk", [[0, "#94A1D0"], [0.35, "#AEBAE4"], [1, "#DCE4FC"]], -60, -215), light: 0.5, inner: rows(88, 214, 13, (y) => line(`M-18 ${-y}C-7 ${-y + 5} 7 ${-y + 5} 18 ${-y}`, "#5E6CA4", 2.4, { opacity: 0.5 })) }));
    // The first piece is cut by hand: its edge leaves the joint at -112, 16.5 to either side, and
    // rises to -128.5 in the middle, nearly a half circle around that joint. This overlap keeps
    // the bend closed when trunk-2 turns. The 16.5 is half(112) rounded, so redo it when half() or
    // the joints change. Each piece hangs on the one before it, the first on the head.
    joints.slice(0, 3).forEach((a, i) => f.part(`trunk-${i + 1}`, [0, -a], i ? f.slice(a, joints[i + 1], art, half) : f.clip("M-40 -50V-112H-16.5C-16.5 -134 16.5 -134 16.5 -112H40V-50Z", art), { parent: i ? `trunk-${i}` : "end" }));
    // This cut bulges 12 below its joint, with half(172) rounded to 12.3 as its half width, then
    // widens to 40 so that the flared tip stays whole.
    f.part("trunk-end", [0, -172], f.soft(172, f.clip("M-12.3 -172C-12 -156 12 -156 12.3 -172L40 -190V-260H-40V-190Z", art)) + f.puff(ell(0, -top + 1, 17, 7), "pink", 2) + mirror((q) => fill(ell(q * 6.5, -top + 1, 4.6, 3.4), "#7A2A5C")), { parent: "trunk-3" });
    return f;
  },

  dragon() {
    const f = new Tentacle("dragon", { joints: [0, 36, 62, 86, 106], width: [30, 21], scale: 1.12 });
    // q flips the wing and the factors enlarge it: the tip at 52 -52 lands 65 across and 67.6 up
    // from the joint. The tube is painted last, over the membrane's upper edge.
    const wing = (q) => group(f.puff(poly([[0, 4], [16, -34], [52, -52], [44, -32], [62, -22], [46, -12], [52, 6], [34, 2], [28, 18], [14, 8]], 3.5), "pink", 4, { inner: line("M4 2L20 -32L52 -50M18 -28L58 -20M14 -16L50 4M10 -6L28 16", "#8A1F78", 3.2, { opacity: 0.55 }) }) + f.puff(tube([[0, 4], [8, -16], [17, -33], [34, -45], [52, -52]], [6, 5.5, 5, 3.6, 1.6]), "dragon", 2.4), `scale(${q * 1.25} 1.3)`);
    for (const [id, q] of [["wing-left", -1], ["wing-right", 1]]) f.part(id, [q * 12, -70], group(wing(q), `translate(${q * 12} -70)`), { parent: "neck-2" });
    const plates = rows(44, 170, 12, (y) => line(`M-8 ${-y}C-3 ${-y + 5} 5 ${-y + 5} 10 ${-y}`, "#FFC533", 9) + line(`M-11 ${-y + 5}C-4 ${-y + 10} 6 ${-y + 10} 13 ${-y + 5}`, "#C06A10", 1.8, { opacity: 0.7 }));
    f.root().neck("dragon", { gem: "orange", studs: true, deco: plates });
    // Three flames lie inside one another, with tips at -148, -116 and -78 before the shift by
    // -88.
    f.end("fire", [0, -84], group(f.puff(blob([[-8, 6], [-13, -30], [-24, -62], [-32, -92], [-25, -112], [-13, -110], [-8, -132], [5, -148], [14, -126], [26, -122], [33, -96], [24, -62], [13, -30], [8, 6]]), "orange", 6, { light: 0.4 })
      + fill(blob([[-5, 4], [-8, -30], [-17, -64], [-18, -88], [-7, -92], [0, -116], [9, -95], [19, -86], [16, -60], [8, -30], [5, 4]]), "#FFD84A") + fill(blob([[-3, 2], [-5, -28], [-9, -54], [0, -78], [9, -54], [5, -28], [3, 2]]), "#FFFBE0"), "translate(0 -88)"), { slot: "fire", look: "fire" });
    const frill = poly([[-4, -13], [22, -18], [15, -4], [28, 4], [13, 9], [16, 23], [-6, 13]], 4);
    // rotate(14) acts before the flip, so one angle tilts the two sides as mirror images.
    f.end("frill", [0, -14], mirror((q) => group(f.puff(frill, "pink", 3.5), `translate(${q * 27} -14) scale(${q} 1) rotate(14)`)));
    f.end("horns", [0, -38], mirror((q) => group(f.puff(tube([[-4, 4], [8, 0], [19, -6], [26, -19], [26, -35], [20, -50]], [9, 9, 8, 6.5, 4.4, 1.2]), "gold", 3.5, { inner: line("M12 -12L18 2M17 -17L32 -12M17 -28L34 -28", "#C06A10", 2.2, { opacity: 0.55 }) }), `translate(${q * 27} -38) scale(${q} 1)`)));
    f.end("jaw", [0, -60], f.puff(blob(sym([[0, -26], [15, -23], [24, -6], [20, 12], [0, 16]])), "pink", 3.5) + teeth([[-14, -18, 9, 12, -6], [14, -18, 9, 12, 6]]), { at: [0, -68] });
    // Both halves of the outline are written out, so moving a point on one side means moving its
    // twin. The diamonds are 15 high and 14 apart, so neighbours overlap by 1.
    f.end("end", [0, 0], f.puff(blob([[0, -80], [9, -86], [20, -87], [27, -77], [25, -62], [30, -50], [38, -36], [34, -15], [20, -1], [14, 9], [0, 12], [-14, 9], [-20, -1], [-34, -15], [-38, -36], [-30, -50], [-25, -62], [-27, -77], [-20, -87], [-9, -86]]), "dragon", 7, { inner: [-24, -10, 4].map((y) => fill(poly([[0, y - 9], [8, y + 2], [0, y + 6], [-8, y + 2]], 2.5), "#FFC533")).join("") }) + mirror((q) => fill(ell(q * 16, -76, 4, 3, q * 30), "#4A0F78")) + shine(-13, -62, 6, 4, -10, 0.45));
    f.end("eyes", [0, -39], f.eyes(18, -39, 0.55, { kind: "fire", turn: -14 }));
    f.end("brows", [0, -52], f.brows(19, -52, 18, "dragon", { length: 14, width: 5.2, paint: "#5C1E9C" }));
    return f;
  },
});
