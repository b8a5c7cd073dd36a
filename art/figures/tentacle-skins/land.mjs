// Porcupine, tyrannosaur, frog and dragon as machines.
import { Machine, hazard, seam } from "./src/machine.mjs";
import { cheeks } from "../tentacles/src/bits.mjs";
import { blob, box, ell, poly, sym, tube } from "../tentacles/src/shape.mjs";
import { fill, group, line, mirror, shine } from "../tentacles/src/paint.mjs";
import { costumes } from "./src/costumes.mjs";

/**
 * Draws four machine costumes as SVG text and checks each against the tentacle it dresses. Each
 * function creates a Machine, lays rings along its neck, hangs named pieces on it and returns it.
 * The costumes() call then compares the opening tags of the groups that carry a pivot with those
 * of the tentacle named in the first table, and throws when they differ. So piece names and pivots
 * have to change together with that tentacle, while outlines and paints are free. The tags are
 * sorted before comparing, so the order of the pieces may differ.
 */
export default costumes({ mechaporcupine: "porcupine", mechatrex: "trex", mechafrog: "frog", mechadragon: "dragon" }, {
  // A box of screws.
  mechaporcupine() {
    const f = new Machine("mechaporcupine", { scale: 0.96 });
    f.cup = ["copper", "#8CF6FF"];
    f.root().rings(() => f.coil("chrome"), { gem: "spark", core: "copper", step: 8.5 });
    // The outline keeps its full half width w up to 45% of the length l, then narrows to a point:
    // with l = 32 the shoulder is at -14.4 and the tip at -32. The seven slanted threads are 7
    // apart and end at -42, which is enough for the longer screw of 50. They run 2 units past both
    // sides so that no gap shows at the edge.
    const screw = (l, w, m, dark) => f.shared(f.metal(poly([[-w, 12], [-w, -l * 0.45], [0, -l], [w, -l * 0.45], [w, 12]], [1, 5, 1.5, 5, 1]), m, 2.6, { inner: Array.from({ length: 7 }, (_, i) => line(`M${-w - 2} ${-i * 7}L${w + 2} ${-i * 7 - 5}`, dark, 2.4, { opacity: 0.75 })).join("") }));
    const low = screw(32, 9, "gun", "#DCE6FF"), tall = screw(50, 10.5, "gold", "#B85E00");
    // The transforms work from right to left: a screw is moved up by r, turned around zero, then
    // carried to (0, -30). Its foot therefore stands on a circle of radius r around that point,
    // and the screw points outwards.
    const set = (one, turns, r) => turns.map((t) => group(one, `translate(0 -30) rotate(${t}) translate(0 ${-r})`)).join("");
    f.end("quills", [0, -20], set(low, [-136, 136, -112, 112, -88, 88, -64, 64], 30));
    // The pivot repeats in numbers what set() does with transforms, so both must use the same
    // radius 28 and centre -30. For 33 degrees it is about (15.2, -53.5), the foot of that screw.
    // The list order gives the names: -33 is spike-1, 33 is spike-2 and the upright one is
    // spike-3.
    [-33, 33, 0].forEach((t, i) => f.end(`spike-${i + 1}`, [Math.sin((t * Math.PI) / 180) * 28, -30 - Math.cos((t * Math.PI) / 180) * 28], set(tall, [t], 28)));
    // Six corners on a circle of radius 12, used for both ears and, at scale .68, for the nose.
    const nut = poly([0, 60, 120, 180, 240, 300].map((a) => [Math.cos((a * Math.PI) / 180) * 12, Math.sin((a * Math.PI) / 180) * 12]), 2);
    f.end("end", [0, 0], f.metal(blob(sym([[0, -68], [24, -62], [40, -42], [39, -18], [24, 4], [0, 11]])), "teal", 6) + mirror((q) => group(f.metal(nut, "gold", 2.4) + fill(ell(0, 0, 5.5), "#075A62"), `translate(${q * 27} -52) rotate(${q * 20})`))
      + f.metal(blob(sym([[0, -42], [12, -53], [27, -45], [33, -27], [26, -6], [12, 6], [0, 8]])), "copper", 5, { inner: fill(ell(0, 1, 24, 17), "#FFF0D8") }) + f.rivets([[0, -57], [-33, -8], [33, -8]]) + cheeks(24, -12) + line("M-6 -4C-2 1 2 1 6 -4", "#74281E", 2.8));
    f.end("eyes", [0, -28], f.eyes(15, -29, 0.53));
    f.end("nose", [0, -14], group(f.metal(nut, "gun", 2), "translate(0 -14) scale(.68)") + shine(-2, -17, 2.6, 1.5, -20, 0.85));
    return f;
  },

  // A digger: the jaw is its shovel.
  mechatrex() {
    // The joint heights belong to the shape that costumes() compares, so they have to stay those
    // of the trex tentacle.
    const f = new Machine("mechatrex", { joints: [0, 34, 56, 76], width: [29, 22], scale: 0.92 });
    f.cup = ["gun", "#FF9F2E"];
    f.root().rings(() => f.hoop("gun", { h: 6 }), { gem: "orange", core: "digger", step: 11 });
    // The arm is drawn once, reaching right, and scale(-1 1) turns it into the left one. The art
    // is moved by the same (q * 20, -58) that serves as its pivot; change one and the arm no
    // longer turns at its shoulder. The height 58 lies just above the joint at 56.
    for (const [id, q] of [["arm-left", -1], ["arm-right", 1]]) f.part(id, [q * 20, -58], group(f.metal(blob([[20, -4], [26, -13], [36, -11], [30, -6], [29, 0], [31, 6], [37, 10], [27, 13], [20, 5]], 0.9), "chrome", 2.2) + f.puff(tube([[-4, 0], [10, 4], [22, 0]], [6.5, 6, 5.5]), "digger", 2.4) + f.rivets([[20, 0, 1.3]]), `translate(${q * 20} -58) scale(${q} 1)`), { parent: "neck-2" });
    // Drawn pointing up with its root at zero. A turn near -90 makes it point left, as in the jaw,
    // and one near 90 makes it point right, as in the head, so the two rows face each other across
    // the mouth.
    const tooth = (x, y, turn, s = 1) => group(f.metal(poly([[-7, 4], [-5.5, -10], [0, -14], [5.5, -10], [7, 4]], 1.5), "chrome", 1.8), `translate(${x} ${y}) rotate(${turn}) scale(${s})`);
    const fang = group(f.metal(poly([[-8, 6], [-7, -8], [0, -17], [7, -8], [8, 6]], 1.5), "chrome", 2), "translate(26 -90) rotate(-22) scale(1.1)");
    // Painted from back to front: the dark mouth, the fang and teeth, then the shovel, which hides
    // their roots. The shovel outline has ten points and a list of ten corner values, so a new
    // point needs its own value at the same place.
    f.end("jaw", [18, -22], fill(blob([[0, -10], [-10, -50], [-8, -92], [8, -104], [26, -84], [34, -60], [28, -20]]), "#2A1440") + fang + tooth(23, -70, -84) + tooth(24, -53, -90)
      + f.metal(poly([[2, 6], [18, -24], [22, -48], [19, -84], [34, -92], [54, -80], [66, -50], [56, -20], [36, 2], [18, 12]], [6, 10, 6, 3, 4, 16, 18, 16, 10, 8]), "digger", 6, { inner: fill(poly([[10, -82], [60, -110], [64, -78], [24, -70]], 2), "#56628F") + seam("M36 -74C42 -52 40 -28 26 -6", "#A84F06") }) + f.rivets([[48, -64], [54, -48], [49, -30]]), { turn: 9 });
    const head = blob([[-20, 12], [-35, -8], [-43, -32], [-50, -50], [-43, -64], [-45, -90], [-37, -110], [-17, -119], [1, -114], [8, -100], [3, -82], [3, -60], [10, -42], [27, -26], [28, -2], [14, 12], [0, 15]], 0.8);
    // The teeth and the lamp come before the head so that its edge covers their roots. The middle
    // tooth starts at x = 2, just inside the edge at about 3, and its tip of 14 * 1.2 = 16.8
    // sticks out to the right. The lamp is turned by -86, which lays it on its side with its foot
    // towards the head.
    f.end("end", [0, 0], tooth(5, -101, 84, 1.3) + tooth(2, -84, 88, 1.2) + tooth(1, -67, 92, 1.05) + group(f.puff(ell(0, 0, 11, 12), "orange", 3) + shine(-3, -5, 3, 2, -30, 0.9) + f.puff(box(-14, 4, 28, 9, 3), "gun", 2), "translate(-51 -76) rotate(-86)")
      + f.metal(head, "digger", 7, { inner: hazard(-60, -100, 80, 13, { turn: -6 }) + seam("M-60 -78C-30 -74 -10 -74 14 -78", "#A84F06") }) + fill(ell(-20, -110, 3.4, 4.4, 60), "#A84F06")
      + f.metal(ell(17, -15, 13), "chrome", 3) + f.puff(ell(17, -15, 6), "gun", 2) + f.rivets([[-25, -14], [-14, 1]]));
    f.end("eyes", [-18, -48], group(f.goggle("fire", "gun"), "translate(-18 -48) rotate(10) scale(.62)") + group(f.metal(poly([[-22, 5], [-17, -8], [16, -8], [24, 4], [4, 3]], 3), "digger", 2.4, { paint: "#F28E0C" }), "translate(-19 -62) rotate(18)"));
    return f;
  },

  // An amphibious car; it catches with a plunger.
  mechafrog() {
    const f = new Machine("mechafrog", { joints: [0, 34, 52, 68], width: [27, 19], scale: 1.18 });
    f.cup = ["gold", "#B4F07A"];
    f.root().rings(() => f.hoop("green"), { gem: "pink", core: "sun" });
    const d = blob([[-42, -30], [-39, -50], [-37, -68], [-20, -74], [-8, -65], [0, -62], [8, -65], [20, -74], [37, -68], [39, -50], [42, -30], [35, -9], [16, 6], [0, 9], [-16, 6], [-35, -9]], 0.9);
    // Each arm starts at x = 36, inside the body outline, and the mirrors are painted before the
    // body, so the arms seem to grow out from behind it.
    const mirrors = mirror((q) => f.puff(tube([[q * 36, -38], [q * 44, -44], [q * 48, -46]], [2.6, 2.4, 2.4]), "gun", 1) + f.puff(ell(q * 49, -47, 6.5, 8, q * -12), "green", 2) + fill(ell(q * 49.5, -47, 4, 5.5, q * -12), "#BDF3FF"));
    f.end("end", [0, 0], mirrors + mirror((q) => f.metal(ell(q * 22, -62, 21, 23), "green", 4)) + f.metal(d, "green", 6, { inner: fill(blob([[-50, -30], [-25, -30], [0, -24], [25, -30], [50, -30], [40, 20], [0, 26], [-40, 20]]), "#FFF6DC") + fill("M-7 -80H7V-20H-7Z", "#FFF6DC") }) + mirror((q) => f.lamp(q * 28, -17, 6, "bulb")) + f.rivets([[-13, -43], [13, -43]]) + f.puff(box(-13, -12, 26, 11, 3), "royal", 2) + [-6, 0, 6].map((x) => line(`M${x} -9V-4`, "#FFF", 2.2)).join(""));
    f.end("mouth", [0, -28], f.metal(tube([[-37, -34], [-20, -27], [0, -25], [20, -27], [37, -34]], [3, 3.6, 3.6, 3.6, 3]), "chrome", 1.6), { slot: "mouth" });
    // Shares the slot and pivot of the closed mouth above and differs by its look, so the two have
    // to stay a pair.
    f.end("mouth-open", [0, -28], f.puff(blob([[-35, -36], [0, -30], [35, -36], [29, -8], [0, 3], [-29, -8]]), "chrome", 2.4) + fill(blob([[-30, -32], [0, -26], [30, -32], [25, -10], [0, -1], [-25, -10]]), "#26264C") + fill(ell(0, -8, 15, 5.5), "#F04B4B"), { slot: "mouth", look: "open" });
    f.end("eyes", [0, -62], f.lenses(22, -62, 0.54, { rim: "chrome" }));
    return f;
  },

  // Black armour, gold edges, a blue gas flame.
  mechadragon() {
    const f = new Machine("mechadragon", { joints: [0, 36, 62, 86, 106], width: [30, 21], scale: 1.12 });
    f.cup = ["gold", "#8CF6FF"];
    // Lies along the positive x axis from a root at zero; l is the length and t the turn. The
    // light line stops at 72% of the length, short of the tip: at 54.7 for a feather of 76.
    const feather = (l, t) => group(f.metal(poly([[0, -6], [l * 0.75, -9], [l, 0], [l * 0.7, 6], [0, 6]], [2, 4, 1.5, 4, 2]), "black", 2.6) + line(`M8 0H${l * 0.72}`, "#8CF6FF", 2.6), `rotate(${t})`);
    // Negative turns lift a feather because y grows downwards, so the fan goes from the short one
    // at 18 up to the long one at -36. The gold bar is painted last and covers the roots.
    for (const [id, q] of [["wing-left", -1], ["wing-right", 1]]) f.part(id, [q * 12, -70], group([[46, 18], [58, 0], [68, -18], [76, -36]].map(([l, t]) => feather(l, t)).join("") + f.metal(tube([[-2, 6], [6, -14], [18, -34], [38, -52], [60, -62]], [7, 7, 6, 4.5, 1.6]), "gold", 2.6), `translate(${q * 12} -70) scale(${q} 1)`), { parent: "neck-2" });
    f.root().rings(() => f.hoop("black", { h: 6, inner: fill("M-8 -20H8V20H-8Z", "#FFC533") }), { gem: "spark", core: "spark", step: 11.5 });
    // Three flames lie on one another, each smaller and lighter than the one below. They are drawn
    // from zero and moved up by 88 together.
    f.end("fire", [0, -84], group(f.puff(blob([[-8, 6], [-13, -30], [-24, -62], [-32, -92], [-25, -112], [-13, -110], [-8, -132], [5, -148], [14, -126], [26, -122], [33, -96], [24, -62], [13, -30], [8, 6]]), "royal", 6, { light: 0.4 })
      + fill(blob([[-5, 4], [-8, -30], [-17, -64], [-18, -88], [-7, -92], [0, -116], [9, -95], [19, -86], [16, -60], [8, -30], [5, 4]]), "#5CE4FF") + fill(blob([[-3, 2], [-5, -28], [-9, -54], [0, -78], [9, -54], [5, -28], [3, 2]]), "#F4FFFF"), "translate(0 -88)"), { slot: "fire", look: "fire" });
    f.end("frill", [0, -14], mirror((q) => group([[30, -30], [32, 0], [26, 30]].map(([l, t]) => group(f.metal(poly([[0, -6], [l, -1], [0, 7]], [2, 1, 2]), "gold", 2.2), `rotate(${t})`)).join(""), `translate(${q * 26} -14) scale(${q} 1)`)));
    f.end("horns", [0, -38], mirror((q) => group(f.metal(tube([[-4, 4], [8, 0], [19, -6], [26, -19], [26, -35], [20, -50]], [9, 9, 8, 6.5, 4.4, 1.2]), "chrome", 3.5, { inner: line("M12 -12L18 2M17 -17L32 -12M17 -28L34 -28", "#22BDF0", 2.6) }), `translate(${q * 27} -38) scale(${q} 1)`)));
    f.end("jaw", [0, -60], f.metal(poly([[-16, 14], [-24, -8], [-15, -25], [15, -25], [24, -8], [16, 14]], 5), "gold", 3) + [-14, 14].map((x) => f.metal(poly([[x - 5, -18], [x, -32], [x + 5, -18]], 1), "chrome", 1.4)).join(""), { at: [0, -68] });
    // Fifteen points with fifteen corner values, both written out for the two sides. Change a
    // point on the right together with its partner on the left, or the head becomes lopsided.
    const d = poly([[0, -84], [20, -90], [29, -78], [25, -60], [40, -40], [36, -14], [20, 0], [12, 12], [-12, 12], [-20, 0], [-36, -14], [-40, -40], [-25, -60], [-29, -78], [-20, -90]], [3, 6, 6, 8, 8, 8, 8, 6, 6, 8, 8, 8, 8, 6, 6]);
    f.end("end", [0, 0], f.metal(d, "black", 6) + f.metal(poly([[0, -80], [9, -62], [7, -44], [0, -24], [-7, -44], [-9, -62]], 2), "gold", 2.4) + mirror((q) => fill(ell(q * 18, -79, 5.5, 4, q * 30), "#22BDF0") + fill(ell(q * 18, -79, 3, 2, q * 30), "#F4FFFF"))
      + mirror((q) => f.metal(poly([[q * 44, -34], [q * 28, -20], [q * 13, -4], [q * 12, 10], [q * 22, 2], [q * 39, -14]], 2), "gold", 2.2)) + line("M-7 -13H7M-6 -6.5H6M-4.5 0H4.5", "#22BDF0", 3.4) + shine(-16, -66, 5, 3, -10, 0.5));
    // The eyes are moved and turned but not flipped, so both highlights stay on the left, as if
    // lit from one side. The opposite turns of 14 degrees raise the outer corners.
    f.end("eyes", [0, -39], mirror((q) => group(fill(ell(0, 1, 13.5, 11), "#0C0F2E") + fill(ell(0, 1, 11.5, 9), f.radial("led", [[0, "#FFF"], [0.45, "#8CF6FF"], [1, "#1AA8F0"]])) + fill(ell(0, 1, 3, 8), "#0A2F7A") + fill(ell(-4, -3, 2.6), "#FFF"), `translate(${q * 19} -38) rotate(${q * -14})`)));
    f.end("brows", [0, -52], f.brows(20, -50, 20, "gold", { length: 15, width: 5.2 }));
    return f;
  },
});
