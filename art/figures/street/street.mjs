// Street life. Everything stands on 0,0. Cars face left, passers-by run to the right.
import { at, bend, coats, ell, figures, flat, limb, line, list, lit, part, poly, rect, row, shine, smooth, solid, stamp } from "./src/kit.mjs";
import { crack, plaster, puff, tyre } from "./src/bits.mjs";

// ---------- cars ----------
/** Folds a car in the middle, where the octopus has rolled over it. */
const fold = (wide) => ([x, y]) => {
  // u runs from -1 to 1 along the car and m is a bell: 1 in the middle, about 0.02 at the ends.
  // Heights shrink to 0.4 in the middle and to about 0.83 at the ends, which also lift by 8. A
  // roof point at 0,-79 thus lands at about y -30. The sine ripples grow with up and vanish at y
  // 0, so the underside stays smoother than the roof.
  const u = x / wide, m = Math.exp(-((u / 0.5) ** 2)), up = -y / 80;
  return [x * 0.95 + Math.sin(up * 9 + x / 9) * 2.2 * up, y * (0.84 - 0.44 * m) + 1.6 * m - 8 * u * u + Math.sin(x / 5) * 2 * up];
};
const glass = (d, k = 3) => solid(d, "glass", k);
/** The streaks of light on panes, or their cracks; points are their feet. */
const gleam = (list, h, broken) => list.map(([x, y]) => broken
  ? line([[-9, -3], [-2, -14], [9, -12], [10, 1], [-3, 5]].map(([a, b]) => `M${x + 4} ${y - 7}L${x + 4 + a} ${y - 4 + b}`).join(""), "#FFF", 1.6, 0.9)
  : line(`M${x} ${y}L${x + h * 0.55} ${y - h}`, "#FFF", 3.4, 0.6)).join("");
/**
 * The steel disc is 1.8 larger than the lamp, which leaves a rim around it. The default hue suits
 * headlamps; tail lamps pass red.
 */
const lamp = (x, y, r, hue = "cream") => solid(ell(x, y, r + 1.8), "steel", 1.4) + solid(ell(x, y, r), hue, 1.6) + flat(ell(x - r * 0.3, y - r * 0.35, r * 0.3), "#FFF", 0.9);
/**
 * The puffs are drawn around 0,0; place and scale are handed over separately, so each wreck can
 * set its own.
 */
const steam = (x, y, s = 1) => stamp("steam", x, y, s, () => puff([[0, 0, 8], [9, -10, 11], [-2, -22, 8]]));

/** A car that one roll wrecks: body(broken) is drawn whole, and once more folded. */
const car = (wide, r, hub, axles, body, extras, wreck) => [
  extras,
  part("body", [0, -r], body(false), { slot: "body" }),
  part("body-hit", [0, -r], bend(fold(wide), () => body(true)) + wreck, { slot: "body", look: "hit" }),
  axles.flatMap((x, i) => [
    part(`wheel-${i + 1}`, [x, -r], tyre(x, -r, r, hub), { parent: "body", slot: `wheel-${i + 1}` }),
    part(`wheel-${i + 1}-hit`, [x, -r], at(x + (i ? 9 : -9), -r * 0.86, [r / 23, r / 20], i ? 20 : -20, () => tyre(0, 0, 20, hub)), { parent: "body", slot: `wheel-${i + 1}`, look: "hit" }),
  ]),
];

/**
 * The body of a car is a function, because car calls it twice: with false for the whole car, and
 * with true inside the fold. Whatever must look different in the wreck has to depend on that
 * argument.
 */
