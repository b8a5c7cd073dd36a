// Planes, from the smallest to the flying fortress.
import { at, bar, blades, blob, crack, dent, figures, fire, flat, glare, glow, hazard, line, oval, part, poly, rivets, roundel, shine, smoke, solid, spinner, stripe, tear, teeth, tone } from "./src/kit.mjs";

/**
 * Attaches a part to the part of that name in the same figure. The name has to match a string
 * given to `part`, so renaming "body" or "wing" means changing each `on` call that uses it. Only
 * `parent` is set here; parts that also need `slot` and `look` write their options object out in
 * full. The body itself gets no options in any of the five figures, which makes it the root that
 * the other parts hang from, directly or through the wing.
 */
const on = (parent) => ({ parent });
/** The pilot under his glass. */
const canopy = (x, y, s) => at(x, y,
  solid(oval(1, -8, 13), "cream", 3) + solid("M14 -10C15 -28 -13 -28 -13 -8L-13 2C-8 4 -4 -4 -3 -9Z", "wood", 3) + flat(bar(-3, -12, 18, 8.5, 4.2), "#1E2350") + flat(oval(9, -8, 3.4, 2.6), "#7FE0F7") + line("M9 0L4 -1", "#8A3A2A", 2) +
  flat("M22 0C22 -34 -18 -34 -24 0Z", tone("glass"), 0.25) + line("M22 0C22 -34 -18 -34 -24 0", "#FFF", 2.5, 0.85) + shine(-11, -16, 2.6, 6, 30, 0.9) + solid(bar(-27, -3, 53, 8, 3.5), "violet", 2), s);

/**
 * The nose points right and smaller y is higher up. Shapes are drawn in the figure's own
 * coordinates, not relative to the point given as the second argument of `part`, so moving a part
 * means changing both: the propeller has its point at [64, -1] and its blades are drawn at 64, -1
 * as well. The spinner shares that point but is drawn 2 units further right, at 66. Tail, far wing
 * and canopy name "body" as parent before the body's own entry appears in the list.
 */
const plane = () => ({
  scale: 0.92, shift: [-4, 5],
  parts: [
    part("tail", [-56, -14], solid(poly([[-38, -8], [-74, -8], [-80, -48], [-62, -48]], 7), "violet", 4, flat("M-90 -40H-40V-31H-90Z", "#F04B4B")), on("body")),
    part("wing-far", [16, -22], solid(poly([[40, -20], [4, -20], [-16, -46], [4, -47]], 7), "plum", 3), on("body")),
    part("canopy", [0, -24], canopy(2, -25, 1.1), on("body")),
    part("body", [0, 0], solid(blob([[62, -2], [53, -20], [30, -28], [0, -28], [-34, -21], [-64, -16], [-75, -10], [-70, -2], [-40, 14], [-4, 25], [32, 25], [54, 15]]), "lilac", 8,
      flat(blob([[90, 8], [40, 12], [-20, 8], [-90, -9], [-90, 60], [90, 60]]), "#7C63E6") + stripe(37, 11, "#F04B4B")) + shine(16, -20, 11, 2.6, -3, 0.9)),
    part("stab", [-54, -6], solid(poly([[-44, -9], [-62, -9], [-78, 4], [-60, 5]], 5), "violet", 2.6), on("body")),
    part("wing", [6, 8], solid(poly([[27, 3], [-9, 3], [-38, 38], [-8, 40]], 8), "violet", 5) + roundel(-11, 26, 0.85), on("body")),
    part("propeller", [64, -1], blades(64, -1), on("body")),
    part("spinner", [64, -1], spinner(66, -1), on("body")),
  ],
});

