// Those that carry something: coins, hearts, poison, fire, a laser.
import { at, bar, blades, blob, crack, dent, figures, fire, flat, foeLid, glare, glow, hazard, line, oval, part, poly, screw, shine, smoke, softEye, solid, spinner, stripe, tear, teeth, tone } from "./src/kit.mjs";

/**
 * Gives the options for a part that needs nothing but a parent. The drone's parts that also carry
 * a slot or a look write the whole object out instead.
 */
const on = (parent) => ({ parent });

// ---------- the piggy bank, with wings or with a snorkel ----------
const coin = (x, y) => at(x, y, flat(oval(0, 1.5, 9), "#B85E00") + flat(oval(0, 0, 9), tone("gold")) + flat(oval(0, 0, 5.6), "#F2A516") + flat(oval(-0.6, -0.8, 5), "#FFD652"));
/**
 * The pile is built from the back: a gold rim, a brown hollow inside it, then eleven coins and a
 * white gleam. Later strings paint over earlier ones, so the order of the list decides which coin
 * lies on top. The coins have a radius of 9; those at -22,-4 and -5,-6 stand about 17 apart and so
 * overlap by about 1.
 */
const coins = () => part("coins", [-4, 4], solid(blob([[37, 5], [12, -19], [-32, -19], [-58, 4], [-36, 31], [16, 33]]), "gold", 4) + flat(blob([[31, 5], [10, -13], [-30, -13], [-51, 4], [-33, 25], [14, 28]]), "#8A3A10") +
  [[-38, 5], [-22, -4], [-5, -6], [12, -3], [22, 8], [-30, 15], [-13, 9], [4, 9], [-20, 20], [-3, 21], [13, 19]].map(([x, y]) => coin(x, y)).join("") + line("M-40 -4C-34 -9 -28 -11 -18 -11", "#FFF", 3.5, 0.85), on("body"));
/**
 * Both pigs share this picture and differ in the three lists handed in. A part later in the list
 * is painted over an earlier one, so behind goes under the body, front goes over the coins, and
 * nose comes last, over everything else. The body has no parent and is the root; parts in the
 * three lists must hang on it with on("body") and use its coordinates, where 0,0 is the middle.
 */
const pig = (behind, front, nose) => ({
  scale: 0.72, shift: [4, 4],
  parts: [
    part("tail", [-78, -6], line("M-78 -4C-90 0 -98 -8 -91 -14C-84 -18 -80 -8 -88 -4C-96 0 -102 -8 -103 -15", "#E85590", 5.5), on("body")),
    ...behind,
    part("ear-far", [52, -40], solid(poly([[44, -36], [66, -32], [68, -62]], 7), "pink", 3), on("body")),
    part("body", [0, 0], solid(blob([[82, 0], [73, -28], [45, -46], [4, -50], [-40, -42], [-72, -22], [-84, -6], [-74, 14], [-44, 35], [0, 46], [44, 42], [73, 24]]), "pink", 11) + flat(bar(-24, -52, 38, 9, 4.5), "#A82866") + shine(44, -36, 15, 4.2, 18, 0.8) + flat(oval(60, 8, 9, 6), "#FF5C86", 0.35)),
    part("ear", [34, -44], solid(poly([[20, -42], [48, -44], [32, -74]], 8), "pink", 4), on("body")),
    part("eye", [52, -12], softEye(53, -12, 0.66), on("body")),
    coins(), ...front,
    ...nose,
  ],
});
/**
 * Takes x because the two pigs wear the snout at different places. At 86 the disc runs from 74 to
 * 98 and overlaps the body, which ends at 82. The nostrils sit 3 to the right of the middle, at
 * 89, which turns the face to the right.
 */
const snout = (x) => part("snout", [x, 2], solid(oval(x, 2, 12, 17), "pink", 4) + flat(oval(x + 3, -4, 2.6, 4), "#A82866") + flat(oval(x + 3, 7, 2.6, 4), "#A82866"), on("body"));
/**
 * The propeller goes into the nose list ahead of the snout. Both are centred near x 84, so this
 * order lets the snout cover the hub while the blades show around it. The far wing is in the first
 * list and disappears behind the back; the near wing is in the second and lies over the belly and
 * the coins.
 */
