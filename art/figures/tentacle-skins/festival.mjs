// Two feasts that dress the cobra: the dragon boat race and the moon festival.
import { Tentacle } from "../tentacles/src/figure.mjs";
import { cheeks, rows } from "../tentacles/src/bits.mjs";
import { blob, ell, poly, sym, tube } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { mooncake, zongzi } from "./src/food.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Builds two festive costumes on the same cobra base, each method filling one `Tentacle` and
 * returning it. Both decorate the neck, then add the same set of parts: hood, tongue, jaw, end,
 * eyes and brows. Strings made by local helpers are nested with `group` and joined back to front.
 * The scale pattern here serves both neck and hull: seven arcs per row, with odd rows moved half a
 * scale sideways so that they interlock.
 */
const scales = (colour, from, to, w) => line(rows(from, to, 10, (y, i) => [-3, -2, -1, 0, 1, 2, 3].map((k) => `M${(k + (i % 2) / 2 - 0.5) * w} ${y}q${w / 2} 13 ${w} 0`).join("")), colour, 2.4);

export default costumes({ dragonboat: "cobra", moonrabbit: "cobra" }, {
  // Carved prow, hull with paddles, drum.
  dragonboat() {
    const f = new Tentacle("dragonboat", { width: [25, 17], scale: 0.92 });
    // With a width of 14, even rows run from x -49 to 49 and odd rows from -42 to 56, well past
    // the neck's own width.
    f.root().neck("racing", { gem: "teal", deco: scales("#FFC533", -150, -30, 14) });
    // One paddle goes through `shared` because the hood places it six times. The blade starts at x
    // 32 and covers the end of the shaft at 40.
    const paddle = f.shared(line("M-4 0H40", "#9C5C38", 4.6) + f.puff(poly([[32, -2], [42, -9], [64, -9], [64, 9], [42, 9], [32, 2]], [2, 5, 4, 4, 5, 2]), "tan", 2, { inner: fill("M47 -20H55V20H47Z", "#14877F") }));
    const hull = blob(sym([[0, -58], [30, -54], [44, -38], [44, -8], [33, 24], [16, 48], [0, 64]]), 0.9);
    // Scaling about the origin nests the hull in itself: its half width of 44 becomes 35.2 at 0.8
    // and 29.9 at 0.68, leaving a gold rim. The lift of 1 is applied after the scaling, so it is
    // the same for both.
    const inside = (k, m, o) => group(f.puff(hull, m, 5, o), `translate(0 -1) scale(${k})`);
    // The flip is the outermost transform, so it also acts on the offset: x 20 becomes 18 on the
    // right and -18 on the left. Paddles go first so that the hull hides their handles, and the
    // drum goes last.
    f.end("hood", [0, 10], mirror((q) => [[20, -34, -24], [21, -13, -4], [15, 9, 16]].map(([x, y, t]) => group(paddle, `scale(${q * 0.9} 1) translate(${x} ${y}) rotate(${t})`)).join(""))
      + f.puff(hull, "racing", 5, { inner: scales("#FFC05A", -58, 66, 13) }) + inside(0.8, "gold") + inside(0.68, "brown", { inner: line("M-60 -8H60M-60 18H60M-60 38H60", "#F4C68A", 8) })
      + f.puff(ell(0, 21, 17.5, 16), "racing", 3) + f.puff(ell(0, 19.5, 13.5, 12), "cream", 2.4) + line("M-4 19.5c0 -6 8 -6 8 0c0 5 -6 5 -6 1", "#E9353F", 2.8));
    f.end("tongue", [0, -80], group(zongzi(f), "translate(0 -14) scale(.8)"), { at: [0, -84] });
    // The side branch precedes the main beam, which covers the joint. Each `tube` takes one radius
    // per point, tapering to 1.6 at the tips.
    const antler = f.puff(tube([[4, -8], [6, -20], [15, -27]], [4.5, 3.6, 1.6]), "gold", 2) + f.puff(tube([[-6, 12], [-1, 2], [4, -10], [1, -24], [5, -35]], [6, 6, 5, 4, 1.6]), "gold", 2.4);
    // The turn happens before the flip, so a plain 14 leans both antlers outwards.
    f.end("jaw", [0, -66], mirror((q) => group(antler, `translate(${q * 22} -2) scale(${q} 1) rotate(14)`)), { at: [0, -64] });
    const mane = poly([[-8, -34], [10, -30], [24, -34], [17, -18], [30, -12], [17, -3], [25, 10], [8, 10], [4, 22], [-8, 12]], 3);
    // The mane lies behind the head. The snout comes after fangs and whiskers to hide their roots,
    // and the nostrils follow it. Teeth and whiskers are mirrored by multiplying x with q, not by
    // a flip.
    f.end("end", [0, 0], mirror((q) => group(f.puff(mane, "teal", 3.5), `translate(${q * 27} -26) scale(${q} 1)`))
      + f.puff(blob(sym([[0, -80], [20, -76], [34, -58], [35, -38], [33, -16], [20, 2], [0, 7]])), "racing", 6) + f.puff(poly([[0, -84], [9, -70], [0, -54], [-9, -70]], 2), "gold", 2)
      + fill(blob(sym([[0, -18], [25, -20], [22, -6], [10, 1], [0, 2]])), "#6A0F33") + fill(ell(0, -2, 9, 4), "#FF6F8E") + mirror((q) => fill(poly([[q * 13, -14], [q * 17, -4], [q * 21, -14]], 1), "#FFF"))
      + mirror((q) => f.puff(tube([[q * 22, -20], [q * 34, -14], [q * 42, -18], [q * 47, -27]], [3.6, 3.4, 2.6, 1.2]), "sun", 1.6))
      + f.puff(blob(sym([[0, -34], [12, -39], [27, -32], [28, -19], [14, -13], [0, -15]])), "gold", 4) + mirror((q) => fill(ell(q * 12, -25, 4.4, 3.4, q * -20), "#8E3A06")) + shine(-15, -70, 6, 2.6, -34, 0.7));
    f.end("eyes", [0, -46], f.eyes(16, -48, 0.54));
    f.end("brows", [0, -58], f.brows(18, -62, 12, "white", { length: 13, width: 5, paint: "#FFF" }));
    return f;
  },

  // The rabbit in the moon, with a mooncake ready.
  moonrabbit() {
    const f = new Tentacle("moonrabbit", { width: [25, 17], scale: 0.92 });
    // The range is positive here and y is negated in the path, unlike the dragon's neck, which
    // passes negative bounds. Swirls start at x -4 on even rows and -14 on odd ones.
    f.root().neck("jade", { gem: "red", deco: rows(40, 130, 15, (y, i) => line(`M${i % 2 ? -14 : -4} ${-y}c0 -6 8 -6 8 0c0 4 -5 4 -5 1`, "#FFE9A8", 2)) });
    const cloud = f.puff(blob([[-6, 12], [-10, 2], [-2, -5], [6, -14], [18, -12], [24, -4], [34, -4], [38, 6], [32, 13], [12, 14]]), "white", 3.5, { paint: "#F4F9FF" }) + line("M8 4c0 -8 11 -8 11 -1c0 5 -7 5 -7 1", "#9AC8F0", 2.4);
    // The clouds overlap the moon's lower edge, and the smaller third one lies in front of the
    // pair. Craters are 0.9 as high as they are wide.
    f.end("hood", [0, 10], f.puff(ell(0, -14, 56), "sun", 8, { shade: 0.5, inner: [[-42, -30, 7], [-34, -46, 4], [43, -22, 8], [36, -44, 5], [-45, -8, 4]].map(([x, y, r]) => fill(ell(x, y, r, r * 0.9), "#F7A416", { opacity: 0.45 })).join("") })
      + group(cloud, "translate(24 26)") + group(cloud, "translate(-24 26) scale(-1 1)") + group(cloud, "translate(-14 38) scale(.86)"));
    f.end("tongue", [0, -80], group(mooncake(f), "translate(0 -14) scale(.78)"), { at: [0, -84] });
    const ear = blob([[-8, 8], [-11, -16], [-8, -38], [0, -48], [9, -38], [12, -16], [8, 8]]), pink = blob([[-4, 4], [-5, -16], [-3, -32], [1, -38], [5, -30], [6, -14], [4, 4]]);
    // These ears are turned but not flipped, so the angle itself needs the sign of q to make them
    // lean apart.
    f.end("jaw", [0, -66], mirror((q) => group(f.puff(ear, "white", 4) + fill(pink, "#FF9FC0"), `translate(${q * 17} 2) rotate(${q * 12})`)), { at: [0, -64] });
    // Five petals, 72 degrees apart, fill the circle. Each is centred 5 above the origin with a
    // height radius of 5, so they meet in the middle, where the yellow dot covers the joint.
    const flower = [0, 72, 144, 216, 288].map((t) => group(f.puff(ell(0, -5, 4, 5), "orange", 1.2), `rotate(${t})`)).join("") + fill(ell(0, 0, 2.8), "#FFF3A0");
    // Both bow halves start at x 0 and meet under the gold disc. The leaf comes before the flower
    // so that only its outer end shows.
    f.end("end", [0, 0], f.puff(blob(sym([[0, -73], [20, -70], [34, -54], [40, -32], [36, -14], [20, 0], [0, 4]])), "white", 7) + cheeks(26, -22, 7.5, 5) + f.puff(blob([[-4.5, -29], [4.5, -29], [0, -23]]), "pink", 1.2) + line("M0 -24V-20M-7 -20C-5 -15 0 -15 0 -20C0 -15 5 -15 7 -20", "#8A3A6C", 2.4)
      + mirror((q) => f.puff(blob([[0, 4], [q * 12, -5], [q * 24, -4], [q * 24, 13], [q * 12, 14]], 0.9), "red", 2.6)) + f.puff(ell(0, 5, 7), "gold", 2) + line("M-4 7H4", "#B85E00", 2) + shine(-16, -62, 8, 3.4, -28, 0.95)
      + f.puff(ell(40, -57, 4.6, 8, 50), "green", 1.6) + group(flower, "translate(31 -63) scale(1.1)"));
    f.end("eyes", [0, -46], f.eyes(17, -40, 0.56, { kind: "bead" }));
    f.end("brows", [0, -58], f.brows(17, -57, -6, "grey", { length: 7, width: 3, paint: "#A99CD0" }));
    return f;
  },
});
