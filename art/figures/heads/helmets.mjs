// Five helmets for the plain head, each whole, cracked and broken.
import { Figure, figures, ell, box, blob, twin, ribbon, place, flat, line, shine, at } from "./src/lib.mjs";
import { HEAD_VIEW, plaster } from "./src/face.mjs";

/**
 * The index is the damage level; undefined at 0 lets a whole part keep its bare id.
 */
const LOOKS = [undefined, "hit1", "hit2"];
// Every helmet leaves the same opening for the face.
const dome = (top, width = 79) => twin([0, top], [-40, top * 0.92], [-width * 0.92, top * 0.62], [-width - 4, -32], [-82, -8, 1], [-62, -36], [-32, -50], [0, -53]);
/**
 * The inner points repeat the dome's lower edge, so a change to the face opening has to be made in
 * both. The third value is the width, a fifth thinner at the ends: w = 6 gives 4.8 there.
 */
const lip = (w = 6) => ribbon([-80, -9, w * 0.8], [-62, -36, w], [-32, -50, w], [0, -54, w], [32, -50, w], [62, -36, w], [80, -9, w * 0.8]);

/**
 * The points become one open path, such as "M-30 -88L-34 -76". The shifted white copy has to come
 * first, or it would lie over the dark line.
 */
const crack = (points, dark) => { const d = `M${points.map((p) => p.join(" ")).join("L")}`; return line(place(d, 1.2, 1.6), "#FFF", 2, 0.5) + line(d, dark, 3); };
// Pieces broken out of the edge; the broken face shows in a light tone.
const chip = (x, y, size, turn = 0) => place("M-10 -9L-2 -6L4 -11L11 -3L8 4L12 10L2 8L-4 12L-8 4L-12 1Z", x, y, turn, size / 10);
/**
 * The light line is 7 wide and centred on the edge of the holes, so cutting them out afterwards
 * leaves a rim of about 3.5. Clipping to `outline` keeps that rim out of the empty space beside
 * the helmet.
 */
const broken = (fig, holes, inner, painted, outline) => fig.without(holes, painted + fig.clip(outline, line(holes, inner, 7)));

// A part by its damage: paint(0) whole, paint(1) cracked, paint(2) broken. `steps` names the ones that differ.
function part(fig, id, options, paint, steps = [0, 1, 2]) {
  // Level 0 registers under `id` and level 2 under `id-hit2`, all in one slot. With steps [0, 2]
  // no hit1 part exists and paint(1) is never called. `options` is spread last, so a slot or look
  // given there would win.
  steps.map((hurt) => [LOOKS[hurt], hurt]).forEach(([look, hurt]) => fig.part(look ? `${id}-${look}` : id, { slot: id, look, ...options }, paint(hurt)));
}

function conch() {
  const fig = new Figure("conch", "Conch helmet"), dark = "#8A3F28";
  // The stripe is drawn around 0,0 and then placed with the ellipse's own x, y and turn, so the
  // two stay together. Its width follows ry: 19 gives about 8.
  const whorl = (x, y, rx, ry, turn) => fig.solid(ell(x, y, rx, ry, turn), "shell", { on: line(place(`M${-rx} ${ry * 0.1}C${-rx * 0.5} ${ry * 0.75} ${rx * 0.5} ${ry * 0.75} ${rx} ${ry * 0.1}`, x, y, turn), "#E8683E", ry * 0.42, 0.85) });
  part(fig, "spire", { pivot: [6, -88], parent: "helmet" }, (hurt) => {
    const tip = hurt === 2 ? "" : whorl(37, -140, 8, 11, 22) + whorl(33, -130, 16, 12, 16);
    const all = tip + whorl(26, -118, 27, 15, 13) + whorl(15, -102, 41, 19, 9);
    // The tip is already gone at this level, so only the third whorl serves as the outline; the
    // jagged cut bites into its top.
    return hurt === 2 ? broken(fig, "M-10 -150L8 -128L16 -133L23 -124L31 -131L38 -121L60 -126L60 -150Z", "#FFF6E4", all, ell(26, -118, 27, 15, 13)) : all;
  }, [0, 2]);
  part(fig, "helmet", {}, (hurt) => {
    // Each row is x, y and turn. The turn grows away from the middle, from -4 at x -8 to -50 at x
    // -68, so the knobs point outwards.
    const knobs = [[-68, -46, -50], [-44, -74, -28], [-8, -86, -4], [30, -82, 18], [60, -58, 44]].map(([x, y, t]) => at(x, y, fig.solid(twin([0, -15], [-7, -6], [-11, 6], [0, 8]), "shell", { depth: 2 }), t)).join("");
    const bands = line("M-86 -40C-60 -84 60 -88 86 -42", "#E8683E", 8, 0.8) + line("M-86 -16C-64 -66 64 -70 86 -18", "#F08A58", 6, 0.8);
    const cracks = hurt ? crack([[-30, -88], [-34, -76], [-24, -70], [-30, -60]], dark) + crack([[46, -76], [40, -66], [50, -60], [44, -50]], dark) : "";
    const shell = fig.solid(dome(-92), "shell", { on: bands }) + knobs + fig.solid(lip(6.4), "pink", { depth: 2.4 }) + cracks;
    // The plaster is added after the cut so that no hole can remove it. `dome(-92)` repeats the
    // shell's own argument; another value would put the light rim on a different outline.
    return hurt < 2 ? shell : broken(fig, chip(-66, -62, 15) + chip(66, -22, 11, 60), "#FFF6E4", shell, dome(-92)) + at(12, -70, plaster(fig), -16);
  });
  return fig;
}