const treasure_plane = () => pig([
  part("fin", [-58, -28], solid(poly([[-36, -30], [-74, -18], [-86, -64], [-64, -66]], 9), "white", 5, flat("M-110 -56H-30V-46H-110Z", "#FF8FB8")), on("body")),
  part("wing-far", [2, -44], solid(poly([[20, -40], [-18, -40], [-44, -78], [-16, -80]], 9), "white", 4), on("body")),
], [part("wing", [-14, 26], solid(poly([[10, 22], [-28, 22], [-60, 56], [-24, 60]], 10), "white", 5, flat("M-90 43H20V51H-90Z", "#FF8FB8")), on("body"))],
[part("propeller", [82, 2], blades(82, 2, 1), on("body")), snout(86)]);
/**
 * Here the propeller drives from the tail, at -92, so it belongs in the first list, where the body
 * covers its inner side. The snorkel is there for the same reason: its tube ends at y -40, while
 * the back is at about -50, so the body hides the lower 10 of it. Shorten the tube and a gap could
 * open between them.
 */
const treasure = () => pig([
  part("snorkel", [8, -46], solid(poly([[-2, -40], [-2, -84, 8], [18, -84, 4], [18, -73, 4], [9, -73], [9, -40]], 3), "gold", 3) + solid(bar(14, -86, 8, 15, 3), "red", 2), on("body")),
  part("fin", [-62, -24], solid(poly([[-46, -24], [-78, -10], [-94, -50], [-72, -56]], 9), "violet", 5), on("body")),
  part("propeller", [-92, 4], screw(-91, 6, 1.1), on("body")),
], [part("flipper", [-10, 30], solid(blob([[4, 24], [-22, 24], [-52, 46], [-48, 58], [-20, 54]]), "violet", 5), on("body"))], [snout(82)]);

// ---------- rescue: a heart for the one who catches them ----------
const heart = (x, y, s) => at(x, y, solid("M0 13C-16 3 -15 -11 -7 -12C-3 -12.5 0 -10 0 -7C0 -10 3 -12.5 7 -12C15 -11 16 3 0 13Z", "red", 3) + shine(-6, -7, 3, 2, -30, 0.8), s);
/**
 * Here x and y are near the middle of the box, while the pivot is the hook 46 above it, from which
 * the load hangs. For crate(4, 96) the hook is at 4,50 and the box runs from 76 to 120. The ropes
 * end at y - 18, which is 2 below the top edge of the box, and the box is painted after them to
 * cover their ends.
 */
const crate = (x, y) => part("crate", [x, y - 46], line(`M${x} ${y - 46}L${x - 20} ${y - 18}M${x} ${y - 46}L${x + 20} ${y - 18}`, "#56649A", 3) + solid(oval(x, y - 46, 5), "steel", 2) +
  solid(bar(x - 26, y - 20, 52, 44, 9), "white", 5, flat(`M${x - 40} ${y + 12}H${x + 40}V${y + 19}H${x - 40}Z`, "#F04B4B")) + heart(x, y - 4, 0.98), on("body"));
/**
 * The lamp is drawn around 0,0, the line where the red dome meets its steel foot, so y should be
 * given close to the surface it stands on. The glow comes first to stay behind the dome and fades
 * to nothing at its rim. The size s shrinks it with the rest: at 0.8 its radius of 22 becomes
 * 17.6.
 */
const siren = (x, y, s = 1) => part("siren", [x, y], at(x, y, flat(oval(0, -6, 22), glow("siren", [[0, "#FF6A5A", 0.55], [1, "#FF6A5A", 0]])) + solid("M-9 2V-6C-9 -17 9 -17 9 -6V2Z", "red", 3) + shine(-3, -8, 2, 4, 15, 0.9) + solid(bar(-12, 0, 24, 6, 3), "steel", 2), s), on("body"));
/**
 * The rotor bar runs from -86 to 82, so its middle is -2, the same x as the mast and the rotor's
 * pivot; keep these together or the blades will turn off centre. Skids and crate are listed before
 * the body, which therefore hides the upper ends of the struts at y 30. The crate's hook at 4,50
 * meets the lower edge of the skids. The siren comes last and stays on top.
 */