const beetle = () => {
  // Five petals, 72 degrees apart. Dividing by 57.3 turns degrees into radians, so a = 72 puts a
  // petal at about 4.8,-1.5.
  const petals = (x, y, s) => at(x, y, s, 0, () => flat([0, 72, 144, 216, 288].map((a) => ell(Math.sin(a / 57.3) * 5, -Math.cos(a / 57.3) * 5, 3.6)).join(""), "#FFF") + flat(ell(0, 0, 3.2), "#FFC533"));
  // Broken only reaches gleam, which then draws cracks instead of streaks. The mudguards come
  // after the shell and the windows, so they lie over its lower edge.
  const body = (broken) => solid(smooth([[-62, -14], [-64, -32], [-50, -43], [-34, -49], [-20, -70], [6, -79], [32, -71], [46, -50], [60, -38], [64, -22], [60, -12], [0, -10]]), "teal", 6) +
    glass(smooth([[-26, -50], [-16, -66], [0, -71], [3, -60], [2, -48], [-12, -47]])) + glass(smooth([[9, -48], [10, -62], [10, -71], [26, -66], [36, -50], [24, -47]])) + gleam([[-12, -52], [16, -52]], 12, broken) +
    line("M5.5 -46C7 -34 6 -22 2 -14", "#075A62", 1.8, 0.55) + solid(rect(9, -41, 10, 4, 2), "white", 1) +
    solid(smooth([[-66, -14], [-62, -32], [-42, -39], [-22, -31], [-18, -12], [-42, -10]]), "teal", 4) + solid(smooth([[18, -12], [22, -31], [42, -39], [62, -31], [66, -14], [42, -10]]), "teal", 4) +
    solid(rect(-24, -17, 48, 7, 3), "cream", 2) + lamp(-59, -30, 6) + lamp(62, -26, 3.5, "red") + solid(rect(-72, -16, 14, 7, 3.5), "white", 2) + solid(rect(58, -16, 14, 7, 3.5), "white", 2) + shine(-4, -74, 10, 2.5, -8, 0.7) + petals(-12, -30, 0.9);
  // 66 is half the length and sets how wide the fold spreads; 16 is the wheel radius and also the
  // height of the pivots. Steam and plaster are added after the bend, so they are not squashed and
  // must be placed to suit the folded shape.
  return car(66, 16, "cream", [-42, 42], body, [], steam(-48, -44, 0.8) + plaster(44, -40, 0.6, 14));
};

const camper = () => {
  // The blue lower half is laid over the white box and leaves the upper part white. Of the three
  // side windows, the last is 32 wide instead of 26 to fill the longer rear.
  const body = (broken) => solid(poly([[-72, -80, 16], [70, -82, 14], [74, -12, 8], [-76, -12, 8], [-77, -44, 10]]), "white", 6) +
    solid(poly([[-78, -42, 6], [-50, -40, 16], [-30, -46, 4], [74, -46, 2], [75, -11, 8], [-77, -11, 9]]), "sky", 5) + line("M-76 -43L-50 -41L-30 -47L73 -47", "#FFF", 2.6, 0.9) +
    glass(poly([[-68, -73, 8], [-40, -74, 4], [-40, -50, 4], [-70, -48, 5]])) + [-33, -3, 31].map((x, i) => glass(rect(x, -74, i < 2 ? 26 : 32, 23, 6))).join("") + gleam([[-60, -54], [-25, -55], [5, -55], [40, -55]], 14, broken) +
    line("M-36 -46L-36 -14M-5 -46L-5 -14", "#124E8E", 1.8, 0.5) + solid(rect(-18, -39, 10, 4, 2), "white", 1) + solid(rect(-30, -18, 62, 6, 3), "white", 1.6) +
    lamp(-68, -29, 6.5) + solid(rect(69, -38, 6, 13, 3), "red", 1.5) + solid(rect(-82, -18, 16, 8, 4), "white", 2) + solid(rect(64, -18, 16, 8, 4), "white", 2) + shine(-30, -77, 24, 1.8, 0, 0.9);
  // The extras come before the body in the list, so the feet of the board disappear behind the
  // roof. The wreck has the board in two pieces, in the same slot as the whole one and lower down,
  // since the roof has sunk.
  return car(76, 17, "white", [-46, 46], body, [
    part("board", [0, -86], solid(rect(-42, -88, 5, 10, 2), "steel", 1.5) + solid(rect(38, -88, 5, 10, 2), "steel", 1.5) + solid(smooth([[-66, -92], [-30, -98], [30, -98], [60, -93], [30, -88], [-30, -87]]), "gold", 3) + line("M-58 -92.500C-30 -94 30 -94 54 -93", "#F04B4B", 2.6), { parent: "body", slot: "board" }),
    part("board-hit", [0, -46], at(4, -24, 0.9, 0, () => solid(poly([[-70, 4], [-36, -10], [-8, -6], [-12, 2], [-4, 6], [-34, 4]], 4), "gold", 3) + solid(poly([[4, -2], [10, -8], [36, -20], [62, -26], [44, -8], [8, 8]], 4), "gold", 3)), { parent: "body", slot: "board", look: "hit" }),
  ], steam(-60, -62, 0.9) + plaster(50, -34, 0.65, -12));
};

