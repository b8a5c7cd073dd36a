// Sharks, small fry, a jellyfish, bats.
import { at, bar, blob, crack, dent, figures, fire, flat, foeEye, foeLid, glare, line, oval, part, poly, rivets, shine, smoke, solid, stripe, tear, teeth } from "./src/kit.mjs";

/**
 * Gives every call its own options object, for parts that need nothing but a parent.
 */
const on = (parent) => ({ parent });

/** Both sharks, small and heavy. The body bends at `stock` and `tail`. */
function shark({ name, heavy, air }) {
  // `name` is used as the main colour for `solid`, not as an id. `trim` colours the engine and
  // `jaw` the lower jaw.
  const trim = heavy ? "crimson" : "red", jaw = heavy ? "steel" : "white";
  // These parts go at the end of the list, so the near wing or fin lies over the body. Flame and
  // engine hang on the wing and move with it. The flame comes first so that the engine, whose rear
  // end reaches x -40 after its shift, covers the root of the flame at -38.
  const gear = air
    ? [part("wing", [-4, 14], solid(poly([[34, 8], [-24, 8], [-76, 66], [-30, 72]], 12), name, 6, flat("M-110 51H40V60H-110Z", heavy ? "#FFC533" : "#FFF")), on("body")),
      part("flame", [-40, 30], fire(-38, 30, 0.8), on("wing")),
      part("engine", [-6, 30], at(8, -6, solid(blob([[26, 36], [14, 25], [-14, 23], [-44, 27], [-48, 36], [-44, 45], [-14, 49], [14, 47]]), trim, 5, stripe(-34, 7, "#FFC533")) + shine(2, 28, 9, 2.4, 3, 0.7)), on("wing"))]
    : [part("fin", [-6, 26], solid(blob([[20, 22], [-18, 22], [-40, 46], [-46, 62], [-26, 58], [2, 44]]), name, 6), on("body"))];
  // Only the heavy sharks have spikes. With `air` the dorsal fin moves 26 back, so the first spike
  // moves from x -34 to -54 to stay behind it. In this kit `at` takes the scale before the turn,
  // the other way round from the heads' library.
  const spikes = heavy ? [part("spikes", [0, -42], (air ? [[-54, -22, -22], [52, -34, 18], [70, -28, 26]] : [[-34, -34, -16], [52, -34, 18], [70, -28, 26]]).map(([x, y, a]) => at(x, y, solid(blob([[-9, 6], [-7, -6], [0, -24, "c"], [7, -6], [9, 6]]), "gold", 3), 1, a)).join(""), on("body"))] : [];
  // The order of `parts` is the paint order, back to front. Tail, stock, dorsal fin and far wing
  // come before the body, so it hides their roots: the stock starts at x -34 while the body
  // reaches back to -56, which leaves an overlap to cover the joint when it bends. The jaw, eyes
  // and gear follow on top. `glare` is spread because it yields several parts. The damage and
  // smoke parts exist only on the heavy sharks, with one damage part for each of the two hit
  // looks.
  return {
    scale: heavy ? 0.9 : 0.73, shift: [4, heavy ? 0 : 2],
    parts: [
      part("tail", [-92, -4], solid(blob([[-86, -8], [-104, -24], [-124, -48, "c"], [-116, -14], [-110, -4], [-116, 10], [-122, 34, "c"], [-100, 18], [-86, 6]]), name, 5), on("stock")),
      part("stock", [-46, -2], solid(blob([[-34, -26], [-62, -17], [-92, -10], [-98, -2], [-92, 5], [-62, 14], [-34, 24]]), name, 6, flat(blob([[0, 12], [-60, 6], [-120, 0], [-120, 40], [0, 40]]), "#F4F9FF") + stripe(-66, 8, heavy ? "#FFC533" : "#F04B4B")), on("body")),
      part("dorsal", [air ? -32 : -6, -34], at(air ? -26 : 0, air ? 6 : 0, solid(blob([[20, -32], [8, -52], [-18, -76, "c"], [-22, -52], [-26, -30]]), name, 5)), on("body")),
      ...(air ? [part("wing-far", [20, -32], solid(poly([[46, -28], [10, -32], [-14, -76], [14, -78]], 9), name, 4, flat("M-40 -70H60V-62H-40Z", heavy ? "#FFC533" : "#FFF")), on("body"))] : []),
      ...spikes,
      ...(heavy && !air ? [part("gun", [18, -44], at(20, -46, solid(bar(2, -13, 42, 9, 4), "steel", 3) + solid(bar(2, -3, 42, 9, 4), "steel", 3) + solid(bar(40, -15, 11, 13, 4), "red", 3) + solid(bar(44, -5, 11, 13, 4), "red", 3) + solid("M-18 10C-20 -22 18 -22 16 10Z", "crimson", 4)), on("body"))] : []),
      part("body", [0, 0], solid(blob([[104, -12], [88, -28], [52, -40], [10, -43], [-26, -34], [-52, -20], [-56, 0], [-46, 20], [-14, 36], [30, 40], [66, 34], [90, 14]]), name, 10,
        flat(blob([[120, 2], [60, 2], [10, 14], [-80, 6], [-80, 70], [120, 70]]), "#F4F9FF") +
        flat(blob([[110, 0], [70, 2], [34, 16], [40, 44], [110, 44]]), "#520A30") + teeth([[34, 16], [66, 3], [98, 1]], heavy ? 5 : 5, heavy ? 17 : 14)) +
        shine(56, -32, 18, 3.6, 10, 0.6) + line("M4 -10C-2 -2 -2 8 2 15M-8 -9C-14 -2 -14 7 -10 13M-20 -7C-25 -1 -25 5 -22 10", heavy ? "#0A1E4A" : "#123F78", 3.6, 0.55) + flat(oval(96, -16, 2.6, 1.8), "#0A1E4A", 0.6)),
      part("jaw", [38, 24], teeth([[88, 20], [66, 28], [42, 30]], 4, heavy ? 13 : 11) + solid(blob([[28, 24], [46, 30], [68, 28], [92, 14], [88, 28], [66, 43], [36, 49], [18, 40]]), jaw, 5) + (heavy ? rivets([[40, 40], [58, 38], [74, 31]], 2.3) : ""), on("body")),
      ...glare(60, -14, heavy ? 1.08 : 0.95, { lid: heavy ? "crimson" : "violet", iris: heavy ? "red" : "amber" }),
      ...(heavy ? [
        part("damage-hit1", [0, 0], dent(24, -28, 0.8) + crack(-34, -12, 0.8), { parent: "body", slot: "damage", look: "hit1" }),
        part("damage-hit2", [0, 0], tear(-30, -10, 1) + crack(26, -26, 0.9), { parent: "body", slot: "damage", look: "hit2" }),
        part("smoke-hit2", [-32, -18], smoke(-32, -20, 1.1), { parent: "body", slot: "smoke", look: "hit2" }),
      ] : []),
      ...gear,
    ],
  };
}
/**
 * The keys name the figures, while `name` inside picks the colour, so both light sharks share
 * "shark" and both heavy ones "navy". Each entry is a function, so a shark is built only when its
 * entry is called.
 */