const ambulanceplane = () => ({
  scale: 0.98, shift: [6, -28],
  parts: [
    part("tail", [-34, -4], solid(poly([[-28, -18], [-96, -22], [-110, -44], [-94, -46], [-78, -24], [-96, -8], [-28, 14]], 6), "white", 5, stripe(-74, 10, "#F04B4B")), on("body")),
    part("tail-rotor", [-98, -24], solid(oval(-98, -38, 4, 13), "dark", 2) + solid(oval(-98, -12, 4, 13), "dark", 2) + solid(oval(-98, -25, 5), "gold", 2), on("body")),
    part("mast", [-2, -36], solid(bar(-8, -54, 12, 22, 3), "steel", 3) + solid(bar(-22, -42, 42, 12, 6), "red", 3), on("body")),
    part("rotor", [-2, -54], flat(oval(-2, -55, 86, 7), "#FFF", 0.35) + solid(bar(-86, -58, 168, 6, 3), "dark", 2) + solid(oval(-2, -56, 9, 6), "gold", 2), on("body")),
    part("skids", [4, 38], line("M-14 30L-18 46M26 30L30 46", "#56649A", 4.5) + solid(poly([[-40, 43], [52, 43], [60, 34], [62, 44], [54, 50], [-40, 50]], 3), "gold", 2.4), on("body")),
    crate(4, 96),
    part("body", [0, 0], solid(blob([[66, 8], [56, -18], [28, -36], [-8, -38], [-38, -24], [-50, 0], [-38, 24], [-4, 35], [38, 34], [60, 24]]), "white", 9, flat(blob([[80, 16], [10, 18], [-80, 10], [-80, 60], [80, 60]]), "#F04B4B") + flat("M-80 5Q0 15 80 11L80 15Q0 20 -80 10Z", "#FFC533")) + shine(-20, -27, 12, 3, -18, 0.9)),
    part("window", [36, -14], solid(blob([[61, -4], [50, -22], [28, -32], [14, -26], [14, -6], [36, -1]]), "glass", 4) + shine(28, -20, 4, 8, 28, 0.75), on("body")),
    part("badge", [-16, -4], solid(oval(-17, -3, 17), "white", 3) + heart(-17, -3, 0.86), on("body")),
    siren(30, -34, 0.8),
  ],
});
/**
 * The upper works are stacked from the back: periscope, tower, siren, and later the body. The
 * periscope's foot at -50 is hidden in the tower, whose top is at -64, and the tower's foot at -32
 * is hidden in the body, whose top is at about -43. The siren's base starts at -66 and reaches 4
 * into the tower, so it does not float. The crate's hook at 0,48 just touches the keel at 44.
 */
const ambulancesub = () => ({
  scale: 0.84, shift: [2, -16],
  parts: [
    part("periscope", [-22, -58], solid(poly([[-28, -50], [-28, -86, 8], [-9, -86, 3], [-9, -77, 3], [-19, -77], [-19, -50]], 3), "gold", 2.4) + flat(oval(-9, -81.500, 2.400, 4), "#7FE0F7"), on("body")),
    part("tower", [-4, -36], solid(poly([[-38, -32], [32, -32], [22, -64], [-30, -64]], 12), "white", 5, flat("M-60 -50H60V-42H-60Z", "#F04B4B")), on("body")),
    siren(4, -66),
    part("tail", [-68, -10], solid(poly([[-48, -10], [-76, -8], [-88, -46], [-68, -48]], 8), "red", 4, flat("M-110 -38H-30V-30H-110Z", "#FFF")), on("body")),
    part("propeller", [-84, 2], screw(-83, 2, 1.1), on("body")),
    crate(0, 94),
    part("body", [0, 0], solid(blob([[80, 4], [70, -24], [40, -40], [0, -43], [-44, -33], [-72, -14], [-82, 2], [-70, 18], [-42, 36], [0, 44], [42, 41], [70, 27]]), "white", 10, flat(blob([[100, 18], [10, 22], [-100, 12], [-100, 70], [100, 70]]), "#F04B4B") + flat("M-100 5Q0 18 100 12L100 17Q0 24 -100 11Z", "#FFC533")) + shine(-30, -30, 15, 3.4, -16, 0.95)),
    part("window", [46, -8], solid(blob([[75, -2], [64, -23], [42, -33], [26, -24], [26, -4], [50, 3]]), "glass", 4) + shine(41, -20, 4, 8, 28, 0.75), on("body")),
    part("badge", [-8, -4], solid(oval(-8, -6, 19), "white", 3) + heart(-8, -6, 0.98), on("body")),
    part("fin", [-36, 24], solid(poly([[-22, 20], [-48, 20], [-68, 44], [-40, 46]], 8), "red", 4), on("body")),
  ],
});

