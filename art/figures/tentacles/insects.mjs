// Insects: the face below, the tail raised behind it. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, ell, poly, sym } from "./src/shape.mjs";
import { fill, group, line, mirror, shine } from "./src/paint.mjs";
import { cheeks, dots, rows } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

/**
 * Draws a bee, a queen bee and a firefly from shared helpers for stripes, tails, wings and
 * antennae. The stripes are returned as art for the neck; the other helpers add named end pieces
 * to the figure they are given, so their place among the calls matters. Wings and tail go in
 * before the face, eyes after it. Heights for the neck stripes are counted upwards and negated
 * when drawn.
 */
const stripes = (from, step, colour = "#3A2A48") => rows(from, 150, step, (y) => line(`M-34 ${-y}C-12 ${-y + 6} 12 ${-y + 6} 34 ${-y}`, colour, step * 0.46, { opacity: 0.92 }));

/** Raised tail: half width, half height and middle. */
const tail = (f, [w, h, y], step, colour = "#3A2A48") => f.end("tail", [0, y + h * 0.6], f.puff(ell(0, y, w, h), "sun", 7, { inner: [0, 1, 2].map((i) => line(`M${-w - 6} ${y - h + 12 + i * step}C-14 ${y - h + 3 + i * step} 14 ${y - h + 3 + i * step} ${w + 6} ${y - h + 12 + i * step}`, colour, step * 0.48)).join("") }) + shine(-w * 0.45, y - h * 0.55, 3.6, 7, 35, 0.65));

/** Pairs of clear wings: name, height of the joint, [length, half width, turn]. */
const wings = (f, list) => {
  // One gradient is made per call and painted on each wing in the list.
  const paint = f.radial("wing", [[0, "#FFF", 0.95], [0.6, "#DDF6FF", 0.85], [1, "#9AD8F4", 0.85]], 0.35, 0.3, 0.8);
  for (const [id, y, [l, w, turn]] of list)
    for (const [side, q] of [["left", -1], ["right", 1]]) {
      // The wing lies along the x axis from a root at zero. The upper edge bulges by the full w
      // and the lower one by 0.6 w: a length of 50 and w = 23 give -23 above and 13.8 below.
      const d = blob([[0, -4], [l * 0.45, -w], [l * 0.85, -w * 0.8], [l, 0], [l * 0.75, w * 0.6], [l * 0.3, w * 0.4]]);
      // The turn is applied first and the mirroring after it, so one negative angle raises both
      // wings; the other way round one would rise and the other sink. The name is built from id
      // and side, so two pairs on one figure need different ids.
      f.end(`${id}-${side}`, [q * 20, y], group(fill(d, paint) + line(d, "#7CC4E8", 1.6, { opacity: 0.8 }) + line(`M2 0C${l * 0.4} ${-w * 0.5} ${l * 0.6} ${-w * 0.4} ${l * 0.84} ${-w * 0.3}`, "#FFF", 2.6, { opacity: 0.9 }), `scale(${q} 1) rotate(${turn})`), { at: [q * 20, y] });
    }
};

/**
 * The ball sits 2 units beyond the end of its feeler. With x = 26 and y = -46 the feeler runs from
 * (22, -42) to (44, -64) and the ball is at 46.
 */
const antennae = (f, x, y, colour) => f.end("antennae", [0, y], mirror((q) => line(`M${q * (x - 4)} ${y + 4}C${q * (x + 4)} ${y - 12} ${q * (x + 10)} ${y - 18} ${q * (x + 18)} ${y - 18}`, colour, 4) + f.puff(ell(q * (x + 20), y - 18, 5.5), "dark", 1.8, { paint: colour })));

