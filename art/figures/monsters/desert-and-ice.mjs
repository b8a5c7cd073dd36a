// The coffin and its plane, the ice block, the two small crawlers.
import { at, bar, blades, blob, figures, flat, foeEye, foeLid, glare, line, oval, part, poly, rivets, shine, solid, spinner, stripe, teeth, tone } from "./src/kit.mjs";

/**
 * Options for a part that has a parent and nothing else. The coffin writes its own, since its
 * parent may be left undefined.
 */
const on = (parent) => ({ parent });
/**
 * One blue for the coffin's bands, the plane's stripes and the sandworm; changing it here
 * recolours them together.
 */
const BLUE = "#2B5CB8";

/** Head up, 70 x 150, its middle at 0,0. */
const coffinParts = (parent) => [
  part("coffin", [0, -70], solid(blob([[0, -76], [20, -70], [27, -50], [28, -38], [37, -24], [34, 10], [24, 62], [18, 74], [0, 76], [-18, 74], [-24, 62], [-34, 10], [-37, -24], [-28, -38], [-27, -50], [-20, -70]]), "gold", 8,
    [-68, -56, -44, -32].map((y) => flat(`M-50 ${y}Q0 ${y - 8} 50 ${y}V${y + 6}Q0 ${y - 2} -50 ${y + 6}Z`, BLUE)).join("") + [18, 34, 50].map((y, i) => flat(`M-50 ${y}H50V${y + 6}H-50Z`, i % 2 ? "#2DBFA0" : BLUE)).join("") + flat("M-5 14H5V90H-5Z", "#FFF0A8")), { parent }),
  part("face", [0, -46], solid(blob([[0, -66], [14, -62], [17, -46], [10, -31], [0, -27], [-10, -31], [-17, -46], [-14, -62]]), "sand", 4) + flat("M-14 -50Q-7 -56 -2 -49Q-8 -44 -14 -50ZM14 -50Q7 -56 2 -49Q8 -44 14 -50Z", "#1A0F45") + flat(oval(-7, -49.5, 2.3), "#B8FF5A") + flat(oval(7, -49.5, 2.3), "#B8FF5A") + line("M-5 -36Q0 -34 5 -36", "#84481C", 2) + solid(bar(-4, -30, 8, 16, 3), "navy", 2), { parent: "coffin" }),
  part("arms", [0, -8], solid(poly([[-33, -14], [-22, -23], [18, 2], [10, 14]], 5), "sand", 3) + solid(poly([[33, -14], [22, -23], [-18, 2], [-10, 14]], 5), "sand", 3) + solid(oval(0, -3, 6), "red", 2), { parent: "coffin" }),
];
/**
 * Called without a parent, so the coffin itself becomes the root, and the face and arms hang on it
 * as they do under the plane.
 */
const PharaohCoffin = () => ({ parts: coffinParts() });

const ropes = part("ropes", [0, -104], line("M-30 -104L-20 -60M30 -104L20 -60", "#8A4E24", 4) + line("M-30 -104L-20 -60M30 -104L20 -60", "#E8B27A", 1.6), on("body"));
/**
 * Stands in for the ropes when there is no load, starting at the same points, 30 to each side at y
 * -104. Both hooks open to the right; they are not mirrored.
 */