const taxi = () => {
  // The chequered band draws only its dark fields: 14 steps of 8 from x -56, alternately at y -33
  // and -37. The gold between them is the car itself.
  const body = (broken) => solid(smooth([[-74, -14], [-76, -34], [-62, -42], [-36, -45], [-22, -64], [-4, -71], [26, -70], [44, -50], [64, -44], [74, -34], [74, -14], [0, -11]]), "gold", 6) +
    glass(poly([[-29, -46, 5], [-15, -63, 6], [3, -65, 3], [3, -45, 3]])) + glass(poly([[10, -45, 3], [10, -65, 3], [24, -64, 6], [37, -47, 5]])) + gleam([[-12, -49], [16, -49]], 12, broken) +
    flat(row(14, (i) => rect(-56 + i * 8, i % 2 ? -37 : -33, 8, 4, 0)), "#2A1C52") + line("M-34 -44C-36 -32 -34 -22 -30 -14M6.5 -44L6.5 -14M40 -46C42 -34 40 -24 34 -16", "#B85E00", 1.8, 0.55) + solid(rect(-8, -27, 10, 4, 2), "white", 1) + solid(rect(25, -27, 10, 4, 2), "white", 1) +
    lamp(-68, -30, 6) + solid(rect(68, -36, 7, 10, 3), "red", 1.5) + solid(rect(-82, -20, 20, 8, 4), "steel", 2) + solid(rect(62, -20, 20, 8, 4), "steel", 2) + shine(2, -67.5, 12, 1.8, 0, 0.8);
  // The sign needs its own drawing for the hit. Being a separate part it is not bent with the
  // body, so it is set lower and tilted by hand, with a duller lamp.
  return car(76, 17, "white", [-46, 46], body, [
    part("sign", [4, -70], solid(poly([[-12, -68], [20, -68], [16, -82], [-8, -82]], 4), "white", 2.5) + flat(ell(4, -75, 4), "#FFB52E"), { parent: "body", slot: "sign" }),
    part("sign-hit", [4, -40], at(-2, -26, 1, -24, () => solid(poly([[-16, 2], [16, 2], [12, -12], [-12, -12]], 4), "white", 2.5) + flat(ell(0, -5, 4), "#C9B68A")), { parent: "body", slot: "sign", look: "hit" }),
  ], steam(-56, -44, 0.85) + plaster(56, -34, 0.6, 16));
};