// ---------- poison ----------
const trefoil = (x, y, s) => at(x, y, solid(oval(0, 0, 17), "gold", 3) + [0, 120, 240].map((a) => at(0, 0, flat("M-2.500 -4.300L-6.500 -11.300A13 13 0 0 1 6.500 -11.300L2.500 -4.300A5 5 0 0 0 -2.500 -4.300Z", "#35246F"), 1, a)).join("") + flat(oval(0, 0, 3), "#35246F"), s);
/**
 * One bubble with a white glint at its upper left. The size s applies to both ovals, so at 0.6 the
 * radius of 4.5 becomes 2.7 and the glint shrinks in step.
 */
const goo = (x, y, s) => at(x, y, flat(oval(0, 0, 4.500), "#F4FFB8", 0.9) + flat(oval(-1, -1.500, 1.500), "#FFF"), s);
/**
 * The tank is listed before its ring and the body, so both cover its flat foot at y -30. The slime
 * surface lies between -49 and -54; the bubble at -60 is meant to be above it, in the air. The
 * teeth go round the mouth clockwise, the upper row from left to right and the lower from right to
 * left, so keep that direction when moving points. The eye is spread with dots because glare
 * yields several parts.
 */
const nuclearsub = () => ({
  scale: 0.84, shift: [6, 12],
  parts: [
    part("tail", [-54, -10], solid(poly([[-36, -14], [-62, -8], [-74, -44], [-54, -48]], 8), "violet", 4), on("body")),
    part("propeller", [-70, 2], screw(-69, 2, 1.1), on("body")),
    part("tank", [-4, -38], solid("M-30 -30C-32 -74 26 -74 24 -30Z", "glass", 5, flat(blob([[40, -50], [16, -54], [-4, -49], [-24, -53], [-50, -48], [-50, -10], [40, -10]]), "#9BE03C")) + goo(-12, -42, 1) + goo(6, -39, 0.8) + goo(0, -60, 0.6) + shine(-17, -55, 3, 7, 26, 0.9), on("body")),
    part("tank-ring", [-4, -34], solid(bar(-37, -39, 68, 12, 6), "violet", 3), on("body")),
    part("body", [0, 0], solid(blob([[66, 4], [57, -22], [30, -37], [-8, -39], [-44, -28], [-66, -6], [-66, 12], [-44, 32], [-8, 42], [30, 41], [57, 29]]), "toxic", 10, stripe(-44, 8, "#35246F", 0) + flat(blob([[80, 12], [44, 10], [14, 20], [20, 33], [48, 33], [80, 30]]), "#1C4A2C") + teeth([[14, 19], [42, 11], [70, 12]], 4, 13) + teeth([[64, 33], [44, 34], [20, 32]], 3, 9)) + shine(10, -30, 16, 3.4, 2, 0.8)),
    part("badge", [-18, 2], trefoil(-17, 2, 1), on("body")),
    ...glare(36, -8, 1.05, { iris: "amber" }),
    part("fin", [-22, 28], solid(poly([[-6, 26], [-32, 26], [-54, 48], [-28, 50]], 8), "violet", 4), on("body")),
  ],
});
/**
 * The basket is listed first, so the balloon covers the upper ends of its ropes at y 10, and the
 * collar then covers the balloon's lower edge. The two violet panels are one shape written twice
 * with the sign of x changed; alter both together. The two eyes need the id endings -left and
 * -right to keep their parts apart, and their turns of 18 and -18 mirror each other.
 */
const nuclearplane = () => ({
  scale: 0.96, shift: [0, 0],
  parts: [
    part("basket", [0, 22], line("M-32 10L-17 46M32 10L17 46", "#8A4E24", 3.5) +
      solid(blob([[-8, 50], [-9, 34], [0, 20, "c"], [9, 34], [8, 50]]), "orange", 3) +
      solid(poly([[-22, 44], [22, 44], [18, 78], [-18, 78]], 6), "gold", 5, hazard(-30, 66, 60, 7, 7)) + solid(bar(-25, 41, 50, 9, 4), "violet", 2.400) + trefoil(0, 58, 0.52), on("body")),
    part("body", [0, -20], solid(blob([[74, -24], [58, -62], [0, -78], [-58, -62], [-74, -24], [-50, 10], [-22, 24], [22, 24], [50, 10]]), "toxic", 13,
      flat("M-22 -90C-46 -50 -42 0 -16 34L-40 34C-84 0 -80 -60 -44 -90ZM22 -90C46 -50 42 0 16 34L40 34C84 0 80 -60 44 -90Z", "#6A4BC8") +
      flat(blob([[34, -12], [0, -7], [-34, -12], [-24, 9], [0, 15], [24, 9]]), "#1C4A2C") + teeth([[-32, -11], [0, -7], [32, -11]], 6, 11) + teeth([[20, 13], [0, 17], [-20, 13]], 4, 8)) + shine(-36, -58, 18, 6, -28, 0.6)),
    part("collar", [0, 24], solid(bar(-24, 18, 48, 10, 5), "violet", 3), on("body")),
    ...glare(-19, -33, 1.1, { id: "-left", turn: 18 }), ...glare(19, -33, 1.1, { id: "-right", turn: -18 }),
  ],
});

