// Snakes, from plain to super. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, ell, poly, sym, tube } from "./src/shape.mjs";
import { fill, group, line, mirror, shine } from "./src/paint.mjs";
import { belly, diamonds, dots, forked, nostrils, rows, snakeHead, teeth } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

/** A spread hood that runs down the neck; `w` is its half width. */
const hood = (w) => blob(sym([[0, -70], [w * 0.42, -66], [w * 0.84, -44], [w, -14], [w * 0.84, 14], [w * 0.52, 38], [w * 0.34, 54], [0, 58]]));
/**
 * Here y grows downward, along the hood. The index i takes one unit off both ends at each step, so
 * the ribs narrow from a half width of 19 as the hood does. The 8.5 wide stroke leaves a gap of
 * 2.5 in a step of 11, and the thin edge line, 5.5 lower, runs in that gap.
 */
const ribs = (colour, edge) => rows(-6, 60, 11, (y, i) => line(`M${-19 + i} ${y}C-8 ${y + 5} 8 ${y + 5} ${19 - i} ${y}`, colour, 8.5) + line(`M${-22 + i} ${y + 5.5}C-9 ${y + 10.5} 9 ${y + 10.5} ${22 - i} ${y + 5.5}`, edge, 1.7, { opacity: 0.7 }));
/**
 * The skull stops at -23 in the middle, while the dark mouth of fangedJaw reaches down to -1. The
 * 22 units between them are what shows as the open mouth, so raising or lowering this edge changes
 * how far it gapes.
 */
const skull = blob(sym([[0, -82], [20, -79], [35, -62], [40, -40], [34, -25], [17, -21], [0, -23]]));
/**
 * The fangs hang down from y, with their tips at y + h. A call should start a little above the
 * skull's lower edge, so that no gap shows at the root.
 */
const fangs = (x, y, w, h) => mirror((q) => fill(poly([[q * x - w / 2, y], [q * x, y + h], [q * x + w / 2, y]], 1.4), "#FFF"));
/** Lower jaw with the open mouth; it hangs behind the skull and drops to open wider. */
const fangedJaw = (f, m) => f.end("jaw", [0, -26], f.puff(blob(sym([[0, -40], [28, -38], [29, -16], [16, 4], [0, 9]])), m, 4) + fill(blob(sym([[0, -40], [23, -38], [22, -14], [10, -3], [0, -1]])), "#6A0F33") + fill(ell(0, -7, 11, 7.5), "#FF6F8E") + fill(ell(-2, -9, 5, 2.5), "#FFA9BC"));