/** The fire engine gives way section by section, front first. */
const fireEngine = () => {
  // Bumper strip and sill for one section. Each section draws only its own stretch, so the trim is
  // crushed together with its section and the rest stays straight.
  const under = (x, w) => solid(rect(x, -37, w, 9, 2), "white", 2) + solid(rect(x, -17, w, 6, 2), "steel", 1.8);
  const cab = (broken) => solid(poly([[-112, -88, 14], [-44, -90, 6], [-44, -12, 4], [-120, -12, 9], [-121, -46, 10]]), "red", 7) + glass(poly([[-112, -78, 9], [-88, -79, 4], [-88, -50, 4], [-116, -47, 6]])) + glass(rect(-80, -79, 28, 30, 5)) +
    gleam([[-106, -54], [-72, -54]], 18, broken) + line("M-84 -46L-84 -16", "#8E1238", 2, 0.5) + flat(rect(-78, -43, 12, 4.5, 2), "#F8F5FF") + under(-121, 76) + lamp(-113, -29, 6.5) + solid(rect(-128, -22, 20, 10, 4), "steel", 2.4) + shine(-92, -84, 16, 2.2, 0, 0.7);
  // The four slats start 5 inside the edges and lie 8 apart, from y -75 to -51, so the shutter can
  // change its width without other edits.
  const shutter = (x, w) => flat(rect(x - 1, -85, w + 2, 45, 6), "#8E1238", 0.5) + flat(rect(x, -84, w, 42, 5), lit("lilac")) + line(list(4, (i) => `M${x + 5} ${-75 + i * 8}L${x + w - 5} ${-75 + i * 8}`).join(""), "#7C6CC0", 1.8, 0.5);
  // Takes no argument: section calls it with false and true, but there is no glass to crack here,
  // and the wreck differs only through the bend and the smoke.
  const middle = () => solid(rect(-46, -93, 86, 81, 6), "red", 6) + shutter(-39, 34) + shutter(0, 34) + under(-46, 86);
  const rear = () => solid(rect(36, -93, 82, 81, 8), "red", 6) + shutter(44, 34) + solid(rect(84, -84, 26, 42, 5), "steel", 2.5) + solid(ell(97, -62, 9), "gold", 2.4) + flat(ell(97, -62, 3.5), "#8A4A0A", 0.6) + under(36, 82) + flat(rect(113, -30, 6, 12, 3), "#FFB52E");
  // The rails drop by 7 over a length of 174. The rungs are 16 apart, so each sits 0.65 lower than
  // the one before and keeps touching both rails.
  const ladder = () => line("M-62 -107L112 -100M-62 -97L112 -90", "#B9AEE8", 5) + line("M-62 -108.5L112 -101.5M-62 -98.5L112 -91.5", "#FFF", 1.8, 0.9) + line(list(11, (i) => `M${-54 + i * 16} ${-106.5 + i * 0.65}L${-54 + i * 16} ${-97 + i * 0.65}`).join(""), "#B9AEE8", 3.6) + solid(rect(70, -100, 22, 14, 4), "gold", 2.5);
  const blue = () => solid("M-88 -88C-88 -104 -66 -104 -66 -88Z", "sky", 2.5) + solid(rect(-92, -91, 30, 6, 3), "steel", 1.6);
  // Pressed flat around c, with a crumpled top.
  const press = (c) => ([x, y]) => { const up = -y / 93; return [c + (x - c) * (1 + 0.06 * up) + Math.sin(up * 8) * 2.5, y * (1 - 0.56 * up) + Math.sin(x / 5) * 3.4 * up]; };
  // Lists the stages from the given one up to 3, so hits(2) gives 2 and 3. A section that breaks
  // at stage 2 stays broken at stage 3.
  const hits = (from) => [1, 2, 3].filter((i) => i >= from);
  // One whole drawing, and the same flat one for each stage from `from` on. In press the loss
  // grows with height: a roof at -93 comes down to about -41, a point at half height from -46.5 to
  // about -33.5, and the ground line stays. The smoke is added after the bend, so it keeps its
  // shape.
  const section = (id, x, draw, from, smoke) => [
    part(id, [x, -20], draw(false), { parent: "chassis", slot: id }),
    hits(from).map((i) => part(`${id}-hit${i}`, [x, -20], stamp(`${id}-flat`, 0, 0, 1, () => bend(press(x), () => draw(true), 30) + smoke), { parent: "chassis", slot: id, look: `hit${i}` })),
  ];
  // The index is the stage, hence the empty first entry. The ladder sinks where its support has
  // gone: at stage 1, x -30 and beyond stays, x -45 drops by 23, and x -60 or less by the full 46.
  // At stage 2 the slope lies between 52 and 18. At stage 3 everything drops by 50, in waves.
  const drop = [null, ([x, y]) => [x, y + 46 * Math.max(0, Math.min(1, (-30 - x) / 30))], ([x, y]) => [x, y + 50 * Math.max(0, Math.min(1, (52 - x) / 34))], ([x, y]) => [x * 0.98, y + 50 + Math.sin(x / 13) * 5]];
  // The sections are listed from rear to cab and overlap slightly, the middle ending at 40 and the
  // rear starting at 36, so no gap shows at the joints. The chassis and the wheels have no hit
  // looks and stay as they are through all stages.
  return [
    part("chassis", [0, -14], solid(rect(-112, -18, 226, 8, 3), "dark", 2)),
    part("lamp", [-76, -90], blue(), { parent: "cab", slot: "lamp" }), hits(1).map((i) => part(`lamp-hit${i}`, [-76, -42], stamp("lamp-flat", 0, 0, 1, () => at(-10, 36, 1, -14, blue)), { parent: "cab", slot: "lamp", look: `hit${i}` })),
    part("ladder", [80, -92], ladder(), { parent: "chassis", slot: "ladder" }), hits(1).map((i) => part(`ladder-hit${i}`, [80, -92], bend(drop[i], ladder, 24), { parent: "chassis", slot: "ladder", look: `hit${i}` })),
    section("rear", 77, rear, 3, steam(98, -50, 0.8)), section("middle", -3, middle, 2, steam(6, -50, 0.9)), section("cab", -83, cab, 1, steam(-104, -50)),
    [-84, 46, 85].map((x, i) => part(`wheel-${i + 1}`, [x, -19], tyre(x, -19, 19, "white"), { parent: "chassis" })),
  ];
};

