// For who sleeps while the gold comes in: a moon to lie in, and a nightcap for a head of radius 75 around 0,0.
import { Figure, figures, HUES, at, blob, ell, flat, line, shine } from "../heads/src/lib.mjs";

const moon = new Figure("moonboat", "Moon to sleep in");
// The hue has to be registered before solid asks for it by name. HUES is the imported object
// itself, so the entry is also seen by other modules that use it.
HUES.moonlight = ["#FFFEEC", "#FFE98F", "#F7B93C", "#B8741A"];
// 0,0 is the lowest point of the hollow
const crescent = blob([-214, -128, 1], [-196, -50], [-120, -8], [0, 8], [120, -8], [196, -50], [214, -128, 1], [232, -20], [168, 86], [60, 138], [-60, 138], [-168, 86], [-232, -20]);
// The patches go in through `on`, as part of the solid, while the shines come after it and lie on
// top. Eyes, cheeks and mouth follow as further layers of the same part, so the face moves with
// the moon.
moon.part("moon", { pivot: [0, 140] }, moon.solid(crescent, "moonlight", { depth: 13, on: [[-150, 50, 24, 15, -30], [120, 78, 28, 15, 20], [178, 6, 15, 11, 40], [-70, 104, 18, 9, 6]].map(([x, y, a, b, t]) => flat(ell(x, y, a, b, t), "#E9A52C", 0.42)).join("") }), shine(-206, -6, 9, 26, -12, 0.75), shine(-192, 38, 6, 8, -20, 0.6),
  // the moon sleeps as well
  [-34, 34].map((x) => line(`M${x - 15} 56C${x - 8} 67 ${x + 8} 67 ${x + 15} 56`, "#9C5A10", 6.5)).join(""), [-64, 64].map((x) => flat(ell(x, 78, 17, 10), "#FF8A5C", 0.5)).join(""), line("M-10 84C-5 91 5 91 10 84", "#9C5A10", 5.5));

const cap = new Figure("nightcap", "Nightcap");
HUES.night2 = ["#A6C8FF", "#5B86E8", "#3356B8", "#1B2E78"];
const cloth = blob([-70, -42, 1], [-52, -92], [0, -136], [58, -140], [112, -104], [134, -44], [118, -40], [92, -72], [70, -78], [72, -40, 1], [0, -62]);
// The star is one path around 0,0, repeated at seven places; new stars only need a pair of
// coordinates on the cloth.
cap.part("cloth", { pivot: [0, -50] }, cap.solid(cloth, "night2", { depth: 7, on: [[-24, -96], [28, -112], [18, -80], [66, -108], [98, -86], [-46, -66], [56, -66]].map(([x, y]) => at(x, y, flat("M0 -9L2.600 -2.800L9 -2.800L4 1.400L6 8L0 4L-6 8L-4 1.400L-9 -2.800L-2.600 -2.800Z", "#FFE680"))).join("") }));
// The pivot is near the tip of the cloth, above the middle of the ball, so the bobble swings from
// the tip instead of spinning in place.
cap.part("bobble", { pivot: [124, -44] }, cap.solid(ell(127, -28, 20), "white", { depth: 5 }));
// Comes after the cloth because it has to cover the cloth's lower edge.
cap.part("brim", { pivot: [0, -50] }, cap.solid(blob([-78, -34], [-62, -56], [0, -76], [62, -56], [78, -34], [68, -22], [50, -34], [0, -50], [-50, -34], [-68, -22]), "white", { depth: 5 }));

/**
 * Each figure needs its own frame, so figures runs twice and the results are merged; the names
 * have to differ, or the later one would replace the earlier.
 */
export default { ...figures([-250, -150, 500, 300], moon), ...figures([-90, -150, 250, 150], cap) };