const hooks = part("hooks", [0, -104], line("M-30 -104L-32 -80M30 -104L32 -80", "#8A4E24", 4) + line("M-32 -80Q-32 -71 -25 -73M32 -80Q32 -71 39 -73", "#8797C4", 4.4), on("body"));
/** The plane hangs 130 above the point by which the game places it; the coffin hangs at that point. */
const carrier = (load) => () => ({
  parts: [
    ...load(),
    part("tail", [-58, -148], solid(poly([[-40, -146], [-74, -142], [-84, -182], [-64, -184]], 8), "gold", 4, flat(`M-100 -176H-30V-168H-100ZM-100 -161H-30V-153H-100Z`, BLUE)), on("body")),
    part("wing-far", [8, -156], solid(poly([[34, -152], [-4, -152], [-24, -180], [0, -182]], 8), "navy", 4), on("body")),
    part("pilot", [8, -158], at(8, -164, solid(oval(1, -4, 14), "cream", 4, line("M-16 -12L18 -7M-16 -2L18 6M-16 -18L18 -14", "#D9A88A", 2)) + flat(bar(-2, -10, 18, 9, 4), "#1A0F45") + flat(oval(5, -5.5, 2.6), "#B8FF5A") + flat(oval(12, -5.5, 2.4), "#B8FF5A")) + line("M-16 -156C-14 -188 28 -188 32 -154", "#FFF", 2.6, 0.85) + flat("M-16 -156C-14 -188 28 -188 32 -154Z", tone("glass"), 0.22) + shine(-6, -170, 2.4, 6, 28, 0.85), on("body")),
    part("body", [0, -130], solid(blob([[66, -132], [58, -150], [34, -159], [0, -160], [-36, -153], [-66, -146], [-78, -138], [-70, -126], [-38, -110], [0, -102], [34, -104], [58, -114]]), "gold", 8,
      [-62, -46, -30].map((x) => stripe(x, 8, BLUE, -8)).join("") + flat(blob([[90, -122], [30, -118], [-90, -132], [-90, -60], [90, -60]]), "#FFE9D6", 0.9)) + shine(24, -152, 12, 2.8, 3, 0.85) + rivets([[-14, -128], [0, -126], [14, -126]], 2)),
    ...glare(44, -134, 0.8, { lid: "navy" }),
    part("wing", [-4, -122], solid(poly([[18, -124], [-20, -124], [-50, -96], [-20, -94]], 8), "navy", 4, flat("M-80 -108H20V-102H-80Z", "#FFC533")), on("body")),
    part("propeller", [68, -131], blades(68, -131, 0.95), on("body")), part("spinner", [68, -131], spinner(70, -131, 0.95), on("body")),
  ],
});
/**
 * Naming "ropes" as the coffin's parent makes a chain: the coffin follows the ropes, and the ropes
 * follow the body. Each load is a function and comes first in the list, so the plane is painted
 * over it. Body, wings and pilot are the same in both figures, so nothing jumps when the coffin is
 * gone.
 */
const coffinPlane = carrier(() => [ropes, ...coffinParts("ropes")]), noCoffinPlane = carrier(() => [hooks]);

/** Something cross, frozen in. */
const iceCube = () => ({
  parts: [
    part("crystals", [0, -38], [[-20, -36, -24, 0.9], [20, -38, 20, 1], [2, -44, -4, 1.15]].map(([x, y, a, s]) => at(x, y, solid("M-9 8L-10 -8L0 -22L10 -8L9 8Z", "ice", 3, flat("M0 -22L-10 -8L-9 8H-2Z", "#FFF", 0.5)), s, a)).join(""), on("body")),
    part("body", [0, 0], solid(poly([[-28, -40], [28, -42], [33, 40], [20, 50], [-22, 50], [-33, 38]], 9), "ice", 8, flat("M-40 -50H-8L-18 60H-40Z", "#FFF", 0.35) + flat("M22 -50H28L16 60H10Z", "#FFF", 0.3) + flat("M-40 34L40 26V60H-40Z", "#2480C4", 0.25))),
    part("face", [0, -2], flat(blob([[20, 14], [0, 10], [-20, 14], [-17, 29], [0, 33], [17, 29]]), "#123F78") + teeth([[-19, 14], [0, 11], [19, 14]], 4, 10) + teeth([[15, 31], [0, 34], [-15, 31]], 3, 8), on("body")),
    ...glare(-13, -7, 0.84, { lid: "shark", iris: "cyan", id: "-left", turn: 18 }), ...glare(13, -7, 0.84, { lid: "shark", iris: "cyan", id: "-right", turn: -18 }),
    part("snow", [0, -38], solid(blob([[-32, -42], [-18, -52], [2, -50], [18, -54], [33, -42], [32, -30], [25, -26], [18, -33], [8, -32], [2, -23], [-5, -32], [-16, -32], [-22, -24], [-31, -30]]), "white", 4), on("body")),
  ],
});

// ---------- crawlers: three round pictures, 40 apart, heading up; each next one lies under the one before ----------
const chain = (segments) => () => ({ parts: segments().map((body, i) => part(`body${i + 1}`, [0, (i - 1) * 40], at(0, (i - 1) * 40, body))).reverse() });
/**
 * Calls draw for the left side with -1, then for the right with 1, and joins the two strings. The
 * drawing mirrors itself by multiplying x by that number.
 */
const pair = (draw) => draw(-1) + draw(1);
/**
 * Both the points and the turn are multiplied by the side, so a turn of 12 becomes -12 on the left
 * and the legs stay mirrored. Draw the legs before the plate, which hides their roots at 17, well
 * inside its half width of 24.
 */