const sharks = {
  shark: () => shark({ name: "shark" }), flyingshark: () => shark({ name: "shark", air: true }),
  heavysharksub: () => shark({ name: "navy", heavy: true }), heavysharkplane: () => shark({ name: "navy", heavy: true, air: true }),
};

/** The small fry that the big yellow fish lets out. */
const spawnersubspawn = () => ({
  scale: 0.78, shift: [8, 3],
  parts: [
    part("tail", [-36, 0], solid(blob([[-30, -6], [-48, -20], [-64, -28], [-60, 0], [-64, 27], [-48, 18], [-30, 6]]), "gold", 5), on("body")),
    part("dorsal", [-4, -28], solid(blob([[16, -26], [2, -44], [-22, -48, "c"], [-22, -22]]), "gold", 4), on("body")),
    part("body", [0, 0], solid(blob([[42, 2], [36, -20], [12, -33], [-16, -27], [-38, -7], [-38, 7], [-16, 26], [12, 33], [36, 22]]), "violet", 8, flat(blob([[60, 12], [10, 12], [-60, 3], [-60, 50], [60, 50]]), "#FFE9A8") + flat(blob([[60, 2], [30, 3], [8, 13], [16, 28], [60, 30]]), "#520A30") + teeth([[8, 12], [26, 4], [46, 3]], 4, 10)) + shine(0, -24, 11, 3, -8, 0.7)),
    part("jaw", [14, 20], teeth([[38, 17], [26, 22], [14, 22]], 3, 8) + solid(blob([[6, 17], [20, 22], [34, 18], [46, 10], [44, 23], [28, 34], [8, 35]]), "pink", 4), on("body")),
    ...glare(19, -9, 0.84, { lid: "gold" }),
    part("fin", [-8, 10], solid(blob([[-2, 6], [-14, 6], [-30, 20], [-26, 28], [-10, 22]]), "gold", 4), on("body")),
  ],
});

