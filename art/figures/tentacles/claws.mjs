// The plain tentacle and the two claws. End pieces are drawn around their joint, pointing up (negative y).
import { Tentacle } from "./src/figure.mjs";
import { blob, ell, tube } from "./src/shape.mjs";
import { fill, line, shine } from "./src/paint.mjs";
import { dots, rows } from "./src/bits.mjs";
import { figures } from "./src/figures.mjs";

/**
 * Draws the plain tentacle, the lobster and the crab. The plain one is painted as a single curved
 * shape and then cut into root, two neck parts and end, each the parent of the next. The claws use
 * the ready-made neck instead and add a thumb and a palm as end pieces. The thumb comes first, so
 * the palm lies over its root.
 */
export default figures({
  tentacle() {
    const f = new Tentacle("tentacle", { joints: [0, 32, 60, 84], width: [30, 15], scale: 1 });
    const curve = [[0, 34], [0, 4], [0, -16], [0, -32], [0, -60], [0, -84], [2, -100], [9, -114], [21, -121], [33, -117], [37, -107], [32, -99], [25, -100]];
    // One width for each of the 13 points of the curve. Those at the joints, 25.5, 20.5 and 16,
    // return in f.half and in the cuts below; change them together, or the parts no longer meet at
    // the edges.
    const d = tube(curve, [44, 34, 29, 25.5, 20.5, 16, 14, 12.4, 10.8, 9, 7.6, 6.2, 5]);
    // A large rectangle with the tentacle inside it. Filled with the even-odd rule, it paints what
    // lies outside the tentacle. Moved by (-3.5, -2), blurred and clipped to the tentacle, it
    // leaves a soft shadow along the right edge.
    const around = `M-110 -180H110V90H-110Z${d}`;
    const skin = f.vertical("skin", [[0, "#A8223A"], [0.2, "#C43042"], [0.42, "#F25C4A"], [0.62, "#FF7A55"], [1, "#FF9A68"]], 14, -125);
    const art = f.shared(f.clip(d, fill(d, skin)
      + line("M22 30L13 -84C12 -98 20 -108 28 -107", "#FFA27C", 8, { opacity: 0.6, filter: f.blur(2.5) })
      + dots([[-4, -76, 4], [3, -66, 2.6], [-3, -50, 3], [-2, -98, 2.8]], "#FFD0AE", 0.6)
      + line("M-13 24L-8 -84C-7 -104 6 -117 22 -118", "#FFD9BE", 5, { opacity: 0.7, filter: f.blur(2) })
      + fill(around, "#B92A3F", { fillRule: "evenodd", opacity: 0.6, transform: "translate(-3.5 -2)", filter: f.blur(3) })));
    // A straight-line estimate that places the suckers, apart from the exact f.half below. At 32
    // it gives 24.2, and edge() steps 5 inwards to x = 19.2.
    const half = (y) => 29 - y * 0.15;
    const row = (list) => list.map(([x, y, s, t]) => f.sucker(x, y, s, t)).join("");
    const edge = (y, s) => [half(y) - 5, -y, s, -6];
    // Half width at height y, in straight steps between the listed heights. The last step that
    // starts at or below y wins: at 46 it is 25.5 - 5 * 14 / 28 = 23. Below 0 the result is 30,
    // and from 84 up it stays 16, also beyond the last entry, which has no successor to reckon
    // with.
    f.half = (y) => [[0, 30], [32, 25.5], [60, 20.5], [84, 16], [200, 16]].reduce((v, [at, w], i, l) => (y >= at && l[i + 1] ? w + ((l[i + 1][1] - w) * (y - at)) / (l[i + 1][0] - at) : v), 30);
    // The top is cut as a dome that rises to about -54.5, well past the joint at -32. The overlap
    // keeps the bend closed when the next part turns.
    f.part("root", [0, 0], f.clip("M-70 -32L-25.500 -32C-25.5 -62 25.5 -62 25.5 -32L70 -32L70 6C40 20 -40 20 -70 6Z", art) + row([edge(14, 1.02)]));
    f.part("neck-1", [0, -32], f.slice(32, 60, art) + row([edge(32, 0.92), edge(48, 0.82)]), { parent: "root" });
    f.part("neck-2", [0, -60], f.slice(60, 84, art) + row([edge(62, 0.74), edge(74, 0.66)]), { parent: "neck-1" });
    // The lower edge bulges down to about -68 for the same reason. The suckers are placed by hand
    // because the tip curls away from the straight line that edge() follows.
    f.part("end", [0, -84], f.soft(84, f.clip("M-80 -84L-16 -84C-16 -63 16 -63 16 -84L80 -84L80 -160L-80 -160Z", art)) + row([[11.5, -87, 0.6, -4], [12.5, -98, 0.5, 8], [17.5, -106.5, 0.42, 42]]), { parent: "neck-2" });
    return f;
  },

  lobster() {
    const f = new Tentacle("lobster", { joints: [0, 34, 58, 80], scale: 0.84 });
    f.root().neck("lobster", { deco: rows(46, 110, 12, (y) => line(`M-30 ${-y}C-14 ${-y + 8} 14 ${-y + 8} 30 ${-y}`, "#8E1038", 2.6, { opacity: 0.55 }) + line(`M-30 ${-y + 3.5}C-14 ${-y + 11.5} 14 ${-y + 11.500} 30 ${-y + 3.5}`, "#FFA48A", 2.2, { opacity: 0.75 })) });
    const thumb = blob([[-8, 4], [-12, -14], [-8, -32], [-1, -47], [4, -62], [11, -63], [19, -48], [22, -26], [16, -4], [4, 9]]);
    f.end("thumb", [20, -30], f.puff(thumb, "lobster", 5) + shine(7, -38, 2.6, 9, -6, 0.5), { at: [20, -30, 12] });
    const palm = blob([[-13, 8], [-28, -12], [-41, -42], [-39, -74], [-22, -100], [4, -113], [18, -108], [9, -93], [2, -84], [5, -75], [-3, -68], [1, -59], [-4, -50], [8, -42], [25, -32], [26, -12], [13, 8]]);
    // These bumps are painted before the palm, so just their outer sides show: the middle one
    // reaches x = -46 where the palm ends near -41.
    const knuckles = [[-33, -27, 6], [-39, -47, 7], [-37, -69, 6.5]].map(([x, y, r]) => f.puff(ell(x, y, r), "lobster", 2)).join("");
    f.end("end", [0, 0], knuckles + f.puff(palm, "lobster", 7, { inner: fill(blob([[-40, -20], [0, -14], [36, -26], [30, 16], [-30, 16]]), "#8E1038", { opacity: 0.28 }) }) + dots([[-6, -17, 3.4], [6, -23, 2.6], [-15, -29, 2.6]], "#FFB49A", 0.9) + shine(-25, -66, 5, 16, 14, 0.65));
    return f;
  },

  crab() {
    const f = new Tentacle("crab", { joints: [0, 34, 58, 80], scale: 0.9 });
    f.root().neck("crab", { gem: "teal", deco: fill("M3 20L2 -200H40V20Z", "#FFF0D8", { opacity: 0.6, filter: f.blur(2.5) }) + dots([[-12, -50, 3], [-4, -60, 2.2], [-11, -70, 2.6]], "#C23A1E", 0.5) });
    // Pale colour from height y up to -130, with a blurred lower border. The thumb peaks at -80
    // and the palm at -92, so -62 and -74 give both the same 18 units of pale tip.
    const tip = (y) => fill(blob([[-50, y], [0, y + 4], [50, y], [50, -130], [-50, -130]]), "#FFF3DE", { filter: f.blur(2.5) });
    f.end("thumb", [24, -24], f.puff(blob([[8, -14], [15, -34], [18, -46], [12, -55], [17, -70], [24, -80], [38, -66], [45, -44], [42, -20], [28, -4], [12, -4]]), "crab", 6, { inner: tip(-62) }) + shine(36, -46, 2.8, 10, -6, 0.55), { turn: 14 });
    f.end("end", [0, 0], f.puff(blob([[-12, 10], [-31, -3], [-44, -28], [-45, -56], [-32, -80], [-10, -92], [7, -90], [4, -78], [-7, -68], [-3, -60], [-12, -52], [-7, -43], [4, -38], [24, -33], [35, -16], [26, 3], [10, 11]]), "crab", 8, { inner: tip(-74) + fill(blob([[-60, -6], [-20, 0], [20, -4], [60, -14], [40, 30], [-40, 30]]), "#FFF0D8", { opacity: 0.85, filter: f.blur(2.5) }) })
      + dots([[-20, -28, 4.6], [-5, -25, 3.2], [8, -24, 4], [-29, -42, 3.4], [20, -20, 2.8]], "#C23A1E", 0.55) + shine(-33, -54, 4, 14, 12, 0.65));
    return f;
  },
});