export default figures({
  snake() {
    const f = new Tentacle("snake", { scale: 0.86 });
    f.root().neck("green", { deco: diamonds(52, "#FFE25C") });
    f.end("tongue", [0, -80], forked("#F0365A"), { at: [0, -84] });
    f.end("jaw", [0, -66], f.puff(blob(sym([[0, -26], [9, -23], [17, -8], [14, 8], [0, 12]])), "pink", 3), { at: [0, -64] });
    f.end("end", [0, 0], f.puff(snakeHead, "green", 7, { inner: fill(poly([[0, -20], [9, -7], [0, 7], [-9, -7]], 3), "#FFE25C") + dots([[-24, -22, 3], [24, -22, 3], [-17, -13, 2.2], [17, -13, 2.2]], "#B8F58A", 0.8) }) + nostrils("#0E6440", 6, -77) + shine(-11, -67, 4, 7, 25, 0.6));
    f.end("eyes", [0, -46], f.eyes(20, -46, 0.54, { kind: "slit", turn: -16 }));
    f.end("brows", [0, -58], f.brows(20, -58, 6, "green", { paint: "#23803C" }));
    return f;
  },

  cobra() {
    const f = new Tentacle("cobra", { width: [25, 17], scale: 0.92 });
    f.root().neck("teal", { gem: "orange", deco: belly("#FFE9A8", "#D9A040") });
    // The parameter of hood() changes the width but not the height, so the panel of 39 lies 15
    // inside the hood of 54 at its widest and meets it at the top and bottom. The orange spots,
    // from 27 to 41 across, straddle the panel's edge.
    f.end("hood", [0, 10], f.puff(hood(54), "teal", 7, { inner: fill(hood(39), "#12857C", { opacity: 0.55, filter: f.blur(2) }) + ribs("#FFE9A8", "#D9A040") + mirror((q) => f.puff(ell(q * 34, -20, 7, 12, q * 12), "orange", 2)) }) + shine(-43, -32, 3, 10, 22, 0.45));
    f.end("tongue", [0, -80], forked("#F0365A"), { at: [0, -84] });
    f.end("jaw", [0, -66], f.puff(blob(sym([[0, -26], [10, -23], [18, -8], [14, 8], [0, 12]])), "pink", 3) + teeth([[-9, -21, 5, 8], [9, -21, 5, 8]]), { at: [0, -64] });
    // Head, tongue and jaw use the same outline and joints as in snake(), so a change to snakeHead
    // touches both figures and may need their eyes and nostrils moved.
    f.end("end", [0, 0], f.puff(snakeHead, "teal", 7, { inner: dots([[0, -14, 5], [-9, -4, 3], [9, -4, 3], [0, -30, 3.4]], "#FFE08A", 0.9) }) + nostrils("#075A62", 6, -77) + shine(-11, -67, 4, 7, 25, 0.6));
    f.end("eyes", [0, -46], f.eyes(20, -46, 0.56, { kind: "slit", turn: -16 }));
    f.end("brows", [0, -58], f.brows(20, -57, 16, "teal", { length: 13, width: 5, paint: "#0C6468" }));
    return f;
  },

  kingcobra() {
    const f = new Tentacle("kingcobra", { width: [27, 18], scale: 0.98 });
    f.root().neck("emerald", { gem: "red", studs: true, deco: belly("#FFD75A", "#B8680A") });
    // A spike is drawn upright and then turned outward by q * t. The lowest one, at 106, has
    // passed the horizontal and points slightly down.
    const points = mirror((q) => [[50, -56, 52], [62, -28, 78], [59, 2, 106]].map(([x, y, t]) => group(f.puff(poly([[-11, 6], [0, -15], [11, 6]], 3), "gold", 2.5), `translate(${q * x} ${y}) rotate(${q * t})`)).join(""));
    // The spikes come first so the hood covers their feet. The gold hood shows as a rim around the
    // emerald one: 7 wide at the widest point, about 2.4 near the lower end, and nothing on the
    // middle line, where both outlines share their points.
    f.end("hood", [0, 10], points + f.puff(hood(67), "gold", 4) + f.puff(hood(60), "emerald", 8, { inner: ribs("#FFD75A", "#B8680A") + mirror((q) => f.puff(ell(q * 43, -24, 9, 16, q * 12), "gold", 2.5) + f.puff(ell(q * 43, -24, 4.8, 10, q * 12), "red", 2)) }));
    fangedJaw(f, "emerald");
    f.end("end", [0, 0], f.puff(skull, "emerald", 7, { inner: dots([[0, -68, 4], [-7, -30, 2], [7, -30, 2]], "#FFD75A", 0.9) }) + fangs(11, -25, 8, 15) + shine(-22, -62, 4, 8, 32, 0.55));
    f.end("eyes", [0, -46], f.eyes(19, -47, 0.58, { kind: "fire", turn: -14 }));
    f.end("brows", [0, -59], f.brows(20, -59, 20, "emerald", { length: 14, width: 5.5, paint: "#06504E" }));
    // The second list of poly goes with the corners one by one, eight for eight, so a new corner
    // needs a new number at the same place. The red stones sit one unit above the tips they crown.
    f.end("crown", [0, -74], f.puff(poly([[-21, 6], [-27, -19], [-12, -8], [0, -28], [12, -8], [27, -19], [21, 6], [0, 10]], [4, 3, 3, 3, 3, 3, 4, 12]), "gold", 3) + f.puff(ell(0, -2, 5, 5.5), "red", 1.6) + mirror((q) => f.puff(ell(q * 27, -20, 4), "red", 1.4)) + f.puff(ell(0, -29, 4.6), "red", 1.5), { at: [0, -76] });
    return f;
  },

  supersnake() {
    const f = new Tentacle("supersnake", { joints: [0, 36, 62, 84, 104], width: [29, 20], scale: 1 });
    // The plates are chevrons that nest: in the middle, the one at y 52 spans -55 to -43 and the
    // next, 13 further up, spans -68 to -56, which leaves a gap of 1.
    const plate = rows(52, 160, 13, (y) => fill(poly([[-13, -y - 7], [0, -y - 3], [13, -y - 7], [11, -y + 4], [0, -y + 9], [-11, -y + 4]], 2.5), "#FFC533") + line(`M-10 ${-y + 4.5}L0 ${-y + 9}L10 ${-y + 4.5}`, "#B85E00", 1.8, { opacity: 0.8 }));
    f.root().neck("royal", { gem: "glass", studs: true, deco: plate });
    // Swept back wings in place of a hood.
    const wing = [[8, -52], [44, -62], [92, -76], [74, -46], [88, -28], [68, -14], [74, 8], [50, 14], [48, 36], [28, 36], [16, 56], [0, 56]];
    // Twelve corners take twelve numbers: 3 at the four outer tips and 8 in the notches between
    // them. Both wings share one `at` on the middle line, and the sign in the scale sends them to
    // their sides, while their joints lie 14 to the left and right.
    for (const [id, q] of [["wing-left", -1], ["wing-right", 1]]) f.end(id, [q * 14, -10], group(f.puff(poly(wing, [4, 10, 3, 8, 3, 8, 3, 8, 3, 8, 4, 4]), "royal", 6, { inner: line("M16 -40L88 -73M18 -22L82 -28M18 -2L68 7M14 14L44 33", "#FFD75A", 4.5, { opacity: 0.95 }) }) + f.puff(tube([[4, -44], [30, -54], [60, -66], [92, -77]], [8, 7, 5, 1.8]), "gold", 2.6), `scale(${q * 0.84} 0.9)`), { at: [0, -2] });
    fangedJaw(f, "royal");
    f.end("end", [0, 0], f.puff(skull, "royal", 7) + fangs(12, -25, 8, 16) + fangs(23, -27, 6, 9) + shine(-27, -50, 3, 7, 20, 0.5));
    f.end("eyes", [0, -46], f.eyes(19, -46, 0.58, { kind: "fire", turn: -16 }));
    // A helmet with a lightning crest.
    f.end("helmet", [0, -66], f.puff(blob([[0, -48], [-15, -66], [-33, -62], [-42, -40], [-42, -66], [-26, -86], [0, -93], [26, -86], [42, -66], [42, -40], [33, -62], [15, -66]], 0.75), "gold", 4)
      + mirror((q) => f.puff(poly([[q * 22, -78], [q * 36, -66], [q * 58, -92], [q * 45, -92], [q * 54, -110], [q * 30, -94], [q * 34, -88]], 2), "gold", 2.5))
      + f.puff(poly([[4, -124], [-15, -92], [-4, -92], [-11, -66], [15, -99], [3, -99], [14, -124]], 2), "glass", 2.5, { paint: "#F4FFFF", light: 0.2 }) + shine(-23, -78, 7, 2.4, -38, 0.8));
    return f;
  },
});