const leg = (y, turn) => pair((s) => at(s * 17, y, solid(poly([[0, -4], [s * 15, -5], [s * 21, 3], [s * 17, 7], [s * 12, 2], [0, 4]], 3), "red", 2.4), 1, s * turn));
/**
 * The plate is 43 high while the chain sets its pieces 40 apart, so neighbours overlap by 3 and no
 * gap shows. Art given as low goes inside the shape; left out, the plate is plain.
 */
const plate = (low = "") => solid(blob([[0, -21], [18, -16], [24, 0], [18, 16], [0, 22], [-18, 16], [-24, 0], [-18, -16]]), "white", 6, low) + shine(-9, -11, 5, 3, -30, 0.95);
/**
 * The lids are painted after the eyes and tilt against each other, 18 on the left and -18 on the
 * right, for a scowl. They sit 3.5 above the eyes whatever the size s.
 */
const angry = (s, y, lid) => pair((m) => foeEye(m * 10, y, s) + foeLid(m * 10, y - 3.500, s, -m * 18, lid));
/**
 * Listed from head to tail: the chain puts them at y -40, 0 and 40 and paints the head last.
 * Within the head, feelers and jaws come before the skull so that it covers their roots. The last
 * piece adds a spike that ends in a sharp corner at 28, beyond the plate's edge at 22.
 */
const whiteCentipede = chain(() => [
  pair((s) => line(`M${s * 9} -18C${s * 12} -28 ${s * 18} -31 ${s * 23} -32`, "#CC2A40", 3) + solid(oval(s * 24, -32, 4), "gold", 2)) +
    pair((s) => solid(blob([[s * 3, -18], [s * 13, -24], [s * 5, -36, "c"], [s * 6, -27]]), "red", 2)) +
    solid(blob([[0, -25], [19, -19], [27, -2], [21, 15], [0, 22], [-21, 15], [-27, -2], [-19, -19]]), "white", 6, flat("M-40 9Q0 19 40 9V40H-40Z", "#F04B4B")) + shine(-11, -16, 6, 3, -30, 0.95) + angry(0.72, -3, "red"),
  leg(0, 0) + plate(flat("M-40 3Q0 12 40 3V10Q0 19 -40 10Z", "#F04B4B")) + solid(oval(0, -3, 5), "gold", 2),
  leg(0, 12) + plate(flat("M-40 3Q0 12 40 3V10Q0 19 -40 10Z", "#F04B4B")) + solid(blob([[-6, 14], [0, 12], [6, 14], [0, 28, "c"]]), "gold", 2),
]);
/**
 * Nearly the outline of the centipede's plate, so it suits the same spacing of 40. The blue band
 * sags: from y -2 at its ends its upper edge drops to 3 in the middle.
 */
const ring = (extra = "") => solid(blob([[0, -20], [18, -16], [24, 0], [18, 16], [0, 22], [-18, 16], [-24, 0], [-18, -16]]), "sand", 6, flat("M-40 -2Q0 8 40 -2V6Q0 16 -40 6Z", BLUE) + extra) + shine(-9, -11, 5, 2.600, -30, 0.8);
/**
 * The side flaps are drawn first and tucked under the head. The mouth reaches y -26, the front
 * edge of the head, since the worm is seen from above; its upper fangs point down and its lower
 * ones up. The tail spike is added after the ring, not inside it, and can stick out below.
 */
const sandworm = chain(() => [
  pair((s) => solid(poly([[s * 12, -16], [s * 27, -8], [s * 31, 19], [s * 15, 19]], 6), "gold", 3, [-4, 4, 12].map((y) => flat(`M-50 ${y}H50V${y + 4}H-50Z`, BLUE)).join(""))) +
    solid(blob([[0, -26], [18, -20], [25, -2], [19, 15], [0, 21], [-19, 15], [-25, -2], [-18, -20]]), "sand", 6) +
    solid(oval(0, -16, 13, 10), "pink", 3) + flat(oval(0, -16, 9.500, 7), "#520A30") + flat("M-6 -22L-2 -22L-4 -17ZM2 -22L6 -22L4 -17ZM-6 -10L-2 -10L-4 -15ZM2 -10L6 -10L4 -15Z", "#FFF") + angry(0.66, 4, "navy"),
  ring(), ring() + solid(blob([[-6, 14], [0, 12], [6, 14], [0, 28, "c"]]), "gold", 2),
]);

/**
 * Every entry is a function: carrier and chain each return one, so their results are passed on
 * just like iceCube.
 */
export default figures({ coffinPlane, noCoffinPlane, PharaohCoffin, iceCube, whiteCentipede, sandworm });