/** A racing jet: all nose and flame. */
const speedyplane = () => ({
  scale: 0.84, shift: [2, 4],
  parts: [
    part("flame", [-62, 0], fire(-58, 0, 0.75), on("body")),
    part("wing-far", [-10, -10], solid(poly([[8, -10], [-34, -10], [-58, -38], [-38, -40]], 6), "crimson", 3), on("body")),
    part("tail", [-48, -10], solid(poly([[-22, -10], [-62, -8], [-72, -46], [-56, -46]], 6), "white", 4, flat("M-90 -36H-20V-26H-90Z", "#FFC533")), on("body")),
    part("body", [0, 0], solid(oval(-60, 0, 8, 12), "dark", 3) + solid(blob([[88, 5, "c"], [60, -12], [22, -24], [-24, -22], [-60, -15], [-64, 0], [-60, 15], [-20, 21], [26, 21], [60, 15]]), "red", 7,
      flat(blob([[100, 6], [40, 4], [-20, 6], [-90, 2], [-90, 13], [-20, 15], [40, 13], [100, 12]]), "#FFF") + stripe(-48, 8, "#FFC533") + flat(blob([[90, 6], [56, 3], [30, 9], [40, 17], [64, 14]]), "#520A30") + teeth([[31, 8], [54, 3], [76, 5]], 6, 7)) + shine(-6, -14, 16, 2.4, 0, 0.7)),
    part("canopy", [4, -18], solid(blob([[30, -16, "c"], [16, -29], [-6, -33], [-24, -20, "c"], [4, -15]]), "glass", 4) + shine(-1, -26, 7, 2, 0, 0.9), on("body")),
    ...glare(40, -6, 0.72, { lid: "gold", turn: 22 }),
    part("wing", [-10, 6], solid(poly([[18, 4], [-34, 4], [-62, 34], [-40, 37]], 7), "red", 5, flat("M-80 25H20V31H-80Z", "#FFF")), on("body")),
  ],
});

/**
 * Draws the glass in one of three states around its own origin, leaving position and size to the
 * caller's `at`. State 0 is whole and gets a shine; 1 swaps the shine for white crack lines; 2
 * keeps the cracks and adds a dark jagged patch inside the glass. The two frame bars are drawn in
 * every state. The brackets around the second choice matter: `+` binds tighter than `?:`, so
 * without them the glass markup would become part of the condition and be lost from the result.
 */
const cockpit = (state) => solid(blob([[32, 8, "c"], [24, -16], [0, -25], [-24, -16], [-34, 8, "c"]]), "glass", 4, state === 2 ? flat("M-14 -30L0 -12L-8 0L6 12H30V-6L12 -10L16 -30Z", "#1A0F45") : "") +
  (state ? line("M-14 -14L-6 -6L-12 2M-6 -6L4 -8L10 -18M4 -8L12 2", "#FFF", 2) : shine(-16, -8, 3.5, 7, 35, 0.8)) + line("M8 -14L9 10M-13 -14L-14 10", "#35246F", 4.5);
/**
 * Damage is shown through parts that share a slot and differ in look. The `map` makes three
 * cockpits for the slot "cockpit": s = 0 gives "cockpit" with look undefined, s = 1 gives
 * "cockpit-hit1" with look "hit1", and s = 2 follows the same pattern. The "damage" slot has
 * entries for hit1 and hit2 only, and "smoke" for hit2 only, so the undamaged plane has no part in
 * either. Look names must stay spelled alike across the slots. Engine, propeller and spinner hang
 * on the wing, which hangs on the body.
 */