export default figures({
  bee() {
    const f = new Tentacle("bee", { scale: 0.84 });
    f.root().neck("sun", { gem: "dark", deco: stripes(46, 16) });
    wings(f, [["wing", -34, [50, 23, -24]]]);
    // The sting names the tail as its parent although the tail is added in the next call. This
    // order keeps its base behind the tail. The height -102 is the tail's top, -66 - 36, so move
    // it when the tail changes size.
    f.end("sting", [0, -96], f.puff(poly([[-6, 6], [0, -18], [6, 6]], [2, 1, 2]), "dark", 2), { at: [0, -102], parent: "tail" });
    tail(f, [29, 36, -66], 15);
    antennae(f, 26, -46, "#3F3F72");
    f.end("end", [0, 0], f.puff(blob(sym([[0, -62], [22, -58], [36, -40], [36, -18], [22, 2], [0, 9]])), "sun", 7) + cheeks(25, -15) + line("M-6 -12C-2 -7 2 -7 6 -12", "#8A3A10", 3) + shine(-18, -50, 8, 3.4, -30, 0.9));
    f.end("eyes", [0, -30], f.eyes(15, -30, 0.56));
    return f;
  },

  queen_bee() {
    const f = new Tentacle("queen_bee", { width: [26, 18], scale: 0.98 });
    f.root().neck("sun", { gem: "violet", studs: true, deco: stripes(46, 15, "#5A2A7C") });
    wings(f, [["wing", -36, [60, 24, -34]], ["wing-low", -18, [44, 17, 14]]]);
    f.end("stings", [0, -104], mirror((q) => f.puff(poly([[q * 9 - 7, 8], [q * 12, -24], [q * 9 + 7, 8]], [2, 1, 2]), "gold", 2.2)), { at: [0, -112], parent: "tail" });
    tail(f, [34, 42, -74], 15, "#5A2A7C");
    antennae(f, 30, -46, "#5A2A7C");
    // Eighteen points around an ellipse, with every second one pulled in to 82%, make a ruff with
    // nine peaks. The number has to be even, or two equal points would meet where the ring closes.
    f.end("collar", [0, 6], f.puff(blob(Array.from({ length: 18 }, (_, i) => { const a = (i / 18) * 2 * Math.PI, r = i % 2 ? 1 : 0.82; return [Math.cos(a) * 40 * r, 4 + Math.sin(a) * 17 * r]; }), 1), "white", 4));
    f.end("end", [0, 0], f.puff(blob(sym([[0, -62], [23, -58], [38, -40], [38, -18], [23, 2], [0, 8]])), "sun", 7) + cheeks(27, -14, 7, 4.6) + f.puff(blob([[-8, -11], [-3, -14], [0, -12], [3, -14], [8, -11], [0, -4]], 0.9), "red", 1.6));
    // The lashes belong to the eyes piece, so they move with the eyes.
    f.end("eyes", [0, -30], mirror((q) => line(`M${q * 25} -40L${q * 34} -47M${q * 27} -34L${q * 37} -38`, "#3A1A50", 3)) + f.eyes(15.5, -30, 0.57));
    // The jewels sit on the tips of the outline, at x = 33 and -33 and in the middle, so they have
    // to follow when a tip is moved.
    f.end("crown", [0, -52], f.puff(poly([[-27, 8], [-33, -16], [-16, -5], [0, -24], [16, -5], [33, -16], [27, 8], [0, 13]], [4, 3, 3, 3, 3, 3, 4, 16]), "white", 3) + f.puff(ell(0, 1, 5.5, 6), "violet", 1.7) + mirror((q) => f.puff(ell(q * 15, 2, 3.4), "red", 1.2) + f.puff(ell(q * 33, -17, 4), "violet", 1.3)) + f.puff(ell(0, -25, 4.8), "violet", 1.5), { at: [0, -56] });
    return f;
  },

  firefly() {
    const f = new Tentacle("firefly", { scale: 0.9 });
    f.root().neck("dark", { gem: "glow", deco: rows(48, 150, 13, (y) => line(`M-26 ${-y}C-10 ${-y + 7} 10 ${-y + 7} 26 ${-y}`, "#C6F04A", 3, { opacity: 0.75 })) });
    // The last colour stop has opacity 0, so the halo fades out without an edge. It is added ahead
    // of the other end pieces and stays behind them.
    f.end("glow", [0, -80], fill(ell(0, -80, 62), f.radial("halo", [[0, "#F4FF9A", 0.95], [0.45, "#DFFF5A", 0.5], [1, "#C8FF3C", 0]])));
    wings(f, [["wing", -26, [50, 17, 4]]]);
    const shell = blob([[-4, 2], [4, -17], [28, -22], [50, -12], [55, 2], [44, 12], [20, 13]]);
    // The wing cases go in after the clear wings and cover their roots. As with the wings, the
    // turn comes before the mirroring, so -34 opens both cases upwards.
    for (const [id, q] of [["shell-left", -1], ["shell-right", 1]]) f.end(id, [q * 18, -40], group(f.puff(shell, "red", 5, { inner: dots([[20, -9, 4.5], [37, -3, 4], [22, 7, 3.4]], "#5A0C2C", 0.8) }) + shine(26, -15, 10, 2.4, 2, 0.55), `scale(${q} 1) rotate(-34)`), { at: [q * 18, -42] });
    // This tail has its own outline, narrower at the foot than higher up, so it does not use the
    // oval tail() helper. It keeps the same piece name.
    f.end("tail", [0, -44], f.puff(blob(sym([[0, -118], [17, -112], [28, -92], [29, -66], [20, -40], [0, -34]])), "glow", 7, { shade: 0.4, inner: [-102, -86, -70].map((y) => line(`M-34 ${y}C-12 ${y - 8} 12 ${y - 8} 34 ${y}`, "#7CB41C", 3, { opacity: 0.55 })).join("") }) + shine(-12, -100, 4, 8, 28, 0.95));
    antennae(f, 12, -56, "#3F3F72");
    f.end("end", [0, 0], f.puff(blob(sym([[0, -60], [21, -57], [36, -40], [36, -18], [22, 1], [0, 8]])), "dark", 7) + cheeks(25, -13) + line("M-7 -10C-3 -4 3 -4 7 -10", "#F4FF9A", 3) + shine(-17, -50, 8, 3.2, -30, 0.55));
    f.end("eyes", [0, -30], f.eyes(16, -31, 0.64));
    return f;
  },
});
