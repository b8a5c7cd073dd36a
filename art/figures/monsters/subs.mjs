// Submarines: the sea brothers of the planes.
import { at, bar, blob, brokenHole, crack, crackedHole, dent, figures, flat, glare, hazard, line, oval, part, poly, porthole, rivets, screw, shine, smoke, solid, stripe, tear, teeth } from "./src/kit.mjs";

/**
 * Wraps a part name as the options object a part takes, so on("tower") yields { parent: "tower" }.
 * The name has to be that of a part in the same list: a periscope hangs on "tower", which hangs on
 * "body", and "body" itself names no parent. Parts that also need a slot and a look, such as the
 * damage ones, spell the object out instead.
 */
const on = (parent) => ({ parent });
/**
 * Drawn around its own foot, so x and y give where the tube enters the tower, not its middle. The
 * tube runs 6 units below that point on purpose: at -58 with s 1.1 it ends at -51.4, well under
 * the tower's top edge at -64, which leaves no gap at the join. Keep that overlap when moving a
 * tower or a periscope.
 */
const periscope = (x, y, s = 1) => at(x, y, solid(poly([[-4, 6], [-4, -29, 9], [17, -29, 3], [17, -19, 3], [5, -19], [5, 6]], 3), "gold", 2.4) + flat(oval(17, -24, 2.6, 4.4), "#7FE0F7"), s);
/** Windows in a row, whole or broken. */
const windows = (list, s, rim) => [0, 1, 2].map((hit) => part(hit ? `windows-hit${hit}` : "windows", list[1], list.map(([x, y], i) => [porthole, i === 1 ? crackedHole : porthole, i ? brokenHole : crackedHole][hit](x, y, s, rim)).join(""), { parent: "body", slot: "windows", look: hit ? `hit${hit}` : undefined }));

/**
 * The hull's nose is at x 94 and its tail at -98, so the sub faces right. Belly and stripe go into
 * solid as its last argument because they are larger than the hull (the belly blob spans -120 to
 * 120); appended with + they would show past the outline. Shine and portholes are appended, so
 * they lie over the paint. These portholes are part of the body markup, so unlike the windows of
 * the bigger subs they have no hit looks.
 */
const sub = () => ({
  scale: 0.7, shift: [2, 18],
  parts: [
    part("periscope", [2, -60], periscope(4, -58, 1.1), on("tower")),
    part("tower", [-2, -30], solid(poly([[-32, -26], [30, -26], [20, -64], [-20, -64]], 12), "violet", 5, flat("M-60 -50H60V-42H-60Z", "#F04B4B")), on("body")),
    part("tail", [-78, -12], solid(poly([[-60, -6], [-92, -8], [-100, -42], [-82, -42]], 8), "violet", 4), on("body")),
    part("propeller", [-102, 1], screw(-101, 1), on("body")),
    part("body", [0, 0], solid(blob([[94, 4], [85, -20], [56, -33], [0, -37], [-50, -29], [-84, -13], [-98, 0], [-84, 14], [-48, 31], [0, 38], [56, 35], [85, 24]]), "lilac", 9,
      flat(blob([[120, 10], [40, 14], [0, 14], [-120, 4], [-120, 60], [120, 60]]), "#7C63E6") + stripe(-70, 12, "#F04B4B")) + shine(34, -26, 16, 3.4, 4, 0.95) + porthole(24, -5) + porthole(-3, -5) + porthole(-30, -5)),
    ...glare(62, -3, 1),
    part("fin", [-24, 18], solid(poly([[-8, 14], [-34, 14], [-52, 36], [-26, 37]], 7), "violet", 4), on("body")),
  ],
});