// ---------- the flying stove ----------
const shooterplane = () => ({
  scale: 0.78, shift: [-6, 4],
  parts: [
    part("propeller", [-66, 0], blades(-66, 0, 0.9), on("body")), part("hub", [-66, 0], at(-66, 0, spinner(0, 0, 0.8, "gold"), [-1, 1]), on("body")),
    part("chimney", [-18, -40], solid(poly([[-30, -34], [-8, -34], [-12, -64], [-28, -64]], 3), "plum", 3) + solid(bar(-33, -70, 26, 11, 5), "gold", 3) + flat(oval(-20, -66.500, 9, 2.600), "#3A1030"), on("body")),
    part("tail", [-48, -14], solid(poly([[-34, -20], [-60, -8], [-76, -46], [-56, -50]], 8), "red", 4), on("body")),
    part("wing-far", [6, -36], solid(poly([[28, -32], [2, -32], [-10, -62], [12, -62]], 8), "crimson", 4), on("body")),
    part("fireball", [66, 14], flat(oval(80, 14, 27), glow("heat", [[0, "#FFB52E", 0.75], [0.5, "#FF7A2A", 0.35], [1, "#FF7A2A", 0]])) + at(66, 14, fire(0, 0, 0.95, 180)), on("muzzle")),
    part("muzzle", [40, 12], solid(poly([[28, -4], [56, -8], [56, 36], [28, 32]], 5), "red", 5) + solid(poly([[52, -10], [68, -17], [72, -12], [72, 40], [68, 45], [52, 38]], 5), "gold", 5) + flat(oval(70, 14, 5, 21), "#7A1233") + flat(oval(71, 14, 3.6, 16), "#FFD23C"), on("body")),
    part("body", [0, 0], solid(blob([[52, 6], [44, -24], [18, -42], [-16, -43], [-46, -28], [-62, -4], [-50, 26], [-18, 44], [18, 44], [44, 32]]), "plum", 11, stripe(-46, 8, "#FFC533")) + shine(0, -34, 16, 3.800, 0, 0.5)),
    part("grate", [-8, 10], solid(bar(-30, -6, 44, 32, 9), "gold", 3) + flat(bar(-25, -1, 34, 22, 6), glow("ember", [[0, "#FFF7B0"], [0.4, "#FFB52E"], [1, "#F0431E"]])) + line("M-16 0V20M-8 0V20M0 0V20", "#35246F", 3.600), on("body")),
    ...glare(26, -15, 1.15, { lid: "red" }),
    part("wing", [-8, 28], solid(poly([[14, 26], [-22, 26], [-52, 54], [-20, 58]], 9), "red", 5, flat("M-80 43H20V50H-80Z", "#FFC533")), on("body")),
  ],
});

// ---------- the laser drone ----------
const rotor = (side) => part(side < 0 ? "rotor-left" : "rotor-right", [side * 44, -34], flat(oval(side * 44, -35, 26, 5), "#FFF", 0.4) + solid(bar(side * 44 - 25, -37, 50, 4.5, 2.2), "dark", 1.6) + solid(oval(side * 44, -36, 5, 4), "gold", 2), on("body"));
/**
 * A side of -1 or 1 mirrors the arm. Points are simply multiplied by it, but a bar starts at its
 * left edge, so only its middle may be mirrored: side * 44 - 8 with a width of 16 gives 36 to 52
 * on the right and -52 to -36 on the left. Multiplying the whole start would shift the left one
 * inwards.
 */
const arm = (side) => part(side < 0 ? "arm-left" : "arm-right", [side * 24, -6], solid(poly([[side * 20, -16], [side * 42, -28], [side * 50, -18], [side * 24, 8]], 4), "steel", 4) + solid(bar(side * 44 - 8, -33, 16, 22, 5), "violet", 3), on("body"));
/**
 * Draws the same glass for three states, so that the eye stays in place when the looks change. For
 * hit 0, which counts as false, it gets a gleam; 1 gives a short crack, and any other true value
 * the long, branching one. The middle is at 4,0, not 0,0, and the drone's lens parts use that same
 * point as their pivot.
 */