const heavyplane = () => ({
  scale: 0.82, shift: [2, 3],
  parts: [
    part("tail", [-84, -22], solid(poly([[-58, -14], [-100, -12], [-113, -68], [-88, -67]], 9), "plum", 5, flat("M-130 -58H-60V-46H-130Z", "#FFC533")), on("body")),
    part("wing-far", [6, -36], solid(poly([[34, -32], [-10, -32], [-40, -72], [-14, -74]], 9), "plum", 4), on("body")),
    ...[0, 1, 2].map((s) => part(s ? `cockpit-hit${s}` : "cockpit", [38, -42], at(40, -46, cockpit(s), 1.05), { parent: "body", slot: "cockpit", look: s ? `hit${s}` : undefined })),
    part("body", [0, 0], solid(blob([[106, 2], [97, -24], [66, -42], [20, -45], [-40, -34], [-96, -22], [-112, -14], [-106, 0], [-64, 20], [-14, 38], [40, 42], [84, 32]]), "plum", 10,
      flat(blob([[120, 20], [40, 26], [-30, 18], [-130, -8], [-130, 90], [120, 90]]), "#E9E3FF") + stripe(-56, 14, "#F04B4B") + stripe(-68, 6, "#F04B4B") +
      flat(blob([[122, -2], [72, 0], [38, 14], [46, 44], [122, 52]]), "#6A0F32") + teeth([[42, 12], [72, 0], [108, -1]], 5, 15)) +
      shine(40, -36, 18, 3.8, 2, 0.5) + rivets([[20, -8], [4, -9], [-12, -9], [-28, -8]])),
    part("jaw", [44, 26], teeth([[100, 17], [78, 26], [50, 28]], 4, 12) + solid(blob([[36, 24], [56, 30], [80, 27], [98, 17], [104, 21], [96, 32], [74, 44], [44, 48], [30, 38]]), "lilac", 5), on("body")),
    ...glare(72, -14, 0.98),
    part("damage-hit1", [0, 0], dent(-6, -26, 1.1) + crack(-36, -14, 0.9), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-14, -20, 1) + crack(24, -26, 0.8, 30), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-14, -26], smoke(-16, -28, 1.1), { parent: "body", slot: "smoke", look: "hit2" }),
    part("wing", [-8, 8], solid(poly([[24, 2], [-36, 2], [-78, 56], [-32, 58]], 12), "violet", 7) + roundel(-42, 40, 1.1), on("body")),
    part("engine", [-14, 32], solid(blob([[32, 32], [22, 20], [-4, 18], [-34, 25], [-40, 34], [-32, 42], [-4, 49], [24, 46]]), "red", 5) + shine(2, 25, 10, 2.6, -3, 0.6), on("wing")),
    part("propeller", [32, 33], blades(32, 33, 0.95), on("wing")),
    part("spinner", [32, 33], spinner(34, 33, 0.9, "gold"), on("wing")),
  ],
});

/** A gun turret: dome and two barrels to the right. */
const turret = (x, y, s, turn, name) => at(x, y, solid(bar(4, -12, 34, 7, 3), "steel", 2.4) + solid(bar(8, -3, 34, 7, 3), "steel", 2.4) + solid(bar(33, -14, 9, 11, 3), "red", 2) + solid(bar(37, -5, 9, 11, 3), "red", 2) + solid("M-18 8C-20 -24 20 -24 18 8Z", name, 5), s, turn);
/**
 * Engines come from [x, y, number] tuples, and `flatMap` keeps their three parts each in one flat
 * list. The number is written out because the order is reversed: engine-2 at [-30, 54] comes
 * before engine-1 at [0, 26]. Propellers sit 35 to the right, so propeller-2 is at 5, 54 and its
 * spinner is drawn at 7, 54. One body stripe is rebuilt by taking the first `d` attribute out of
 * the markup from `stripe` and passing it to `flat`; if that markup held no `d="`, `match` would
 * return null and building the figure would throw.
 */