/** A torpedo with a temper. */
const speedysub = () => ({
  scale: 0.76, shift: [-4, 4],
  parts: [
    part("tail", [-60, -8], solid(poly([[-36, -8], [-66, -6], [-80, -36], [-62, -37]], 7), "white", 4, flat("M-90 -29H-20V-21H-90Z", "#FFC533")), on("body")),
    part("tail-low", [-60, 8], solid(poly([[-40, 8], [-66, 6], [-80, 30], [-62, 31]], 7), "crimson", 4), on("body")),
    part("propeller", [-78, 0], screw(-78, 0, 0.82), on("body")),
    part("tower", [4, -18], solid(blob([[24, -16], [10, -36], [-14, -40], [-30, -16]]), "white", 4) + solid(blob([[18, -25, "c"], [9, -34], [-5, -35], [-3, -25, "c"]]), "glass", 2), on("body")),
    part("body", [0, 0], solid(blob([[78, 3], [68, -14], [42, -24], [0, -26], [-44, -19], [-74, -7], [-76, 5], [-44, 18], [0, 25], [44, 24], [68, 17]]), "red", 7,
      flat(blob([[100, 8], [40, 8], [-20, 8], [-100, 2], [-100, 9], [-20, 15], [40, 16], [100, 14]]), "#FFF") + stripe(-52, 8, "#FFC533") + flat(blob([[90, 4], [56, 4], [28, 11], [38, 19], [64, 17], [90, 14]]), "#520A30") + teeth([[29, 10], [54, 4], [78, 4]], 6, 8)) + shine(8, -19, 16, 2.8, 1, 0.7)),
    part("spike", [76, 2], solid(blob([[72, -8], [84, -3], [98, 3, "c"], [84, 8], [72, 12]]), "gold", 3) + line("M80 -5L82 9M87 -2L88 7", "#B85E00", 2, 0.7), on("body")),
    ...glare(44, -7, 0.84, { lid: "gold", turn: 22 }),
    part("fin", [-4, 12], solid(poly([[16, 8], [-16, 8], [-38, 32], [-16, 33]], 7), "red", 4, flat("M-60 22H20V28H-60Z", "#FFF")), on("body")),
  ],
});

/**
 * The barrel covers x 4 to 48 and the muzzle 44 to 58, so the two overlap by 4 units, and the oval
 * mount comes last to cover the barrel's inner end. The fourth argument is the mount's colour, so
 * a caller that changes it must also pass s. At s 1 the muzzle ends 58 units right of x: the
 * heavysub's gun at 36 reaches 94.
 */
const gun = (x, y, s = 1, name = "plum") => at(x, y, solid(bar(4, -6, 44, 12, 4), "steel", 3.5) + solid(bar(44, -9, 14, 18, 5), "red", 3) + solid(oval(0, 0, 16, 14), name, 4), s);
/**
 * Damage shows through slots: parts that share a slot differ by look, and the one without a look
 * is the undamaged state. Only "windows" has such a part; "damage" starts at hit1 and "smoke" at
 * hit2. The middle window of the list is the pivot, so the list needs at least two entries. Here
 * hit1 cracks the window at x 4, while hit2 breaks those at 4 and -24 and cracks the one at 32.
 * The jaw's teeth come before its solid shape, so the lip covers their roots.
 */
const heavysub = () => ({
  scale: 0.72, shift: [4, 20],
  parts: [
    part("periscope", [-10, -86], periscope(-12, -82, 1.2), on("tower")),
    part("gun", [34, -64], gun(36, -62, 1), on("tower")),
    part("tower", [-4, -50], solid(poly([[-48, -44], [42, -44], [30, -88], [-34, -88]], 14), "violet", 6, flat("M-70 -70H70V-60H-70Z", "#FFC533")) + rivets([[-20, -78], [-2, -78], [16, -78]]), on("body")),
    part("tail", [-102, -20], solid(poly([[-78, -10], [-118, -12], [-128, -60], [-104, -60]], 10), "violet", 5), on("body")),
    part("propeller", [-134, 1], screw(-134, 1, 1.4), on("body")),
    part("body", [0, 0], solid(blob([[120, 2], [109, -28], [74, -48], [0, -53], [-64, -44], [-110, -20], [-130, 0], [-110, 20], [-62, 44], [0, 54], [74, 51], [108, 32]]), "plum", 12,
      flat(blob([[150, 32], [40, 26], [-40, 22], [-150, 8], [-150, 90], [150, 90]]), "#F04B4B") +
      flat(blob([[136, 0], [84, 4], [38, 18], [44, 56], [136, 62]]), "#520A30") + teeth([[42, 16], [84, 3], [122, 1]], 5, 18)) +
      shine(60, -40, 20, 4.2, 7, 0.5) + rivets([[20, -30], [2, -31], [-16, -31], [-34, -30], [-52, -28], [-70, -25]])),
    part("jaw", [50, 32], teeth([[112, 24], [86, 34], [54, 36]], 4, 15) + solid(blob([[36, 28], [58, 38], [88, 35], [110, 24], [119, 29], [110, 42], [82, 56], [46, 61], [26, 50]]), "red", 6), on("body")),
    ...glare(78, -16, 1.25),
    ...windows([[32, -4], [4, -4], [-24, -4]], 1.05),
    part("damage-hit1", [0, 0], dent(-62, -8, 1.3) + crack(24, -34, 0.9), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-66, -14, 1.2) + crack(26, -32, 1.1), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-66, -20], smoke(-66, -24, 1.3), { parent: "body", slot: "smoke", look: "hit2" }),
    part("fin", [-30, 28], solid(poly([[-6, 22], [-42, 22], [-70, 56], [-34, 58]], 10), "violet", 5), on("body")),
  ],
});