const lens = (hit) => solid(oval(4, 0, 23), "dark", 4) + flat(oval(4, 0, 17.500), glow("lens", [[0, "#FFF7B0"], [0.45, "#FFB53C"], [0.8, "#FF5A2E"], [1, "#C21A3C"]])) + flat(oval(6, 2, 7), "#9E0F2C") + flat(oval(6, 2, 3), "#FFF") +
  (hit ? line(hit === 1 ? "M-10 -8L0 -3L-3 5M0 -3L9 -13" : "M-11 -9L0 -3L-7 8M0 -3L9 -14M0 -3L14 7L11 15M14 7L20 3", "#FFF", 2.200, 0.95) : shine(-4, -9, 5, 3.200, -30, 0.9));
/**
 * The beam comes first so that emitter and body cover its start: it begins at y 34, inside the
 * emitter, and ends at 336. Its three bars, 58, 30 and 14 wide, lie inside one another for a white
 * core. The lens parts share one slot: number 0 has no look and is the plain lens, while 1 and 2
 * stand for hit1 and hit2. Damage, smoke and beam have no plain version, so each needs its look to
 * be named.
 */
const drone = () => ({
  scale: 0.98, shift: [0, 0],
  parts: [
    part("beam", [0, 42], flat(bar(-29, 36, 58, 300, 20), fall2("#FF3A5A")) + flat(bar(-15, 34, 30, 302, 14), fall2("#FFB0A0")) + flat(bar(-7, 34, 14, 302, 7), "#FFF"), { parent: "body", slot: "beam", look: "attack" }),
    part("antenna", [-14, -34], line("M-14 -34L-20 -52", "#56649A", 3.500) + solid(oval(-20, -54, 5), "red", 2), on("body")),
    arm(-1), arm(1), rotor(-1), rotor(1),
    part("emitter", [0, 28], solid(poly([[-18, 22], [18, 22], [10, 46], [-10, 46]], 4), "steel", 4) + solid(bar(-13, 42, 26, 8, 4), "gold", 2.400) + flat(oval(0, 50, 8, 3), "#FF5A5A"), on("body")),
    part("body", [0, 0], solid(blob([[40, 0], [30, -28], [0, -38], [-30, -28], [-40, 0], [-30, 25], [0, 34], [30, 25]]), "white", 8, flat(blob([[60, 14], [0, 22], [-60, 14], [-60, 60], [60, 60]]), "#7C63E6")) + shine(-17, -25, 9, 3.600, -28, 0.95)),
    ...[0, 1, 2].map((s) => part(s ? `lens-hit${s}` : "lens", [4, 0], lens(s), { parent: "body", slot: "lens", look: s ? `hit${s}` : undefined })),
    part("brow", [4, -14], foeLid(4, -10, 1.5, 12, "violet"), on("body")),
    part("damage-hit1", [0, 0], crack(-28, -4, 0.7) + dent(18, 26, 0.6), { parent: "body", slot: "damage", look: "hit1" }),
    part("damage-hit2", [0, 0], tear(-27, 2, 0.75) + dent(18, 26, 0.6), { parent: "body", slot: "damage", look: "hit2" }),
    part("smoke-hit2", [-28, -4], smoke(-28, -4, 0.9), { parent: "body", slot: "smoke", look: "hit2" }),
  ],
});
/**
 * The colour without its # goes into the gradient's name, so "#FF3A5A" gives beamFF3A5A; with one
 * shared name the two colours of the beam would clash. The gradient spreads from the middle of the
 * shape and thins out to 0.25 at the rim. It may stand below the drone, whose function runs later,
 * but it must stay above the export.
 */
const fall2 = (c) => glow(`beam${c.slice(1)}`, [[0, c, 0.95], [0.7, c, 0.8], [1, c, 0.25]], 'cx=".5" cy=".5" r=".5"');

/**
 * Hands over the functions themselves, not finished pictures. Each constant's name also becomes
 * the key of its figure, so renaming one here changes the name by which it is found.
 */
export default figures({ treasure, treasure_plane, ambulancesub, ambulanceplane, nuclearsub, nuclearplane, shooterplane, drone });