// ---------- the electric jellyfish ----------
const bolt = (x, y, s, turn = 0) => at(x, y, solid("M5 -18L-9 3H-1L-5 18L10 -4H2L8 -18Z", "gold", 2), s, turn);
/** A tapering arm that waves downwards from (x, 8). */
const limb = (id, x, bend, tall, name) => {
  // Gives six points down one edge, with s = -1 for the left and 1 for the right. The sine sways
  // both edges alike, while the half-width shrinks from 7.5 at the top to 3.5 at the tip. y runs
  // from 6 to 6 + tall, so a tall of 42 ends at 48.
  const side = (s) => [0, 1, 2, 3, 4, 5].map((i) => [x + bend * Math.sin(i * 1.25) + s * (7.5 - i * 0.8), 6 + (tall * i) / 5]);
  // The right edge is reversed so that the outline goes down one side and back up the other;
  // without that it would cross itself. The pivot at y 14 lies a little below the top, where the
  // body overlaps the arm.
  return part(id, [x, 14], solid(blob([...side(-1), ...side(1).reverse()]), name, 3), on("body"));
};
/**
 * The index is the damage level: 0 becomes the base face, 1 and 2 the hit looks, so the order
 * matters. Level 1 shuts one eye, level 2 crosses out both.
 */
const faces = () => [
  foeEye(-16, -12, 0.95) + foeLid(-16, -16, 0.95, 18, "teal") + foeEye(16, -12, 0.95) + foeLid(16, -16, 0.95, -18, "teal") + line("M-10 8L-5 4L0 8L5 4L10 8", "#0A4A5A", 3.4),
  line("M-24 -18L-12 -12L-24 -6", "#0A4A5A", 4.4) + foeEye(16, -12, 0.95) + foeLid(16, -16, 0.95, -10, "teal") + flat(oval(0, 8, 7, 5), "#0A4A5A"),
  line("M-23 -18L-10 -6M-10 -18L-23 -6M23 -18L10 -6M10 -18L23 -6", "#0A4A5A", 4.4) + line("M-10 9C-5 4 5 4 10 9", "#0A4A5A", 3.6),
];
/**
 * Both bars are centred on 0,0, so the plaster turns about its own middle and x, y give its
 * centre.
 */
const plaster = (x, y, turn) => at(x, y, solid(bar(-13, -5, 26, 10, 5), "cream", 2) + flat(bar(-4.5, -4, 9, 8, 2), "#E8A98A", 0.6), 1, turn);
/**
 * The tentacles come before the body, which covers their tops, and the outer ones come first so
 * that the middle one lies in front. Each left and right pair has opposite bends, so the two sway
 * as mirror images. The hit2 damage repeats the plaster of hit1 at the same place, as it is a
 * separate part in the same slot and has to carry the earlier damage itself.
 */
const minijelly = () => ({
  scale: 1, shift: [0, 0],
  parts: [
    limb("tentacle-1", -31, -5, 42, "teal"), limb("tentacle-5", 31, 5, 42, "teal"), limb("tentacle-2", -16, 5, 54, "pink"), limb("tentacle-4", 16, -5, 54, "pink"), limb("tentacle-3", 0, 5, 48, "teal"),
    part("body", [0, 0], solid(blob([[48, 4], [42, -26], [22, -46], [0, -50], [-22, -46], [-42, -26], [-48, 4], [-40, 16], [-27, 11], [-14, 18], [0, 12], [14, 18], [27, 11], [40, 16]]), "teal", 10, flat(blob([[60, 6], [0, 0], [-60, 6], [-60, 30], [60, 30]]), "#FF8FB8")) + shine(-20, -35, 11, 4.6, -32, 0.8) + flat(oval(30, -30, 4), "#FFF", 0.35) + flat(oval(36, -19, 2.6), "#FFF", 0.35)),
    ...faces().map((f, s) => part(s ? `face-hit${s}` : "face", [0, -8], f, { parent: "body", slot: "face", look: s ? `hit${s}` : undefined })),
    part("damage-hit1", [0, 0], plaster(24, -36, 32), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], plaster(24, -36, 32) + plaster(-32, 0, -30) + flat(oval(0, -32, 9, 6), "#7C4FB0", 0.45), { parent: "body", slot: "damage", look: "hit2" }),
    part("bolt", [0, -48], bolt(0, -57, 0.95, 8), on("body")),
    part("spark-left", [-44, 34], bolt(-48, 34, 0.62, 24), on("body")), part("spark-right", [44, 34], bolt(48, 34, 0.62, -24), on("body")),
  ],
});