/**
 * The gold band on the hull is laid over the top edge of the belly: its lower points 40,30 and
 * -40,26 are the belly's upper ones, so moving one means moving the other. The dark mouth follows
 * both and covers them at the bow. Both guns are one part with one pivot and so move together. The
 * smoke starts at -80,-24, just above the tear at -80,-12, and has to follow it if the tear moves.
 */
const megasub = () => ({
  scale: 0.8, shift: [4, 16],
  parts: [
    part("periscope", [-30, -96], periscope(-32, -92, 1.1), on("tower")),
    part("gun", [30, -68], gun(34, -80, 0.8, "steel") + gun(40, -62, 0.95, "steel"), on("tower")),
    part("tower", [-8, -54], solid(poly([[-58, -46], [44, -46], [32, -96], [-42, -96]], 15), "crimson", 7, flat("M-80 -76H80V-65H-80Z", "#FFC533")) + rivets([[-28, -86], [-8, -86], [12, -86]], 2.6), on("body")),
    part("tail", [-102, -22], solid(poly([[-72, -12], [-118, -14], [-132, -70], [-102, -70]], 10), "crimson", 6, flat("M-140 -60H-60V-48H-140Z", "#FFC533")), on("body")),
    part("propeller", [-132, 1], screw(-131, 1, 1.6), on("body")),
    part("body", [0, 0], solid(blob([[120, 2], [111, -34], [74, -56], [0, -62], [-64, -50], [-110, -24], [-130, 0], [-110, 24], [-62, 50], [0, 62], [74, 58], [110, 36]]), "crimson", 13,
      flat(blob([[150, 34], [40, 30], [-40, 26], [-150, 8], [-150, 100], [150, 100]]), "#FFD9C9") + flat(blob([[150, 26], [40, 22], [-40, 18], [-150, 0], [-150, 7], [-40, 26], [40, 30], [150, 34]]), "#FFC533") +
      flat(blob([[136, -6], [82, -2], [32, 16], [38, 66], [136, 72]]), "#45062A") + teeth([[34, 16], [80, -3], [124, -5]], 5, 23)) +
      shine(54, -48, 22, 4.6, 7, 0.5) + rivets([[14, -38], [-8, -38], [-30, -37], [-52, -34], [-74, -29]], 2.8)),
    part("jaw", [46, 38], teeth([[114, 26], [88, 38], [50, 42]], 4, 19) + solid(blob([[30, 32], [56, 44], [90, 40], [114, 27], [125, 32], [116, 49], [84, 64], [44, 71], [18, 56]]), "steel", 8) + rivets([[50, 57], [72, 54], [94, 44]], 2.8), on("body")),
    ...glare(78, -22, 1.4, { lid: "crimson" }),
    ...windows([[24, -10], [-8, -10], [-40, -10]], 1.2),
    part("damage-hit1", [0, 0], dent(-76, -8, 1.3) + crack(16, -38, 1.1), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-80, -12, 1.3) + crack(18, -36, 1.2), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-80, -20], smoke(-80, -24, 1.4), { parent: "body", slot: "smoke", look: "hit2" }),
    part("fin", [-30, 34], solid(poly([[0, 26], [-46, 26], [-80, 68], [-36, 71]], 11), "crimson", 6, flat("M-100 54H20V61H-100Z", "#FFC533")), on("body")),
  ],
});

/**
 * The chimneys are mapped to markup and joined with an empty string, since an array turned into
 * text would put commas between them. The stack at -78,-76 has a tube from y -88 to -28 and a cap
 * from -94 to -82, a 6 unit overlap. Two glare calls feed the same list, so the far eye carries
 * the id "-far" and is smaller, 0.9 against 1.4. At hit2 there are two tears, and each has its own
 * puff of smoke above it.
 */