function coral() {
  const fig = new Figure("coral", "Coral helmet"), dark = "#6A1478";
  const dots = (points) => points.map(([x, y, r = 2.6]) => flat(ell(x, y, r), "#FFE0FA", 0.85)).join("");
  // Each entry holds a pivot and three arms made of [x, y, width] points. The main stem must stand
  // first, because damage keeps arms from the front of the list.
  const limbs = {
    "branch-left": [[-40, -66], [[[-38, -62, 10], [-50, -88, 9], [-64, -106, 7.5]], [[-48, -84, 7], [-72, -84, 6.5], [-84, -94, 5.5]], [[-54, -92, 6], [-48, -112, 6], [-42, -122, 5]]]],
    "branch-right": [[42, -66], [[[38, -62, 10], [52, -86, 9], [72, -98, 7]], [[50, -84, 7], [48, -106, 6.5], [56, -122, 5.5]], [[60, -90, 6], [80, -78, 5.5], [90, -80, 5]]]],
    "branch-middle": [[0, -80], [[[0, -74, 11], [-2, -102, 9.5], [4, -130, 7]], [[0, -98, 7.5], [18, -112, 6.5], [26, -126, 5.5]], [[-2, -94, 7], [-18, -106, 6.5], [-20, -120, 5.5]]]],
  };
  for (const [id, [pivot, arms]] of Object.entries(limbs)) part(fig, id, { pivot, parent: "helmet" }, (hurt) => {
    // The left branch loses twigs, then breaks off; the middle one follows.
    const lost = id === "branch-left" ? hurt : id === "branch-middle" ? hurt - 1 : 0;
    // Level 2 keeps the first two points of the main stem, level 1 drops the last twig, and any
    // other value keeps everything. The whole middle branch relies on that last case, as its `hurt
    // - 1` is -1; at hurt 2 it reaches only 1.
    const kept = lost === 2 ? [arms[0].slice(0, 2)] : lost === 1 ? arms.slice(0, 2) : arms;
    const stump = ([x, y, w]) => flat(ell(x, y, w * 0.8, w * 0.6), "#FFE0FA") + flat(ell(x, y, w * 0.4, w * 0.3), "#D058C0");
    // The copy is needed because reverse() works in place and `arms` is shared by the damage
    // levels. Reversing paints the main stem last, over the roots of its twigs. Dropping the width
    // from each point lets `dots` fall back to its radius of 2.6.
    return [...kept].reverse().map((a) => fig.solid(ribbon(...a), "orchid", { depth: 2.6 })).join("") + dots(kept.map((a) => a.at(-1).slice(0, 2)).concat(kept.map((a) => a[1].slice(0, 2)))) + (lost === 2 ? at(0, -7, stump(arms[0][1]), 0) : "");
  }, { "branch-left": [0, 1, 2], "branch-right": [0], "branch-middle": [0, 2] }[id]);
  part(fig, "helmet", {}, (hurt) => {
    const bumps = dots([[-58, -52, 3.6], [-36, -70, 3], [-14, -64, 3.8], [16, -74, 3], [34, -62, 3.8], [60, -48, 3], [-70, -30, 2.8], [72, -28, 3.4], [0, -80, 2.6]]);
    const bead = fig.solid(ell(0, 0, 8.6, 7.6), "orchid", { depth: 2 });
    // The parabola follows the face opening: x = 12 gives y of about -56, x = 77 about -12.5.
    const edge = [-76, -64, -48, -28, -8, 12, 32, 50, 66, 77].map((x) => at(x, -57 + x * x * 0.0075, bead)).join("");
    const shell = fig.solid(dome(-86), "orchid", { on: bumps }) + edge + (hurt ? crack([[22, -86], [26, -74], [16, -68], [22, -56]], dark) + crack([[-66, -58], [-56, -54], [-58, -42]], dark) : "");
    return hurt < 2 ? shell : broken(fig, chip(-56, -74, 14, 20) + chip(76, -26, 11), "#FFE0FA", shell, dome(-86)) + at(44, -62, plaster(fig), 40);
  });
  return fig;
}