const megaplane = () => ({
  scale: 0.88, shift: [2, 0],
  parts: [
    part("tail", [-90, -26], solid(poly([[-58, -16], [-106, -14], [-122, -80], [-92, -80]], 10), "crimson", 6, flat("M-140 -70H-60V-56H-140Z", "#FFC533")), on("body")),
    part("wing-far", [0, -44], solid(poly([[34, -38], [-20, -38], [-54, -84], [-20, -86]], 10), "crimson", 5), on("body")),
    part("gun", [-16, -52], turret(-16, -55, 1, -8, "steel"), on("body")),
    ...[0, 1, 2].map((s) => part(s ? `cockpit-hit${s}` : "cockpit", [44, -50], at(46, -53, cockpit(s), 1.1, 6), { parent: "body", slot: "cockpit", look: s ? `hit${s}` : undefined })),
    part("body", [0, 0], solid(blob([[112, 0], [102, -32], [68, -52], [14, -56], [-46, -42], [-102, -26], [-120, -16], [-112, 2], [-66, 30], [-12, 52], [44, 56], [88, 40]]), "crimson", 12,
      flat(blob([[130, 24], [40, 34], [-30, 26], [-140, -8], [-140, 110], [130, 110]]), "#FFD9C9") + flat(stripe(-72, 10, "#FFC533").match(/d="([^"]+)/)[1], "#FFC533") + stripe(-54, 5, "#FFC533") +
      flat(blob([[130, -6], [76, -4], [34, 14], [40, 56], [130, 64]]), "#520A30") + teeth([[36, 14], [74, -4], [114, -5]], 5, 20)) +
      shine(38, -46, 20, 4.2, 2, 0.5) + rivets([[14, -12], [-6, -13], [-26, -12], [-46, -9]], 2.8)),
    part("jaw", [44, 34], teeth([[106, 22], [82, 33], [48, 36]], 4, 17) + solid(blob([[30, 28], [54, 38], [84, 33], [106, 22], [115, 26], [107, 42], [80, 58], [44, 64], [22, 50]]), "steel", 7) + rivets([[52, 50], [72, 47], [90, 38]], 2.6), on("body")),
    ...glare(76, -20, 1.25, { lid: "crimson" }),
    part("damage-hit1", [0, 0], dent(4, -32, 1.2) + crack(-40, -18, 1.1), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-20, -24, 1.3) + crack(22, -30, 1, 30), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-24, -34], smoke(-24, -36, 1.3), { parent: "body", slot: "smoke", look: "hit2" }),
    part("wing", [-10, 12], solid(poly([[26, 4], [-46, 4], [-92, 72], [-34, 74]], 14), "crimson", 8, flat("M-120 56H20V64H-120Z", "#FFC533")), on("body")),
    ...[[-30, 54, 2], [0, 26, 1]].flatMap(([x, y, i]) => [
      part(`engine-${i}`, [x, y], at(x, y, solid(blob([[34, 0], [24, -13], [-4, -15], [-32, -8], [-38, 2], [-30, 10], [-4, 16], [26, 13]]), "steel", 5) + solid(bar(-6, -18, 9, 36, 4), "gold", 3) + shine(14, -8, 7, 2, 3, 0.6)), on("wing")),
      part(`propeller-${i}`, [x + 35, y], blades(x + 35, y, 0.84), on("wing")),
      part(`spinner-${i}`, [x + 35, y], spinner(x + 37, y, 0.85), on("wing")),
    ]),
  ],
});

/**
 * Vents take the place of the cockpit as the part that changes with damage. Each state draws three
 * slats 19 units apart, with left edges starting at -43, -24 and -5. In hit1 all three still glow
 * behind a crack; in hit2 the test `s === 2 && i` is falsy for slat 0, so that one keeps glowing
 * and the other two go dark. `join("")` is needed because adding the array to a string directly
 * would put commas into the markup. The crack at 20, 14 appears in both damage looks, growing from
 * 1 to 1.2, so move the two together.
 */