const gigasub = () => ({
  scale: 0.88, shift: [4, 18],
  parts: [
    part("chimneys", [-60, -70], [[-78, -76], [-58, -88]].map(([x, y]) => solid(bar(x - 8, y - 12, 16, 60, 4), "steel", 4) + solid(bar(x - 11, y - 18, 22, 12, 5), "gold", 3) + flat(oval(x, y - 16, 7, 2.600), "#3A1030")).join(""), on("tower")),
    part("periscope", [6, -112], periscope(0, -108, 1.1), on("tower")),
    part("gun", [34, -78], gun(30, -96, 0.85, "steel") + gun(44, -74, 1.1, "steel"), on("tower")),
    part("tower", [-8, -60], solid(poly([[-74, -52], [56, -52], [44, -84], [24, -84, 4], [18, -112], [-32, -112], [-40, -84, 4], [-62, -84]], 11), "night", 7, hazard(-100, -74, 200, 12, 10)) + rivets([[-22, -98], [-6, -98], [10, -98]], 2.8), on("body")),
    part("tail", [-106, -26], solid(poly([[-72, -14], [-124, -16], [-146, -86], [-108, -82]], 11), "night", 6, hazard(-160, -72, 100, 14, 10)), on("body")),
    part("propeller", [-138, 1], screw(-137, 1, 1.9), on("body")),
    part("horns", [64, -60], solid(blob([[50, -54], [46, -74], [58, -98, "c"], [66, -76], [80, -52]]), "gold", 4) + solid(blob([[86, -46], [86, -62], [100, -82, "c"], [104, -60], [106, -36]]), "gold", 4), on("body")),
    part("body", [0, 0], solid(blob([[126, 2], [116, -38], [80, -62], [0, -70], [-66, -57], [-114, -28], [-136, 0], [-114, 28], [-64, 57], [0, 70], [80, 66], [116, 42]]), "night", 15,
      flat(blob([[150, 40], [40, 36], [-40, 32], [-150, 12], [-150, 110], [150, 110]]), "#C22D55") + flat(blob([[150, 31], [40, 27], [-40, 23], [-150, 3], [-150, 11], [-40, 31], [40, 35], [150, 39]]), "#FFC533") +
      flat(blob([[146, -4], [88, -4], [32, 18], [40, 76], [146, 82]]), "#45062A") + teeth([[34, 18], [84, -5], [130, -5]], 5, 27)) +
      shine(44, -58, 24, 4.6, 5, 0.45) + rivets([[16, -46], [-8, -46], [-32, -44], [-56, -40], [-80, -33]], 3)),
    part("jaw", [48, 46], teeth([[120, 30], [92, 44], [50, 48]], 4, 23) + solid(blob([[28, 38], [56, 50], [94, 45], [121, 29], [133, 35], [123, 54], [90, 74], [44, 82], [14, 64]]), "steel", 9) + solid(poly([[124, 42], [142, 56], [114, 60]], 3), "gold", 3) + solid(poly([[98, 62], [110, 82], [84, 74]], 3), "gold", 3) + rivets([[48, 66], [72, 62]], 3), on("body")),
    ...glare(110, -24, 0.9, { lid: "crimson", turn: 24, id: "-far", iris: "red" }),
    ...glare(76, -25, 1.4, { lid: "crimson", iris: "red" }),
    ...windows([[22, -14], [-14, -14], [-50, -14]], 1.35),
    part("damage-hit1", [0, 0], dent(-88, -6, 1.4) + crack(4, -46, 1.3) + crack(-16, 44, 1.1), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-92, -12, 1.4) + tear(2, -46, 1.1) + crack(-16, 46, 1.3), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-92, -20], smoke(-92, -24, 1.5) + smoke(0, -56, 1.2), { parent: "body", slot: "smoke", look: "hit2" }),
    part("fin", [-34, 40], solid(poly([[0, 30], [-54, 30], [-94, 80], [-40, 84]], 12), "night", 7, hazard(-110, 62, 140, 11, 10)), on("body")),
  ],
});

/**
 * The builders are handed over uncalled, and the shorthand keys take their names from the
 * constants. Renaming a constant here therefore renames the key that figures receives. A new sub
 * has to be added to this object, as nothing else in the module refers to the builders.
 */
export default figures({ sub, speedysub, heavysub, megasub, gigasub });