function horseshoe() {
  const fig = new Figure("horseshoe", "Horseshoe crab helmet"), dark = "#0A3C46";
  part(fig, "tail", { pivot: [0, -104], parent: "helmet" }, (hurt) => {
    const tail = fig.solid(twin([0, -148, 1], [-4, -126], [-8, -98], [0, -94]), "lagoon", { depth: 2.2 });
    return hurt < 2 ? tail : broken(fig, "M-20 -150L20 -150L20 -126L6 -123L1 -128L-4 -121L-20 -126Z", "#E4FFF4", tail, box(-8, -130, 16, 20, 0));
  }, [0, 2]);
  part(fig, "back", { pivot: [0, -84], parent: "helmet" }, (hurt) => {
    // The filter goes by position in the list, so reordering the rows changes which two spikes
    // break off at level 2.
    const spikes = [[-33, -92, -58], [-28, -103, -42], [-18, -112, -24], [33, -92, 58], [28, -103, 42], [18, -112, 24]].filter((_, i) => hurt < 2 || (i !== 1 && i !== 3)).map(([x, y, t]) => at(x, y, fig.solid(twin([0, -13, 1], [-4, -3], [-5, 5], [0, 6]), "gold", { depth: 1.6 }), t)).join("");
    return spikes + fig.solid(twin([0, -116], [-20, -112], [-36, -90], [-36, -74], [0, -70]), "lagoon", { depth: 4, on: line("M0 -114L0 -70M-16 -108L-12 -74M16 -108L12 -74", dark, 2.4, 0.35) });
  }, [0, 2]);
  part(fig, "helmet", {}, (hurt) => {
    const ridges = line("M0 -88L0 -58M-34 -84C-42 -74 -46 -62 -46 -50M34 -84C42 -74 46 -62 46 -50", dark, 3, 0.3) + line("M-76 -22C-62 -62 -34 -72 0 -73C34 -72 62 -62 76 -22", "#C4F6E2", 4, 0.45);
    // `s` mirrors place and tilt, but the highlight's -1.5 is not mirrored, so the light falls
    // from the same side on both eyes.
    const eyes = [-1, 1].map((s) => fig.solid(ell(s * 42, -72, 9, 7, s * 30), "gold", { depth: 2 }) + flat(ell(s * 42.5, -71.5, 4, 3.4, s * 30), "#232346") + shine(s * 42 - 1.5, -73, 1.3, 1.1, 0, 1)).join("");
    const shell = fig.solid(dome(-92, 86), "lagoon", { on: ridges, depth: 6 }) + fig.solid(lip(4.6), "gold", { depth: 2 }) + eyes + (hurt ? crack([[14, -90], [10, -78], [20, -72], [14, -60]], dark) + crack([[-76, -46], [-64, -46], [-60, -36]], dark) : "");
    return hurt < 2 ? shell : broken(fig, chip(70, -58, 15, 30) + chip(-26, -90, 11), "#E4FFF4", shell, dome(-92, 86)) + at(-16, -66, plaster(fig), 14);
  });
  return fig;
}