// ---------- passers-by ----------
const INK = "#2A1C3E";
/** look: skin, hue of the top and trousers, shoes, hair() behind and before the head, and things of their own. Grown-ups are 94 tall. */
const person = ({ skin, top, legs, shoes = "ink", sleeves = top, short, dress, long, size = 0.9, behind = "", hair, face = "", over = "", bag, extra = [] }) => {
  // S scales a pivot and draw scales the artwork, both by size. They have to be used together, or
  // a limb would turn around a point beside its joint: at 0.9 the neck at -64 moves to -57.6. own
  // calls a function and passes on anything else, so clothes may be given either way.
  const S = (x, y) => [x * size, y * size], draw = (art) => at(0, 0, size, 0, art), own = (v) => (typeof v === "function" ? v() : v);
  // The leg shows skin when there are shorts or a dress. Shorts then add a piece of cloth over the
  // thigh. The shoe reaches 14 forwards and only 6 back, because the figure runs to the right.
  const leg = (x, id) => part(`leg-${id}`, S(x, -34), draw(() => solid(limb([[x, -35, 6.5], [x, -20, 6], [x, -8, 5]]), short || dress ? skin : legs, 2.4) + (short ? solid(rect(x - 8, -38, 16, 18, 4), legs, 2.4) : "") + solid(smooth([[x - 6, -8], [x + 4, -9], [x + 14, -5], [x + 14, 0], [x - 6, 0]]), shoes, 2)), { parent: "body" });
  // What the hand holds is drawn before the sleeve and the hand, so the fingers close over its
  // handle. It belongs to the arm and swings with it.
  const arm = (x, id, held) => part(`arm-${id}`, S(x, -58), draw(() => own(held) + solid(limb([[x, -57, 5.6], [x - 2, -46, 5.2], [x + 1, -35, 4.6]]), sleeves, 2.2) + solid(ell(x + 1.5, -31, 5), skin, 1.6)), { parent: "body" });
  // The eyes are centred on x 7, right of the middle of the head, since the face looks where the
  // person runs. Panic swaps the dark ovals for large whites with small pupils.
  const eyes = (panic) => [-1, 15].map((x) => panic ? solid(ell(x, -80, 6, 7), "white", 1.2) + flat(ell(x + 1, -79.5, 2.2, 2.6), INK) : flat(ell(x, -78, 3, 4.1), INK) + flat(ell(x - 1, -79.8, 1.2), "#FFF")).join("");
  // The order is the depth: own things and the back arm first, the front arm with the bag last.
  // dress is both a switch and a number, half the width of the hem, so 20 gives a hem from -20 to
  // 20. Both faces draw the extra face art, so a moustache does not vanish in panic.
  return [
    extra,
    arm(11, "back"), leg(7, "back"), leg(-6, "front"),
    part("body", S(0, -36), draw(() => dress ? solid(smooth([[-10, -64], [10, -64], [13, -50], [dress, -26], [dress - 2, -20], [-dress + 2, -20], [-dress, -26], [-13, -50]]), top, 4) : solid(smooth([[-10, -65], [10, -65], [15, -54], [14, -34], [10, -29], [-10, -29], [-14, -34], [-15, -54]]), top, 4)) + draw(() => own(over))),
    part("head", S(0, -64), draw(() => own(behind) + solid(ell(4, -81, 20, 19.5), skin, 4.5) + solid(ell(-11, -78, 4, 5), skin, 1.5) + own(hair)), { parent: "body" }),
    part("face", S(6, -78), draw(() => eyes() + flat(ell(-6, -71, 4, 2.6) + ell(20, -71, 3, 2.6), "#FF7A8A", 0.45) + line("M3 -70.500C6 -67 10 -67 12.5 -70.5", INK, 2) + own(face)), { parent: "head", slot: "face" }),
    part("face-panic", S(6, -78), draw(() => eyes(true) + line("M-7 -90L0 -93M14 -93L20 -90", INK, 2.4) + flat(ell(8, -68, 5, 5.6), "#5E1434") + flat(ell(8, -64.6, 3, 1.8), "#D9536A") + solid("M-14 -96C-11 -91 -10 -89 -12 -87C-14 -85.5 -17 -87 -16.5 -89.500Z", "sky", 1) + own(face)), { parent: "head", slot: "face", look: "panic" }),
    arm(-12, "front", bag),
  ];
};
/**
 * The crown is the same for both wearers, but the brim comes as a path. It is drawn second and so
 * lies over the edge of the crown.
 */