const gigaplane = () => ({
  scale: 0.93, shift: [4, -2],
  parts: [
    part("tail", [-98, -30], solid(poly([[-60, -20], [-112, -16], [-136, -100], [-100, -94]], 11), "night", 6, hazard(-150, -84, 90, 15, 10)), on("body")),
    part("wing-far", [0, -52], solid(poly([[40, -44], [-24, -44], [-66, -96], [-24, -98]], 11), "night", 5) + solid(poly([[-62, -92], [-74, -112], [-46, -96]], 3), "gold", 3), on("body")),
    part("gun", [-22, -62], turret(-22, -65, 1.15, -10, "crimson"), on("body")),
    part("horns", [62, -56], solid(blob([[52, -52], [44, -76], [52, -100, "c"], [62, -78], [80, -56]]), "gold", 4) + solid(blob([[82, -46], [80, -66], [94, -86, "c"], [98, -64], [102, -38]]), "gold", 4), on("body")),
    part("body", [0, 0], solid(blob([[120, 2], [112, -36], [78, -60], [14, -66], [-52, -50], [-112, -30], [-134, -18], [-124, 4], [-72, 36], [-14, 62], [50, 66], [98, 46]]), "night", 14,
      flat(blob([[140, 30], [40, 42], [-30, 34], [-150, -8], [-150, 120], [140, 120]]), "#C22D55") + flat("M-150 -6L-30 34L40 43L40 49L-30 41L-150 2Z", "#FFC533") +
      flat(blob([[140, -4], [80, -6], [32, 16], [40, 66], [140, 74]]), "#45062A") + teeth([[34, 16], [76, -6], [124, -5]], 5, 25)) +
      shine(30, -55, 24, 4.4, 1, 0.45) + rivets([[20, -40], [-2, -40], [-24, -36], [-46, -30], [-68, -24]], 3)),
    ...[0, 1, 2].map((s) => part(s ? `vents-hit${s}` : "vents", [-20, -12], solid(poly([[-54, -24], [16, -28], [16, 4], [-50, 2]], 8), "dark", 4) +
      [0, 1, 2].map((i) => flat(poly([[-43 + i * 19, -19], [-32 + i * 19, -19.500], [-32 + i * 19, -2], [-41 + i * 19, -2]], 4), s === 2 && i ? "#15102E" : glow("vent", [[0, "#FFF3A0"], [0.5, "#FFA02E"], [1, "#E8421F"]]))).join("") + (s ? crack(-8, -12, 1, 20) : ""), { parent: "body", slot: "vents", look: s ? `hit${s}` : undefined })),
    part("jaw", [46, 42], teeth([[114, 26], [88, 40], [48, 44]], 4, 21) + solid(blob([[28, 34], [54, 46], [90, 40], [116, 26], [127, 31], [117, 50], [88, 70], [46, 78], [16, 60]]), "steel", 8, "") + solid(poly([[118, 36], [137, 50], [110, 54]], 3), "gold", 3) + solid(poly([[94, 58], [104, 76], [80, 68]], 3), "gold", 3) + rivets([[48, 62], [70, 58]], 3), on("body")),
    ...glare(104, -24, 0.85, { lid: "crimson", turn: 24, id: "-far", iris: "red" }),
    ...glare(72, -24, 1.35, { lid: "crimson", iris: "red" }),
    part("damage-hit1", [0, 0], dent(34, -46, 1.2) + crack(-76, -16, 1.2) + crack(20, 14, 1, 60), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(20, -44, 1.2) + tear(-78, -16, 1.1, 30) + crack(20, 14, 1.2, 60), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-80, -26], smoke(-80, -26, 1.3) + smoke(16, -52, 1.2), { parent: "body", slot: "smoke", look: "hit2" }),
    part("wing", [-14, 16], solid(poly([[26, 10], [-56, 10], [-108, 84], [-38, 88]], 15), "night", 9, hazard(-140, 68, 170, 11, 10)), on("body")),
    ...[[-48, 62, 2], [-4, 30, 1]].flatMap(([x, y, i]) => [
      part(`engine-${i}`, [x, y], at(x, y, solid(blob([[32, 0], [23, -13], [-4, -15], [-32, -8], [-38, 2], [-30, 10], [-4, 16], [24, 13]]), "crimson", 5) + solid(bar(-6, -18, 9, 36, 4), "gold", 3) + shine(14, -8, 7, 2, 3, 0.6), 1.2), on("wing")),
      part(`propeller-${i}`, [x + 38, y], blades(x + 38, y, 0.95), on("wing")),
      part(`spinner-${i}`, [x + 38, y], spinner(x + 40, y, 1, "gold"), on("wing")),
    ]),
  ],
});

/**
 * The builders are passed as functions, not called here, and the shorthand keys make each
 * function's name the figure's key, so renaming a function also renames its figure. A new plane
 * has to be added to this object to be exported. The call stays at the end because the builders
 * are `const` and cannot be read before their own lines have run.
 */
export default figures({ plane, speedyplane, heavyplane, megaplane, gigaplane });