// ---------- bats ----------
function bat({ fur, skin, trim, iris, brow }) {
  // `side` is -1 for the back wing and 1 for the front one; it also mirrors the pivot, the vein
  // lines and the gold claw.
  const wing = (side) => {
    // Only x is mirrored. The third value is copied just when it is present, so plain points stay
    // pairs instead of ending in undefined.
    const m = (list) => list.map(([x, y, c]) => [side * x, y, ...(c ? [c] : [])]);
    return part(side < 0 ? "wing-back" : "wing-front", [side * 14, -4], solid(blob(m([[10, -6], [26, -24], [44, -38, "c"], [56, -18], [58, 10, "c"], [48, 2], [40, 14, "c"], [32, 4], [24, 16, "c"], [16, 8], [8, 10]])), skin, 5) +
      line(`M${side * 10} -4L${side * 43} -35M${side * 30} -24L${side * 40} 11M${side * 20} -14L${side * 24} 13M${side * 43} -35L${side * 56} 6`, "#FFF", 2.4, 0.3) + solid(blob([[side * 41, -34], [side * 45, -46, "c"], [side * 47, -34]]), "gold", 1.6), on("body"));
  };
  // Returns a maker, not a finished figure, so bats fit the same list as the sharks and the
  // jellyfish. Wings, feet and ears come before the body, which hides their roots. The eyes sit at
  // x -6 and 12, around the mouth's pivot at 3 and not around 0, so the face looks to one side.
  // Their different `id` values keep the two sets of eye parts apart.
  return () => ({
    scale: 0.86, shift: [0, 4],
    parts: [
      wing(-1), wing(1),
      part("feet", [0, 20], line("M-6 18V27M6 18V27", trim, 4.5), on("body")),
      part("ears", [0, -16], solid(blob([[-20, -8], [-22, -30, "c"], [-4, -20]]), fur, 3) + solid(blob([[20, -8], [24, -30, "c"], [6, -20]]), fur, 3) + flat(blob([[-16, -14], [-18, -24, "c"], [-9, -18]]), "#FF8FB8", 0.8) + flat(blob([[17, -14], [20, -24, "c"], [10, -18]]), "#FF8FB8", 0.8), on("body")),
      part("body", [0, 0], solid(blob([[23, 0], [17, -17], [0, -22], [-17, -17], [-23, 0], [-16, 17], [0, 23], [16, 17]]), fur, 6) + shine(-9, -15, 6, 2.6, -26, 0.7)),
      part("mouth", [3, 8], flat(blob([[16, 5], [3, 8], [-10, 5], [-5, 15], [3, 17], [11, 15]]), "#520A30") + flat("M-7 6L-1 7L-4.500 14ZM13 6L7 7L10.500 14Z", "#FFF"), on("body")),
      ...glare(-6, -4, 0.66, { lid: brow, iris, id: "-back", turn: 20 }), ...glare(12, -4, 0.66, { lid: brow, iris, id: "-front", turn: -16 }),
    ],
  });
}
/**
 * `bat` runs here at load, but it only fixes the colours; the parts are made when the returned
 * function is called.
 */
const hongfu = bat({ fur: "red", skin: "crimson", trim: "#FFC533", iris: "amber", brow: "crimson" });
const bianfu = bat({ fur: "night", skin: "plum", trim: "#8797C4", iris: "green", brow: "violet" });

/**
 * Every value is a function that takes no arguments and returns scale, shift and parts; a new
 * animal has to keep that form.
 */
export default figures({ spawnersubspawn, ...sharks, minijelly, hongfu, bianfu });