const cap = (hue, brim) => solid("M-17 -86C-18 -108 25 -108 25 -87C12 -91 -6 -91 -17 -86Z", hue, 3.5) + solid(brim, hue, 2);
/**
 * The position in this list becomes the number in the name at the export, so a person put in the
 * middle renames all who follow.
 */
const people = [
  // A lady in a summer dress, her hair in a bun.
  () => person({ skin: "skin1", top: "gold", legs: "skin1", sleeves: "skin1", shoes: "red", dress: 20,
    // Bun and back hair go behind the head, the fringe goes over it. Both are needed, or the hair
    // would either cover the face or leave the skull bare.
    behind: () => solid(ell(-10, -99, 9), "wood", 2.5) + solid(ell(-4, -82, 17, 19), "wood", 4), hair: () => solid(smooth([[-17, -78], [-16, -94], [-2, -103], [16, -101], [25, -88], [12, -91], [2, -95], [-6, -86], [-12, -72]]), "wood", 3),
    over: () => flat([[-8, -30], [6, -34], [-4, -46], [9, -48], [12, -26]].map(([x, y]) => ell(x, y, 2.2)).join(""), "#FFF", 0.9) + solid(rect(-13, -50, 26, 5, 2), "red", 1.4), bag: () => line("M-13 -32C-17 -26 -7 -26 -10 -32", "#8E1238", 2.4) + solid(rect(-22, -27, 20, 15, 5), "red", 2.5) }),
  // Grandpa with cap and moustache.
  () => person({ skin: "skin1", top: "green", legs: "sand", shoes: "wood", hair: () => solid(ell(-13, -82, 6, 8), "smoke", 2) + cap("wood", "M6 -93C16 -96 32 -93 33 -86C26 -84 14 -86 6 -88Z"),
    face: () => solid(smooth([[-3, -70], [3, -75], [8, -73], [13, -75], [19, -70], [13, -68], [8, -70], [3, -68]]), "white", 1.4), over: () => flat(poly([[-4, -65], [4, -65], [0, -54]], 1), "#FFF") + flat([-50, -43, -36].map((y) => ell(0, y, 1.6)).join(""), "#12603E"),
    // The handle curls around the hand near -10,-31, and the stick ends at y -2, just above the
    // ground. It takes the place of a bag and so moves with the front arm.
    bag: () => line("M-10 -30L-10 -2M-10 -31C-10 -37 -19 -37 -19 -31", "#8A4E24", 3.4) }),
  // A schoolboy.
  () => person({ size: 0.74, skin: "skin2", top: "sky", legs: "navy", short: true, shoes: "red", behind: () => solid(ell(-3, -82, 18, 18), "ink", 4), hair: () => cap("red", "M8 -92C20 -95 36 -91 37 -85C30 -83 16 -85 8 -87Z") + flat(ell(4, -96, 4.5), "#FFF"),
    // Parts in extra bypass the scaling in person, so the satchel applies 0.74 itself, to its
    // pivot and to its art. Change the size above and these three numbers have to follow.
    over: () => line("M-14 -54L14 -54M-14 -45L14 -45", "#FFF", 3.4, 0.9), extra: [part("satchel", [-14 * 0.74, -50 * 0.74], at(0, 0, 0.74, 0, () => solid(rect(-29, -64, 20, 30, 7), "gold", 3) + solid(rect(-30, -50, 14, 12, 4), "orange", 2)), { parent: "body" })] }),
  // An office man with tie and briefcase.
  () => person({ skin: "skin3", top: "white", legs: "navy", shoes: "wood", hair: () => solid(smooth([[-17, -82], [-17, -96], [-2, -104], [14, -103], [24, -92], [14, -94], [-4, -94], [-11, -82]]), "ink", 3),
    over: () => flat(poly([[-3, -64], [4, -64], [3, -58], [6, -42], [1, -36], [-4, -42], [-1, -58]], 1), "#F04B4B") + solid(rect(-13, -34, 26, 5, 2), "wood", 1.4), bag: () => line("M-13 -31C-13 -25 -7 -25 -7 -31", "#4E2614", 2.4) + solid(rect(-25, -27, 30, 20, 5), "copper", 3) + flat(rect(-12, -22, 5, 5, 1), "#FFE680") }),
  // A woman in a headscarf and long coat.
  () => person({ skin: "skin2", top: "pink", legs: "violet", shoes: "violet", dress: 16, behind: () => solid(smooth([[-18, -86], [-8, -103], [14, -104], [27, -88], [24, -66], [10, -56], [-12, -56], [-22, -66]]), "teal", 4.5), hair: () => solid("M-18 -78C-20 -106 28 -110 27 -78C26 -70 22 -64 18 -62C26 -80 22 -95 5 -96C-10 -96 -14 -80 -6 -62C-14 -62 -18 -70 -18 -78Z", "teal", 2.8),
    // The buttons and the bag are placed in the measures of the unscaled figure; person shrinks
    // them along with the coat.
    over: () => flat([-46, -38, -30].map((y) => ell(0, y, 1.8)).join(""), "#A82866"), bag: () => solid(poly([[-22, -28], [2, -28], [0, -6], [-20, -6]], 2), "cream", 2.5) + flat(ell(-10, -16, 4), "#4CC35B") }),
  // A girl with her balloon.
  () => person({ size: 0.68, skin: "skin1", top: "violet", legs: "skin1", sleeves: "white", shoes: "pink", dress: 19, behind: () => solid(ell(-18, -84, 8, 12), "orange", 3) + solid(ell(27, -86, 7, 11), "orange", 3) + solid(ell(2, -84, 20, 18), "orange", 4), hair: () => solid(smooth([[-17, -80], [-16, -96], [0, -104], [18, -101], [25, -88], [18, -92], [8, -92], [-2, -92], [-10, -84]]), "orange", 3) + solid(ell(-15, -93, 4), "pink", 1.2) + solid(ell(25, -94, 4), "pink", 1.2),
    // The balloon is drawn at its final size and is not shrunk by 0.68. Its string begins at
    // 10,-24, close to the scaled back hand, and the parent arm-back makes it follow that arm.
    over: () => solid(ell(0, -46, 5), "pink", 1.4), extra: [part("balloon", [10, -24], line("M10 -24C18 -50 22 -70 24 -92", "#8797C4", 1.6) + solid(smooth([[24, -92], [9, -108], [8, -126], [24, -136], [40, -126], [39, -108]]), "red", 4.5) + shine(16, -122, 3, 6, 24, 0.75) + solid(poly([[21, -88], [27, -88], [24, -94]], 1), "red", 1), { parent: "arm-back" })] }),
];