function scallop() {
  const fig = new Figure("scallop", "Scallop helmet"), dark = "#243A94";
  // Seven lobes fan out from the forehead.
  const lobes = [-78, -52, -26, 0, 26, 52, 78];
  // `p` turns an angle, 0 pointing up, and a radius into a point around (0, -22), squeezed to 0.94
  // in x. Each lobe gives two points at radius 95, and all but the first also a dip at 88, halfway
  // to the lobe before: for the lobe at 0 that is -13 degrees, about (-18.6, -107.7). The fixed
  // points at the end close the shape along the face opening.
  const fan = blob([-80, -10, 1], ...lobes.flatMap((a, i) => { const p = (deg, r) => { const t = (deg * Math.PI) / 180; return [Math.sin(t) * r * 0.94, -22 - Math.cos(t) * r]; }; return [...(i ? [[...p(a - 13, 88), 1]] : []), p(a - 6, 95), p(a + 6, 95)]; }), [80, -10, 1], [62, -36], [32, -50], [0, -53], [-32, -50], [-62, -36]);
  part(fig, "helmet", {}, (hurt) => {
    // These angles lie midway between the lobes, so each rib runs towards a dip; change both lists
    // together.
    const ribs = [-65, -39, -13, 13, 39, 65].map((a) => { const t = (a * Math.PI) / 180; return line(`M${(Math.sin(t) * 18).toFixed(1)} ${(-30 - Math.cos(t) * 14).toFixed(1)}L${(Math.sin(t) * 84).toFixed(1)} ${(-22 - Math.cos(t) * 89).toFixed(1)}`, dark, 3.4, 0.42); }).join("");
    const glow = lobes.map((a) => { const t = ((a - 4) * Math.PI) / 180; return line(`M${(Math.sin(t) * 50).toFixed(1)} ${(-24 - Math.cos(t) * 52).toFixed(1)}L${(Math.sin(t) * 78).toFixed(1)} ${(-22 - Math.cos(t) * 82).toFixed(1)}`, "#FFF", 5, 0.4); }).join("");
    const bands = line("M-66 -34C-52 -84 52 -84 66 -34", "#F6B8E8", 7, 0.55) + line("M-84 -40C-66 -112 66 -112 84 -40", "#F6B8E8", 5, 0.45);
    const shell = fig.solid(fan, "pearl", { on: bands + ribs + glow, depth: 5 }) + fig.solid(lip(5.6), "gold", { depth: 2.2 }) + (hurt ? crack([[-38, -104], [-36, -92], [-46, -84], [-38, -72]], dark) + crack([[70, -66], [58, -62], [60, -50], [50, -46]], dark) : "");
    return hurt < 2 ? shell : broken(fig, chip(14, -116, 17, 10) + chip(-80, -56, 14, 70), "#F6FAFF", shell, fan) + at(30, -78, plaster(fig), 24);
  });
  // The crack runs from y -69 to -46, just inside the ball, which spans -69.5 to -44.5.
  part(fig, "pearl", { pivot: [0, -56], parent: "helmet" }, (hurt) => fig.solid(ell(0, -57, 12.5), "white", { depth: 3.4, paint: fig.radial("pearl", [[0, "#FFF"], [0.5, "#FFEFF8"], [0.8, "#E2D0F8"], [1, "#B8A4E4"]], 0.36, 0.3, 0.8) }) + shine(-4, -61.5, 3.6, 2.8, -20, 1) + (hurt === 2 ? crack([[2, -69], [-1, -60], [5, -56], [2, -46]], "#7A62B4") : ""), [0, 2]);
  return fig;
}

function coconut() {
  const fig = new Figure("coconut", "Coconut helmet"), dark = "#35150A";
  part(fig, "sprout", { pivot: [6, -92], parent: "helmet" }, (hurt) => {
    const leaf = (t, size) => at(6, -90, fig.solid(blob([0, 3, 1], [12, -10], [28, -12], [42, -2, 1], [28, 2], [12, 6]), "green", { depth: 2.2, on: line("M4 0C16 -4 28 -6 38 -3", "#1B6B31", 1.8, 0.5) }), t, size);
    // Whole shows three leaves, level 1 loses the one turned to -142, and level 2 keeps a single
    // smaller one.
    return hurt === 2 ? leaf(-30, 0.8) : (hurt ? "" : leaf(-142, 0.85)) + leaf(-84, 0.95) + leaf(-28, 1);
  });
  part(fig, "helmet", {}, (hurt) => {
    const hair = [[-60, -56, 40], [-40, -78, 22], [-14, -88, 8], [18, -86, -8], [44, -74, -24], [66, -48, -44], [-28, -64, 14], [2, -72, 0], [32, -62, -14], [-66, -34, 50], [56, -58, -34]].map(([x, y, t]) => line(place("M-1 -6C2 -2 -2 2 1 7", x, y, t), "#E0A06C", 2.6, 0.6)).join("");
    const dots = [[-12, -70], [12, -70], [0, -82]].map(([x, y]) => flat(ell(x, y, 5, 5.6), dark, 0.75)).join("");
    const flesh = fig.solid(lip(7.5), "white", { depth: 2.6, shade: 0.4 });
    // The flesh follows the dots and the cracks come last, so a crack stays visible over
    // everything on the shell.
    const shell = fig.solid(dome(-94), "cocoa", { on: hair, depth: 6 }) + dots + flesh + (hurt ? crack([[-50, -82], [-44, -70], [-54, -62], [-46, -48]], dark) + crack([[40, -84], [36, -74], [46, -66]], dark) : "");
    return hurt < 2 ? shell : broken(fig, chip(54, -72, 18, 20) + chip(-76, -38, 11, 80), "#FFF8EC", shell, dome(-94)) + at(-26, -70, plaster(fig), 60);
  });
  return fig;
}

export default figures(HEAD_VIEW, conch(), coral(), horseshoe(), scallop(), coconut());