// ---------- the iron fence ----------
const fence = () => {
  // One path in three strokes, each narrower and lighter than the one before: for a width of 6
  // they are 6, about 4 and 1.2. This makes flat lines look round.
  const bar = (d, w) => coats(d, [["#1F3E80", w], ["#3560AE", w * 0.66], ["#9DBCF0", w * 0.2, w * 0.14]]);
  // Returns a function instead of a drawing, because the damaged looks have to run the same
  // drawing again inside a bend or a turn.
  const panel = (x0, x1) => () => {
    // Seven bars at even distances, 14 in from either end: from 10 to 176 they stand at 24, 47 and
    // so on up to 162. The rings between them use neighbouring pairs, so there are six.
    const xs = list(7, (i) => x0 + 14 + (i * (x1 - x0 - 28)) / 6);
    return bar(xs.map((x) => `M${x} -112L${x} -7`).join(""), 6) + bar(`M${x0} -94L${x1} -94M${x0} -22L${x1} -22`, 8) + bar(xs.slice(0, -1).map((x, i) => ell((x + xs[i + 1]) / 2, -82, 6)).join(""), 3.4) +
      flat(xs.map((x) => smooth([[x - 5, -112], [x, -129], [x + 5, -112], [x, -108]])).join(""), "#E08A00") + flat(xs.map((x) => smooth([[x - 4, -113], [x - 0.5, -126], [x + 2.5, -113], [x - 0.5, -110.5]])).join(""), "#FFD23C");
  };
  const post = (x) => () => solid(rect(x - 13, -118, 26, 118, 4), "cream", 4) + solid(rect(x - 17, -124, 34, 10, 4), "cream", 2.6) + solid(rect(x - 17, -12, 34, 12, 4), "cream", 2.6) + solid(ell(x, -134, 11), "gold", 3);
  // k is strongest at c and fades sideways over w; d is the force. The squared height keeps the
  // feet still and moves the tips most: with d 0.85 a tip at y -112 above c goes 29 to the right
  // and 63 down.
  const push = (c, w, d) => ([x, y]) => { const k = Math.exp(-(((x - c) / w) ** 2)) * d, up = -y / 112; return [x + up * up * 34 * k, y + up * up * 74 * k]; };
  const crush = (c, w, d) => (draw) => bend(push(c, w, d), draw, 30);
  // Turning has to happen around the foot of the post: the inner shift brings x to 0, the turn
  // follows there, and the outer shift brings the post back.
  const lean = (x, turn) => (draw) => at(x, 0, 1, turn, () => at(-x, 0, 1, 0, draw));
  // The three states share one slot. broken and bad receive the drawing function itself, so they
  // can bend it, turn it, add to it or ignore it.
  const thing = (id, pivot, draw, broken, bad) => [part(id, pivot, draw(), { slot: id }), part(`${id}-break`, pivot, broken(draw), { slot: id, look: "break" }), part(`${id}-bad`, pivot, bad(draw), { slot: id, look: "bad" })];
  // For posts that still stand untouched in the break look; the entry is needed because thing
  // calls broken in any case.
  const same = (draw) => draw();
  // The posts follow the panels and cover their ends. In break the middle post leans and cracks
  // while the outer ones stay upright; in bad it ignores its old drawing and becomes a stump with
  // pieces beside it, and the outer ones lean outwards.
  return [
    thing("panel-1", [-90, -4], panel(-176, -10), crush(-70, 46, 0.85), crush(-70, 90, 1.25)),
    thing("panel-2", [90, -4], panel(10, 176), crush(40, 34, 0.3), crush(80, 90, 1.2)),
    thing("post-1", [-180, 0], post(-182), same, lean(-182, -7)), thing("post-3", [180, 0], post(182), same, lean(182, 8)),
    thing("post-2", [0, 0], post(0), (d) => lean(0, 9)(d) + crack([[4, -86], [10, -74], [2, -66], [9, -56]], 5), () => solid(poly([[-14, 0], [-14, -40], [-6, -34], [0, -48], [6, -36], [13, -42], [13, 0]], 2), "cream", 4) + solid(rect(-17, -12, 34, 12, 4), "cream", 2.6) + solid(poly([[24, 0], [30, -16], [48, -14], [52, 0]], 4), "cream", 3) + solid(ell(66, -11, 11), "gold", 3)),
  ];
};

/**
 * The drawings are handed over as functions, not as finished parts. People are numbered from 1, so
 * the lady is person1.
 */
export default figures({ car1: beetle, car2: camper, car3: taxi, car4: fireEngine, ...Object.fromEntries(people.map((draw, i) => [`person${i + 1}`, draw])), fence });
